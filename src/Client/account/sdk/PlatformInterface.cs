/*
 * Carries the game's requests to the class named by SDK_JAVA_CLASS and brings that platform's
 * answers back. The static methods go through callSdkApi to Host.Call under a method name, so
 * those strings and the order of the arguments must match the host's side. The instance methods at
 * the end are called by the host by name, which makes their names part of the same contract.
 * LoginSuccess keeps the account and token in static fields, and payCallback adds that token to a
 * payment's result. LoginCallback and PayCallback must be set before the answer comes, or it goes
 * unheard.
 */
namespace com.game.account;

/// <summary>What the publisher's platform is told of.</summary>
public enum PLATFORM_DEAL_TYPE
{
    /// <summary>
    /// DealMessage sends the member's number, counted from PDT_NULL as 0, so PDT_WEBURL goes out as
    /// 9. A member put in the middle would shift the numbers of those after it.
    /// </summary>
    PDT_NULL, PDT_USERCENTER, PDT_WEBBBS, PDT_WEBBACKUP, PDT_WEBTOTAL, PDT_TOTAL_CREATEROLE, PDT_TOTAL_ENTERGAME, PDT_LEVEL_CHANGE,
    PDT_GAME_ACTIVE, PDT_WEBURL, PDT_MAX,
}

/// <summary>The publisher's platform of the traditional Chinese editions. The host answers it by name, on the object that carries it.</summary>
public sealed class PlatformInterface : Component
{
    public const string SDK_JAVA_CLASS = "com.belgor.PlatformInterface";

    public static SDK_PayCallback? PayCallback;
    public static SDK_LoginCallback? LoginCallback;

    /// <summary>The account of the last sign-in.</summary>
    public static string accountName = "", accessToken = "";

    // ---- what the game asks -----------------------------------------------------------------------------------------

    public static bool Login() => callSdkApi<bool>("doSdkLogin");
    public static bool ExitGame() => callSdkApi<bool>("ExitGame");
    public static int GetPlatformID() => callSdkApi<int>("GetPlatformID");
    /// <summary>
    /// A null answer becomes an empty string, so callers need no null check.
    /// </summary>
    public static string GetPlatformName() => callSdkApi<string>("getPlatformName") ?? "";
    public static string GetEveData() => callSdkApi<string>("getEveData") ?? "";
    public static string GetClientId() => callSdkApi<string>("getClientId") ?? "";

    /// <summary>
    /// The host's order differs from this one: type goes before itemid, and a fixed short 0 stands
    /// between the money and extData.
    /// </summary>
    public static void Pay(string itemid, string itemName, string type, int num, float money, string extData, string payChannel) =>
        callSdkApi("doSdkPay", type, itemid, itemName, num, money, (short)0, extData, payChannel);

    public static void GetPayList(bool isStrangeRefresh, string category) => callSdkApi("getPayList", isStrangeRefresh, category);
    public static void getOrderList() => callSdkApi("getOrderList");
    /// <summary>
    /// Both overloads call the same host method; only the arguments tell them apart.
    /// </summary>
    public static void getOrderList(string serverId, string roleId) => callSdkApi("getOrderList", serverId, roleId);
    public static void payFeedback(string billNo) => callSdkApi("payFeedback", billNo);
    public static void DealMessage(PLATFORM_DEAL_TYPE type, string mess) => callSdkApi("DealMessage", (int)type, mess);
    public static void GameToPlatformLogout() => callSdkApi("GameToPlatformLogout");
    public static void SetAreaInfo(string areaID, string areaName) => callSdkApi("SetAreaInfo", areaID, areaName);
    public static void SetRoleInfo(string roleName, string roleID) => callSdkApi("SetRoleInfo", roleName, roleID);
    public static void SetGameUnionName(string name) => callSdkApi("SetGameUnionName", name);
    public static void SetGameGoldBalance(int gold) => callSdkApi("SetGameGoldBalance", gold);
    public static void DownloadClientURL() => callSdkApi("OpenDownloadUrl");
    public static void FlurryTotalUI(string uiDefineName) => callSdkApi("FlurryTotal", uiDefineName);
    public static void OpenUrlByBrowser(string url) => callSdkApi("openUrl", url);
    public static void openWebView(int x, int y, int width, int height, string url) => callSdkApi("openWebView", url, x, y, width, height);
    public static void OpenWebView(string url) => callSdkApi("openWebViewActivity", url);

    /// <summary>
    /// The array is handed on as the argument list itself and not wrapped in a second array, so the
    /// host gets each argument separately.
    /// </summary>
    private static void callSdkApi(string apiName, params object[] args) => callSdkApi<object>(apiName, args);

    private static T? callSdkApi<T>(string apiName, params object[] args)
    {
        // Only the name is logged; arguments such as order data or role names stay out of the log.
        Log.Info(apiName);
        return Host.Call<T>(SDK_JAVA_CLASS, apiName, args);
    }

    // ---- what the platform answers, by name -------------------------------------------------------------------------

    /// <summary>The text holds the account's token and is not logged.</summary>
    public void LoginSuccess(string msg)
    {
        Log.Info("LoginSuccess");
        if (Json.TryParse(msg) is not { IsObject: true } account)
        {
            Log.Warning("LoginCallback data error");
            return;
        }
        // Both fields are set before the callback runs, so a listener can already read them. A
        // missing entry becomes an empty string and the callback still runs. The platform's
        // "userID" is passed on as "userid".
        accountName = account["userID"]?.Text ?? "";
        accessToken = account["token"]?.Text ?? "";
        LoginCallback?.Invoke(new() { ["userid"] = accountName, ["token"] = accessToken });
    }

    public void PlatformToGameLogout(string msg)
    {
        Log.Info(msg);
        // The login scene is entered first, then the platform is asked to sign in again.
        Scenes.Enter("Login");
        Login();
    }

    public void LoginCancel(string msg)
    {
        Log.Info(msg);
        // Cancelling leads straight to another request to sign in.
        Login();
    }

    /// <summary>An answer without a bill is none.</summary>
    public void payCallback(string msg)
    {
        if (Json.TryParse(msg) is not { IsObject: true } result)
        {
            Log.Warning("payCallback data error");
            return;
        }
        if (result["billNo"]?.Text is null or "") return;
        // The token is that of the last LoginSuccess, and empty if there was none.
        result["access_token"] = accessToken;
        PayCallback?.Invoke(result);
    }

    public void getPayListCallback(string msg) { }
}
