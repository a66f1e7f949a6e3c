namespace Lanternvale.PracticeServer.Rules;

/// <summary>More come all the time. Falling is the way it ends, so that counts as the win.</summary>
public sealed class LastFire : Instance
{
    private const uint Prowler = 710061, SmallHours = 710062;
    private const int Breather = 10, MostAtOnce = 16, GoldASecond = 20;
    private int _round;

    private PGoodsSimple Earned => Gold((long)Elapsed * GoldASecond);

    public LastFire(World world) : base(world, MapTypeConst.ID_SURVIVE_DUNGEON) => Waves = [];

    public override void OnDeath(Hero hero) => OnTimeUp();

    protected override void OnBegun()
    {
        After(2, Come);
        Every(Breather, Come);
    }

    protected override void OnTimeUp()
    {
        if (Result == null) Reward.Add(Earned);
        Win();
    }

    /// <summary>Who walks out has earned as much for each second, and they count as well.</summary>
    protected override void OnLeft(Hero hero)
    {
        if (Result != null || Elapsed < 1) return;
        LastFireRules.Remember(hero, Elapsed);
        hero.ShowOnArrival(hero.Give(Earned));
    }

    /// <summary>From the second minute on, the worst come too.</summary>
    private void Come()
    {
        var spots = Wave.Marks(Data).ToList();
        var room = MostAtOnce - Beasts.Count(static beast => beast.IsAlive);
        _round++;
        for (var i = 0; i < Math.Min(2 + _round, room); i++)
        {
            var mark = spots[i % spots.Count];
            Spawn(i < _round / 6 ? SmallHours : Prowler, Near(new(mark.tx, mark.ty), 2) ?? new(mark.tx, mark.ty));
        }
    }
}

public static class LastFireRules
{
    private const uint Map = MapTypeConst.ID_SURVIVE_DUNGEON;
    private const int Ranked = 20;

    public sealed class Longest
    {
        public ushort Seconds;
    }

    public static object On(Hero hero, Request_8_56 _) => new DungeonLiveInfoMsg_8_56 { enterCount = (uint)Nights(hero).Used, record = hero.Record<Longest>().Seconds };

    public static object On(Hero hero, Request_8_57 _) => new DungeonLiveRankMsg_8_57
    {
        list =
        [
            .. hero.World.Everybody.Select(static one => (one.Name, Seconds: one.IsInvented ? (ushort)one.Level : one.Record<Longest>().Seconds))
                .Where(static one => one.Seconds > 0).OrderByDescending(static one => one.Seconds).Take(Ranked)
                .Select(static (one, i) => new PDungeonLiveRank { pos = (byte)(i + 1), name = one.Name, record = one.Seconds }),
        ],
    };

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != Map) return;
        var paid = Nights(hero).Used - journey.Row.enter_count;
        journey.Charge(() =>
        {
            Nights(hero).Use(pay: () => hero.Pay(Diamonds(paid < 0 ? 0 : Point.Price(PriceConst.SURVIVE_DUNGEON_COST, paid))));
            hero.Did(new TookPart(UIGuideConst.UI_SURVIVE_COPY));
        });
        journey.To = new LastFire(hero.World);
    }

    public static void On(Hero hero, Cleared cleared)
    {
        if (cleared.Instance is LastFire fire) Remember(hero, fire.Elapsed);
    }

    internal static void Remember(Hero hero, double seconds)
    {
        var longest = hero.Record<Longest>();
        longest.Seconds = (ushort)Math.Max(longest.Seconds, seconds);
    }

    private static Allowance Nights(Hero hero) => hero.Daily("lastfire");
}
