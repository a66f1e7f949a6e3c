using System.Globalization;

namespace com.game.account;

/// <summary>
/// The English edition's manager: players have accounts of the game's own service, or sign in through a social network on the phone.
/// The accounts' part is in the other file.
/// </summary>
public sealed partial class EngAndroidSDKManager : HostSDKManager
{
    public const string UTILS_JAVA_CLASS = "com.vrux.game.Utils", SDK_IMP_JAVA_CLASS = "com.vrux.game.sdks.GameSDKEnOfficial";

    private const string HasLeftOnce = "Google_Play_Has_Logout";

    private SDK_LoginCallback? _loginCallback;

    public static EngAndroidSDKManager GetInstance() => (EngAndroidSDKManager)Main.MySDKManager;

    public override void SDKLogin(SDKLoginData loginData, SDK_LoginCallback callback)
    {
        _loginCallback = callback;
        OpenLoginView();
    }

    public override void SDKUserCenter()
    {
        if (IsFacebook) SDKLogout();
        OpenLoginView();
    }

    public override void SDKPay(SDKPayData payData) => CallSdkApi("pay", Order(payData, withAll: false).ToString());
    public override void SDKLogout() => CallSdkApi("logout");
    public override void SDKOrderInfo(string orderId) => CallSdkApi("getOrderInfo", orderId);
    public override void SDKUploadScore(string topnid, string score) => CallSdkApi("uploadScore", topnid, score);
    public override void SDKEnterScene(string data) => CallSdkApi("enterScene", data);
    public override void SDKRoleUpgrade(string data) => CallSdkApi("roleUpgrade", data);
    public override void SetGoodsCode(string data) => CallSdkApi("setGoodsCode", data);
    public override void PayFeedback(string data) => CallSdkApi("payFeedback", data);

    public override void SDKRoleCreate(string data)
    {
        if (Json.TryParse(data) is { IsObject: true } role) CallCreateRoleApi(role["serverId"]?.Int ?? 0, role["roleName"]?.Text ?? "");
    }

    public override void SDKLoginStastic(string data)
    {
        if (int.TryParse(Json.TryParse(data)?["serverId"]?.Text, CultureInfo.InvariantCulture, out var server)) CallChooseServerApi(server);
    }

    /// <param name="url">The page, "|" and the picture.</param>
    public override void FacebookShare(string title, string url, string content)
    {
        var links = url.Split('|');
        CallHost(SDK_IMP_JAVA_CLASS, "FacebookShare", title, links.ElementAtOrDefault(1) ?? "", links[0], content);
    }

    /// <summary>For scripts: without a class it is the kit's main one.</summary>
    public void CallSdkApi(string apiName, string? className, object[]? args) => CallHost(className ?? SDK_JAVA_CLASS, apiName, args ?? []);

    public void FacebookLogin() => CallSdkApi("login");
    public void StartProgress(string text) => CallHost(UTILS_JAVA_CLASS, "startProgress", text);
    public void DimssProgress() => CallHost(UTILS_JAVA_CLASS, "dimssProgress");
    public void ShowTip(string text) => CallHost(UTILS_JAVA_CLASS, "showTip", text);
    public void CompleteTutorial() => CallHost(SDK_IMP_JAVA_CLASS, "completeTutorial");
    public void QueryInventory() => CallHost(SDK_IMP_JAVA_CLASS, "queryInventory");

    public override void BeforeQuit()
    {
        if (SDKType == GameConst.SDK_OFFICIAL_ENGLISH_AD) FirstLogout();
    }

    /// <summary>The first time that the player leaves the game on this device.</summary>
    public void FirstLogout()
    {
        if (App.Settings.GetInt(HasLeftOnce) != 0) return;
        CallHost(SDK_IMP_JAVA_CLASS, "firstLogout");
        App.Settings.SetInt(HasLeftOnce, 1);
    }

    private protected override void Take(HostAnswer answer)
    {
        switch (answer.Kind)
        {
            case HostAnswer.TAG_LOGIN: TakeFacebookLogin(answer.Matter); break;
            case HostAnswer.TAG_PAY: TakePayment(answer.Matter); break;
            default: base.Take(answer); break;
        }
    }

    /// <summary>The account's id, "_" and a token that may hold some itself.</summary>
    private void TakeFacebookLogin(string matter)
    {
        var parts = matter.Split('_', 2);
        userid = parts[0];
        IsFacebook = true;
        CallLoginCallback(parts.ElementAtOrDefault(1) ?? "");
    }

    /// <summary>Opens the own accounts' panel, unless it is there.</summary>
    public void OpenLoginView()
    {
        if (EngLoginView.Instance.IsOpen()) return;
        EngLoginView.Instance.closeView();
        CoroutineManager.StartCoroutine(ShowLoginView());
    }

    private static System.Collections.IEnumerator ShowLoginView()
    {
        var template = new StartBundle<SceneObject>(EngLoginView.url, "获取本地加载文件View失败");
        yield return template.Load();
        if (template.Main is not { } view) yield break;
        EngLoginView.Instance.openView(view);
        template.Close(all: false);
    }
}
