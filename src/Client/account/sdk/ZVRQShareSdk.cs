namespace com.game.account;

/// <summary>Shares on a social network through the publisher's class on the phone. The host answers on the object that carries it.</summary>
public sealed class ZVRQShareSdk : Component
{
    public const string SDK_JAVA_CLASS = "com.belgor.TruskShareSdk";

    /// <summary>Run when something was shared.</summary>
    public static Action? ShareCallback;

    public static void callSdkApi(string apiName, params object[] args)
    {
        Log.Info(apiName);
        Host.Call(SDK_JAVA_CLASS, apiName, args);
    }

    public static void FacebookShare(string title, string url, string content) => callSdkApi("FacebookShare", title, url, content);

    public void FacebookShareResult(string msg)
    {
        if (Json.TryParse(msg)?["status"]?.Text == "success") ShareCallback?.Invoke();
    }
}
