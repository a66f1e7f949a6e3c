namespace com.game.module.EquipReborn;

// Which pieces may go in.
public sealed partial class RebornView
{
    private const int OrdinaryEquipment = 1, LeastQuality = 5;
    private const int InBag = 0, OnBody = 1, OnStars = 2;

    private static SimpleBagView Picker => SimpleBagView.Instance;

    public bool ShowRule(PGoods goods) =>
        GoodsConst.IsEquip(goods.goodsId) && VoUtils.GetEquiptVo(goods) is { type: OrdinaryEquipment, color: >= LeastQuality }
            && !IdentifyPGoods.CanAndNotIdentify(goods);

    /// <summary>It has a partner. A worn piece and one of the constellation are none for each other.</summary>
    public bool showArrowRule(PGoods goods)
    {
        var where = getEquipIsWhere(goods);
        PGoods[] others =
        [
            .. where == OnStars ? [] : RoleMode.Instance.equipList, .. where == OnBody ? [] : ConstellationMode.Instance.equipList, .. GoodsMode.Instance.AllDic.Values,
        ];
        return others.Count(other => other.goodsId == goods.goodsId && IdentifyPGoods.IsIdentify(other)) >= 2;
    }

    public int getEquipIsWhere(PGoods goods) =>
        GoodsMode.Instance.AllDic.ContainsKey(goods.id) ? InBag
        : RoleMode.Instance.getEquipById(goods.id) != null ? OnBody
        : ConstellationMode.Instance.equipList.Exists(piece => piece.id == goods.id) ? OnStars : InBag;

    public void BagSelectCallBack(PGoods pGoods)
    {
        if (!SetItem(pGoods.goodsId, pGoods.id)) return;
        Picker.RemoveItem(pGoods, isReborn: true);
        Picker.SwitchToggle(pGoods.goodsId);
    }
}
