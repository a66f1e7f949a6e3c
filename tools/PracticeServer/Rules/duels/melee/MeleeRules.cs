namespace Lanternvale.PracticeServer.Rules;

/// <summary>The small melee is the client's own: its word is taken for the win.</summary>
public sealed class LittleMuddle : Instance
{
    public const uint Id = 96215;

    public LittleMuddle(World world) : base(world, Id) => Waves = [];

    public override void OnReported(Hero hero, int result) => End(result == 0 ? Outcome.Won : Outcome.Lost);

    public static void On(Hero hero, Cleared _) => hero.Record<Practice>().IsDone |= hero.Place is LittleMuddle;

    public static void On(Hero hero, NewVeteran _) => hero.Record<Practice>().IsDone = true;

    /// <summary>Until a hero has won it, asking for the melee leads here.</summary>
    public sealed class Practice { public bool IsDone; }
}

/// <summary>The melee's hours, the day's ranking and its goals.</summary>
public static class MeleeRules
{
    public static readonly Timetable Hours = new(hour: 19, minutes: 30);
    public static readonly Refusal TooSoon = new(5903), GoalNotReached = new(5901);

    public const uint RestSeconds = 30;

    private const int PerPage = 12;
    private const uint BestOfTheCast = 700;

    public sealed class Day
    {
        public PvpLdRecordMsg_59_4 Record = new();
        public List<ushort> Claimed = [];
        public uint RestsUntil;
    }

    public static void On(World world, Started _) => Hours.Keep(world, closes: () => Matchmaker<Muddle>.CancelAll(world));

    public static object On(Hero hero, Request_59_2 request)
    {
        var (lines, pages) = Ladder(hero.World).Page(request.page, PerPage);
        return new PvpLdRankMsg_59_2
        {
            page = request.page, sum = pages,
            rank = lines.ConvertAll(static line => new PPvpLdRank
            {
                pos = (byte)line.Place, name = line.Who.Name, score = line.Figure,
                kill = line.Who.IsInvented ? (ushort)(line.Figure / Brawl.PointsAKill) : line.Who.Record<Day>().Record.kill,
            }),
        };
    }

    public static object On(Hero hero, Request_59_3 _)
    {
        var day = hero.Record<Day>();
        return new PvpLdSelfInfoMsg_59_3 { pos = (byte)Ladder(hero.World).PlaceOf(hero), score = day.Record.score, kill = day.Record.kill, rewardState = day.Claimed };
    }

    public static object On(Hero hero, Request_59_4 _) => hero.Record<Day>().Record;

    public static object On(Hero hero, Request_59_10 _)
    {
        hero.NeedGate(UIGuideConst.UI_GUIDE_DALUANDOU);
        var round = Hours.In(hero.World);
        Need(round.IsOpen, No.NotBegun);
        hero.Clock.Shorten(ref hero.Record<Day>().RestsUntil, RestSeconds);
        if (hero.Clock.Until(hero.Record<Day>().RestsUntil) is > 0 and var rest) return new PvpLdStartMatchMsg_59_10 { code = TooSoon.Code, cd = (byte)rest };
        if (hero.Record<LittleMuddle.Practice>().IsDone) Matchmaker<Muddle>.Seek(hero, () => new(hero) { Seconds = Math.Max(1, (int)hero.Clock.Until(round.Closes)) });
        else hero.After(0, () => hero.SendTo(new LittleMuddle(hero.World)));
        return new PvpLdStartMatchMsg_59_10();
    }

    public static object On(Hero hero, Request_59_11 _)
    {
        Matchmaker<Muddle>.Cancel(hero);
        return new PvpLdCancelMatchMsg_59_11();
    }

    public static object On(Hero hero, Request_59_12 request)
    {
        var (day, goals) = (hero.Record<Day>(), request.id.Distinct().ToList());
        Need(goals.TrueForAll(goal => goal <= day.Record.score), GoalNotReached);
        Need(!goals.Exists(day.Claimed.Contains), No.AlreadyYours);
        hero.Give([.. goals.SelectMany(static goal => Items(Row<SysLuandouGoalRewardVo>(goal).reward))]);
        day.Claimed.AddRange(goals);
        return new PvpLdGetRewardMsg_59_12 { id = goals };
    }

    public static void On(Hero hero, Journey journey)
    {
        if (journey.Map == LittleMuddle.Id) journey.To = new LittleMuddle(hero.World);
    }

    public static void On(World world, NewDay _)
    {
        var ladder = Ladder(world);
        foreach (var hero in world.Players) EndDay(hero, ladder.PlaceOf(hero));
    }

    public static void On(Hero hero, NewVeteran _) => hero.Record<Day>().Record = new()
    {
        score = 2 * Brawl.PointsAKill + Brawl.PointsAnAssist, kill = 2, assist = 1, dead = 1, time = 95, seqKill = 2, buffNum = 1,
        log =
        [
            new() { time = 14, type = 1, name = "Corin", score = Brawl.PointsAKill, titleId1 = 20413 },
            new() { time = 37, type = 2, name = "Edda", score = Brawl.PointsAnAssist },
            new() { time = 58, type = 1, name = "Wilmot", score = Brawl.PointsAKill },
            new() { time = 90, type = 3, name = "Hesper", titleId = 20414 },
        ],
    };

    private static List<(int Place, Hero Who, uint Figure)> Ladder(World world) =>
        Ladders.Of(world, BestOfTheCast, static hero => hero.Record<Day>().Record.score);

    private static void EndDay(Hero hero, int place)
    {
        var day = hero.Record<Day>();
        if (day.RestsUntil != 0)
            hero.Mail("The Great Muddle", "Somebody has picked up the hats and counted them. This is your share.",
                Items(Rows<SysLuandouRankRewardVo>().First(band => band.id == 0 || place > 0 && place <= band.id).goods_reward));
        var left = Rows<SysLuandouGoalRewardVo>().Where(goal => goal.unikey <= day.Record.score && !day.Claimed.Contains((ushort)goal.unikey))
            .SelectMany(static goal => Items(goal.reward));
        hero.MailUnclaimed("Your goals in the Muddle", left);
        day.Record = new();
        day.Claimed = [];
        day.RestsUntil = 0;
    }

    [State]
    public static PvpLdStateMsg_59_1 State(Hero hero) =>
        Hours.In(hero.World) is { IsOpen: true } round ? new() { state = 1, time = (ushort)hero.Clock.Until(round.Closes) } : new();
}
