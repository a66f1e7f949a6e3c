/*
 * Answers HTTP requests for the network tests on a free loopback port. The constructor starts
 * listening and leaves Serve running beside the test; Serve passes a request on to Answer in a
 * task of its own. Answer notes the request, looks up what On registered for its path and closes
 * the response. Dispose closes the listener, which ends Serve.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Lanternvale.Tests;

/// <summary>A small web server on this machine: each path has its answer, and the requests are kept.</summary>
internal sealed class TestServer : IDisposable
{
    private readonly HttpListener _listener;
    private readonly Dictionary<string, Action<HttpListenerContext, byte[]>> _answers = [];

    public TestServer()
    {
        _listener = ListenOnFreePort();
        // Ends with a slash, so tests append the path without one, while On adds it.
        Address = _listener.Prefixes.Single();
        _ = Task.Run(Serve);
    }

    public string Address { get; }
    public List<string> Requests { get; } = [];

    public void On(string path, Action<HttpListenerContext, byte[]> answer) => _answers["/" + path] = answer;

    public void On(string path, string text) => On(path, (context, _) => context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(text)));

    public void Dispose() => _listener.Close();

    /// <summary>Another program may take the port between finding it free and listening on it.</summary>
    private static HttpListener ListenOnFreePort(int tries = 5)
    {
        var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        var listener = new HttpListener { Prefixes = { $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/" } };
        free.Stop();
        // Tries again on another port up to five times in all; the last failure goes to the
        // caller.
        try { listener.Start(); }
        catch (HttpListenerException) when (tries > 1) { return ListenOnFreePort(tries - 1); }
        return listener;
    }

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext context;
            // Closing the listener makes this wait throw; that is the normal end, while an error
            // during listening is not caught here.
            try { context = await _listener.GetContextAsync(); }
            catch (Exception) when (!_listener.IsListening) { return; }
            // Not awaited, so an answer that sleeps does not hold up the next request.
            _ = Task.Run(() => Answer(context));
        }
    }

    private void Answer(HttpListenerContext context)
    {
        using var body = new MemoryStream();
        context.Request.InputStream.CopyTo(body);
        // Noted before the answer runs, so a test that has its response finds the request here.
        // Trim removes the blank left when there is neither range nor body.
        lock (Requests) Requests.Add($"{context.Request.HttpMethod} {context.Request.RawUrl} {context.Request.Headers["Range"]}{Encoding.UTF8.GetString(body.ToArray())}".Trim());
        try
        {
            // The path is looked up without its query, so "list?a=1" finds "list".
            if (_answers.TryGetValue(context.Request.Url!.AbsolutePath, out var answer)) answer(context, body.ToArray());
            else context.Response.StatusCode = 404;
            context.Response.Close();
        }
        catch (Exception) { context.Response.Abort(); } // the client has hung up, or the answer wants it so
    }
}
