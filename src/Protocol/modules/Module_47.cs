/*
 * Declares the boss messages and writers. Each number from 47_2 to 47_7 has two classes, and the
 * one deriving from BaseProto is the one that is read. A name can recur under another number with
 * another shape: reward holds PGoodsSimple in 47_3 but PKeyValue in 47_4, so check the suffix
 * before using a class.
 */
namespace Proto;

// Module 47: summoned boss

public partial class SummonBossInfoMsg_47_1 : BaseProto { public List<PRandomBoss> bossList; }
public partial class SummonBossBetMsg_47_2 : BaseProto { public ushort code, id; public byte betRate; public List<uint> betBoss; }
// 47_2 is read as SummonBossBetMsg_47_2.
public partial class SummonBossDoMsg_47_2 { public ushort code; public uint seqId; }
public partial class SummonBossRoundRewardMsg_47_3 : BaseProto { public uint myDamge; public List<PGoodsSimple> reward; }
// 47_3 is read as SummonBossRoundRewardMsg_47_3.
public partial class SummonBossAuctionMsg_47_3 { public ushort code; public uint seqId, price; }
public partial class SummonBossUpdateMsg_47_4 : BaseProto { public List<PRandomBoss> bossList; }
// 47_4 is read as SummonBossUpdateMsg_47_4.
public partial class SummonBossRoundRewardMsg_47_4 { public uint myDamge; public List<PKeyValue> reward; }
public partial class SummonBossGetRewardMsg_47_5 : BaseProto { public ushort code, id; public byte type; }
// 47_5 is read as SummonBossGetRewardMsg_47_5.
public partial class SummonBossRankMsg_47_5 { public uint seqId; public List<PSummonBossRank> rankList; }

public partial class SummonBossMoreInfoMsg_47_6 : BaseProto
{
    public ushort id, countdown, bossHpRate;
    public uint map, comfortReward, reward;
    /// <summary>
    /// Plain uint values here, unlike the PRandomBoss records that bossList holds in 47_1 and 47_4.
    /// </summary>
    public List<uint> bossList;
    /// <summary>
    /// Nothing in the type ties the length of this list to bossList.
    /// </summary>
    public List<ushort> betPrice;
}

// 47_6 is read as SummonBossMoreInfoMsg_47_6.
public partial class SummonBossLogMsg_47_6 { public byte type; public List<PSummonLog> list; }
public partial class SummonBossDamageInfoMsg_47_7 : BaseProto { public ushort damageRate, awardRate; }
// 47_7 is read as SummonBossDamageInfoMsg_47_7.
public partial class SummonBossUpdateMsg_47_7 { public List<PSummonBoss> bossList; }
public partial class SummonBossTrackMsg_47_8 { public uint seqId; public List<PSummonBossTrack> trackList; }
public partial class SummonBossNextTimeMsg_47_9 { public List<PSummonNextTime> list; }

public static partial class Module_47
{
    public static partial ProtoStream write_47_1();
    /// <summary>
    /// The arguments line up with id, betRate and betBoss of SummonBossBetMsg_47_2, not with
    /// SummonBossDoMsg_47_2.
    /// </summary>
    public static partial ProtoStream write_47_2(ushort id, byte betRate, List<uint> bossList);
    public static partial ProtoStream write_47_5(ushort id, byte type);
    public static partial ProtoStream write_47_6(ushort id);
}
