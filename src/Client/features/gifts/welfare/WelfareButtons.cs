namespace com.game.module.Welfare;

/// <summary>The door of the hub. Below it hangs a small button that counts down to the next online gift.</summary>
internal sealed class HubButton() : FeatureButton(BarButton.btn_denglujiangli)
{
    private Button online = null!;
    private Label value = null!;

    protected override void Init()
    {
        online = Node!.Get<Button>("btn_zaixianjiangli")!;
        value = online.Object.Get<Label>("value")!;
        online.onClick = static _ =>
        {
            ViewManager.CloseAllView(false);
            ActivityView.Instance.OpenView();
        };
    }

    protected internal override void Opened(Lifetime whileOpen) => whileOpen.Fill(() =>
    {
        var mode = ActivityMode.Instance;
        online.Object.SetActive(!ActivityView.CheckAllGet());
        whileOpen.CountDown(value, new(ClockKind.Real, mode.OnlineEndTime));
        if (!mode.ShowOnlineGiftTips) return;
        whileOpen.Stop(value);
        value.Text = Word("MainTopRightView_200");
    });

    [At(MainDot.LoginRewards)]
    private static bool HasGift() =>
        ActivityMode.Instance is var mode && (mode.LevelTips || mode.ShowOnlineGiftTips || mode.ZhanliTips || mode.ReturnTips || mode.CheckLoginTips());
}

internal sealed class SevenLoginsButton() : FeatureButton(BarButton.btn_sevenday)
{
    private static ActivityMode Mode => ActivityMode.Instance;

    protected override bool IsWanted => Mode.ShowSevenDay;

    protected internal override void Opened(Lifetime whileOpen)
    {
        whileOpen.Listen(Mode, Describe, ActivityMode.UPDATE_AWARD_INFO, ActivityMode.UPDATE_GET_AWARD);
        Describe();
    }

    /// <summary>Names the gift that waits, or else tomorrow's.</summary>
    private void Describe()
    {
        var day = Mode.GetOpenDay();
        var isTomorrow = day == ActivityMode.NoOpenDay;
        Node!.Find("today")!.SetActive(isTomorrow);
        Write("desc", ActivityConstant.Group(ActivityConstant.LOGIN_REWARD).ElementAtOrDefault(isTomorrow ? Mode.Day : day)?.words_outside ?? "");
    }

    [At(MainDot.SevenLogins)]
    private static bool HasGift() => Mode.LoginTips;
}

internal sealed class LoginDaysButton() : FeatureButton(BarButton.btn_login_reward)
{
    protected override void Open() => LoginGiftView.Instance.OpenView();

    [At(MainDot.LoginGift)]
    private static bool HasGift() => ActivityMode.Instance.CanGetLoginReward();
}

internal sealed class HundredGiftButton() : FeatureButton(BarButton.btn_hundred)
{
    private const string Seen = "ShowHundredTips";
    private const float SecondsToArrive = 2;

    protected override bool IsWanted => !ActivityMode.Instance.isGetHundred;

    protected internal override void Opened(Lifetime whileOpen)
    {
        whileOpen.Listen(ActivityMode.Instance, Announce, ActivityMode.UPDATE_HUNDRED_GIFT);
        if (MapMode.Instance.IsFirstInToScene) whileOpen.After(SecondsToArrive, AnnounceEarlyOffer);
    }

    protected override void Open()
    {
        base.Open();
        FirstShow.Remember(Seen);
    }

    /// <summary>The offer of a login comes while the map loads, before the bar listens. At a bad moment, or after another offer, it keeps its dot instead.</summary>
    private void AnnounceEarlyOffer()
    {
        if (MapParser.Instance.IsWildMap && !ViewManager.IsReading && !ViewManager.IsLoading) Announce();
    }

    private void Announce()
    {
        Refresh();
        if (IsShown && IsWanted)
            FirstShow.Prompt(Seen, static () => HundredGiftView.Instance.Offer());
    }

    [At(MainDot.HundredGift)]
    private static bool IsNew() => !ActivityMode.Instance.isGetHundred && !FirstShow.WasShown(Seen);
}

internal sealed class ActivityNoticeButton() : NoticeButton(Notice.gonggaoTips)
{
    private const int FirstLogins = 3;

    protected override bool IsWanted => LoginMode.Instance.LogInNum <= FirstLogins && ActivityMode.Instance.ShowGongGaoTips;

    protected override void Open() => ActivityNoticeView.Instance.OpenView();
}
