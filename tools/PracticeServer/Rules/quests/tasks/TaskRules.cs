using com.game.module.SilkRoad;
using com.game.module.Tasks;

namespace Lanternvale.PracticeServer.Rules;

public sealed record TaskHandedIn(SysTask Task) : Deed;

/// <summary>Taking tasks, giving them up and handing them in. The main line is never asked for: its next task comes as soon as the level allows.</summary>
public static class TaskRules
{
    private const int Callings = 3;

    internal static readonly Refusal NotOffered = new(601), NotDone = new(602), SomebodyElse = new(603), NotALoop = new(604), NotHeld = new(619);

    /// <summary>Puts a hero at a task of the main line or of a branch, as if all before it had been done. For outfits and roads.</summary>
    public static void StartAt(Hero hero, uint taskId)
    {
        var (book, row) = (hero.Record<TaskBook>(), Row<SysTask>(taskId));
        book.Doing.RemoveAll(job => job.Task().type == row.type);
        if (LoopRules.RowOf((TaskType)row.type) == null) book.Lines[row.type] = taskId;
        if (hero.Level >= LevelOf(row)) Begin(hero, row);
    }

    public static void On(Hero hero, NewBeginner _) => StartAt(hero, TaskModel.FirstMainTaskId);

    public static void On(Hero hero, NewVeteran _)
    {
        StartAt(hero, TaskModel.EndOfTheLine);
        StartAt(hero, TaskBook.TasksOf(TaskType.Reward)[0].unikey);
        StartAt(hero, TaskBook.TasksOf(TaskType.ZhiXian)[1].unikey);
        hero.Give(Item(SweepRules.Broom, 3, bound: true));
    }

    public static void On(Hero hero, Entered _)
    {
        foreach (var job in hero.Record<TaskBook>().Doing.Where(static job => job.Until != 0))
        {
            job.Until = Math.Min(job.Until, hero.Clock.Now + job.Task().times); // the device's clock may have been ahead when it began
            WatchTheClock(hero, job);
        }
    }

    public static void On(Hero hero, Request_6_1 _)
    {
        var book = hero.Record<TaskBook>();
        if (DueMainTask(hero) is { } due) Begin(hero, due);
        LoopRules.TellCounts(hero);
        hero.Send(new TaskInfoMsg_6_1
        {
            nextId = book.MainTask, visible = Offers(hero),
            taskDoing = book.Doing.ConvertAll(job => new PTaskDoing
            {
                taskId = job.Id, state = job.State(), track = job.Track(), star = job.Star,
                npcInfo = ChallengeRules.NpcsOf(job), remainTime = TimeLeft(hero, job),
            }),
        });
        LoopRules.TellFreeStars(hero);
    }

    public static void On(Hero hero, Request_6_2 request)
    {
        var row = Row<SysTask>(request.taskId);
        var isCaravan = (TaskType)row.type == TaskType.SilkRoad && hero.Record<TaskBook>().Find(TaskType.SilkRoad) == null;
        Need(isCaravan ? CaravanRules.Is(hero, SilkRoadMode.Status.Ing) : Offers(hero).Contains(row.unikey), NotOffered);
        Need(hero.Level >= Math.Max(LevelOf(row), GateOf((TaskType)row.type)), No.Level);
        Accept(hero, row);
        LoopRules.TellCounts(hero);
    }

    public static void On(Hero hero, Request_6_3 request)
    {
        var job = hero.Record<TaskBook>().Find(request.taskId) ?? throw No.SuchThing;
        Need(LoopRules.RowOf(job.Type()) != null, NotALoop);
        Drop(hero, job);
    }

    public static void On(Hero hero, Request_6_4 request)
    {
        var book = hero.Record<TaskBook>();
        var job = book.Find(request.taskId) ?? throw NotHeld;
        var row = job.Task();
        Need(job.IsReady(), NotDone);
        Need(job.Kind() == TaskSubType.sr ? CaravanRules.Is(hero, SilkRoadMode.Status.Cd) : row.auto_com || request.npcId == row.npcEnd, SomebodyElse);
        var reward = RewardOf(hero, job);
        hero.Trade(job.Kind() == TaskSubType.gm ? [Item(TaskGoals.GoodsOf(hero, job), job.Needed())] : [], reward);

        book.Doing.Remove(job);
        if (LoopRules.RowOf(job.Type()) != null) LoopRules.CountRounds(hero, job.Type(), 1);
        else book.Lines[row.type] = row.next_task;
        hero.Send(new TaskCommitMsg_6_4 { taskId = job.Id, nextId = row.next_task, visible = Offers(hero), reward = reward });
        hero.Did(new TaskHandedIn(row));
        if (DueMainTask(hero) is { } next) Accept(hero, next);
    }

    public static object On(Hero hero, Request_6_6 _) => new TaskVisibleMsg_6_6 { visible = Offers(hero) };

    public static void On(Hero hero, LevelGained gained)
    {
        if (hero.Place == null || gained.Level != hero.Level) return;
        TellOffers(hero);
        if (DueMainTask(hero) is { } due) Accept(hero, due);
    }

    public static void On(Hero hero, TaskHandedIn handed)
    {
        if (handed.Task.unikey == TaskModel.TaskOfTheMatchmaker) hero.Record<TaskBook>().Gifts.Add(TaskModel.MatchmakersGift);
    }

    public static object On(Hero hero, Request_6_30 _) => new TaskFunctionTrailerMsg_6_30 { list = hero.Record<TaskBook>().Gifts };

    public static object On(Hero hero, Request_6_31 request)
    {
        var gifts = hero.Record<TaskBook>().Gifts;
        Need(gifts.Contains(request.id), No.AlreadyYours);
        hero.Give([.. Row<SysFunctionTrailerVo>(request.id).reward.Select(static id => Item(id, bound: true))]);
        gifts.Remove(request.id);
        return new TaskFunctionTrailerRewardMsg_6_31 { id = request.id };
    }

    internal static void TellOffers(Hero hero) => hero.Send(new TaskVisibleMsg_6_6 { visible = Offers(hero) });

    /// <summary>For a line that another feature leads through: its next task is begun, if the level allows and none is under way.</summary>
    internal static void TakeNext(Hero hero, TaskType line)
    {
        var book = hero.Record<TaskBook>();
        if (book.Find(line) == null && FindRow<SysTask>(book.At(line)) is { } next && hero.Level >= LevelOf(next)) Accept(hero, next);
    }

    internal static List<PGoodsSimple> RewardOf(Hero hero, Job job)
    {
        var row = job.Task();
        var goods = Items(row.item_reward);
        var growth = LoopRules.RowOf(job.Type()) == null ? 1 : 1 + hero.Level / 1000m;
        List<PGoodsSimple> all =
        [
            .. row.ir_pro_limit ? goods.Chunk(goods.Count / Callings).ElementAt(hero.Job - 1) : [.. goods],
            Item(GoodsConst.GUILD_DEVOTE, row.guild_con), Exp((long)(row.exp * growth)), Gold((long)(row.gold * growth)),
        ];
        return [.. all.Where(static one => one.count > 0)
            .Select(one => Item(one.id, (long)(one.count * TaskRewards.GetStarMultip(job.Star)), bound: !Currency.Is(one.id)))];
    }

    /// <summary>What is behind a gate is offered all the same: the quest log shows from which level.</summary>
    private static List<uint> Offers(Hero hero)
    {
        var book = hero.Record<TaskBook>();
        return [.. from type in Rows<SysTask>().Select(static row => (TaskType)row.type).Distinct()
            where type is not (TaskType.Main or TaskType.SilkRoad) && book.Find(type) == null
            let next = FindRow<SysTask>(LoopRules.RowOf(type) != null ? LoopRules.NextRound(hero, type) : book.At(type))
            where next != null && LevelOf(next) <= Math.Max(hero.Level, GateOf(type))
            where type != TaskType.RebornMask || RebirthRules.HasMaskFor(hero, next)
            select next.unikey];
    }

    private static SysTask? DueMainTask(Hero hero) => hero.Record<TaskBook>() is var book
        && book.Find(TaskType.Main) == null && FindRow<SysTask>(book.MainTask) is { } next && hero.Level >= LevelOf(next) ? next : null;

    private static Job Begin(Hero hero, SysTask row)
    {
        var job = new Job { Id = row.unikey, Until = row.times > 0 ? hero.Clock.Now + row.times : 0 };
        if (job.Type() is TaskType.Exp or TaskType.Reward) job.Star = LoopRules.DrawStars(hero);
        job.Done = TaskGoals.Standing(hero, job) ?? 0;
        hero.Record<TaskBook>().Doing.Add(job);
        return job;
    }

    /// <summary>The reply has no room for the count that is needed, so that follows.</summary>
    private static void Accept(Hero hero, SysTask row)
    {
        var job = Begin(hero, row);
        hero.Send(new TaskAcceptMsg_6_2
        {
            taskId = job.Id, state = job.State(), star = job.Star, npcInfo = ChallengeRules.NpcsOf(job), remainTime = TimeLeft(hero, job),
        });
        if (job.Needed() > 0) TaskGoals.Tell(hero, job);
        ChallengeRules.ShowChallenger(hero);
        WatchTheClock(hero, job);
    }

    private static void Drop(Hero hero, Job job)
    {
        hero.Record<TaskBook>().Doing.Remove(job);
        hero.Send(new TaskGiveUpMsg_6_3 { taskId = job.Id });
        ChallengeRules.ShowChallenger(hero);
        LoopRules.TellCounts(hero);
        TellOffers(hero);
    }

    /// <summary>A task whose time has run out is offered anew.</summary>
    private static void WatchTheClock(Hero hero, Job job)
    {
        if (job.Until != 0) hero.After(TimeLeft(hero, job), () =>
        {
            if (!job.IsReady() && hero.Record<TaskBook>().Doing.Contains(job)) Drop(hero, job);
        });
    }

    private static uint TimeLeft(Hero hero, Job job) => job.IsReady() ? 0 : (uint)Math.Max(job.Until - hero.Clock.Now, 0);

    private static long LevelOf(SysTask row) => Numbers(row.level).FirstOrDefault();

    private static int GateOf(TaskType type) => FindRow<SysGuideLimitVo>(TaskModel.TypeGates + (int)type)?.lvl ?? 0;
}
