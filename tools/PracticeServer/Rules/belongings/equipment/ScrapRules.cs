namespace Lanternvale.PracticeServer.Rules;

/// <summary>A piece that is taken apart leaves what its row says. A batch goes whole or not at all.</summary>
public static class ScrapRules
{
    public static object On(Hero hero, Request_14_5 request)
    {
        var batch = request.list.ConvertAll(entry => (Piece: hero.Goods.Carried(entry.key), Count: (int)entry.val));
        Need(batch.Count > 0 && batch.DistinctBy(static entry => entry.Piece.id).Count() == batch.Count, No.Goods);
        Need(batch.TrueForAll(static entry => entry.Count > 0 && entry.Count <= entry.Piece.count), No.Goods);
        Need(batch.TrueForAll(static entry => RemainsOf(entry.Piece).Count > 0), No.NotNow);
        List<PGoodsSimple> remains =
        [
            .. batch.SelectMany(static entry => RemainsOf(entry.Piece).Times(entry.Count)).GroupBy(static goods => goods.id)
                .Select(static same => new PGoodsSimple { id = same.Key, count = (uint)same.Sum(static goods => goods.count) }),
        ];
        foreach (var (piece, count) in batch) hero.Goods.Use(piece, count);
        return new SmeltDestroyMsg_14_5 { goods = hero.Give(remains) };
    }

    private static List<PGoodsSimple> RemainsOf(PGoods piece) => Items(Row<SysEquipVo>(piece.goodsId).destroy);
}
