/*
 * Lists achievements, claims rewards and raises a title. Rewards are claimed singly through
 * write_37_2 or as a batch through write_37_4, whose reply has one code for the whole list.
 * Progress and title levels arrive in 37_3 and 37_12, which have no writer.
 */
namespace Proto;

// Module 37: achievements

public partial class AchieveAchieveMsg_37_1 : BaseProto { public List<PAchieve> list; }
public partial class AchieveGetRewardMsg_37_2 : BaseProto { public ushort code, id; }
public partial class AchieveUpdateMsg_37_3 : BaseProto { public byte type, subtype; public uint n; public List<uint> doList; }
public partial class AchieveBatchGetRewardMsg_37_4 : BaseProto { public ushort code; public List<ushort> list; }
public partial class AchievePointMsg_37_10 : BaseProto { public uint point; }
public partial class AchieveUpgradeTitleMsg_37_11 : BaseProto { public ushort code; }
public partial class AchieveUpdateTitleMsg_37_12 : BaseProto { public ulong roleId; public byte lvl; }

public static partial class Module_37
{
    public static partial ProtoStream write_37_1();
    public static partial ProtoStream write_37_2(ushort id);
    public static partial ProtoStream write_37_4(List<ushort> list);
    public static partial ProtoStream write_37_10();
    /// <summary>
    /// The reply is only a code. A title lvl comes in AchieveUpdateTitleMsg_37_12 with a roleId,
    /// which tells whose it is.
    /// </summary>
    public static partial ProtoStream write_37_11();
}
