using System.Net;
using System.Text;

namespace Lanternvale.Engine;

/// <summary>
/// A request over HTTP that a routine can wait for: <c>var page = HttpCall.Get(address); yield return page;</c>. It begins at once,
/// runs beside the game and never throws: look at <see cref="Error"/>. An answer that is longer than it may be is dropped.
/// "file://" addresses read the game's own files the same way.
/// </summary>
public sealed class HttpCall : IWaitable
{
    private const long MostUsually = 64 << 20;

    private static readonly HttpClient Client = new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.None })
    {
        Timeout = Timeout.InfiniteTimeSpan, // each request has its own, or none
    };

    private readonly CancellationTokenSource _abort = new();
    private readonly float _seconds;
    private readonly long _most;
    private long _received, _expected = -1;
    private MemoryStream? _upload;

    private HttpCall(string address, float seconds, long most = MostUsually)
    {
        Address = address;
        _seconds = seconds;
        _most = most;
    }

    public string Address { get; }
    public bool IsDone { get; private set; }

    /// <summary>What went wrong, in words; nothing when all went well.</summary>
    public string? Error { get; private set; }

    /// <summary>What came, empty after an error.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <summary>What came, read as a picture; nothing when it is none.</summary>
    public Texture? Picture
    {
        get
        {
            try { return Bytes.Length == 0 ? null : PictureFile.Decode(Address, Bytes); }
            catch (InvalidDataException error) { Log.Warning(error.Message); return null; }
        }
    }

    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public long BytesReceived => Interlocked.Read(ref _received);

    /// <summary>From 0 to 1; stays 0 while the length is not known.</summary>
    public float Progress => IsDone ? 1 : _expected <= 0 ? 0 : (float)BytesReceived / _expected;

    /// <summary>How much of what <see cref="Post"/> was given has been sent, from 0 to 1.</summary>
    public float UploadProgress => IsDone ? 1 : _upload is { Length: > 0 } body ? (float)body.Position / body.Length : 0;

    /// <param name="seconds">The time allowed; 0 waits as long as it takes.</param>
    /// <param name="most">The bytes that may come.</param>
    public static HttpCall Get(string address, float seconds = 0, long most = MostUsually) => new HttpCall(address, seconds, most).Begin(HttpMethod.Get, null);

    /// <summary>Sends form fields.</summary>
    public static HttpCall PostForm(string address, IEnumerable<KeyValuePair<string, string>> fields, float seconds = 0) =>
        new HttpCall(address, seconds).Begin(HttpMethod.Post, new FormUrlEncodedContent(fields));

    /// <summary>Sends data as it is.</summary>
    public static HttpCall Post(string address, byte[] body, float seconds = 0)
    {
        var call = new HttpCall(address, seconds) { _upload = new Unclosed(body) };
        return call.Begin(HttpMethod.Post, new StreamContent(call._upload, bufferSize: 8192) { Headers = { ContentType = new("application/octet-stream") } });
    }

    /// <summary>Drops the request; it is then done, with an error.</summary>
    public void Abort() => _abort.Cancel();

    private HttpCall Begin(HttpMethod method, HttpContent? content)
    {
        if (_seconds > 0) _abort.CancelAfter(TimeSpan.FromSeconds(_seconds));
        var work = Task.Run(() => Run(method, content));
        if (Background.Immediate) work.Wait();
        return this;
    }

    private async Task Run(HttpMethod method, HttpContent? content)
    {
        byte[] bytes = [];
        string? error = null;
        try { bytes = Address.StartsWith("file://", StringComparison.Ordinal) ? Files.ReadBytes(Address) : await Send(method, content); }
        catch (OperationCanceledException) { error = _seconds > 0 ? $"no answer within {_seconds} s, or aborted" : "aborted"; }
        catch (Exception problem) { error = problem.GetBaseException().Message; }
        MainThread.Post(() =>
        {
            Bytes = bytes;
            Error = error;
            IsDone = true;
        });
    }

    private async Task<byte[]> Send(HttpMethod method, HttpContent? content)
    {
        if (!WebAddress.IsWeb(Address, out var uri)) throw new ArgumentException($"'{Address}' is no web address");
        using var request = new HttpRequestMessage(method, uri) { Content = content };
        request.Headers.AcceptEncoding.ParseAdd("identity"); // so that lengths are those of the data
        using var response = await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, _abort.Token);
        if (!response.IsSuccessStatusCode) throw new HttpRequestException($"{(int)response.StatusCode} {response.ReasonPhrase}");

        _expected = response.Content.Headers.ContentLength ?? -1;
        if (_expected > _most) throw TooLong();
        using var body = await response.Content.ReadAsStreamAsync(_abort.Token);
        using var bytes = new MemoryStream();
        var block = new byte[16384];
        while (await body.ReadAsync(block, _abort.Token) is var count and > 0)
        {
            if (Interlocked.Add(ref _received, count) > _most) throw TooLong();
            bytes.Write(block, 0, count);
        }
        return bytes.ToArray();
    }

    private InvalidDataException TooLong() => new($"the answer is longer than {_most} bytes");

    /// <summary>Can still be asked for its position when the request, on another thread, is done with it.</summary>
    private sealed class Unclosed(byte[] bytes) : MemoryStream(bytes, writable: false)
    {
        public override void Close() { }
    }
}
