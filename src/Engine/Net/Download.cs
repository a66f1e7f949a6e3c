using System.Net;
using System.Net.Http.Headers;

namespace Lanternvale.Engine;

/// <summary>
/// Fetches a large file into the persistent folder and goes on where an earlier attempt stopped. All progress can be read at any time;
/// what has arrived when it fails or is aborted stays for the next attempt.
/// </summary>
public sealed class Download : IWaitable
{
    private const int StallSeconds = 3;

    /// <summary>Some servers answer browsers only, and a cache on the way may hold an old package.</summary>
    private static readonly (string Name, string Value)[] Headers =
    [
        ("Accept", "text/html, application/xhtml+xml, */*"),
        ("Accept-Language", "zh-CN"),
        ("User-Agent", "Mozilla/5.0 (compatible; MSIE 9.0; Windows NT 6.1; WOW64; Trident/5.0)"),
        ("Accept-Encoding", "identity"),
        ("Cache-Control", "no-cache"),
    ];

    private static readonly HttpClient Client = NewClient(follows: false), FollowingClient = NewClient(follows: true);

    private readonly CancellationTokenSource _abort = new();
    private readonly long _most;
    private readonly Action<Download>? _failed;
    private readonly HttpClient _client;
    private long _done, _total;

    private Download(string address, string file, long most, Action<Download>? failed, bool follows)
    {
        Address = address;
        File = file;
        _most = most;
        _failed = failed;
        _client = follows ? FollowingClient : Client;
    }

    public string Address { get; }
    public string File { get; }
    public bool IsDone { get; private set; }

    /// <summary>What went wrong, in words; nothing when the file is complete.</summary>
    public string? Error { get; private set; }

    /// <summary>The head of the server's answer, if that was no.</summary>
    public string? Refusal { get; private set; }

    /// <summary>Bytes in the file, those of earlier attempts included.</summary>
    public long BytesDone => Interlocked.Read(ref _done);

    /// <summary>Size of the whole file; 0 until the server has told it.</summary>
    public long BytesTotal => Interlocked.Read(ref _total);

    /// <param name="most">The size that the file may reach.</param>
    /// <param name="failed">Called when it has ended with an error, unless it was aborted.</param>
    /// <param name="follows">The file may have moved to another address.</param>
    public static Download Start(string address, string file, long most = long.MaxValue, Action<Download>? failed = null, bool follows = false)
    {
        var download = new Download(address, file, most, failed, follows);
        var work = Task.Run(download.Run);
        if (Background.Immediate) work.Wait();
        return download;
    }

    public void Abort() => _abort.Cancel();

    private static HttpClient NewClient(bool follows) => new(new SocketsHttpHandler
    {
        AllowAutoRedirect = follows,
        AutomaticDecompression = DecompressionMethods.None,
        ConnectTimeout = TimeSpan.FromSeconds(StallSeconds),
    }) { Timeout = Timeout.InfiniteTimeSpan };

    private async Task Run()
    {
        string? error = null, refusal = null;
        try { await Fetch(); }
        catch (OperationCanceledException) { error = _abort.IsCancellationRequested ? "aborted" : $"no data for {StallSeconds} s"; }
        catch (RefusedException no)
        {
            error = no.Message;
            refusal = no.Head;
        }
        catch (Exception problem) { error = problem.GetBaseException().Message; }
        MainThread.Post(() =>
        {
            Error = error;
            Refusal = refusal;
            IsDone = true;
            if (error != null && !_abort.IsCancellationRequested) _failed?.Invoke(this);
        });
    }

    private async Task Fetch()
    {
        if (!WebAddress.IsWeb(Address, out var uri)) throw new ArgumentException($"'{Address}' is no web address");
        using var file = Files.OpenAppend(File);
        var start = file.Length;
        using var request = new HttpRequestMessage(HttpMethod.Get, uri);
        foreach (var (name, value) in Headers) request.Headers.Add(name, value);
        request.Headers.Referrer = uri;
        if (start > 0) request.Headers.Range = new(start, null);

        using var response = await WithinTime(token => _client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, token));
        if (response.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable && response.Content.Headers.ContentRange?.Length == start)
        {
            // it was complete already
            _done = start;
            _total = start;
            return;
        }
        if (response.StatusCode is not (HttpStatusCode.OK or HttpStatusCode.PartialContent)) throw new RefusedException(response);
        if (!GoesOnFrom(start, response)) file.SetLength(start = 0); // the server sends the whole file again

        var expected = response.Content.Headers.ContentLength;
        Interlocked.Exchange(ref _done, start);
        Interlocked.Exchange(ref _total, start + (expected ?? 0));
        await Copy(response, file);
        if (expected != null && BytesDone != BytesTotal)
            throw new IOException($"the connection ended after {BytesDone} of {BytesTotal} bytes");
    }

    private static bool GoesOnFrom(long start, HttpResponseMessage response) =>
        start == 0 || response.StatusCode == HttpStatusCode.PartialContent && (response.Content.Headers.ContentRange?.From ?? start) == start;

    private async Task Copy(HttpResponseMessage response, Stream file)
    {
        using var body = await response.Content.ReadAsStreamAsync(_abort.Token);
        var block = new byte[102400];
        while (await WithinTime(token => body.ReadAsync(block, token).AsTask()) is var count and > 0)
        {
            if (BytesDone + count > _most)
            {
                file.SetLength(0); // it is another file than the one that is wanted
                Interlocked.Exchange(ref _done, 0);
                throw new InvalidDataException($"the file is longer than {_most} bytes");
            }
            file.Write(block, 0, count);
            Interlocked.Add(ref _done, count);
        }
    }

    private async Task<T> WithinTime<T>(Func<CancellationToken, Task<T>> step)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(_abort.Token);
        limit.CancelAfter(TimeSpan.FromSeconds(StallSeconds));
        return await step(limit.Token);
    }

    private sealed class RefusedException(HttpResponseMessage response) : Exception($"{(int)response.StatusCode} {response.ReasonPhrase}")
    {
        public string Head { get; } = $"HTTP/{response.Version} {(int)response.StatusCode} {response.ReasonPhrase}\r\n{response.Headers}{response.Content.Headers}\r\n";
    }
}
