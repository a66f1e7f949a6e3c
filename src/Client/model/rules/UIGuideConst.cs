namespace com.game.consts;

/// <summary>
/// Leads the player to a feature, from tasks, tips, chat links and buttons. Features say themselves how that is done, with a
/// <see cref="GuideAttribute"/>; an id that none has taken leads nowhere.
/// </summary>
public static partial class UIGuideConst
{
    /// <summary>Leads to the feature's NPC when it has one, or else straight to the feature.</summary>
    public static void openByUIGuideID(int id, object? otherData = null)
    {
        if (BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)id) is not { start_npc: not 0 } feature)
        {
            openByUIGuideID2(id, otherData);
            return;
        }
        if (MeVo.instance.CheckTeamFollowState(true)) return;
        AutoRoad.LeaveForNpc(feature.start_npc, () =>
        {
            MapControl.WalkToNpc(feature.start_npc);
            ViewManager.CloseAllView(false);
        });
    }

    /// <summary>In place of all that is open, unless the player may not use the feature yet.</summary>
    public static void LeaveFor(int id, object? otherData = null)
    {
        if (!OpenLevelLimitManager.CheckOpenState(id, isShowTips: true)) return;
        ViewManager.CloseAllView(force: false);
        openByUIGuideID(id, otherData);
    }

    /// <summary>Straight to the feature.</summary>
    public static void openByUIGuideID2(int id, object? otherData = null) => Guides.Follow(id, otherData);
}
