/*
 * Builds a request from script values, using the send descriptions kept by the other parts of the
 * class. WriteSendMsg refuses kinds that cannot be written before it makes the stream, then
 * WriteObject picks each field's value and passes it to WriteList or Write. As converts each value
 * to the exact .NET type that its writer takes. A value that is missing or cannot be cast throws,
 * so no request is returned.
 */
namespace com.game.module.Hotfix;

// From script values to the wire.
public static partial class DataUtil
{
    /// <summary>
    /// A request with the described fields. Their values are those of a script table, or all the one value that is no table.
    /// Nothing when the description holds a kind that requests cannot have: half a request would only confuse the server.
    /// </summary>
    public static ProtoStream? WriteSendMsg(string cmd, object? sendObj)
    {
        var (module, sub) = Split(cmd);
        // A message without a send description gets no fields, so the request is made without a
        // body and sendObj is ignored.
        var fields = sendDesc.GetValueOrDefault(cmd, []);
        // Describe is a struct, so Find answers "nothing found" with a default whose name is null;
        // the pattern tells that apart from a real hit.
        if (Array.Find(fields, field => !IsWritable(field.type)) is { name: not null } wrong)
        {
            Log.Error($"send协议异常 {cmd} {wrong.name}");
            return null;
        }
        var stream = proto_util.newRequest(module, sub);
        foreach (var (name, type) in fields) WriteObject(name, type, sendObj, stream);
        return stream;
    }

    public static void WriteObject(string name, DataType type, object? sendObj, ProtoStream stream)
    {
        // A table is asked by field name; any other value, null included, is used for each field.
        var value = sendObj is LuaTable table ? table[name] : sendObj;
        try
        {
            // A value that is no table fails in the cast, and a null one in the throw; both are
            // caught below to add the field's name.
            if (type >= DataType.LIST) WriteList(type - (long)DataType.LIST, (LuaTable?)value ?? throw new InvalidCastException("a list is missing"), stream);
            else Write(type, value, stream);
        }
        catch (InvalidCastException error) { throw new InvalidCastException($"field '{name}': {error.Message}", error); }
    }

    /// <summary>
    /// Only one LIST is taken off. List&lt;int&gt; leaves 4 and passes, while
    /// List&lt;List&lt;int&gt;&gt; leaves 1073741828 and fails, as do structures and arrays of
    /// arrays.
    /// </summary>
    private static bool IsWritable(DataType type) =>
        (type >= DataType.LIST ? type - (long)DataType.LIST : type) is >= DataType.SBYTE and <= DataType.UINT_ARRAY;

    private static void WriteList(DataType item, LuaTable list, ProtoStream stream)
    {
        // The count goes ahead of the items, so the reader knows where the list ends.
        proto_util.writeCount(stream, list.Length);
        foreach (var value in list.Items) Write(item, value, stream);
    }

    private static void Write(DataType type, object? value, ProtoStream stream)
    {
        // WriteObject is public and does not ask IsWritable, so a direct call with a kind such as
        // INT_A_A ends in the default case.
        switch (type)
        {
            case DataType.SBYTE: proto_util.writeByte(stream, As<sbyte>(value)); break;
            case DataType.BYTE: proto_util.writeUByte(stream, As<byte>(value)); break;
            case DataType.SHORT: proto_util.writeShort(stream, As<short>(value)); break;
            case DataType.USHORT: proto_util.writeUShort(stream, As<ushort>(value)); break;
            case DataType.INT: proto_util.writeInt(stream, As<int>(value)); break;
            case DataType.UINT: proto_util.writeUInt(stream, As<uint>(value)); break;
            case DataType.UINT64: proto_util.writeULong(stream, As<ulong>(value)); break;
            case DataType.STRING: proto_util.writeString(stream, As<string>(value)); break;
            case DataType.BOOL: proto_util.writeBool(stream, As<bool>(value)); break;
            case DataType.BOOL_ARRAY: proto_util.writeLoopBool(stream, As<List<bool>>(value)); break;
            case DataType.STRING_ARRAY: proto_util.writeLoopString(stream, As<List<string>>(value)); break;
            case DataType.BYTE_ARRAY: proto_util.writeLoopUByte(stream, As<List<byte>>(value)); break;
            case DataType.SHORT_ARRAY: proto_util.writeLoopShort(stream, As<List<short>>(value)); break;
            case DataType.INT_ARRAY: proto_util.writeLoopInt(stream, As<List<int>>(value)); break;
            case DataType.USHORT_ARRAY: proto_util.writeLoopUShort(stream, As<List<ushort>>(value)); break;
            case DataType.UINT_ARRAY: proto_util.writeLoopUInt(stream, As<List<uint>>(value)); break;
            default: throw new NotSupportedException($"{type} cannot be written");
        }
    }

    /// <summary>
    /// T must be the type that the writer takes, because the cast only unboxes; the conversion
    /// before it does the real work. Null throws here, so an absent field is not sent as 0.
    /// </summary>
    private static T As<T>(object? value) => (T)(LuaConversion.To(value, typeof(T)) ?? throw new InvalidCastException("the value is missing"));
}
