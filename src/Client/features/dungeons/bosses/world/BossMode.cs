namespace com.game.module.WildBoss;

/// <summary>The world boss, and what else the tabs of the hub share: the kill logs and the evil bosses.</summary>
public sealed class BossMode : BaseMode<BossMode>
{
    public const byte Slain = 1, TimeUp = 2, Closed = 3;
    public const int
        UPDATE_BOSS_HP = 1,
        UPDATE_HURT_RANK = 2,
        UPDATE_AWARD_TOTAL = 3,
        UPDATE_START = 4,
        UPDATE_BOSS_DIE = 6,
        UPDATE_END = 7,
        UPDATE_GUWU_INFO = 8,
        UPDATE_FIGHT_INFO = 9,
        UPDATE_BOSS_FIGHT = 10,
        UPDATE_ATTACK = 11,
        UPDATE_BEGIN_TIME = 12,
        UPDATE_TIPS = 13,
        UPDATE_RAND_EVEL_INFO = 14,
        UPDATE_LOG = 2000;

    /// <summary>What the fight is paid in.</summary>
    public const uint RewardItem = 900004;

    public const byte BossIsUp = 1;

    public const int GuwuMaxTime = 10, AttackGuwuId = 1, CritGuwuId = 2;

    private const uint AttackGuWuCostId = 1015, CritGuWuCostId = 1016;

    private readonly Dictionary<byte, List<PVipBossLog>> logdic = [];
    private Deadline restEnds;

    /// <summary>The time of the newest kill that is known, by type of log.</summary>
    public Dictionary<byte, uint> lastTime { get; } = [];

    public RandEvilInfoMsg_114_1? m_RandEvelInfo { get; private set; }

    /// <summary>The whole ranking, as it was last asked for.</summary>
    public WorldBossTopRankMsg_22_3? hurtRank { get; private set; }

    /// <summary>The result of the present fight, once it has come.</summary>
    public WorldBossRewardMsg_22_5? rewardMsg { get; set; }

    /// <summary>The fight against the world boss has ended.</summary>
    public bool IsOver { get; set; }

    /// <summary>Every blow counts this many times more.</summary>
    public uint GuwuCount { get; set; }

    public uint GuwuCost { get; private set; }

    /// <summary>Such as "20:30-21:00".</summary>
    public string ActivityTime { get; private set; } = "";

    public ushort RestTimes { get; private set; }
    public bool isDie { get; set; }
    public uint BossHp { get; set; }
    public uint countdownTime { get; set; }
    public long RestTimeLeft => restEnds.SecondsLeft;

    // The standing in the fight; rank 0 is none.
    public ushort MyRank { get; set; }
    public ulong MyTotalDamge { get; set; }
    public uint MyReward { get; set; }
    public List<PDamageRankRole> RankList { get; set; } = [];

    public SysPriceVo?[] GuWuCostList => field ??= [BaseDataMgr.instance.GetSysPriceVos(AttackGuWuCostId), BaseDataMgr.instance.GetSysPriceVos(CritGuWuCostId)];

    [At(RoleEntered.Bosses)]
    public void GetInfo() => Send(Module_22.write_22_1());

    public void GuWu() => SendOnce(Module_22.write_22_4());

    public void GetTopRank() => SendAndWait(Module_22.write_22_3());

    /// <summary>The newest answer first.</summary>
    public List<PVipBossLog> GetBossLog(byte type) => logdic.TryGetValue(type, out var log) ? log : logdic[type] = [];

    public void BossStart(WorldBossActivityInfoMsg_22_1 msg)
    {
        countdownTime = msg.countdownTime;
        restEnds = Deadline.In(msg.countdownTime, ClockKind.Server);
        isDie = msg.bossState != BossIsUp;
        GuwuCount = msg.guwuTimes;
        RestTimes = msg.restTimes;
        BossHp = msg.bossHp;
        GuwuCost = msg.guwuCost;
        ActivityTime = msg.activityTime;
        DataUpdate(UPDATE_START);
    }

    public void BroadcastRank(WorldBossBroadcastRankMsg_22_2 msg)
    {
        MyRank = msg.myRank;
        MyTotalDamge = msg.myTotalDamge;
        RankList = msg.rankList;
        MyReward = msg.myReward;
        DataUpdate(UPDATE_TIPS);
    }

    public void HurtRank(WorldBossTopRankMsg_22_3 msg)
    {
        hurtRank = msg;
        DataUpdate(UPDATE_HURT_RANK);
    }

    public void GuWuInfo(WorldBossGuwuMsg_22_4 msg)
    {
        GuwuCount = msg.count;
        DataUpdate(UPDATE_GUWU_INFO);
    }

    public void UpdateLog(DungeonVipBossLogMsg_8_66 msg)
    {
        GetBossLog(msg.type).InsertRange(0, msg.logList);
        lastTime[msg.type] = msg.latestTimestamp;
        DataUpdate(UPDATE_LOG);
    }

    public void UpdateRandEvelInfo(RandEvilInfoMsg_114_1 msg)
    {
        m_RandEvelInfo = msg;
        DataUpdate(UPDATE_RAND_EVEL_INFO);
    }
}
