namespace Lanternvale.Roads;

// From the program's first frame into the world, by the game's own way but without the clicks.
internal sealed partial class Trip
{
    private const string Version = "1.1.0";

    /// <summary>So long the game says where the hero has arrived.</summary>
    private const float Greeting = 2;

    public string Channel { get; set; } = "000001";
    public bool HasStories { get; set; }
    public bool HasGuides { get; set; }
    public bool HasAdvice { get; set; }
    public bool HasOffers { get; set; }

    /// <summary>Offers that fly in by themselves count as seen.</summary>
    private static void PassOverOffers()
    {
        ReadOnlySpan<string> offers =
        [
            "ShowHundredTips", "btn_Recharge", "btn_zeroGift", "btn_Newtouzi", "btn_mouthCard", "shouchongSmall", "shouchongBig", "ShowPay",
            LimitTimeChallengeMode.FirstActiveKey, LevelingPlaceView.OfferKey,
        ];
        foreach (var key in offers)
            if (MeVo.instance.Id != 0 && !FirstShow.WasShown(key)) FirstShow.Remember(key);
    }

    public void Launch()
    {
        if (AppStart.This != null) throw new RoadFailure("a road begins once");
        ClientUpdate.ChosenDomain = _theatre.Web.Address;
        foreach (var service in Enum.GetValues<Service>())
            foreach (var edition in Enum.GetValues<EditionGroup>()) ServiceAddresses.Set(service, edition, _theatre.Web.Address);
        GameActivity.Install(Channel, Version, knowsPlayer: false);
        AppStart.Launch();
        OwnAccountService.Base = _theatre.Web.Address;
        Await(60, static () => LoginView.Existing is { IsOpened: true } || EngLoginView.Instance.IsOpen() ? null : "the sign-in does not come");
        if (EngLoginView.Instance.IsOpen()) SignInAsGuest();
        Await(60, static () => LoginView.Existing is { IsOpened: true, Info: not null } ? null : "the list of worlds does not come");
        Await(60, static () => AssetManager.Instance.IsLoading ? "the loads of the sign-in do not end" : null); // a person takes that long to type
        if (HasGuides) return;
        BaseDataMgr.instance.GetDicByType<SysGuideVo>()?.Clear();
        GuideScriptManager.Instance.ReadScripts("");
    }

    /// <summary>The English edition has accounts of its own.</summary>
    private void SignInAsGuest()
    {
        foreach (var button in (string[])["btn_fastlogin", "btn_two"]) Hand.Click(Hand.Reach(new Wanted(button)));
    }

    public void Enter(Casting casting)
    {
        var (account, world) = Practice.Cast(casting);
        Launch();
        SignIn(account, world, casting);
    }

    /// <summary>Somebody else signs in, in a world of their own.</summary>
    public void SignInAnew(Casting casting)
    {
        var (account, world) = Practice.Cast(casting);
        Randomizer.Seed(1);
        AppNet.main.ShowSDKLoginView(true);
        Await(20, static () => LoginView.Existing is { IsOpened: true, Info: not null } ? null : "the sign-in does not come");
        Settle();
        SignIn(account, world, casting);
    }

    public void SignIn(string account, int world, Casting casting)
    {
        var login = LoginView.Instance;
        login.Info = SelectServerMode.Instance.GetServerInfoByServerId(world);
        login.FindInChild<TextInput>("denglu/inp_account")!.Text = account;
        if (LoginMode.Instance is { IsAccountTyped: false } own) own.UpdateLoginInfo(account, own.VerifyToken, own.platformName, "0", "");
        login.ConnectServer();
        if (GameConst.IsVantorTw) Await(20, static () => MeVo.instance.Id != 0 ? null : "the account's hero is not taken"); // these editions do not ask
        else Await(20, static () => RoleCreateView.Existing is { IsOpened: true } ? null : "the account's heroes are not offered");
        Main.hasSelectRole = true;
        MeVo.instance.showWelcome = !casting.IsWelcomed;
        TaskModel.Instance.isAutoTask = casting.IsWelcomed; // or whoever stands about would be led away by a task
        ChatSmallView.firstLogin = casting.IsWelcomed; // or a limited offer would open over whatever the road is about
        if (!GameConst.IsVantorTw) LoginControl.Instance.ChooseRoleLogin(0);
        Arrive(casting.Map, 60);
        Wait(Greeting);
        // Or the first deed would sit these loads out, and what it shows for a moment would be over before the road looks.
        Await(20, static () => AssetManager.Instance.IsLoading ? "the loads of the arrival do not end" : null);
        ForgetOutcome();
    }

    /// <param name="map">0 for any.</param>
    public void Arrive(uint map, float seconds)
    {
        Await(seconds, () => map != 0 && MapParser.Instance.MapId != map ? $"the hero is on map {MapParser.Instance.MapId}, not on {map}"
            : MapMode.IsChangingScene || AppMap.Instance.me?.Controller == null || StartLoadingView.Existing is { IsOpened: true }
                ? "the map does not finish loading"
                : null);
        Wait(0.5f); // who is in sight comes one by one
        Settle();
    }
}
