namespace Lanternvale.PracticeServer.Rules;

/// <summary>A few times in a season the cat takes diamonds and gives back more, bound.</summary>
public static class DiamondCatRules
{
    public const int DrawsASeason = 5;

    private const uint Cat = 1;
    private static readonly List<uint> Stakes = [50, 100, 200], Rates = [11_000, 12_000, 13_000, 15_000, 18_000, 20_000, 25_000, 30_000];

    public sealed class Log { public List<PLuckyCatLog> Lines = []; }

    public static Allowance Draws(Hero hero) => hero.Once($"cat.{hero.Ledger.Season}", DrawsASeason);

    [State]
    public static GiftLuckyCatInfoMsg_29_120 Terms(Hero hero) => new()
    {
        list =
        [
            new()
            {
                id = Cat, startTime = hero.SeasonStart, endTime = hero.SeasonEnd, times = (uint)Draws(hero).Used, sumTimes = DrawsASeason, priceList = Stakes,
                rewardList = Rates.ConvertAll(static rate => new PKeyValue { key = Currency.BoundDiamonds, val = rate }),
            },
        ],
    };

    public static object On(Hero hero, Request_29_121 request)
    {
        Need(request.id == Cat && Stakes.Contains(request.price), No.SuchThing);
        hero.NeedGate(388);
        Draws(hero).Use(pay: () => hero.Pay(Diamonds(request.price)));
        var win = Spin(hero, request.price);
        hero.Give(Item(win.goodsId, win.num));
        Lines(hero.World).Enter(win);
        hero.After(0.1, () => hero.Send(On(hero, new Request_29_122 { id = Cat })));
        return new GiftDrawLuckyCatMsg_29_121 { id = Cat, times = (uint)Draws(hero).Used, rate = win.rate, goodsId = win.goodsId, num = win.num };
    }

    public static object On(Hero hero, Request_29_122 _) => new GiftLuckyCatLogMsg_29_122 { id = Cat, list = Lines(hero.World) };

    private static List<PLuckyCatLog> Lines(World world) => world.Record<Log>().Lines.Begun(world, 10, static other => Spin(other, other.Dice().Pick(Stakes)));

    private static PLuckyCatLog Spin(Hero hero, uint stake)
    {
        var rate = hero.Dice().Pick(Rates, static rate => 32_000 - rate);
        return new() { name = hero.Name, price = stake, rate = rate, goodsId = Currency.BoundDiamonds, num = stake * rate / 10_000 };
    }
}
