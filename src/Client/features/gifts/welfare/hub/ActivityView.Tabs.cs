/*
 * Ties the template's tabs to their pages and keeps the column and the banner consistent. InitTabs
 * registers each tab with TabHost, giving what to run on opening and closing and, for some, when a
 * dot shows. Closing a page also hides the banner, so a page that wants one must call Describe
 * when entered. Other code of the hub shows or hides tabs mostly through SetThere, which
 * rearranges the column and replaces an open tab that goes.
 */
using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

// The tabs that the template has, and how one page gives way to the next.
public sealed partial class ActivityView
{
    private const string Cyan = "[00FFFF]";

    /// <summary>How far below the top of a list its first claimable row is brought.</summary>
    private const float ClaimableBelowTop = 65;

    /// <summary>
    /// Null until InitTabs has run, so curTab cannot be read before that.
    /// </summary>
    private TabHost tabs = null!;

    [Child("left")] private ScrollView tabScrollView;
    [Child("left/grid")] private Grid tabGrid;
    [Child("left/grid/900tab_mrjl")] private Toggle tab_mrjl;
    [Child("left/grid/901tab_hg")] private Toggle tab_hg;
    [Child("left/grid/902tab_dj")] private Toggle tab_dj;
    [Child("left/grid/902tab_zl")] private Toggle tab_zl;
    [Child("left/grid/904tab_zx")] private Toggle tab_zx;
    [Child("left/grid/904tab_zy")] private Toggle tab_hp;
    [Child("left/grid/905tab_payback")] private Toggle tab_payback;
    [Child("left/grid/906tab_bind")] private Toggle tab_bind;
    [Child("left/grid/907tab_cdkey")] private Toggle tab_cdkey;
    [Child("left/grid/908tab_fbinvite")] private Toggle tab_fbinvite;
    [Child("left/grid/999_yq")] private Toggle tab_yq;
    [Child("desc")] private SceneObject descObj;
    [Child("desc/label")] private Label descLabel;
    [Child("desc/labeldown")] private Label descLabelDown;
    [Child("right_payback")] private SceneObject paybackObj;
    [Child] private SceneObject right_award, right_cdkey, right_yq;

    public Toggle? curTab => tabs.Open;

    /// <summary>Opens the first of the everyday tabs that is there.</summary>
    public void setTabTrue() => Select(Array.Find([tab_mrjl, tab_dj, tab_zl, tab_zx, tab_cdkey], IsThere));

    public void MoveToNextCanGet(ActivityRewardView view)
    {
        var scroll = view.scrollView;
        // Back to the top first, so that the row's position is measured from a known state.
        scroll.ResetPosition();
        // The first in the order in which rows were added to itemDic. With nothing to claim, the
        // list stays at the top.
        if (view.itemDic.Values.FirstOrDefault(static row => row.status == StatusReward.Get) is not { } row) return;
        var top = scroll.Panel!.ViewArea.W;
        // The shift is the wanted height minus the row's present one. With the top at 200 and the
        // row at -300 it is 200 - 65 + 300 = 435, which brings the row to 135.
        scroll.MoveRelative(new(0, top - ClaimableBelowTop - scroll.Transform.InversePoint(row.Transform.Position).Y, 0));
        // A row near the end cannot come that high without leaving a gap, so the list is pulled
        // back within its bounds.
        scroll.RestrictWithinBounds(instant: true);
    }

    /// <summary>
    /// Asks for the tab's own flag, so the answer holds even while the whole window is still
    /// hidden.
    /// </summary>
    private static bool IsThere(Toggle tab) => tab.Object.ActiveSelf;

    private static void Caption(Toggle tab, string text) => tab.FindInChild<Label>("label")!.Text = text;

    private void InitTabs()
    {
        // Comes first, because Add puts the tabs into this host.
        tabs = new(WhileOpen, null);
        HideBanner();
        Add(tab_mrjl, TabPage.Of<LoginAwardView>(right_award, static view => view.OpenInHub()),
            () => Describe(Word("ActivityView_4500"), Word("ActivityView_4400")), static () => LoginAwardMode.Instance.ShowTips);
        Add(tab_cdkey, TabPage.Of<CdKeyView>(right_cdkey, static view => view.OpenInHub()),
            () => Describe(Word(GameConst.IsVantorTw ? "ActivityView_2700" : "ActivityView_900"), Word("ActivityView_4400")));
        Add(tab_zx, ListPage(ONLINE_REWARD), () => Describe(Word("ActivityView_500"), Word("ActivityView_4000")), static () => Mode.ShowOnlineGiftTips);
        Add(tab_dj, ListPage(LEVEL_REWARD), () => Describe(Word("ActivityView_600"), Word("ActivityView_4100")), static () => Mode.LevelTips);
        Add(tab_zl, ListPage(ZHANLI_REWARD), () => Describe(Word("ActivityView_1100")), static () => Mode.ZhanliTips);
        Add(tab_hg, ListPage(RETURN_LANDING), DescribeReturn, Mode.CheckReturnLandingGiftTips);
        Add(tab_bind, ListPage(BIND_REWARD), ShowBinding);
        Add(tab_fbinvite, ListPage(FBINVITE_REWARD), ShowInvitations);
        // The dot shows until the page has been entered once; ShowPayback sets the flag.
        Add(tab_payback, TabPage.Of(paybackObj), ShowPayback, static () => !Mode.isTestModeSee);
        // Registered without an entry action, as is the next one, so these two pages have no
        // banner.
        Add(tab_hp, TabPage.Of(hpflObj));
        Add(tab_yq, TabPage.Of(new ActivityInvitationCodeView(), right_yq));

        if (GameConst.IsVantorTw) Caption(tab_cdkey, Word("ActivityView_2600"));
        tab_payback.Object.SetActive(Mode.isTestMode && !GameConst.IsFantiVer);
        tab_fbinvite.Object.SetActive(GameConst.IsVantorTw && GameConfig.FuncMode != FUNCTION_MODE.TW_CHECK);
        ArrangeTabs();
    }

    /// <param name="entered">Runs when the page is shown. Unless it describes the page, there is no banner.</param>
    private void Add(Toggle tab, TabPage page, Action? entered = null, Func<bool>? dot = null) =>
        tabs.Add(new(tab, new(page.Open + entered, page.Close + HideBanner)) { Dot = dot });

    private TabPage ListPage(int type)
    {
        // The list must already be in viewDic. It is captured here, so replacing the entry later
        // would not reach this page.
        var list = viewDic[type];
        // The list is shown before it is scrolled to the first reward that can be claimed.
        return new(list.Show + (Action)(() => MoveToNextCanGet(list)), list.Hide);
    }

    /// <summary>
    /// Kinds without a case give null, as does GongGao when there are no announcements; Select
    /// ignores null.
    /// </summary>
    private Toggle? TabOf(ActivityType type) => type switch
    {
        ActivityType.LEVEL => tab_dj,
        ActivityType.ONLINE => tab_zx,
        ActivityType.Award => tab_mrjl,
        ActivityType.CDKEY => tab_cdkey,
        ActivityType.GongGao => tabGongGao.FirstOrDefault(),
        _ => null,
    };

    private void Select(Toggle? tab)
    {
        // A hidden tab is not opened, so callers must be ready for curTab to stay as it was.
        if (tab != null && IsThere(tab)) tabs.Show(tab);
    }

    private void HideBanner()
    {
        descObj.SetActive(false);
        // The invitation buttons sit above the page like the banner and go with it.
        fbInviteObj.SetActive(false);
    }

    /// <summary>When the open tab goes, another one opens.</summary>
    private void SetThere(Toggle tab, bool isThere)
    {
        // Fill calls this for tabs that mostly have not changed; returning here keeps the column
        // from jumping back to its start each time.
        if (IsThere(tab) == isThere) return;
        // The flag changes before setTabTrue runs, so the tab that goes cannot be chosen again.
        tab.Object.SetActive(isThere);
        ArrangeTabs();
        if (tab == curTab && !isThere) setTabTrue();
    }

    private void ArrangeTabs()
    {
        tabGrid.Reposition();
        tabScrollView.ResetPosition();
    }

    private void Describe(string text, string below = "")
    {
        descObj.SetActive(true);
        descLabel.Text = text;
        // An omitted second text clears what the previous page wrote there.
        descLabelDown.Text = below;
    }

    private void DescribeReturn()
    {
        // Without the activity there is no text, and the banner stays hidden.
        if (Mode.ReturnLanding is not { } activity) return;
        var date = TimeUtil.GetTimeYyyymmdd2;
        // Cyan opens a colour in the label's markup and [-] ends it.
        Describe($"{Word("ActivityView_2800")}{Cyan}{date(activity.startTime)}{Word("ActivityView_2900")}{date(activity.endTime)}\n[-]"
            + Word("ActivityView_3000", $"{Cyan}{date(activity.leaveTime)}[-]", $"{Cyan}{activity.leaveLvl}[-]") + activity.desc);
    }

    private void ShowPayback()
    {
        Describe(Word("ActivityView_800"), Word("ActivityView_4300"));
        Mode.isTestModeSee = true;
    }
}
