namespace Lanternvale.PracticeServer;

/// <summary>How the server misbehaves on purpose, for tests.</summary>
public sealed class Faults
{
    /// <summary>Accepts everything and answers nothing.</summary>
    public volatile bool IsSilent;

    /// <summary>Sends frames in pieces of at most this many bytes, each on its own; 0 for whole frames.</summary>
    public volatile int PieceLength;

    /// <summary>Holds frames back until so many have gathered, and sends them together.</summary>
    public volatile int Together;

    /// <summary>Cuts the connection instead of sending a message of this type, once.</summary>
    public volatile Type? CutsBefore;
}

/// <summary>Sends the frames of one client, with the faults that are asked for.</summary>
internal sealed class Outlet(Stream stream, Faults faults)
{
    private readonly List<byte> _held = [];
    private int _gathered;

    public void Write(byte[] frame)
    {
        if (faults.IsSilent) return;
        lock (_held)
        {
            _held.AddRange(frame);
            if (++_gathered < faults.Together) return;
            _gathered = 0;
            Flush();
        }
    }

    private void Flush()
    {
        var bytes = _held.ToArray();
        _held.Clear();
        var piece = faults.PieceLength is > 0 and var length ? length : bytes.Length;
        for (var at = 0; at < bytes.Length; at += piece)
        {
            stream.Write(bytes, at, Math.Min(piece, bytes.Length - at));
            stream.Flush();
        }
    }
}
