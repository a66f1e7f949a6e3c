using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;

namespace Proto;

/// <summary>
/// The one binary codec of the client: messages, requests, structures and the packed data files.
/// Integers are big-endian; texts and lists begin with a signed 16-bit count.
/// <c>field</c> names what is being read, for the error when it fails.
/// </summary>
[com.game.module.Hotfix.NoSlots]
public static partial class proto_util
{
    public static byte readUByte(ProtoStream stream, string? field = null) => stream.Read<byte>(field);

    public static sbyte readByte(ProtoStream stream, string? field = null) => stream.Read<sbyte>(field);

    public static ushort readUShort(ProtoStream stream, string? field = null) =>
        BinaryPrimitives.ReverseEndianness(stream.Read<ushort>(field));

    public static short readShort(ProtoStream stream, string? field = null) =>
        BinaryPrimitives.ReverseEndianness(stream.Read<short>(field));

    public static uint readUInt(ProtoStream stream, string? field = null) =>
        BinaryPrimitives.ReverseEndianness(stream.Read<uint>(field));

    public static int readInt(ProtoStream stream, string? field = null) =>
        BinaryPrimitives.ReverseEndianness(stream.Read<int>(field));

    public static ulong readULong(ProtoStream stream, string? field = null) =>
        BinaryPrimitives.ReverseEndianness(stream.Read<ulong>(field));

    public static bool readBool(ProtoStream stream, string? field = null) => stream.Read<byte>(field) != 0;

    /// <summary>Invalid UTF-8 reads as U+FFFD: one broken name must not cost the whole message.</summary>
    public static string readString(ProtoStream stream, string? field = null)
    {
        int count = readShort(stream, field);
        if (count == 0)
            return "";
        if (count < 0)
            throw ProtoException.BadCount(stream, count, field);
        return Encoding.UTF8.GetString(stream.Take(count, field));
    }

    /// <summary>A block of raw bytes; an empty one reads as none.</summary>
    public static byte[]? readBinary(ProtoStream stream, string? field = null)
    {
        int count = readShort(stream, field);
        if (count == 0)
            return null;
        if (count < 0)
            throw ProtoException.BadCount(stream, count, field);
        return stream.Take(count, field).ToArray();
    }

    /// <summary>Moves on without reading. Past the end is allowed; the next read fails there.</summary>
    public static void readStream(ProtoStream stream, uint offset) =>
        stream.Position = (int)Math.Min(stream.Position + (long)offset, int.MaxValue);

    // The writers of narrow kinds take any integer and write its low bits.
    public static void writeUByte(ProtoStream stream, int value) => stream.Write((byte)value);

    public static void writeByte(ProtoStream stream, int value) => stream.Write((byte)value);

    public static void writeUShort(ProtoStream stream, int value) =>
        stream.Write(BinaryPrimitives.ReverseEndianness((ushort)value));

    public static void writeShort(ProtoStream stream, int value) =>
        stream.Write(BinaryPrimitives.ReverseEndianness((short)value));

    public static void writeUInt(ProtoStream stream, uint value) =>
        stream.Write(BinaryPrimitives.ReverseEndianness(value));

    public static void writeInt(ProtoStream stream, int value) =>
        stream.Write(BinaryPrimitives.ReverseEndianness(value));

    public static void writeULong(ProtoStream stream, ulong value) =>
        stream.Write(BinaryPrimitives.ReverseEndianness(value));

    public static void writeBool(ProtoStream stream, bool value) => stream.Write(value ? (byte)1 : (byte)0);

    public static void writeString(ProtoStream stream, string value)
    {
        int count = value.Length == 0 ? 0 : Encoding.UTF8.GetByteCount(value);
        writeCount(stream, count);
        if (count > 0)
            Encoding.UTF8.GetBytes(value, stream.Append(count));
    }

    /// <summary>The text's bytes alone; the reader must know their number from elsewhere.</summary>
    public static void writeStringWithOutLength(ProtoStream stream, string value) =>
        Encoding.UTF8.GetBytes(value, stream.Append(Encoding.UTF8.GetByteCount(value)));

    public static void writeBinary(ProtoStream stream, byte[]? value)
    {
        writeCount(stream, value?.Length ?? 0);
        value?.CopyTo(stream.Append(value.Length));
    }

    /// <summary>A fresh request: the module and the sub number, then what the caller adds.</summary>
    public static ProtoStream newRequest(byte module, byte sub)
    {
        var stream = new ProtoStream();
        writeUByte(stream, module);
        writeUByte(stream, sub);
        return stream;
    }
}
