using System.Collections.Concurrent;
using System.Net;
using System.Security.Cryptography;

namespace Lanternvale.PracticeServer.Http;

/// <summary>Keeps the latest spoken lines of this run for those who know its token.</summary>
public sealed class VoiceStore(string web)
{
    private const string Root = "/sound";
    private const int Largest = 1 << 19, MostClips = 200;

    private readonly ConcurrentDictionary<string, byte[]> _clips = [];
    private int _count;

    public string Address => web + Root;
    public string Token { get; } = RandomNumberGenerator.GetHexString(32);

    [Serves(Root, Most = Largest)]
    public static Reply Answer(WebServer server, HttpListenerRequest request)
    {
        var (store, query) = (server.Voices, request.QueryString);
        if (query["token"] != store.Token) return new([], 401);
        if (query["cmd"] == "get") return store._clips.TryGetValue(query["sound_id"] ?? "", out var found) ? new(found) : Reply.Nothing;
        if (query["cmd"] != "add") return Reply.Nothing;
        if (request.ContentLength64 == 0) return new([], 413);
        var clip = new byte[request.ContentLength64];
        request.InputStream.ReadExactly(clip);
        return $$"""{"sound_id":"{{store.Keep(clip)}}"}""";
    }

    /// <returns>The clip's key.</returns>
    public string Keep(byte[] clip)
    {
        var number = Interlocked.Increment(ref _count);
        _clips.TryRemove(KeyOf(number - MostClips), out _);
        _clips[KeyOf(number)] = clip;
        return KeyOf(number);
    }

    /// <summary>A key of an earlier run, which a private talk's log may hold, names no clip of this one.</summary>
    private string KeyOf(int number) => $"{GetHashCode():x}{Environment.ProcessId:x}-{number}";
}
