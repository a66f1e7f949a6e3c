using System.Collections;
using System.Globalization;

namespace com.game.start;

/// <summary>
/// The first component of the program: it learns the channel id, has the resources updated, and then starts the game itself.
/// It lives as long as the program and reports the start-up's steps (see the other part of the class).
/// </summary>
public sealed partial class AppStart : Component
{
    /// <summary>Channels whose data comes as one package beside the program.</summary>
    private static readonly string[] SplitChannels = ["000502", "002001", "001101", "292001"];

    /// <summary>0 in developer runs: no platform, no update, no statistics.</summary>
    public static int debug = 1;

    /// <summary>This build ships without part of its files and fetches them during play.</summary>
    public static bool isSubPackage;

    public static AppStart? This { get; private set; }

    /// <summary>The scene's main camera; effects turn towards it.</summary>
    public static Camera? MainCamera => Camera.Main;

    /// <summary>The program's version as the host tells it.</summary>
    public static string versionName = "1";

    public static bool IsDebug() => debug == 0;

    /// <summary>Puts the start object into the empty world; everything else follows.</summary>
    public static AppStart Launch() => new SceneObject(Main.DriverName).Add<AppStart>();

    protected override void OnStart()
    {
        AskForCreation();
        Setlog("a1", 1, "", "", false);
        This = this;
        initApp();
        if (IsDebug()) appStart();
        else StartRoutine(ClientUpdate.ClientStart(Object, appStart, init: false));
    }

    private void initApp()
    {
        PhoneUtil.DonotSleep();
        if (IsDebug()) SetSDKType("900000");
        else Host.Call(GameActivityClass, "getSDKType");
    }

    /// <summary>The host tells the channel id.</summary>
    public void SetSDKType(string value)
    {
        SDKType.init(value);
        if (SplitChannels.Contains(value)) Object.Add<UpdateDataManager>();
        StepLog(null, GameConst.START_STEP_SET_SDKTYPE);
    }

    /// <summary>The host tells the program's version, three numbers joined by dots.</summary>
    public void SetApkInfo(string value)
    {
        versionName = value;
        if (ClientUpdate.BranchOf(value) is { } branch) ClientUpdate.UpdateLocalBranchVersion(branch);
    }

    private void appStart()
    {
        StepLog(null, GameConst.START_STEP_ASSET_UPDATED);
        StartRoutine(loadMain());
    }

    private IEnumerator loadMain()
    {
        yield return null;
        Object.Add<Main>().Begin();
    }

    public static long getLocalTimestamp() => new DateTimeOffset(Clock.Device(), TimeSpan.Zero).ToUnixTimeSeconds();

    public static string getLocalTimestamp2() => Clock.Device().ToLocalTime().ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    public static string getnetwork() => App.Device.Network switch
    {
        Reachability.LocalNetwork => "Wi-Fi",
        Reachability.Carrier => "移动网络",
        _ => "获取网络失败",
    };
}
