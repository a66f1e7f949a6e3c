/*
 * Carries the divine weapon messages on the same bases as module 68, with numbers 1 to 11 laid out
 * alike. Shared handling can work on HeroTrackInfo and the Track types, but the code-only replies
 * are separate classes in each module. 69_12 and 69_13 exist only here, and 69_6 and 69_7 arrive
 * without a write method of their number.
 */
namespace Proto;

// Module 69: divine weapon

public partial class WeaponInfoMsg_69_1 : HeroTrackInfo;

public partial class WeaponAdvanceMsg_69_2 : TrackAdvance;

public partial class WeaponTalentUpMsg_69_3 : TrackTalent;
public partial class WeaponGrowUpMsg_69_4 : TrackGrowth;
public partial class WeaponSkillUpMsg_69_5 : BaseProto { public ushort code; }
public partial class WeaponSkillUpdateMsg_69_6 : TrackSkills;
public partial class WeaponBlessExpireMsg_69_7 : BaseProto { public uint bless, expire, count; }
public partial class WeaponGetAdvanceRewardMsg_69_8 : BaseProto { public ushort code; }
public partial class WeaponChangeFigureMsg_69_9 : BaseProto { public ushort code; }
public partial class WeaponPutonEquipMsg_69_10 : BaseProto { public ushort code; }
public partial class WeaponPutoffEquipMsg_69_11 : BaseProto { public ushort code; }
public partial class WeaponActiveMsg_69_12 : BaseProto { public ushort code; }
public partial class WeaponActiveTimeMsg_69_13 : BaseProto { public uint time; }

public static partial class Module_69
{
    public static partial ProtoStream write_69_1();
    public static partial ProtoStream write_69_2(bool isAutoBuy);
    public static partial ProtoStream write_69_3();
    public static partial ProtoStream write_69_4();
    public static partial ProtoStream write_69_5(byte pos);
    public static partial ProtoStream write_69_8(byte lvl);
    /// <summary>
    /// Takes a level alone, whereas write_68_9 also takes opt, so the two calls cannot share one
    /// signature.
    /// </summary>
    public static partial ProtoStream write_69_9(byte lvl);
    public static partial ProtoStream write_69_10(uint id);
    public static partial ProtoStream write_69_11(uint id);
    public static partial ProtoStream write_69_12();
    /// <summary>
    /// Asks for a time, and WeaponActiveTimeMsg_69_13 brings it with no code to test.
    /// </summary>
    public static partial ProtoStream write_69_13();
}
