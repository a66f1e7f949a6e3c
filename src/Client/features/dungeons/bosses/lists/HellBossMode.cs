namespace com.game.module.WildBoss;

/// <summary>How often the player may still visit the bosses that only receive VIPs.</summary>
public sealed class HellBossMode : BaseMode<HellBossMode>
{
    public const uint TicketPrice = 4916;
    public const int LeastVip = 4;
    public const int UPDATE_TIMES = 2;

    public byte remainTimes { get; private set; }
    public byte totalTimes { get; private set; }

    /// <summary>The player has not looked at them today.</summary>
    public bool firstShowTips { get; set; } = true;

    /// <summary>The server has not told the counts yet.</summary>
    public bool isOpenView { get; private set; } = true;

    public override bool ShowTips => remainTimes != 0 && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_HELL_BOSS, false);

    public void UpdateTimes(DungeonVipBossInfoMsg_8_65 msg)
    {
        firstShowTips |= isOpenView;
        totalTimes = msg.totalTimes;
        remainTimes = msg.remainTimes;
        DataUpdate(UPDATE_TIMES);
        isOpenView = false;
    }

    [At(DayCrossed.HellBoss)]
    private void BeginDay() => firstShowTips = true;
}
