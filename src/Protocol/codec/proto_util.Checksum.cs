namespace Proto;

public static partial class proto_util
{
    /// <summary>The checksum that client and server share, over everything from <paramref name="offset"/> on.</summary>
    public static uint CalcChecksum(byte[] bytes, int offset, uint key) => CalcChecksum(bytes.AsSpan(offset), key);

    public static uint CalcChecksum(ReadOnlySpan<byte> bytes, uint key)
    {
        uint sum = 0;
        foreach (uint value in bytes)
            sum += value + (value << (int)(value & 7));

        return (sum & 3) switch
        {
            0 => sum ^ key,
            1 => sum ^ (key >> 3),
            2 => sum | (key >> 7),
            _ => sum ^ (key >> 11),
        };
    }

    /// <summary>
    /// Reads the checksum that some bodies begin with. It is compared only where it opens the stream;
    /// inside a received message it follows the module and sub bytes and is merely passed over.
    /// </summary>
    public static bool IsChecksumValid(ProtoStream stream, string? field = null)
    {
        uint stored = readUInt(stream, field);
        return stream.Position != 4 || stored == CalcChecksum(stream.Data[4..], ChecksumKeys.Body);
    }
}
