namespace com.game.module.Tasks;

// What points the way: the arrow on the tracker, the mark above an NPC, and the clock of a timed branch.
public sealed partial class TaskNavigator
{
    private const string BranchClock = "showZXTime";

    private bool isGuiding;

    /// <summary>What the hero would go on with if the player did not steer him.</summary>
    private TaskVo? offered;
    private TaskNpcEffect? _lastNPCEffect;
    private Label? txtZhiXian;
    private int remainTime;

    private static bool IsNewcomer => MeVo.instance.Level <= TaskModel.showMainViewGuideTaskLv;

    /// <summary>A newcomer is pointed to the main task, anybody else to the first row of the list.</summary>
    public void ShowGuide(bool value)
    {
        if (nodes is not { } shown) return;
        isGuiding = value;
        shown.Scroll.Enabled = !(value && IsNewcomer);
        if (value) shown.List.ScrollToStartIfNew();
        UpdateArrow();
        shown.Main.Glows = value && IsNewcomer;
        PointAtFirstRow(shown);
    }

    /// <summary>The arrow rests while the hero is on his way, in a talk or at work, and where it would cover him.</summary>
    public void UpdateArrow()
    {
        if (MeControler.IsPressedMoveButton || offered is { TaskId: var task } && BattleMode.Instance.IsLedBy(task)) offered = null;
        if (nodes is not { Guide: var arrow }) return;
        arrow.SetActive((isGuiding || offered != null) && !AutoRoad.isRoading && !ViewManager.hasOpen
            && AppMap.HeroAi is not { isHalfAi: true } && !CollectMode.Instance.IsCollecting() && AppMap.Instance.me?.IsBehind(arrow) != true);
    }

    /// <summary>The arrow tells who plays by hand where to click, so that the hero goes on by himself.</summary>
    public void Offer(TaskVo task)
    {
        var isAnother = offered != task;
        offered = task;
        if (nodes is not { } shown) return;
        if (isAnother && OfferedRow(shown) is { } row) shown.List.ScrollTo(row.Index);
        PointAtFirstRow(shown);
    }

    private TrackerRow? OfferedRow(Nodes shown) => offered is { IsMain: false, type: var type } ? shown.Rows.FirstOrDefault(row => row.Task?.type == type) : null;

    /// <summary>Marks the NPC who offers the main task, or waits to take it back.</summary>
    public void UpdateNpcTaskEffect()
    {
        if (_lastNPCEffect.Exists) _lastNPCEffect.EffectId = 0;
        _lastNPCEffect = null;
        if (Tasks.CurrentMainTaskVo is { IsOffered: true } or { IsReady: true })
            SetNpcTaskEffect(AppMap.Instance.GetNpcDisplay(TaskUtil.TraceOf(Tasks.CurrentMainTaskVo).Target));
    }

    /// <summary>Marks an NPC that has come into sight, if the main task leads to it.</summary>
    public void SetNpcTaskEffect(BaseDisplay? display)
    {
        if (Tasks.CurrentMainTaskVo is not { } main || display is not { GoBase.IsDestroyed: false, Vo: { } npc }) return;
        if (TaskUtil.TraceOf(main) is not { Kind: TaskAction.Npc } trace || trace.Map != MapParser.Instance.MapId || trace.Target != npc.Id) return;
        _lastNPCEffect = display.GoBase.GetOrAdd<TaskNpcEffect>();
        _lastNPCEffect.Display = display;
        _lastNPCEffect.EffectId = main.TaskIcon;
    }

    public void showZhiXianTime(Label? txtTaskType, TaskVo? vo, bool isStop)
    {
        Timers.Cancel(BranchClock);
        txtZhiXian = txtTaskType;
        remainTime = isStop ? 0 : (int)(vo?.RemainTime ?? 0);
        if (remainTime > 1) showZXTime();
        else if (!isStop) txtTaskType?.Text = Word("TaskNavigator_1400");
    }

    private void showZXTime()
    {
        if (--remainTime <= 0 || !txtZhiXian.Exists) return;
        txtZhiXian.Text = $"{Word("TaskNavigator_1500")}({TimeUtil.GetTimeHhmmss(remainTime)})";
        Timers.Named(BranchClock, 1, showZXTime);
    }

    [At(FirstScene.TaskGuide)]
    private void HideGuide() => ShowGuide(false);

    /// <summary>The first row also glows while the main line waits for a level: it is the way to gain it.</summary>
    private void PointAtFirstRow(Nodes shown)
    {
        var isHeldUp = Tasks.CurrentMainTaskVo is { CanTake: false } && MeVo.instance.Level <= LastLevelWithHints;
        foreach (var row in shown.Rows) row.Glows = row.HasReward || row.Index == 0 && (isHeldUp || isGuiding && !IsNewcomer);
        var y = OfferedRow(shown) is { } its ? shown.Root.Transform.InversePoint(its.Transform.Position).Y
            : shown.Main.Transform.LocalPosition.Y - (offered?.IsMain ?? IsNewcomer ? 0 : RowHeight);
        shown.Guide.Transform.LocalPosition = shown.Guide.Transform.LocalPosition with { Y = y };
    }
}
