/*
 * Translates the game's SDK calls into calls on PlatformInterface; score and order queries go to
 * the phone's kit by name instead. For login and payment the callback is set on PlatformInterface
 * just before the request, and the answer comes through it. Facts about player and server arrive
 * as JSON text, from which Word takes single fields.
 */
using static com.game.account.PLATFORM_DEAL_TYPE;

namespace com.game.account;

/// <summary>The traditional Chinese editions' manager: account, payment and the player's steps go to the publisher's own platform.</summary>
public sealed class FantiAndroidSDKManager : HostSDKManager
{
    private const int GooglePay = 1000;
    private const string AccountsClass = "com.Vrux.game.sdks.GameSDKGoogleplayTw";

    /// <summary>
    /// Only the exact answer "true" counts; anything else means that no binding is needed.
    /// </summary>
    public override bool NeedsBinding => Host.Call<string>(AccountsClass, "CheckNeedBind") == "true";

    public override void SDKLogin(SDKLoginData loginData, SDK_LoginCallback callback)
    {
        PlatformInterface.LoginCallback = callback;
        PlatformInterface.Login();
    }

    public override void SDKPay(SDKPayData payData)
    {
        // Server 12, role 345, account abc and payMode 1000 give 12_345_abc_1000. The account's
        // name is read at this moment, so the login has to come first.
        var order = $"{payData.serverId}_{payData.roleId}_{PlatformInterface.accountName}_{payData.payMode}";
        PlatformInterface.PayCallback = payCallback;
        Log.Info($"SDKPay:{payData.productId},{payData.productName},1,{payData.amount}");
        // One piece is ordered each time, and payMode alone decides the channel: 1000 takes the
        // first, other values the second.
        PlatformInterface.Pay(payData.productId, payData.productName, "cash", 1, payData.amount, order, payData.payMode == GooglePay ? "google" : "quimber");
    }

    /// <summary>
    /// Here the user centre is a logout from the platform.
    /// </summary>
    public override void SDKUserCenter() => PlatformInterface.GameToPlatformLogout();
    public override void SDKUploadScore(string topnid, string score) => CallSdkApi("uploadScore", topnid, score);
    public override void SDKOrderInfo(string orderId) => CallSdkApi("getOrderInfo", orderId);

    public override void SDKEnterScene(string data)
    {
        // Without a JSON object nothing at all is reported, not even that the player has entered.
        if (Json.TryParse(data) is not { IsObject: true } player) return;
        PlatformInterface.SetRoleInfo(Word(player, "roleName"), Word(player, "roleId"));
        PlatformInterface.SetGameUnionName(Word(player, "guildName"));
        // The platform counts gold in 32 bits: who has more has the most that it knows.
        PlatformInterface.SetGameGoldBalance((int)Math.Clamp(player["gold"]?.Number ?? 0, 0, int.MaxValue));
        // Sent last, when role, guild and gold have been set for the player who enters.
        PlatformInterface.DealMessage(PDT_TOTAL_ENTERGAME, "");
        PlatformInterface.DealMessage(PDT_WEBTOTAL, "");
    }

    /// <summary>
    /// Unlike SDKEnterScene this reports even when the data cannot be read; the name is empty then.
    /// </summary>
    public override void SDKRoleCreate(string data) => PlatformInterface.DealMessage(PDT_TOTAL_CREATEROLE, Word(Json.TryParse(data), "roleName"));

    public override void SDKRoleUpgrade(string data) => PlatformInterface.DealMessage(PDT_LEVEL_CHANGE, Word(Json.TryParse(data), "level"));

    public override void SDKLoginStastic(string data)
    {
        var server = Json.TryParse(data);
        PlatformInterface.SetAreaInfo(Word(server, "serverId"), Word(server, "serverName"));
    }

    public override void FacebookShare(string title, string url, string content) => ZVRQShareSdk.FacebookShare(title, url, content);

    /// <summary>
    /// Data that is null, a key that is missing and a value without text all end as an empty text,
    /// so callers need no checks of their own.
    /// </summary>
    private static string Word(Json? data, string key) => data?[key]?.Text ?? "";
}
