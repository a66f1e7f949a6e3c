using System.Collections.Concurrent;
using System.Net;

namespace Lanternvale.PracticeServer.Http;

/// <summary>Statistics and push settings: they take note.</summary>
public static class Listeners
{
    private static readonly ConcurrentDictionary<string, string> PushSettings = [];

    [Serves("/load_step"), Serves("/client_error_msg")]
    public static Reply Note(WebServer _, HttpListenerRequest request) => "ok";

    [Serves("/api/get_push_setting.php")]
    public static Reply PushSetting(WebServer _, HttpListenerRequest request) =>
        PushSettings.TryGetValue(Field(request, "imei"), out var known) ? $$"""{"code":1,"msg":"{{known}}"}""" : """{"code":0}""";

    [Serves("/api/set_push_setting.php")]
    public static Reply SetPushSetting(WebServer _, HttpListenerRequest request)
    {
        var fields = Fields(request);
        PushSettings[fields["imei"] ?? ""] = fields["setting"] ?? "";
        return """{"code":1}""";
    }

    private static string Field(HttpListenerRequest request, string name) => Fields(request)[name] ?? "";

    private static System.Collections.Specialized.NameValueCollection Fields(HttpListenerRequest request)
    {
        using var body = new StreamReader(request.InputStream);
        return System.Web.HttpUtility.ParseQueryString(body.ReadToEnd());
    }
}
