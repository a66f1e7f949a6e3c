using System.Net;
using System.Text.Json;

namespace Lanternvale.PracticeServer.Http;

/// <summary>
/// Everybody may come in. One entry of the list is the veterans' world; all others lead to the beginners':
/// one is crowded, one asleep, one not open yet.
/// </summary>
public static class SignInServices
{
    private const int
        New = 1,
        Recommended = 2,
        Busy = 3,
        Closed = 4,
        Normal = 5,
        Soon = 6;
    private const string VeteransWorld = "Veterans' Rest";

    private static readonly (string Name, int State)[] Worlds =
    [
        ("Lantern Hill", Recommended), (VeteransWorld, New), ("Ember Row", Busy), ("Mothfield", Normal), ("Snoring Hill", Normal), ("Candle Bay", Normal),
        ("Old Mill", Normal), ("Tallow Bridge", Normal), ("Owl's Rest", Normal), ("Moonwell", Normal), ("Far Beacon", Normal), ("Dawngate", Soon),
    ];

    [Serves("/server_list/")]
    public static Reply Servers(WebServer server, HttpListenerRequest _) => $"""
        <?xml version="1.0" encoding="utf-8"?>
        <serverList>
          <product>{string.Concat(Worlds.Select((world, i) => Entry(server, i + 1, world.Name, server.Asleep.Contains(i + 1) ? Closed : world.State)))}</product>
          <dev>{Entry(server, 99, "Workshop", Normal)}</dev>
          <config><tab name="The Vale"/><tab name="Beyond the hills"/></config>
        </serverList>
        """;

    private static string Entry(WebServer server, int id, string name, int state) =>
        $"""<server id="{id}" show_id="{id}" name="{name}" ip="127.0.0.1" port="{PortOf(server, name, state)}" state="{state}" """
        + $"""state_desc="{(state == Closed ? "Everybody here is asleep until the lamps are mended." : "")}" """
        + $"""open_time="{(state == Soon ? "dusk tomorrow" : "")}" to_last="0"/>""";

    private static int PortOf(WebServer server, string name, int state) =>
        name == VeteransWorld ? server.VeteransPort : state == Busy ? server.CrowdedPort : server.GamePort;

    [Serves("/auth")]
    public static Reply Confirm(WebServer _, HttpListenerRequest request) =>
        JsonSerializer.Serialize(new { result = 1, accname = request.QueryString["accname"] ?? "", cm = 0, ticket_common = "practice" });

    [Serves("/test_mode")]
    public static Reply TestMode(WebServer _, HttpListenerRequest request) => "ok";

    /// <summary>Names typed in the game are unknown here: without one, the worlds of all heroes come.</summary>
    [Serves("/myserver")]
    public static Reply KnownServers(WebServer server, HttpListenerRequest request)
    {
        var name = request.QueryString["accname"] ?? "";
        var roles = (server.World?.Homes ?? []).Concat(server.Veterans?.Homes ?? []).Where(home => name == "" || home.Account == name);
        return JsonSerializer.Serialize(new { result = 0, list = roles.Select(role => role.Server).Distinct() });
    }
}
