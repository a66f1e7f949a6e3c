namespace com.game.module.main;

// While the hero walks by itself, the player is offered to fly there instead.
public sealed partial class MainBottomView
{
    private const uint FlyShoe = 100240, NoFlyingThere = 60010;
    private const int SecondsUntilFlight = 3;

    [Child("container/autoRoad")] private SceneObject autoRoad;
    [Child("container/autoRoad/fly")] private Button btnFly;
    [Child("container/autoRoad/fly/fly")] private Sprite flyIcon;
    [Child("container/autoRoad/autoFly")] private SceneObject autoFly;
    [Child("container/autoRoad/autoFly/Label")] private Label lab_autoFly;

    /// <summary>The goal of the last walk, in case it goes on in the next map.</summary>
    private FlyData? _OldFlyData;

    /// <summary>The task of that walk, also on a further map, where the offer does not name it.</summary>
    private TaskVo? walksFor;

    /// <summary>Where the hero is walking to.</summary>
    public FlyData? flyData { get; private set; }

    public void ShowAutoRoad(uint mapId, ushort x, ushort y, bool needRandom, TaskVo? taskVo) => Offer(new(mapId, x, y, needRandom, taskVo));

    /// <summary>The same for a walk to a person.</summary>
    public void ShowAutoRoadTo(uint npc, uint mapId, ushort x, ushort y) => Offer(new(mapId, x, y, needRandom: true, task: null) { Npc = npc });

    public void ShowAutoRoadUseOld(uint mapId)
    {
        if (_OldFlyData is not { } old || old.mapId != mapId) return;
        var task = walksFor;
        ShowAutoRoad(old.mapId, old.x, old.y, old.needRandom, null);
        walksFor = task;
        _OldFlyData = null;
    }

    /// <summary>Counts down to a flight that begins by itself.</summary>
    public void ShowAutoFly()
    {
        if (gameObject == null) return;
        autoFly.SetActive(true);
        WhileOpen.CountDown(lab_autoFly, Deadline.In(SecondsUntilFlight, ClockKind.Game), static left => Word("MainBottomView_300", left), HideAutoFly);
    }

    public void HideAutoRole()
    {
        _OldFlyData = flyData ?? _OldFlyData; // it may be hidden already
        flyData = null;
        autoRoad?.SetActive(false);
        HideAutoFly();
    }

    public void OnFly(SceneObject? go)
    {
        if (flyData is not { } goal || MapMode.IsChangingScene) return;
        if (MapControl.Existing is { IsFlightDue: true } free)
        {
            Lifetimes.Map.After(0, free.taskFly); // at once, and for nothing as well
            return;
        }
        if (goal.mapId != MeVo.instance.mapId && FliesFree(goal.task, MeVo.instance.Level))
            MapControl.Instance.FlyToMap2(goal.mapId, goal.x, goal.y, goal.needRandom, false);
        else if (goal.Npc != 0) MapControl.Instance.FlyToNpc(goal.Npc, goal.mapId, goal.x, goal.y);
        else MapControl.Instance.FlyToMap(goal.mapId, goal.x, goal.y, goal.needRandom);
        if (walksFor != null) TaskNavigator.Instance.flyType = (int)walksFor.type; // as by the shoe beside it
    }

    /// <summary>The middle of the main line, and the first rounds of experience tasks, need no shoe.</summary>
    public static bool FliesFree(TaskVo? task, int level) =>
        task is { TaskId: > 100034 and < 100075 } && level is >= 26 and <= 60
        || level is >= 40 and <= 60 && task?.SysTaskVo?.type == (int)TaskType.Exp;

    protected override void HandleBeforeCloseView() => HideAutoFly();

    private void Offer(FlyData goal)
    {
        if (gameObject == null) return;
        flyData = goal;
        walksFor = goal.task;
        autoRoad.SetActive(true);
        btnFly.SetActive(goal.mapId != NoFlyingThere);
    }

    private void InitAutoRoad()
    {
        btnFly.onClick = OnFly;
        flyIcon.SetItemIcon(BaseDataMgr.instance.getGoodsVo(FlyShoe)!.icon);
    }

    public void HideAutoFly() => autoFly?.SetActive(false);
}
