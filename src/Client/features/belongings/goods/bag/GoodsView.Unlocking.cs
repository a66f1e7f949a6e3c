namespace com.game.module.Goods;

// Locked cells open for diamonds, or one by one with time.
public sealed partial class GoodsView
{
    /// <summary>The price row whose second and third figure are seconds: so many more for each cell, and the most for one.</summary>
    [Child("CD")] private SceneObject bagItemCDTips;
    [Child("CD/tanchuang1/btn_close")] private Button btn_cdTipsClose;
    [Child("CD/tanchuang1/btn_queding")] private Button btn_cdTipsOK;
    [Child("CD/tanchuang1/btn_quxiao")] private Button btn_cdTipsCancel;
    [Child("CD/tanchuang1/tip")] private Label CDtip;
    [Child("CD/tanchuang1/itemcd")] private Label CDitem;
    [Child("content/extend")] private Sprite btn_extendSprite;

    /// <summary>How many cells are on offer.</summary>
    private byte len;

    private static Deadline NextCell => Deadline.At(GoodsControl.Instance.bagCD);

    /// <summary>Offers to open all cells up to this one.</summary>
    public void BagItemData(int pos)
    {
        if (!CellPrice.Bag.IsForSale(Bag.capacity, pos)) return;
        len = (byte)(pos - Bag.capacity);
        CDtip.Text = CellPrice.Bag.Question(Bag.capacity, pos);
        CDitem.Text = "";
        bagItemCDTips.SetActive(true);
        if (NextCell.IsOver) return;
        WhileOpen.CountDown(CDitem, NextCell, static left => Word("GoodsControl_1400", ColorConst.GreenText(TimeUtil.GetTimeHhmmss(left))), CloseOffer);
    }

    private void InitUnlocking()
    {
        bagItemCDTips.SetActive(false);
        btn_extendSprite.Enabled = false;
        btn_cdTipsClose.onClick = btn_cdTipsCancel.onClick = _ => CloseOffer();
        btn_cdTipsOK.onClick = _ => OpenBagCDTips();
    }

    private void OpenBagCDTips()
    {
        GoodsControl.Instance.OpenBagItem(len);
        CloseOffer();
    }

    private void CloseOffer()
    {
        WhileOpen.Stop(CDitem);
        bagItemCDTips.SetActive(false);
    }

    private void ShadeNextCell()
    {
        btn_extendSprite.Enabled = firstLockItem != null && !NextCell.IsOver;
        if (firstLockItem is not { } cell || BaseDataMgr.instance.GetDataById<SysPriceVo>(PriceConst.OPEN_LOCK_BAGCD)?.diam is not [_, var rise, var most, ..]) return;
        btn_extendSprite.FillAmount = NextCell.SecondsLeft / Math.Max(1f, Math.Min(rise * (cell.pos - GoodsMode.CapacityStart), most));
    }
}
