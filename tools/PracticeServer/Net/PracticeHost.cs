using System.Diagnostics;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.PracticeServer;

/// <summary>The practice server running by itself: both worlds in real time on one thread, and the web services that lead to them.</summary>
public sealed class PracticeHost : IDisposable
{
    public const int UsualWebPort = 8901, UsualPorts = 5;

    /// <summary>From a usual port to its stand-in. Other programs may have all of a row, and Windows keeps a hundred ports in a row to itself at times.</summary>
    private const int NextRow = 1000;

    private static readonly TimeSpan LongestRest = TimeSpan.FromMilliseconds(30), LongestAnswer = TimeSpan.FromSeconds(5);

    private readonly World[] _worlds;
    private readonly GameServer[] _servers;
    private readonly WebServer _web;
    private readonly FileStream? _held;
    private readonly Action<string> _note, _complain;
    private readonly Thread _thread;
    private volatile bool _isEnding;

    /// <param name="folder">Where the worlds are saved.</param>
    /// <param name="note">Hears of each request that got a made-up reply.</param>
    /// <param name="complain">Hears what clients and rules did wrong.</param>
    public PracticeHost(string folder, int webPort, Action<string> note, Action<string> complain)
    {
        _note = note;
        _complain = complain;
        _held = Hold(folder);
        World vale, veterans;
        try
        {
            _web = new(webPort); // before the worlds, so that a second host never touches the files
            vale = Open("beginners.json", forVeterans: false);
            veterans = Open("veterans.json", forVeterans: true);
        }
        catch
        {
            _web?.Dispose();
            _held?.Dispose();
            throw;
        }
        _worlds = [vale, veterans];
        _servers = [new(0, vale), new(0, vale) { Queue = 9, QueueStep = TimeSpan.FromSeconds(1) }, new(0, veterans)];
        _web.GamePort = _servers[0].Port;
        _web.CrowdedPort = _servers[1].Port;
        _web.VeteransPort = _servers[2].Port;
        _web.World = vale;
        _web.Veterans = veterans;
        _web.Pictures.Folder = Path.Combine(folder, "pictures");
        FirstNews.PutOn(_web.Shelf);
        (_thread = new(Run) { IsBackground = true, Name = "practice server" }).Start();

        World Open(string file, bool forVeterans) => new(forVeterans, Path.Combine(folder, file), DateTimeOffset.Now, Random.Shared.Next());
    }

    public static string UsualFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Lanternvale", "practice");

    /// <summary>Where the web services are; they tell clients the rest.</summary>
    public string Address => _web.Address;

    /// <summary>Worlds are kept there, and no server has them open.</summary>
    public static bool AreAsleep(string folder)
    {
        if (!Directory.Exists(folder) || !Directory.EnumerateFiles(folder, "*.json").Any()) return false;
        try { Hold(folder)?.Dispose(); }
        catch (IOException) { return false; }
        return true;
    }

    public static string AddressAt(int webPort) => $"http://127.0.0.1:{webPort}";

    /// <summary>Starts one, unless one runs already. A port that another program has taken is left to it.</summary>
    /// <param name="webPort">Where to begin looking; afterwards, where the practice server is.</param>
    /// <param name="ports">So many are looked at, and their stand-ins: other programs may have taken some. With 1 it is this one or none.</param>
    /// <param name="isBesideAnother">The same player's game runs already. A port that is silent is taken for its busy server: two would save the same heroes.</param>
    /// <param name="wait">Hears, in place of <paramref name="note"/>, that another game has these heroes open.</param>
    public static PracticeHost? StartUnlessRunning(
        string folder, ref int webPort, Action<string> note, Action<string> complain, int ports = UsualPorts, bool isBesideAnother = false,
        Action<string>? wait = null)
    {
        int? silent = null;
        var taken = IPGlobalProperties.GetIPGlobalProperties().GetActiveTcpListeners().Select(static place => place.Port).ToHashSet();
        var places = Enumerable.Range(webPort, ports);
        if (ports > 1) places = places.Concat(Enumerable.Range(webPort + NextRow, ports));
        foreach (var port in places.OrderByDescending(taken.Contains)) // one that runs is found before another starts
        {
            if (silent != null && isBesideAnother && !taken.Contains(port)) break;
            webPort = port;
            try { return new(folder, port, note, complain); }
            catch (IOException error) when (IsHeldByAnother(error) && !taken.Contains(port))
            {
                (wait ?? note)($"another game saves these heroes, and is waited for ({error.Message})");
                break;
            }
            catch (Exception error) when (error is HttpListenerException || IsHeldByAnother(error))
            {
                var runsHere = ListsWorlds(port);
                var who = runsHere switch
                {
                    true => "the practice server that runs there is used",
                    false => "another program runs there",
                    null => "nobody answers there",
                };
                note($"port {port} is taken ({error.Message}): {who}");
                if (runsHere == true) return null;
                if (runsHere == null) silent ??= port;
            }
        }
        webPort = silent ?? webPort;
        return null;
    }

    /// <summary>Nothing where there was no answer in time.</summary>
    private static bool? ListsWorlds(int webPort)
    {
        using var web = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { Timeout = LongestAnswer, MaxResponseContentBufferSize = 1 << 20 };
        try { return web.GetByteArrayAsync(AddressAt(webPort) + "/server_list/").GetAwaiter().GetResult().AsSpan().IndexOf("<serverList>"u8) >= 0; }
        catch (HttpRequestException) { return false; }
        catch (OperationCanceledException) { return null; }
    }

    public void Dispose()
    {
        _isEnding = true;
        _thread.Join();
        foreach (var world in _worlds) world.Dispose();
        foreach (var server in _servers) Report(server);
        _web.Dispose();
        _held?.Dispose();
    }

    /// <summary>
    /// Two servers would save over each other's heroes, also from two machines with one home folder. Where nothing can be written there is
    /// nothing to hold.
    /// </summary>
    private static FileStream? Hold(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(Path.Combine(folder, "held"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException && !IsHeldByAnother(error)) { return null; }
    }

    /// <summary>By the codes of Linux, macOS and Windows.</summary>
    private static bool IsHeldByAnother(Exception error) => error is IOException { HResult: 11 or 35 or unchecked((int)0x80070020) };

    private void Run()
    {
        com.game.module.Hotfix.Slot.ExemptThisThread();
        for (var last = Stopwatch.GetTimestamp(); !_isEnding;)
        {
            Socket.Select(_servers.SelectMany(static server => server.Sockets).ToList(), null, null, LongestRest);
            var passed = Stopwatch.GetElapsedTime(last, last = Stopwatch.GetTimestamp()).TotalSeconds;
            foreach (var world in _worlds)
            {
                world.Step(passed < Engine.Clock.LongestStall ? passed : 0);
                world.KeepUpWith(DateTimeOffset.Now);
            }
            foreach (var server in _servers) Report(server);
            _web.Requests.Clear();
        }
    }

    private void Report(GameServer server)
    {
        server.Requests.Clear();
        while (server.Unanswered.TryDequeue(out var request)) _note($"no rule answers {request}");
        while (server.Complaints.TryDequeue(out var complaint)) _complain(complaint);
    }
}
