namespace com.game.module.WildBoss;

internal sealed class BossesButton() : FeatureButton(BarButton.btn_dungeonBoss)
{
    /// <summary>A boss that the player has bet on, or one in the field, is up.</summary>
    private static bool IsAnyUp => BossRandomMode.Instance.ShowTips || WildBossMode.Instance.isShowIcon;

    protected internal override void Opened(Lifetime whileOpen)
    {
        if (IsAnyUp) GlowOnce();
    }

    protected override void Open()
    {
        if (WildBossMode.Instance.ShowTips) WildBossMode.Instance.isOnClick = true;
        base.Open();
    }

    [At(MainDot.WildBoss)]
    private static bool IsOneDue() => WildBossMode.Instance is { ShowTips: true, isOnClick: false };

    [At(MainDot.HellBoss)]
    private static bool HasVipEntries() => HellBossMode.Instance.ShowTips;
}

/// <summary>Nobody sees it; it only tells the window of activities that somebody has answered a summons.</summary>
internal sealed class SummonsButton() : FeatureButton(BarButton.btn_devil)
{
    protected override bool IsWanted => BossRandomMode.Instance.IsOneHere;
}

/// <summary>Nobody sees it either; it tells of the world boss.</summary>
internal sealed class WorldBossButton() : FeatureButton(BarButton.worldBoss)
{
    protected override bool IsWanted => !BossMode.Instance.isDie;
}
