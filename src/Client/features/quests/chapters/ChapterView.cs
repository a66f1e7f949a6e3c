/*
 * Shows one chapter at a time: its stages, its companion and, once the companion is claimed, its
 * goals. Opening stores the wished chapter and picks a tab, and the tab's action runs SetItem,
 * which notes the chapter in chapterRewardNowId and fills the rest for it. Task and goal events
 * then refresh the companion, the slide or the goals. UpdateElfState and Slide read
 * chapterRewardNowId, so it must be set before they run.
 */
using System.Numerics;
using com.game.module.Map;
using static com.game.consts.UIGuideConst;

namespace com.game.module.Chapters;

/// <summary>A chapter's stages and its companion. Once that has been called, the stages slide away and make room for the chapter's goals.</summary>
[Guide(UI_CHAPTER)]
public sealed partial class ChapterView : WindowView<ChapterView>
{
    private const int
        FirstChapterGuide = UI_CHAPTER_LIANAI,
        Tabs = 5,
        Raise = 200,
        TabsWithGoals = 3,
        GoalsATab = 4;
    private const float SlideTime = 0.3f, SlideWay = 648;

    [Child("ckbs/{0}", Tabs, From = 1)] private Toggle[] ckbs;
    [Child("panal/view")] private SceneObject strip;
    [Child("panal/view/title")] private Label labElf;
    [Child("panal/view/right/0")] private SceneObject card;
    [Child("panal/view/items")] private SceneObject stageNodes;
    [Child("panal/view/righttask/taskitems")] private SceneObject goalNodes;
    [Child("elfskillvec/elfskilltips")] private SceneObject skillTips;

    private TabHost tabs = null!;
    private ChapterElf rightItem = null!;
    private ChapterItem[] items = [];
    private ChapterRewardItem[] rewarditems = [];

    /// <summary>The chapter to open on; 0 leaves it to the player's progress.</summary>
    private int chaptertype;

    private uint chapterRewardNowId;

    public override string url => "UI/Chapter/ChapterView.assetbundle";
    public override int panelID => UI_CHAPTER;

    private static ChapterMode Mode => ChapterMode.Instance;
    private static uint MainTaskId => TaskModel.Instance.MainTaskId;

    /// <summary>The chapter under way; 0 when the line has come to its end.</summary>
    private static uint ChapterTrueId => ChapterMode.Chapters.Find(static chapter => chapter.task_finish >= Math.Max(MainTaskId, 1))?.id ?? 0;

    /// <summary>The first that is under way or has its companion waiting, or else the last.</summary>
    private static uint ChapterByProgress => ChapterMode.Chapters.FindAll(static chapter => chapter.task_finish != 0) is [.., var last] told
        ? (told.Find(static chapter => chapter.task_finish >= MainTaskId || !ChapterMode.IsClaimed(chapter.id)) ?? last).id
        : 1;

    private List<SysChapterReward> Goals => BaseDataMgr.instance.GetDataListByType<SysChapterReward>().FindAll(goal => goal.chapter == chapterRewardNowId);

    public override void OpenView() => GuideOpenView(0, 0);

    /// <summary>
    /// The chapter is stored before the window opens, because HandleAfterOpenView reads it to
    /// choose the tab; a number outside 1 to 5 gives way to progress.
    /// </summary>
    public void GuideOpenView(uint elfvoId, int chaptertype)
    {
        this.chaptertype = chaptertype;
        base.OpenView();
    }

    protected override void Init()
    {
        ElfSkillTips.Instance.HostIn(skillTips);
        rightItem = new(card);
        items = [.. stageNodes.Children.Select(static node => new ChapterItem(node))];
        rewarditems = [.. goalNodes.Children.Select(static node => new ChapterRewardItem(node))];
        // Zip pairs toggles and chapters by position and stops at the shorter list, so the order
        // of the chapters decides which tab shows which.
        tabs = new(WhileOpen, null, [.. ckbs.Zip(ChapterMode.Chapters, TabOf)]);
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.After(1, SetLayer);
        WhileOpen.Listen(TaskModel.Instance, CompanionCalled, TaskModel.UpdateTChapter);
        WhileOpen.Listen(Mode, GoalChanged, ChapterMode.UPDATE_CODE_2, ChapterMode.UPDATE_CODE_3);
        // Tabs count from 0 and chapters from 1: chapter 3 opens tab 2. This holds only while
        // chapter ids run in tab order.
        tabs.Show((chaptertype is >= 1 and <= Tabs ? chaptertype : (int)ChapterByProgress) - 1);
    }

    /// <summary>
    /// The chapter is the guide's distance from the first one, plus 1, so the five constants must
    /// follow one another in tab order.
    /// </summary>
    [Guide(UI_CHAPTER_LIANAI), Guide(UI_CHAPTER_MEISHI), Guide(UI_CHAPTER_MOZU), Guide(UI_CHAPTER_SHENGWU), Guide(UI_CHAPTER_BAOSHI)]
    private static void OpenChapter(int guide, object? _) => Instance.GuideOpenView(0, guide - FirstChapterGuide + 1);

    [At(Moment.Ready)]
    private static void LeadHereForGoods() => CommonMode.Sources[UI_CHAPTER] = static (goodsId, source, _) =>
    {
        Instance.GuideOpenView(goodsId, source.parm1);
        ElfView.Existing?.CloseView();
        RoleView.Existing?.CloseView();
    };

    /// <summary>
    /// A dot shows while the companion waits, or when one of the first three chapters is claimed
    /// and has a goal reached. Goals are numbered four to a chapter: goal 5 gives (5 - 1) / 4 + 1 =
    /// 2, goal 12 gives 3.
    /// </summary>
    private Tab TabOf(Toggle toggle, SysChapterVo chapter) => new(toggle, new(() => SetItem(chapter)))
    {
        Dot = () => ChapterMode.IsCompanionWaiting(chapter) || ChapterMode.IsClaimed(chapter.id) && chapter.id <= TabsWithGoals
            && Mode.GiftChapterRewardInfo.Exists(goal => goal.state == ChapterMode.Reached && (goal.id - 1) / GoalsATab + 1 == chapter.id),
    };

    private void SetItem(SysChapterVo chapter)
    {
        chapterRewardNowId = chapter.id;
        labElf.Text = chapter.title_desc;
        rightItem.SetChapterVo(chapter, isOpen: true);

        // A stage counts its progress from the one before it, and opens when that is done.
        var from = TaskModel.FirstMainTaskId;
        var isOpen = ChapterTrueId >= chapter.id;
        var shown = 0;
        // Walks the stages of all chapters, since the first stage of a chapter counts from the
        // last of the one before; the table must therefore be in task order. isOpen is handed on
        // before it is updated, so the first unfinished stage is still open: in a chapter under
        // way with only the first of three stages done, they get open, open, closed.
        foreach (var stage in BaseDataMgr.instance.GetDataListByType<SysChapterGatherVo>())
        {
            if (stage.chapter == chapter.id && shown < items.Length)
            {
                items[shown++].SetChapterVo(stage, isOpen, from);
                isOpen &= ChapterItem.IsDone(stage);
            }
            from = stage.task_id;
        }
        foreach (var (place, node) in stageNodes.Children.Index()) node.SetActive(place < shown);
        UpdateElfState();
        Slide(seconds: 0);
    }

    private void UpdateElfState()
    {
        var goals = Goals;
        foreach (var (place, node) in goalNodes.Children.Index()) node.SetActive(place < goals.Count);
        // Zip leaves out goals beyond the nodes, and a goal the mode has no record of gets a blank
        // one with just its id.
        foreach (var (item, goal) in rewarditems.Zip(goals)) item.SetChapterVo(goal, Mode.Goal(goal.id) ?? new() { id = (byte)goal.id });
    }

    private void Slide(float seconds)
    {
        var showsGoals = ChapterMode.IsClaimed(chapterRewardNowId) && Goals.Count > 0;
        var place = new Vector3(showsGoals ? -SlideWay : 0, 0, 0);
        goalNodes.SetActive(showsGoals);
        // A slide still running would go on moving the strip away from the place set here.
        Tweens.Stop(strip);
        if (seconds > 0) Tweens.MoveLocal(strip, place, seconds);
        else strip.Transform.LocalPosition = place;
    }

    private void CompanionCalled()
    {
        rightItem.ReCheckIsGet();
        Slide(SlideTime);
    }

    private void GoalChanged()
    {
        // A goal of another chapter needs nothing now: SetItem reads the goals again when its tab
        // is chosen.
        if (ChapterMode.ChapterOfGoal(Mode.chapterrewardId) == chapterRewardNowId) UpdateElfState();
    }

    /// <summary>Goes behind the map if that is open, else before its neighbours; and no other panel's model is to show through it.</summary>
    private void SetLayer()
    {
        // Behind the map the depth falls by 200 and z grows by 200; otherwise it is the other way
        // round.
        var raise = MapView.Existing is { IsOpened: true } ? -Raise : Raise;
        ViewManager.SetDepth(gameObject!, gameObject!.Get<Panel>()!.Depth + raise);
        transform!.LocalPosition -= new Vector3(0, 0, raise);
        if (MapControl.Instance.MyCamera?.ModelCamera is not { } models || models == Camera.Main) return;
        models.Enabled = false;
        // The camera is switched on again at the end only if it was switched off here; the main
        // camera never gets this far.
        WhileOpen.AtEnd(models, () => models.Enabled = true);
    }
}
