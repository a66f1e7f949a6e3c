using System.Collections;

namespace com.game;

// From the updated resources to the sign-in. Each step starts the next.
public sealed partial class Main
{
    /// <summary>The name under which the host and scripts find the main object.</summary>
    public const string DriverName = "driver";

    private const string GameActivity = "com.vrux.game.GameActivity";

    /// <summary>The platform of the edition.</summary>
    public static SDKManager MySDKManager { get; private set; } = new();

    /// <summary>The program's version as the player reads it.</summary>
    public static string VersionStr { get; private set; } = "";

    /// <summary>Names the server's folder of the files that a small package left out.</summary>
    public static string SubPkgVer { get; private set; } = "";

    /// <summary>Makes the main object with the interface's roots below it, ready to connect, without the road that leads there.</summary>
    public static Main Create()
    {
        ComponentType.Register(typeof(Main).Assembly);
        var driver = new SceneObject(DriverName);
        var main = driver.Add<Main>();
        ViewTree.Build(driver);
        main.Ready();
        return main;
    }

    /// <summary>Starts the game on the start object, when its resources are up to date.</summary>
    public void Begin()
    {
        AppStart.StepLog(null, GameConst.START_STEP_ENTER_MAIN);
        ClientLog.Init();
        StartRoutine(LoadVersions());
    }

    private void Ready()
    {
        AppNet.main = this;
        GameConfig.initMoneyMode();
        Moments.Run(Moment.Ready);
        isMainInit = true;
    }

    private IEnumerator LoadVersions()
    {
        AppStart.StepLog(null, GameConst.START_STEP_APK_UPDATE_START);
        if (ClientUpdate.ReadLines(ClientUpdate.GetLocalAssetBundlePath("info.txt", false)) is [var version, _, ..]) VersionStr = version.Trim();
        if (ClientUpdate.ReadLines(ClientUpdate.dataPathURL + "login_info.txt", "获取登陆配置文件失败").Length > 1)
        {
            ClientUpdate.login_logo = "pelbra_logo_a";
            ClientUpdate.login_bg = "30015_pelbra_a";
        }
        SubPkgVer = string.Join('\n', ClientUpdate.ReadLines(ClientUpdate.dataPathURL + "subpkg_ver.txt", "分包版本文件失败")).Trim();

        LanguageManager.IsInited = false;
        var language = new StartBundle<TextAsset>(LanguageManager.URL, "获取语言文件失败");
        yield return language.Load();
        if (language.Main is not { } table) // without texts there is no game
        {
            UpdateView.Instance.SetInfo(ClientUpdate.Damaged);
            yield break;
        }
        LanguageManager.SetUp(table.Text);
        language.Close(all: true);

        if (!AppStart.IsDebug()) yield return ApkUpdateManager.Check(StartDownloadApk);
        if (!ApkUpdateManager.CheckUpdating()) InitMain();
    }

    /// <summary>A newer program is fetched; called again for every attempt.</summary>
    public void StartDownloadApk() => StartRoutine(ApkUpdateManager.DownloadFromHttp());

    public void InitMain()
    {
        AppStart.StepLog(null, GameConst.START_STEP_APK_UPDATED);
        MySDKManager = SDKManager.instance = SDKManager.Create();
        foreach (var question in (string[])["getSystemMemory", "getApkVersionAndName", "getPushInfo", "RegisterBattery"]) Host.Call(GameActivity, question);
        MySDKManager.SetSDKType(SDKType.GetValue()!);
        if (!AppStart.IsDebug())
            MySDKManager.extFunc("StartPush", new Json { ["deviceId"] = App.Device.Id, ["pullDataUrl"] = GameConst.GET_PUSH_MSG_URL }.ToString());
        Clock.Scale = 1;
        if (!ViewTree.go.Exists) ViewTree.Build(Object);
        Ready();
        AppStart.StepLog(GameConst.LOAD_STEP_URL, GameConst.START_STEP_SDK_INITSTART);
        if (AppStart.IsDebug())
        {
            App_Start();
            return;
        }
        UpdateView.Instance.SetInfo(LanguageManager.GetWord("Main_100"));
        MySDKManager.SDKInit(new(DriverName, "SDKCallback"), App_Start);
    }

    /// <summary>The platform has answered.</summary>
    public void App_Start()
    {
        AppStart.StepLog(null, GameConst.START_STEP_SDK_INITED);
        if (MySDKManager.initResult == 1)
        {
            Log.Error("init error");
            UpdateView.Instance.SetInfo(LanguageManager.GetWord("Main_200"));
            return;
        }
        SetLogLevel();
        AfterUpdate();
        if (AppStart.IsDebug()) Object.GetOrAdd<FPS>();
    }

    /// <summary>Only errors are logged.</summary>
    public void SetLogLevel()
    {
        com.world.bases.debug.Log.addLevel("4");
        NetParams.addLevel("4");
    }

    /// <summary>The resources are up to date before this object exists.</summary>
    public bool NeedUpdated => false;

    public void AfterUpdate()
    {
        module.Hotfix.LuaRuntime.StartLua();
        UpdateView.Instance.SetInfo(LanguageManager.GetWord("Main_300"));
        UpdateView.Instance.HideUIElement();
        if (GameConst.IsKr) MySDKManager.extFunc("UpdateFinish", "");
        Timers.After(0, () =>
        {
            UpdateView.ClearOldFont();
            AssetManager.Instance.init(startLoadingFinish);
        });
    }

    /// <summary>All data is there. The picture behind the sign-in is made ready; without it the sign-in opens all the same.</summary>
    public void startLoadingFinish(EngineObject? obj) =>
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetUIEffectUrl(UrlUtils.GetLogoBg()), _ =>
        {
            StartLoadingView.Instance.CloseView();
            AppStart.StepLog(null, GameConst.START_STEP_SDK_LOGINSTART);
            if (AppStart.IsDebug()) PlatformLoginFinish(); else ShowSDKLoginView(true);
        });
}
