using System.Collections;

namespace com.game.account;

/// <summary>Takes the text of a reply; "" when there was none.</summary>
public delegate void RequestCommonAuthCallback(string text);

// Plain requests to web services, as routines. Their addresses may hold keys: none is logged.
public sealed partial class LoginControl
{
    public static IEnumerator RequestCommonAuth(string url, RequestCommonAuthCallback? callback)
    {
        var call = HttpCall.Get(url, seconds: 30);
        yield return call;
        callback?.Invoke(call.Error == null ? call.Text : "");
    }

    /// <param name="timeout">Seconds; 0 waits as long as it takes.</param>
    public static IEnumerator HttpRequestPost(string url, string[] keys, string[] values, RequestCommonAuthCallback? callback, float timeout)
    {
        var call = HttpCall.PostForm(url, keys.Zip(values, KeyValuePair.Create), timeout);
        yield return call;
        callback?.Invoke(call.Error == null ? call.Text : "");
    }
}
