/*
 * Declares the wing messages and writers. Each number from 51_1 to 51_8 has two classes, one with
 * a base class and one without; where a note names the class that is read, it is the one with the
 * base. WingInfoMsg exists under both 51_1 and 51_2, so the suffix matters.
 */
namespace Proto;

// Module 51: wings

// 51_1 is read as WingInfoMsg_51_1.
public partial class WingGetMsg_51_1 { public ushort code; public byte id; }

public partial class WingInfoMsg_51_1 : HeroTrackInfo { public byte activeLvl; }

// 51_2 is read as WingAdvanceMsg_51_2.
public partial class WingInfoMsg_51_2
{
    public byte level;
    /// <summary>
    /// growAdd and changeList are plain uint lists, while the other lists here hold PKeyValue
    /// pairs.
    /// </summary>
    public List<uint> growAdd;
    public List<PKeyValue> awakeAdd, changeAdd, growList;
    public List<uint> changeList;
    /// <summary>
    /// WingFeedMsg_51_3 carries a growDelta of the same type.
    /// </summary>
    public List<PKeyValue> awakeBlessList, growDelta;
}

public partial class WingAdvanceMsg_51_2 : TrackAdvance;

// 51_3 is read as WingTalentUpMsg_51_3.
public partial class WingFeedMsg_51_3 { public ushort code; public List<PKeyValue> growDelta; }
public partial class WingTalentUpMsg_51_3 : TrackTalent;
// 51_4 is read as WingGrowUpMsg_51_4.
public partial class WingUpMsg_51_4 { public ushort code; }
public partial class WingGrowUpMsg_51_4 : TrackGrowth;
public partial class WingOnMsg_51_5 { public ushort code; }
public partial class WingSkillUpMsg_51_5 : BaseProto { public ushort code; }
// 51_6 is read as WingSkillUpdateMsg_51_6.
public partial class WingAwakeMsg_51_6 { public uint id; public bool isUp; public uint awakeBless; public ushort code; }
public partial class WingSkillUpdateMsg_51_6 : TrackSkills;
public partial class WingPresentWingStateMsg_51_7 { public List<PKeyValue> list; }
public partial class WingBlessExpireMsg_51_7 : BaseProto { public uint bless, expire, count; }
// 51_8 is read as WingGetAdvanceRewardMsg_51_8.
public partial class WingSaveGrowDeltaMsg_51_8 { public ushort code; }
public partial class WingGetAdvanceRewardMsg_51_8 : BaseProto { public ushort code; }
public partial class WingChangeFigureMsg_51_9 : BaseProto { public ushort code; public byte lvl; }
public partial class WingPutonEquipMsg_51_10 : BaseProto { public ushort code; }
public partial class WingPutoffEquipMsg_51_11 : BaseProto { public ushort code; }

public static partial class Module_51
{
    public static partial ProtoStream write_51_1();
    public static partial ProtoStream write_51_2(bool isAutoBuy);
    public static partial ProtoStream write_51_3();
    public static partial ProtoStream write_51_4();
    public static partial ProtoStream write_51_5(byte pos);
    /// <summary>
    /// WingGetAdvanceRewardMsg_51_8 holds only a code, so a caller must remember which lvl it asked
    /// for.
    /// </summary>
    public static partial ProtoStream write_51_8(byte lvl);
    /// <summary>
    /// Unlike 51_8, message 51_9 carries lvl with its code.
    /// </summary>
    public static partial ProtoStream write_51_9(byte lvl);
    public static partial ProtoStream write_51_10(uint id);
    /// <summary>
    /// Has the same signature as write_51_10, and both messages hold only a code, so only the
    /// number separates them.
    /// </summary>
    public static partial ProtoStream write_51_11(uint id);
}
