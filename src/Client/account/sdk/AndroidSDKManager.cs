/*
 * Turns the game's requests into named calls to the phone's kit and brings the kit's answers back
 * to the game. Requests leave through CallSdkApi and return nothing; an answer comes later as text
 * to AnySDKCallBack, which splits it into a HostAnswer for Take. Login is handled here, payment by
 * the inherited TakePayment, and other kinds by the base class. The login callback must be stored
 * before a login answer comes, or the answer reaches nobody.
 */
namespace com.game.account;

/// <summary>The manager of most editions: each call goes to the method of the phone's kit that answers for it.</summary>
public sealed class AndroidSDKManager : HostSDKManager
{
    private SDK_LoginCallback? _loginCallback;

    public override void SDKLogin(SDKLoginData loginData, SDK_LoginCallback callback)
    {
        // Kept after the first answer as well, so the login that answers SDKSwitchAccount goes to
        // this callback too; the one handed to that method is not used.
        _loginCallback = callback;
        CallSdkApi("login");
    }

    public override void SDKAuth(string plat) => CallSdkApi("auth", new Json { ["plat"] = plat }.ToString());
    /// <summary>
    /// With withAll the order also carries the role's level and, if it is set, extInfo3.
    /// </summary>
    public override void SDKPay(SDKPayData payData) => CallSdkApi("pay", Order(payData, withAll: true).ToString());
    public override void SDKRegister() => CallSdkApi("register");
    public override void SDKUserCenter() => CallSdkApi("userCenter");
    public override void SDKExitGame(string data) => CallSdkApi("quitGame", data);
    public override void SDKKillGame() => CallSdkApi("killGame");
    public override void SDKLogout() => CallSdkApi("logout");
    public override void SDKOrderInfo(string orderId) => CallSdkApi("getOrderInfo", orderId);
    public override void SDKSetContext() => CallSdkApi("setContext");
    public override void SDKSwitchAccount(SDK_SwitchAccountCallback callback) => CallSdkApi("switchAccount"); // the kit answers it as a login
    public override void SDKRecycle() => CallSdkApi("anySdkRecycle");
    public override void SDKUploadScore(string topnid, string score) => CallSdkApi("uploadScore", topnid, score);
    public override void SDKSetUId(string Uid) => CallSdkApi("setUid", Uid);
    public override void SDKEnterScene(string data) => CallSdkApi("enterScene", data);
    public override void SDKRoleCreate(string data) => CallSdkApi("createRole", data);
    public override void SDKRoleUpgrade(string data) => CallSdkApi("roleUpgrade", data);
    public override void SDKLoginStastic(string data) => CallSdkApi("loginStastic", data);
    public override void SetGoodsCode(string data) => CallSdkApi("setGoodsCode", data);
    public override void PayFeedback(string data) => CallSdkApi("payFeedback", data);
    public override void extFunc(string type, string data) => CallSdkApi("extFunc", type, data);

    /// <summary>Developers' runs have no platform.</summary>
    protected override void CallSdkApi(string apiName, params object[] args)
    {
        // In a debug run nothing reaches the kit, so no answer to init, login or payment is to be
        // expected from it either.
        if (!AppStart.IsDebug()) base.CallSdkApi(apiName, args);
    }

    private protected override void Take(HostAnswer answer)
    {
        // An answer that starts with 2 is a login: its first two characters are cut off as kind
        // and separator, and the rest is the matter. Init has to go on to the base class, which
        // runs the init callback.
        switch (answer.Kind)
        {
            case HostAnswer.TAG_LOGIN: TakeLogin(answer.Matter); break;
            case HostAnswer.TAG_PAY: TakePayment(answer.Matter); break;
            default: base.Take(answer); break;
        }
    }

    private void TakeLogin(string matter)
    {
        Log.Info("LoginOK");
        // The callback gets only a JSON object. Other text leaves a warning in the log, and
        // whoever waits for the login is not told.
        if (Json.TryParse(matter) is { IsObject: true } account) _loginCallback?.Invoke(account);
        else Log.Warning("login callback error: the answer is no object");
    }
}
