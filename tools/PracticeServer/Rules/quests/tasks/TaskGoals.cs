using com.game.module.Tasks;
using com.game.module.Vip;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The hero has used the feature of this guide id. It counts for tasks whose trace leads there; for liveliness, Times are the points.</summary>
public sealed record TookPart(int Guide) : Deed;

/// <summary>What brings a task nearer to its end.</summary>
public static class TaskGoals
{
    private sealed class Review { public bool IsDue; }

    public static void On(Hero hero, Slain slain) =>
        Advance(hero, job => Numbers(job.Task().kill_monster ?? "") is [var kind, ..] && kind == slain.Beast.Kind);

    /// <summary>What a task asks for is for the task.</summary>
    public static void On(Hero hero, Gathered gathered) => Advance(hero, job =>
    {
        var isAsked = job.Kind() is TaskSubType.t or TaskSubType.tmon && Numbers(job.Task().req)[0] == gathered.Row;
        if (isAsked) gathered.Loot.Clear();
        return isAsked;
    });

    public static void On(Hero hero, Cleared cleared) => Advance(hero, job => job.Kind() switch
    {
        TaskSubType.pfb when job.Task().ins_req is [var map, ..] => map == cleared.Instance.Map,
        TaskSubType.pfb or TaskSubType.jfb or TaskSubType.kfb => cleared.Instance.Row?.subtype == MapTypeConst.MAIN_COPY + job.Trace()[1],
        TaskSubType.tznpc => cleared.Instance.Map == ChallengeRules.Field,
        _ => false,
    });

    public static void On(Hero hero, TookPart part) => Advance(hero, job => FeatureOf(job.Trace()) == part.Guide, (int)part.Times);

    public static void On(Hero hero, SkillRaised _) => hero.Did(new TookPart(UIGuideConst.UI_GUIDE_SKILL_NORMAl));

    public static void On(Hero hero, BoughtInMall _) => hero.Did(new TookPart(UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM));

    /// <summary>What a hero has is looked at when the deed is through: a payment comes before what it pays for.</summary>
    public static void On(Hero hero, Deed _)
    {
        var review = hero.Note<Review>();
        if (hero.IsInvented || hero.Place == null || review.IsDue) return;
        review.IsDue = true;
        hero.After(0, () =>
        {
            review.IsDue = false;
            foreach (var job in hero.Record<TaskBook>().Doing)
                if (Standing(hero, job) is { } now && now != job.Done) Set(hero, job, now);
            StoryChapterRules.TellProgress(hero);
        });
    }

    public static void On(Hero hero, Entered _) => hero.Note<Review>().IsDue = false;

    public static void On(Hero hero, Request_6_10 request)
    {
        var job = Unfinished(hero, request.taskId, TaskSubType.npc, TaskSubType.convoy);
        Need(request.npcId == (job.Trace() is { Kind: TaskAction.Protect } escort ? escort.EscortsWay : job.Trace()).Target, TaskRules.SomebodyElse);
        hero.Send(new TaskNpcTalkMsg_6_10());
        Set(hero, job, job.Done + 1);
    }

    public static void On(Hero hero, Request_6_26 request)
    {
        var job = Unfinished(hero, request.taskId, TaskSubType.pose);
        Need(hero.Map == job.Trace().Map, No.TooFar);
        hero.Send(new TaskPlayActionMsg_6_26());
        Set(hero, job, 1);
    }

    /// <summary>How far a task is that asks for something to have, or for what may have been done earlier in the day.</summary>
    internal static int? Standing(Hero hero, Job job) => (job.Kind(), Numbers(job.Task().req)) switch
    {
        (TaskSubType.sr, _) => CaravanRules.Loaded(hero),
        (TaskSubType.gm, _) => (long?)hero.Count(GoodsOf(hero, job)),
        (TaskSubType.stren, [_, var level]) => hero.Record<PlaceRules.Places>().All.Count(place => place.stren >= level),
        (TaskSubType.elf, [var chapter, _]) => StoryChapterRules.ClaimedGoalsOf(hero, chapter),
        (TaskSubType.through, [var floor]) => hero.Record<TowerRules.Climb>().Last >= floor ? 1 : job.Done,
        (TaskSubType.hd, [UIGuideConst.UI_VIPSUP, _]) when hero.Vip >= VIPModel.TrialLevel => 1,
        (TaskSubType.hd, [UIGuideConst.UI_GUIDE_SKILL_NORMAl, _]) when hero.Done<SkillRaised>().Ever > 0 => 1,
        (TaskSubType.huoyue, _) => Math.Max(job.Done, LivenessRules.Points(hero)),
        _ => null,
    } is { } had ? (int)Math.Min(had, job.Needed()) : null;

    internal static uint GoodsOf(Hero hero, Job job) => Numbers(job.Trace().Text(1)) is var goods && goods.Length > 1 ? goods[hero.Job - 1] : goods[0];

    internal static void Tell(Hero hero, Job job) => hero.Send(new TaskTrackInfoMsg_6_5 { taskId = job.Id, state = job.State(), track = job.Track() });

    internal static Job Unfinished(Hero hero, uint taskId, params TaskSubType[] kinds) =>
        hero.Record<TaskBook>().Find(taskId) is { } job && !job.IsReady() && kinds.Contains(job.Kind()) ? job : throw No.NotNow;

    private static long FeatureOf(TaskTrace trace) => trace.Kind switch
    {
        TaskAction.HouDong or TaskAction.OpenUI => trace[1],
        TaskAction.Mall_Limit => UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM,
        TaskAction.Draw => UIGuideConst.UI_GUIDE_SHOP,
        _ => 0,
    };

    private static void Advance(Hero hero, Func<Job, bool> counts, int times = 1)
    {
        if (hero.IsInvented) return;
        foreach (var job in hero.Record<TaskBook>().Doing.Where(job => !job.IsReady() && counts(job))) Set(hero, job, Math.Min(job.Done + times, job.Needed()));
    }

    private static void Set(Hero hero, Job job, int done)
    {
        job.Done = done;
        Tell(hero, job);
    }
}
