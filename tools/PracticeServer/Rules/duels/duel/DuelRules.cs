namespace Lanternvale.PracticeServer.Rules;

/// <summary>It is counted in when the client says that it is ready.</summary>
public sealed class RankedBout(Hero player, Hero rival, bool isRobot) : Bout(player, rival, MapTypeConst.PVP_MAP, isRobot)
{
    private bool _isCounted;

    public void Ready()
    {
        if (!_isCounted) After(1, () => CountIn(static seconds => new PvpDuelStartFightMsg_36_11 { time = seconds }));
        _isCounted = true;
    }

    protected override object Judge(Verdict verdict) => DuelRules.Book(Player, verdict);
}

/// <summary>The ranked duel: points, streaks and dragon cards. Two opponents in three are robots.</summary>
public static class DuelRules
{
    public static readonly Timetable Hours = new(hour: 12, minutes: 120);

    public const uint
        PointsForAWin = 20,
        PointsForALoss = 8,
        PointsAStreak = 5,
        CardsForAWin = 30,
        CardsOtherwise = 10;

    private const int Feature = UIGuideConst.UI_GUIDE_PVPDUEL, Listed = 20, PerPage = 15;
    private const uint BestOfTheCast = 600;

    public sealed class Career
    {
        public uint Score;
        public ushort Wins, Fights;
        public byte Streak;
        public bool IsOwedWages;
    }

    public static void On(World world, Started _) => Hours.Keep(world, closes: () => Matchmaker<RankedBout>.CancelAll(world));

    [State(IsToldAtEntering = true)]
    public static PvpDuelActivityStateMsg_36_2 Opening(Hero hero) => new()
    {
        state = (byte)(Hours.In(hero.World).IsOpen ? 1 : 0), countdownTime = Hours.SecondsLeft(hero.World),
    };

    public static object On(Hero hero, Request_36_1 _) => new PvpDuelPanelInfoMsg_36_1
    {
        score = hero.Record<Career>().Score, myRank = Ladder(hero.World).PlaceOf(hero), fightRank = RankInBracket(hero), list = Best(hero.World),
    };

    public static object On(Hero hero, Request_36_4 _) => new PvpDuelRankListMsg_36_4 { list = Best(hero.World) };

    public static object On(Hero hero, Request_36_5 _)
    {
        hero.NeedGate(Feature);
        Need(Hours.In(hero.World).IsOpen, No.NotBegun);
        Matchmaker<RankedBout>.Seek(hero, () =>
        {
            var bout = new RankedBout(hero, Bout.RivalFor(hero), isRobot: hero.Record<Career>().Fights % 3 != 2);
            hero.Send(new PvpDuelMatchResultMsg_36_7 { otherId = bout.Rival.Id, job = bout.Rival.Job, name = bout.Rival.Name });
            hero.Send(new PvpDuelPkTypeMsg_36_15 { robot = bout.Robots() });
            return bout;
        });
        return new PvpDuelClickMatchMsg_36_5();
    }

    public static object On(Hero hero, Request_36_6 _)
    {
        Matchmaker<RankedBout>.Cancel(hero);
        return new PvpDuelCancelMatchMsg_36_6();
    }

    /// <summary>The client says so on the brave duel's map too.</summary>
    public static void On(Hero hero, Request_36_10 _) => (hero.Place as RankedBout)?.Ready();

    public static object On(Hero hero, Request_36_13 request)
    {
        var ladder = Ladder(hero.World);
        var (lines, pages) = ladder.Page(request.page, PerPage);
        return new PvpDuelCrossRankMsg_36_13
        {
            page = request.page, pageSum = pages, myRank = ladder.PlaceOf(hero),
            list = lines.ConvertAll(static line => new PCrossPvpDuelRank
            {
                rank = (ushort)line.Place, roleId = line.Who.Id, name = line.Who.Name, score = line.Figure, serverId = line.Who.HomeWorld(),
            }),
        };
    }

    public static void On(Hero hero, Request_36_16 request) => (hero.Place as RankedBout)?.Report(request.iWin == 1);

    public static void On(Hero hero, NewDay _)
    {
        var career = hero.Record<Career>();
        if (!career.IsOwedWages) return;
        career.IsOwedWages = false;
        var (rank, place) = (RankInBracket(hero), Ladder(hero.World).PlaceOf(hero));
        var band = Rows<SysTopFightRewardVo>().First(row => row.type == BracketOf(hero) && (row.id == 0 || rank > 0 && rank <= row.id));
        var honour = place > 0 ? " " + TitleRules.Grant(hero, place == 1 ? GameConst.title_pvpDuelCrossTop1 : GameConst.title_pvpDuelCrossTop2To100) : "";
        hero.Mail("Duels", $"The seconds have counted the day's points. This is yours.{honour}", Items(band.goods_reward));
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Career>().Score = 480;
        hero.Record<Career>().Wins = 24;
        hero.Set(Currency.DragonCards, 240);
    }

    internal static PvpDuelBattleResultMsg_36_9 Book(Hero hero, Verdict verdict)
    {
        var (career, isWon) = (hero.Record<Career>(), verdict == Verdict.Won);
        var points = verdict switch { Verdict.Won => PointsForAWin, Verdict.Lost => Math.Min(PointsForALoss, career.Score), _ => 0u };
        var bonus = isWon ? career.Streak * PointsAStreak : 0;
        var cards = isWon ? CardsForAWin : CardsOtherwise;
        (career.Score, career.Streak) = isWon ? (career.Score + points + bonus, (byte)Math.Min(career.Streak + 1, 10)) : (career.Score - points, (byte)0);
        career.Fights = (ushort)(career.Fights + 1);
        career.IsOwedWages = true;
        if (isWon) career.Wins++;
        hero.Give(Item(Currency.DragonCards, cards));
        hero.Daily("duel").Use();
        hero.Did(new TookPart(Feature));
        return new()
        {
            result = (byte)verdict, times = (ushort)hero.Daily("duel").Used, winningStreak = career.Streak, winningStreakScore = bonus, dragonCard = cards,
            scoreOperate = (byte)(verdict == Verdict.Lost ? 2 : 1), score = points, itemReward = isWon ? hero.Give(Gold(2000)) : [],
        };
    }

    private static List<(int Place, Hero Who, uint Figure)> Ladder(World world, Func<Hero, bool>? among = null) =>
        Ladders.Of(world, BestOfTheCast, static hero => hero.Record<Career>().Score, among);

    private static List<PPvpDuelRank> Best(World world) =>
    [
        .. Ladder(world).Take(Listed).Select(static line => new PPvpDuelRank
        {
            rank = (ushort)line.Place, roldId = line.Who.Id, name = line.Who.Name, vip = line.Who.Vip, score = line.Figure,
            winTimes = line.Who.IsInvented ? (ushort)(line.Figure / PointsForAWin) : line.Who.Record<Career>().Wins,
        }),
    ];

    private static int BracketOf(Hero hero) => Rows<SysTopFightRewardVo>().Select(static row => row.type).Where(type => type <= hero.Level).DefaultIfEmpty().Max();

    private static ushort RankInBracket(Hero hero) => Ladder(hero.World, other => BracketOf(other) == BracketOf(hero)).PlaceOf(hero);

    [State(IsToldAtEntering = true)]
    public static PvpDuelDragonCardMsg_36_12 Cards(Hero hero) => new() { dragonCard = (uint)hero.Count(Currency.DragonCards) };
}
