using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Lanternvale.PracticeServer.Http;

/// <summary>What a service answers.</summary>
public sealed record Reply(byte[] Body, int Status = 200)
{
    public static readonly Reply Nothing = new([], 404);

    /// <summary>Names this version of what was asked for.</summary>
    public string? Tag { get; init; }

    public static implicit operator Reply(string text) => new(System.Text.Encoding.UTF8.GetBytes(text));
}

/// <summary>
/// The web services around the game server, on this machine only: the update list and its files, the server list, sign-in, statistics
/// and push settings. What each answers stands in a file of its own here.
/// </summary>
public sealed class WebServer : IDisposable
{
    private const int AlwaysAsleep = 5;

    private readonly HttpListener _listener = new();
    private readonly ServiceBook _book = new();

    public WebServer(int port = 0)
    {
        Address = $"http://127.0.0.1:{(port == 0 ? FreePort() : port)}";
        Pictures = new(Address);
        Voices = new(Address);
        _listener.Prefixes.Add(Address + "/");
        _listener.Start();
        new Thread(Accept) { IsBackground = true, Name = "practice web server" }.Start();
    }

    public string Address { get; }

    /// <summary>Where the server list sends the players.</summary>
    public int GamePort { get; set; } = 8900;

    /// <summary>The same for the world before which people queue.</summary>
    public int CrowdedPort { get => field == 0 ? GamePort : field; set; }

    /// <summary>The same for the veterans' world.</summary>
    public int VeteransPort { get => field == 0 ? GamePort : field; set; }

    /// <summary>The worlds that are closed, by their numbers in the list.</summary>
    public HashSet<int> Asleep { get; } = [AlwaysAsleep];

    /// <summary>Whose heroes are where.</summary>
    public World? World { get; set => Serve(field = value); }
    public World? Veterans { get; set => Serve(field = value); }

    public PictureStore Pictures { get; }
    public VoiceStore Voices { get; }

    /// <summary>The files that clients may fetch.</summary>
    public UpdateShelf Shelf { get; } = new();

    /// <summary>How the requests for a path go wrong on purpose; paths are named by their end.</summary>
    public ConcurrentDictionary<string, WebFault> Faults { get; } = [];

    /// <summary>The requests received, path and query, oldest first.</summary>
    public ConcurrentQueue<string> Requests { get; } = [];

    /// <summary>What was made to go wrong goes right again.</summary>
    public void Recover()
    {
        Faults.Clear();
        Asleep.Clear();
        Asleep.Add(AlwaysAsleep);
    }

    public int Count(string part) => Requests.Count(request => request.Contains(part, StringComparison.Ordinal));

    public void Dispose() => _listener.Close();

    private void Serve(World? world)
    {
        if (world != null)
        {
            world.Pictures = Pictures;
            world.Voices = Voices;
            world.Web = Address;
        }
    }

    private void Accept()
    {
        try
        {
            while (true)
            {
                var context = _listener.GetContext();
                ThreadPool.QueueUserWorkItem(_ => Answer(context));
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException or InvalidOperationException) { } // closed
    }

    private void Answer(HttpListenerContext context)
    {
        var path = context.Request.Url!.AbsolutePath;
        Requests.Enqueue(context.Request.Url.PathAndQuery);
        try
        {
            var reply = Ask(context.Request);
            var fault = Faults.FirstOrDefault(fault => path.EndsWith(fault.Key, StringComparison.Ordinal)).Value;
            Transfer.Send(context, reply, fault);
        }
        catch (Exception error) when (error is HttpListenerException or IOException or ObjectDisposedException or InvalidOperationException) { } // the client has gone
    }

    /// <summary>Any program of this machine may ask anything: what a service cannot read is the asker's fault, and no reason for the game to end.</summary>
    private Reply Ask(HttpListenerRequest request)
    {
        try { return _book.Answer(this, request); }
        catch (Exception error) { return (Reply)error.Message with { Status = 400 }; }
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
