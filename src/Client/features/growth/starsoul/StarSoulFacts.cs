namespace com.game.module.StarSoul;

/// <summary>What a star soul's record and its item row say about it.</summary>
public static class StarSoulFacts
{
    private static readonly PStarSoul Plain = new() { smeltLvl = 1, smeltAttr = [] };

    public static SysItemVo? RowOf(uint goodsId) => BaseDataMgr.instance.getGoodsVo(goodsId);

    public static int StarsOf(uint goodsId) => int.TryParse(RowOf(goodsId)?.value, out var stars) ? stars : 0;

    /// <summary>The attribute that it gives, and how much of it at each smelt level.</summary>
    public static (int Type, int PerLevel) GiftOf(uint goodsId) =>
        StringUtils.GetArrayStringToInt(RowOf(goodsId)?.attr ?? "") is [var type, var value, ..] ? (type, value) : default;

    extension(PGoods goods)
    {
        internal PStarSoul Soul => goods.starSoul is [var soul, ..] ? soul : Plain;
        internal int Stars => StarsOf(goods.goodsId);
        internal int SubType => RowOf(goods.goodsId)?.subtype ?? 0;
    }
}
