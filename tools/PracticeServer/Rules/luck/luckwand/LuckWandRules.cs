namespace Lanternvale.PracticeServer.Rules;

/// <summary>Eight glimmers in twelve places. Each strike feeds a pot, and one in fifty wins it.</summary>
public static class LuckWandRules
{
    public const ushort Price = 10;
    public static readonly Refusal Nobody = new(2501);

    private const int
        FromLevel = 30,
        FreeADay = 2,
        BoughtADay = 5,
        Seed = 50_000,
        Feed = 500;
    private const uint GoldPrize = 1, DiamondPrize = 2, AnotherStrike = 3;

    public sealed class Ring
    {
        public List<PWandType> Glimmers = [];
        public int Extra;
    }

    public sealed class Pot
    {
        public uint Gold = Seed + 37 * Feed;
        public List<PWandInfo> Common = [], Grand = [];
    }

    [State]
    public static WandOpenMsg_25_0 Strikes(Hero hero) => new() { free = FreeLeft(hero), diam = Price, spriteList = Glimmers(hero) };

    [State]
    public static WandInfoMsg_25_1 Standing(Hero hero) => hero.Level < FromLevel ? new() : new()
    {
        free = FreeLeft(hero), diam = Price, totalGold = hero.World.Record<Pot>().Gold, spriteList = Glimmers(hero),
        canBuyTimes = (byte)hero.Daily("wand.bought", BoughtADay).Left, canUseTimes = BoughtADay,
    };

    public static object On(Hero hero, Request_25_2 _) => new WandCommonPrizeMsg_25_2 { commonList = Common(hero.World) };

    public static object On(Hero hero, Request_25_3 _) => new WandGrandPrizeMsg_25_3 { grandList = Grand(hero.World) };

    public static object On(Hero hero, Request_25_4 request)
    {
        Need(hero.Level >= FromLevel, No.Level);
        var (ring, pot) = (hero.Record<Ring>(), hero.World.Record<Pot>());
        var glimmer = Glimmers(hero).Find(one => one.index == request.index) ?? throw Nobody;
        if (ring.Extra > 0) ring.Extra--;
        else if (FreeLeft(hero) > 0) hero.Daily("wand.free", FreeADay).Use();
        else hero.Daily("wand.bought", BoughtADay).Use(pay: () => hero.Pay(Diamonds(Price)));
        ring.Glimmers.Remove(glimmer);
        pot.Gold += Feed;

        var winsPot = hero.Dice().Hits(200);
        var win = winsPot ? new() { str = hero.Name, prize = GoldPrize, num = pot.Gold } : Prize(hero);
        (winsPot ? Grand(hero.World) : Common(hero.World)).Enter(win);
        if (winsPot) pot.Gold = Seed;
        if (win.prize == AnotherStrike) ring.Extra++;
        else hero.Present(win.prize switch { GoldPrize => Gold(win.num), DiamondPrize => BoundDiamonds(win.num), _ => Item(win.prize, win.num) });
        hero.Send(Standing(hero));
        hero.Send(winsPot ? On(hero, new Request_25_3()) : On(hero, new Request_25_2()));
        return new WandDrawMsg_25_4 { subType = win.prize, count = win.num };
    }

    private static byte FreeLeft(Hero hero) => (byte)(hero.Daily("wand.free", FreeADay).Left + hero.Record<Ring>().Extra);

    private static List<PWandType> Glimmers(Hero hero)
    {
        var ring = hero.Record<Ring>();
        if (ring.Glimmers.Count < 3)
            ring.Glimmers = [.. Enumerable.Range(1, 12).OrderBy(_ => hero.World.Backdrop().Next()).Take(8)
                .Select(static place => new PWandType { index = (byte)place, type = (byte)(place % 3 + 1) })];
        return ring.Glimmers;
    }

    private static List<PWandInfo> Common(World world) => world.Record<Pot>().Common.Begun(world, 12, Prize);

    private static List<PWandInfo> Grand(World world) =>
        world.Record<Pot>().Grand.Begun(world, 1, static winner => new() { str = winner.Name, prize = GoldPrize, num = Seed + 61 * Feed });

    private static PWandInfo Prize(Hero winner) => winner.Dice().Next(10) switch
    {
        < 2 => new() { str = winner.Name, prize = GoldPrize, num = 2000 },
        2 => new() { str = winner.Name, prize = DiamondPrize, num = 15 },
        3 => new() { str = winner.Name, prize = AnotherStrike, num = 1 },
        _ => new() { str = winner.Name, prize = winner.Dice().Draw([.. Enumerable.Range(0, 8).Select(static i => (uint)(100110 + 100 * i))], static id => id), num = 1 },
    };
}
