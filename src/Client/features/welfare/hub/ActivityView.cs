using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

/// <summary>The welfare hub: a column of tabs and the page of each. It stays invisible until the server has told of the online gifts.</summary>
[Guide(UIGuideConst.UI_GUIDE_LOGIN_AWARD), Guide(UIGuideConst.UI_GUIDE_SIGN)]
public sealed partial class ActivityView : WindowView<ActivityView>
{
    public const string Template = "UI/Activity/ActivityView.assetbundle";
    private const int OnlineGifts = 6;

    public enum ActivityType { LOGIN, LEVEL, ONLINE, TEST_PAYBACK, CDKEY, GongGao, ZhanLi, LoginLimitTime, FbInvite, Award }

    /// <summary>The tab to begin on. An unclaimed online gift goes before it.</summary>
    public ActivityType defType;

    /// <summary>The lists, by gift group or activity.</summary>
    public readonly Dictionary<int, ActivityRewardView> viewDic = [];

    /// <summary>The player has asked for the page of <see cref="defType"/> itself, so nothing goes before it.</summary>
    private bool isLed;
    private float lastTime;

    public override string url => Template;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;

    private static ActivityMode Mode => ActivityMode.Instance;

    public static bool CheckAllGet() => Mode.OnlineGiftList is { Count: >= OnlineGifts };

    public override void OpenView() => OpenView(LoginAwardMode.Instance.ShowTips ? ActivityType.Award : ActivityType.ONLINE);

    public void OpenView(ActivityType type)
    {
        if (!IsOpened) base.OpenView();
        defType = type;
    }

    /// <summary>For the panels that exist only as pages of the hub.</summary>
    public void LeadTo(ActivityType type)
    {
        isLed = true;
        OpenView(type);
        if (gameObject is { ActiveSelf: true }) Select(TabOf(type));
    }

    public override void RegisterUpdateHandler()
    {
        tab_zx.Object.SetActive(false);
        WhileOpen.Listen(Mode, UpdateHandler);
    }

    public override void Update()
    {
        if (gameObject is { ActiveSelf: false } && !WaitingView.Instance.IsOpened)
        {
            CloseView(); // the answer has not come
            return;
        }
        if (lastTime > 0 && (lastTime = Mode.OnlineGiftTime) <= 0) Mode.ApplyOnlineGiftInfo();
        Light(tab_zx, Mode.ShowOnlineGiftTips);
        Light(tab_mrjl, LoginAwardMode.Instance.ShowTips);
        foreach (var (id, tab) in ActivityTabList) Light(tab, Mode.CheckActTips(id));
    }

    protected override void Init()
    {
        LoginAwardMode.Instance.ApplySignInfo();
        foreach (var (group, page) in (ReadOnlySpan<(int, string)>)[(ONLINE_REWARD, "right_zx"), (LEVEL_REWARD, "right_dj"), (ZHANLI_REWARD, "right_zl"),
            (BIND_REWARD, "right_bind"), (FBINVITE_REWARD, "right_fbinvite"), (RETURN_LANDING, "right_hg")])
            AddList(group, FindChild(page)!);
        InitOffers();
        InitTabs();
    }

    protected override void AskServer()
    {
        Mode.ApplyReturnLandingInfo();
        Mode.ApplyLoginLimitTimeInfo();
        Mode.ApplyDayInfo();
        Mode.ApplyLevelGiftInfo();
        Mode.ApplyZhanliGiftInfo();
        Mode.ApplyFbInviteInfo();
        Mode.ApplyOnlineGiftInfo();
        Mode.SendhpflInfo();
    }

    protected override void HandleAfterOpenView()
    {
        showGongGao();
        gameObject!.SetActive(false);
        updateGiftReturnTog();
        WaitingView.Instance.OpenView(true, null);
    }

    protected override void HandleBeforeCloseView() => LeavePage();

    private ActivityRewardView AddList(int type, SceneObject page)
    {
        var list = viewDic[type] = new() { type = type };
        list.buildView(page);
        list.Hide();
        return list;
    }
}
