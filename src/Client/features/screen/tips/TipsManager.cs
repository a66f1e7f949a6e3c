namespace com.game.module.Tips;

/// <summary>Turns a pressed icon into the tip that fits it. A binding replaces the one that the widget had.</summary>
public sealed partial class TipsManager : Singleton<TipsManager>
{
    public void ShowGoodsTips(uint goodsId, ItemContainer itemContainer, PopupRule popupRule, object? data, int istyle)
    {
        var at = itemContainer.Transform.Position;
        if (GoodsConst.IsEquip(goodsId)) ShowEquipTips(goodsId, itemContainer, data as PGoods);
        else if (GoodsConst.IsTrump(goodsId)) openTrumpTips(goodsId, itemContainer, popupRule);
        else if (GoodsConst.IsMedal(goodsId)) MedalTips.Instance.openViewByID(goodsId, popupRule, at.X, at.Y, true, istyle);
        else
        {
            GoodsTipsView.Instance.openViewByGoodsId(goodsId, popupRule, at.X, at.Y);
            GoodsTipsView.Instance.SetBind(itemContainer.isBind);
        }
    }

    public void openTipsByGoodsId(uint goodsId, ItemContainer? itemContainer, PopupRule popupRule, PGoods? pgoods = null)
    {
        if (itemContainer is not { } slot)
        {
            Log.Error("can not be null");
            return;
        }
        slot.onClick -= OnEquiptTipsBtnClick;
        if (GoodsConst.IsEquip(goodsId) && slot.equipTipsModeClick)
        {
            slot.onClick += OnEquiptTipsBtnClick;
            slot.onPress = null;
        }
        else if (!IsSettingGems) slot.onPress = (_, isDown) =>
        {
            if (isDown) slot.TryOpenTips();
            else if (slot.SetTipsClose() && popupRule == PopupRule.A_AutoRule) TipOf(goodsId)?.CloseView();
        };
    }

    public static void OnEquiptTipsBtnClick(SceneObject go)
    {
        if (go.Get<ItemContainer>() is not { GoodsInfo: { } goods } slot) return;
        if (IsOfTrack(slot)) ShowTrackEquipTips(slot);
        else
        {
            EquiptTipsView.Instance.CloseView();
            EquiptTipsView.Instance.OpenViewByVo(goods, slot.equiptTipsState, PopupRule.A_AutoRule, go, equipPos: slot.equipPos);
        }
    }

    /// <summary>Tips close by themselves; scripts that add their own replace this.</summary>
    [At(MapLoaded.CloseTips)]
    public void CloseAllTips() { }

    /// <summary>On this page of the workshop a press on a slot means something else.</summary>
    private static bool IsSettingGems => AlchemyView.Existing is { IsOpened: true, currentClickNavID: AlchemyView.NAVIGATION_TYPE.NAV_Gem };

    private static void ShowEquipTips(uint goodsId, ItemContainer slot, PGoods? goods)
    {
        if (IsOfTrack(slot))
        {
            ShowTrackEquipTips(slot);
            return;
        }
        var tip = EquiptTipsView.Instance;
        if (goods == null) tip.OpenViewById(goodsId, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, slot.Object, slot.equipPos, null);
        else tip.OpenViewByVo(goods, EquiptTipsState.NoBtns, PopupRule.A_AutoRule, slot.Object, equipPos: slot.equipPos);
        tip.SetBind(slot.isBind);
    }

    /// <summary>What wings, mounts and the other companions wear.</summary>
    private static bool IsOfTrack(ItemContainer slot) => slot.EquipVo?.type is >= 7 and <= 13;

    private static void ShowTrackEquipTips(ItemContainer slot)
    {
        EquiptTipsCompareView.Existing?.CloseView();
        WingEquipView.Instance.CloseView();
        WingEquipView.Instance.OpenView(slot.GoodsInfo!, slot.equiptTipsState is not (EquiptTipsState.NoBtns or EquiptTipsState.FuncBtns));
    }

    private static IView? TipOf(uint goodsId) =>
        GoodsConst.IsEquip(goodsId) ? EquiptTipsView.Existing
        : GoodsConst.IsTrump(goodsId) ? TrumpTipsView.Existing
        : GoodsConst.IsMedal(goodsId) ? MedalTips.Existing
        : GoodsTipsView.Existing;
}
