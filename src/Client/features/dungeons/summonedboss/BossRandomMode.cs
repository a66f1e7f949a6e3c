namespace com.game.module.SummonedBoss;

/// <summary>A few times a day one of five bosses is summoned, and players bet on which it will be.</summary>
public sealed partial class BossRandomMode : BaseMode<BossRandomMode>
{
    public const int
        UPDATE_FIRSTREQUEST = 1,
        UPDATE_LEFTDATA = 2,
        UPDATE_BET = 3,
        UPDATE_RIGHTBOSS = 4,
        UPDATE_REWARD = 5,
        UPDATE_DAMAGE = 6;

    /// <summary>The rates of a bet.</summary>
    public static readonly byte[] nums = [1, 2, 5, 10];

    private const int Feature = UIGuideConst.UI_GUIDE_BOSSRANDOM;

    /// <summary>A boss that the player has bet on is being fought.</summary>
    private bool _showTips;

    // The bet that is being put together: on which boss of the day, at which rate, and on whom.
    public ushort id { get; set; } = 1;
    public byte guessNum { get; set; } = 1;
    public List<uint> list_betBoss { get; } = [];
    public byte selectBossNum => (byte)list_betBoss.Count;

    /// <summary>None until the server has told.</summary>
    public List<PRandomBoss>? List_RandomBossInfo { get; private set; }

    public PRandomBoss? CureentRandomBossInfo { get; private set; }
    public string bossName { get; private set; } = "";
    public string bossTime { get; private set; } = "";

    public override bool ShowTips => _showTips && OpenLevelLimitManager.CheckOpenState(Feature, false);

    public bool IsOneHere => List_RandomBossInfo?.Exists(static boss => boss.bossState == (byte)BossStateType.Killing) == true;

    public static string HourOf(PRandomBoss boss) => $"{boss.bornHour:D2}:{boss.bornMin:D2}";

    public static string NameOf(uint monster) => BaseDataMgr.instance.Find<SysMonsterVo>(monster)?.name ?? "";

    public void RequestOpenView() => Send(Module_47.write_47_1());

    public void RequestRightInfo(ushort id) => Send(Module_47.write_47_6(id));

    public void RequestBet() => SendOnce(Module_47.write_47_2(id, guessNum, list_betBoss));

    public void RequestReward(RewardType type) => Send(Module_47.write_47_5(id, (byte)type));

    public bool IsSummonBossMap() => IsRing(MapParser.Instance.MapVo);

    public static bool IsRing(SysMapVo? map) => map is { type: MapTypeConst.MMO_COPY_MAP, subtype: MapTypeConst.CALL_BOSS };

    /// <summary>The boss to show first: one that is being fought, or else one that waits for a bet.</summary>
    public ushort SelectedBossId() =>
        (List_RandomBossInfo?.Find(static boss => boss.bossState == (byte)BossStateType.Killing)
            ?? List_RandomBossInfo?.Find(static boss => boss is { bossState: (byte)BossStateType.Guessing, betRate: 0 }))?.id ?? id;

    public bool IsGuessOK() => CureentRandomBossInfo is { } boss && boss.betBoss.Contains(boss.bornBoss);

    public bool ShowBossHistory() => Listed(id) is { betRate: not 0 };

    /// <summary>A boss is due within half an hour.</summary>
    public bool isShowBossIcon()
    {
        const int serverZone = 8 * 3600, day = 86400, notice = 1800;
        var second = (ServerTime.Instance.Timestamp + serverZone) % day;
        return List_RandomBossInfo?.Exists(boss =>
                boss.bossState == (byte)BossStateType.Guessing && boss.bornHour * 3600 + boss.bornMin * 60 - second is > 0 and <= notice) == true
            && OpenLevelLimitManager.CheckOpenState(Feature, false);
    }

    /// <summary>Makes a boss the one that is bet on, with nothing chosen.</summary>
    public void GetRandomBossData(ushort id)
    {
        guessNum = 1;
        list_betBoss.Clear();
        if (List_RandomBossInfo?.FindLast(boss => boss.id == id) is not { } current) return;
        CureentRandomBossInfo = current;
        bossTime = HourOf(current);
        if (current.bornBoss != 0) bossName = NameOf(current.bornBoss);
    }

    public List<PRandomBoss> getListTimeShort(List<PRandomBoss> list) => [.. list.OrderBy(static boss => boss.bornHour)];

    [At(BarOpened.SummonedBoss)]
    private void AskIfOpen()
    {
        if (MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(Feature)) RequestOpenView();
    }

    [At(LevelGained.SummonedBoss)]
    private void AskOnOpening()
    {
        if (RoleMode.Instance.HasJustReached(OpenLevelLimitManager.GetOpenLevel(Feature))) RequestOpenView();
    }
}
