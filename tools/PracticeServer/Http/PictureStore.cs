using System.Collections.Concurrent;
using System.Net;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using Lanternvale.Engine;

namespace Lanternvale.PracticeServer.Http;

/// <summary>Keeps the pictures that players put up, by their file names. It lets in those who know this run's secret.</summary>
public sealed class PictureStore(string web)
{
    public const string User = "vale", Bucket = "pictures";
    private const string Root = "/store";
    private const int Largest = 8 << 20;

    /// <summary>The cast's own, painted when somebody asks for them.</summary>
    private static readonly Dictionary<string, Func<byte[]>> Painted = new()
    {
        [$"{Cast.FirstId}.png"] = static () => Hills(78, new(40, 36, 110), new(240, 130, 120)),
        ["dusk.png"] = static () => Hills(40, new(90, 40, 110), new(255, 170, 90)),
        ["midnight.png"] = static () => Hills(92, new(10, 14, 50), new(50, 90, 160)),
        ["morning.png"] = static () => Hills(30, new(110, 180, 240), new(255, 230, 190)),
    };

    private readonly ConcurrentDictionary<string, byte[]> _pictures = [];

    public string Address => web + Root;
    public string Secret { get; } = RandomNumberGenerator.GetHexString(32);

    /// <summary>Where the pictures outlast the run; none keeps them in memory.</summary>
    public string? Folder { get; set; }

    public string? TagOf(string name) => Find(name) is { } picture ? Tag(picture) : null;

    [Serves($"{Root}/{Bucket}/", Most = Largest)]
    public static Reply Answer(WebServer server, HttpListenerRequest request)
    {
        var store = server.Pictures;
        if (request.Headers["Authorization"] != "Basic " + Convert.ToBase64String(Encoding.UTF8.GetBytes($"{User}:{store.Secret}"))) return new([], 401);
        var name = request.Url!.Segments[^1];
        if (request.HttpMethod != "PUT") return store.Find(name) is { } found ? new(found) { Tag = Tag(found) } : Reply.Nothing;
        var picture = new byte[request.ContentLength64];
        request.InputStream.ReadExactly(picture);
        store.Keep(name, picture);
        return new([]) { Tag = Tag(picture) };
    }

    private byte[]? Find(string name) =>
        Painted.TryGetValue(name, out var paint) ? _pictures.GetOrAdd(name, _ => paint())
        : _pictures.GetValueOrDefault(name) ?? (FileOf(name) is { } file && File.Exists(file) ? File.ReadAllBytes(file) : null);

    private void Keep(string name, byte[] picture)
    {
        _pictures[name] = picture;
        if (FileOf(name) is not { } file) return;
        Directory.CreateDirectory(Folder!);
        File.WriteAllBytes(file, picture);
    }

    /// <summary>A name comes from outside, so no file is called by it.</summary>
    private string? FileOf(string name) => Folder == null ? null : Path.Combine(Folder, Tag(Encoding.UTF8.GetBytes(name)));

    private static string Tag(byte[] content) => Convert.ToHexString(SHA256.HashData(content), 0, 16);

    /// <summary>What the cast takes pictures of: the moon over two hills.</summary>
    private static byte[] Hills(int moonX, Vector3 sky, Vector3 horizon)
    {
        const int side = 128;
        var pixels = new byte[side * side * 4];
        for (var i = 0; i < side * side; i++)
        {
            var (x, y) = (i % side, i / side);
            var moon = Vector2.Distance(new(x, y), new(moonX, 46));
            var colour = Vector3.Lerp(sky, horizon, y / 100f);
            colour = Vector3.Lerp(colour, new(255, 244, 205), Math.Max(Math.Clamp(22 - moon, 0, 1), 0.5f * Math.Clamp((46 - moon) / 24, 0, 1)));
            colour = Vector3.Lerp(colour, new(70, 46, 104), Math.Clamp(y - 84 - 9 * MathF.Sin(x / 17f), 0, 1));
            colour = Vector3.Lerp(colour, new(24, 22, 58), Math.Clamp(y - 104 + 8 * MathF.Sin(x / 23f), 0, 1));
            pixels[i * 4] = (byte)colour.X;
            pixels[i * 4 + 1] = (byte)colour.Y;
            pixels[i * 4 + 2] = (byte)colour.Z;
            pixels[i * 4 + 3] = byte.MaxValue;
        }
        return PictureFile.EncodePng(new("moonrise", side, side, pixels));
    }
}
