namespace com.game.module.WildBoss;

/// <summary>The bosses of the open field: which are dead, when they come back, and which bosses the player follows.</summary>
public sealed class WildBossMode : BaseMode<WildBossMode>
{
    public const int
        UPDATE_INFO_LIST = 1000,
        UPDATE_HURT_RATE = 1001,
        UPDATE_ROLE_NUM = 1002,
        UPDATE_BOSS_STATE = 1003,
        UPDATE_TARGET_STATE = 1006,
        UPDATE_FIELD_BOSS_FOLLOW = 1008,
        UPDATE_FIELD_BOSS_BORN = 1009;

    /// <summary>The state of a boss that waits for its hour, in the field and at home.</summary>
    public const uint Dead = 2;

    public const byte Unfollow = 0, Follow = 1;

    private const int SecondsOfWarning = 180;

    private DateTime pressedBefore, openedBefore;

    /// <summary>By boss id.</summary>
    public Dictionary<uint, uint> bossStateDic { get; } = [];

    public string bossTargetName { get; private set; } = "";
    public List<PFieldBoss> infoList { get; set; } = [];
    public bool isShowIcon { get; set; }

    /// <summary>The player has pressed the main screen's button, or opened the tab, before the next return of a boss.</summary>
    public bool isOnClick { get => pressedBefore == Returns; set => pressedBefore = value ? Returns : default; }
    public bool isViewOnClick { get => openedBefore == Returns; set => openedBefore = value ? Returns : default; }

    public List<ushort> FieldBossFollowList { get; private set; } = [];
    public List<SysWildBossVo> bossVOList => field ??= [.. BossLair.In(BossGroup.Field).Select(static lair => lair.Boss)];

    /// <summary>A field boss is about to return.</summary>
    public override bool ShowTips =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_WILDBOSS, false) && SoonestReturn - SecondOfDay < SecondsOfWarning;

    private static int SecondOfDay => (int)TimeUtil.GetServerDateTime().TimeOfDay.TotalSeconds;

    /// <summary>When the next boss does.</summary>
    private DateTime Returns => TimeUtil.GetServerDateTime().Date.AddSeconds(SoonestReturn);

    /// <summary>In seconds of the day; never where the table has no boss of the field.</summary>
    private int SoonestReturn => bossVOList.Select(NextReturn).DefaultIfEmpty(int.MaxValue).Min();

    /// <summary>How long it is until the boss's next return.</summary>
    public string GetDownCountStr(SysWildBossVo? WildBossVo) => WildBossVo == null ? "" : TimeUntil(WildBossVo) switch
    {
        { Hours: 0 } left => $"{left.Minutes}{Word("WildBossMode_100")}{left.Seconds}{Word("WildBossMode_200")}",
        var left => $"{left.Hours}{Word("WildBossMode_300")}{left.Minutes}{Word("WildBossMode_400")}{left.Seconds}{Word("WildBossMode_500")}",
    };

    /// <summary>What the clock shows at the boss's next return.</summary>
    public string GetDownCountSpecificStr(SysWildBossVo? WildBossVo) =>
        WildBossVo == null ? "" : $@"{TimeSpan.FromSeconds(NextReturn(WildBossVo)):hh\:mm}";

    public void updateBossTargetName(string name) => DataUpdateWithParam(UPDATE_TARGET_STATE, bossTargetName = name);

    public void UpdateFieldBossFollowListMsg(List<ushort> list) => FieldBossFollowList = [.. list.Distinct()];

    public void UpdateFieldBossFollowMsg(FieldBossFollowMsg_58_8 msg)
    {
        FieldBossFollowList.Remove(msg.id);
        if (msg.type == Follow) FieldBossFollowList.Add(msg.id);
        DataUpdateWithParam(UPDATE_FIELD_BOSS_FOLLOW, msg);
    }

    public void UpdateFieldBossBornNotifyMsg(List<ushort> list) => DataUpdateWithParam(UPDATE_FIELD_BOSS_BORN, list);

    /// <summary>In seconds of the day.</summary>
    internal static int NextReturn(SysWildBossVo boss) => BossSchedule.Next(boss.time, SecondOfDay);

    private static TimeSpan TimeUntil(SysWildBossVo boss) => TimeSpan.FromSeconds(NextReturn(boss) - SecondOfDay);
}
