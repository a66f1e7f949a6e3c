using com.game.module.KingWar;

namespace Lanternvale.PracticeServer.Rules;

public sealed class KingsBout(Hero player, Hero rival) : Bout(player, rival, MapTypeConst.KingWar_Rank, isRobot: false)
{
    protected override void OnBegun()
    {
        base.OnBegun();
        After(1, () => CountIn(static seconds => new KingWarFightCountdownMsg_65_9 { countdown = seconds }));
    }

    protected override object Judge(Verdict verdict) => KingWarRules.Book(Player, verdict);
}

/// <summary>The kings' war: its stages, and the qualifiers. One win among them opens the finals.</summary>
public static partial class KingWarRules
{
    public static readonly Stages Stages = new(new(hour: 20, minutes: 90, DayOfWeek.Sunday), 0.45, 0.6, 0.9, 1);

    public const uint PointsForAWin = 20, PointsOtherwise = 5;

    private const int Feature = UIGuideConst.UI_KING_WAR, PerPage = 12;
    private const uint BestOfTheCast = 320;

    /// <summary>The points at which each phase begins.</summary>
    private static readonly uint[] Phases = [1, 20, 60, 120, 200, 300];

    public sealed class Claim
    {
        public uint Score;
        public ushort Wins, Losses, Ties;

        // Of the present round
        public bool IsQualified;
        public uint Flowers;
        public KingWarRealRecordMsg_65_14 Finals = new();
    }

    public static KingWarState StateIn(World world) => StateAt(Stages.In(world).Stage);

    public static void On(World world, Started _) => Stages.Keep(world, stage =>
    {
        var state = StateAt(stage);
        Matchmaker<KingsBout>.CancelAll(world);
        if (state == KingWarState.none) ForgetClaims(world);
        if (state == KingWarState.rankingEnd) world.Tell(new KingWarCancelMatchMsg_65_6());
        if (state == KingWarState.finalsEnd) Crown(world);
    });

    [State(IsToldAtEntering = true)]
    public static KingWarRaceStateMsg_65_1 Stage(Hero hero) => new() { state = (byte)StateIn(hero.World) };

    public static object On(Hero hero, Request_65_2 _)
    {
        var claim = hero.Record<Claim>();
        return new KingWarQualifyInfoMsg_65_2
        {
            phase = PhaseAt(claim.Score), score = claim.Score, win = claim.Wins, lose = claim.Losses, tie = claim.Ties, crossRank = Ladder(hero.World).PlaceOf(hero),
            diff = Phases.FirstOrDefault(points => points > claim.Score, claim.Score) - claim.Score,
        };
    }

    public static object On(Hero hero, Request_65_3 request)
    {
        var ladder = Ladder(hero.World, other => other.HomeWorld() == hero.HomeWorld());
        var (lines, pages) = ladder.Page(request.page, PerPage);
        return new KingWarQualifyRankMsg_65_3
        {
            page = request.page, pageSum = pages, myRank = ladder.PlaceOf(hero),
            list = lines.ConvertAll(static line => new PKwQualifyRank
            {
                rank = (ushort)line.Place, roldId = line.Who.Id, name = line.Who.Name, vip = line.Who.Vip, phase = PhaseAt(line.Figure), score = line.Figure,
            }),
        };
    }

    public static object On(Hero hero, Request_65_4 request)
    {
        var ladder = Ladder(hero.World);
        var (lines, pages) = ladder.Page(request.page, PerPage);
        return new KingWarCrossQualifyRankMsg_65_4
        {
            page = request.page, pageSum = pages, myRank = ladder.PlaceOf(hero),
            list = lines.ConvertAll(static line => new PCrossKwQualifyRank
            {
                rank = (ushort)line.Place, roleId = line.Who.Id, name = line.Who.Name, phase = PhaseAt(line.Figure), score = line.Figure, serverId = line.Who.HomeWorld(),
            }),
        };
    }

    public static object On(Hero hero, Request_65_5 _)
    {
        hero.NeedGate(Feature);
        Need(StateIn(hero.World) == KingWarState.ranking, No.NotNow);
        Matchmaker<KingsBout>.Seek(hero, () =>
        {
            var rival = Bout.RivalFor(hero);
            hero.Send(new KingWarQualifyVsInfoMsg_65_7 { otherId = rival.Id, job = rival.Job, name = rival.Name });
            return new(hero, rival);
        });
        return new KingWarQualifyMatchMsg_65_5();
    }

    public static object On(Hero hero, Request_65_6 _)
    {
        Matchmaker<KingsBout>.Cancel(hero);
        return new KingWarCancelMatchMsg_65_6();
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Claim>().Score = 110;
        hero.Record<Claim>().Wins = 5;
        hero.Record<Claim>().Losses = 2;
    }

    internal static KingWarQualifyBattleResultMsg_65_10 Book(Hero hero, Verdict verdict)
    {
        var (claim, isWon) = (hero.Record<Claim>(), verdict == Verdict.Won);
        var (before, points) = (PhaseAt(claim.Score), isWon ? PointsForAWin : PointsOtherwise);
        claim.Score += points;
        claim.IsQualified = claim.IsQualified || isWon;
        if (isWon) claim.Wins++; else if (verdict == Verdict.Lost) claim.Losses++; else claim.Ties++;
        if (PhaseAt(claim.Score) > before) hero.Send(new KingWarPhaseChangeMsg_65_11 { phase = PhaseAt(claim.Score), score = claim.Score });
        hero.Did(new TookPart(Feature));
        return new()
        {
            result = (byte)verdict, win = claim.Wins, times = (ushort)(claim.Wins + claim.Losses + claim.Ties), isScoreInc = true, score = points,
            itemReward = isWon ? hero.Give(Gold(5000), Item(100002, 1, bound: true)) : [],
        };
    }

    private static void ForgetClaims(World world)
    {
        foreach (var claim in world.Everybody.Select(static hero => hero.Record<Claim>()))
        {
            claim.IsQualified = false;
            claim.Flowers = 0;
            claim.Finals = new();
        }
    }

    private static KingWarState StateAt(int stage) => (KingWarState)(stage + 1);

    private static byte PhaseAt(uint score) => (byte)Phases.Count(points => points <= score);

    private static List<(int Place, Hero Who, uint Figure)> Ladder(World world, Func<Hero, bool>? among = null) =>
        Ladders.Of(world, BestOfTheCast, static hero => hero.Record<Claim>().Score, among);
}
