namespace Lanternvale.PracticeServer.Rules;

/// <summary>Counterparts share place, grade and potential. Those of one calling stand in the order of their elements.</summary>
public static class TransferRules
{
    private const uint EmberBands = 28601;
    private const int ElementGate = 187, CallingGate = 224, Callings = 3;

    private static readonly Dictionary<int, uint> Stones = new() { [22] = 100080, [26] = 100081 },
        Chalks = new() { [22] = 100092, [26] = 100093, [30] = 100094, [34] = 100094 };

    public static void On(World _, Shelves shelves)
    {
        foreach (var item in Stones.Values.Union(Chalks.Values)) shelves.Sell(item, 10 * (uint)Row<SysItemVo>(item).color);
    }

    /// <summary>One ring to appraise, transfer and unbind.</summary>
    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(EmberBands + 10u * hero.Job, 1, true));

    public static object On(Hero hero, Request_14_32 request)
    {
        hero.NeedGate(ElementGate);
        var piece = hero.Goods.Find(request.id) ?? throw No.Goods;
        var row = Row<SysEquipVo>(piece.goodsId);
        var twins = Counterparts(row, row.job);
        Need(twins.Count > 1, No.NotNow);
        Turn(hero, piece, twins[(twins.IndexOf(piece.goodsId) + 1) % twins.Count], PriceConst.EQUIP_CHANGE_JOB, Stones);
        return new SmeltChangeGroupMsg_14_32 { repos = request.repos, id = piece.id, goodsId = piece.goodsId };
    }

    public static object On(Hero hero, Request_14_36 request)
    {
        hero.NeedGate(CallingGate);
        var piece = hero.Goods.Carried(request.id);
        var row = Row<SysEquipVo>(piece.goodsId);
        var twins = Counterparts(row, row.job == hero.Job ? row.job % Callings + 1 : hero.Job);
        Need(twins.Count > 0, No.NotNow);
        Turn(hero, piece, twins[Counterparts(row, row.job).IndexOf(piece.goodsId) % twins.Count], PriceConst.EQUIP_CHANGE_ZHI, Chalks);
        return new SmeltChangeJobMsg_14_36 { repos = request.repos, id = piece.id, goodsId = piece.goodsId };
    }

    private static List<uint> Counterparts(SysEquipVo row, int job) =>
        [.. Rows<SysEquipVo>().Where(other => (other.type, other.pos, other.grade, other.goods_price, other.job) == (row.type, row.pos, row.grade, row.goods_price, job))
            .Select(static other => other.unikey)];

    private static void Turn(Hero hero, PGoods piece, uint into, uint price, Dictionary<int, uint> items)
    {
        Need(items.TryGetValue(Row<SysEquipVo>(piece.goodsId).goods_price, out var item), No.NotNow);
        hero.Pay(Gold(Row<SysPriceVo>(price).gold[0]), Item(item));
        piece.goodsId = into;
    }
}
