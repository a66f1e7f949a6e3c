using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Roads;

/// <summary>Who a road is played as. A map or level of 0 leaves the usual one.</summary>
internal sealed record Casting(bool IsVeteran, int Job = 1, uint Map = 0, int Level = 0, Action<Character>? Stage = null);

/// <summary>The other side of one road: a practice server with a world of its own.</summary>
internal sealed class Practice : IDisposable
{
    private const string Account = "wayfarer", Name = "Rowan";

    public Practice(WebServer web) => (web.GamePort, web.World) = (Server.Port, Server.World);

    public GameServer Server { get; } = new() { AnswersTheUnknown = false };

    public Character Hero => Session.Character ?? throw new RoadFailure("no hero has entered yet");

    private Session Session => Server.Sessions.FirstOrDefault() ?? throw new RoadFailure("the client is not connected");

    /// <summary>Makes the hero, and tells under which account and in which world it is found.</summary>
    public (string Account, int World) Cast(Casting casting)
    {
        var hero = Server.World.Create(Account, Name, (byte)casting.Job, sex: 1, server: 1);
        hero.Level = (ushort)(casting.Level != 0 ? casting.Level : casting.IsVeteran ? 80 : 1);
        if (casting.Map != 0) hero.Map = casting.Map;
        casting.Stage?.Invoke(hero);
        return (Account, 1);
    }

    public void Send(object message) => Session.Send(message);

    public void Step(Faults faults)
    {
        Thread.Sleep(1);
        while (Server.Complaints.TryDequeue(out var complaint)) faults.Add("the server complains: " + complaint);
    }

    public void Dispose() => Server.Dispose();
}
