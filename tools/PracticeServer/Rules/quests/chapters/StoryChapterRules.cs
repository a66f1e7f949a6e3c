using com.game.module.Chapters;
using com.game.module.Tasks;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A chapter has given the hero a relic. Its elves come as <see cref="Obtained"/>.</summary>
public sealed record RelicWon(uint Id) : Deed;

/// <summary>The stages of the main line leave attributes, a finished chapter its companion, and its goals an elf each.</summary>
public static class StoryChapterRules
{
    private const uint Relic = 2;

    private static readonly Refusal NotOver = new(605);

    public sealed class Claims
    {
        public List<uint> Chapters = [], Goals = [];
    }

    private sealed class Told { public List<PChapterReward> Goals = []; }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Claims>().Chapters = [1, 2, 3];
        hero.Record<Claims>().Goals = [1];
    }

    [State(IsToldAtEntering = true)]
    public static TaskChapterMsg_6_28 Finished(Hero hero) => new() { rewardList = hero.Record<Claims>().Chapters };

    /// <summary>The card that tells what a stage has left.</summary>
    public static void On(Hero hero, TaskHandedIn done)
    {
        foreach (var stage in Rows<SysChapterGatherVo>().Where(stage => stage.task_id == done.Task.unikey))
            hero.Send(new DungeonChapterPassMsg_8_61 { goalId = (uint)stage.unikey });
    }

    public static void On(Hero hero, Attributes sum)
    {
        var reached = hero.Record<TaskBook>().MainTask;
        foreach (var stage in Rows<SysChapterGatherVo>().Where(stage => stage.task_id < reached)) sum.Add((PropertyConst)stage.att[0], stage.att[2]);
    }

    public static object On(Hero hero, Request_6_29 request)
    {
        var (chapter, claimed) = (Row<SysChapterVo>(request.id), hero.Record<Claims>().Chapters);
        Need(chapter.task_finish < hero.Record<TaskBook>().MainTask, NotOver);
        Need(!claimed.Contains(chapter.id), No.AlreadyYours);
        claimed.Add(chapter.id);
        hero.Did(chapter.type == Relic ? new RelicWon(chapter.elf) : new Obtained(Obtained.Elf, chapter.elf));
        return new TaskGetChapterRewardMsg_6_29 { id = chapter.id };
    }

    public static object On(Hero hero, Request_29_90 _) => new GiftChapterRewardInfoMsg_29_90 { list = hero.Note<Told>().Goals = GoalsOf(hero) };

    public static object On(Hero hero, Request_29_91 request)
    {
        var (goal, claims) = (Row<SysChapterReward>(request.id), hero.Record<Claims>());
        Need(claims.Chapters.Contains(goal.chapter), NotOver);
        Need(!claims.Goals.Contains(goal.id), No.AlreadyYours);
        Need(Count(hero, goal) >= goal.condition, No.NotNow);
        claims.Goals.Add(goal.id);
        hero.Did(new Obtained(Obtained.Elf, (uint)goal.reward));
        return new GiftGetChapterRewardMsg_29_91 { id = request.id };
    }

    internal static int ClaimedGoalsOf(Hero hero, uint chapter) => hero.Record<Claims>().Goals.Count(id => Row<SysChapterReward>(id).chapter == chapter);

    internal static void TellProgress(Hero hero)
    {
        var told = hero.Note<Told>();
        if (told.Goals.Count == 0) return;
        var goals = GoalsOf(hero);
        foreach (var (now, before) in goals.Zip(told.Goals))
            if (now.cur != before.cur) hero.Send(new GiftChapterRewardUpdateMsg_29_92 { id = now.id, cur = now.cur, state = now.state });
        told.Goals = goals;
    }

    private static List<PChapterReward> GoalsOf(Hero hero) => [.. from goal in Rows<SysChapterReward>()
        let count = (uint)Math.Min(Count(hero, goal), goal.condition)
        select new PChapterReward
        {
            id = (byte)goal.id, cur = count, max = (uint)goal.condition,
            state = hero.Record<Claims>().Goals.Contains(goal.id) ? ChapterMode.Claimed : count == goal.condition ? ChapterMode.Reached : ChapterMode.UnderWay,
        }];

    /// <summary>A goal counts what is done where it leads.</summary>
    private static long Count(Hero hero, SysChapterReward goal) => goal.go switch
    {
        UIGuideConst.UI_NEEDLEVELUP => hero.Level,
        UIGuideConst.UI_TASKVIEW_TAKEN => hero.Done<Slain>().Ever,
        UIGuideConst.UI_TASKVIEW_CAN_TAKE => hero.Done<RoundDone>().Ever,
        UIGuideConst.UI_GUIDE_NORMAL_COPY => hero.Done<Cleared>().Ever,
        UIGuideConst.UI_GUIDE_SKILL_NORMAl => hero.Done<SkillRaised>().Ever,
        UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM => hero.Done<BoughtInMall>().Ever,
        _ => throw new InvalidDataException($"nothing is counted for chapter goal {goal.id}"),
    };
}
