/*
 * Reads and writes lists of plain values and texts in the codec's layout: a two-byte count, then
 * the items back to back. For the wider numbers, takeItems checks the count and takes the whole
 * block at once, extend opens room at the end of the list, and one bulk call swaps the byte order
 * on the way across. The writers mirror this through appendItems, while booleans and texts are
 * handled item by item. Nothing marks where a list starts, so lists must be read in the order in
 * which they were written.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Proto;

// Lists begin with a signed 16-bit count; below 1 the list is empty. Reading appends and never clears.
public static partial class proto_util
{
    public static void readLoopBool(ProtoStream stream, List<bool> list, string? field = null)
    {
        foreach (byte item in takeItems<byte>(stream, field))
            list.Add(item != 0);
    }

    public static void readLoopUByte(ProtoStream stream, List<byte> list, string? field = null) =>
        list.AddRange(takeItems<byte>(stream, field));

    public static void readLoopByte(ProtoStream stream, List<sbyte> list, string? field = null) =>
        list.AddRange(takeItems<sbyte>(stream, field));

    public static void readLoopUShort(ProtoStream stream, List<ushort> list, string? field = null)
    {
        // Taking the items first leaves the list untouched when the count is too large for the
        // bytes left. The item bytes 01 00 load as 1 on a little-endian machine and are swapped to
        // 256.
        var items = takeItems<ushort>(stream, field);
        BinaryPrimitives.ReverseEndianness(items, extend(list, items.Length));
    }

    public static void readLoopShort(ProtoStream stream, List<short> list, string? field = null)
    {
        var items = takeItems<short>(stream, field);
        BinaryPrimitives.ReverseEndianness(items, extend(list, items.Length));
    }

    public static void readLoopUInt(ProtoStream stream, List<uint> list, string? field = null)
    {
        var items = takeItems<uint>(stream, field);
        BinaryPrimitives.ReverseEndianness(items, extend(list, items.Length));
    }

    public static void readLoopInt(ProtoStream stream, List<int> list, string? field = null)
    {
        var items = takeItems<int>(stream, field);
        BinaryPrimitives.ReverseEndianness(items, extend(list, items.Length));
    }

    public static void readLoopULong(ProtoStream stream, List<ulong> list, string? field = null)
    {
        var items = takeItems<ulong>(stream, field);
        BinaryPrimitives.ReverseEndianness(items, extend(list, items.Length));
    }

    public static void readLoopString(ProtoStream stream, List<string> list, string? field = null)
    {
        // An empty text still takes two bytes for its own count, so 2 is the least size. Texts are
        // added one at a time, so a failure midway leaves the earlier ones in the list.
        int count = readCount(stream, leastItemSize: 2, field);
        for (int i = 0; i < count; i++)
            list.Add(readString(stream, field));
    }

    public static void writeLoopBool(ProtoStream stream, List<bool> list)
    {
        writeCount(stream, list.Count);
        foreach (bool item in list)
            writeBool(stream, item);
    }

    /// <summary>
    /// Single bytes have no order to swap, so a plain copy is enough.
    /// </summary>
    public static void writeLoopUByte(ProtoStream stream, List<byte> list) =>
        CollectionsMarshal.AsSpan(list).CopyTo(appendItems<byte>(stream, list.Count));

    public static void writeLoopByte(ProtoStream stream, List<sbyte> list) =>
        CollectionsMarshal.AsSpan(list).CopyTo(appendItems<sbyte>(stream, list.Count));

    public static void writeLoopUShort(ProtoStream stream, List<ushort> list) =>
        BinaryPrimitives.ReverseEndianness(CollectionsMarshal.AsSpan(list), appendItems<ushort>(stream, list.Count));

    public static void writeLoopShort(ProtoStream stream, List<short> list) =>
        BinaryPrimitives.ReverseEndianness(CollectionsMarshal.AsSpan(list), appendItems<short>(stream, list.Count));

    /// <summary>Alone among the list writers, this one also takes an absent list.</summary>
    public static void writeLoopUInt(ProtoStream stream, List<uint>? list) =>
        BinaryPrimitives.ReverseEndianness(CollectionsMarshal.AsSpan(list), appendItems<uint>(stream, list?.Count ?? 0));

    public static void writeLoopInt(ProtoStream stream, List<int> list) =>
        BinaryPrimitives.ReverseEndianness(CollectionsMarshal.AsSpan(list), appendItems<int>(stream, list.Count));

    public static void writeLoopULong(ProtoStream stream, List<ulong> list) =>
        BinaryPrimitives.ReverseEndianness(CollectionsMarshal.AsSpan(list), appendItems<ulong>(stream, list.Count));

    public static void writeLoopString(ProtoStream stream, List<string> list)
    {
        writeCount(stream, list.Count);
        foreach (string item in list)
            writeString(stream, item);
    }

    /// <summary>
    /// The count of a list, 0 when it is negative. A count that the bytes left cannot hold fails here,
    /// before anything is allocated for it.
    /// </summary>
    public static int readCount(ProtoStream stream, int leastItemSize, string? field = null)
    {
        int count = readShort(stream, field);
        if (count <= 0)
            return 0;
        // Three uints need 12 bytes, so a count of 3 with 10 left throws. The product is formed as
        // a long and cannot overflow, whatever item size is passed.
        if ((long)count * leastItemSize > stream.Remaining)
            throw ProtoException.BadCount(stream, count, field);
        return count;
    }

    /// <summary>Room for exactly this many more items; most lists of the protocol hold one or two and never grow.</summary>
    public static void makeRoom<T>(List<T> list, int count)
    {
        if (list.Capacity < list.Count + count)
            list.Capacity = list.Count + count;
    }

    public static void writeCount(ProtoStream stream, int count)
    {
        // The count travels as a signed 16-bit number: 32768 would be narrowed to -32768, and a
        // list of that length would read back as empty. Throwing before the count is written keeps
        // half a list out of the stream. writeString and writeBinary rely on this too, with a
        // count of bytes.
        if (count > short.MaxValue)
            throw ProtoException.TooLong(count);
        writeShort(stream, count);
    }

    private static ReadOnlySpan<T> takeItems<T>(ProtoStream stream, string? field) where T : unmanaged
    {
        int size = Unsafe.SizeOf<T>();
        int count = readCount(stream, size, field);
        // A count is at most 32767 and the items used here are at most 8 bytes wide, so the
        // product stays within 262136.
        return MemoryMarshal.Cast<byte, T>(stream.Take(count * size, field));
    }

    private static Span<T> appendItems<T>(ProtoStream stream, int count) where T : unmanaged
    {
        writeCount(stream, count);
        return MemoryMarshal.Cast<byte, T>(stream.Append(count * Unsafe.SizeOf<T>()));
    }

    private static Span<T> extend<T>(List<T> list, int count)
    {
        int start = list.Count;
        makeRoom(list, count);
        // SetCount does not clear the new slots of plain values, so the caller must fill the whole
        // returned span. The span points into the list's own storage and must not be used after
        // the list grows again.
        CollectionsMarshal.SetCount(list, start + count);
        return CollectionsMarshal.AsSpan(list)[start..];
    }
}
