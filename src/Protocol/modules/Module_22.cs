/*
 * Declares the world boss messages and the writers for the module's outgoing streams, none of
 * which takes an argument. Writers 22_1, 22_3 and 22_4 share their number with a message, while
 * 22_2, 22_5 and 22_6 are declared as messages only.
 */
namespace Proto;

// Module 22: world boss

public partial class WorldBossActivityInfoMsg_22_1 : BaseProto
{
    public uint countdownTime;
    public byte bossState;
    public ushort guwuTimes, restTimes;
    public uint bossHp, guwuCost;
    public string activityTime;
}

public partial class WorldBossBroadcastRankMsg_22_2 : BaseProto
{
    public ushort myRank;
    public ulong myTotalDamge;
    /// <summary>
    /// The ranking in WorldBossTopRankMsg_22_3 has the same rank, damage and list but no reward, so
    /// code shared by both cannot count on this value.
    /// </summary>
    public uint myReward;
    public List<PDamageRankRole> rankList;
}

public partial class WorldBossTopRankMsg_22_3 : BaseProto
{
    public ushort myRank;
    public ulong myTotalDamge;
    public List<PDamageRankRole> rankList;
}

public partial class WorldBossGuwuMsg_22_4 : BaseProto { public ushort code, count; }

public partial class WorldBossRewardMsg_22_5 : BaseProto
{
    public bool isQuit;
    public ushort myRank;
    public ulong myTotalDamge;
    public uint expReward;
}

public partial class WorldBossEndTypeMsg_22_6 : BaseProto { public byte type; }

public static partial class Module_22
{
    public static partial ProtoStream write_22_1();
    public static partial ProtoStream write_22_3();
    public static partial ProtoStream write_22_4();
    public static partial ProtoStream write_22_7();
}
