using System.Net;
using System.Text.Json;

namespace Lanternvale.PracticeServer.Http;

/// <summary>Everybody may come in, and there is one server to choose.</summary>
public static class SignInServices
{
    [Serves("/server_list/")]
    public static Reply Servers(WebServer server, HttpListenerRequest _) => $"""
        <?xml version="1.0" encoding="utf-8"?>
        <serverList>
          <product><server id="1" show_id="1" name="Lantern Hill" ip="127.0.0.1" port="{server.GamePort}" state="1" state_desc="" open_time="" to_last="0"/></product>
          <dev/>
          <config><tab name="The Vale"/></config>
        </serverList>
        """;

    [Serves("/auth")]
    public static Reply Confirm(WebServer _, HttpListenerRequest request) =>
        JsonSerializer.Serialize(new { result = 1, accname = request.QueryString["accname"] ?? "", cm = 0, ticket_common = "practice" });

    [Serves("/test_mode")]
    public static Reply TestMode(WebServer _, HttpListenerRequest request) => "ok";

    [Serves("/myserver")]
    public static Reply KnownServers(WebServer _, HttpListenerRequest request) => """{"result":0,"list":[1]}""";
}
