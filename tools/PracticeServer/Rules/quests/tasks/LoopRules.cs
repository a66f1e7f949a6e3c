using com.game.module.Tasks;

namespace Lanternvale.PracticeServer.Rules;

public sealed record RoundDone : Deed;

/// <summary>Loops of tasks: so many rounds a day or a week, stars that raise their reward, brooms that do them, and cards at the end.</summary>
public static class LoopRules
{
    private const int Weekly = 2, FreeStars = 3, ActivityOfLoops = 10000;

    private static readonly PGoodsSimple[] Prizes =
    [
        Item(100001, 10, true), Item(100002, 3, true), Item(SweepRules.Broom, 2, true), Item(100240, 5, true), Item(100156, 1, true),
        Gold(8000), BoundDiamonds(30),
    ];

    public static void On(Hero hero, Request_6_8 request)
    {
        var (book, type) = (hero.Record<TaskBook>(), (TaskType)request.taskType);
        var job = book.Find(type) ?? throw No.SuchThing;
        Need(RowOf(type) is { finish: true }, No.NotNow);
        var rounds = request.type == QuickFinish.All ? RoundsOf(hero, type).Left : 1;
        var brooms = Math.Min(rounds, (long)hero.Count(SweepRules.Broom));
        var reward = TaskRules.RewardOf(hero, job).Times(rounds);
        hero.Trade([Item(SweepRules.Broom, brooms), Diamonds((rounds - brooms) * Row<SysPriceVo>(PriceConst.TASK_GOLD_AND_EXP_UPDATE_PRICE_ID).diam[0])], reward);

        book.Doing.Remove(job);
        CountRounds(hero, type, rounds);
        ChallengeRules.ShowChallenger(hero);
        TaskRules.TellOffers(hero); // before the reply, at which the client takes on what it has been offered
        hero.Send(new TaskFinishMsg_6_8 { taskType = request.taskType, type = request.type, reward = reward });
    }

    public static object On(Hero hero, Request_6_9 _) => Counts(hero);

    public static object On(Hero hero, Request_6_21 request)
    {
        var book = hero.Record<TaskBook>();
        Need(request.n == book.CardsOpen + 1 && request.n <= book.Cards.Count, No.NotNow);
        var prices = Row<SysPriceVo>(PriceConst.TaskDraw).diam;
        if (request.n > 1) hero.Pay(Diamonds(prices[Math.Min(request.n - 2, prices.Length - 1)]));
        hero.Give(book.Cards[book.CardsOpen]); // it lies open already, so a full bag is no reason to refuse
        book.CardsOpen++;
        return new TaskGetDrawRewardMsg_6_21();
    }

    public static object On(Hero hero, Request_6_24 request)
    {
        var job = hero.Record<TaskBook>().Find(request.taskId) is { Star: > 0 and < TaskModel.TASK_MAX_STAR } starred ? starred : throw No.NotNow;
        if (StarsOf(hero, job.Type()) is { Left: > 0 } free) free.Use();
        else hero.Pay(Diamonds(Row<SysPriceVo>(PriceConst.TASK_STAR_UPDATE_PRICE_ID).diam[0]));
        job.Star = DrawStars(hero);
        TellFreeStars(hero);
        return new TaskRefreshStarMsg_6_24 { taskId = job.Id, star = job.Star };
    }

    public static void On(Hero hero, NewDay _)
    {
        if (hero.Place == null) return;
        TellCounts(hero);
        TaskRules.TellOffers(hero);
    }

    /// <summary>What is left of a loop's rounds. For roads too.</summary>
    public static Allowance RoundsOf(Hero hero, TaskType type) =>
        RowOf(type) is { loop_type: Weekly } row ? hero.Weekly($"tasks.{type}", row.number) : hero.Daily($"tasks.{type}", RowOf(type)!.number);

    internal static SysDailyTaskVo? RowOf(TaskType type) => FindRow<SysDailyTaskVo>((int)type);

    internal static uint NextRound(Hero hero, TaskType type) =>
        (RoundsOf(hero, type), TaskBook.TasksOf(type)) is ({ Left: > 0 } rounds, var tasks) ? tasks[rounds.Used % tasks.Count].unikey : 0;

    internal static byte DrawStars(Hero hero) => (byte)hero.Chance.Pick([1, 2, 3, 4, 5], static stars => 6 - stars);

    /// <summary>The last round brings the cards, which the client keeps until it has shown the round's reward.</summary>
    internal static void CountRounds(Hero hero, TaskType type, int rounds)
    {
        RoundsOf(hero, type).Use(rounds);
        hero.Did(new RoundDone { Times = rounds });
        hero.Did(new TookPart(ActivityOfLoops + (int)type) { Times = rounds });
        TellCounts(hero);
        if (RoundsOf(hero, type).Left > 0) return;
        var book = hero.Record<TaskBook>();
        if (book is { Cards: [var free, ..], CardsOpen: 0 }) hero.Give(free); // of the last draw, which nobody has come to turn
        book.Cards = [.. Prizes.OrderBy(_ => hero.Chance.Next()).Take(TaskModel.CardsInADraw)];
        book.CardsOpen = 0;
        hero.Send(new TaskDrawRewardMsg_6_20 { type = (byte)type, list = book.Cards });
    }

    internal static void TellCounts(Hero hero) => hero.Send(Counts(hero));

    internal static void TellFreeStars(Hero hero) => hero.Send(new TaskFreeRefreshTimesMsg_6_25
    {
        times = [.. new[] { TaskType.Exp, TaskType.Reward }.Select(type => new PKeyValue { key = (uint)type, val = (uint)StarsOf(hero, type).Left })],
    });

    private static Allowance StarsOf(Hero hero, TaskType type) => hero.Daily($"tasks.stars.{type}", FreeStars);

    private static TaskTaskCountMsg_6_9 Counts(Hero hero) => new()
    {
        list = [.. from type in Enum.GetValues<TaskType>()
            let row = RowOf(type)
            where row != null
            let underWay = hero.Record<TaskBook>().Find(type) != null ? 1 : 0
            select new PTaskCount { type = (byte)type, accept = (ushort)(RoundsOf(hero, type).Used + underWay), total = (ushort)row.number }],
    };
}
