namespace com.game.module.Goods;

// What the cells show, and what a click on one opens.
public sealed partial class GoodsView
{
    /// <summary>Lessons during which the player is not asked about money bags.</summary>
    private static readonly int[] MoneyLessons = [1002, 1003];

    protected override void SetUp(BagItemView cell) => cell.OnClickHandler = OnItemClick;

    protected override void OnItemClick(BagItemView cell) => ShowRightTips(cell);

    private void ShowRightTips(BagItemView cell)
    {
        Highlight(cell);
        if (cell.pGoods is not { } goods) return;
        WingEquipView.Existing?.CloseView();
        if (cell.item.EquipVo is { } row)
        {
            GoodsDetailView.Existing?.CloseView();
            ShowEquipTips(goods, row);
            return;
        }
        currentGoods = goods;
        if (goods.goodsId <= GoodsMode.GoodsId) return;
        GoodsDetailView.Instance.OpenView(null);
        GoodsDetailMode.Instance.UpdateGoodsDetail();
    }

    private static void ShowEquipTips(PGoods goods, SysEquipVo row)
    {
        var set = MeVo.instance.EquipSet;
        if ((GoodsConst.EquipType)row.type is >= GoodsConst.EquipType.WingEquip and <= GoodsConst.EquipType.SpellbookEquip)
        {
            EquiptTipsCompareView.Existing?.CloseView();
            WingEquipView.Instance.OpenView(goods, true);
        }
        else if (RoleMode.Instance.getEquipByPos((uint)row.pos, set) != null) EquiptTipsCompareView.Instance.OpenView(goods, set);
        else EquiptTipsView.Instance.OpenViewByVo(goods, EquiptTipsState.BagShow, PopupRule.B_ManualRule);
    }

    private void Highlight(BagItemView? chosen)
    {
        foreach (var cell in posDic.Values) cell.item.SetHighLightState(cell == chosen && cell.pGoods != null);
    }

    private void UpdateItemUpTips()
    {
        foreach (var cell in CellsInView) cell.UpdateInfo();
    }

    /// <summary>Potions that cannot be drunk again yet, and the cell that opens next.</summary>
    private void ShadeWhatWaits()
    {
        for (var i = 1; i <= PageItemNum && currentShowedCategory == GoodsMode.BagCategory.Item; i++)
            if (posDic.GetValueOrDefault(pageIndex * PageItemNum + i) is { pGoods: { } goods } cell)
                cell.item.SetCD(SkillMode.Instance.GetUseEatCDRateByGoodsID(goods.goodsId));
        ShadeNextCell();
    }

    /// <summary>Nothing counts as new any more.</summary>
    private void CloseXinTip()
    {
        foreach (var cell in posDic.Values) cell.HideNewMark();
        GoodsControl.Instance.HasGoodsInfo.UnionWith(Bag.AllDic.Keys);
    }

    private static void checkNeedUseMoneyItem()
    {
        if (MoneyLessons.Contains(GuideScriptManager.Instance.curGuideType)) return;
        var money = Bag.GetPGoodsByType(GoodsMode.GoodsType.Consumable).FindAll(AutoUseMoneyItem.IsMoney);
        if (money.Count > 0) AutoUseMoneyItem.Instance.OpenView(money);
    }
}
