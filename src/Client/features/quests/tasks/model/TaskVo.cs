using System.Numerics;

namespace com.game.module.Tasks;

/// <summary>A task as the player has it. The tracker's daily and special entries are such records too, without a design row.</summary>
public partial class TaskVo : IIdentified
{
    private const int OfferMark = 20024, HandInMark = 20022;

    /// <summary>All records share it: only the one that was timed last counts down.</summary>
    private static Timer? countdown;

    public uint TaskId;
    ulong IIdentified.Id => TaskId;

    public TaskStatu Statu;

    /// <summary>The goal is met. A main task stays accepted then; any other is finished.</summary>
    public bool CanCommit;

    /// <summary>The steps that are done, of a task with several.</summary>
    public uint NpcTalkNum;

    public uint Num, Sum = 1;

    /// <summary>What is to be gathered; known once the task has been described.</summary>
    public int ItemId;

    /// <summary>The way to the NPC that the server has placed for this task.</summary>
    public string? npcTrace;

    public uint star;

    /// <summary>How often the stars may still be drawn anew for nothing.</summary>
    public int times;

    public uint order;
    private uint _remainTime;
    private (TaskStatu, bool, uint, uint)? leftAt;

    public SysTask? SysTaskVo => BaseDataMgr.instance.GetSysTaskVo(TaskId);
    public TaskType type => (TaskType)(SysTaskVo?.type ?? 0);
    public TaskSubType SubType => (TaskSubType)(SysTaskVo?.subType ?? 0);

    /// <summary>The row of the loop that this task is a round of.</summary>
    public SysDailyTaskVo? SysDailyTask => SysTaskVo == null ? null : TaskModel.DailyRow((uint)type);

    /// <summary>The row of a daily entry.</summary>
    public SysDailyTaskVo? sysDailyTaskVo => TaskModel.DailyRow(TaskId);

    public PTaskCount? taskCountInfo => TaskModel.Instance.TaskLoopInfo.Find(count => count.type == (int)type);

    public bool IsMain => type == TaskType.Main;
    public bool IsZhiXian => CheckIsZhiXian(type);

    /// <summary>Part of a story, main or branch, and not of a loop.</summary>
    public bool IsOfALine => IsMain || IsZhiXian;

    public bool IsOffered => Statu == TaskStatu.StatuUnAccept;
    public bool IsReady => Statu == TaskStatu.StatuFinished || Statu == TaskStatu.StatuAccepted && CanCommit;

    /// <summary>The level from which it is offered.</summary>
    public int Level => SysTaskVo == null ? 0 : IsMain ? OwnLevel : TaskModel.Instance.GetTaskTypeOpenLv(type);

    /// <summary>The level that its own row asks for.</summary>
    public int OwnLevel => StringUtils.GetStringToInt(SysTaskVo?.level) is [var first, ..] ? first : 1;

    public bool CanTake => (type != TaskType.Guild || MeVo.instance.guildId != 0) && MeVo.instance.Level >= Level;

    /// <summary>Setting it starts the countdown, with its first second at once.</summary>
    public uint RemainTime
    {
        get => _remainTime;
        set
        {
            _remainTime = value;
            if (value != 0) Tick();
        }
    }

    /// <summary>The present step has opened what it leads to. Whatever the player makes of that, the hero does not open it again by himself.</summary>
    public bool IsLeftToPlayer
    {
        get => leftAt == (Statu, CanCommit, NpcTalkNum, Num);
        set => leftAt = value ? (Statu, CanCommit, NpcTalkNum, Num) : null;
    }

    public uint TargetNpcId => SysTaskVo is not { } row ? 0 : ParseNpcId(Statu switch
    {
        TaskStatu.StatuUnAccept => row.trace_accept,
        _ when IsReady => row.trace_com,
        TaskStatu.StatuAccepted => !IsMain && SubType == TaskSubType.npc ? TaskTrace.Step(row.trace_uncom, NpcTalkNum) : row.trace_uncom,
        _ => "",
    }, 2);

    /// <summary>The effect above the head of its NPC.</summary>
    public int TaskIcon => Statu switch
    {
        TaskStatu.StatuUnAccept when IsTalk(SysTaskVo?.trace_accept) => OfferMark,
        TaskStatu.StatuAccepted or TaskStatu.StatuFinished when IsTalk(SysTaskVo?.trace_com) => HandInMark,
        _ => 0,
    };

    public List<uint> RelatedNpcList =>
        SysTaskVo is { } row ? [.. new[] { row.trace_accept, row.trace_uncom, row.trace_com }.Where(IsTalk).Select(trace => ParseNpcId(trace, 2))] : [];

    public static bool CheckIsZhiXian(TaskType type) => type is >= TaskType.ZhiXian and <= TaskType.RebornMask and not TaskType.CampTask;

    public uint ParseNpcId(string? trace, int index) => new TaskTrace(TaskTrace.Step(trace, 0)) switch
    {
        { Kind: TaskAction.Npc or TaskAction.TzNpc } talk => talk[index],
        { Kind: TaskAction.Protect } escort => escort[index + 1],
        _ => 0,
    };

    /// <summary>Takes over the server's counts, if it sent any.</summary>
    public void Track(List<PTaskTrack> track)
    {
        if (track is [var first, ..])
        {
            Num = first.n;
            Sum = first.sum;
            NpcTalkNum = TaskModel.Instance.GetCurrentPlanId(track);
        }
    }

    private static bool IsTalk(string? trace) => new TaskTrace(trace).Kind == TaskAction.Npc;

    private void Tick()
    {
        if (_remainTime == 0) return;
        _remainTime--;
        Timers.Replace(ref countdown, 1, Tick);
    }
}

/// <summary>Whom the hero is to hunt for a task, and at which tile.</summary>
public sealed record TaskMonsterVo(uint TaskId, uint monsterId, Vector3 monsterPos);
