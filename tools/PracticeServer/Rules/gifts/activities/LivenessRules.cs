namespace Lanternvale.PracticeServer.Rules;

/// <summary>The hero has grown livelier. Times are the points.</summary>
public sealed record Enlivened : Deed;

/// <summary>Counts the day's activities. Their liveness opens chests, and a finished activity has a reward of its own.</summary>
public static class LivenessRules
{
    private static readonly Refusal NotLivelyEnough = new(5301);

    public sealed class Day
    {
        public List<PLiveness> Done = [];
        public List<ushort> Chests = [];
    }

    public static ushort Points(Hero hero) => (ushort)hero.Record<Day>().Done.Sum(static done => done.value);

    public static object On(Hero hero, Request_53_1 _) => Info(hero);

    public static object On(Hero hero, Request_53_3 request)
    {
        var (chest, opened) = (Row<SysLivenessVo>(request.id), hero.Record<Day>().Chests);
        Need(Points(hero) >= request.id, NotLivelyEnough);
        Need(!opened.Contains(request.id), No.AlreadyYours);
        opened.Add(request.id);
        hero.Give(Items(chest.reward));
        return new LivenessGetRewardMsg_53_3 { id = request.id };
    }

    public static object On(Hero hero, Request_53_6 request)
    {
        var activity = Row<SysDailyActivityVo>(request.id);
        var done = hero.Record<Day>().Done.Find(done => done.id == request.id);
        Need(done != null && done.count >= activity.limit, NotLivelyEnough);
        Need(done.isReward == 0, No.AlreadyYours);
        done.isReward = 1;
        hero.Present(Items(activity.max_reward));
        return new LivenessDailyRewardMsg_53_6 { id = request.id };
    }

    public static void On(Hero hero, TookPart part)
    {
        if (FindRow<SysDailyActivityVo>(part.Guide) is { } activity) Count(hero, activity, part.Times);
    }

    /// <summary>After those who look at what the day has left undone. Chests that were earned and not opened come by mail.</summary>
    [Late]
    public static void On(Hero hero, NewDay _)
    {
        var day = hero.Record<Day>();
        var left = Rows<SysLivenessVo>().Where(chest => chest.unikey <= Points(hero) && !day.Chests.Contains((ushort)chest.unikey));
        hero.MailUnclaimed("Daily Activities", left.SelectMany(static chest => Items(chest.reward)));
        day.Done = [];
        day.Chests = [];
        if (hero.Place != null) hero.Send(Info(hero));
    }

    private static void Count(Hero hero, SysDailyActivityVo activity, long times)
    {
        var day = hero.Record<Day>();
        var done = day.Done.Find(done => done.id == activity.id);
        if (done == null) day.Done.Add(done = new() { id = (uint)activity.id });
        done.count = (ushort)Math.Min(done.count + times, activity.limit > 0 ? activity.limit : ushort.MaxValue);
        var gain = Math.Min(done.count * activity.each, activity.max > 0 ? activity.max : ushort.MaxValue) - done.value;
        done.value += (ushort)gain;
        hero.Send(new LivenessInfoUpdateMsg_53_2 { value = Points(hero), info = done });
        if (gain == 0) return;
        hero.Did(new Enlivened { Times = gain });
        hero.Did(new TookPart(UIGuideConst.UI_GUIDE_EXPERIENCE) { Times = gain });
    }

    private static LivenessInfoMsg_53_1 Info(Hero hero) => new() { value = Points(hero), info = hero.Record<Day>().Done, rewardInfo = hero.Record<Day>().Chests };
}
