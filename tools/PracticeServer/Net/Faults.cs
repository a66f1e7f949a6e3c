using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Lanternvale.PracticeServer;

/// <summary>How the server misbehaves on purpose, for tests.</summary>
public sealed class Faults
{
    /// <summary>Accepts everything and answers nothing.</summary>
    public bool IsSilent;

    /// <summary>Sends frames in pieces of at most this many bytes, one a step; 0 for whole frames.</summary>
    public int PieceLength;

    /// <summary>Holds frames back until so many have gathered, and sends them together.</summary>
    public int Together;

    /// <summary>Cuts the connection instead of sending such a message, once.</summary>
    public Predicate<object>? CutsBefore;
}

/// <summary>Sends the frames of one client without ever waiting for it, with the faults that are asked for.</summary>
internal sealed class Outlet(Socket socket, Faults faults)
{
    private readonly List<byte> _held = [], _due = [];
    private int _gathered;

    /// <summary>The link has broken without a goodbye. The system tells that once, to whoever sends or reads next; after that it looks like one.</summary>
    public bool HasBroken { get; private set; }

    public void Write(ReadOnlySpan<byte> frame)
    {
        if (faults.IsSilent) return;
        _held.AddRange(frame);
        if (++_gathered < faults.Together) return;
        _due.AddRange(_held);
        _held.Clear();
        _gathered = 0;
        if (faults.PieceLength == 0) Flush();
    }

    /// <summary>What the socket does not take now stays for the next step.</summary>
    public void Flush()
    {
        if (_due.Count == 0) return;
        var length = faults.PieceLength > 0 ? Math.Min(faults.PieceLength, _due.Count) : _due.Count;
        _due.RemoveRange(0, Math.Max(0, socket.Send(CollectionsMarshal.AsSpan(_due)[..length], SocketFlags.None, out var error)));
        if (error is not (SocketError.Success or SocketError.WouldBlock or SocketError.Shutdown)) HasBroken = true;
    }
}
