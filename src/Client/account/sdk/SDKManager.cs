namespace com.game.account;

public delegate void SDK_InitCallback();
public delegate void SDK_LoginCallback(Json data);

/// <summary>Whom the host is to answer.</summary>
public sealed record SDKInitData(string receiver, string callbackMethod);

public sealed record SDKLoginData;

/// <summary>
/// The publisher's platform as the game sees it: sign-in, exit and named extras. This one signs nobody in; each edition's manager
/// takes its place.
/// </summary>
public partial class SDKManager
{
    /// <summary>The manager in use.</summary>
    public static SDKManager? instance { get; set; }

    /// <summary>Makes the manager of the edition.</summary>
    public static Func<SDKManager> Create { get; set; } = static () => new();

    /// <summary>1 when the platform could not be initialised.</summary>
    public int initResult;

    public string SDKType { get; private set; } = "";

    public virtual void SetSDKType(string value)
    {
        Log.Info("Set SDK type:" + value);
        SDKType = value;
    }

    public virtual void SDKInit(SDKInitData initData, SDK_InitCallback callback) => callback();

    /// <summary>The answer holds "userid" and "token", and what else the edition's services need.</summary>
    public virtual void SDKLogin(SDKLoginData loginData, SDK_LoginCallback callback) { }

    public virtual void SDKAuth(string plat) { }

    /// <summary>Shows the platform's page about the account.</summary>
    public virtual void SDKUserCenter() { }
    public virtual void SDKLogout() { }

    /// <summary>A guest account can still be bound to a lasting one.</summary>
    public virtual bool NeedsBinding => false;

    /// <summary>Without a dialog of the platform's own, the game asks.</summary>
    public virtual void SDKExitGame(string data) => Host.Answer(Main.DriverName, "ShowQuitView", "");
    public virtual void SDKKillGame() { }
    public virtual void AnySDKCallBack(string sResponse) => Log.Info("AnySDKCallback Content : " + sResponse);
    public virtual void extFunc(string type, string data) { }
}
