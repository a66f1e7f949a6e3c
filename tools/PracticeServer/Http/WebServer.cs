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

    /// <summary>So long a request may take to come in.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    private readonly HttpListener _listener;
    private readonly ServiceBook _book = new();

    public WebServer(int port = 0)
    {
        _listener = port == 0 ? ListenOnFreePort() : ListenOn(port);
        Address = _listener.Prefixes.Single().TrimEnd('/');
        Pictures = new(Address);
        Voices = new(Address);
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

    /// <summary>Each request has a thread of its own: one that is slow to come in keeps no other waiting, nor the game's own work.</summary>
    private void Accept()
    {
        try
        {
            while (true)
            {
                var context = _listener.GetContext();
                new Thread(() => Answer(context)) { IsBackground = true, Name = "practice web request" }.Start();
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
            var reply = Ask(context);
            var fault = Faults.FirstOrDefault(fault => path.EndsWith(fault.Key, StringComparison.Ordinal)).Value;
            Transfer.Send(context, reply, fault);
        }
        catch (Exception error) when (error is HttpListenerException or IOException or ObjectDisposedException or InvalidOperationException) { } // the client has gone
    }

    /// <summary>Any program of this machine may ask anything: what a service cannot read is the asker's fault, and no reason for the game to end.</summary>
    private Reply Ask(HttpListenerContext context)
    {
        using var patience = new Timer(_ => Drop(context), null, LongestWait, Timeout.InfiniteTimeSpan);
        try { return _book.Answer(this, context.Request); }
        catch (Exception error) { return (Reply)error.Message with { Status = 400 }; }
    }

    private static void Drop(HttpListenerContext context)
    {
        try
        {
            context.Response.StatusCode = (int)HttpStatusCode.RequestTimeout;
            context.Response.Abort();
        }
        catch (Exception error) when (error is HttpListenerException or IOException or InvalidOperationException) { } // it has just ended by itself
    }

    private static HttpListener ListenOn(int port)
    {
        var listener = new HttpListener { Prefixes = { $"http://127.0.0.1:{port}/" } };
        listener.Start();
        return listener;
    }

    /// <summary>Another program may take the port between finding it free and listening on it.</summary>
    private static HttpListener ListenOnFreePort(int tries = 5)
    {
        try { return ListenOn(FreePort()); }
        catch (HttpListenerException) when (tries > 1) { return ListenOnFreePort(tries - 1); }
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
