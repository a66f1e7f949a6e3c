namespace com.game.module.RefinePlace;

public enum ZiFuState { free, working, finished }

public enum ZiFuLogType : byte { defense = 1, attack }

/// <summary>The manor, where the player's treasures refine goods, and whose furnace others come to rob.</summary>
public sealed partial class ZiFuMode : BaseMode<ZiFuMode>
{
    public const int MostPets = 4;

    /// <summary>The furnace, its countdown, the opponents, the defence log, the attack log.</summary>
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5;

    /// <summary>For the furnace's script.</summary>
    public byte ZiFuCommonHoleCount, ZiFuDiamHoleCount;

    /// <inheritdoc cref="ZiFuCommonHoleCount"/>
    public int buyAtkNumMax;

    /// <summary>Somebody has attacked, and the player has not looked at the log since.</summary>
    public bool showDefenseTips;

    private Timer? ticks;

    public ZifuInfoMsg_60_1 zifuInfo { get; private set; } = new();
    public ZifuAttackListMsg_60_8 zifuAttackInfo { get; private set; } = new();
    public ZifuLogInfoMsg_60_12 zifuDefenseLog { get; private set; } = new();
    public ZifuLogInfoMsg_60_12 zifuAttackLog { get; private set; } = new();

    /// <summary>What the last attack has brought, until it is shown on the next map.</summary>
    public List<PGoodsSimple> ziFuAttackAwards { get; private set; } = [];

    public uint refineLeftTime { get; private set; }

    /// <summary>The opponent of the next fight, or of the last.</summary>
    public PlayerVo? enemyPlayerVo { get; private set; }

    public override bool ShowTips => zifuInfo.state == (byte)ZiFuState.finished;

    public void updateZiFuInfo(ZifuInfoMsg_60_1 info)
    {
        zifuInfo = info;
        DataUpdate(UPDATE_CODE_1);
    }

    public void updateAttackList(ZifuAttackListMsg_60_8 opponents)
    {
        zifuAttackInfo = opponents;
        DataUpdate(UPDATE_CODE_3);
    }

    public void updateAttackAwards(List<PGoodsSimple> list) => ziFuAttackAwards = list;

    public void createEnemyVo(ZifuAttackMsg_60_10 msg) => enemyPlayerVo = ZiFuFightHelpClass.Instance.createEnemyVo(msg);

    /// <summary>The first page replaces a log, and the next one is added to it. Any other is dropped.</summary>
    public void updateZifuLog(ZifuLogInfoMsg_60_12 page)
    {
        var isAttack = page.type == (byte)ZiFuLogType.attack;
        var log = isAttack ? zifuAttackLog : zifuDefenseLog;
        if (page.page == 1) _ = isAttack ? zifuAttackLog = page : zifuDefenseLog = page;
        else if (page.page == log.page + 1)
        {
            log.info = [.. log.info, .. page.info];
            log.page = page.page;
            log.pageSum = page.pageSum;
        }
        DataUpdate(isAttack ? UPDATE_CODE_5 : UPDATE_CODE_4);
    }

    public void updateLeftTime(uint seconds)
    {
        refineLeftTime = seconds;
        if (seconds != 0) Timers.Replace(ref ticks, 1, 1, (int)seconds, runLeftTime);
        DataUpdate(UPDATE_CODE_2);
    }

    /// <summary>At the end the client takes the refining for finished, until the server says otherwise.</summary>
    public void runLeftTime()
    {
        if (refineLeftTime == 0) return;
        refineLeftTime--;
        DataUpdate(UPDATE_CODE_2);
        if (refineLeftTime != 0) return;
        zifuInfo.state = (byte)ZiFuState.finished;
        DataUpdate(UPDATE_CODE_1);
    }
}
