using com.game.module.DailyGoals;
using static Lanternvale.PracticeServer.Rules.GiftRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Raised to ask which goals other features count as reached today.</summary>
public sealed class DueGoals
{
    public List<int> Ids { get; } = [];
}

/// <summary>The goals of a day, the tasks for growing up, and the experience of a day away.</summary>
public static class DailyGoalRules
{
    public const int
        Lunch = 1,
        Monsters = 5,
        Anvil = 6,
        Dungeons = 7,
        Market = 8,
        Visit = 10;

    private const byte ForGold = 1;
    private const uint ExpPerLevel = 100, ExpPerDiamond = 1000;

    /// <summary>What each kind of task for growing up counts, and its steps.</summary>
    private static readonly (Func<Hero, long> Count, uint[] Steps)[] Growth =
    [
        (static hero => hero.Level, [10, 30, 60, 100, 200]),
        (static hero => hero.Done<Slain>().Ever, [50, 500, 5000]),
        (static hero => hero.Done<TaskHandedIn>().Ever, [10, 50, 200]),
    ];

    public sealed class Goals
    {
        public uint MissedExp;
        public int[] Steps = new int[Growth.Length];
    }

    [State]
    public static DailyGoalUpdateMsg_44_2 News(Hero hero) => new() { goalInfo = All(hero) };

    [State]
    public static GrowTaskUpdateMsg_48_2 GrowthNews(Hero hero) => new() { updateList = Tasks(hero) };

    public static void On(Hero hero, NewVeteran _) => hero.Record<Goals>().MissedExp = 12000;

    public static void On(Hero hero, NewDay _)
    {
        if (!hero.IsInvented && !hero.IsOnline) hero.Record<Goals>().MissedExp = (uint)hero.Level * ExpPerLevel;
    }

    public static object On(Hero hero, Request_44_1 _) => new DailyGoalInfoMsg_44_1 { goalInfo = All(hero) };

    public static object On(Hero hero, Request_44_3 request)
    {
        Check((All(hero).Find(goal => goal.id == request.id) ?? throw No.SuchThing).state);
        var numbers = Numbers(Row<SysDailyGoalVo>(request.id).item_reward);
        if ((numbers.Length > 2 ? numbers.Chunk(3).FirstOrDefault(tier => tier[0] >= hero.Vip)?[1..] : numbers) is [var id, var count])
            hero.Present(Item((uint)id, count));
        Once(hero, request.id).Use();
        return new DailyGoalGetRewardMsg_44_3 { id = request.id };
    }

    [State(IsToldAtEntering = true)]
    public static DailyGoalFindBackInfoMsg_44_4 Missed(Hero hero) =>
        hero.Record<Goals>().MissedExp is var exp ? new() { exp = exp, coin = exp, diam = (exp + ExpPerDiamond - 1) / ExpPerDiamond } : new();

    public static object On(Hero hero, Request_44_5 request)
    {
        var offer = Missed(hero);
        Need(offer.exp > 0, Claimed);
        var cost = request.type == ForGold ? Gold(offer.coin) : Diamonds(offer.diam);
        hero.Trade([cost], [Exp(offer.exp)]);
        hero.Record<Goals>().MissedExp = 0;
        return new DailyGoalDoFindBackMsg_44_5 { type = request.type, cost = cost.count, exp = offer.exp };
    }

    public static object On(Hero hero, Request_48_1 _) => new GrowTaskInfoMsg_48_1 { taskList = Tasks(hero) };

    public static object On(Hero hero, Request_48_3 request)
    {
        Check((Tasks(hero).Find(task => task.id == request.id) ?? throw No.SuchThing).state);
        hero.Present(BoundDiamonds(10 * ++hero.Record<Goals>().Steps[request.id / DailyGoalMode.StepsPerKind - 1]));
        hero.Send(GrowthNews(hero));
        return new GrowTaskGetRewardMsg_48_3 { id = request.id };
    }

    /// <summary>How often a goal's reward had been taken before today.</summary>
    public static long EarlierClaims(Hero hero, int goal)
    {
        var claims = hero.TallyOf($"goal.{goal}");
        return claims.Ever - claims.Today;
    }

    private static Allowance Once(Hero hero, int goal) => hero.Daily($"goal.{goal}", 1);

    private static List<PDailyGoal> All(Hero hero)
    {
        var due = hero.Raise(new DueGoals()).Ids;
        return [.. Rows<SysDailyGoalVo>().Select(row =>
        {
            var count = due.Contains(row.id) ? Math.Max(1, row.need_times) : Count(hero, row);
            var state = StateOf(count >= Math.Max(1, row.need_times), Once(hero, row.id).Left == 0);
            return new PDailyGoal { id = (byte)row.id, value = (uint)count, state = state };
        })];
    }

    private static long Count(Hero hero, SysDailyGoalVo row) => row.id switch
    {
        Monsters => hero.Done<Slain>().Today,
        Anvil => hero.Done<Strengthened>().Today,
        Dungeons => hero.Done<Cleared>().Today,
        Market => hero.Done<BoughtInMall>().Today,
        Visit => 1,
        _ => (Numbers(row.start_time), Numbers(row.end_time), hero.Clock.Date) is ([var fromHour, var fromMinute], [var toHour, var toMinute], var now)
            && now.Hour * 60 + now.Minute is var minute && fromHour * 60 + fromMinute <= minute && minute <= toHour * 60 + toMinute ? 1 : 0,
    };

    /// <summary>The next step of each kind.</summary>
    private static List<PGrowTask> Tasks(Hero hero) =>
    [
        .. from kind in Enumerable.Range(0, Growth.Length)
           let step = hero.Record<Goals>().Steps[kind]
           where step < Growth[kind].Steps.Length
           let goal = Growth[kind].Steps[step]
           let count = (uint)Math.Min(Growth[kind].Count(hero), goal)
           select new PGrowTask { id = (uint)((kind + 1) * DailyGoalMode.StepsPerKind + step), n = count, sum = goal, state = StateOf(count == goal, false) },
    ];
}
