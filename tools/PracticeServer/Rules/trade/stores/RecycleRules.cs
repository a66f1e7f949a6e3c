namespace Lanternvale.PracticeServer.Rules;

/// <summary>Six trades of chips, drawn anew when the stores restock or the hero pays for it.</summary>
public static class RecycleRules
{
    public const uint TinChip = 100887, RenewalPrice = 30;
    private static readonly uint[] Chips = [TinChip, 100888, 100889];
    private static readonly uint[] Rewards = [100002, 100003, 100012, 100016, 100019, 100095, 100238];

    public sealed class Trades
    {
        public long Period = -1;
        public List<PRecycleItem> List = [];
    }

    public static object On(Hero hero, Request_5_13 _) => new GoodsRecycleInfoMsg_5_13 { price = RenewalPrice, list = TradesOf(hero) };

    public static object On(Hero hero, Request_5_14 request)
    {
        var trade = TradesOf(hero).ElementAtOrDefault(request.pos - 1);
        Need(trade is { count: > 0 } && trade.chipId == request.chipId, No.Over);
        hero.Trade([Item(trade!.chipId, trade.chipNum)], [Item(trade.rewardGoods, trade.rewardNum, true)]);
        trade.count = 0;
        return new GoodsDoRecycleMsg_5_14 { pos = request.pos };
    }

    public static object On(Hero hero, Request_5_15 _)
    {
        hero.Pay(Diamonds(RenewalPrice));
        hero.Record<Trades>().Period = -1;
        hero.Send(On(hero, new Request_5_13()));
        return new GoodsRefreshRecycleMsg_5_15();
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(TinChip, 40));

    private static List<PRecycleItem> TradesOf(Hero hero)
    {
        var trades = hero.Record<Trades>();
        if (trades.Period == StoreRules.PeriodOf(hero)) return trades.List;
        trades.Period = StoreRules.PeriodOf(hero);
        return trades.List = [.. Enumerable.Range(0, 6).Select(slot => new PRecycleItem
        {
            pos = (byte)(slot + 1), chipId = Chips[slot / 2], chipNum = (ushort)(5 + 5 * (slot % 2)),
            rewardGoods = hero.Chance.Pick(Rewards), rewardNum = (ushort)(1 + slot), count = 1,
        })];
    }
}
