namespace com.game.module.Tasks;

/// <summary>Offers what is to be done on the spot of a task. However it closes, the hero does it.</summary>
public sealed partial class TaskSpecialView : WindowView<TaskSpecialView>
{
    private const float TimeToDecide = 3, TimeToAct = 2;

    [Child("anchor/item/background")] private Sprite item;
    [Child("anchor/name")] private Label labTitle;
    [Child("anchor/btn_equip")] private Button btnOk;

    /// <summary>The task that the hero is at work on, until that is reported.</summary>
    [OfPlayer] private static uint underWay;

    private SysSpecialTaskVo specialVo = null!;

    public override string url => "UI/Task/TaskSpecialView.assetbundle";
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    public void OpenView(SysSpecialTaskVo vo)
    {
        if (vo.unikey == underWay) return;
        specialVo = vo;
        OpenView();
    }

    protected override void Init() => btnOk.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        labTitle.Text = specialVo.name;
        btnOk.label!.Text = specialVo.text;
        item.SetItemIcon(specialVo.icon);
        WhileOpen.CountDown(static _ => { }, Deadline.In(TimeToDecide, ClockKind.Real), over: CloseView);
    }

    protected override void HandleBeforeCloseView()
    {
        MountMode.Instance.MountDown();
        AppMap.Instance.me?.Controller?.ACTControler?.SetImmediately(specialVo.action);
        foreach (var tile in specialVo.target)
            EffectMgr.Instance.CreateStorySceneEffect($"{specialVo.effect}", new(TileConstant.ToWorld((int)tile[0]), 0, TileConstant.ToWorld((int)tile[1])));
        var taskId = underWay = specialVo.unikey;
        Timers.After(TimeToAct, () =>
        {
            underWay = 0;
            if (TaskModel.Instance.GetTaskVoById(taskId) is { IsReady: false }) TaskModel.Instance.PlayAction(taskId);
        });
    }
}
