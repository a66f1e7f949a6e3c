/*
 * Declares the team messages, numbered 50_1 to 50_31 with one class each, and the writers for part
 * of that range. Numbers such as 50_2, 50_18 and 50_20 have a message but no writer. A full team
 * comes as PTeam in 50_2 and 50_16, while other messages carry single changes, such as autoJoin in
 * 50_12. TeamMemberUpdateMsg_50_18 holds its value as a string beside a byte type, so a numeric
 * value has to be parsed.
 */
namespace Proto;

// Module 50: teams

public partial class TeamCreateMsg_50_1 : BaseProto { public uint mapId; public ushort code; }
public partial class TeamInfoMsg_50_2 : BaseProto { public PTeam info; }
public partial class TeamQuitMsg_50_3 : BaseProto { public byte reason; }

public partial class TeamInviteMsg_50_4 : BaseProto
{
    public ushort code;
    public byte channel;
    /// <summary>
    /// Both values are arguments of write_50_5, so they must be kept until the invite is accepted.
    /// </summary>
    public uint mapId, teamId;
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// A ulong here, so copying it into a uint such as PTeamListInfo.fightPoint can lose the high
    /// bits.
    /// </summary>
    public ulong fight;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class TeamAgreeInviteMsg_50_5 : BaseProto { public ushort code; }
public partial class TeamApplyMsg_50_6 : BaseProto { public uint teamId; public ushort code; }
public partial class TeamAnswerApplyMsg_50_7 : BaseProto { public ushort code; public ulong roleId; }
public partial class TeamClearApplyMsg_50_8 : BaseProto { public ushort code; }
public partial class TeamApplyListMsg_50_9 : BaseProto { public ushort code; public List<PTeamApply> list; }
public partial class TeamKickOtherMsg_50_10 : BaseProto { public ulong roleId; public ushort code; }
public partial class TeamChangeMapMsg_50_11 : BaseProto { public ushort code; public uint mapId; public ushort minLvl, maxLvl; }
public partial class TeamAutoJoinMsg_50_12 : BaseProto { public ushort code; public bool autoJoin; }
public partial class TeamAvailInviteRelaMsg_50_13 : BaseProto { public List<ulong> idList; }
public partial class TeamAvailInviteOtherMsg_50_14 : BaseProto { public byte type; public List<PTeamApply> list; }
public partial class TeamViewListMsg_50_15 : BaseProto { public uint mapId; public List<PTeamSnapshot> list; }
public partial class TeamViewInfoMsg_50_16 : BaseProto { public ushort code; public uint expAddRate; public PTeam info; }
public partial class TeamExpAddRateMsg_50_17 : BaseProto { public uint value; }
public partial class TeamMemberUpdateMsg_50_18 : BaseProto { public byte type; public ulong roleId; public string value; }
public partial class TeamRejectJoinMsg_50_19 : BaseProto { public string leaderName; }
public partial class TeamNewApplyMsg_50_20 : BaseProto { public PTeamApply newApply; }
public partial class TeamUrgeMsg_50_21 : BaseProto { public ushort code; public string name; }
public partial class TeamRejectInviteMsg_50_22 : BaseProto { public string name; }
public partial class TeamFollowStateMsg_50_23 : BaseProto { public byte actor, state; }
public partial class TeamCallFollowMsg_50_24 : BaseProto { public ushort code; public List<string> nameList; }
public partial class TeamCallOffFollowMsg_50_25 : BaseProto { public ushort code; }
public partial class TeamFollowLeaderMsg_50_26 : BaseProto { public ushort code; }
public partial class TeamExitFollowMsg_50_27 : BaseProto { public ushort code; }
public partial class TeamFollowPosMsg_50_28 : BaseProto { public uint mapId; public ushort x, y; }
public partial class TeamUpdateStateMsg_50_29 : BaseProto { public byte state; }
public partial class TeamTempOutMsg_50_30 : BaseProto;
public partial class TeamUpdateMemberSnMsg_50_31 : BaseProto { public ulong roleId; public byte sn; }

public static partial class Module_50
{
    public static partial ProtoStream write_50_1(uint mapId);
    public static partial ProtoStream write_50_3();
    public static partial ProtoStream write_50_4(byte channel, ulong roleId);
    /// <summary>
    /// Takes mapId as well as teamId, whereas the refusal in write_50_22 takes teamId and roleId;
    /// TeamInviteMsg_50_4 has all three.
    /// </summary>
    public static partial ProtoStream write_50_5(uint teamId, uint mapId);
    public static partial ProtoStream write_50_6(uint teamId);
    /// <summary>
    /// Accepting and refusing share this writer. TeamAnswerApplyMsg_50_7 holds roleId but not
    /// agree, so a caller that needs the choice later must remember it.
    /// </summary>
    public static partial ProtoStream write_50_7(ulong roleId, bool agree);
    public static partial ProtoStream write_50_8();
    public static partial ProtoStream write_50_9();
    public static partial ProtoStream write_50_10(ulong roleId);
    /// <summary>
    /// minLvl and maxLvl have the same type, so swapping them still compiles.
    /// TeamChangeMapMsg_50_11 carries all three values with a code.
    /// </summary>
    public static partial ProtoStream write_50_11(uint mapId, ushort minLvl, ushort maxLvl);
    public static partial ProtoStream write_50_12(bool autoJoin);
    public static partial ProtoStream write_50_13();
    /// <summary>
    /// TeamAvailInviteOtherMsg_50_14 repeats type and lists PTeamApply records, while 50_13 gives
    /// only ulong ids that need names from elsewhere.
    /// </summary>
    public static partial ProtoStream write_50_14(byte type);
    /// <summary>
    /// mapId comes back in 50_15, which lets a list be checked against the map now wanted.
    /// </summary>
    public static partial ProtoStream write_50_15(uint mapId);
    public static partial ProtoStream write_50_16(uint teamId);
    public static partial ProtoStream write_50_21();
    public static partial ProtoStream write_50_22(uint teamId, ulong roleId);
    public static partial ProtoStream write_50_24();
    public static partial ProtoStream write_50_25();
    public static partial ProtoStream write_50_26();
    public static partial ProtoStream write_50_27();
    /// <summary>
    /// TeamTempOutMsg_50_30 has no fields, so opt is not repeated there.
    /// </summary>
    public static partial ProtoStream write_50_30(byte opt);
}
