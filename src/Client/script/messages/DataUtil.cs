/*
 * Keeps the descriptions of messages and structures that scripts supply, and turns their text into
 * DataType numbers. InitProtoDescride fetches them from the Lua runtime and fills the static
 * dictionaries, which the reading and writing parts then look up for each message. ReadStructures
 * runs before ReadMessages, because GetDataType can only resolve a structure's name once it has a
 * number. Reading or writing before that finds no descriptions.
 */
namespace com.game.module.Hotfix;

/// <summary>
/// Messages and structures that only the scripts know. They describe them as text, such as "hp:uint"; a list that begins with "true"
/// belongs to a body that begins with a checksum.
/// </summary>
public static partial class DataUtil
{
    private const char split2 = '_';

    /// <summary>
    /// Spelling and case must match exactly. Both "ulong" and "UInt64" lead to the same kind.
    /// </summary>
    private static readonly Dictionary<string, DataType> BasicKinds = new()
    {
        ["sbyte"] = DataType.SBYTE, ["byte"] = DataType.BYTE, ["short"] = DataType.SHORT, ["ushort"] = DataType.USHORT,
        ["int"] = DataType.INT, ["uint"] = DataType.UINT, ["ulong"] = DataType.UINT64, ["UInt64"] = DataType.UINT64,
        ["string"] = DataType.STRING, ["bool"] = DataType.BOOL,
        ["bool[]"] = DataType.BOOL_ARRAY, ["string[]"] = DataType.STRING_ARRAY, ["byte[]"] = DataType.BYTE_ARRAY, ["short[]"] = DataType.SHORT_ARRAY,
        ["int[]"] = DataType.INT_ARRAY, ["ushort[]"] = DataType.USHORT_ARRAY, ["uint[]"] = DataType.UINT_ARRAY,
        ["bool[][]"] = DataType.BOOL_A_A, ["string[][]"] = DataType.STRING_A_A, ["byte[][]"] = DataType.BYTE_A_A, ["short[][]"] = DataType.SHORT_A_A,
        ["int[][]"] = DataType.INT_A_A, ["ushort[][]"] = DataType.USHORT_A_A, ["uint[][]"] = DataType.UINT_A_A, ["uint[][][]"] = DataType.UINT_A_A_A,
    };

    /// <summary>
    /// Structure names lead to numbers here, and the numbers lead to the fields in pTypeDesc, so a
    /// DataType alone is enough to read a structure.
    /// </summary>
    private static readonly Dictionary<string, DataType> pTypeDic = [];
    private static readonly Dictionary<DataType, Describe[]> pTypeDesc = [];
    private static readonly Dictionary<string, Describe[]> sendDesc = [];
    private static readonly Dictionary<string, Describe[]> receiveDesc = [];
    /// <summary>
    /// Holds the messages whose receive list began with "true"; a checksum mark on a send list is
    /// not recorded.
    /// </summary>
    private static readonly HashSet<string> cryptoDic = [];
    private static readonly HashSet<DataType> ptypeCryptoDic = [];
    private static bool isInitedProto;

    /// <summary>The names of all described messages, such as "200_5".</summary>
    public static IEnumerable<string> MessageNames => receiveDesc.Keys;

    public static bool IsCrypto(string cmd) => cryptoDic.Contains(cmd);
    public static bool IsPtypeCrypto(DataType type) => ptypeCryptoDic.Contains(type);

    /// <summary>Asks the scripts for their descriptions, once in a run.</summary>
    public static void InitProtoDescride()
    {
        // Without a runtime the flag stays false, so a later call can still load the descriptions.
        if (isInitedProto || LuaRuntime.luaenv == null) return;
        var (messages, structures) = LuaRuntime.GetLuaProtoDescribe();
        // One of the two tables is enough to count as loaded; if both are null, the next call asks
        // again.
        isInitedProto = messages != null || structures != null;
        if (structures != null) ReadStructures(structures);
        if (messages != null) ReadMessages(messages);
    }

    /// <summary>Module and sub number of a message name.</summary>
    public static (byte Module, byte Sub) Split(string cmd) =>
        cmd.Split(split2, StringSplitOptions.RemoveEmptyEntries) is [var module, var sub, ..]
            && byte.TryParse(module, out var first) && byte.TryParse(sub, out var second)
            ? (first, second) : throw new FormatException($"'{cmd}' names no message; one is called 200_5");

    public static DataType GetDataType(string kind)
    {
        // Plain kinds come first, so a structure named "int" could never be reached by its name.
        var type = GetBasicType(kind);
        if (type == DataType.UNKNOWN) type = GetPType(kind);
        if (type == DataType.UNKNOWN) Log.Error($"receive协议异常 {kind}");
        return type;
    }

    public static DataType GetBasicType(string kind)
    {
        if (!kind.StartsWith("List<", StringComparison.Ordinal)) return BasicKinds.GetValueOrDefault(kind, DataType.UNKNOWN);
        // Cuts off "List<" and the closing bracket: "List<uint>" leaves "uint", 5, and gives
        // 1073741829. An unknown item makes the whole list unknown, and GetDataType then logs both
        // the item and the list.
        var item = GetDataType(kind[5..^1]);
        return item == DataType.UNKNOWN ? item : DataType.LIST + (long)item;
    }

    public static DataType GetPType(string name) => pTypeDic.GetValueOrDefault(name, DataType.UNKNOWN);

    /// <summary>
    /// Throws KeyNotFoundException for an unknown name, since UNKNOWN has no entry in pTypeDesc.
    /// </summary>
    public static Describe[] GetPTypeDesc(string name) => pTypeDesc[GetPType(name)];

    /// <summary>All structures have their numbers before the first field is read: a field may hold any of them.</summary>
    private static void ReadStructures(LuaTable structures)
    {
        var all = structures.Pairs;
        // Count is read before the entry is added, so the first structure gets 100 and the second
        // 101.
        foreach (var (name, _) in all) pTypeDic[(string)name] = DataType.PTYPE + pTypeDic.Count;
        foreach (var (name, fields) in all)
        {
            var type = pTypeDic[(string)name];
            (pTypeDesc[type], var hasChecksum) = ReadFields((LuaTable)fields!);
            if (hasChecksum) ptypeCryptoDic.Add(type);
        }
    }

    private static void ReadMessages(LuaTable modules)
    {
        // The outer key is not used, because the inner key, such as "200_5", already holds both
        // numbers.
        foreach (var (_, messages) in modules.Pairs)
        foreach (var (key, lists) in ((LuaTable)messages!).Pairs)
        {
            var (name, both) = ((string)key, (LuaTable)lists!);
            // Slot 1 describes what is sent, slot 2 what is received. An empty or missing send
            // list makes no entry, but the receive side gets one even if empty, so MessageNames
            // covers each message.
            if (both[1L] is LuaTable { Length: > 0 } send) (sendDesc[name], _) = ReadFields(send);
            (receiveDesc[name], var hasChecksum) = ReadFields(both[2L] as LuaTable);
            if (hasChecksum) cryptoDic.Add(name);
        }
    }

    private static (Describe[] Fields, bool HasChecksum) ReadFields(LuaTable? list)
    {
        // An item that is no string becomes "", which keeps its place and is logged as an unknown
        // kind.
        string[] entries = [.. (list?.Items ?? []).Select(item => item as string ?? "")];
        var hasChecksum = entries is ["true", ..];
        // The "true" mark is no field and must be skipped, or it would be read as one and shift
        // the rest.
        return ([.. entries.Skip(hasChecksum ? 1 : 0).Select(ReadField)], hasChecksum);
    }

    private static Describe ReadField(string entry)
    {
        // "hp:uint" gives the name "hp" and the kind UINT; "hp" alone gives UNKNOWN and a logged
        // error.
        var parts = entry.Split(':', StringSplitOptions.RemoveEmptyEntries);
        return new(parts.ElementAtOrDefault(0) ?? "", GetDataType(parts.ElementAtOrDefault(1) ?? ""));
    }
}
