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
        MapControl.WalkToNpc(feature.start_npc);
        ViewManager.CloseAllView(false);
    }

    /// <summary>Straight to the feature.</summary>
    public static void openByUIGuideID2(int id, object? otherData = null) => Guides.Follow(id, otherData);
}
