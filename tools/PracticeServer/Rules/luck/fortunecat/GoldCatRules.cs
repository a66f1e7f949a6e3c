namespace Lanternvale.PracticeServer.Rules;

/// <summary>Gold for diamonds: one free draw a day, five for bound diamonds, and as many dearer ones as the VIP level has. The top field wins half the pool.</summary>
public static class GoldCatRules
{
    private const uint
        Cat = 1,
        BaseGold = 20_000,
        Feed = 2_000,
        Blessing = 2_000,
        TopRate = 100_000;
    private const int FreeADay = 1, FirstTier = 5;
    private const byte Single = 1, Ten = 3, Unbound = 1, BoundFirst = 11;

    private static readonly List<uint> Rates = [10_000, 12_000, 15_000, 18_000, 20_000, 30_000, 50_000, TopRate];
    private static readonly PGoldRoulettePrice FirstPrices = new() { basePrice = 5, delta = 2, max = FirstTier }, Prices = new() { basePrice = 10, delta = 2, max = 40 };

    public sealed class Pool
    {
        public uint Gold = 1_284_000;
        public List<PGoldRouletteLog> Lines = [], Winners = [];
    }

    public static object On(Hero hero, Request_79_5 _) => new DivineGoldRouletteInfoMsg_79_5 { list = [Describe(hero)] };

    [State]
    public static DivineGoldRouletteTimesMsg_79_7 DrawsLeft(Hero hero) =>
        Describe(hero) is var cat ? new() { list = [new() { id = Cat, freeTimes = cat.freeTimes, firstTimes = cat.firstTimes, times = cat.times }] } : new();

    public static object On(Hero hero, Request_79_6 request)
    {
        Need(request is { id: Cat, n: >= Single and <= Ten }, No.SuchThing);
        hero.NeedGate(389);
        var (draws, pool) = (Draws(hero), hero.World.Record<Pool>());
        var count = Math.Min(request.n == Ten ? 10 : 1, draws.Left);
        Need(count > 0, No.TimesLeft);
        Pay(hero, Enumerable.Range(draws.Used - FreeADay, count).ToList());

        var wins = Enumerable.Range(0, count).Select(_ => Spin(hero)).ToList();
        foreach (var win in wins)
        {
            draws.Use();
            pool.Gold += Feed;
            if (win.multi == TopRate)
            {
                win.num += pool.Gold -= pool.Gold / 2;
                pool.Winners = [win];
            }
            Lines(hero.World).Enter(win);
        }
        var reward = hero.Give(wins.Select(static win => Gold(win.num)));
        var blessing = hero.Give(Gold(count == 10 ? 10 * Blessing : 0));
        var cat = Describe(hero);
        return new DivineDrawGoldRouletteMsg_79_6
        {
            id = Cat, n = request.n, freeTimes = cat.freeTimes, firstTimes = cat.firstTimes, times = cat.times, multi = wins[0].multi, pool = cat.pool,
            reward = reward, blessReward = blessing, lastWinner = cat.lastWinner, logList = cat.logList,
        };
    }

    public static Allowance Draws(Hero hero) => hero.Daily("goldcat", DrawsAt(hero.Vip));

    private static int DrawsAt(int vip) => FreeADay + FirstTier + 10 + 2 * vip;

    /// <param name="numbers">Of the day's draws that are not free, from 0.</param>
    private static void Pay(Hero hero, List<int> numbers)
    {
        var first = numbers.Where(static n => n is >= 0 and < FirstTier).Sum(static n => FirstPrices.basePrice + FirstPrices.delta * n);
        var paid = numbers.Where(static n => n >= FirstTier).Sum(static n => Prices.basePrice + Prices.delta * (Math.Min(n - FirstTier, Prices.max) / 2));
        hero.Pay([.. hero.BoundFirst(first), Diamonds(paid)]);
    }

    private static PGoldRoulette Describe(Hero hero)
    {
        var used = Draws(hero).Used;
        var all = DrawsAt(hero.Vip);
        var pool = hero.World.Record<Pool>();
        var paid = all - FreeADay - FirstTier;
        return new()
        {
            id = Cat, pool = pool.Gold, lastWinner = pool.Winners, logList = [.. Enumerable.Reverse(Lines(hero.World))],
            reward = Rates.ConvertAll(static rate => new PKeyValue { key = Currency.Gold, val = rate }),
            freeTimes = (ushort)Math.Max(0, FreeADay - used),
            firstTimes = (ushort)Math.Clamp(FreeADay + FirstTier - used, 0, FirstTier), times = (ushort)Math.Clamp(all - used, 0, paid),
            maxFirstTimes = FirstTier, maxTimes = (ushort)paid, curMaxTimes = (ushort)all,
            nextMaxTimes = (ushort)(Rows<SysVipInfoVo>().Any(rank => rank.vip > hero.Vip) ? DrawsAt(hero.Vip + 1) : 0),
            firstMoneyType = BoundFirst, moneyType = Unbound, firstPriceList = FirstPrices, priceList = Prices,
        };
    }

    private static List<PGoldRouletteLog> Lines(World world) => world.Record<Pool>().Lines.Begun(world, 10, Spin);

    private static PGoldRouletteLog Spin(Hero hero)
    {
        var rate = hero.Dice().Pick(Rates, static rate => rate == TopRate ? 1 : 300_000 / rate);
        return new() { roleName = hero.Name, goodsId = Currency.Gold, multi = rate, num = BaseGold / 10_000 * rate };
    }
}
