namespace Lanternvale.Protocol.Generators;

internal enum Form { Plain, Structure, List, StructureList }

/// <summary>What a field holds: a plain value, a structure, or a list of either.</summary>
/// <param name="Item">The C# name of the value's, or the list item's, type.</param>
internal sealed record WireType(Form Form, string Item)
{
    // Plain kinds: the ending of their codec operations and the least number of bytes on the wire.
    private static readonly Dictionary<string, (string Codec, int Size)> Plain = new()
    {
        ["bool"] = ("Bool", 1),
        ["byte"] = ("UByte", 1),
        ["sbyte"] = ("Byte", 1),
        ["ushort"] = ("UShort", 2),
        ["short"] = ("Short", 2),
        ["uint"] = ("UInt", 4),
        ["int"] = ("Int", 4),
        ["ulong"] = ("ULong", 8),
        ["string"] = ("String", 2),
        ["byte[]"] = ("Binary", 2),
    };

    public string Codec => Plain[Item].Codec;

    /// <summary>Least bytes on the wire, as a constant expression.</summary>
    public string LeastSize => Form switch
    {
        Form.Plain => Plain[Item].Size.ToString(),
        Form.Structure => $"{Item}.leastSize",
        _ => "2",
    };

    public string CSharp => Form is Form.List or Form.StructureList ? $"List<{Item}>" : Item;

    /// <summary>The type written as <paramref name="text"/>, or none when the wire has no such kind.</summary>
    public static WireType? Parse(string text)
    {
        bool isList = text.StartsWith("List<") && text.EndsWith(">");
        string item = isList ? text.Substring(5, text.Length - 6) : text.TrimEnd('?');
        if (Plain.ContainsKey(item))
            return isList && item == "byte[]" ? null : new(isList ? Form.List : Form.Plain, item);

        bool isStructure = item.Length > 1 && item[0] == 'P' && item.All(c => char.IsLetterOrDigit(c) || c == '_');
        return isStructure ? new(isList ? Form.StructureList : Form.Structure, item) : null;
    }
}
