namespace Lanternvale.PracticeServer.Rules;

/// <summary>A wheel for diamonds with a free spin a day, and one whose spins come with top-ups.</summary>
public static class RouletteRules
{
    public const uint DiamondWheel = 1, StockWheel = 2;
    public const ushort Price = 20;
    public static readonly Refusal NoSpins = new(2950);

    private const int PaidADay = 60, DiamondsASpin = 100;

    private static readonly Dictionary<uint, List<PGoodsSimple>> Fields = new()
    {
        [DiamondWheel] = Items("[[100165,1],[100002,3],[100161,1],[100235,1],[100127,5],[100095,1],[500003,3],[100236,1],[100012,4],[100163,1]]"),
        [StockWheel] = Items("[[100234,1],[100001,8],[500121,3],[100237,1],[100156,4],[900002,50],[500181,3],[100055,1],[100131,10],[100003,2]]"),
    };

    public sealed class Stock { public uint Left, Granted; }

    public sealed class Winners { public List<PLuckyRouletteLog> OfDiamondWheel = [], OfStockWheel = []; }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Stock>().Left = hero.Record<Stock>().Granted = 12;

    public static void On(Hero hero, ToppedUp payment)
    {
        hero.Record<Stock>().Left += payment.Diamonds / DiamondsASpin;
        hero.Record<Stock>().Granted += payment.Diamonds / DiamondsASpin;
    }

    [State]
    public static GiftLuckyRouletteInfoMsg_29_34 Season(Hero hero) => new() { info = Wheels(hero) };

    public static object On(Hero hero, Request_29_36 request)
    {
        var won = Spin(hero, request.id, 1)[0];
        return new GiftLuckyRouletteOpenMsg_29_36 { id = request.id, goodsid = won.id, num = won.count, showid = won.id, shownum = won.count };
    }

    public static object On(Hero hero, Request_29_38 request) => new GiftLuckyRouletteOpenTenMsg_29_38 { goodsList = Spin(hero, request.id, 10) };

    public static object On(Hero hero, Request_29_45 request) =>
        new GiftLuckyRouletteLogMsg_29_45 { id = request.id, log = Fields.ContainsKey(request.id) ? Log(hero.World, request.id) : [] };

    private static List<PLuckyRoulette> Wheels(Hero hero) =>
    [
        new()
        {
            id = DiamondWheel, type = 4, name = "Star Wheel", desc = "Every field wins, and the first spin of the day is free.", reward = Fields[DiamondWheel],
            sweetPrompt = $"A spin costs {Price} diamonds, and you may buy {PaidADay} a day.\nThe finer a prize, the less often the arrow stops on it.",
            startTime = hero.SeasonStart, endTime = hero.SeasonEnd, price = Price, limit = 1, sum = PaidADay,
            count = (uint)hero.Daily("wheel.paid", PaidADay).Left, free = (uint)hero.Daily("wheel.free", 1).Left,
        },
        new()
        {
            id = StockWheel, type = 1, name = "Patron's Wheel", desc = $"Every {DiamondsASpin} diamonds of a top-up bring a spin.", reward = Fields[StockWheel],
            sweetPrompt = "Spins keep until you use them.\nWith ten or more, the wheel spins ten times at once.",
            limit = 1, count = hero.Record<Stock>().Left, sum = hero.Record<Stock>().Granted,
        },
    ];

    private static List<PGoodsSimple> Spin(Hero hero, uint wheel, int times)
    {
        Need(Fields.ContainsKey(wheel), No.SuchThing);
        hero.NeedGate(198);
        Pay(hero, wheel, times);
        var won = hero.Give(Enumerable.Range(0, times).Select(_ => hero.Dice().Draw(Fields[wheel], static field => field.id)));
        foreach (var prize in won) Log(hero.World, wheel).Enter(Line(hero, prize));
        return won;
    }

    private static void Pay(Hero hero, uint wheel, int times)
    {
        var (free, paid) = (hero.Daily("wheel.free", 1), hero.Daily("wheel.paid", PaidADay));
        if (wheel == StockWheel)
        {
            Need(hero.Record<Stock>().Left >= times, NoSpins);
            hero.Record<Stock>().Left -= (uint)times;
        }
        else if (times == 1 && free.Left > 0) free.Use();
        else
        {
            Need(paid.Left >= times, NoSpins);
            hero.Pay(Diamonds(Price * times));
            for (var i = 0; i < times; i++) paid.Use();
        }
    }

    [State]
    public static GiftLuckyRouletteUpdateMsg_29_35 Spins(Hero hero) => new()
    {
        info = Wheels(hero).ConvertAll(static wheel => new PLuckyRouletteUpdate { id = wheel.id, count = wheel.count, sum = wheel.sum, free = wheel.free }),
    };

    private static List<PLuckyRouletteLog> Log(World world, uint wheel) =>
        (wheel == DiamondWheel ? world.Record<Winners>().OfDiamondWheel : world.Record<Winners>().OfStockWheel)
        .Begun(world, 6, other => Line(other, other.Dice().Pick(Fields[wheel])));

    private static PLuckyRouletteLog Line(Hero winner, PGoodsSimple prize) => new() { name = winner.Name, goodsId = prize.id, num = prize.count };
}
