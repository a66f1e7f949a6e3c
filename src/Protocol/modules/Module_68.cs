/*
 * Carries the mount advance messages, most of whose data comes from shared bases. The info,
 * advance, talent, growth and skill update types add nothing to HeroTrackInfo and the Track types;
 * module 69 uses the same bases, so a change to one alters both modules. 68_6 and 68_7 have no
 * write method and can arrive unasked.
 */
namespace Proto;

// Module 68: mount advance

public partial class MountAdvanceInfoMsg_68_1 : HeroTrackInfo;

public partial class MountAdvanceAdvanceMsg_68_2 : TrackAdvance;

public partial class MountAdvanceTalentUpMsg_68_3 : TrackTalent;
public partial class MountAdvanceGrowUpMsg_68_4 : TrackGrowth;
public partial class MountAdvanceSkillUpMsg_68_5 : BaseProto { public ushort code; }
public partial class MountAdvanceSkillUpdateMsg_68_6 : TrackSkills;
public partial class MountAdvanceBlessExpireMsg_68_7 : BaseProto { public uint bless, expire, count; }
public partial class MountAdvanceGetAdvanceRewardMsg_68_8 : BaseProto { public ushort code; }
public partial class MountAdvanceRideMsg_68_9 : BaseProto { public ushort code; }
public partial class MountAdvancePutonEquipMsg_68_10 : BaseProto { public ushort code; }
public partial class MountAdvancePutoffEquipMsg_68_11 : BaseProto { public ushort code; }

public static partial class Module_68
{
    public static partial ProtoStream write_68_1();
    public static partial ProtoStream write_68_2(bool isAutoBuy);
    public static partial ProtoStream write_68_3();
    public static partial ProtoStream write_68_4();
    /// <summary>
    /// Its reply holds just a code; skill data is carried by MountAdvanceSkillUpdateMsg_68_6, so
    /// the two need separate handlers.
    /// </summary>
    public static partial ProtoStream write_68_5(byte pos);
    public static partial ProtoStream write_68_8(byte lvl);
    public static partial ProtoStream write_68_9(byte lvl, byte opt);
    public static partial ProtoStream write_68_10(uint id);
    public static partial ProtoStream write_68_11(uint id);
}
