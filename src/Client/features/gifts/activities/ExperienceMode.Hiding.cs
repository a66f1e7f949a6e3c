using static com.game.consts.UIGuideConst;

namespace com.game.module.Activities;

// The window keeps out of the way while a panel that was opened from it is up. Most activities have the id of their panel.
public sealed partial class ExperienceMode
{
    /// <summary>All that has been opened from the window in this login.</summary>
    public readonly List<int> list_activityId = [];

    /// <summary>The tabs of the dungeons' window, and the pages that count as its story dungeons.</summary>
    public readonly int[] copyPanelId = [UI_GUIDE_TEAMCOPY, UI_JUQINGFUBEN, UI_DAILY_DUNGEON_EXP, UI_DAILY_DUNGEON_GOLD, UI_GUIDE_WUXINGSHILIAN];
    public readonly List<int> childViewListId = [UI_MATERIAL_MOUNT, UI_MATERIAL_TRUMP, UI_MATERIAL_WING, UI_MATERIAL_DANCER, UI_MATERIAL_SHENBING, UI_MATERIAL_SPELLBOOK];

    private static SceneObject? Hub => ExperienceView.Existing is { IsOpened: true } hub ? hub.gameObject : null;

    public bool CheckIsCopy(int panelid) => copyPanelId.Contains(panelid);

    public void SwitchViewId(int panelId)
    {
        if (childViewListId.Contains(panelId)) Remember(UI_JUQINGFUBEN);
    }

    /// <summary>A panel opens over the window. True when the window makes way, and the panel takes over the money bar.</summary>
    public bool OpenTheViewIsHideExperView(int panelId)
    {
        if (!TakesHubsPlace(panelId)) return false;
        Hub?.SetActive(false);
        return true;
    }

    /// <summary>A panel has closed: the window comes back after the last.</summary>
    public void CloseTheViewIsShowExperView(int panelId)
    {
        if (Hub is not { } hub || !TakesHubsPlace(panelId) || ActivitysContainIsOpen()) return;
        hub.SetActive(true);
        MoneyView.Instance.OpenView(ExperienceView.Instance);
    }

    public bool ActivitysContainIsOpen() => ViewManager.openViewList.Exists(view => view.IsOpened && TakesHubsPlace(view.panelID));

    /// <summary>The windows of dungeons and bosses always do; the window's own pages never.</summary>
    private bool TakesHubsPlace(int panelId) => panelId switch
    {
        UI_COPYMAIN or UI_JUQINGFUBEN or UI_GUIDE_RAND_EVEL => true,
        UI_GUIDE_WILDBOSS or UI_GUIDE_BOSSRANDOM => list_activityId.Count > 0,
        0 or UI_GODSTONE or UI_GUILD_FINDBACK => false,
        _ => list_activityId.Contains(panelId),
    };

    private void Remember(int panelId)
    {
        if (!list_activityId.Contains(panelId)) list_activityId.Add(panelId);
    }
}
