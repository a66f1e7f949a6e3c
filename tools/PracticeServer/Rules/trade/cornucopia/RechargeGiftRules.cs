namespace Lanternvale.PracticeServer.Rules;

/// <summary>Presents for topping up a sum today, and for doing so on several days of the season.</summary>
public static class RechargeGiftRules
{
    private const uint Event = 1;
    private const byte Today = 0, Due = 1;

    private static readonly byte[] Days = [Today, 2, 3, 5];
    private static readonly uint[] Sums = [60, 300, 980];

    [State]
    public static GiftRechargeGiftMsg_29_74 Gifts(Hero hero) => new()
    {
        list =
        [
            new()
            {
                id = Event, type = 1, sum = hero.Ledger.PaidOn(hero.Clock.Today), startTime = hero.SeasonStart, endTime = hero.SeasonEnd,
                list = [.. Days.Select(days => new PRechargeGiftDay { day = days, list = [.. Sums.Select(sum => Describe(hero, days, sum))] })],
            },
        ],
    };

    public static object On(Hero hero, Request_29_75 request)
    {
        var (days, sum) = (request.type, request.index);
        Need(request.id == Event && Days.Contains(days) && Sums.Contains(sum), No.SuchThing);
        hero.Ledger.ClaimOnce(KeyOf(days, sum, hero.Clock.Today), IsReached(hero, days, sum, hero.Clock.Today));
        hero.Present(RewardOf(days, sum));
        return new GiftRechargeGiftRewardMsg_29_75 { id = Event, type = days, index = sum };
    }

    public static void On(Hero hero, PaidDayEnded ended) => PostUnclaimed(hero, [Today], ended.Day);

    public static void On(Hero hero, SeasonEnded _) => PostUnclaimed(hero, Days[1..], hero.Clock.Today);

    private static void PostUnclaimed(Hero hero, byte[] kinds, int day)
    {
        var left = kinds.SelectMany(days => Sums.Where(sum => StateOf(hero, days, sum, day) == Due).Select(sum => (days, sum))).ToList();
        foreach (var (days, sum) in left) hero.Ledger.Count(KeyOf(days, sum, day));
        hero.MailUnclaimed("The Daily Sum", left.SelectMany(static one => RewardOf(one.days, one.sum)));
    }

    private static PRechargeGiftIndex Describe(Hero hero, byte days, uint sum) => new()
    {
        index = sum, value = DaysWith(hero, sum), state = StateOf(hero, days, sum, hero.Clock.Today),
        reward = RewardOf(days, sum).ConvertAll(static goods => new PKeyValue { key = goods.id, val = goods.count }),
    };

    private static byte StateOf(Hero hero, byte days, uint sum, int day) => hero.Ledger.StateOf(KeyOf(days, sum, day), IsReached(hero, days, sum, day));

    private static string KeyOf(byte days, uint sum, int day) => days == Today ? $"sum.{sum}.on {day}" : $"sum.{sum}.for {days}";

    private static uint DaysWith(Hero hero, uint sum) => (uint)hero.Ledger.Payments.Keys.Count(day => hero.Ledger.PaidOn(day) >= sum);

    private static bool IsReached(Hero hero, byte days, uint sum, int day) => days == Today ? hero.Ledger.PaidOn(day) >= sum : DaysWith(hero, sum) >= days;

    private static List<PGoodsSimple> RewardOf(byte days, uint sum) =>
        ((List<PGoodsSimple>)[Item(days == Today ? 100002 : 100003, 1 + sum / 150), Item(100016, 1 + sum / 300), Gold(100 * sum)]).Times(Math.Max(1, (int)days));
}
