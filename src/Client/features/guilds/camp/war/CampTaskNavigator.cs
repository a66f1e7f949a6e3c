/*
 * Keeps the list of camp tasks in step with the task, role and goods events. Init has to come
 * first, because the rows are looked up under the root it stores; without a root the list is left
 * alone. Most of the traffic is a full rebuild through SetAllTask, while UpdateTaskProgress
 * rewrites a single row through UpdateTaskTextByVo. The row names tie this together: SetAllTask
 * writes the task type as a number, UpdateTaskTextByVo searches for it and OnClickTask parses it
 * back.
 */
namespace com.game.module.Camp;

/// <summary>The list of the camp's tasks in the kitchens' side panel. Its rows are named by the type of their task.</summary>
public sealed partial class CampTaskNavigator : Singleton<CampTaskNavigator>
{
    private const int Timed = 17, FirstMapWithoutTasks = 7, LastMapWithoutTasks = 9;

    private readonly Lifetime listening = new();
    private SceneObject? gameObject;

    /// <summary>
    /// Looked up anew on each use, so a root replaced by Init takes effect at once; callers must
    /// expect null.
    /// </summary>
    private RowList? Rows => gameObject.Exists ? gameObject.Get<RowList>("ScrollView/Grid") : null;

    public static string GetTaskDescribe(TeamDungeonTaskInfoMsg_49_23 task) => TeamTaskNavigator.GetTaskDescribe(task);

    public void Init(SceneObject root)
    {
        gameObject = root;
        RegisterEvent();
    }

    public void OpenView()
    {
        if (!gameObject.Exists) return;
        RegisterEvent();
        SetAllTask(false);
    }

    public void SetActive(bool active)
    {
        if (gameObject.Exists) gameObject.SetActive(active);
    }

    public void RegisterEvent()
    {
        listening.Listen(TaskModel.Instance, Rebuild, TaskModel.UpdateAllTask, TaskModel.UpdateAddTask, TaskModel.UpdateGiveUp);
        listening.Listen(RoleMode.Instance, Rebuild, RoleMode.PLAYER_UPGRADE_INFO);
        listening.Listen(GoodsMode.Instance, Rebuild, GoodsMode.UPDATE_GOODS);
        listening.Listen<TaskVo>(TaskModel.Instance, TaskModel.UpdateTaskProgress, UpdateTaskTextByVo);
    }

    public void RemoveEvent() => listening.End();

    public override void Clear()
    {
        RemoveEvent();
        base.Clear();
    }

    public void SetAllTask(bool resetScrollView)
    {
        if (Rows is not { } rows) return;
        // A task without a SysTaskVo fails this test too, since null equals no number.
        rows.Show(TaskModel.Instance.GetTaskNavigatorList().Where(static task => task.SysTaskVo?.type == (int)TaskType.CampTask), (row, task) =>
        {
            row.Object.Name = $"{(int)task.type}";
            row.Get<UIWidgetContainer>("btn_renwu").onClick = OnClickTask;
            UpdateTaskText(task, row.Object);
        });
        if (resetScrollView) rows.ScrollToStartIfNew();
    }

    /// <summary>
    /// The index counts from 0 and must not be negative; one past the last row gives null.
    /// </summary>
    public SceneObject? GetTaskItemObj(int index) => Rows is { } rows && index < rows.Count ? rows[index].Object : null;

    public void UpdateTaskText(TaskVo? task, SceneObject? row)
    {
        if (task == null || row == null) return;
        var kind = row.Get<Label>("tips/tips")!;
        // Timed side tasks leave their kind label to the clock in TaskNavigator; the others get a
        // fixed text.
        if (task is { IsZhiXian: true, SysTaskVo.subType: Timed }) showZhiXianTime(kind, task, isStop: false);
        else kind.Text = TaskUtil.GetTaskTypeDesc(task, AddSuffix: true, addDesc: false);
        row.Get<Label>("tips")!.Text = task.CanTake ? TaskUtil.GetTaskDescribe(task) : Word("TaskNavigator_200", task.Level);
    }

    public void UpdateTaskTextByVo(TaskVo? task)
    {
        if (task == null || Rows is not { } rows) return;
        // A finished task that completes itself keeps its row as it was, unless it is a ZhiXian or
        // SilkRoad task.
        if (task is { IsReady: true, SysTaskVo.auto_com: true, IsZhiXian: false, type: not TaskType.SilkRoad }) return;
        // Map types 7 to 9 hide the list. Elsewhere it comes back, except while the rules page is
        // open in its place.
        if (MapParser.Instance.MapVo?.type is >= FirstMapWithoutTasks and <= LastMapWithoutTasks) SetActive(false);
        else if (CampDescView.Existing is not { IsOpened: true }) SetActive(true);
        // Only the first row of that type is rewritten; if none matches, nothing more happens.
        if (Enumerable.Range(0, rows.Count).Select(GetTaskItemObj).FirstOrDefault(row => row!.Name == $"{(int)task.type}") is not { } its) return;
        var isOpen = MeVo.instance.Level >= TaskModel.Instance.GetTaskTypeOpenLv(task.type);
        its.SetActive(isOpen);
        if (isOpen) UpdateTaskText(task, its);
    }

    /// <summary>
    /// The clicked object must sit directly under its row, whose name has to be a number or the
    /// parse throws.
    /// </summary>
    public void OnClickTask(SceneObject go) => OnClickTask((TaskType)int.Parse(go.Parent!.Name));

    public void OnClickTask(TaskType type)
    {
        StatisLog.SendNewbieStep(StatisLog.S_10060);
        TaskUtil.DoTask(TaskModel.Instance.GetTaskVoByType(type));
    }

    /// <summary>There is one such clock, whichever list shows it.</summary>
    public void showZhiXianTime(Label? label, TaskVo? vo, bool isStop) => TaskNavigator.Instance.showZhiXianTime(label, vo, isStop);

    private void Rebuild() => SetAllTask(false);
}
