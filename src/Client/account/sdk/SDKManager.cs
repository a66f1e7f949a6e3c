namespace com.game.account;

public delegate void SDK_InitCallback();
public delegate void SDK_LoginCallback(Json data);
public delegate void SDK_PayCallback(Json data);
public delegate void SDK_SwitchAccountCallback(Json data);
public delegate void SDK_IPhoneLoginCallback(Dictionary<string, string> responseData);

/// <summary>Whom the host is to answer.</summary>
public record SDKInitData(string receiver, string callbackMethod);

/// <summary>What one publisher's kit wants to know besides. The publisher's own code fills it in.</summary>
public sealed record SDKWendropInitData(string receiver, string callbackMethod) : SDKInitData(receiver, callbackMethod)
{
    public string appkey = "", channel = "", serverUrl = "", sdkServerUrl = "", sdkAppId = "", sdkAppKey = "";
}

/// <summary>What a publisher's kit may want to know of a sign-in; those of the phone do not ask.</summary>
public sealed record SDKLoginData(string loginWay = "1", string serverUrl = "", string serverPort = "", bool showServer = false, string serverId = "",
    string extInfo = "", string extInfo2 = "", string extInfo3 = "");

/// <summary>
/// The publisher's platform as the game sees it: sign-in, payment, what it wants to hear of the player, and named extras. This one does
/// nothing; each edition's manager takes its place.
/// </summary>
public partial class SDKManager
{
    /// <summary>The manager in use.</summary>
    public static SDKManager? instance { get; set; }

    /// <summary>Makes the manager of the edition.</summary>
    public static Func<SDKManager> Create { get; set; } = static () =>
        com.game.manager.SDKType.IsAndroidEnSDKManager ? new EngAndroidSDKManager() : new AndroidSDKManager();

    /// <summary>Hears how the next payment went.</summary>
    public SDK_PayCallback? payCallback;

    /// <summary>1 when the platform could not be initialised.</summary>
    public int initResult { get; protected set; }

    /// <summary>The channel id.</summary>
    public string SDKType { get; private set; } = "";

    /// <summary>A guest account can still be bound to a lasting one.</summary>
    public virtual bool NeedsBinding => false;

    /// <summary>For scripts: takes a platform into use that does nothing.</summary>
    public static SDKManager InitSDKComponent(SceneObject parent)
    {
        instance = new();
        instance.SetSDKType(com.game.manager.SDKType.GetValue() ?? "");
        return instance;
    }

    public virtual void SetSDKType(string value)
    {
        Log.Info("Set SDK type:" + value);
        SDKType = value;
    }

    public virtual void SDKInit(SDKInitData initData, SDK_InitCallback callback) => callback();

    // ---- the account ----------------------------------------------------------------------------------------------

    /// <summary>The answer holds "userid" and "token", and what else the edition's services need.</summary>
    public virtual void SDKLogin(SDKLoginData loginData, SDK_LoginCallback callback) { }

    /// <summary>Signs in with the account of another platform, such as "qq".</summary>
    public virtual void SDKAuth(string plat) { }
    public virtual void SDKRegister() { }
    public virtual void SDKSwitchAccount(SDK_SwitchAccountCallback callback) { }

    /// <summary>Shows the platform's page about the account.</summary>
    public virtual void SDKUserCenter() { }
    public virtual void SDKLogout() { }
    public virtual void SDKRealNameRegister() { }
    public virtual void SDKGetUserInfo() { }
    public virtual void SDKSetUId(string Uid) { }

    // ---- money ----------------------------------------------------------------------------------------------------

    public virtual void SDKPay(SDKPayData payData) { }
    public virtual void OtherPay() { }
    public virtual void SDKOrderInfo(string orderId) { }

    /// <summary>Told which goods can be bought.</summary>
    public virtual void SetGoodsCode(string data) { }
    public virtual void PayFeedback(string data) { }

    // ---- what the platform hears of the player: each a JSON text ----------------------------------------------------

    public virtual void SDKLoginStastic(string data) { }
    public virtual void SDKRoleCreate(string data) { }
    public virtual void SDKEnterScene(string data) { }
    public virtual void SDKRoleUpgrade(string data) { }
    public virtual void SDKUploadScore(string topnid, string score) { }
    public virtual void FacebookShare(string title, string url, string content) { }

    /// <summary>Anything else, by name.</summary>
    public virtual void extFunc(string type, string data) { }

    // ---- the end --------------------------------------------------------------------------------------------------

    /// <summary>The player has decided to leave.</summary>
    public virtual void BeforeQuit() { }

    /// <summary>Without a dialog of the platform's own, the game asks.</summary>
    public virtual void SDKExitGame(string data) => Host.Answer(Main.DriverName, "ShowQuitView", "");
    public virtual void SDKKillGame() { }
    public virtual void SDKRecycle() { }
    public virtual void SDKDestroy() { }
    public virtual void SDKSetContext() { }

    /// <summary>An answer of the host. It may hold the account's token: what it says is not logged.</summary>
    public virtual void AnySDKCallBack(string sResponse) => Log.Info("AnySDKCallback");
}
