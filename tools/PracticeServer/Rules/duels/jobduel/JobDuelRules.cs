using com.game.module.JobDuel;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A fight of the qualifying, always against a robot.</summary>
public sealed class CallingBout(Hero player, Hero rival) : Bout(player, rival, QualifierMap, isRobot: true)
{
    protected override void OnBegun() => CountIn(static seconds => new JobDuelStartFightMsg_102_11 { time = seconds }, 6);

    protected override object Judge(Verdict verdict) => JobDuelRules.Book(Player, verdict);
}

/// <summary>The tournament within each calling: its phases and its qualifying. The cast fills the lists of both sections.</summary>
public static partial class JobDuelRules
{
    public static readonly Stages Phases = new(new(hour: 18, minutes: 120, DayOfWeek.Saturday), 0.35, 0.4, 0.45, 0.6, 0.65, 0.95, 1);

    public const uint PointsForAWin = 25, PointsForALoss = 10, PointsForAMopUp = 3 * PointsForAWin;

    private const int SeniorLevel = 100, PerPage = 8;
    private const uint BestOfTheCast = 900;
    private const byte Buy = 1;

    private static PGoodsSimple PriceOfMopUp => Diamonds(Row<SysPriceVo>(PriceConst.JobDuelSweep).diam[0]);

    public sealed class Entry
    {
        public uint Score;
        public bool IsMopping, HasFought, IsOwedPrize;

        /// <summary>The stand-in was there when the qualifying began. One that is hired later waits for the next.</summary>
        public bool StandsIn;

        /// <summary>The lowest stage of the finals that the hero has reached; 0 is the champion's.</summary>
        public byte Reached = FirstStage;
        public bool IsOut;
        public List<Wager> Wagers = [];
    }

    public static JobDuelState PhaseIn(World world) => (JobDuelState)Phases.In(world).Stage;

    /// <summary>It goes on for those who are away, too: they may have paid for a bet or a stand-in.</summary>
    public static void On(World world, Started _) => Phases.Keep(world, goesOnUnseen: true, begun: phase =>
    {
        foreach (var hero in world.Online) ShowPhase(hero);
        foreach (var hero in world.Players) Begin(hero, (JobDuelState)phase);
    });

    public static void On(Hero hero, Entered _)
    {
        ShowPhase(hero);
        CallToFinals(hero);
    }

    [State(IsToldAtEntering = true)]
    public static JobDuelSectionMsg_102_18 Section(Hero hero) => new() { section = SectionOf(hero) };

    public static object On(Hero hero, Request_102_2 _) => Standing(hero);

    public static object On(Hero hero, Request_102_3 request)
    {
        var (lines, pages) = Ladder(hero.World, request.job, request.section).Page(request.page, PerPage);
        return new JobDuelQualifyRankMsg_102_3
        {
            job = request.job, section = request.section, page = request.page, sum = pages,
            list = lines.ConvertAll(static line => new PJobDuelRank
            {
                rank = (byte)line.Place, roleId = line.Who.Id, name = line.Who.Name, serverId = line.Who.HomeWorld(), vip = line.Who.Vip, score = line.Figure,
            }),
        };
    }

    public static object On(Hero hero, Request_102_4 _)
    {
        hero.NeedGate(UIGuideConst.UI_JOBDUEL);
        Need(PhaseIn(hero.World) == JobDuelState.ranking && !hero.Record<Entry>().IsMopping, No.NotNow);
        Matchmaker<CallingBout>.Seek(hero, () =>
        {
            var bout = new CallingBout(hero, hero.Chance.Pick([.. Contest.RivalsFor(hero, hero.World.Cast.Count).Where(other => other.Job == hero.Job).Take(3)]));
            hero.Send(new JobDuelMatchResultMsg_102_6 { otherId = bout.Rival.Id, serverId = bout.Rival.HomeWorld(), job = bout.Rival.Job, name = bout.Rival.Name });
            hero.Send(new JobDuelPkTypeMsg_102_9 { robot = bout.Robots() });
            return bout;
        });
        return new JobDuelClickMatchMsg_102_4();
    }

    public static object On(Hero hero, Request_102_5 _)
    {
        Matchmaker<CallingBout>.Cancel(hero);
        return new JobDuelCancelMatchMsg_102_5();
    }

    /// <summary>A mop-up fights the next qualifying in the player's place. Calling it off gives the price back.</summary>
    public static object On(Hero hero, Request_102_8 request)
    {
        hero.NeedGate(UIGuideConst.UI_JOBDUEL);
        var entry = hero.Record<Entry>();
        Need(entry.IsMopping != (request.opt == Buy), No.NotNow);
        if (entry.IsMopping) hero.Give(PriceOfMopUp); else hero.Lodge(PriceOfMopUp);
        entry.IsMopping = !entry.IsMopping;
        entry.StandsIn = false;
        return new JobDuelMopUpMsg_102_8 { opt = request.opt, mopUpState = Standing(hero).mopUpState };
    }

    public static void On(Hero hero, Request_102_10 request) => (hero.Place as CallingBout)?.Report(request.iWin == 1);

    public static void On(Hero hero, NewVeteran _) => hero.Record<Entry>().Score = 720;

    internal static JobDuelBattleResultMsg_102_7 Book(Hero hero, Verdict verdict)
    {
        var (entry, isWon) = (hero.Record<Entry>(), verdict == Verdict.Won);
        var points = verdict switch { Verdict.Won => PointsForAWin, Verdict.Lost => Math.Min(PointsForALoss, entry.Score), _ => 0u };
        entry.Score = isWon ? entry.Score + points : entry.Score - points;
        entry.IsOwedPrize |= !entry.HasFought || PhaseIn(hero.World) == JobDuelState.ranking; // the last fight may outlast the qualifying
        entry.HasFought = true;
        hero.Daily("jobduel").Use();
        hero.Did(new TookPart(UIGuideConst.UI_JOBDUEL));
        return new()
        {
            result = (byte)verdict, times = (ushort)hero.Daily("jobduel").Used, scoreOperate = (byte)(verdict == Verdict.Lost ? 2 : 1), score = points,
            itemReward = hero.Give(Item(Currency.DragonCards, isWon ? 20 : 5)).ConvertAll(static goods => new PKeyValue { key = goods.id, val = goods.count }),
        };
    }

    private static void Begin(Hero hero, JobDuelState phase)
    {
        var entry = hero.Record<Entry>();
        if (phase >= JobDuelState.rankingEnd) CloseQualifying(hero, entry); // whose first fight outlasted it is paid a little later
        if (phase == JobDuelState.ranking)
        {
            entry.Reached = FirstStage;
            entry.IsOut = false;
            entry.StandsIn = entry.IsMopping;
        }
        else if (phase == JobDuelState.finalsEnd) CloseFinals(hero, entry);
        else CallToFinals(hero);
    }

    private static void CloseQualifying(Hero hero, Entry entry)
    {
        Matchmaker<CallingBout>.Cancel(hero);
        if (!entry.StandsIn && !entry.IsOwedPrize) return;
        if (entry.StandsIn)
        {
            entry.Score += PointsForAMopUp;
            hero.Spend(PriceOfMopUp);
            entry.StandsIn = false;
            entry.IsMopping = false;
        }
        entry.IsOwedPrize = false;
        entry.HasFought = true;
        var standing = Standing(hero);
        hero.Send(standing);
        if (Rows<SysJobDuelRankVo>().LastOrDefault(band => band.section == SectionOf(hero) && standing.myRank > 0 && standing.myRank <= band.rank) is { } prize)
            hero.Mail("Contest of Callings", $"You have come through the qualifying in place {standing.myRank}.", Items(prize.reward));
    }

    private static byte SectionOf(Hero hero) => (byte)(hero.Level < SeniorLevel ? 1 : 2);

    private static List<(int Place, Hero Who, uint Figure)> Ladder(World world, byte job, byte section) =>
        Ladders.Of(world, BestOfTheCast * section / 2, static hero => hero.Record<Entry>().Score,
            hero => hero.Job == job && (hero.IsInvented || SectionOf(hero) == section));

    private static JobDuelQualifyInfoMsg_102_2 Standing(Hero hero) => new()
    {
        myRank = Ladder(hero.World, hero.Job, SectionOf(hero)).PlaceOf(hero),
        score = hero.Record<Entry>().Score, mopUpState = (byte)(hero.Record<Entry>().IsMopping ? 1 : 0),
    };

    private static void ShowPhase(Hero hero)
    {
        var (phase, ends) = Phases.In(hero.World);
        hero.Send(new JobDuelStateMsg_102_1 { state = (byte)phase, countdown = hero.Clock.Until(ends) });
    }
}
