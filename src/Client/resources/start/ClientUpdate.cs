using System.Collections;

namespace com.game.start;

public enum NetWorkState { Client_Update, Net_Disabled, CanDown, Down_OK }

/// <summary>
/// Brings the resources up to the version of the update server before any of the game runs. This part is the road itself; the
/// others read version files, show the screen and fetch the changed files.
/// </summary>
public static partial class ClientUpdate
{
    private const string fontAssetFileName = "UI/Font/SimHei.assetbundle";
    internal const string commonAssetFileName = "UI/Common/common.assetbundle";

    private static NetWorkState netWorkState = NetWorkState.Net_Disabled;
    private static string _openUrl = "";

    /// <summary>
    /// The base of the update server: the list, the files and the server list lie below it. Scripts come from there, so an address elsewhere
    /// must be an HTTPS one.
    /// </summary>
    public static string domain { get => ChosenDomain ?? field; set => field = Safe(value); } = "http://127.0.0.1:8901";

    /// <summary>A server that the settings of this machine name instead of the packaged one.</summary>
    public static string? ChosenDomain { get; set => field = value == null ? null : Safe(value); }

    /// <summary>
    /// Scripts can do whatever the player can. An update server that was only found, at an address where any program may listen, brings none.
    /// </summary>
    public static bool TakesScripts { get; set; } = true;

    /// <summary>The update server let all attempts to get its list pass without a word.</summary>
    internal static bool IsServerSilent { get; private set; }

    /// <summary>The test server of the sign-in's hidden switch.</summary>
    public static string TestDomain { get; set => field = Safe(value); } = "http://127.0.0.1:8902";

    public static string UpdateURL =>
        App.Settings.GetInt(LocalVarConst.IS_TEST_UPDATE_MODE + SDKType.GetValue()) != 0 ? TestDomain : domain;

    /// <summary>The page with the new program.</summary>
    public static string OpenURL => _openUrl;

    /// <summary>Names of the login logo and background; empty for the usual ones.</summary>
    public static string login_logo = "", login_bg = "";

    /// <param name="call">Called when the game may start.</param>
    /// <param name="init">The interface's roots exist already.</param>
    public static IEnumerator ClientStart(SceneObject gameObject, Action? call, bool init)
    {
        yield return null;
        Log.Info("currentSavePath:" + Files.PersistentFolder);
        Log.Info("currentStreamPath:" + Files.PackagedFolder);
        if (!init)
        {
            ViewTree.Build(gameObject);
            ViewTree.ShowLogo();
            AppStart.Setlog("a2", 1, "", "", false);
        }
        ReadInfo();
        var installed = FindInstalled();
        yield return ShowScreen(installed);
        if (UpdateView.Instance.obj == null) yield break;
        yield return WaitForNetwork();
        yield return Wait.Until(SDKType.IsInited); // the list is the channel's own, and so are the statistics
        AppStart.StepLog(null, GameConst.START_STEP_ASSET_UPDATE_START);
        yield return Update(installed, call);
    }

    /// <summary>The services of this machine answer without any network.</summary>
    private static IEnumerator WaitForNetwork()
    {
        while (App.Device.Network == Reachability.None && !new Uri(UpdateURL).IsLoopback)
        {
            UpdateView.Instance.SetInfo(LanguageManager.GetWord("UpdateView.NetFail"));
            yield return null;
        }
        netWorkState = App.Device.Network == Reachability.Carrier ? NetWorkState.CanDown : NetWorkState.Down_OK;
        UpdateView.Instance.SetInfo(netWorkState == NetWorkState.CanDown ? LanguageManager.GetWord("UpdateView.NetTip") : "");
    }

    private static IEnumerator Update(Versions installed, Action? call)
    {
        AppStart.StepLog(null, GameConst.START_STEP_ASSSET_UPDATE_SERVERGET_START);
        var request = new UpdateListRequest();
        yield return request.Fetch();
        IsServerSilent = !request.IsAnswered;
        if (request.Text != null) AppStart.StepLog(null, GameConst.START_STEP_ASSET_UPDATE_SERVERGET_OVER);
        if (request.Text == null || ReadList(request.Text) is not { } list) // nobody answers, or somebody else does, such as a hotel's network
        {
            Log.Error("服务器访问失败 " + request.Address);
            UpdateView.Instance.setLasetVersion("");
            UpdateView.Instance.SetInfo(LanguageManager.GetWord("UpdateView.ServerFail"));
            call?.Invoke(); // the game starts with what it has
            yield break;
        }
        Log.Info($"构建版本: {list.Offered.Apk}.{list.Offered.Asset}");
        UpdateView.Instance.setLasetVersion($"v{list.Offered.Apk}.{list.Offered.Asset}");
        if (list.Offered.Apk > installed.Apk)
        {
            OfferNewProgram(list);
            yield break;
        }
        yield return FetchDataPackage(installed);
        if (UpdateDataManager.Instance is { HasFailed: true }) // the next attempt reads the list anew, which may name another package
        {
            AskAgain(installed, call);
            yield break;
        }

        if (list.Offered.Asset > installed.Asset)
        {
            var files = new FileUpdate(list, installed);
            yield return files.Run();
            if (files.Problem is { } problem)
            {
                Log.Error(problem);
                AskAgain(installed, call, files.IsDiskStuck ? "FileUpdate_100" : "UpdateDataManager_300");
                yield break;
            }
        }
        call?.Invoke();
    }

    /// <summary>The player decides whether to try again; what has arrived is not fetched twice.</summary>
    private static void AskAgain(Versions installed, Action? call, string reason = "UpdateDataManager_300") => UpdateView.Instance.ShowTip(
        LanguageManager.GetWord(reason), LanguageManager.GetWord("UpdateDataManager_400"), LanguageManager.GetWord("UpdateDataManager_500"),
        () => AppStart.This!.StartRoutine(Update(installed, call)), App.Quit);

    private static void OfferNewProgram(UpdateList list)
    {
        Log.Info("Enter update process..");
        _openUrl = GetDecodeUrl(list.Root.Attribute("pkg_url") ?? "");
        netWorkState = NetWorkState.Client_Update;
        UpdateView.Instance.SetNewApkVersion();
        UpdateView.Instance.button?.SetActive(true);
    }

    private static IEnumerator FetchDataPackage(Versions installed)
    {
        if (UpdateDataManager.Instance is not { } package) yield break;
        package.LocalApkVersion = installed.Apk.ToString(System.Globalization.CultureInfo.InvariantCulture);
        package.CheckUpdate();
        yield return Wait.Until(() => !package.CheckUpdating());
    }

    private static string Safe(string address) => WebAddress.Safe(address, "the update server").OriginalString;

    /// <summary>The update screen's own button.</summary>
    public static void OnButtonClick(SceneObject obj)
    {
        if (netWorkState == NetWorkState.Client_Update) App.Device.OpenAddress(OpenURL);
        else if (netWorkState == NetWorkState.CanDown)
        {
            netWorkState = NetWorkState.Down_OK;
            obj.SetActive(false);
        }
    }
}
