namespace com.game.module.Identify;

/// <summary>Asks before a bound piece is freed.</summary>
public sealed partial class SmeltUnbindView : WindowView<SmeltUnbindView>
{
    /// <summary>Seconds between two attempts, also after a refusal.</summary>
    private const double Rest = 1;

    [OfPlayer] private static double nextTime;

    [Child("tanchuang1/tip")] private Label lab_tip;
    [Child("item/count")] private Label lab_count;
    [Child] private ItemContainer item;
    [Child("tanchuang1/btn_queding")] private Button btn_queding;
    [Child("tanchuang1/btn_quxiao")] private Button btn_quxiao;
    [Child("tanchuang1/btn_close")] private Button btn_close;
    private PGoods? pg;

    public override string url => "UI/Equip/SmeltUnbindView.assetbundle";

    public void OpenView(PGoods goods)
    {
        pg = goods;
        OpenView();
    }

    protected override void Init()
    {
        btn_close.onClick = btn_quxiao.onClick = _ => CloseView();
        btn_queding.onClick = _ => Confirm();
    }

    protected override void HandleAfterOpenView()
    {
        item.Show(GoodsConst.SMELTUNBIND_ID);
        if (pg == null || VoUtils.GetEquiptVo(pg) is not { } row) return;
        lab_tip.Text = string.Format(Word("SmeltUnbindView_100"), string.Format(GoodsConst.ConvertColorFormat(row.color, true), VoUtils.GetEquipNameShow(pg)));
    }

    protected override void Fill()
    {
        if (pg != null && GoodsConst.GetEquipPGoodsInfoById(pg.id) == null)
        {
            CloseView();
            return;
        }
        var stock = Holdings.Count(GoodsConst.SMELTUNBIND_ID);
        lab_count.Text = $"{(stock > 0 ? WorkCosts.Plenty : WorkCosts.Lacking)}{stock}/1";
    }

    private void Confirm()
    {
        if (pg == null || Clock.Time <= nextTime || !WorkCosts.Demand(GoodsConst.SMELTUNBIND_ID, 1)) return;
        nextTime = Clock.Time + Rest;
        SmeltUnbindControl.Instance.Send_14_50(GoodsConst.GetGoodsRepos(pg), pg.id);
    }
}
