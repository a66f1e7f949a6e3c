/*
 * Holds the fields of the task messages that are read and declares the functions that write the
 * task requests. TaskInfoMsg_6_1 brings the tasks in progress as full records; accept, give up,
 * commit and track messages then name one task by taskId, so a handler has to find that record and
 * change it. Several requests also take an npcId next to the taskId. Both are uint, so swapping
 * them compiles.
 */
namespace Proto;

// Module 6: tasks

public partial class TaskInfoMsg_6_1 : BaseProto
{
    public ushort code;
    public uint nextId;
    /// <summary>
    /// Full records. Later track messages bring only state and track, so the other fields of a
    /// record must be kept when one is applied.
    /// </summary>
    public List<PTaskDoing> taskDoing;
    public List<uint> visible;
}

public partial class TaskAcceptMsg_6_2 : BaseProto
{
    public ushort code;
    public uint taskId;
    public byte state;
    /// <summary>
    /// Together with state, remainTime and star this covers a PTaskDoing except for its track,
    /// which TaskTrackInfoMsg_6_5 carries.
    /// </summary>
    public List<PTaskNpc> npcInfo;
    public uint remainTime;
    public byte star;
}

public partial class TaskGiveUpMsg_6_3 : BaseProto { public ushort code; public uint taskId; }

public partial class TaskCommitMsg_6_4 : BaseProto
{
    public ushort code;
    /// <summary>
    /// taskId is the task handed in and nextId a different one, so remove by the first and never by
    /// the second.
    /// </summary>
    public uint taskId, nextId;
    /// <summary>
    /// Same kind of list as in TaskInfoMsg_6_1 and TaskVisibleMsg_6_6, so one routine can take all
    /// three.
    /// </summary>
    public List<uint> visible;
    public List<PGoodsSimple> reward;
}

public partial class TaskTrackInfoMsg_6_5 : BaseProto { public uint taskId; public byte state; public List<PTaskTrack> track; }
public partial class TaskVisibleMsg_6_6 : BaseProto { public List<uint> visible; }
public partial class TaskLastMainIdMsg_6_7 : BaseProto { public uint taskId; }

public partial class TaskFinishMsg_6_8 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Both repeat arguments of write_6_8, in the same order; as both are bytes, a swap would go
    /// unnoticed.
    /// </summary>
    public byte taskType, type;
    public List<PGoodsSimple> reward;
}

public partial class TaskTaskCountMsg_6_9 : BaseProto { public List<PTaskCount> list; }
public partial class TaskNpcTalkMsg_6_10 : BaseProto { public ushort code; }

public partial class TaskLoopInfoMsg_6_11 : BaseProto
{
    public ushort code;
    public byte type;
    public uint taskId;
    public ushort ratio;
}

public partial class TaskUpdateCountMsg_6_12 : BaseProto { public byte state, type; public ushort count; }
public partial class TaskRandomRatioMsg_6_13 : BaseProto { public ushort code; public byte type; }

public partial class TaskRecruitMsg_6_14 : BaseProto
{
    public ushort code;
    /// <summary>
    /// PRecruit entries hold only an id and a color, so any other detail must be looked up by id.
    /// </summary>
    public List<PRecruit> tasklist;
    public ushort count;
    public uint time;
}

public partial class TaskRecruitRefreshMsg_6_15 : BaseProto { public ushort code; public List<PRecruit> tasklist; }
public partial class TaskRecruitPushMsg_6_16 : BaseProto { public ushort code, count; public List<PRecruit> tasklist; }

public partial class TaskRecruitListPushMsg_6_17 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Has time but no count, whereas TaskRecruitPushMsg_6_16 has count but no time; leave the
    /// missing value as it was.
    /// </summary>
    public List<PRecruit> tasklist;
    public uint time;
}

public partial class TaskDrawRewardMsg_6_20 : BaseProto { public byte type; public List<PGoodsSimple> list; }
public partial class TaskGetDrawRewardMsg_6_21 : BaseProto { public ushort code; }
public partial class TaskEnterTaskDungeonMsg_6_22 : BaseProto { public ushort code; }

public partial class TaskTaskDungeonForHelpMsg_6_23 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Names another player and carries enough of the profile to show the call without a lookup.
    /// write_6_22 takes this roleId and the taskId below to join.
    /// </summary>
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// npcId has no place in write_6_22; only taskId goes back.
    /// </summary>
    public uint taskId, npcId;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class TaskRefreshStarMsg_6_24 : BaseProto { public ushort code; public uint taskId, star; }
public partial class TaskFreeRefreshTimesMsg_6_25 : BaseProto { public List<PKeyValue> times; }
public partial class TaskPlayActionMsg_6_26 : BaseProto { public ushort code; }
public partial class TaskElixirInfoMsg_6_27 : BaseProto { public bool isUpdate; public List<uint> list; }
public partial class TaskChapterMsg_6_28 : BaseProto { public List<uint> rewardList; }
public partial class TaskGetChapterRewardMsg_6_29 : BaseProto { public ushort code; public uint id; }
public partial class TaskFunctionTrailerMsg_6_30 : BaseProto { public List<byte> list; }
public partial class TaskFunctionTrailerRewardMsg_6_31 : BaseProto { public ushort code; public byte id; }

public static partial class Module_6
{
    public static partial ProtoStream write_6_1();
    public static partial ProtoStream write_6_2(uint taskId, uint npcId);
    public static partial ProtoStream write_6_3(uint taskId);
    public static partial ProtoStream write_6_4(uint taskId, uint npcId);
    public static partial ProtoStream write_6_6();
    public static partial ProtoStream write_6_7();
    public static partial ProtoStream write_6_8(byte taskType, byte type);
    public static partial ProtoStream write_6_9();
    public static partial ProtoStream write_6_10(uint taskId, uint npcId);
    /// <summary>
    /// type is a ushort here but a byte in the reply, so a value above 255 could be sent and not be
    /// returned.
    /// </summary>
    public static partial ProtoStream write_6_11(ushort type);
    /// <summary>
    /// Same difference in width as write_6_11: keep type within 0 to 255 so that it can be matched
    /// with the reply.
    /// </summary>
    public static partial ProtoStream write_6_13(ushort type);
    public static partial ProtoStream write_6_14();
    public static partial ProtoStream write_6_15();
    public static partial ProtoStream write_6_20();
    public static partial ProtoStream write_6_21(byte type, byte n);
    public static partial ProtoStream write_6_22(ulong roleId, uint taskId);
    /// <summary>
    /// Sends only the task, although the message read under this number also describes a role.
    /// </summary>
    public static partial ProtoStream write_6_23(uint taskId);
    /// <summary>
    /// The reply's star is a uint but PTaskDoing.star is a byte, so copying it over needs a cast.
    /// </summary>
    public static partial ProtoStream write_6_24(uint taskId);
    public static partial ProtoStream write_6_26(uint taskId, uint actionId);
    public static partial ProtoStream write_6_29(uint id);
    public static partial ProtoStream write_6_30();
    public static partial ProtoStream write_6_31(byte id);
}
