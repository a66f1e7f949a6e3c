/*
 * Adds tabs to the hub for content that the server defines, by copying two pattern tabs.
 * Announcements are added from Init; spending returns and login activities are brought up to date
 * on every Fill. Tabs are not destroyed when their content ends but hidden through SetThere. Their
 * callbacks look the data up again in ActivityMode when they run, so a tab shows the latest
 * answer.
 */
namespace com.game.module.Welfare;

// Tabs for what the server runs just now: announcements, spending returns and login activities.
public sealed partial class ActivityView
{
    /// <summary>
    /// A spending return's tab belongs to a position in Mode.ListGiftReturn, not to an id, so it
    /// can show another activity after an update.
    /// </summary>
    private readonly List<Toggle> tabGongGao = [], listGiftReturnTog = [];
    /// <summary>
    /// By activity id. A tab is made the first time its activity is on, and then reused.
    /// </summary>
    private readonly Dictionary<uint, Toggle> ActivityTabList = [];

    /// <summary>The spending returns that have been looked at in this opening.</summary>
    private readonly HashSet<uint> seenReturns = [];

    /// <summary>
    /// The pattern for announcements and for spending returns; login activities copy the one below.
    /// </summary>
    [Child("left/grid/tab000")] private Toggle tab_gonggao;
    [Child("left/grid/act_xhdl")] private Toggle tab_xsdl;
    [Child] private SceneObject right_xsdl, right_giftReturn;
    [Child("right_gonggao")] private SceneObject gongGaoObj;
    [Child("right_gonggao/desc/label")] private Label lblTitle;
    [Child("right_gonggao/panel/gonggao")] private Label lblGongGao;
    [Child("right_gonggao/panel")] private ScrollView activityScrollview;

    public void showGongGao()
    {
        if (!Mode.isGongGao) return;
        foreach (var notice in Mode.gongGaoMsg!.info)
        {
            var tab = CopyOf(tab_gonggao, $"{notice.order}", notice.tag);
            tabGongGao.Add(tab);
            // Captures the order number, by which the notice is looked up whenever the tab is
            // opened.
            Add(tab, TabPage.Of(gongGaoObj), () => ShowAnnouncement(notice.order));
        }
        ArrangeTabs();
    }

    public void updateGiftReturnTog()
    {
        if (Mode.ListGiftReturn is not { } activities) return;
        // Tabs from earlier calls are kept, so only positions beyond this count need a new one.
        var before = listGiftReturnTog.Count;
        for (var next = before; next < activities.Count; next++)
        {
            // The closures below need their own copy of the position; the loop variable is shared
            // and would have its final value by the time they run.
            var (tab, place) = (CopyOf(tab_gonggao, "", ""), next);
            listGiftReturnTog.Add(tab);
            Add(tab, TabPage.Of<GiftReturnView>(right_giftReturn, view => ShowSpending(view, Mode.ListGiftReturn![place])),
                dot: () => ActivityMode.IsShowGiftReturnTips && Mode.ListGiftReturn!.ElementAtOrDefault(place) is { } one && !seenReturns.Contains(one.id));
        }
        // Goes over old and new tabs alike. With three tabs and two activities, the third is
        // hidden.
        foreach (var (place, tab) in listGiftReturnTog.Index())
        {
            SetThere(tab, place < activities.Count);
            if (place >= activities.Count) continue;
            setGiftReturnTogInfo(tab.Object, activities[place]);
            // The open page is not entered again, so its banner is refreshed here.
            if (tab == curTab) DescribeSpending(activities[place]);
        }
        // Fresh copies are already active, so SetThere returned without arranging anything for
        // them.
        if (listGiftReturnTog.Count > before) ArrangeTabs();
    }

    public void setGiftReturnTogInfo(SceneObject go, PCostReturnGift vo)
    {
        var tab = go.Get<Toggle>()!;
        go.Name = $"giftReturn_{vo.id}";
        Caption(tab, vo.tag);
    }

    private static Toggle CopyOf(Toggle pattern, string name, string caption)
    {
        var copy = SceneObject.Copy(pattern.Object, pattern.Object.Parent);
        copy.Name = name;
        copy.SiblingIndex = pattern.Object.SiblingIndex;
        copy.SetActive(true);
        var tab = copy.Get<Toggle>()!;
        Caption(tab, caption);
        return tab;
    }

    private void ShowAnnouncement(ushort order)
    {
        // If the notice is gone the old text stays, but the scroll position is reset either way.
        if (Mode.GetGongGaoInfo(order) is { } notice)
        {
            lblTitle.Text = notice.title;
            lblGongGao.Text = notice.content;
        }
        activityScrollview.ResetPosition();
    }

    private void DescribeSpending(PCostReturnGift activity)
    {
        var date = TimeUtil.GetTimeYyyymmddHhmm;
        Describe($"{activity.desc}\n{Word("ActivityView_1300")}{date(activity.startTime)}-{date(activity.endTime)}");
    }

    private void ShowSpending(GiftReturnView view, PCostReturnGift activity)
    {
        DescribeSpending(activity);
        // The view must know its activity before it opens.
        view.ActivityId = activity.id;
        view.OpenView();
        seenReturns.Add(activity.id);
        // The hint goes out once every listed activity has been opened: with three listed, on the
        // third.
        if (Mode.ListGiftReturn!.TrueForAll(other => seenReturns.Contains(other.id))) ActivityMode.IsShowGiftReturnTips = false;
    }

    /// <summary>The festival shows its own activity.</summary>
    private void AddLoginActivities()
    {
        if (Mode.loginActivityList is not { } activities) return;
        foreach (var (id, activity) in activities)
        {
            // The holiday activity is kept out of this column, even within its time span.
            var isOn = id != ActivityMode.HolidayActivityId && Mode.CheckLoginActInTimeSpan(id);
            if (isOn && !ActivityTabList.ContainsKey(id)) AddLoginTab(id, activity.title);
            // An activity that has not been on yet has no tab and no list, so the lookup in
            // viewDic below would fail for it.
            if (!ActivityTabList.TryGetValue(id, out var tab)) continue;
            SetThere(tab, isOn);
            viewDic[(int)id].SetLoginLimitTimeData(activity);
        }
    }

    private void AddLoginTab(uint id, string title)
    {
        var page = SceneObject.Copy(right_xsdl, right_xsdl.Parent, keepPose: true);
        page.Name = $"right_{id}";
        // Must come before ListPage, which reads the list from viewDic.
        AddList((int)id, page);
        var tab = ActivityTabList[id] = CopyOf(tab_xsdl, $"act_{id}", title);
        Add(tab, ListPage((int)id), () => Describe(Mode.loginActivityList![id].desc), () => Mode.CheckActTips(id));
        ArrangeTabs();
    }
}
