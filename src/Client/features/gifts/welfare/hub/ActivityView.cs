/*
 * Runs the life of the hub window and feeds ActivityMode's data into its lists. Init creates the
 * lists and then the tabs that refer to them; AskServer requests the data. HandleAfterOpenView
 * hides the window until the online-gift answer calls Appear, which fills the pages and picks the
 * first tab. Fill hands each list its states and decides which tabs are there, while Update asks
 * again when the online countdown ends.
 */
using static com.game.module.Welfare.ActivityConstant;
using static com.game.module.Welfare.ActivityMode;

namespace com.game.module.Welfare;

/// <summary>The welfare hub: a column of tabs and the page of each. It stays invisible until the server has told of the online gifts.</summary>
[Guide(UIGuideConst.UI_GUIDE_LOGIN_AWARD), Guide(UIGuideConst.UI_GUIDE_SIGN)]
public sealed partial class ActivityView : WindowView<ActivityView>
{
    public const string Template = "UI/Activity/ActivityView.assetbundle";
    /// <summary>
    /// CheckAllGet counts claimed online gifts against this number; a list not yet received counts
    /// as not finished.
    /// </summary>
    private const int OnlineGifts = 6;

    public enum ActivityType { LOGIN, LEVEL, ONLINE, TEST_PAYBACK, CDKEY, GongGao, ZhanLi, LoginLimitTime, FbInvite, Award }

    /// <summary>The tab to begin on. An unclaimed online gift goes before it.</summary>
    public ActivityType defType;

    /// <summary>The lists, by gift group or activity.</summary>
    public readonly Dictionary<int, ActivityRewardView> viewDic = [];

    /// <summary>The player has asked for the page of <see cref="defType"/> itself, so nothing goes before it.</summary>
    private bool isLed;
    /// <summary>
    /// The online countdown as last seen. Zero or less means that Update has nothing to watch.
    /// </summary>
    private float lastTime;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;

    private static ActivityMode Mode => ActivityMode.Instance;

    public static bool CheckAllGet() => Mode.OnlineGiftList is { Count: >= OnlineGifts };

    public override void OpenView() => OpenView(LoginAwardMode.Instance.ShowTips ? ActivityType.Award : ActivityType.ONLINE);

    public void OpenView(ActivityType type)
    {
        // An open hub keeps its tab; LeadTo is the way to switch it.
        if (IsOpened) return;
        defType = type;
        base.OpenView();
    }

    /// <summary>For the panels that exist only as pages of the hub.</summary>
    public void LeadTo(ActivityType type)
    {
        isLed = true;
        defType = type;
        // A visible hub switches at once. If it is open but still waiting for the server, OpenView
        // returns early, yet defType and isLed are already set and Appear follows them.
        if (gameObject is { ActiveSelf: true }) Select(TabOf(type));
        else OpenView(type);
    }

    public override void Update()
    {
        // The first test makes this ask once per countdown: when 0.5 drops to 0 it asks, and the
        // stored 0 then stops it until Fill sets a new time.
        if (lastTime > 0 && (lastTime = Mode.OnlineGiftTime) <= 0) Mode.ApplyOnlineGiftInfo();
    }

    protected override void Init()
    {
        // Lists come before InitTabs, because ListPage looks them up in viewDic.
        foreach (var (group, page) in (ReadOnlySpan<(int, string)>)[(ONLINE_REWARD, "right_zx"), (LEVEL_REWARD, "right_dj"), (ZHANLI_REWARD, "right_zl"),
            (BIND_REWARD, "right_bind"), (FBINVITE_REWARD, "right_fbinvite"), (RETURN_LANDING, "right_hg")])
            AddList(group, FindChild(page)!);
        InitOffers();
        InitTabs();
        showGongGao();
    }

    protected override void AskServer()
    {
        LoginAwardMode.Instance.ApplySignInfo();
        Mode.ApplyReturnLandingInfo();
        Mode.ApplyLoginLimitTimeInfo();
        Mode.ApplyDayInfo();
        Mode.ApplyLevelGiftInfo();
        Mode.ApplyZhanliGiftInfo();
        Mode.ApplyFbInviteInfo();
        Mode.SendhpflInfo();
        // This answer makes the window visible. If the request fails while no tab is open, the
        // window would stay hidden, so it is closed.
        WhileOpen.Ask<GiftOnlineGiftMsg_29_5>(Module_29.write_29_5(), _ => Appear(), failed: () =>
        {
            if (curTab == null) CloseView();
        });
    }

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen(Mode, HideBinding, BIND_AWARDS);
        // Undone by Appear; until then the player sees no half-filled pages.
        gameObject!.SetActive(false);
    }

    protected override void Fill()
    {
        var (level, power) = (MeVo.instance.Level, (long)MeVo.instance.FightPoint);
        // Online gifts are reached by position: an OnlineGiftType of 2 makes keys 0 and 1
        // claimable. Level and power gifts compare their threshold with the player's value
        // instead.
        ShowUntilClaimed(tab_zx, ONLINE_REWARD, static (_, key) => key < Mode.OnlineGiftType, Mode.OnlineGiftList?.ConvertAll(static place => (int)place));
        ShowUntilClaimed(tab_dj, LEVEL_REWARD, (gift, _) => gift.type <= level, Mode.LevelGiftList?.ConvertAll(static place => (int)place));
        ShowUntilClaimed(tab_zl, ZHANLI_REWARD, (gift, _) => gift.type <= power, Mode.ZhanliGiftList?.ConvertAll(static place => (int)place));
        if (Mode.ReturnLanding is { } welcome) viewDic[RETURN_LANDING].SetReturnLandingData(welcome);
        SetThere(tab_hg, Mode.ReturnLanding != null);
        CountInvitations();
        ShowRating();
        updateGiftReturnTog();
        AddLoginActivities();
        // Starts the watch in Update again with the new countdown.
        lastTime = Mode.OnlineGiftTime;
    }

    /// <summary>With the first answer about the online gifts. What waits to be claimed goes before the news.</summary>
    private void Appear()
    {
        // An open tab means that the window has already appeared, so a further answer does not
        // change the choice.
        if (curTab != null) return;
        gameObject!.SetActive(true);
        // Must precede the choice below, which depends on the tabs that Fill shows or hides.
        Fill();
        var wanted = TabOf(defType);
        // A page asked for through LeadTo comes first, then online gifts. If the level tab is
        // gone, power gifts or the code page follow. Otherwise the wanted tab opens, or the first
        // announcement when the wanted one was the finished online tab.
        if (isLed) Select(wanted);
        else if (IsThere(tab_zx)) Select(tab_zx);
        else if (!IsThere(tab_dj)) Select(IsThere(tab_zl) ? tab_zl : tab_cdkey);
        else Select(wanted == tab_zx ? tabGongGao.FirstOrDefault() : wanted);
        // The chosen tab may be null or hidden, so an everyday tab is the fallback.
        if (curTab == null) setTabTrue();
    }

    /// <summary>When all are claimed, the tab goes.</summary>
    private void ShowUntilClaimed(Toggle tab, int group, Func<SysGiftVo, int, bool> isReached, List<int>? claimed)
    {
        // Null means that the list has not arrived; the tab is left as it is.
        if (claimed == null) return;
        ShowGifts(group, isReached, claimed);
        // With six gifts, five claimed keep the tab and six remove it.
        SetThere(tab, claimed.Count < viewDic[group].giftList.Count);
    }

    /// <param name="claimed">Places, from 1.</param>
    private void ShowGifts(int group, Func<SysGiftVo, int, bool> isReached, List<int> claimed)
    {
        var list = viewDic[group];
        // Claimed is tested before reached, as a claimed gift normally meets its condition too.
        // Keys count from 0 and places from 1, so key 0 is looked up as 1.
        foreach (var (key, gift) in list.giftList.Index())
            list.statusList[key] = claimed.Contains(key + 1) ? StatusReward.hadGet : isReached(gift, key) ? StatusReward.Get : StatusReward.canNotGet;
        // Called after the loop because it builds the rows from statusList.
        list.InitItemList();
    }

    private void HideBinding()
    {
        // Only ever hides the tab; a state of Not leaves it alone.
        if (Mode.BindAccountRewardState != BindAcountAwardType.Not) SetThere(tab_bind, false);
    }

    private ActivityRewardView AddList(int type, SceneObject page)
    {
        // The type is set before buildView, because the list's Init loads its gifts by it. The
        // list starts hidden and is shown by its tab.
        var list = viewDic[type] = new() { type = type };
        list.buildView(page);
        list.Hide();
        return list;
    }
}
