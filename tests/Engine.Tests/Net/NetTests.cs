/*
 * Checks web calls, downloads, the object store, raw connections and the proxy rule, mostly
 * against a TestServer on this machine. A test registers answers by path, starts a request and
 * hands it to Wait, which steps the game until the request is done. Then it compares the result
 * with the request lines the server has kept. Failures come back as text in Error, not as
 * exceptions, so a test must look there.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public sealed class NetTests : IDisposable
{
    private readonly TestServer _server = new();

    public NetTests()
    {
        Headless.Start();
        Files.Wipe("");
        Background.Immediate = false;
    }

    public void Dispose() => _server.Dispose();

    /// <summary>
    /// Returns the request itself so that calls can be chained; one that does not end makes
    /// Frames.Until throw.
    /// </summary>
    private static T Wait<T>(T request) where T : IWaitable
    {
        Frames.Until(() => request.IsDone);
        return request;
    }

    [Fact]
    public void Text_comes_or_the_reason_why_not()
    {
        // The answer begins with a byte order mark, which must be gone from Text.
        _server.On("list", "\uFEFF<?xml?> 灯");
        Files.Write("Version.txt", "local");
        var good = Wait(HttpCall.Get(_server.Address + "list?a=" + WebAddress.Escape("灯 &")));
        Assert.Equal((null, "<?xml?> 灯", 1f), (good.Error, good.Text, good.Progress));
        Assert.Equal("GET /list?a=%E7%81%AF%20%26", _server.Requests[0]);
        // A file address is read when it lies in the persistent folder; the list below shows one
        // outside it refused.
        Assert.Equal("local", Wait(HttpCall.Get("file://" + Files.PersistentFolder + "/Version.txt")).Text);

        foreach (var (address, reason) in new[]
        {
            (_server.Address + "none", "404"), ("http://127.0.0.1:1/", "refused"), ("ftp://x/y", "no web address"), ("file:///etc/hostname", "outside"),
        })
        {
            var bad = Wait(HttpCall.Get(address));
            Assert.Contains(reason, bad.Error);
            // After a failure Text is empty, not null.
            Assert.Equal("", bad.Text);
        }
    }

    [Fact]
    public void A_form_is_posted_and_a_slow_answer_given_up()
    {
        // The first form has 13 bytes and is answered at once; "a=b" and "x" are shorter than 8
        // and wait 3 s, long enough to time out or be aborted.
        _server.On("login", (_, body) => { if (body.Length < 8) Thread.Sleep(3000); });
        Wait(HttpCall.PostForm(_server.Address + "login", [new("name", "a b"), new("id", "1")]));
        Assert.Equal("POST /login name=a+b&id=1", _server.Requests[0]);

        Assert.Contains("0.2 s", Wait(HttpCall.PostForm(_server.Address + "login", [new("a", "b")], seconds: 0.2f)).Error);
        var dropped = HttpCall.Post(_server.Address + "login", "x"u8.ToArray());
        dropped.Abort();
        // An aborted call still becomes done, so whoever waits for it is let go.
        Assert.Equal("aborted", Wait(dropped).Error);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void More_than_was_asked_for_is_not_taken(bool tellsLength)
    {
        _server.On("big", (context, _) =>
        {
            // With a length told, the excess can be seen before the body; when chunked, it shows
            // only while reading.
            if (tellsLength) context.Response.ContentLength64 = 50 << 20;
            else context.Response.SendChunked = true;
            for (var i = 0; i < 50; i++) context.Response.OutputStream.Write(new byte[1 << 20]);
        });
        var call = Wait(HttpCall.Get(_server.Address + "big", most: 100));
        Assert.Contains("100 bytes", call.Error);
        Assert.Empty(call.Bytes);
        // At most 1 MiB of the 50 may have been taken in, and none of it is handed out.
        Assert.InRange(call.BytesReceived, 0, 1 << 20);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // such a server sends all again
    public void A_download_goes_on_where_it_stopped(bool knowsRanges)
    {
        // The bytes count up and wrap at 256, so a part joined at the wrong place, such as 0
        // instead of 100, would show.
        var data = Enumerable.Range(0, 5000).Select(i => (byte)i).ToArray();
        // Read by the answer below at the time of the request, so changing it later turns the
        // failing server into a working one.
        var hangUpAfter = 100;
        using var hasArrived = new ManualResetEventSlim();
        _server.On("big", (context, _) =>
        {
            // Cuts "bytes=100-" down to 100. A server that knows no ranges starts at 0 and answers
            // 200 with the whole file.
            var from = knowsRanges && context.Request.Headers["Range"] is { } range ? int.Parse(range["bytes=".Length..^1]) : 0;
            if (from > 0) context.Response.StatusCode = 206;
            // Tells the full remaining length even when it will send 100 bytes, so the client can
            // notice that the rest is missing.
            context.Response.ContentLength64 = data.Length - from;
            context.Response.OutputStream.Write(data.AsSpan(from, Math.Min(hangUpAfter, data.Length - from)));
            context.Response.OutputStream.Flush();
            if (hangUpAfter >= data.Length) return;
            hasArrived.Wait(); // hanging up throws away what the other side has not read yet
            // TestServer catches this and aborts the response, which cuts the connection.
            throw new IOException();
        });

        var first = Download.Start(_server.Address + "big", "packs/big.zip");
        // The server may hang up only after the 100 bytes have arrived, hence this wait before the
        // event is set.
        Frames.Until(() => first.BytesDone == 100);
        hasArrived.Set();
        Assert.NotNull(Wait(first).Error);
        // The part stays on disk after the failure; the next download takes its length as the
        // starting point.
        Assert.Equal(100, Files.Length("packs/big.zip"));

        hangUpAfter = int.MaxValue;
        var next = Wait(Download.Start(_server.Address + "big", "packs/big.zip"));
        // The total covers the whole file, not just the 4900 bytes of the second answer.
        Assert.Equal((null, 5000, 5000), (next.Error, next.BytesDone, next.BytesTotal));
        Assert.Equal(data, Files.ReadBytes("packs/big.zip"));
        // The range is asked for in both cases, as the client cannot know beforehand whether the
        // server heeds it.
        Assert.Equal("GET /big bytes=100-", _server.Requests[1]);

        _server.On("moved", (context, _) => context.Response.Redirect(_server.Address + "big"));
        foreach (var (name, status) in new[] { ("none", "404"), ("moved", "302") })
        {
            var refused = Wait(Download.Start(_server.Address + name, "x"));
            Assert.Contains(status, refused.Error);
            Assert.StartsWith($"HTTP/1.1 {status}", refused.Refusal);
            // Redirects are not followed, and the body of a refusal must not end up in the file.
            Assert.Equal(0, Files.Length("x"));
        }
    }

    [Fact]
    public void Objects_are_stored_and_fetched_by_key()
    {
        byte[] kept = [];
        // Plays a store with one object: PUT keeps the body, GET returns it, and both send its
        // digest in quotes as the tag.
        _server.On("photos/12.png", (context, body) =>
        {
            if (context.Request.HttpMethod == "PUT") kept = body;
            context.Response.Headers["ETag"] = $"\"{Digest.Md5(kept)}\"";
            if (context.Request.HttpMethod == "GET") context.Response.OutputStream.Write(kept);
        });
        var store = new HttpObjectStore(_server.Address, "id", "secret");
        var tag = Wait(store.Put("photos", "12.png", [1, 2, 3], "image/png", "no-cache"));
        // The quotes around the tag are taken off.
        Assert.Equal((null, Digest.Md5([1, 2, 3])), (tag.Error, tag.Result));

        var got = Wait(store.Get("photos", "12.png", "resize,w_20")).Result!;
        Assert.Equal((tag.Result, 3), (got.Tag, got.Content.Length));
        // The third argument travels as the process query, with its comma escaped.
        Assert.Equal("GET /photos/12.png?process=resize%2Cw_20", _server.Requests[1]);
        Assert.Contains("404", Wait(store.Get("photos", "13.png")).Error);
    }

    [Fact]
    public void A_connection_sends_receives_and_notices_the_end()
    {
        // Port 0 lets the system choose a free one, which is read back for Connect.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var results = new List<string?>();
        using var connection = new TcpConnection();
        // The callback gets null on success and a reason on failure.
        connection.Connect("localhost", ((IPEndPoint)listener.LocalEndpoint).Port, results.Add);
        Frames.Until(() => results.Count > 0);
        Assert.Equal((null, true, 0), (results[0], connection.IsConnected, connection.Available));

        using var other = listener.AcceptTcpClient();
        connection.Write("hello"u8);
        var heard = new byte[5];
        other.GetStream().ReadExactly(heard);
        other.GetStream().Write(heard);
        Frames.Until(() => connection.Available == 5);
        // Read returns the number of bytes, and it runs before GetString looks at the buffer.
        Assert.Equal("hello", Encoding.UTF8.GetString(heard, 0, connection.Read(heard)));

        other.Close();
        Frames.Until(() => !connection.IsConnected);
        new TcpConnection().Connect("127.0.0.1", 1, results.Add);
        new TcpConnection().Connect("no.such.host.invalid", 1, results.Add);
        Frames.Until(() => results.Count == 3);
        // One success came first; the order of the two failures does not matter, as both must
        // carry a reason.
        Assert.All(results[1..], Assert.NotNull);
    }

    [Fact]
    public void A_proxy_leads_out_of_the_machine_and_never_to_it()
    {
        Assert.IsType<OutwardProxy>(HttpClient.DefaultProxy);
        var office = new OutwardProxy(new WebProxy("http://proxy.example:3128"));
        // Null stands for going direct. The loopback address is written in three ways, and both
        // proxy methods must agree on it.
        foreach (var (address, by) in new[]
        {
            ("http://127.0.0.1:8080/list", null), ("http://localhost:8080/", null), ("https://[::1]/", null),
            ("http://game.example/", "http://proxy.example:3128/"), ("https://game.example/", "http://proxy.example:3128/"),
        })
        {
            Assert.Equal(by == null, office.IsBypassed(new(address)));
            Assert.Equal(by, office.GetProxy(new(address))?.ToString());
        }
    }
}
