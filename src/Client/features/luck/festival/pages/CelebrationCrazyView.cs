/*
 * Shows the festival's board of points: on the left the tasks with their progress and a button
 * that leads to each, on the right the tiers of rewards with their claims. Show asks the server
 * for the board again, while Fill draws from the one HolidayCelebrationsMode holds. Claims go out
 * through HolidayCelebrationsControl, and their replies change the mode's board.
 */
namespace com.game.module.Festival;

/// <summary>The tasks that earn points, and the rewards for so many of them.</summary>
[InTemplate(HolidayCelebrationsView.Template, "celebrationCrazy")]
public sealed partial class CelebrationCrazyView() : FestivalPage(FestivalTab.Points, "celebrationCrazy")
{
    private const uint BuyingTheGiftPack = 1;

    [Child("right/diban/rightdesc")] private Label labrightdesc;
    [Child("left/point")] private Label labmypoint;
    [Child("right/time")] private Label labtime;
    [Child("left/leftscrollView/grid")] private RowList leftgrid;
    [Child("right/rihgtscrollView/grid")] private RowList rightgrid;

    public override (IMode, int)? Report => (Mode, HolidayCelebrationsMode.UPDATE_CODE_GiftHolidayTaskMsg);
    public override bool Runs => Mode.isOpenHolidayCelebrations;
    public override bool HasNews => Mode.ShowHHHdHolidayCelebrationsCrazy;

    private static HolidayCelebrationsMode Mode => HolidayCelebrationsMode.Instance;
    private static string PointName => BaseDataMgr.instance.Find<SysHolidayTarget>(1)?.name ?? "";

    public override void Show()
    {
        base.Show();
        // Points and progress may have moved since the last reply, so each showing asks anew.
        HolidayCelebrationsControl.Instance.requestGiftHolidayTaskMsg();
    }

    protected override void Init() => labrightdesc.Text = Row.desc;

    protected override void Fill()
    {
        // Null until a reply has brought a board with a time; the page then stays as it is.
        if (Mode.GiftHolidayTaskMsg is not { } board) return;
        LeftData(board);
        RightData(board);
    }

    private static void Go(uint feature)
    {
        var window = HolidayCelebrationsView.Instance;
        // This task is done on another tab of the same window, so the window stays open. If that
        // tab is not shown, TurnTo gives false and the number is treated as a feature like the
        // others.
        if (feature == BuyingTheGiftPack && window.TurnTo(FestivalTab.GiftPack)) return;
        if (!OpenLevelLimitManager.CheckOpenState((int)feature, true)) return;
        // The quiz is reached by leaving the map, not by opening a window, so it needs its own
        // way. This window closes only once the callback runs, and through Existing, which allows
        // for its being gone by then.
        if (feature != UIGuideConst.UI_GUIDE_QUIZ)
        {
            window.CloseView();
            UIGuideConst.openByUIGuideID((int)feature);
        }
        else if (!QuizMode.Instance.ShowTips) MessageManager.ShowError(Word("ExperienceMode_200"));
        else MapMode.LeaveFor(static () =>
        {
            HolidayCelebrationsView.Existing?.CloseView();
            QuizMode.GoThere();
        });
    }

    private void LeftData(PHolidayTask board)
    {
        labmypoint.Text = Word("CelebrationCrazyView_200", PointName, board.point);
        leftgrid.Show(board.taskList, static (row, progress) =>
        {
            // A task missing from the table gets an empty row instead of breaking the list.
            var task = BaseDataMgr.instance.GetDataById<SysHolidayTask>(progress.key) ?? new();
            row.Text("desc", ColorConst.Color4Text($"{task.name}\n{Word("CelebrationCrazyView_100", task.add, PointName)}"));
            row.Text("get", $"{progress.val}/{task.num}");
            row.Get<Sprite>("item").SetItemIcon(task.icon);
            row.OnClick("btn_go", () => Go(task.type));
        });
    }

    private void RightData(PHolidayTask board)
    {
        // The mode has already turned the board's seconds left into the moment of its end, which
        // CountDown needs.
        CountDown(labtime, board.time);
        rightgrid.Show(board.list, (ClaimRow row, PHolidayTaskReward tier) =>
        {
            row.Text("desc", Word("CelebrationCrazyView_100", tier.needPoint, PointName));
            row.Get<RewardStrip>("itemsgrid").Show(tier.list);
            // With 50 points a tier that needs 30 is reached and one that needs 80 is not. The
            // tier's own index is sent, because sorting moves the rows.
            row.Show(Mode.StateOf(tier), () => HolidayCelebrationsControl.Instance.requestGiftHolidayTaskRewardMsg(board.id, tier.index));
        });
    }
}
