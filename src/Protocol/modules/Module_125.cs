/*
 * Declares the spellbook messages that are read as typed objects, and static writers that each
 * return a ProtoStream for a request. The two numbers in a name are the module and the message, so
 * write_125_2 goes with SpellbookActiveMsg_125_2. Numbers 6 and 12 have a message and no writer,
 * so nothing here asks for them.
 */
namespace Proto;

// Module 125: spellbook

public partial class SpellbookAdvanceInfoMsg_125_1 : CompanionInfo;

public partial class SpellbookActiveMsg_125_2 : BaseProto { public ushort code; public uint lvl; }
public partial class SpellbookAdvanceMsg_125_3 : BaseProto { public ushort code; public byte isDouble; }
public partial class SpellbookTalentUpMsg_125_4 : TrackTalent;
public partial class SpellbookGrowUpMsg_125_5 : TrackGrowth;
public partial class SpellbookBlessExpireMsg_125_6 : BaseProto { public uint bless, expire, count; }
public partial class SpellbookGetAdvanceRewardMsg_125_7 : BaseProto { public ushort code; public byte lvl; }
public partial class SpellbookPutonEquipMsg_125_8 : BaseProto { public ushort code; }
public partial class SpellbookPutoffEquipMsg_125_9 : BaseProto { public ushort code; }
public partial class SpellbookGetSpellbookMsg_125_10 : BaseProto { public ushort code; }
public partial class SpellbookSkillUpMsg_125_11 : BaseProto { public ushort code; public byte pos; public uint newSkill; }
public partial class SpellbookActiveTimeMsg_125_12 : BaseProto { public uint time; }

public static partial class Module_125
{
    public static partial ProtoStream write_125_1();
    /// <summary>
    /// lvl is a uint here but a byte in write_125_7, so a level of 256 fits this call and not that
    /// one.
    /// </summary>
    public static partial ProtoStream write_125_2(uint lvl);
    public static partial ProtoStream write_125_3(bool isAutoBuy);
    public static partial ProtoStream write_125_4();
    public static partial ProtoStream write_125_5();
    public static partial ProtoStream write_125_7(byte lvl);
    public static partial ProtoStream write_125_8(uint id);
    public static partial ProtoStream write_125_9(uint id);
    public static partial ProtoStream write_125_10();
    /// <summary>
    /// Only pos goes out; the resulting skill comes back as newSkill beside a pos of the same type.
    /// </summary>
    public static partial ProtoStream write_125_11(byte pos);
}
