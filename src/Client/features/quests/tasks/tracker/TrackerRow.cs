namespace com.game.module.Tasks;

/// <summary>One row of the tracker: a task, a daily activity, or the round of the day. Guides find it by the name that it takes.</summary>
[InTemplate(MainView.Template, "left/task/panel/task/main")]
public sealed partial class TrackerRow : ListRow
{
    /// <summary>A branch against the clock; the sub types have no name for it.</summary>
    private const int Timed = 17;

    private const int CompleteOnesFirst = 100;

    private static readonly ButtonEffect.Look Glow = new("30076", Name: "30076");

    [Child] private UIWidgetContainer btn_renwu;
    [Child("tips/tips")] private Label title;
    [Child("tips")] private Label objective;
    [Child] private Button fly;
    [Child] private Button quickly_finish;

    public TaskVo? Task { get; private set; }

    /// <summary>A click fetches a reward.</summary>
    public bool HasReward { get; private set; }

    public bool Glows { set => btn_renwu.Object.GetOrAdd<ButtonEffect>().Set(value, Glow); }

    private static TaskNavigator Tracker => TaskNavigator.Instance;
    private static ExperienceMode Activities => ExperienceMode.Instance;

    public void Fill(TaskVo task)
    {
        Task = task;
        HasReward = false;
        btn_renwu.onClick = _ => Tracker.OnClickTask(task);
        fly.SetActive(false);
        quickly_finish.SetActive(false);
        if (task.TaskId == TaskModel.SpecialTaskId) ShowRoundOfTheDay();
        else if (task.SysTaskVo == null) ShowActivity(task);
        else ShowTask(task);
    }

    protected override void Init()
    {
        fly.onClick = _ => Tracker.OnFlyToTask(Task!);
        quickly_finish.onClick = _ => Tracker.OnQuicklyFinishClick(Task!);
    }

    private void ShowTask(TaskVo task)
    {
        Object.Name = $"{(int)task.type}";
        quickly_finish.SetActive(task is { IsOfALine: false, IsOffered: false, SysDailyTask.finish: true });
        if (task is { IsZhiXian: true, SysTaskVo.subType: Timed }) Tracker.showZhiXianTime(title, task, isStop: false);
        else
        {
            title.Text = TaskUtil.GetTaskTypeDesc(task, AddSuffix: true, addDesc: true);
            fly.SetActive(task.CanTake && TaskUtil.TraceOf(task).Kind is TaskAction.Npc or TaskAction.MONSTER or TaskAction.Collect);
        }
        objective.Text = TaskUtil.GetTaskDescribe(task);
        if (task.TaskId == TaskModel.EndOfTheLine) objective.Text = Word("TaskNavigator.Told");
        else if (!task.CanTake) objective.Text = task.IsMain ? Word("TaskNavigator_200") : Word("TaskNavigator_200", task.Level);
    }

    private void ShowActivity(TaskVo entry)
    {
        var (id, row) = (entry.TaskId, entry.sysDailyTaskVo!);
        Object.Name = id == TaskModel.SnacksId ? "xiaolingshidazuozhan" : $"{id}";
        if (id == TaskModel.SnacksId) btn_renwu.onClick = static _ => UIGuideConst.openByUIGuideID2((int)TaskModel.SnacksId);
        (title.Text, objective.Text) = id == TaskModel.ExperienceInSiteId && !Activities.Infos.ContainsKey(id)
            ? (row.name, Word("LevelingPlace_200") + TimeUtil.GetTimeHhmmss((int)(LevelingPlaceMode.Instance.Levelmsg?.time ?? 0)))
            : ($"{row.name}({CountOf(id)}/{row.number})", row.desc);
    }

    private void ShowRoundOfTheDay()
    {
        Object.Name = "meiribiwan";
        title.Text = Word("TaskNavigator_1200");
        var activity = Activities.TaskDailyActivityVo = ReturnVo([.. BaseDataMgr.instance.GetDataListByType<SysDailyActivityVo>()
            .Where(static row => row.each != 0 && row.level <= MeVo.instance.Level).OrderBy(static row => row.order - (IsOver(row) ? CompleteOnesFirst : 0))]);
        HasReward = activity != null && IsOver(activity);
        if (HasReward) btn_renwu.onClick = _ => ExperienceControl.Instance.Send_53_6((uint)activity!.id);
        objective.Text = activity == null ? Word("TaskNavigator_1300")
            : HasReward ? $"[FFFFFF]{activity.name}({activity.limit}/{activity.limit})[00ff00]{Word("TaskNavigator_1800")}"
            : $"[FFFFFF]{activity.name}({CountOf((uint)activity.id)}/{activity.limit})";
    }

    /// <summary>An activity whose reward waits, or else the first that is not done.</summary>
    private static SysDailyActivityVo? ReturnVo(List<SysDailyActivityVo> list) =>
        list.Find(static row => IsOver(row) && Activities.Infos.GetValueOrDefault((uint)row.id) is { isReward: 0 }) ?? list.Find(static row => !IsOver(row));

    private static bool IsOver(SysDailyActivityVo activity) => ExperienceMode.CheckIsOver((uint)activity.id);

    private static int CountOf(uint activity) => Activities.Infos.GetValueOrDefault(activity)?.count ?? 0;
}
