using com.game.module.SevenDays;
using com.game.module.Ranks;
using static Lanternvale.PracticeServer.Rules.GiftRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The tasks of a hero's first seven days. Half of a day's tasks bring its reward, and seven of those the last one.</summary>
public static class FirstWeekRules
{
    /// <summary>What is to be raised on a day, by the ranking that knows its stage.</summary>
    private static readonly Dictionary<uint, int> Raised = new() { [1] = RankMode.MOUNT, [3] = RankMode.SHENBING, [4] = RankMode.WIND };

    public sealed class FirstWeek
    {
        public int FirstDay;

        /// <summary>The days that have begun before it: the device's clock was ahead when the hero was made, or has been behind since.</summary>
        public int Turned;

        public bool IsOver;
        public List<uint> Tasks = [];
        public List<byte> Days = [];
    }

    public static void On(Hero hero, NewHero _) => hero.Record<FirstWeek>().FirstDay = hero.Clock.Today;

    public static void On(Hero hero, NewVeteran _) => hero.Record<FirstWeek>().FirstDay -= 2;

    public static object On(Hero hero, Request_29_64 request)
    {
        var (task, claimed) = (Row<SysSevenDayVo>(request.id), hero.Record<FirstWeek>().Tasks);
        Check(StateOf(task.type <= OpenDays(hero) && IsDone(hero, task), claimed.Contains(task.id)));
        hero.Present(Items(task.reward));
        claimed.Add(task.id);
        return new GiftGetSevenDayRewardMsg_29_64 { id = request.id };
    }

    public static object On(Hero hero, Request_29_66 request)
    {
        var row = Row<SysSevenDayRewardVo>(request.days);
        Need(request.days <= OpenDays(hero), No.NotBegun);
        Check(Week(hero).dailyReward[request.days - 1].state);
        hero.Present(Items(hero.ForJob(row.reward)));
        hero.Record<FirstWeek>().Days.Add(request.days);
        return new GiftGetSevenDayDailyRewardMsg_29_66 { days = request.days };
    }

    /// <summary>The window goes with the seventh day, and the reward for all days is due only then. What was not claimed comes by mail.</summary>
    public static void On(Hero hero, NewDay _)
    {
        var week = hero.Record<FirstWeek>();
        if (hero.Clock.Today < week.FirstDay) week.Turned++;
        var wasOver = week.IsOver;
        week.IsOver = OpenDays(hero) == GiftSevenDayMode.AllDays;
        if (hero.IsInvented || wasOver || !week.IsOver) return;
        var days = Week(hero).dailyReward.Where(static day => day.state == Due).Select(static day => day.day).ToList();
        var tasks = Rows<SysSevenDayVo>().Where(task => IsDone(hero, task) && !week.Tasks.Contains(task.id)).ToList();
        week.Days.AddRange(days);
        week.Tasks.AddRange(tasks.Select(static task => task.id));
        hero.MailUnclaimed("Your first week",
        [
            .. days.SelectMany(day => Items(hero.ForJob(Row<SysSevenDayRewardVo>(day).reward))),
            .. tasks.SelectMany(static task => Items(task.reward)),
            .. ContestRules.TakeGoalsOfFirstWeek(hero),
        ]);
    }

    private static int OpenDays(Hero hero) =>
        Math.Min(Math.Max(hero.Clock.Today - hero.Record<FirstWeek>().FirstDay, hero.Record<FirstWeek>().Turned) + 1, GiftSevenDayMode.AllDays);

    private static bool IsDone(Hero hero, SysSevenDayVo task) => Count(hero, task) >= task.condition;

    private static long Count(Hero hero, SysSevenDayVo task) => task.subtype switch
    {
        1 => hero.Level,
        2 => hero.Raise(new RankValue(Raised[task.type])).Value ?? 0,
        3 => hero.Done<Slain>().Ever,
        4 => hero.Done<Strengthened>().Ever,
        5 => hero.Done<Cleared>().Ever,
        6 => hero.Done<BoughtInMall>().Ever,
        _ => 0,
    };

    [State(IsToldAtEntering = true)]
    public static GiftSevenDayAchieveMsg_29_63 Week(Hero hero)
    {
        var (kept, tasks) = (hero.Record<FirstWeek>(), Rows<SysSevenDayVo>());
        var days = tasks.GroupBy(static task => task.type)
            .Select(day => Reward(day.Key, day.Key <= OpenDays(hero) ? day.Count(task => IsDone(hero, task)) : 0, day.Count() / 2)).ToList();
        return new()
        {
            openDays = (ushort)OpenDays(hero),
            list = [.. tasks.GroupBy(static task => (task.type, task.subtype)).Select(group => new PAchieve
            {
                type = (byte)group.Key.type, subtype = (byte)group.Key.subtype,
                n = (uint)Math.Min(Count(hero, group.First()), group.Max(static task => task.condition)),
                doList = [.. group.Where(task => IsDone(hero, task)).Select(static task => task.id).Except(kept.Tasks)],
                doneList = [.. group.Select(static task => task.id).Intersect(kept.Tasks)],
            })],
            dailyReward = [.. days, Reward(GiftSevenDayMode.AllDays, days.Count(static day => day.state != Locked), days.Count)],
        };

        PSevenDayDailyReward Reward(uint day, int done, int needed) => new()
        {
            day = (byte)day, n = (uint)Math.Min(done, needed), max = (uint)needed, state = StateOf(done >= needed, kept.Days.Contains((byte)day)),
        };
    }
}
