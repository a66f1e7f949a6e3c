/*
 * Declares dancer messages and writers paired by number. Messages 1, 4 and 5 build on
 * CompanionInfo, TrackTalent and TrackGrowth, so a change to one of those types alters the dancer
 * message too; message 1 adds nameList. The others derive straight from BaseProto, and several
 * hold just a code. Message 6 has no writer.
 */
namespace Proto;

// Module 124: dancer

public partial class DancerAdvanceInfoMsg_124_1 : CompanionInfo { public List<PKeyString> nameList; }

public partial class DancerActiveMsg_124_2 : BaseProto { public ushort code; }
public partial class DancerAdvanceMsg_124_3 : BaseProto { public ushort code; public byte isDouble; }
public partial class DancerTalentUpMsg_124_4 : TrackTalent;
public partial class DancerGrowUpMsg_124_5 : TrackGrowth;
public partial class DancerBlessExpireMsg_124_6 : BaseProto { public uint bless, expire, count; }
public partial class DancerGetAdvanceRewardMsg_124_7 : BaseProto { public ushort code; public byte lvl; }
public partial class DancerPutonEquipMsg_124_8 : BaseProto { public ushort code; }
public partial class DancerPutoffEquipMsg_124_9 : BaseProto { public ushort code; }
public partial class DancerGetDancerMsg_124_10 : BaseProto { public ushort code; }
public partial class DancerSkillUpMsg_124_11 : BaseProto { public ushort code; public byte pos; public uint newSkill; }
public partial class DancerActiveTimeMsg_124_12 : BaseProto { public uint time; }

public partial class DancerChangeNameMsg_124_13 : BaseProto
{
    public ushort code;
    public ulong id;
    public byte lvl;
    public string name;
}

public static partial class Module_124
{
    public static partial ProtoStream write_124_1();
    /// <summary>
    /// lvl is a uint here but a byte in writers 7 and 13, so a level held as a uint needs a cast
    /// for those.
    /// </summary>
    public static partial ProtoStream write_124_2(uint lvl);
    public static partial ProtoStream write_124_3(bool isAutoBuy);
    public static partial ProtoStream write_124_4();
    public static partial ProtoStream write_124_5();
    public static partial ProtoStream write_124_7(byte lvl);
    public static partial ProtoStream write_124_8(uint id);
    public static partial ProtoStream write_124_9(uint id);
    public static partial ProtoStream write_124_10();
    /// <summary>
    /// Message 11 holds pos with newSkill, so the one slot can be updated without reloading the
    /// rest.
    /// </summary>
    public static partial ProtoStream write_124_11(byte pos);
    public static partial ProtoStream write_124_12();
    /// <summary>
    /// lvl says which level's name is changed, and message 13 carries lvl and name back along with
    /// a ulong id, so the stored name can be replaced from the message itself.
    /// </summary>
    public static partial ProtoStream write_124_13(byte lvl, string name);
}
