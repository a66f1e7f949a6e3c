using System.Net;
using System.Net.Sockets;

namespace Lanternvale.Engine;

/// <summary>
/// A TCP connection that the main thread polls: connecting runs beside the game, reading takes what has arrived, writing blocks.
/// Small writes leave at once; a read or write that gets stuck fails after three seconds.
/// </summary>
public sealed class TcpConnection : IDisposable
{
    private const int Milliseconds = 3000;

    private Socket? _socket;
    private bool _closed;

    /// <summary>Connected, and the other side has not hung up.</summary>
    public bool IsConnected
    {
        get
        {
            if (_socket is not { Connected: true } socket) return false;
            return !(socket.Poll(0, SelectMode.SelectRead) && socket.Available == 0);
        }
    }

    /// <summary>Bytes that can be read without waiting.</summary>
    public int Available => _socket?.Available ?? 0;

    /// <summary>
    /// Resolves the host and connects to its first address. Then, on the main thread, <paramref name="done"/> gets nothing, or what
    /// went wrong. It is not called when the connection is closed before that.
    /// </summary>
    public void Connect(string host, int port, Action<string?> done) => Background.Run(() =>
    {
        var address = Dns.GetHostAddresses(host).FirstOrDefault() ?? throw new SocketException((int)SocketError.HostNotFound);
        var socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp)
        {
            NoDelay = true, SendTimeout = Milliseconds, ReceiveTimeout = Milliseconds,
            LingerState = new(true, 0), // whatever ends it, the other side hears that the link has broken
        };
        try { socket.Connect(address, port); }
        catch { socket.Dispose(); throw; }
        return socket;
    }, job =>
    {
        if (_closed) job.Result?.Dispose();
        else
        {
            _socket = job.Result;
            done(job.Error);
        }
    });

    /// <summary>Reads what has arrived, at most as much as fits; waits when nothing has.</summary>
    public int Read(Span<byte> target) => Open.Receive(target);

    public void Write(ReadOnlySpan<byte> data)
    {
        while (data.Length > 0) data = data[Open.Send(data)..];
    }

    /// <summary>Closes for good. Without it the other side hears that the link has broken, also at a sudden end of the program.</summary>
    public void SayGoodbye()
    {
        if (IsConnected)
        {
            _socket!.LingerState = new(false, 0);
            try { _socket.Shutdown(SocketShutdown.Send); } // what has been sent still arrives
            catch (SocketException) { } // the link broke at this very moment, and nobody is left to say it to
        }
        Dispose();
    }

    public void Dispose()
    {
        _closed = true;
        _socket?.Dispose();
    }

    private Socket Open => _socket ?? throw new InvalidOperationException("the connection is not open");
}
