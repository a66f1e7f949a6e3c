using System.Numerics;

namespace com.game.module.Tasks;

/// <summary>The tracker on the main screen: the main task, the way up the tower, and a list of whatever else there is to do.</summary>
public sealed partial class TaskNavigator : Singleton<TaskNavigator>
{
    private const int RowsInView = 3, LastLevelWithHints = 70;
    private const float BetweenFlights = 2, TimeForTheReward = 0.3f;

    /// <summary>The type of the task whose fly shoe was pressed; it goes on after the landing.</summary>
    public int flyType;

    private readonly Lifetime listening = new();
    private Nodes? bound;
    private double _btnClickLastTime = double.MinValue;

    public SceneObject? gameObject => nodes?.Root;

    /// <summary>As they were last shown.</summary>
    public List<TaskVo> taskVOList { get; private set; } = [];

    private Nodes? nodes => bound is { Root.IsDestroyed: false } ? bound : null;

    private static TaskModel Tasks => TaskModel.Instance;

    public void Init(SceneObject obj)
    {
        bound = new(obj);
        ShowGuide(false);
        RegisterEvent();
        Tasks.GetTaskInfo();
    }

    public void OpenView()
    {
        if (nodes == null) return;
        RegisterEvent();
        UpdataTask();
    }

    /// <summary>The tracker and the team share their place.</summary>
    public void SetActive(bool isActive)
    {
        var isShown = isActive && MainLeftView.Existing?.TogTask is { Value: true };
        gameObject?.SetActive(isShown);
        MainTeam.Existing?.gameObject?.SetActive(!isShown);
    }

    public override void Clear()
    {
        listening.End();
        showZhiXianTime(null, null, isStop: true);
        base.Clear();
    }

    public void UpdataTask() => SetAllTask(false);

    public void UdpateAllText() => SetAllTask(false);

    public void SetAllTask(bool resetScrollView)
    {
        Tasks.HaveExeTask = false;
        if (nodes is not { } shown) return;
        var hasMoved = UpdateTower(shown);
        showZhiXianTime(null, null, isStop: true);
        taskVOList = TaskUtil.Sorted(Tasks.GetTaskNavigatorList());
        Tasks.HaveExeTask = taskVOList.Exists(static task => task.type == TaskType.Exp);

        var main = taskVOList.Find(static task => task.IsMain);
        shown.Main.Object.SetActive(main != null);
        if (main != null) shown.Main.Fill(Tasks.MainTask = main);

        // The day's gold waits until the day's experience has been fetched.
        var waiting = taskVOList.Contains(Tasks.ExpVo!) ? Tasks.GoldVo : null;
        shown.List.Show(taskVOList.Where(task => task != main && task != waiting), static (TrackerRow row, TaskVo task) => row.Fill(task));
        PointAtFirstRow(shown);
        if (hasMoved) shown.Scroll.ResetPosition();
        else if (resetScrollView || taskVOList.Count <= RowsInView) shown.List.ScrollToStartIfNew();
    }

    public void UpdateTaskTextByType(TaskType type) => UpdateTaskTextByVo(Tasks.GetTaskVoByType(type));

    public void updateGuildText(TaskVo? task) => UpdateTaskTextByVo(task);

    public void updateMainTaskText(TaskVo? task) => UpdateTaskTextByVo(task);

    public void UpdateTaskTextByVo(TaskVo? task)
    {
        if (task == null || nodes is not { } shown) return;
        SetActive(MapParser.Instance.MapVo?.type is not (QuizMap or WeddingMap));
        if ((task.IsMain ? shown.Main : shown.Rows.FirstOrDefault(row => row.Task?.type == task.type)) is not { } its) return;
        var isOpen = MeVo.instance.Level >= Tasks.GetTaskTypeOpenLv(task.type);
        its.Object.SetActive(isOpen);
        if (isOpen) its.Fill(task);
    }

    /// <param name="go">A button of a row that is named by its task's type.</param>
    public void OnClickTask(SceneObject go) => OnClickTask((TaskType)int.Parse(go.Parent!.Name));

    public void OnClickTask(TaskType type)
    {
        StatisLog.SendNewbieStep(StatisLog.S_10060);
        OnClickTask(Tasks.GetTaskVoByType(type));
    }

    /// <summary>The hero goes on with the main task by himself.</summary>
    public void FollowMainTask()
    {
        StatisLog.SendNewbieStep(StatisLog.S_10060);
        ShowGuide(false);
        TaskUtil.GoOn(Tasks.GetTaskVoByType(TaskType.Main));
    }

    /// <summary>The next main task comes by itself with the level; until then a click tells how to gain it.</summary>
    public void OnClickTask(TaskVo? vo)
    {
        ShowGuide(false);
        if (vo is not { IsMain: true, IsOffered: true }) TaskUtil.ChooseTask(vo);
        else if (MeVo.instance.Level < vo.OwnLevel) NeedLevelUpPanel.Instance.ShowPanel(vo.OwnLevel);
    }

    public void OnFlyToTask(TaskVo vo)
    {
        if (Clock.Time - _btnClickLastTime < BetweenFlights || TaskUtil.FlightOf(vo) is not { } goal) return;
        ShowGuide(false);
        AutoRoad.LeaveFor(goal.Map, () =>
        {
            _btnClickLastTime = Clock.Time;
            TaskUtil.OnFlyToTask(vo);
            flyType = (int)vo.type; // until any other flight is asked for
        });
    }

    public void InitIcon(ItemContainer ic, SysDailyActivityVo vo)
    {
        var frame = UIUtils.getItemFrameNameByColor(vo.color);
        ic.initContainer().spriteIcon.SetItemIcon(vo.icon);
        ic.spriteEffectBackground.Atlas = ic.spriteColorBorder.Atlas;
        ic.spriteColorBorder.SpriteName = frame;
        ic.spriteEffectBackground.SpriteName = frame + "1";
    }

    [At(MainPart.Tracker)]
    private static void TakeNode() => Instance.Init(MainParts.NodeOf(MainPart.Tracker));

    [At(LevelGained.MainTask)]
    private void ShowMainTask() => updateMainTaskText(Tasks.CurrentMainTaskVo);

    [At(Landed.TaskGoesOn)]
    private void GoOnAfterFlight()
    {
        if (flyType != 0) OnClickTask((TaskType)flyType);
        flyType = 0;
    }

    private void RegisterEvent()
    {
        listening.Listen(Tasks, UpdataTask, TaskModel.UpdateAllTask, TaskModel.UpdateAddTask, TaskModel.UpdateGiveUp);
        listening.Listen<TaskVo>(Tasks, TaskModel.UpdateTaskProgress, UpdateTaskTextByVo);
        listening.Listen(RoleMode.Instance, UpdataTask, RoleMode.PLAYER_UPGRADE_INFO);
        listening.Listen(ExperienceMode.Instance, UpdataTask, ExperienceMode.UPDATE_LIVENESS, ExperienceMode.UPDATE_ERROR);
        listening.Listen(ExperienceMode.Instance, () => listening.After(TimeForTheReward, UpdataTask), ExperienceMode.UPDATE_DAILYREWARD);
        listening.Listen(ClimbTowerMode.Instance, UpdataTask, ClimbTowerMode.UPDATE_RESET_TIMES);
    }

    private const int QuizMap = 7, WeddingMap = 8;

    private sealed class Nodes
    {
        public readonly SceneObject Root, Tower, Guide;
        public readonly TrackerRow Main;
        public readonly RowList List;
        public readonly ScrollView Scroll;

        /// <summary>Where the template has put what makes way for the tower's row.</summary>
        public readonly Vector3 MainPlace;
        public readonly (Vector2 Center, Vector2 Size) Window;

        public Nodes(SceneObject root)
        {
            Root = root;
            Tower = root.Find("tower")!;
            Guide = root.Find("guide")!;
            List = root.Get<RowList>("ScrollView/Grid")!;
            Scroll = root.Get<ScrollView>("ScrollView")!;
            Main = root.Find("main")!.Add<TrackerRow>();
            Main.Use(0);
            Main.Object.SetActive(false);
            MainPlace = Main.Transform.LocalPosition;
            Window = (Scroll.Panel!.ClipCenter, Scroll.Panel.ClipSize);
        }

        public IEnumerable<TrackerRow> Rows => Enumerable.Range(0, List.Count).Select(index => (TrackerRow)List[index]);
    }
}
