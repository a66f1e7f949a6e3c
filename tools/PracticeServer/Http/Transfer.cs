using System.Net;

namespace Lanternvale.PracticeServer.Http;

/// <summary>How an answer goes wrong on purpose.</summary>
public enum WebFault { None, Missing, Longer, Changed, Silent, Cut, IgnoresRange }

/// <summary>Sends an answer, whole or from where the client wants to go on, with the fault that is asked for.</summary>
internal static class Transfer
{
    public static void Send(HttpListenerContext context, Reply reply, WebFault fault)
    {
        var response = context.Response;
        var body = reply.Body;
        switch (fault)
        {
            case WebFault.Silent: return; // the client waits until it gives up
            case WebFault.Missing:
                reply = Reply.Nothing;
                body = [];
                break;
            case WebFault.Longer: body = [.. body, 0]; break;
            case WebFault.Changed: body = [.. body[..^1], (byte)(body[^1] ^ 1)]; break;
        }
        response.StatusCode = reply.Status;
        if (reply.Tag != null) response.AddHeader("ETag", $"\"{reply.Tag}\"");
        if (fault != WebFault.IgnoresRange && StartOf(context.Request) is > 0 and var start)
        {
            response.StatusCode = start < body.Length ? 206 : 416;
            response.AddHeader("Content-Range", start < body.Length ? $"bytes {start}-{body.Length - 1}/{body.Length}" : $"bytes */{body.Length}");
            body = start < body.Length ? body[start..] : [];
        }
        response.ContentLength64 = body.Length;
        if (fault == WebFault.Cut)
        {
            response.OutputStream.Write(body, 0, body.Length / 2);
            response.OutputStream.Flush();
            response.Abort();
            return;
        }
        response.OutputStream.Write(body);
        response.Close();
    }

    private static int StartOf(HttpListenerRequest request) =>
        request.Headers["Range"]?.Split('=', '-') is [_, var from, ..] && int.TryParse(from, out var start) ? start : 0;
}
