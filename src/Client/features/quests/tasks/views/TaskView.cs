namespace com.game.module.Tasks;

/// <summary>The quest log: what the player has taken on, and what could be.</summary>
public sealed partial class TaskView : WindowView<TaskView>
{
    public enum TaskTogView { taken, canTake }

    private const int ItsOwnLesson = 122;

    [Child("window/btn_close")] private Button btn_close;
    [Child("window/function/cur")] private Toggle togTaken;
    [Child("window/function/cantake")] private Toggle togCanTake;
    [Child("window/left/grid")] private RowList grid;
    [Child("window/none")] private SceneObject noneGo;

    private TabHost tabs = null!;
    private TaskTogView togType;

    /// <summary>The task, or the daily entry, whose details are shown.</summary>
    private TaskVo? selectTask;

    public override string url => "UI/Task/TaskView.assetbundle";
    public override int panelID => isTakenTog ? UIGuideConst.UI_TASKVIEW_TAKEN : UIGuideConst.UI_TASKVIEW_CAN_TAKE;

    public bool isTakenTog => togType == TaskTogView.taken;
    public int ExpTimes { get; set; }
    public int GoldTimes { get; set; }

    private static TaskModel Tasks => TaskModel.Instance;

    public void OpenView(TaskTogView type)
    {
        togType = type;
        OpenView();
    }

    public void showAll()
    {
        if (GuideModel.Instance.IsShowGuide && GuideScriptManager.Instance.curGuideType == ItsOwnLesson) return;
        ExpTimes = Tasks.ExpTimes;
        GoldTimes = Tasks.GoldTimes;
        List<TaskVo> tasks = isTakenTog ? [.. Tasks.GetDoingTaskList().OrderBy(static task => task.type)] : Tasks.GetCanTakeTaskList();
        tasks.RemoveAll(static task => task.type == TaskType.CampTask);
        List<TaskVo> listed = [.. tasks, .. Tasks.dailyTaskList.Where(IsListed).Select(static daily => TaskVoFactory.CreateDailyEntry(daily.unikey))];
        grid.Show(listed, Fill);
        grid.ScrollToStartIfNew();
        var chosen = grid.Selected < 0 && tasks.Count > 0 ? 0 : grid.Selected;
        Select(chosen, listed.ElementAtOrDefault(chosen));

        var refreshed = updateCallback;
        updateCallback = null;
        refreshed?.Invoke();
    }

    public UIWidgetContainer? GetLeftGridItemByType(TaskType type) =>
        grid.Object.Children.FirstOrDefault(row => row.ActiveSelf && row.Name == $"{(int)type}")?.Get<UIWidgetContainer>();

    protected override void Init()
    {
        btn_close.onClick = _ => CloseView();
        tabs = new(WhileOpen, null, new Tab(togTaken, new(() => Turn(TaskTogView.taken))), new Tab(togCanTake, new(() => Turn(TaskTogView.canTake))));
        InitDetails();
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Tasks, showAll, TaskModel.UpdateAllTask, TaskModel.UpdateAddTask, TaskModel.UpdateGiveUp);
        WhileOpen.Listen(Tasks, ShowDetails, TaskModel.UpdateTaskStarInfo);
        WhileOpen.Listen<TaskVo>(Tasks, TaskModel.UpdateTaskProgress, task =>
        {
            if (task == selectTask) ShowDetails();
        });
        tabs.Show((int)togType);
    }

    [Guide(UIGuideConst.UI_TASKVIEW_TAKEN), Guide(UIGuideConst.UI_TASKVIEW_CAN_TAKE)]
    private static void Open(int guide, object? _) => Instance.OpenView(guide == UIGuideConst.UI_TASKVIEW_TAKEN ? TaskTogView.taken : TaskTogView.canTake);

    private void Turn(TaskTogView to)
    {
        togType = to;
        showAll();
    }

    /// <summary>An activity counts as taken once it has been begun, and is gone when it is done.</summary>
    private bool IsListed(SysDailyTaskVo daily) => RecordOf(daily.unikey) is { } record ? isTakenTog && record.count < daily.number : !isTakenTog;

    private static PLiveness? RecordOf(uint activity) => ExperienceMode.Instance.Infos.GetValueOrDefault(activity);

    private void Fill(ListRow row, TaskVo task)
    {
        row.Object.Name = task.SysTaskVo == null ? $"{task.TaskId}" : $"{(int)task.type}";
        row.Text("txt", task switch
        {
            { sysDailyTaskVo: { } daily } => RecordOf(task.TaskId) is { } record ? $"{daily.name}({record.count}/{daily.number})" : daily.name,
            { IsOffered: true } => TaskUtil.GetTaskTypeDesc(task.type, AddSuffix: true, addDesc: true),
            _ => TaskUtil.GetTaskTypeDesc(task, AddSuffix: true, addDesc: true),
        });
        row.OnClick(() => Select(row.Index, task));
    }

    private void Select(int index, TaskVo? task)
    {
        grid.Selected = index;
        selectTask = task;
        ShowDetails();
    }
}
