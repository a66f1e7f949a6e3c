namespace Lanternvale.PracticeServer.Rules;

/// <summary>An activity that a day passes without is offered afterwards: whole for diamonds, or four fifths for bound ones.</summary>
public static class FindBackRules
{
    private const byte Diamonds = 1, BoundFirst = 11;

    /// <summary>The days missed, by the row of the offer.</summary>
    public sealed class Missed { public Dictionary<uint, int> Days = []; }

    [State]
    public static RewardFindInfoMsg_118_1 Offered(Hero hero) => new() { list = Offers(hero) };

    public static object On(Hero hero, Request_118_2 request) =>
        new RewardFindSingleFindMsg_118_2 { id = request.id, reward = Take(hero, Offers(hero).FindAll(offer => offer.id == request.id), request.moneyType) };

    [State]
    public static RewardFindOneKeyInfoMsg_118_3 Prices(Hero hero) => new()
    {
        costInfo = [.. new[] { BoundFirst, Diamonds }.Select(money => new PKeyValue { key = money, val = Price(Offers(hero), money) })],
    };

    public static object On(Hero hero, Request_118_4 request) => new RewardFindOneKeyFindMsg_118_4 { reward = Take(hero, Offers(hero), request.moneyType) };

    public static void On(Hero hero, NewDay day)
    {
        var (missed, done) = (hero.Record<Missed>().Days, hero.Record<LivenessRules.Day>().Done);
        foreach (var row in Rows<SysFindBackVo>().Where(row => row.lvl <= hero.Level))
        {
            var days = day.DaysPassed - (done.Exists(one => Row<SysDailyActivityVo>(one.id).name == row.name) ? 1 : 0);
            if (days > 0) missed[row.id] = (int)Math.Min(missed.GetValueOrDefault(row.id) + days, row.times);
        }
    }

    private static List<PRewardFind> Offers(Hero hero) =>
    [
        .. from missed in hero.Record<Missed>().Days
        let row = Row<SysFindBackVo>(missed.Key)
        let days = (byte)missed.Value
        select new PRewardFind
        {
            id = (byte)row.id, days = days, diam = row.cost_diam * days, diamBind = row.cost_diam_bind * days, reward = Items(row.reward).Times(days),
        },
    ];

    private static uint Price(List<PRewardFind> offers, byte money) => (uint)offers.Sum(offer => money == Diamonds ? offer.diam : offer.diamBind);

    private static List<PGoodsSimple> Take(Hero hero, List<PRewardFind> offers, byte money)
    {
        Need(offers.Count > 0 && money is Diamonds or BoundFirst, No.SuchThing);
        hero.Pay((StoreShopConst.MoneyType)money, Price(offers, money));
        foreach (var offer in offers) hero.Record<Missed>().Days.Remove(offer.id);
        var sums = offers.SelectMany(static offer => offer.reward).GroupBy(static goods => (goods.id, goods.bind), static goods => (long)goods.count);
        return hero.Give([.. sums.Select(sum => Item(sum.Key.id, money == Diamonds ? sum.Sum() : sum.Sum() * 4 / 5, sum.Key.bind != 0))]);
    }
}
