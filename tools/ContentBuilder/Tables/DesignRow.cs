/*
 * Writes a design row by reflection, field after field, with no names or tags between the values.
 * Write takes the fields in the order that Fields gives, and WriteValue picks the form of each,
 * going through WriteArray and back to itself for lists. As only the order tells a reader which
 * value is which, moving, adding or removing a public field of a row class changes the file
 * format.
 */
using System.Collections.Concurrent;
using System.Reflection;
using Proto;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Any design row seen as its fields: the mirror of what the client reads.</summary>
public static class DesignRow
{
    /// <summary>
    /// Keeps the reflection to once a type. The array itself is handed out, so a caller that
    /// changed it would change later writes too.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = [];

    /// <summary>The fields in their declared order, which is the order in the file.</summary>
    public static FieldInfo[] Fields(Type row) => Known.GetOrAdd(row, static type =>
        [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.MetadataToken)]);

    public static void Write(ProtoStream stream, object row)
    {
        foreach (var field in Fields(row.GetType()))
            WriteValue(stream, field.FieldType, field.GetValue(row));
    }

    // A text or array that nobody set is written as an empty one.
    private static void WriteValue(ProtoStream stream, Type type, object? value)
    {
        // The value's own type chooses the form; the declared type matters only for null. Types
        // without a case, such as float or an enum, end in the exception.
        switch (value)
        {
            case bool truth: proto_util.writeBool(stream, truth); break;
            case byte number: proto_util.writeUByte(stream, number); break;
            case ushort number: proto_util.writeUShort(stream, number); break;
            case int number: proto_util.writeInt(stream, number); break;
            case uint number: proto_util.writeUInt(stream, number); break;
            case ulong number: proto_util.writeULong(stream, number); break;
            case string text: proto_util.writeString(stream, text); break;
            case Array items: WriteArray(stream, items); break;
            case null when type == typeof(string): proto_util.writeString(stream, ""); break;
            case null when type.IsArray: proto_util.writeUByte(stream, 0); break;
            default: throw new NotSupportedException($"The design file has no form for {type}");
        }
    }

    /// <summary>
    /// Writes the count and then each item in its own form: an int[] of 5 and 7 becomes a 2 and two
    /// ints.
    /// </summary>
    private static void WriteArray(ProtoStream stream, Array items)
    {
        // The count has a single byte, so a longer list has to be refused before anything of it is
        // written.
        if (items.Length > byte.MaxValue)
            throw new InvalidDataException($"{items.Length} items in one list; {byte.MaxValue} is the most");
        proto_util.writeUByte(stream, items.Length);
        foreach (var item in items)
            WriteValue(stream, items.GetType().GetElementType()!, item);
    }
}
