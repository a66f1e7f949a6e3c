using System.Numerics;
using com.game.module.Map;

namespace com.game.module.Npc;

/// <summary>Whom the player talks to, and about which task.</summary>
public sealed partial class NpcDialogModel : BaseMode<NpcDialogModel>
{
    public uint CurrentNpcId { get; set; }
    public TaskVo? CurrentTaskVo { get; set; }
}

/// <summary>The frame of a talk with an NPC. It chooses the subject; <see cref="NewTaskView"/> shows it.</summary>
public sealed partial class NpcDialogView : BaseView<NpcDialogView>
{
    /// <summary>The guide that no NPC may interrupt.</summary>
    private const int UndisturbedGuide = 17;

    public override string url => "UI/NpcDialog/NpcDialogView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool IsCloseCantrol => false;
    public override ViewTraits traits => ViewTraits.AlwaysInTheWay | ViewTraits.StaysWhenCovered | ViewTraits.NotShownAgain | ViewTraits.LeavesKeys;

    /// <summary>The actor, when the server has sent it.</summary>
    public uint ServerNpcId { get; set; }

    /// <summary>Where the NPC stands at which the camera looks, and the NPC; zero while it follows the player. Scripts set them.</summary>
    public Vector3 npcDisPlay { get; set; }
    public Transform? npcDisPlayTf { get; set; }

    public NpcFunctionView npcFunctionView => NewTaskView.Instance.npcFunctionView;

    public override void OpenView()
    {
        if (!GuideModel.Instance.IsShowGuide || GuideScriptManager.Instance.curGuideType != UndisturbedGuide) base.OpenView();
    }

    /// <summary>The task that has led the hero here comes first, then one under way, then one on offer, then the NPC's own business.</summary>
    public void ShowRightInfo()
    {
        var (talk, tasks) = (NpcDialogModel.Instance, TaskModel.Instance);
        var task = tasks.GetDoingTaskList().Concat(tasks.GetCanTakeTaskList()).OrderBy(static task => task.TaskId != TaskUtil.m_CurrTask?.TaskId)
            .FirstOrDefault(task => task.TargetNpcId == talk.CurrentNpcId && task.CanTake);
        if (task != null) NewTaskView.Instance.OpenView(talk.CurrentTaskVo = task);
        else NewTaskView.Instance.OpenView(BaseDataMgr.instance.GetNpcVoById(talk.CurrentNpcId));
    }

    /// <summary>Whoever was looked for on the large map is found.</summary>
    protected override void HandleAfterOpenView()
    {
        if (MapView.Existing is { IsOpened: true } map) map.CloseView();
        ShowRightInfo();
    }

    protected override void HandleBeforeCloseView()
    {
        npcDisPlay = Vector3.Zero;
        if (NewTaskView.Existing is { IsOpened: true } box) box.CloseView();
    }
}
