using System.Buffers.Binary;

namespace com.net;

/// <summary>A message being received, and the framing of requests.</summary>
public sealed class NetData(int leng) : INetData
{
    private const int HeaderLength = 8;
    private const int LastSequence = ushort.MaxValue;
    private const int FirstSequence = 99;

    private readonly ProtoStream msd = ProtoStream.OfLength(leng);

    public byte[] GetBuffer() => msd.GetBuffer();

    public uint GetCMD() => (uint)(msd.GetBuffer()[0] * 256 + msd.GetBuffer()[1]);

    public ProtoStream GetMemoryStream()
    {
        msd.Position = 2;
        return msd;
    }

    /// <summary>
    /// Length, checksum, sequence number, then the request as written. Each call uses up a sequence number,
    /// also when the frame is then not sent.
    /// </summary>
    public static byte[] Encode(ProtoStream msdata)
    {
        var request = msdata.Data;
        var frame = new byte[HeaderLength + request.Length];
        AppNet.uniq = AppNet.uniq >= LastSequence ? FirstSequence : AppNet.uniq + 1;
        BinaryPrimitives.WriteUInt16BigEndian(frame, (ushort)(frame.Length - 2));
        BinaryPrimitives.WriteUInt16BigEndian(frame.AsSpan(6), (ushort)AppNet.uniq);
        request.CopyTo(frame.AsSpan(HeaderLength));
        if (NetSocket.crypto != 0)
            BinaryPrimitives.WriteUInt32BigEndian(frame.AsSpan(2), proto_util.CalcChecksum(frame, 6, NetSocket.crypto));
        return frame;
    }

    /// <summary>The largest request that the frame's length field can tell of.</summary>
    public const int LongestRequest = ushort.MaxValue - (HeaderLength - 2);
}
