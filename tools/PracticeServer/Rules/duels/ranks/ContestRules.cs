using static com.game.module.Ranks.RankMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The founders' contests. They come round every week; the best three get mail at the end, and each has a goal that is claimed once.</summary>
public static class ContestRules
{
    private const int Week = 7, Places = 3, FifthFloor = 10005;
    private static readonly Refusal GoalNotMet = new(2001);

    /// <summary>It runs from the morning of its first day to the night of its last; the world is founded on day 1.</summary>
    private sealed record Contest(int Type, string Name, uint Goal, uint Prize, int First = 1, int Last = Week)
    {
        public uint Id => (uint)(Contests + Type);
    }

    private static readonly Contest[] All =
    [
        new(LEVEL, "Highest Level", 60, 101030), new(FIGHT, "Greatest Power", 10000, 100002), new(BATTLE, "Highest Climb", FifthFloor, 100012, Last: 1),
        new(GUILD, "Best Guild", 30000, 100018), new(SPELLBOOK, "Finest Book", 2, 100003, First: 3), new(LOVER, "Loveliest Pair", 1000, 100045),
        new(SPRITES, "Finest Elves", 2000, 100154), new(DANCER, "Finest Dancer", 2, 500151), new(SHENBING, "Finest Weapon", 2, 100003),
        new(WIND, "Finest Wings", 2, 100016), new(MOUNT, "Finest Mount", 2, 500002), new(PET, "Finest Pet", 2, 500001), new(HUANLING, "Finest Spirit", 2, 100135),
    ];

    public sealed class Founding { public int Day; }

    /// <summary>The contests whose goals the client knows to be met.</summary>
    private sealed class Told { public HashSet<uint> Met = []; }

    public static object On(Hero hero, Request_20_2 _) => List(hero);

    public static object On(Hero hero, Request_20_4 request)
    {
        var contest = Array.Find(All, contest => contest.Id == request.rankType) ?? throw No.SuchThing;
        Need(StateOf(contest, DayOf(hero.World)) == Running, No.NotNow);
        Need(ValueOf(hero, contest) >= contest.Goal, GoalNotMet);
        Claim(hero, contest).Use();
        hero.Present(GoalReward(contest));
        return new RankGetGoalRewardMsg_20_4 { rankType = contest.Id };
    }

    /// <summary>The rewards for the goals that only the window of a hero's first week offers.</summary>
    public static List<PGoodsSimple> TakeGoalsOfFirstWeek(Hero hero)
    {
        var met = All.Where(contest => contest.Type is >= PET and <= HUANLING and not SPELLBOOK && GoalOf(hero, contest, ValueOf(hero, contest)) == GoalMet).ToList();
        foreach (var contest in met) Claim(hero, contest).Use();
        return [.. met.SelectMany(GoalReward)];
    }

    public static void On(World world, Started _) => DayOf(world);

    public static void On(Hero hero, Entered _) => hero.Send(List(hero));

    /// <summary>Other goals are seen to be met when the list is next asked for.</summary>
    public static void On(Hero hero, LevelGained _)
    {
        if (hero.Session == null) return;
        foreach (var contest in All.Where(static contest => contest.Type is LEVEL or FIGHT))
            if (GoalOf(hero, contest, ValueOf(hero, contest)) == GoalMet && hero.Note<Told>().Met.Add(contest.Id))
                hero.Send(new RankUpdateGoalStateMsg_20_3 { rankType = contest.Id, goalState = GoalMet });
    }

    /// <summary>What ended while no game was running is paid now.</summary>
    public static void On(World world, NewDay passed)
    {
        foreach (var contest in All.Where(contest => DaysSince(contest, DayOf(world)) <= passed.DaysPassed))
        {
            var ranking = RankRules.Ranking(world, contest.Type);
            foreach (var player in world.Players)
                if (RankRules.EntryOf(player, ranking) is { pos: <= Places } entry)
                    player.Mail(contest.Name, $"You came in at place {entry.pos}. The founders would be proud.",
                        Reward(contest, entry.pos, isLed: !entry.role.Exists(role => role.userid == player.Id)));
        }
        foreach (var player in world.Online) player.Send(List(player));
    }

    private static int DayOf(World world)
    {
        var founding = world.Record<Founding>();
        if (founding.Day == 0) founding.Day = world.Clock.Today;
        return ((world.Clock.Today - founding.Day) % Week + Week) % Week + 1; // the device's clock may have been ahead then
    }

    /// <summary>How long ago it last ended: 1 on the morning after.</summary>
    private static int DaysSince(Contest contest, int day) => (day - contest.Last + Week - 1) % Week + 1;

    private static byte StateOf(Contest contest, int day) => day < contest.First ? NotBegun : day <= contest.Last ? Running : Ended;

    private static Allowance Claim(Hero hero, Contest contest) => hero.Once($"contests.{contest.Id}");

    private static byte GoalOf(Hero hero, Contest contest, long value) =>
        Claim(hero, contest).Left == 0 ? GoalClaimed : value >= contest.Goal && StateOf(contest, DayOf(hero.World)) == Running ? GoalMet : GoalOpen;

    private static long ValueOf(Hero hero, Contest contest) => contest.Type is GUILD or LOVER
        ? (long)(RankRules.EntryOf(hero, RankRules.Ranking(hero.World, contest.Type))?.data[0] ?? 0)
        : RankRules.ValueOf(hero, contest.Type).Value ?? 0;

    private static List<PGoodsSimple> GoalReward(Contest contest) => [Item(contest.Prize, 2, true), Gold(10000)];

    /// <summary>The members of a guild get less than their leader.</summary>
    private static List<PGoodsSimple> Reward(Contest contest, int place, bool isLed) =>
        isLed ? [BoundDiamonds(60 / place), Gold(12000 / place)] : [Item(contest.Prize, 12 / place, true), BoundDiamonds(300 / place), Gold(60000 / place)];

    private static List<PKeyValue> Pairs(List<PGoodsSimple> goods) => goods.ConvertAll(static one => new PKeyValue { key = one.id, val = one.count });

    private static RankOpenActivityMsg_20_2 List(Hero hero)
    {
        var sheets = RankRules.Sheets(hero.World);
        var list = All.Select(contest => Describe(hero, contest, RankRules.Ranking(hero.World, contest.Type, sheets))).ToList();
        hero.Note<Told>().Met = [.. list.Where(static contest => contest.goalState == GoalMet).Select(static contest => contest.rankType)];
        return new() { list = list };
    }

    private static PRankActivity Describe(Hero hero, Contest contest, List<PRank> ranking)
    {
        var day = DayOf(hero.World);
        var value = (long)(RankRules.EntryOf(hero, ranking)?.data[0] ?? 0);
        return new()
        {
            rankType = contest.Id, rankName = contest.Name, goalName = "Your goal", condition = contest.Goal, curValue = (uint)value,
            state = StateOf(contest, day), goalState = GoalOf(hero, contest, value), goalReward = Pairs(GoalReward(contest)),
            restTime = hero.Clock.Until(hero.Clock.Midnight + (contest.Last - day + 1L) * WorldClock.Day),
            role = ranking.FirstOrDefault()?.role.ConvertAll(static role => new PRankActivityRole { topRoleId = role.userid, topJob = role.job, topRoleName = role.name })
                ?? [],
            rankReward = [.. Enumerable.Range(1, Places).Select(place => new PRankReward
            {
                pos = (ushort)place, reward = Pairs(Reward(contest, place, isLed: false)),
                rewardExtra = contest.Type == GUILD ? Pairs(Reward(contest, place, isLed: true)) : [],
            })],
        };
    }
}
