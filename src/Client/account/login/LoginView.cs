/*
 * Runs the login panel, where the account row, the chosen server and the announcement button come
 * together. OpenView starts loads early, Init wires the buttons and fetches the ServerListInfo
 * component, and HandleAfterOpenView fills the panel and requests the server information. Changes
 * announced by SelectServerMode arrive in UpdateServerData, which settles Info and has the server
 * row redrawn. Answers may come when the panel has no object, so the server texts and the logo are
 * written only after a check of gameObject.
 */
namespace com.game.account;

/// <summary>
/// The first panel of the game: who the player is, which world to enter, and the way in. The remembered server, the queue and the
/// developers' test mode are in the other parts of the class.
/// </summary>
public sealed partial class LoginView : BaseView<LoginView>
{
    /// <summary>Channels whose players may change the account here.</summary>
    private static readonly string[] AccountChannels = ["000064", "009999", "100018", "a200000", "900000"];

    [Child("denglu/inp_account")] private TextInput _nameInput;
    [Child("denglu/inp_account/tips")] private Label _nameTips;
    [Child("denglu/currentserver")] private UIWidgetContainer _btnServer;
    [Child("denglu/currentserver/label")] private Label serverLabel;
    [Child("denglu/currentserver/state")] private Label serverState;
    [Child("denglu/currentserver/tip")] private Label serverTip;
    [Child("denglu/currentserver/request")] private Label serverRequest;
    [Child("denglu/btn_daanniu2")] private Button _loginGo;
    [Child("denglu/btn_daanniu_tw")] private Button _loginGoTw;
    [Child("denglu/btn_account")] private Button _btnUsername;
    [Child("denglu/logo")] private Picture _logo;
    [Child("denglu/btn_announce")] private Button _btnAnnounce;
    [Child("denglu/btn_announce/label")] private Label _announceLab;

    private const string Music = "1001";

    private readonly Backdrop bgEffect = new();
    /// <summary>
    /// Set in Init, because the component sits on the panel's own object; RefreshServerState and
    /// the server button depend on it.
    /// </summary>
    private ServerListInfo serverList = null!;

    /// <summary>The server that the player is about to enter; the server list chooses it too.</summary>
    public ServerInfo? Info;

    public override string url => "UI/Login/LoginView.assetbundle";
    public override bool isDestroy => true;
    public override bool waiting => false;

    public override void OpenView()
    {
        // No callback is given: this only starts the load early, and HandleAfterOpenView asks for
        // the same address again when there is a widget to put the logo on.
        AssetManager.Instance.LoadAsset<Texture>(UrlUtils.GetLogoUrl(), null);
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetUIEffectUrl(RoleCreateView.Scenery), null); // comes next, and at once
        base.OpenView();
        GameDownLoadingManager.Instance.ShowDownLoadTip();
    }

    protected override void Init()
    {
        serverList = gameObject!.GetOrAdd<ServerListInfo>();
        _btnServer.onClick = _ => ServerOnClick();
        // Both buttons share one handler, and the next two lines show exactly one of them,
        // depending on IsFantiVer.
        _loginGo.onClick = _loginGoTw.onClick = _ => LoginOnClick();
        _loginGo.SetActive(!GameConst.IsFantiVer);
        _loginGoTw.SetActive(GameConst.IsFantiVer);
        _nameInput.onSubmit = _ => LoginOnClick();
        _btnUsername.onClick = _ => ChangeUserNameOnClick();
        _btnAnnounce.onClick = _ => AnnounceOnClick();
        _announceLab.Text = LanguageManager.GetWord("LoginView_500");
        if (GameConst.IsVantorTw) _announceLab.Color = Color.Black;
        InitQueue();
        InitTestMode();
    }

    protected override void HandleAfterOpenView()
    {
        // Must stand before the flag is set: the announcement is fetched only while the flag is
        // still false, so a later opening with the flag set skips it. SignInScreens.HasOpened
        // reads the same flag.
        if (!LoginMode.Instance.IsOpenLoginView) UpdateAnnounceControl.Instance.GetAnnounce();
        LoginMode.Instance.IsOpenLoginView = true;
        AddFriendView.times = 1;
        SoundMgr.Instance.PlaySceneAudio(Music, isLoop: true);
        ShowModeInfo();
        LoadSetting();
        GoOnTyping();
        serverList.GetServerInfo(false);
        bgEffect.Show(UrlUtils.GetLogoBg());
        if (!GameConst.IsFantiVer) AssetManager.Instance.LoadAsset<Texture>(UrlUtils.GetLogoUrl(), LoadingLogoCallBack, isFast: true);
    }

    protected override void HandleBeforeCloseView() => bgEffect.Hide();

    public override void RegisterUpdateHandler() => WhileOpen.Listen(SelectServerMode.Instance, UpdateServerData);

    /// <summary>
    /// Handles codes defined by LoginMode although SelectServerMode sends them. An account change
    /// redraws only the account row; a server change alone goes on to choose Info again.
    /// </summary>
    public void UpdateServerData(object sender, int code)
    {
        if (code == LoginMode.UPDATE_ACCOUNT) ShowModeInfo();
        if (code != LoginMode.UPDATE_SERVER) return;
        var servers = SelectServerMode.Instance;
        // Looks the present choice up again by its Id, so that Info becomes the entry now in the
        // list. If there is no choice or its Id is gone, ServerId is tried, then the default. With
        // Info at 7 and ServerId 3, a list without 7 gives server 3, and a list with neither gives
        // the default.
        Info = (Info == null ? null : servers.GetServerInfoByServerId(Info.Id)) ?? servers.GetServerInfoByServerId(ServerId) ?? servers.GetDefaultServer();
        SetCurrentServerInfo();
    }

    /// <summary>Shows whose account it is, or lets the player type a name.</summary>
    public void ShowModeInfo()
    {
        var isKnown = !LoginMode.Instance.IsAccountTyped;
        // Three cases follow. A typed account leaves the name open and hides the key field; a
        // known account in test mode shows both fields open; a known account outside test mode is
        // fixed, so the name is locked.
        var isFixed = isKnown && !ServerListInfo.IsTest;
        _nameInput.Enabled = !isFixed;
        _nameTips.Object.SetActive(!isFixed);
        _btnUsername.SetActive(isFixed);
        _keyInput.Object.SetActive(isKnown && !isFixed);
        _nameInput.Object.SetActive(true);
        if (!isFixed) return;
        _nameInput.Text = LanguageManager.GetWord("LoginView_1200");
        // On these channels the fixed account stays visible beside its change button. On others
        // both are hidden and the server button is moved instead.
        if (GameConst.IsYingYongBao || SDKType.Is(AccountChannels)) return;
        _btnUsername.SetActive(false);
        _nameInput.Object.SetActive(false);
        // IsXinmaZh is tested first, so its -128.5 wins even when IsFantiVer is set too; with
        // neither set the height is -66.5.
        _btnServer.Transform.LocalPosition = new(0, GameConst.IsXinmaZh ? -128.5f : GameConst.IsFantiVer ? -108.5f : -66.5f, 0);
    }

    /// <summary>Type, Enter, in: whatever has taken the keyboard from the name gives it back.</summary>
    internal void GoOnTyping()
    {
        if (LoginMode.Instance.IsAccountTyped) _nameInput.Select();
    }

    /// <summary>
    /// Works with Info at null as well: name and state become empty and the request line shows
    /// another text.
    /// </summary>
    public void SetCurrentServerInfo()
    {
        if (gameObject == null) return;
        serverState.Object.SetActive(false);
        serverLabel.Text = Info?.Name ?? "";
        serverTip.Text = Info?.ServerStateStr("", true) ?? "";
        serverRequest.Text = LanguageManager.GetWord(Info == null ? "LoginView_1600" : "LoginView_1500");
    }

    public void SetServerTips(string tips)
    {
        if (gameObject != null) serverRequest.Text = tips;
    }

    public void RefreshServerState() => serverList.GetServerStateInfo();

    private void LoadingLogoCallBack(Texture? texture)
    {
        if (gameObject == null || texture == null) return;
        _logo.Texture = texture;
        _logo.MakePixelPerfect();
    }

    // ---- the other buttons --------------------------------------------------------------------------------------

    private void ServerOnClick()
    {
        Report("LoginView_3500");
        // Read before the request goes out, so this click acts on the list as it stood: with no
        // servers known it only shows a tip, otherwise the selection opens.
        var isKnown = SelectServerMode.Instance.serverList.Count > 0;
        serverList.GetServerInfo(isKnown);
        if (isKnown) SelectServerView.Instance.OpenView();
        else SetServerTips(LanguageManager.GetWord("LoginView_2300"));
    }

    private static void ChangeUserNameOnClick()
    {
        if (AppStart.IsDebug()) return;
        if (SDKType.Is("000064", "009999")) Main.MySDKManager.SDKLogout(); else Main.MySDKManager.SDKUserCenter();
        // Cleared after either route, logout or user centre, but not in debug, where the method
        // has already returned.
        AppNet.main.TecentLogined = false;
    }

    private static void AnnounceOnClick()
    {
        Report("LoginView_3600");
        UpdateAnnounceControl.Instance.ShowAnnounce(true);
    }

    private static void Report(string key) =>
        AppStart.Setlog(LanguageManager.GetWord(key), 0, $"{LoginMode.Instance.serverId}", GameConst.LOAD_STEP_URL, false);
}
