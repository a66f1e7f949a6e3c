/*
 * Declares the module 77 message classes and the static writers that turn their arguments into a
 * ProtoStream and hand it back to the caller. The number at the end of a name ties the two sides
 * together, so write_77_1 goes with LoveExpressMsg_77_1. Arguments and message fields under one
 * number often differ, so neither list can be worked out from the other. Some messages, such as
 * LovePushRequestMsg_77_4, have no writer of their number.
 */
namespace Proto;

// Module 77: lovers

public partial class LoveExpressMsg_77_1 : BaseProto { public ushort code; public ulong roleId; }
public partial class LoveBreakUpMsg_77_2 : BaseProto { public ushort code; public byte flag; }
public partial class LoveAnwserRequestMsg_77_3 : BaseProto { public ushort code; public ulong roleId; }
public partial class LovePushRequestMsg_77_4 : BaseProto { public byte type; public ulong roleId; public string name; }
public partial class LovePushAnwserMsg_77_5 : BaseProto { public byte type; public bool isAgree, isActor; public PMapRole role; }

public partial class LoveBabyInfoMsg_77_6 : BaseProto
{
    /// <summary>
    /// LoveUpdateBabyLevelMsg_77_7 repeats level and exp but not the feed counts or award levels,
    /// so a cache filled from here must keep those when 77_7 is applied.
    /// </summary>
    public byte level;
    public uint exp;
    /// <summary>
    /// C# subtracts bytes as int, so 5 - 3 gives 2 and 3 - 5 gives -2 instead of wrapping to 254.
    /// </summary>
    public byte feedTimes, maxFeedTimes;
    /// <summary>
    /// Elements have the same type as the level passed to write_77_9, so the two compare without a
    /// cast.
    /// </summary>
    public List<byte> awardLevels;
}

public partial class LoveUpdateBabyLevelMsg_77_7 : BaseProto { public byte level; public uint exp; }
public partial class LoveFeedBabyMsg_77_8 : BaseProto { public ushort code; public byte type; }
public partial class LoveBabyLevelRewardMsg_77_9 : BaseProto { public ushort code; public byte level; }
public partial class LoveLoveLogMsg_77_10 : BaseProto { public List<PLoveLog> list; }
public partial class LoveLoveTaskMsg_77_11 : BaseProto { public bool isUpdate; public List<PLoveTask> list; }
public partial class LoveLoveIntimateMsg_77_12 : BaseProto { public List<byte> list; }
public partial class LoveGetLoveIntimateMsg_77_13 : BaseProto { public uint code; public byte id; }
public partial class LoveCallMsg_77_14 : BaseProto { public uint code; public ulong id; public string name; public uint mapid; }
public partial class LoveAnswerCallMsg_77_15 : BaseProto { public uint code; public byte answer; }
public partial class LoveRecommendMsg_77_16 : BaseProto { public ulong id; public string name; }
public partial class LoveCallTimeMsg_77_17 : BaseProto { public byte time; }
public partial class LoveMountInfoMsg_77_18 : BaseProto { public List<PKeyValue> ids; }
public partial class LoveBuyMountMsg_77_19 : BaseProto { public ushort code; public uint id, expire; }
public partial class LoveTaskProgressRewardInfoMsg_77_20 : BaseProto { public List<byte> list; }
public partial class LoveGetTaskProgressRewardMsg_77_21 : BaseProto { public ushort code; public byte progressId; }
public partial class LoveBreakUpTipsMsg_77_22 : BaseProto { public byte show; public ulong loveId; public string loveName; }
public partial class LoveDungeonInfoMsg_77_23 : BaseProto { public byte isPass; }
public partial class LoveSkillInfoMsg_77_24 : BaseProto { public List<PLoveSkill> list; }
public partial class LoveSkillFeedMsg_77_25 : BaseProto { public ushort code; public byte id; public uint sum; }
public partial class LoveSkillUpgradeMsg_77_26 : BaseProto { public ushort code; public List<PLoveSkill> list; }
public partial class LoveSkillShowMsg_77_27 : BaseProto { public List<uint> skillids; }
public partial class LoveFaithInfoMsg_77_30 : BaseProto { public ushort myLvl; public uint myFaith; public ushort loveLvl; }
public partial class LoveDonateMsg_77_31 : BaseProto { public ushort code, myLvl; public uint myFaith; public ushort loveLvl; }
public partial class LoveEnterLoveDungeonMsg_77_32 : BaseProto { public ushort code; }

public partial class LoveLoveDungeonInfoMsg_77_33 : BaseProto
{
    /// <summary>
    /// A ushort here and in 77_35 but a byte in 77_36; an unchecked cast down to byte would turn
    /// 300 into 44.
    /// </summary>
    public ushort time;
    public byte state;
    public uint score;
    public ushort wave, waveMax;
}

public partial class LoveLoveDungeonRankMsg_77_34 : BaseProto { public List<PLoveDungeonRank> list; }
public partial class LoveLoveDungeonTimeMsg_77_35 : BaseProto { public ushort time; }

public partial class LoveLoveDungeonScoreMsg_77_36 : BaseProto
{
    /// <summary>
    /// Score and both wave values have the same types as in 77_33, but there is no state here, so
    /// the last known state has to be kept.
    /// </summary>
    public uint score;
    public ushort wave, waveMax;
    public byte time;
}

public partial class LoveLoveDungeonCallMsg_77_37 : BaseProto { public ushort code; }
public partial class LoveLoveDungeonCallReceiveMsg_77_38 : BaseProto;
public partial class LoveLoveDungeonCallReplyMsg_77_39 : BaseProto { public byte reply; }

public static partial class Module_77
{
    public static partial ProtoStream write_77_1(ulong roleId);
    /// <summary>
    /// Neither argument is a field of LoveBreakUpMsg_77_2, so a caller that needs them later must
    /// remember them.
    /// </summary>
    public static partial ProtoStream write_77_2(byte type, bool isForce);
    /// <summary>
    /// The type and roleId arguments match fields of LovePushRequestMsg_77_4, but 77_3 carries just
    /// roleId and a code.
    /// </summary>
    public static partial ProtoStream write_77_3(byte type, ulong roleId, bool isAgree);
    public static partial ProtoStream write_77_6();
    public static partial ProtoStream write_77_8(byte type);
    public static partial ProtoStream write_77_9(byte level);
    public static partial ProtoStream write_77_10();
    public static partial ProtoStream write_77_11();
    public static partial ProtoStream write_77_12();
    /// <summary>
    /// The code in message 77_13 is a uint, while 77_9 has a ushort, so shared result handling must
    /// accept the wider type.
    /// </summary>
    public static partial ProtoStream write_77_13(byte id);
    public static partial ProtoStream write_77_14();
    public static partial ProtoStream write_77_15(byte answer);
    public static partial ProtoStream write_77_17();
    public static partial ProtoStream write_77_18();
    public static partial ProtoStream write_77_19(uint id);
    public static partial ProtoStream write_77_21(byte progressId);
    public static partial ProtoStream write_77_22();
    public static partial ProtoStream write_77_23();
    public static partial ProtoStream write_77_24();
    /// <summary>
    /// The num argument is not a field of message 77_25, which holds the skill id and a sum
    /// instead.
    /// </summary>
    public static partial ProtoStream write_77_25(byte id, uint num);
    /// <summary>
    /// One id goes in, but message 77_26 holds a list of PLoveSkill, so its handler must not assume
    /// a single entry.
    /// </summary>
    public static partial ProtoStream write_77_26(byte id);
    public static partial ProtoStream write_77_30();
    public static partial ProtoStream write_77_31();
    public static partial ProtoStream write_77_32();
    public static partial ProtoStream write_77_33();
    public static partial ProtoStream write_77_34();
    public static partial ProtoStream write_77_35();
    public static partial ProtoStream write_77_37();
    /// <summary>
    /// Takes a byte where write_77_3 takes a bool, and C# has no implicit conversion between them.
    /// </summary>
    public static partial ProtoStream write_77_39(byte reply);
}
