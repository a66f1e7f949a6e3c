/*
 * Declares the team dungeon messages and writers. 49_23 and 49_24 each have two classes, and the
 * one deriving from BaseProto is read. Other classes without that base, such as those for creating
 * a team, inviting and kicking, have counterparts in module 50 that do derive from it. Each
 * writer's number belongs to a message with the BaseProto base.
 */
namespace Proto;

// Module 49: team dungeons

public partial class TeamDungeonInfoMsg_49_1 : BaseProto
{
    public byte sumUseTimes, maxTimes;
    public List<PTeamDungeon> dungeonList;
}

public partial class TeamDungeonMatchMsg_49_2 : BaseProto { public byte type; public uint mapId; public ushort code; }
public partial class TeamDungeonCancelMatchMsg_49_3 : BaseProto { public ushort code; }
public partial class TeamDungeonCreateTeamMsg_49_4 { public uint mapId; public ushort code; }
public partial class TeamDungeonTeamInfoMsg_49_5 { public uint teamId, mapId; public List<PTeamMember> list; }
public partial class TeamDungeonQuitTeamMsg_49_6 { public byte reason; }
public partial class TeamDungeonMemberDamageMsg_49_7 : BaseProto { public List<PMemberDamage> list; }

public partial class TeamDungeonInviteMsg_49_8
{
    public byte channel;
    public uint mapId, teamId;
    public ulong leaderId;
    public string leaderName;
    public uint myFight;
    public byte sex, job;
    public ushort lvl;
    /// <summary>
    /// This invite has fewer fields than TeamInviteMsg_50_4, which adds customIcon, photoFrame and
    /// others.
    /// </summary>
    public byte vip;
}

public partial class TeamDungeonApplyInviteMsg_49_9 { public ushort code; }
public partial class TeamDungeonKickOtherMsg_49_10 { public ulong rid; public ushort code; }

public partial class TeamDungeonFirstKillerMsg_49_11 : BaseProto
{
    public uint mapId, unixtime;
    public List<PFirstKiller> killerList;
}

public partial class TeamDungeonCanInvitePeopleMsg_49_12 { public List<ulong> relationList, guildMemberList; }
public partial class TeamDungeonActivityStateMsg_49_13 : BaseProto { public byte state; }
public partial class TeamDungeonGradeInfoMsg_49_14 : BaseProto { public List<PMemberGrade> list; }
public partial class TeamDungeonPraiseMemberMsg_49_15 : BaseProto { public ushort code; public ulong roleId; }
public partial class TeamDungeonPraiseInfoMsg_49_16 : BaseProto { public uint num; }
public partial class TeamDungeonRecvPraiseMsg_49_17 : BaseProto { public ulong roleId; public string name; }
public partial class TeamDungeonChangeMapMsg_49_18 { public ushort code; public uint mapId; }
[Checksum] public partial class TeamDungeonMirrorMsg_49_19 : BaseProto { public List<PRobot> list; }
public partial class TeamDungeonResultMsg_49_20 : BaseProto;
public partial class TeamDungeonDamageRankMsg_49_21 : BaseProto;
public partial class TeamDungeonEnterMapMsg_49_22 : BaseProto { public ushort code; }

public partial class TeamDungeonTaskInfoMsg_49_23 : BaseProto
{
    public byte cycle, sumCycle;
    public uint taskId;
    /// <summary>
    /// Same element type as updateList in 49_25. Its n and sum are ushort, while those of
    /// TeamDungeonTaskCountMsg_49_27 are uint.
    /// </summary>
    public List<PTeamTaskTrack> list;
}

// 49_23 is read as TeamDungeonTaskInfoMsg_49_23.
public partial class TeamDungeonEnterMapRequestMsg_49_23 { public uint mapId; }
public partial class TeamDungeonAcceptTaskMsg_49_24 : BaseProto { public ushort code; }

// 49_24 is read as TeamDungeonAcceptTaskMsg_49_24.
public partial class TeamDungeonEnterMapAnswerMsg_49_24
{
    public ushort code;
    public ulong roleId;
    public string name;
    public bool isAgree;
}

public partial class TeamDungeonUpdateTaskTrackMsg_49_25 : BaseProto { public List<PTeamTaskTrack> updateList; }
public partial class TeamDungeonSingleMatchStateMsg_49_26 : BaseProto { public byte state; }
public partial class TeamDungeonTaskCountMsg_49_27 : BaseProto { public uint n, sum; }
public partial class TeamDungeonNotifyEnterMapMsg_49_28 : BaseProto { public uint mapId; }
public partial class TeamDungeonHalfwayEnterMapMsg_49_29 : BaseProto { public ushort code; }
public partial class TeamDungeonQuitFlagMsg_49_30 : BaseProto { public byte flag; }

public static partial class Module_49
{
    public static partial ProtoStream write_49_1();
    /// <summary>
    /// TeamDungeonMatchMsg_49_2 carries type and mapId beside its code, so a result can be matched
    /// to its request.
    /// </summary>
    public static partial ProtoStream write_49_2(byte type, uint mapId);
    public static partial ProtoStream write_49_3();
    public static partial ProtoStream write_49_11(uint mapId);
    public static partial ProtoStream write_49_15(ulong roleId);
    public static partial ProtoStream write_49_16();
    /// <summary>
    /// TeamDungeonResultMsg_49_20 has no fields, so result appears only on the writing side.
    /// </summary>
    public static partial ProtoStream write_49_20(byte result);
    /// <summary>
    /// Takes the element type of TeamDungeonMemberDamageMsg_49_7, so that list can be passed
    /// without conversion. The 49_21 message itself has no fields.
    /// </summary>
    public static partial ProtoStream write_49_21(List<PMemberDamage> list);
    /// <summary>
    /// TeamDungeonEnterMapMsg_49_22 holds only a code, so a caller that needs mapId afterwards must
    /// keep it.
    /// </summary>
    public static partial ProtoStream write_49_22(uint mapId);
    /// <summary>
    /// Takes no arguments, which agrees with TeamDungeonAcceptTaskMsg_49_24 rather than with the
    /// roleId and isAgree of the other 49_24 class.
    /// </summary>
    public static partial ProtoStream write_49_24();
    public static partial ProtoStream write_49_28();
    public static partial ProtoStream write_49_29();
    /// <summary>
    /// flag exists only in the message; this writer takes none.
    /// </summary>
    public static partial ProtoStream write_49_30();
}
