namespace com.game.module.Guild;

// The red dots.
public sealed partial class GuildMode
{
    /// <summary>Somebody has applied since the player last came through the main screen's door.</summary>
    public bool havNewApply { get; private set; }

    public bool ShowApplyTips => CheckPermission() && VerifyList is [_, ..];

    public override bool ShowTips =>
        base.ShowTips || havNewApply || Me.guildId != 0 && (HasPrayers || GuildSlayMode.Instance.BossIsLive && HasSlayRounds);

    public bool HasPrayers => prayTimes != maxPrayTimes;

    public static bool HasSlayRounds =>
        GuildSlayMode.Instance.GuildSlayInfoMsg is { roundTimes: not 0 } && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUILD_SLAY, false);

    protected override bool HasReminder() => checkNeedTips();

    /// <summary>The player is old enough for guilds, and has never looked at them.</summary>
    public bool checkNeedTips() =>
        Me.Level >= OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GUIDE_GUILD) && !LocalVarManager.GetBool(LocalVarConst.GUILD_VIEW_HAS_OPEN);

    public void NewApply(bool isNew)
    {
        havNewApply = isNew;
        if (isNew && GuildMemberView.Existing is { IsOpened: true }) VerifyGuildList();
    }

    public void RememberVisit()
    {
        if (LocalVarManager.GetBool(LocalVarConst.GUILD_VIEW_HAS_OPEN)) return;
        LocalVarManager.SetBool(LocalVarConst.GUILD_VIEW_HAS_OPEN, true);
        NeedReCheckTips = true;
    }

    [At(MainDot.Guild)]
    private bool HasNews() => ShowTips;
}
