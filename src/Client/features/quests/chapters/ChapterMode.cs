namespace com.game.module.Chapters;

/// <summary>The chapters of the main line. Each ends with a companion, and after that has goals of its own.</summary>
public sealed partial class ChapterMode : BaseMode<ChapterMode>
{
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2, UPDATE_CODE_3 = 3;

    /// <summary>The states of a goal.</summary>
    public const byte UnderWay = 0, Reached = 1, Claimed = 2;

    public List<PChapterReward> GiftChapterRewardInfo { get; private set; } = [];

    /// <summary>The goal that changed last.</summary>
    public uint chapterrewardId { get; private set; }

    public static List<SysChapterVo> Chapters => BaseDataMgr.instance.GetDataListByType<SysChapterVo>();

    public static bool IsClaimed(uint chapter) => TaskModel.Instance.taskChapters.Contains(chapter);

    /// <summary>The chapter is over, and its companion has not been called.</summary>
    public static bool IsCompanionWaiting(SysChapterVo chapter) => chapter.task_finish < TaskModel.Instance.MainTaskId && !IsClaimed(chapter.id);

    /// <summary>0 for a goal that is not known.</summary>
    public static uint ChapterOfGoal(uint id) => BaseDataMgr.instance.Find<SysChapterReward>(id)?.chapter ?? 0;

    public PChapterReward? Goal(uint id) => GiftChapterRewardInfo.Find(goal => goal.id == id);

    public int ClaimedGoalsOf(uint chapter) => GiftChapterRewardInfo.Count(goal => goal.state == Claimed && ChapterOfGoal(goal.id) == chapter);

    public void UpdateGiftChapterRewardInfo(List<PChapterReward> list)
    {
        GiftChapterRewardInfo = list;
        UpdateTips();
    }

    public void UpdateGiftGetChapterReward(uint id)
    {
        Goal(id)?.state = Claimed;
        chapterrewardId = id;
        UpdateTips();
        DataUpdate(UPDATE_CODE_2);
    }

    public void UpdateGiftChapterRewardUpdate(GiftChapterRewardUpdateMsg_29_92 msg)
    {
        if (Goal(msg.id) is { } goal)
        {
            goal.cur = msg.cur;
            goal.state = msg.state;
            chapterrewardId = msg.id;
            UpdateTips();
        }
        DataUpdate(UPDATE_CODE_3);
    }

    [At(MainDot.Chapter)]
    private bool HasNews() => ShowTips;

    public void UpdateTips() => ShowTips = Chapters.Exists(IsCompanionWaiting)
        || GiftChapterRewardInfo.Exists(static goal => goal.state == Reached && IsClaimed(ChapterOfGoal(goal.id)));
}
