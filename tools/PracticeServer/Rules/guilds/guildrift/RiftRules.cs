namespace Lanternvale.PracticeServer.Rules;

/// <summary>The rift: the client fights likenesses of the cast, and is believed.</summary>
public static class RiftRules
{
    public static readonly Timetable Hours = new(hour: 17, minutes: 30);
    public const uint Rift = MapTypeConst.GUILD_RIFT_MAP, PointsAWin = 30;
    public const byte Visits = 3, Fights = 10;

    private const int Listed = 10;
    private const uint ThisWorld = 1;

    /// <summary>Of the present round, or the last.</summary>
    public sealed class Ladder
    {
        /// <summary>The prizes of the places are still to be paid.</summary>
        public bool IsOwed;

        public Dictionary<ulong, uint> Points = [], Visited = [];
    }

    public static void On(World world, Started _) => Hours.Keep(world, () => Begin(world), () => PayOut(world));

    public static object On(Hero hero, Request_103_2 _)
    {
        var own = Fighters(hero.World).Find(line => line.Who == hero);
        var visited = Hours.In(hero.World).IsOpen ? hero.World.Record<Ladder>().Visited.GetValueOrDefault(hero.Id) : 0; // the next round begins anew
        return new GuildRiftInfoMsg_103_2
        {
            num = (byte)(Visits - visited), max = Visits, pos = (byte)own.Place, score = own.Figure,
            guildScore = hero.Guild() is { } guild ? PointsOf(guild) : 0,
        };
    }

    public static object On(Hero hero, Request_103_3 _) => new GuildRiftRankSelfMsg_103_3
    {
        list = Fighters(hero.World).ConvertAll(static line => new PGuildRiftRank { rank = (ushort)line.Place, name = line.Who.Name, score = line.Figure }),
    };

    public static object On(Hero hero, Request_103_4 _) => new GuildRiftRankGuildMsg_103_4
    {
        list = [.. Guilds(hero.World).Select(static line => new PGuildRiftRank { rank = (ushort)line.Place, name = line.Who.Name, score = ThisWorld })],
    };

    public static void On(Hero hero, Request_103_7 request) => (hero.Place as Visit)?.OnReported(hero, request.result);

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map != Rift) return;
        hero.NeedGuild();
        var visited = hero.World.Record<Ladder>().Visited;
        Need(Hours.In(hero.World).IsOpen, No.NotNow);
        journey.Charge(() =>
        {
            Need(visited.GetValueOrDefault(hero.Id) < Visits, No.TimesLeft);
            visited.Add(hero, 1);
        });
        journey.To = new Visit(hero);
    }

    [State(IsToldAtEntering = true)]
    public static GuildRiftStateMsg_103_1 Gate(Hero hero) =>
        Hours.In(hero.World) is { IsOpen: true } round && hero.Guild() != null ? new() { time = (ushort)hero.Clock.Until(round.Closes) } : new();

    private static uint PointsOf(Hero hero) =>
        hero.IsInvented ? hero.Guild() == null ? 0 : Standings.MadeUp(hero.Id, 12) * PointsAWin : hero.World.Record<Ladder>().Points.GetValueOrDefault(hero.Id);

    private static uint PointsOf(Guild guild) => Standings.MadeUp(guild.Id, 10) * PointsAWin + (uint)guild.Heroes.Sum(static hero => PointsOf(hero));

    private static List<(int Place, Hero Who, uint Figure)> Fighters(World world) => Standings.Of(world.Everybody, PointsOf);

    private static IEnumerable<(int Place, Guild Who, uint Figure)> Guilds(World world) => Standings.Of(Guild.In(world), PointsOf).Take(Listed);

    private static void Begin(World world)
    {
        PayOut(world); // a world that was saved long ago may still owe it
        world.Record<Ladder>().Points = [];
        world.Record<Ladder>().Visited = [];
    }

    private static void PayOut(World world)
    {
        if (!world.Record<Ladder>().IsOwed) return;
        world.Record<Ladder>().IsOwed = false;
        foreach (var (place, hero, _) in Fighters(world).Where(static line => !line.Who.IsInvented))
        {
            var ofGuild = FindRow<SysGuildRiftRank>(Guilds(world).FirstOrDefault(line => line.Who == hero.Guild()).Place)?.reward ?? [];
            var own = Rows<SysGuildRiftRewardVo>().FirstOrDefault(row => place <= row.rank)?.reward ?? [];
            hero.GuildMail("The rift has closed", $"You came in place {place}.", Items([.. own, .. ofGuild]));
        }
    }

    private sealed class Visit(Hero visitor) : Instance(visitor.World, Rift)
    {
        private const int TilesAway = 6, Breather = 2, DevotionAWin = 5;

        /// <summary>From the weakest up, every second one: most visitors win some, and few all.</summary>
        private readonly List<Hero> _opponents =
            [.. visitor.World.Cast.Near(visitor, 2 * Fights).OrderBy(static one => one.Power).Where(static (_, place) => place % 2 == 0)];
        private byte _wins;
        private bool _isFighting;

        public override void OnReported(Hero hero, int result)
        {
            if (Result != null) return;
            if (result != 0) Lose();
            if (result != 0 || !_isFighting) return;
            _isFighting = false;
            World.Record<Ladder>().Points.Add(hero, PointsAWin);
            World.Record<Ladder>().IsOwed |= Hours.In(World).IsOpen;
            hero.Send(new GuildRiftScoreUpdateMsg_103_5 { score = ++_wins * PointsAWin });
            if (_wins == Fights) Win();
            else After(Breather, () => SendNext(hero));
        }

        protected override void OnEntered(Hero hero) => SendNext(hero);

        protected override void OnWon(Hero hero, DungeonRewardMsg_8_5 award) => OnLost(hero);

        protected override void OnLost(Hero hero) => hero.Send(new GuildRiftResultMsg_103_7
        {
            num = _wins, max = Fights, score = _wins * PointsAWin, reward = Pay(hero).ConvertAll(static goods => new PKeyValue { key = goods.id, val = goods.count }),
        });

        /// <summary>Who walks out has earned as much for the wins so far.</summary>
        protected override void OnLeft(Hero hero)
        {
            if (Result == null && _wins > 0) hero.ShowOnArrival(Pay(hero));
        }

        private List<PGoodsSimple> Pay(Hero hero)
        {
            var points = hero.Guild() is { } guild ? PointsOf(guild) : 0;
            var times = Rows<SysGuildRiftPointVo>().LastOrDefault(row => row.point <= points)?.multi ?? 1;
            return hero.Give(Gold(500 * (_wins + 1) * times), Item(DevotionRules.Devotion, DevotionAWin * (_wins + 1) * times));
        }

        private void SendNext(Hero hero)
        {
            if (Result != null) return;
            var (robot, (x, y)) = (_opponents[_wins % _opponents.Count].Robot(), Arrival());
            robot.x = (ushort)(x + TilesAway);
            robot.y = y;
            _isFighting = true;
            hero.Send(new GuildRiftEnemyMsg_103_6 { list = [robot] });
        }
    }
}
