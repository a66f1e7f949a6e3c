using System.Net;
using System.Net.Sockets;

namespace Lanternvale.PracticeServer;

/// <summary>The door to a world: a port of this machine that speaks the real protocol. It is served whenever its world steps.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>More than ever play on one machine. Whoever knocks when all are taken waits outside, so that a flood of strangers stops nobody's game.</summary>
    private const int MostSessions = 50;

    private readonly TcpListener _listener;
    private readonly bool _ownsWorld;
    private Session[] _sessions = [];

    /// <param name="world">Several servers can share one.</param>
    public GameServer(int port = 0, World? world = null)
    {
        _listener = new(IPAddress.Loopback, port);
        _listener.Start();
        Port = ((IPEndPoint)_listener.LocalEndpoint).Port;
        World = world ?? new();
        _ownsWorld = world == null;
        World.Servers.Add(this);
    }

    public int Port { get; }
    public World World { get; }
    public Faults Faults { get; } = new();

    /// <summary>How many players wait before everybody who signs in; 0 lets people in at once.</summary>
    public int Queue { get; set; }

    /// <summary>How long each of them takes.</summary>
    public TimeSpan QueueStep { get; set; }

    /// <summary>Nobody gets in any more.</summary>
    public bool IsFull { get; set; }

    public Queue<string> Complaints => World.Complaints;

    /// <summary>The requests received, as "module_sub", oldest first.</summary>
    public Queue<string> Requests { get; } = [];

    /// <summary>Those of them that no rule has heard.</summary>
    public Queue<string> Unanswered { get; } = [];

    public IEnumerable<Session> Sessions => _sessions.Where(static session => session.IsOpen);

    internal IEnumerable<Socket> Sockets => Sessions.Select(static session => session.Socket).Concat(HasRoom ? [_listener.Server] : []);

    private bool HasRoom => Sessions.Count() < MostSessions;

    public void DropAll()
    {
        foreach (var session in _sessions) session.Drop();
    }

    public void Dispose()
    {
        if (_ownsWorld) World.Dispose();
        else Close();
    }

    internal void Close()
    {
        World.Servers.Remove(this);
        _listener.Dispose();
        DropAll();
    }

    internal void Serve()
    {
        if (!HasRoom) Array.ForEach(_sessions, static session => session.GiveWay());
        if (HasRoom && _listener.Pending()) _sessions = [.. Sessions, new(this, _listener.AcceptSocket())];
        foreach (var session in _sessions) session.Serve();
    }

    internal void Answer(Session session, ProtoStream body)
    {
        var name = $"{body.GetBuffer()[body.Position]}_{body.GetBuffer()[body.Position + 1]}";
        Requests.Enqueue(name);
        if (Read(session, body, name) is not { } request) return;
        var hero = session.Hero;
        object? reply;
        try
        {
            hero?.Push();
            reply = RuleBook.Knows(session, request) ? RuleBook.Apply(session, request)
                : hero != null && RuleBook.Knows(hero, request) ? hero.Known.Answer(request)
                : PassOver(name);
        }
        catch (Refusal refusal) { reply = Refuse(hero, name, refusal); }
        catch (Exception error)
        {
            Blame($"the rule for {name} failed: {error}");
            reply = Replies.Refusing(name, No.SuchThing.Code); // the player is not left waiting
        }
        if (reply == null) return;
        var isPaced = hero != null && RuleBook.IsPaced(hero, request);
        if (isPaced && session.IsRun(request)) hero!.After(Session.PauseInRun, Answer);
        else Answer();

        void Answer() => World.Guard(() =>
        {
            Reply(session, reply);
            if (isPaced) session.NoteAnswer(request); // a client may ask for something else between two attempts
        });
    }

    internal void Blame(string complaint) => Complaints.Enqueue(complaint);

    private static void Reply(Session session, object reply)
    {
        session.Hero?.Push();
        session.Send(reply);
    }

    private static object? Read(Session session, ProtoStream body, string name)
    {
        try
        {
            var request = RequestReader.Read(body);
            if (body.Remaining > 0) session.Blame($"request {name} has {body.Remaining} bytes too many");
            return request;
        }
        catch (Exception error) when (error is ProtoException or ArgumentException)
        {
            session.Blame($"request {name}: {error.Message}");
            return null;
        }
    }

    private object? PassOver(string name)
    {
        Unanswered.Enqueue(name);
        return null;
    }

    private object? Refuse(Hero? hero, string name, Refusal refusal)
    {
        if (hero is { HasUntoldTrade: true }) Blame($"the rule for {name} took or gave something and then refused with {refusal.Code}");
        var reply = Replies.Refusing(name, refusal.Code);
        if (reply == null) Blame($"request {name} was refused with {refusal.Code}, but no reply can carry that");
        return reply;
    }
}
