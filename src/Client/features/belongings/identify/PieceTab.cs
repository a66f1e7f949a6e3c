namespace com.game.module.Identify;

/// <summary>A page beside the picker on which one piece is worked on, for gold and an item.</summary>
public abstract partial class PieceTab<T> : WorkTab<T> where T : PieceTab<T>, new()
{
    /// <summary>The row type of what the player wears, as against the gear of wings or mounts.</summary>
    private const int OwnGear = 1;

    [Child("left/item")] protected ItemContainer costItemIcon;
    [Child("left/gold")] private ItemContainer costGoldIcon;
    [Child("left/equip")] protected ItemContainer equip;
    [Child("left/autoBuy")] protected Toggle autoBuy;
    [Child("left/btn")] protected Button btn;
    [Child("left/rm")] private Button rm;

    /// <summary>The instance id of the piece to start with, or 0.</summary>
    protected uint openId;

    protected uint costGoodsId;

    public PGoods? curEquip { get; private set; }

    protected static SimpleBagView Picker => SimpleBagView.Instance;
    protected abstract bool AutoBuyItem { get; set; }

    public bool showRule(PGoods goods) => GoodsConst.IsEquip(goods.goodsId) && VoUtils.GetEquiptVo(goods) is { type: OwnGear } && Accepts(goods);

    public virtual void selectEquip(PGoods pGoods)
    {
        Picker.ReLoad(false);
        Lay(pGoods);
        Picker.RemoveItem(pGoods, false);
    }

    public virtual void clear()
    {
        Lay(null);
        Picker.ReLoad(false);
    }

    public void onIdentify(SceneObject? go)
    {
        if (Latest() is { } piece) Work(piece);
    }

    public void onRemove(SceneObject? go) => clear();

    public void updateItemCount()
    {
        var (have, need) = curEquip == null ? (0, 0) : (Holdings.Count(costGoodsId), ItemCost(curEquip));
        costItemIcon.ShowWith(costGoodsId, WorkCosts.Coloured(have >= need, $"{have}/{need}"));
    }

    public void updateGold()
    {
        var cost = curEquip == null ? 0 : GoldCost(curEquip);
        costGoldIcon.ShowWith(GoodsConst.GOLD_GOODS_ID, WorkCosts.Coloured(Me.gold >= cost, GoldText(cost)));
    }

    protected override void Fill()
    {
        updateItemCount();
        updateGold();
    }

    public override void CancelUpdateHandler() => updateCallback = null;

    protected abstract bool Accepts(PGoods goods);
    protected abstract uint ItemCost(PGoods piece);
    protected abstract uint GoldCost(PGoods piece);
    protected abstract void Work(PGoods piece);
    protected virtual string GoldText(uint cost) => $"{cost}";

    protected override void Init()
    {
        autoBuy.Value = AutoBuyItem;
        autoBuy.OnChange.Add(() => AutoBuyItem = autoBuy.Value);
        btn.onClick = onIdentify;
        rm.onClick = onRemove;
    }

    protected override void HandleBeforeCloseView() => Picker.CloseView();

    /// <summary>The chosen piece as it is now: the server may have changed it since it was picked.</summary>
    protected PGoods? Latest() => curEquip == null ? null : GoodsConst.GetEquipPGoodsInfoById(curEquip.id);

    protected void Lay(PGoods? piece)
    {
        curEquip = piece;
        equip.Show(piece);
        rm.Object.SetActive(piece != null);
        updateItemCount();
        updateGold();
    }

    protected static void ShowTip(PGoods piece) => EquiptTipsView.Instance.OpenViewByVo(piece, EquiptTipsState.NoBtns, PopupRule.B_ManualRule);

    protected void TellWhoWaits()
    {
        var waiting = updateCallback;
        updateCallback = null;
        waiting?.Invoke();
    }
}
