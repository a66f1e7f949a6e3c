/*
 * Reads counted arrays from a stream through one generic loop, to which each public method hands
 * the reader for a single item. Deeper arrays come from passing a whole array reader as that item
 * reader. Every call moves the stream on, so calls must follow the order in which the data was
 * written.
 */
namespace com.game.data;

/// <summary>
/// Arrays as the design file and script-described messages hold them: every level begins with a count of one byte,
/// and an inner array stands right behind its own count.
/// </summary>
public static class DataRead_Ex
{
    public static bool[] readLoopBool(ProtoStream stream) => Loop(stream, static s => proto_util.readBool(s));
    public static string[] readLoopString(ProtoStream stream) => Loop(stream, static s => proto_util.readString(s));
    public static byte[] readLoopByte(ProtoStream stream) => Loop(stream, static s => proto_util.readUByte(s));
    public static short[] readLoopShort(ProtoStream stream) => Loop(stream, static s => proto_util.readShort(s));
    public static int[] readLoopInt(ProtoStream stream) => Loop(stream, static s => proto_util.readInt(s));
    public static ushort[] readLoopUShort(ProtoStream stream) => Loop(stream, static s => proto_util.readUShort(s));
    public static uint[] readLoopUInt(ProtoStream stream) => Loop(stream, static s => proto_util.readUInt(s));

    /// <summary>
    /// Inner arrays may differ in length: for `readLoopByte2` the bytes 2, 1, 7, 2, 8, 9 give [7]
    /// and [8, 9].
    /// </summary>
    public static bool[][] readLoopBool2(ProtoStream stream) => Loop(stream, readLoopBool);
    public static string[][] readLoopString2(ProtoStream stream) => Loop(stream, readLoopString);
    public static byte[][] readLoopByte2(ProtoStream stream) => Loop(stream, readLoopByte);
    public static short[][] readLoopShort2(ProtoStream stream) => Loop(stream, readLoopShort);
    public static int[][] readLoopInt2(ProtoStream stream) => Loop(stream, readLoopInt);
    public static ushort[][] readLoopUShort2(ProtoStream stream) => Loop(stream, readLoopUShort);
    public static uint[][] readLoopUInt2(ProtoStream stream) => Loop(stream, readLoopUInt);

    public static uint[][][] readLoopUInt3(ProtoStream stream) => Loop(stream, readLoopUInt2);

    private static T[] Loop<T>(ProtoStream stream, Func<ProtoStream, T> readItem)
    {
        // One byte limits each level to 255 items; a count of 0 gives an empty array, not null,
        // and reads nothing further.
        var count = proto_util.readUByte(stream);
        if (count == 0)
            return [];
        var items = new T[count];
        // Items carry no markers, so a reader of the wrong width would shift everything read after
        // it.
        for (var i = 0; i < items.Length; i++)
            items[i] = readItem(stream);
        return items;
    }
}
