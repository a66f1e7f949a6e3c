namespace com.game.module.Goods;

/// <summary>Reads the many ways in which tables and messages list goods. A row is an item id, then perhaps a count, then perhaps a binding.</summary>
public static class Rewards
{
    private const int Jobs = 3;

    public static List<PGoodsSimple> Of(IEnumerable<int[]> rows) => Of(rows.Select(static row => Array.ConvertAll(row, static number => (uint)number)));

    public static List<PGoodsSimple> Of(IEnumerable<uint[]> rows) =>
        [.. rows.Where(static row => row is [not 0, ..]).Select(static row => One(row[0], row.Length > 1 ? row[1] : 1, (byte)row.ElementAtOrDefault(2)))];

    /// <summary>From a text such as "[[100001,5],[900003,2000]]".</summary>
    public static List<PGoodsSimple> Of(string rows) => Of(StringUtils.GetArrayStringToInt2(rows));

    public static List<PGoodsSimple> Of(IEnumerable<PKeyValue> pairs) => [.. pairs.Select(static pair => One(pair.key, pair.val))];

    public static List<PGoodsSimple> OfIds(IEnumerable<int> goodsIds) => [.. goodsIds.Select(static id => One((uint)id))];

    public static List<PGoodsSimple> OfIds(IEnumerable<uint> goodsIds) => [.. goodsIds.Select(static id => One(id))];

    /// <summary>Of one list for each job, the player's; the first where there are not enough for all.</summary>
    public static T ForJob<T>(IReadOnlyList<T> lists) => lists[lists.Count >= Jobs ? Math.Clamp((int)MeVo.instance.job, 1, Jobs) - 1 : 0];

    public static PGoodsSimple One(uint goodsId, uint count = 1, byte bind = 0) => new() { id = goodsId, count = count, bind = bind };
}
