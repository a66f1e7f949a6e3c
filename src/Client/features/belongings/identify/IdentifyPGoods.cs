namespace com.game.module.Identify;

/// <summary>What can be found out about a piece.</summary>
public static class IdentifyPGoods
{
    public static bool IsIdentify(PGoods pGoods) => GoodsConst.IsEquip(pGoods.goodsId) && EquipBonuses.IsIdentified(pGoods);

    public static bool CanIdentify(PGoods? pGoods) => RowOf(pGoods) is { color: > 3 } row && StringUtils.GetArrayStringToInt(row.appraise).Length > 0;

    public static bool CanIdentifyMore(PGoods? pGoods) => RowOf(pGoods) is { goods_price: > 3 };

    public static bool CanAndNotIdentify(PGoods pGoods) => CanIdentify(pGoods) && !IsIdentify(pGoods);

    internal static SysEquipVo? RowOf(PGoods? goods) => goods != null && GoodsConst.IsEquip(goods.goodsId) ? VoUtils.GetEquiptVo(goods) : null;
}
