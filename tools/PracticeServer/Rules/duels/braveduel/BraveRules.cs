using com.game.module.BraveDuel;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The player comes with the wounds of the last fight, and the client tells those of this one.</summary>
public sealed class BraveBout(Hero player, Hero rival) : Bout(player, rival, BraveMap, isRobot: true)
{
    public override void Enter(Hero hero)
    {
        var run = hero.Record<BraveRules.Run>();
        hero.HealthLeft = BraveRules.HealthOf(hero);
        base.Enter(hero);
        if (run.SpentMana > 0) hero.Send(new SkillChangeOtherMpMsg_13_19 { rid = hero.Id, mp = (ushort)Math.Min(run.SpentMana, ushort.MaxValue) });
    }

    protected override void OnBegun() => CountIn(static seconds => new BraveDuelStartFightMsg_111_7 { time = seconds }, 4);

    protected override void OnTimeUp()
    {
        if (!IsOver) Tell(new BraveDuelTimeoutTipsMsg_111_12());
        base.OnTimeUp();
    }

    protected override object Judge(Verdict verdict) => BraveRules.Book(Player, verdict);
}

/// <summary>The brave duel: a streak of up to ten wins, and points that buy items at rising prices.</summary>
public static class BraveRules
{
    public static readonly Timetable Hours = new(hour: 15, minutes: 60);
    public static readonly Refusal TooFewPoints = new(11101);

    public const byte
        Soup = 1,
        BananaSkin = 2,
        LuckySock = 3,
        Tea = 4,
        PointsForAKill = 10,
        PointsAStreak = 2;

    private const int Feature = UIGuideConst.UI_BRAVE_DUEL, Sections = 5, LevelsASection = 30, Listed = 5;
    private const uint FirstPrize = 400046, ByPoints = 2;

    public sealed class Run
    {
        public ulong LostHealth;
        public uint SpentMana, Streak, BestStreak, Points, AllPoints;
        public Dictionary<uint, uint> Uses = [];

        /// <summary>The items that wait for the next fight.</summary>
        public HashSet<uint> Held = [];
        public bool IsOwedWages;
    }

    public static ulong HealthOf(Hero hero) => hero.Health - Math.Min(hero.Record<Run>().LostHealth, hero.Health - 1);

    public static void On(World world, Started _) => Hours.Keep(world, closes: () => Matchmaker<BraveBout>.CancelAll(world));

    [State(IsToldAtEntering = true)]
    public static BraveDuelStateMsg_111_1 Opening(Hero hero) => new() { time = (ushort)Hours.SecondsLeft(hero.World) };

    [State]
    public static BraveDuelRankMsg_111_3 Best(Hero hero) => new()
    {
        list =
        [
            .. from section in Enumerable.Range(1, Sections) from line in Ladder(hero.World, section).Take(Listed)
               select new PBraveDuelRank
               {
                   section = (byte)section, rank = (ushort)line.Place, roleId = line.Who.Id, name = line.Who.Name, servId = line.Who.HomeWorld(), data = line.Figure,
               },
        ],
    };

    public static object On(Hero hero, Request_111_4 _)
    {
        hero.NeedGate(Feature);
        Need(Hours.In(hero.World).IsOpen, No.NotBegun);
        Matchmaker<BraveBout>.Seek(hero, () =>
        {
            var bout = new BraveBout(hero, Bout.RivalFor(hero));
            var robots = bout.Robots();
            if (hero.Record<Run>().Held.Remove(BananaSkin)) robots[0].attr.hpCur = robots[0].attr.hpFull = robots[0].attr.hpFull * 3 / 4;
            hero.Send(new BraveDuelMatchResultMsg_111_6 { otherId = bout.Rival.Id, serverId = bout.Rival.HomeWorld(), job = bout.Rival.Job, name = bout.Rival.Name });
            hero.Send(new BraveDuelRobotMsg_111_11 { list = robots });
            return bout;
        });
        return new BraveDuelStartMatchMsg_111_4();
    }

    public static object On(Hero hero, Request_111_5 _)
    {
        Matchmaker<BraveBout>.Cancel(hero);
        return new BraveDuelStopMatchMsg_111_5();
    }

    public static void On(Hero hero, Request_111_8 report)
    {
        if (hero.Place is not BraveBout { IsOver: false } bout) return;
        var run = hero.Record<Run>();
        run.LostHealth = hero.Health - Math.Min(report.hp, hero.Health);
        run.SpentMana = FullMana(hero) - Math.Min(report.mp, FullMana(hero));
        bout.Report(report.result == (byte)Verdict.Won);
    }

    public static object On(Hero hero, Request_111_9 _)
    {
        Need(hero.Place is not BraveBout, No.NotNow);
        Reset(hero.Record<Run>());
        hero.Send(Info(hero));
        return new BraveDuelResetMsg_111_9();
    }

    public static object On(Hero hero, Request_111_10 request)
    {
        var (run, item) = (hero.Record<Run>(), Row<SysBraveDuelItemVo>(request.id));
        var used = run.Uses.GetValueOrDefault(item.id);
        Need(used < item.honor.Length, No.TimesLeft);
        Need(!run.Held.Contains(item.id), No.AlreadyYours);
        Need(run.Points >= item.honor[used], TooFewPoints);
        hero.Pay(hero.BoundFirst(item.diam[used]));
        run.Points -= item.honor[used];
        run.Uses[item.id] = used + 1;
        if (item.id == Soup) run.LostHealth -= Math.Min(run.LostHealth, hero.Health / 2);
        else if (item.id == Tea) run.SpentMana = 0;
        else run.Held.Add(item.id);
        hero.Send(Info(hero));
        return new BraveDuelUseGoodsMsg_111_10();
    }

    public static void On(World world, NewDay _)
    {
        foreach (var hero in world.Players.Where(static hero => hero.Record<Run>().IsOwedWages)) PayWages(hero);
        foreach (var run in world.Players.Select(static hero => hero.Record<Run>()))
        {
            Reset(run);
            run.BestStreak = 0;
            run.AllPoints = 0;
            run.IsOwedWages = false;
        }
    }

    public static void On(Hero hero, NewVeteran _)
    {
        var run = hero.Record<Run>();
        run.Streak = 2;
        run.BestStreak = 5;
        run.Points = 60;
        run.AllPoints = 110;
        run.LostHealth = hero.Health / 4;
    }

    /// <summary>A streak ends with a defeat or at its tenth win, and the wounds heal with it.</summary>
    internal static BraveDuelBattleResultMsg_111_8 Book(Hero hero, Verdict verdict)
    {
        var run = hero.Record<Run>();
        var result = new BraveDuelBattleResultMsg_111_8 { result = (byte)verdict };
        if (verdict == Verdict.Won)
        {
            var times = run.Held.Remove(LuckySock) ? 2 : 1;
            run.BestStreak = Math.Max(run.BestStreak, ++run.Streak);
            result.win = (byte)run.Streak;
            result.winScore = (byte)(run.Streak * PointsAStreak * times);
            result.killScore = (byte)(PointsForAKill * times);
            run.Points += (uint)(result.winScore + result.killScore);
            run.AllPoints += (uint)(result.winScore + result.killScore);
            if (run.Streak % BraveDuelMode.WinsAPrize == 0)
                result.goodsList = [new() { key = hero.Give(Item(FirstPrize + run.Streak / BraveDuelMode.WinsAPrize - 1))[0].id, val = 1 }];
        }
        if (verdict != Verdict.Won || run.Streak == BraveDuelMode.LongestStreak)
        {
            run.Streak = 0;
            run.LostHealth = 0;
            run.SpentMana = 0;
        }
        run.IsOwedWages = true;
        hero.Did(new TookPart(Feature));
        hero.Send(Info(hero));
        return result;
    }

    private static void PayWages(Hero hero)
    {
        var info = Info(hero);
        var prizes = Rows<SysBraveDuelRankVo>()
            .Where(row => row.section == info.section && (row.rank_id == info.rankId || row.rank_id == info.winPos && info.winPos <= Listed));
        if (prizes.SelectMany(static row => Items(row.reward)).ToList() is [_, ..] goods) hero.Mail("Brave Duel", "For staying on your feet.", goods);
    }

    private static void Reset(Run run)
    {
        run.Streak = 0;
        run.Points = 0;
        run.LostHealth = 0;
        run.SpentMana = 0;
        run.Uses = [];
    }

    private static uint FullMana(Hero hero) => (uint)hero.Attributes[PropertyConst.mp];

    private static int SectionOf(Hero hero) => Math.Clamp(hero.Level / LevelsASection, 1, Sections);

    private static List<(int Place, Hero Who, uint Figure)> Ladder(World world, int section) =>
        Ladders.Of(world, BraveDuelMode.LongestStreak, static hero => hero.Record<Run>().BestStreak, hero => SectionOf(hero) == section);

    [State]
    public static BraveDuelInfoMsg_111_2 Info(Hero hero)
    {
        var (run, section) = (hero.Record<Run>(), SectionOf(hero));
        var reached = Rows<SysBraveDuelRankVo>().FirstOrDefault(row => row.section == section && row.rank is [ByPoints, var points] && points <= run.AllPoints);
        return new()
        {
            section = (byte)section, winPos = run.BestStreak == 0 ? (ushort)0 : Ladder(hero.World, section).PlaceOf(hero), rankId = (byte)(reached?.rank_id ?? 0),
            hp = HealthOf(hero), mp = FullMana(hero) - Math.Min(run.SpentMana, FullMana(hero)), win = run.Streak, winMax = run.BestStreak, score = run.Points,
            scoreSum = run.AllPoints, goodsList = [.. run.Uses.Select(static use => new PKeyValue { key = use.Key, val = use.Value })],
        };
    }
}
