namespace com.game.module.Identify;

/// <summary>What both transfers know. Each takes one item and a fixed sum.</summary>
/// <param name="price">The row of that sum.</param>
public abstract class TransferMode<T>(uint price) : BaseMode<T> where T : TransferMode<T>, new()
{
    public bool AutoBuyTips = true, AutoBuyItem;

    public uint GetItemCost(PGoods pGoods) => 1;
    public uint GetGoldCost(PGoods pGoods) => BaseDataMgr.instance.GetDataById<SysPriceVo>(price)!.gold[0];
    public abstract uint GetGoodsCostId(PGoods pGoods);
}

/// <summary>Turns a piece into its counterpart: it keeps its instance id and gets another item id.</summary>
public abstract partial class TransferTab<T, M> : PieceTab<T> where T : TransferTab<T, M>, new() where M : TransferMode<M>, new()
{
    protected static M Mode => BaseMode<M>.Instance;

    protected override bool AutoBuyItem { get => Mode.AutoBuyItem; set => Mode.AutoBuyItem = value; }
    protected abstract SimpleBagState PickerState { get; }

    /// <param name="id">The instance id of a piece to start with, or 0.</param>
    public void OpenView(uint id)
    {
        openId = id;
        OpenView();
    }

    public override void selectEquip(PGoods pGoods)
    {
        costGoodsId = Mode.GetGoodsCostId(pGoods);
        base.selectEquip(pGoods);
    }

    public void selectOpenId()
    {
        if (Picker.CurList?.Find(listed => listed.id == openId) is { } piece) selectEquip(piece);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, OnResult);

    protected abstract void Change(byte repos, uint equipId);

    /// <summary>The instance id that an update of the mode tells a success of.</summary>
    protected abstract uint? Transferred(int code, object? param);

    protected override uint ItemCost(PGoods piece) => Mode.GetItemCost(piece);
    protected override uint GoldCost(PGoods piece) => Mode.GetGoldCost(piece);

    protected override void HandleAfterOpenView()
    {
        autoBuy.Object.SetActive(false);
        clear();
        Picker.OpenView(gameObject!, PickerState, selectEquip, showRule, handleAfterOpen: selectOpenId,
            wanted: Word("TransferTab.Wanted"), sources: GearSources.OfPotential);
    }

    protected override void Work(PGoods piece)
    {
        if (!GoodsConst.isGoldEnough(GoldCost(piece), null)) return;
        if (Holdings.Count(costGoodsId) >= ItemCost(piece)) WhileOpen.Renew(btn, () => Change(GoodsConst.GetGoodsRepos(piece), piece.id));
        else if (BaseDataMgr.instance.Find<SysGuideProduct>(costGoodsId) != null) GoodsGuideToGetView.Instance.OpenTheView(costGoodsId);
        else Say("EquipZhuanXiView_100");
    }

    private void OnResult(object sender, int code, object? param)
    {
        if (Latest() is not { } piece || Transferred(code, param) != piece.id) return;
        Lay(piece);
        ShowTip(piece);
        TellWhoWaits();
    }
}
