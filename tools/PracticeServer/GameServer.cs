using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer;

/// <summary>
/// A small stand-in for the game server, on this machine only. It speaks the real protocol and knows just enough of the game
/// for the client to run and be tested. What each feature answers stands in a file of its own under Answers.
/// </summary>
public sealed class GameServer : IDisposable
{
    private readonly TcpListener _listener;
    private readonly AnswerBook _book = new();
    private readonly ConcurrentDictionary<Session, bool> _sessions = [];

    /// <param name="world">Several servers can share one.</param>
    public GameServer(int port = 0, World? world = null)
    {
        World = world ?? new();
        _listener = new(IPAddress.Loopback, port);
        _listener.Start();
        Port = ((IPEndPoint)_listener.LocalEndpoint).Port;
        new Thread(Accept) { IsBackground = true, Name = "practice server" }.Start();
    }

    public int Port { get; }

    public Faults Faults { get; } = new();

    /// <summary>The people and places that all clients share.</summary>
    public World World { get; }

    /// <summary>How many players wait before everybody who signs in; 0 lets people in at once.</summary>
    public int Queue { get; set; }

    /// <summary>How long each of them takes.</summary>
    public TimeSpan QueueStep { get; set; }

    /// <summary>Nobody gets in any more.</summary>
    public bool IsFull { get; set; }

    /// <summary>What clients did wrong; empty when they behave.</summary>
    public ConcurrentQueue<string> Complaints { get; } = [];

    /// <summary>The requests received, as "module_sub", oldest first.</summary>
    public ConcurrentQueue<string> Requests { get; } = [];

    /// <summary>Requests that no feature answers get a reply filled with likely values, so that any panel has something to show.</summary>
    public bool AnswersTheUnknown { get; set; } = true;

    public IEnumerable<Session> Sessions => _sessions.Keys;

    public void DropAll()
    {
        foreach (var session in Sessions) session.Drop();
    }

    public void Dispose()
    {
        _listener.Dispose();
        World.Dispose();
        DropAll();
    }

    internal void Answer(Session session, ProtoStream body)
    {
        var name = $"{body.GetBuffer()[body.Position]}_{body.GetBuffer()[body.Position + 1]}";
        Requests.Enqueue(name);
        try
        {
            var request = RequestReader.Read(body);
            if (body.Remaining > 0) Blame($"request {name} has {body.Remaining} bytes too many");
            if (!_book.Answer(session, request) && AnswersTheUnknown && LikelyReply.To(name) is { } reply) session.Send(reply);
        }
        catch (Exception error) when (error is ProtoException or ArgumentException) { Blame($"request {name}: {error.Message}"); }
    }

    internal InvalidDataException Blame(string complaint)
    {
        Complaints.Enqueue(complaint);
        return new(complaint);
    }

    private void Accept()
    {
        try
        {
            while (true)
            {
                var client = _listener.AcceptTcpClient();
                client.NoDelay = true;
                var session = new Session(this, client);
                _sessions[session] = true;
                new Thread(() => Serve(session)) { IsBackground = true, Name = "practice client" }.Start();
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException or InvalidOperationException) { } // closed
    }

    private void Serve(Session session)
    {
        try { session.Run(); }
        catch (InvalidDataException) { } // the complaint stands in the list
        finally { _sessions.TryRemove(session, out _); }
    }
}
