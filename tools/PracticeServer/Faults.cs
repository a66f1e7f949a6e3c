namespace Lanternvale.PracticeServer;

/// <summary>How the server misbehaves on purpose, for tests.</summary>
public sealed class Faults
{
    private readonly List<byte> _held = [];

    /// <summary>Accepts everything and answers nothing.</summary>
    public volatile bool IsSilent;

    /// <summary>Sends frames in pieces of at most this many bytes, each on its own; 0 for whole frames.</summary>
    public volatile int PieceLength;

    /// <summary>Holds frames back until so many have gathered, and sends them together.</summary>
    public volatile int Together;
    private int _gathered;

    internal void Write(Stream stream, byte[] frame)
    {
        _held.AddRange(frame);
        if (++_gathered < Together) return;
        _gathered = 0;
        var bytes = _held.ToArray();
        _held.Clear();
        var piece = PieceLength > 0 ? PieceLength : bytes.Length;
        for (var at = 0; at < bytes.Length; at += piece)
        {
            stream.Write(bytes, at, Math.Min(piece, bytes.Length - at));
            stream.Flush();
        }
    }
}
