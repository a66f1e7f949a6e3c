/*
 * Lists the star war tasks from the data table and joins each with the player's own progress.
 * Opening the board asks the server for the tasks, and the UPDATE_TASK that follows brings the
 * list that fills the rows. A row's button accepts a task or hands it in, and btn_in leads to the
 * field.
 */
namespace com.game.module.StarWar;

/// <summary>The board of the star war's tasks.</summary>
[Guide(UIGuideConst.UI_STAR_WAR)]
public sealed partial class StarWarView : WindowView<StarWarView>
{
    private const int RewardsShown = 3;

    [Child("reward/panel/grid")] private RowList grid;
    [Child] private Button btn_in;

    public override string url => "UI/StarWar/StarWarView.assetbundle";
    public override int panelID => UIGuideConst.UI_STAR_WAR;

    protected override void Init() => btn_in.onClick = OnIn;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(StarWarMode.Instance, DataUpdatedWithParam);

    protected override void AskServer() => StarWarControl.Instance.GetTask();

    public void DataUpdatedWithParam(object sender, int code, object? param)
    {
        if (code == StarWarMode.UPDATE_TASK && param is List<PStarWarTask> tasks) initItems(tasks);
    }

    /// <summary>
    /// Find gives null for a row whose task the player has not taken, and Fill reads that null as
    /// "can be accepted".
    /// </summary>
    public void initItems(List<PStarWarTask> swlist) =>
        grid.Show(BaseDataMgr.instance.GetDataListByType<SysStarWarVo>(), (row, vo) => Fill(row, vo, swlist.Find(task => task.taskId == vo.id)));

    public static void OnIn(SceneObject? go) => MapMode.LeaveFor(static () => MapMode.Instance.changeScene(StarWarMode.Field));

    public static void OnTask(byte p, bool isAccept)
    {
        if (isAccept) StarWarControl.Instance.TaskAccept(p);
        else StarWarControl.Instance.TaskCommit(p);
    }

    private static void Fill(ListRow row, SysStarWarVo vo, PStarWarTask? task)
    {
        row.Stripe();
        row.Text("name", vo.name);
        row.Text("act", Word(vo.type == StarWarMode.Visit ? "StarWarView_100" : "StarWarView_200"));
        // An untaken task with a target of 10 reads "(0/10)"; a task handed in has its own wording
        // without figures.
        row.Text("target", task?.state == StarWarMode.HandedIn ? Word("StarWarView_500", vo.name) : $"{vo.name} ({task?.num ?? 0}/{vo.target})");
        row.Get<Label>("target").Color =
            task?.state switch { StarWarMode.Done => ColorConst.GREEN_COLOR, StarWarMode.Doing => ColorConst.BLUE_COLOR, _ => ColorConst.Color1_color };
        // The button shows for an untaken task, to accept it, and for a Done one, to hand it in.
        // It is hidden for Doing and HandedIn.
        row.Show("btn", task is null or { state: StarWarMode.Done });
        row.Text("btn/label", Word(task == null ? "StarWarView_400" : "StarWarView_300"));
        // The same null test picks the label and the action, so the two must change together.
        row.OnClick("btn", () => OnTask(vo.id, isAccept: task == null));
        row.Get<RewardStrip>("items").Show(vo.reward.Take(RewardsShown));
    }
}
