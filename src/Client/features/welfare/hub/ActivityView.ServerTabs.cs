/*
 * Builds tabs at run time by copying a pattern, because their number comes from the server.
 * Announcements share one page, as do spending returns, while a login activity gets its own copy
 * of a page and its own list in viewDic. Tabs of spending returns are matched to the news by
 * position, those of login activities by id. Choosing a tab reads the mode's data again, so it
 * shows the latest state.
 */
namespace com.game.module.Welfare;

// Tabs for what the server runs just now: announcements, spending returns and login activities.
public sealed partial class ActivityView
{
    private readonly List<Toggle> tabGongGao = [], listGiftReturnTog = [];
    private readonly Dictionary<uint, Toggle> ActivityTabList = [];

    /// <summary>The spending returns that have been looked at in this opening.</summary>
    private readonly HashSet<uint> seenReturns = [];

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
            Add(tab, TabPage.Of(gongGaoObj), () => ShowAnnouncement(notice.order));
        }
        // Announcements take over as the tab to begin on, unless the player was led to a certain
        // page.
        if (!isLed) defType = ActivityType.GongGao;
        ArrangeTabs();
    }

    public void updateGiftReturnTog()
    {
        if (Mode.ListGiftReturn is not { } activities) return;
        var before = listGiftReturnTog.Count;
        // Tabs are added but never removed, and tab n stands for activity n. With two tabs and
        // three activities this makes one more, for place 2.
        for (var next = before; next < activities.Count; next++)
        {
            // The loop variable is shared by all the closures, so each tab needs its own copy of
            // the place. Without it they would all look past the end of the list.
            var (tab, place) = (CopyOf(tab_gonggao, "", ""), next);
            listGiftReturnTog.Add(tab);
            Add(tab, TabPage.Of<GiftReturnView>(right_giftReturn, view => ShowSpending(view, Mode.ListGiftReturn![place])));
        }
        foreach (var (place, tab) in listGiftReturnTog.Index())
        {
            // When the list has shrunk, the tabs left over are hidden and can serve again once it
            // grows.
            SetThere(tab, place < activities.Count);
            if (place < activities.Count) setGiftReturnTogInfo(tab.Object, activities[place]);
        }
        if (listGiftReturnTog.Count > before) ArrangeTabs();
    }

    public void setGiftReturnTogInfo(SceneObject go, PCostReturnGift vo)
    {
        var tab = go.Get<Toggle>()!;
        go.Name = $"giftReturn_{vo.id}";
        Caption(tab, vo.tag);
        // The light needs both the mode's flag and an id not yet looked at, so clearing the flag
        // puts out the lights at the next update.
        Light(tab, ActivityMode.IsShowGiftReturnTips && !seenReturns.Contains(vo.id));
    }

    private static Toggle CopyOf(Toggle pattern, string name, string caption)
    {
        var copy = SceneObject.Copy(pattern.Object, pattern.Object.Parent);
        (copy.Name, copy.SiblingIndex) = (name, pattern.Object.SiblingIndex);
        // Switched on explicitly, so that the copy shows even if the pattern is hidden.
        copy.SetActive(true);
        var tab = copy.Get<Toggle>()!;
        Caption(tab, caption);
        return tab;
    }

    private void ShowAnnouncement(ushort order)
    {
        if (Mode.GetGongGaoInfo(order) is { } notice) (lblTitle.Text, lblGongGao.Text) = (notice.title, notice.content);
        activityScrollview.ResetPosition();
    }

    /// <summary>
    /// Runs when its tab is chosen and expects curTab to be that tab already, since it puts out the
    /// light there.
    /// </summary>
    private void ShowSpending(GiftReturnView view, PCostReturnGift activity)
    {
        var date = TimeUtil.GetTimeYyyymmddHhmm;
        Describe($"{activity.desc}\n{Word("ActivityView_1300")}{date(activity.startTime)}-{date(activity.endTime)}");
        view.ActivityId = activity.id;
        view.OpenView();
        seenReturns.Add(activity.id);
        Light(curTab!, false);
        // Once every current activity has been looked at, the shared flag goes down too. With ids
        // 4 and 9, looking at 4 alone leaves it up.
        if (Mode.ListGiftReturn!.TrueForAll(other => seenReturns.Contains(other.id))) ActivityMode.IsShowGiftReturnTips = false;
    }

    /// <summary>The festival shows its own activity.</summary>
    private void AddLoginActivities()
    {
        foreach (var (id, activity) in Mode.loginActivityList!)
        {
            if (id == ActivityMode.HolidayActivityId || !Mode.CheckLoginActInTimeSpan(id)) continue;
            if (ActivityTabList.TryGetValue(id, out var tab))
            {
                // The tab exists from earlier news, so just its list takes the new data; a second
                // copy would double the tab.
                viewDic[(int)id].SetLoginLimitTimeData(activity);
                continue;
            }
            tab = ActivityTabList[id] = CopyOf(tab_xsdl, $"act_{id}", activity.title);
            var page = SceneObject.Copy(right_xsdl, right_xsdl.Parent, keepPose: true);
            page.Name = $"right_{id}";
            // Activities share viewDic with the gift groups, so an activity id must differ from
            // the group numbers or AddList would replace that group's list.
            AddList((int)id, page).SetLoginLimitTimeData(activity);
            Add(tab, ListPage((int)id), () => Describe(Mode.loginActivityList[id].desc));
        }
        ArrangeTabs();
    }

    private void MarkClaimedDay()
    {
        // The reward is matched to the activity of the current tab. If no tab matches, the default
        // pair holds a null toggle, which fails the pattern and ends the method.
        if (ActivityTabList.FirstOrDefault(pair => pair.Value == curTab) is not (var id, { }) || Mode.loginLimitTimeReward is not { } day) return;
        var (activity, list) = (Mode.loginActivityList![id], viewDic[(int)id]);
        // A timed activity has its one changing gift at place 0. Otherwise days count from 1 and
        // places from 0, so day 3 marks place 2.
        if (activity.type == ActivityConstant.Timed) list.setItemResttime(0, activity.restTime);
        else list.setItemStatus(day.day - 1, (StatusReward)day.state);
        // Cleared so that the same reward is not applied twice.
        Mode.loginLimitTimeReward = null;
    }
}
