using System.Collections;

namespace com.game;

// The platform's sign-in: its panel, its answers, and the way on to the choice of a server.
public sealed partial class Main
{
    private const int MostMidReports = 5;
    private const float MidReportGap = 20;

    private bool logined;
    private int midCount;

    /// <summary>A store edition's sign-in has been handled; a second answer is ignored until the player switches the account.</summary>
    public bool TecentLogined;

    /// <summary>Opens the platform's panel; signing in again, or with another account, first forgets the player.</summary>
    public void ShowSDKLoginView(bool bCallLogin)
    {
        if (logined) ClearData();
        if (!SDKLoginView.Instance.IsOpen()) StartRoutine(OpenSDKLoginView(bCallLogin));
        else if (bCallLogin) CallSDKLogin();
    }

    public void ShowTencentLoginView(string msg) => ShowSDKLoginView(false);

    private IEnumerator OpenSDKLoginView(bool callLogin)
    {
        var picture = new StartBundle<Texture>(SDKLoginView.SDKLoginBg, "获取登陆背景图失败");
        var template = new StartBundle<SceneObject>(SDKLoginView.url, "获取本地加载文件View失败");
        yield return picture.Load();
        yield return template.Load();
        if (picture.Main == null || template.Main is not { } view) yield break;

        SDKLoginView.Instance.openView(view, picture.Main);
        if (GameConst.IsKr) MySDKManager.extFunc("LoginPage", "");
        SDKLoginView.Instance.SetClickDelegate(platform =>
        {
            if (GameConst.IsYingYongBao) MySDKManager.SDKAuth(platform); else CallSDKLogin();
        });
        if (callLogin) CallSDKLogin(); // a platform that knows its player answers before the picture is seen
        yield return Wait.Seconds(0.1f);
        picture.Close(all: false);
        template.Close(all: false);
    }

    public void CallSDKLogin()
    {
        Log.Info("callSDKLogin");
        MySDKManager.SDKLogin(new(), LoginComplete);
    }

    public void LoginComplete(Json data)
    {
        LoginMode.Instance.TakeAccount(data);
        PlatformLoginFinish();
    }

    /// <summary>The platform has signed the player in: the first time the game's services start, later only the account changes.</summary>
    public void PlatformLoginFinish()
    {
        if (GameConst.IsYingYongBao && TecentLogined)
        {
            Log.Warning("tencent duplete login call back when has login!");
            return;
        }
        TecentLogined = GameConst.IsYingYongBao;
        AppStart.StepLog(null, GameConst.START_STEP_SDK_LOGINED);
        DoRequestCommonAuth();
        midCount = 0;
        ServerListInfo.IsTest = false;
        EngLoginView.Instance.closeView();
        SDKLoginView.Instance.closeView();
        if (logined)
        {
            if (LoginView.Instance.IsOpened) SelectServerMode.Instance.ChangeAccount(); else BackToLogin();
            return;
        }
        logined = true;
        AppStart.StepLog(null, GameConst.START_STEP_OPEN_LOGINVIEW);
        OpenLoginView(true);
        WaitingView.Instance.CloseView();
        MakeSocket();
        Moments.Run<SignedIn>();
        assetInit = true;
    }

    /// <param name="openMain">Has the main screen loaded as well: it comes hidden, and the first scene need not wait for it.</param>
    public void OpenLoginView(bool openMain)
    {
        LoginView.Instance.OpenView();
        if (openMain) MainView.Instance.Preload();
    }

    /// <summary>Out of the game: another server may be chosen, or another account has signed in.</summary>
    public void BackToLogin()
    {
        ClearData();
        OpenLoginView(false);
    }

    public void DoRequestCommonAuth()
    {
        if (LoginMode.Instance.CommonAuthUrl is { Length: > 0 } address) StartRoutine(LoginControl.RequestCommonAuth(address, TakeAuthentication));
    }

    private static void TakeAuthentication(string text)
    {
        if (text == "") Log.Error("通用认证失败!");
        if (Json.TryParse(text) is not { IsObject: true } reply || reply["result"]?.Text != "1") return;
        Log.Info("通用认证成功!");
        LoginMode.Instance.TakeAuthentication(reply);
    }

    // ---- what the host tells by name ------------------------------------------------------------------------------

    public void LoginError(string errmsg) => AskToQuit("Main_1200", errmsg);

    public void LoginException(string msg) => AskToQuit("Main_1300", msg);

    public void LoginCancel(string msg)
    {
        if (!LoginMode.Instance.IsOpenLoginView) QuitGame();
    }

    public void SDKKitOnResponse(string sResponse)
    {
        if (!sResponse.StartsWith("10100000_", StringComparison.Ordinal)) MySDKManager.AnySDKCallBack(sResponse);
        else Lifetimes.Player.Tell(LanguageManager.GetWord("Main_1400"), QuitGame, LanguageManager.GetWord("Main_1500"));
    }

    public void SDKKitOnError(string sResponse)
    {
        Log.Error(sResponse);
        UpdateView.Instance.SetInfo(LanguageManager.GetWord("Main_1600"));
    }

    private void AskToQuit(string key, string reason) => Lifetimes.Player.Tell(LanguageManager.GetWord(key) + reason, QuitGame);

    // ---- reports --------------------------------------------------------------------------------------------------

    /// <summary>Tells a store's account service of the sign-in, until it agrees or six attempts are over.</summary>
    public void DoCommitTecentMidInfo()
    {
        if (LoginMode.Instance.CommonMidUrl is not { Length: > 0 } address) return;
        midCount++;
        StartRoutine(LoginControl.RequestCommonAuth(address, text =>
        {
            if (Json.TryParse(text)?["result"]?.Text != "0") DoCommitTecentMidFail();
        }));
    }

    public void DoCommitTecentMidFail()
    {
        Log.Error("提交腾讯mid账号失败:" + midCount);
        Timers.Cancel(DoCommitTecentMidInfo);
        if (midCount <= MostMidReports) Timers.After(MidReportGap, DoCommitTecentMidInfo);
    }

    /// <summary>Sends error texts to the statistics; nobody waits for the answer.</summary>
    public void DoCommitErrorLog(string msg)
    {
        if (LoginMode.Instance.UploadErrUrl(msg) is { Length: > 0 } address) HttpCall.Get(address, seconds: 30);
    }
}
