/*
 * Turns the bytes of a received message into script tables, guided by the descriptions that
 * InitProtoDescride has filled in. ReadReceiveMsg checks the checksum where one is described and
 * reads the fields in order. ReadObject chooses by the number of the kind between plain values,
 * structures and lists, and the last two call back into it, so they can nest. All of them share
 * one stream, so each read must take exactly its own bytes.
 */
using com.game.data;

namespace com.game.module.Hotfix;

// From the wire to script values.
public static partial class DataUtil
{
    /// <summary>Fills the table with the fields of a received message; the stream stands at the first one.</summary>
    public static void ReadReceiveMsg(string cmd, LuaTable msg, ProtoStream stream)
    {
        // A wrong checksum leaves the table empty, without an exception. The check must come
        // before the first field because the checksum stands at the start of the body.
        if (IsCrypto(cmd) && !proto_util.IsChecksumValid(stream)) return;
        ReadFields(receiveDesc[cmd], msg, stream);
    }

    /// <summary>
    /// The ranges decide: below 100 is a plain kind, including UNKNOWN, which gives null; from 100
    /// on a structure; from 1073741824 on a list. List&lt;int&gt; is 1073741824 + 4.
    /// </summary>
    public static object? ReadObject(DataType type, ProtoStream stream) => type switch
    {
        < DataType.PTYPE => ReadBasicObject(type, stream),
        >= DataType.LIST => ReadListObject(type, stream),
        _ => ReadPtypeObject(type, stream),
    };

    /// <summary>An unknown kind reads nothing.</summary>
    public static object? ReadBasicObject(DataType type, ProtoStream stream) => type switch
    {
        DataType.SBYTE => proto_util.readByte(stream),
        DataType.BYTE => proto_util.readUByte(stream),
        DataType.SHORT => proto_util.readShort(stream),
        DataType.USHORT => proto_util.readUShort(stream),
        DataType.INT => proto_util.readInt(stream),
        DataType.UINT => proto_util.readUInt(stream),
        DataType.UINT64 => proto_util.readULong(stream),
        DataType.STRING => proto_util.readString(stream),
        DataType.BOOL => proto_util.readBool(stream),
        DataType.BOOL_ARRAY => DataRead_Ex.readLoopBool(stream),
        DataType.STRING_ARRAY => DataRead_Ex.readLoopString(stream),
        DataType.BYTE_ARRAY => proto_util.readBinary(stream),
        DataType.SHORT_ARRAY => DataRead_Ex.readLoopShort(stream),
        DataType.INT_ARRAY => DataRead_Ex.readLoopInt(stream),
        DataType.USHORT_ARRAY => DataRead_Ex.readLoopUShort(stream),
        DataType.UINT_ARRAY => DataRead_Ex.readLoopUInt(stream),
        DataType.BOOL_A_A => DataRead_Ex.readLoopBool2(stream),
        DataType.STRING_A_A => DataRead_Ex.readLoopString2(stream),
        DataType.BYTE_A_A => DataRead_Ex.readLoopByte2(stream),
        DataType.SHORT_A_A => DataRead_Ex.readLoopShort2(stream),
        DataType.INT_A_A => DataRead_Ex.readLoopInt2(stream),
        DataType.USHORT_A_A => DataRead_Ex.readLoopUShort2(stream),
        DataType.UINT_A_A => DataRead_Ex.readLoopUInt2(stream),
        DataType.UINT_A_A_A => DataRead_Ex.readLoopUInt3(stream),
        _ => null,
    };

    public static LuaTable ReadListObject(DataType type, ProtoStream stream)
    {
        var list = LuaRuntime.luaenv!.NewTable();
        // The count is a signed short; zero or less gives an empty table. Items are numbered from
        // 1, as Lua expects.
        long count = proto_util.readShort(stream);
        // Taking LIST off once leaves the kind of the items, so a list of lists comes back to this
        // method with one level fewer.
        for (var i = 1L; i <= count; i++) list[i] = ReadObject(type - (long)DataType.LIST, stream);
        return list;
    }

    public static LuaTable? ReadPtypeObject(DataType type, ProtoStream stream)
    {
        // A structure can carry a checksum of its own, apart from that of the message; if it is
        // wrong, the field becomes null.
        if (IsPtypeCrypto(type) && !proto_util.IsChecksumValid(stream)) return null;
        var structure = LuaRuntime.luaenv!.NewTable();
        ReadFields(pTypeDesc[type], structure, stream);
        return structure;
    }

    private static void ReadFields(Describe[] fields, LuaTable into, ProtoStream stream)
    {
        // The fields have no names on the wire, so the order of the description alone tells which
        // value is which.
        foreach (var (name, type) in fields) into[name] = ReadObject(type, stream);
    }
}
