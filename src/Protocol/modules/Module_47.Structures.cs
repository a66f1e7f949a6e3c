/*
 * Holds the boss records of module 47, in two groups. PRandomBoss derives from BaseProto and is
 * listed in 47_1 and 47_4; the PSummon records are declared without that base and appear in
 * messages that also lack it, such as SummonBossRankMsg_47_5.
 */
namespace PCustomDataType;

// Module 47: what its messages carry

public partial class PRandomBoss : BaseProto
{
    public ushort id;
    public uint bornBoss;
    /// <summary>
    /// Hour and minute are separate bytes, so comparing two times needs both.
    /// </summary>
    public byte bossState, rewardState, restEnterTimes, bornHour, bornMin;
    public string rewardInfo;
    public byte betRate;
    public List<uint> betBoss;
}

public partial class PSummonBoss
{
    public uint seqId;
    public byte bossState, todayFirst;
    public uint auctionPrice, myAuctionPrice;
    public byte restEnterTimes, summonType, restSummonTimes, bHour, bMin, eHour, eMin;
}

public partial class PSummonBossRank
{
    public ushort rank;
    public ulong roleId;
    public ushort level;
    public byte job;
    public string name;
    public uint damage;
}

public partial class PSummonBossTrack { public byte summonType, bHour, bMin, eHour, eMin; }

public partial class PSummonLog
{
    public uint seqId;
    public ulong roleId;
    public string name;
    public byte hour, min;
    public List<PKeyValue> reward, firstReward;
}

public partial class PSummonNextTime { public byte bossType, hour, min; }
