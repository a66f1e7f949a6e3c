namespace Proto;

/// <summary>The byte helpers of the connection's frame header.</summary>
[com.game.module.Hotfix.NoSlots]
public static class ByteUtil
{
    /// <summary>The low <paramref name="len"/> bytes of the value, most significant first.</summary>
    public static byte[] Number2Bytes(uint value, int len)
    {
        var bytes = new byte[len];
        for (int i = len - 1; i >= 0 && value != 0; i--, value >>= 8)
            bytes[i] = (byte)value;
        return bytes;
    }

    /// <summary>The length at the head of a frame: two bytes, unsigned.</summary>
    public static int Byte2Int(byte[] bytes) => bytes[0] * 256 + bytes[1];

    /// <summary>The value of up to four bytes, most significant first.</summary>
    public static uint Byte2Int2(byte[] bytes)
    {
        uint value = 0;
        foreach (byte item in bytes)
            value = value << 8 | item;
        return value;
    }
}
