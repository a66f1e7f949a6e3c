/*
 * Carries the guard sprite's state and upgrades. 63_1 holds level, talent, growth, bless values
 * and skills together, and 63_2 and 63_7 bring the bless values again. GuardTalentUpMsg_63_3,
 * GuardGrowUpMsg_63_4 and GuardSkillUpdateMsg_63_6 add no fields of their own but inherit from the
 * Track types, so a change to one of those bases reaches its message.
 */
namespace Proto;

// Module 63: guard sprite

public partial class GuardInfoMsg_63_1 : BaseProto
{
    public byte lvl;
    /// <summary>
    /// blessCount stands before blessExpire here, but the expiry comes first in 63_2 and 63_7. They
    /// are uint throughout, so swapping them compiles; copy them by name and not by position.
    /// </summary>
    public uint talent, grow, bless, blessCount, blessExpire;
    public List<PKeyValue> skillList;
}

// 63_2 is read as GuardAdvanceMsg_63_2.
public partial class GuardActiveMsg_63_2 { public ushort code; public byte guardId; }

public partial class GuardAdvanceMsg_63_2 : BaseProto
{
    public ushort code;
    public byte lvl;
    public uint bless, blessExpire, blessCount;
}

// 63_3 is read as GuardTalentUpMsg_63_3.
public partial class GuardEquipMsg_63_3 { public ushort code; public byte guardId; }
public partial class GuardTalentUpMsg_63_3 : TrackTalent;
public partial class GuardGrowUpMsg_63_4 : TrackGrowth;
public partial class GuardSkillUpMsg_63_5 : BaseProto { public ushort code; }
public partial class GuardSkillUpdateMsg_63_6 : TrackSkills;
public partial class GuardBlessExpireMsg_63_7 : BaseProto { public uint bless, expire, count; }
public partial class GuardGetAdvanceRewardMsg_63_8 : BaseProto { public ushort code; }
public partial class GuardChangeFigureMsg_63_9 : BaseProto { public ushort code; }
public partial class GuardPutonEquipMsg_63_10 : BaseProto { public ushort code; }
public partial class GuardPutoffEquipMsg_63_11 : BaseProto { public ushort code; }

public static partial class Module_63
{
    public static partial ProtoStream write_63_1();
    /// <summary>
    /// Goes with GuardAdvanceMsg_63_2, which brings the new lvl and bless values but does not
    /// repeat isAutoBuy.
    /// </summary>
    public static partial ProtoStream write_63_2(bool isAutoBuy);
    /// <summary>
    /// Takes no guardId, because the class read for 63_3 is the talent message. Equipment goes
    /// through write_63_10 and write_63_11, which take an id.
    /// </summary>
    public static partial ProtoStream write_63_3();
    public static partial ProtoStream write_63_4();
    public static partial ProtoStream write_63_5(byte pos);
    /// <summary>
    /// The 63_8 message holds only code, so the caller must remember which lvl it asked for. The
    /// same holds for write_63_9.
    /// </summary>
    public static partial ProtoStream write_63_8(byte lvl);
    public static partial ProtoStream write_63_9(byte lvl);
    public static partial ProtoStream write_63_10(uint id);
    public static partial ProtoStream write_63_11(uint id);
}
