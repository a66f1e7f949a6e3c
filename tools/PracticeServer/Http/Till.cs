using System.Collections.Concurrent;
using System.Net;
using System.Text.Json;

namespace Lanternvale.PracticeServer.Http;

/// <summary>
/// Where the shop's orders reach a world. No money moves. The service answers "wait" until the world has credited the order and saved
/// that, so whoever reports it asks again until then, and may do so as often as it likes.
/// </summary>
public sealed class Till
{
    private const string Credited = "0", Refused = "1", Undecided = "wait";

    private readonly ConcurrentQueue<Order> _waiting = [];
    private readonly ConcurrentDictionary<string, string> _outcomes = [];

    public sealed record Order(string Id, ulong HeroId, uint Amount);

    [Serves("/pay")]
    public static Reply Pay(WebServer server, HttpListenerRequest request)
    {
        using var body = new StreamReader(request.InputStream);
        var form = System.Web.HttpUtility.ParseQueryString(body.ReadToEnd());
        var world = Array.Find([server.World, server.Veterans], world => world?.Homes.Any(home => $"{home.Server}" == form["serverId"]) == true);
        var outcome = world != null && form["orderId"] is [_, ..] id && ulong.TryParse(form["roleId"], out var hero) && uint.TryParse(form["amount"], out var amount)
            ? world.Till.Report(new(id, hero, amount)) : Refused;
        return JsonSerializer.Serialize(new { retCode = outcome });
    }

    /// <summary>From any thread.</summary>
    public string Report(Order order)
    {
        if (_outcomes.TryAdd(order.Id, Undecided)) _waiting.Enqueue(order);
        return _outcomes[order.Id];
    }

    /// <summary>On the world's thread.</summary>
    /// <param name="settle">Tells whether the order is credited, now or from before; nothing while that cannot be saved.</param>
    internal void Empty(Func<Order, bool?> settle)
    {
        for (var left = _waiting.Count; left > 0 && _waiting.TryDequeue(out var order); left--)
        {
            if (settle(order) is { } isCredited) _outcomes[order.Id] = isCredited ? Credited : Refused;
            else _waiting.Enqueue(order);
        }
    }
}
