/*
 * Turns RankMode.m_AcitivitysDic into a column of tabs and opens the panel of players or of guilds
 * for the chosen contest. AskServer requests the contests through RankControl; RankMode stores the
 * answer, and Fill draws from there. A contest is known by its id, RankMode.Contests plus a rank
 * type, which the static methods map to a goal text, a feature or a ranking tab. ContestsButton
 * leads here while RankMode has contests for these tabs.
 */
using static com.game.consts.UIGuideConst;
using static com.game.module.Ranks.RankMode;

namespace com.game.module.Ranks;

/// <summary>The contests of a new server: one tab each, and beside them the chosen one.</summary>
public sealed partial class TopListActivitiesView : WindowView<TopListActivitiesView>
{
    public const string Template = "UI/TopList/TopListActivitiesView.assetbundle";

    /// <summary>
    /// Each is RankMode.Contests plus a rank type, as 20022 is 20000 + 22 (WIND), so these numbers
    /// and those in RankMode must change together.
    /// </summary>
    public const uint
        TOP_LIST_ACTIVITE_LEVEL = 20001,
        TOP_LIST_ACTIVITE_FIGHT = 20002,
        TOP_LIST_ACTIVITE_CLIMB = 20004,
        TOP_LIST_ACTIVITE_TRUMP = 20021,
        TOP_LIST_ACTIVITE_WIND = 20022,
        TOP_LIST_ACTIVITE_MOUNT = 20023,
        TOP_LIST_ACTIVITE_ELF = 20024,
        TOP_LIST_ACTIVITE_SHENBING = 20025,
        TOP_LIST_ACTIVITE_DANCER = 20026,
        TOP_LIST_ACTIVITE_SPELLBOOK = 20027,
        TOP_LIST_ACTIVITE_HUANLING = 20028,
        TOP_LIST_ACTIVITE_GUILD = 20031,
        TOP_LIST_ACTIVITE_WEDDINGPARTY = 20032;

    [Child("function/grid")] private RowList m_FunGrid;
    [Child] private SceneObject activities;
    [Child] private SceneObject guildActivities;

    /// <summary>
    /// An id and not a place, because a new answer may reorder or shorten the tabs; Fill looks the
    /// place up again.
    /// </summary>
    private uint chosen;

    public override string url => Template;

    private static RankMode Mode => RankMode.Instance;

    /// <summary>
    /// The cast comes before the subtraction, so an id below 20000 gives a negative number and
    /// takes the last arm. For BATTLE the condition is a floor, shown by its name.
    /// </summary>
    public static string GetActivityGoal(PRankActivity info) => ((int)info.rankType - Contests) switch
    {
        PET or WIND or MOUNT or SHENBING or DANCER or HUANLING => Word("TopListActivitiesView_2800", info.goalName, info.condition),
        BATTLE => Word("TopListActivitiesView_2900", info.goalName, NameOfFloor(info.condition)),
        FIGHT => Word("TopListActivitiesView_2900", info.goalName, info.condition),
        LEVEL => Word("TopListActivitiesView_2600", info.goalName, info.condition),
        _ => Word("TopListActivitiesView_2700", info.goalName, info.condition),
    };

    /// <summary>Where the player stands, with a link to the feature; empty for a contest without one, or while that is locked.</summary>
    public static string GetActivityInfo(PRankActivity info)
    {
        var feature = FeatureOf(info.rankType);
        if (feature == 0 || !OpenLevelLimitManager.CheckOpenState(feature, false)) return "";
        // FeatureOf knows three features, so the last arm serves UI_GUIDE_WING. A climb value of 0
        // is not looked up as a floor but gets a text of its own.
        return feature switch
        {
            UI_GUIDE_CLIMB_TOWER => Word("TopListActivitiesView_3500", info.curValue == 0 ? Word("TopListActivitiesView_3900") : NameOfFloor(info.curValue),
                ColorConst.GreenText(Word("TopListActivitiesView_3600"))),
            UI_GUIDE_MOUNT_ADVANCE => Word("TopListActivitiesView_3300", info.curValue, ColorConst.GreenText(Word("TopListActivitiesView_3400"))),
            _ => Word("TopListActivitiesView_3100", info.curValue, ColorConst.GreenText(Word("TopListActivitiesView_3200"))),
        };
    }

    public static void OpenActivityGuideID(uint id) => openByUIGuideID2(FeatureOf(id));

    /// <summary>
    /// Contest 20022 opens tab 22. One whose type is not listed, such as 20005, is passed as 0, for
    /// which TopListView takes its first tab.
    /// </summary>
    public static void OpenActivityRank(uint id) =>
        TopListView.Instance.OpenView((int)id - Contests is (LEVEL or FIGHT or BATTLE or (>= PET and <= HUANLING) or GUILD) and var type ? (byte)type : (byte)0, false);

    protected override void Init()
    {
        TopListActivitiesInfoView.Instance.HostIn(activities);
        TopListGuildActivitiesInfoView.Instance.HostIn(guildActivities);
    }

    protected override void AskServer() => RankControl.Instance.Send20_2();

    protected override void HandleAfterOpenView()
    {
        Mode.m_IsShowHHHD = false;
        // An answer that leaves these tabs without a contest closes the window.
        WhileOpen.Listen(Mode, CloseWhenOver, UPDATE_SERVER_ACTIVITY);
    }

    protected override void Fill()
    {
        m_FunGrid.Show(Mode.m_AcitivitysDic.Values, (row, contest) =>
        {
            row.Object.Name = $"{contest.rankType}";
            row.Text("name", contest.rankName + (contest.state == NotBegun ? Word("TopListActivitiesView_3800") : ""));
            row.Show("disable", contest.state == Ended);
            row.Show("hhhd", CanClaim(contest));
            // An ended contest keeps its tab, but with the collider off it takes no click.
            row.Get<BoxCollider>("").Enabled = contest.state != Ended;
            row.OnClick(() => Choose(row.Index));
        });
        // If the chosen contest is gone, or none was chosen yet, the first tab is taken; an empty
        // list leads to no choice.
        if (Mode.m_AcitivitysDic.IndexOf(chosen) is >= 0 and var place) m_FunGrid.Selected = place;
        else if (m_FunGrid.Count > 0) Choose(0);
    }

    protected override void HandleBeforeCloseView() => ClosePanels();

    private static int FeatureOf(uint id) => id switch
    {
        TOP_LIST_ACTIVITE_CLIMB => UI_GUIDE_CLIMB_TOWER,
        TOP_LIST_ACTIVITE_WIND => UI_GUIDE_WING,
        TOP_LIST_ACTIVITE_MOUNT => UI_GUIDE_MOUNT_ADVANCE,
        _ => 0,
    };

    private static string NameOfFloor(uint floor) => ClimbTowerMode.Instance.GetFullName(BaseDataMgr.instance.GetTower(floor));

    private static void ClosePanels()
    {
        TopListActivitiesInfoView.Existing?.CloseView();
        TopListGuildActivitiesInfoView.Existing?.CloseView();
    }

    private void CloseWhenOver()
    {
        if (!Mode.m_IsShowActivity) CloseView();
    }

    private void Choose(int index)
    {
        // Fill shows the dictionary's values in their order, so a row's index also finds the key.
        // The two must not drift apart.
        chosen = Mode.m_AcitivitysDic.GetAt(m_FunGrid.Selected = index).Key;
        // Both are closed first, so a change between two contests of players also opens that panel
        // anew, with the new id.
        ClosePanels();
        if (chosen == TOP_LIST_ACTIVITE_GUILD) TopListGuildActivitiesInfoView.Instance.OpenView(chosen);
        else TopListActivitiesInfoView.Instance.OpenView(chosen);
    }
}

internal sealed class ContestsButton() : FeatureButton(BarButton.btn_kfhd)
{
    protected override bool IsWanted => RankMode.Instance.m_IsShowActivity;

    protected override void Open() => TopListActivitiesView.Instance.OpenView();
}
