namespace com.game.module.Love;

/// <summary>A couple's tasks. Each partner does each of them; those that both have done count towards rewards.</summary>
public sealed partial class LoveMissionMode : BaseMode<LoveMissionMode>
{
    public const byte UPDATE_TASK = 1, UPDATE_MISSION_REWARD = 2;

    private const int Both = 2;

    /// <summary>A task's type.</summary>
    private const uint VisitHome = 3;

    /// <summary>None until the whole list has come.</summary>
    public List<PLoveTask>? LoveTasks;

    /// <summary>The rewards that were claimed, each known by the count that it needs.</summary>
    public List<byte> propressRewardIds = [];

    public List<SysLoveTaskVo> Tasks => field ??= BaseDataMgr.instance.GetDataListByType<SysLoveTaskVo>();

    public int DoneByBoth => Tasks.Count(IsDone);

    /// <summary>It is done in the cottage, whose door is in the player's zone.</summary>
    public static bool IsAtHome(SysLoveTaskVo task) => task.type == VisitHome;

    public List<ulong> FinishersOf(SysLoveTaskVo task) => LoveTasks?.Find(held => held.id == task.unikey)?.fininshRoles ?? [];

    public bool IsDone(SysLoveTaskVo task) => FinishersOf(task).Count == Both;

    public StatusReward StatusOf(uint needed) =>
        DoneByBoth < needed ? StatusReward.canNotGet : propressRewardIds.Contains((byte)needed) ? StatusReward.hadGet : StatusReward.Get;

    /// <summary>Each is the count needed, an item and its number.</summary>
    public uint[][] GetLoveMissionReward() => BaseDataMgr.instance.GetDataById<SysLoveTaskVo>(1)?.add_reward ?? [];

    public void UpdateTask(LoveLoveTaskMsg_77_11 msg)
    {
        if (!msg.isUpdate) LoveTasks = msg.list;
        else
            foreach (var task in msg.list)
            {
                LoveTasks?.RemoveAll(held => held.id == task.id);
                LoveTasks?.Add(task);
            }
        checkTips();
        DataUpdate(UPDATE_TASK);
    }

    public void UpdatePropressReward(List<byte> list)
    {
        propressRewardIds = list;
        checkTips();
        DataUpdate(UPDATE_MISSION_REWARD);
    }

    public void AddProgressReward(byte id) => UpdatePropressReward([.. propressRewardIds, id]);

    public void checkTips() => ShowTips = Array.Exists(GetLoveMissionReward(), reward => StatusOf(reward[0]) == StatusReward.Get);
}
