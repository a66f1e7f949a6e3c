using System.Collections;

namespace com.game.account;

/// <summary>
/// The account service of the English edition. Each request is a form with one JSON text, signed with a word that belongs to the
/// operation. Passwords travel in it: the service is reached by https, save on this machine.
/// </summary>
public static class OwnAccountService
{
    private const float Patience = 20;

    /// <summary>The service's address, from the settings.</summary>
    public static string Base
    {
        get;
        set => field = WebAddress.Safe(value, "the account service").OriginalString.TrimEnd('/') + "/";
    } = "http://127.0.0.1:8901/";

    public static string AddressOf(string operation) => $"{Base}api.php?c=Tarnis&a={operation}";

    /// <summary>Sends an operation whose answer matters; "" comes when there is none in time.</summary>
    /// <param name="signedName">The name that the signature begins with, for some operations.</param>
    public static void Ask(string operation, string signedName, RequestCommonAuthCallback answer, params ReadOnlySpan<(string, Json)> members) =>
        Routines.Start(null, Post(operation, Signed(operation, signedName, members), answer, Patience));

    /// <summary>Reports something; nobody waits for the answer.</summary>
    public static void Tell(string operation, params ReadOnlySpan<(string, Json)> members) =>
        Routines.Start(null, Post(operation, Signed(operation, "", members), null, 0));

    private static IEnumerator Post(string operation, Json request, RequestCommonAuthCallback? answer, float seconds) =>
        LoginControl.HttpRequestPost(AddressOf(operation), ["json"], [request.ToString()], answer, seconds);

    private static Json Signed(string operation, string signedName, ReadOnlySpan<(string, Json)> members)
    {
        var request = new Json();
        foreach (var (name, value) in members) request[name] = value;
        var stamp = TimeUtil.GetTimeStamp();
        request["timeStamp"] = stamp;
        request["key"] = Digest.Md5($"{signedName}{stamp}{AccountSettings.Of("word-" + operation)}");
        return request;
    }
}
