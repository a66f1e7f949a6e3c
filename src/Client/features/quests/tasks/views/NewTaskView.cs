using System.Numerics;

namespace NewTaskOrNpc;

public enum NewTaskType { NPCTask = 1, NPCFUNCTION }

/// <summary>
/// What an NPC says: about a task, or else a greeting with what it has to offer. A task is acted on however the box is left, and after
/// five seconds by itself.
/// </summary>
public sealed partial class NewTaskView : BaseView<NewTaskView>
{
    private const int Patience = 5;
    private const uint LastTaskWithArrow = 100033;

    [Child] private UIWidgetContainer mask;
    [Child("anchor/btn_close")] private Button btn_close;
    [Child("anchor/desc/Label")] private Label taskornpctitle;
    [Child("anchor/bg/title_bg/title")] private Label TaskOrNpcname;
    [Child("anchor/desc")] private Label taskdesc;
    [Child("anchor/stage")] private ModelStage stage;
    [Child("anchor/speaker")] private Label speaker;
    [Child("anchor/task")] private SceneObject task;
    [Child("anchor/task/reward")] private RewardStrip reward;
    [Child("anchor/task/rewardtitle")] private SceneObject rewardtitle;
    [Child("anchor/task/autotips")] private Label autotips;
    [Child("anchor/task/btn_task")] private Button btn_task;
    [Child("anchor/npc")] private SceneObject npc;
    [Child("anchor/guide")] private SceneObject taskGuide;

    private NewTaskType type;
    private TaskVo? vo;

    public override string url => "UI/NewNpcTask/NewTaskView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool IsCloseCantrol => false;

    public SysNpcVo? currentSysNpcVo { get; private set; }
    public NpcFunctionView npcFunctionView { get; } = new();

    public void OpenView(SysNpcVo? currentSysNpcVo)
    {
        this.currentSysNpcVo = currentSysNpcVo;
        type = NewTaskType.NPCFUNCTION;
        OpenView();
    }

    public void OpenView(TaskVo? taskvo)
    {
        if (taskvo == null) return;
        vo = taskvo;
        type = NewTaskType.NPCTask;
        currentSysNpcVo = BaseDataMgr.instance.GetNpcVoById(taskvo.TargetNpcId);
        OpenView();
    }

    public void Npcfunction()
    {
        taskornpctitle.Text = Word("NewTaskView_300");
        TaskOrNpcname.Text = currentSysNpcVo?.name ?? "";
        taskdesc.Text = currentSysNpcVo?.fixspeak ?? "";
        speaker.Text = currentSysNpcVo?.function_name ?? "";
        npcFunctionView.SetData(currentSysNpcVo);
        npcFunctionView.ShowView();
    }

    public void taskview()
    {
        if (vo?.SysTaskVo is not { } row) return;
        taskornpctitle.Text = Word("NewTaskView_200");
        TaskOrNpcname.Text = row.name;
        speaker.Text = currentSysNpcVo?.name ?? "";
        (taskdesc.Text, btn_task.label!.Text) = vo.IsOffered ? (TaskUtil.GetNpcTalkAccept(row), Word("NewTaskView_700"))
            : vo.IsReady ? (TaskUtil.GetNpcTalkComplete(row), Word("NewTaskView_400"))
            : (row.talk_mid, Word("NewTaskView_500"));

        var rewards = vo is { SubType: TaskSubType.npc, IsOffered: false, IsReady: false } ? [] : TaskRewards.Of(vo);
        rewardtitle.SetActive(rewards.Count > 0);
        reward.Show(rewards);
        WhileOpen.CountDown(autotips, Deadline.In(Patience, ClockKind.Game), static left => Word("NewTaskView_100", left), over: GoOn);
    }

    /// <summary>Not while the player is asked something else: then the time begins again.</summary>
    private void GoOn()
    {
        if (Questions.Current != null) taskview();
        else BtnTaskOnClick(null);
    }

    public void BtnTaskOnClick(SceneObject? obj)
    {
        if (type == NewTaskType.NPCTask) Answer(vo!);
        CloseView();
        if (NpcDialogView.Existing is { IsOpened: true } dialog) dialog.CloseView();
    }

    protected override void Init()
    {
        if (NpcDialogView.Existing?.gameObject is { } dialog)
        {
            gameObject!.SetParent(dialog);
            transform!.LocalPosition = Vector3.Zero;
        }
        mask.onClick = btn_close.onClick = btn_task.onClick = btn_task.onSubmit = BtnTaskOnClick;
        npcFunctionView.buildView(npc);
    }

    protected override void HandleAfterOpenView()
    {
        var isTask = type == NewTaskType.NPCTask;
        WhileOpen.Stop(autotips);
        npcFunctionView.Hide();
        task.SetActive(isTask);
        taskGuide.SetActive(isTask && vo is { IsMain: true, TaskId: <= LastTaskWithArrow });
        stage.ShowNpc(currentSysNpcVo);
        ViewManager.openViewList.FindAll(static view => view is ICard).ForEach(ViewManager.AddView); // a card can be answered meanwhile
        if (isTask)
        {
            taskview();
            if (!Input.IsTyping) UIEvents.Selected = btn_task.Object; // for Enter
        }
        else
        {
            TaskModel.Instance.LeaveToPlayer(currentSysNpcVo);
            Npcfunction();
        }
    }

    protected override void HandleBeforeCloseView() => npcFunctionView.Hide();

    private static void Answer(TaskVo task)
    {
        var (tasks, here) = (TaskModel.Instance, NpcDialogModel.Instance.CurrentNpcId);
        task.IsLeftToPlayer = true;
        switch (task)
        {
            case { Statu: TaskStatu.StatuFinished }:
                if (!task.IsMain) tasks.CommitTask(task.TaskId, task.TargetNpcId);
                break;
            case { IsReady: true }:
                tasks.CommitTask(task.TaskId, here);
                break;
            case { IsOffered: true, type: TaskType.SilkRoad }:
                SilkRoadControl.Instance.BeginLoad();
                break;
            case { IsOffered: true }:
                tasks.AccetpTask(task.TaskId, here);
                break;
            case { SubType: TaskSubType.npc or TaskSubType.convoy }:
                tasks.RequestNPCtalk(task.TaskId, task.TargetNpcId);
                break;
            default:
                MessageManager.Show(Word("NpcDialogView.NotFinished"));
                break;
        }
    }
}
