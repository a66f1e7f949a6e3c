/*
 * Writes the generated partial class for one WireClass as text, and Emit is the way in. The input
 * decides how much comes out. A shape gets a constructor and readFields, a message (Code is set)
 * also gets getCode and read, and a structure (neither of these) goes on to write, the list loops
 * and the copies. FieldCode supplies the statement for each field, so the order of type.Fields is
 * the order on the wire.
 */
namespace Lanternvale.Protocol.Generators;

/// <summary>The generated half of a message or structure.</summary>
internal static class ClassEmitter
{
    public static void Emit(CodeText code, WireClass type) => code.Block(Heading(type), () =>
    {
        if (IsReply(type))
            code.Line("uint global::Proto.IReply.Code => code;");
        // Only structures have an id here. A field named exactly "id" wins over an earlier
        // "typeId"; without one, the first match in field order is taken.
        if (IdOf(type) is { } id)
            code.Line($"ulong global::Proto.IIdentified.Id => {id.Name};");
        // Module 3, sub 7 gives 3 * 256 + 7 = 775. ServerWriter.Encode finds getCode by its name
        // and splits the number back into the two bytes.
        if (type.Code is { } number)
            code.Line($"public static int getCode() => {number.Module * 256 + number.Sub};");
        else if (!type.IsShape)
            code.Line($"public const int leastSize = {LeastSize(type)};");

        // Structures and lists must exist before reading, because the emitted readers fill the
        // object already in the field.
        code.Block($"public {type.Name}()", () => code.Lines(type.Fields.Select(FieldCode.Create)));
        EmitReadFields(code, type);
        // A shape is read only as part of a class built on it, through base.readFields, so it
        // needs no read of its own.
        if (type.IsShape)
            return;
        code.Line("public void read(ProtoStream msdata) => readFields(msdata);");
        // Messages end here: their writers belong to the mirror, which MirrorEmitter produces.
        if (type.Code is not null)
            return;
        EmitWrite(code, type);
        EmitLists(code, type);
        EmitCopies(code, type);
    });

    /// <summary>
    /// Each interface named here needs its explicit member from Emit. Both places ask IsReply and
    /// IdOf, and the generated class would not compile if their conditions drifted apart.
    /// </summary>
    private static string Heading(WireClass type)
    {
        var kinds = new List<string>();
        if (!type.IsShape)
            kinds.Add("global::Proto.IReadable");
        if (IsReply(type))
            kinds.Add("global::Proto.IReply");
        if (IdOf(type) is not null)
            kinds.Add("global::Proto.IIdentified");
        return $"partial class {type.Name}{(kinds.Count > 0 ? " : " : "")}{string.Join(", ", kinds)}";
    }

    /// <summary>
    /// A structure with a "code" field is no reply. The three accepted types all convert to the
    /// interface's uint without a cast.
    /// </summary>
    private static bool IsReply(WireClass type) => (type.Code is not null || type.IsShape)
        && type.Fields.Any(field => field is { Name: "code", Type.Item: "ushort" or "uint" or "byte" });

    /// <summary>The field "id" of a structure, or else the first that ends so.</summary>
    private static WireField? IdOf(WireClass type) => type.Code is not null || type.IsShape ? null
        : type.Fields.Where(field => field.Type.Item is "ulong" or "uint" or "ushort" or "byte" && field.Name.EndsWith("id", StringComparison.OrdinalIgnoreCase))
            .OrderByDescending(field => field.Name == "id").FirstOrDefault();

    /// <summary>
    /// Gives a constant expression as text, not a number. A checksum and two one-byte fields give
    /// "4 + 1 + 1", which readLoop later passes to readCount as the least size of an item.
    /// </summary>
    private static string LeastSize(WireClass type)
    {
        var sizes = type.Fields.Select(f => f.IsOneByte ? "1" : f.Type.LeastSize);
        return string.Join(" + ", type.HasChecksum ? sizes.Prepend("4") : sizes);
    }

    /// <summary>
    /// The method is not virtual, so a class with a shape hides the inherited one with "new" and
    /// calls it explicitly.
    /// </summary>
    private static void EmitReadFields(CodeText code, WireClass type) =>
        code.Block($"public {(type.HasShape ? "new " : "")}void readFields(ProtoStream msdata)", () =>
        {
            // The checksum stands before the body, so it is tested before any field is read. When
            // it fails, the method returns without an exception and the fields keep the values
            // they had.
            if (type.HasChecksum)
            {
                code.Line($"if (!proto_util.IsChecksumValid(msdata, \"{type.Name}.checksum\"))");
                code.Line("    return;");
            }
            // The shape's fields come first on the wire, so this call must stay ahead of the
            // class's own fields.
            if (type.HasShape)
                code.Line("base.readFields(msdata);");
            code.Lines(type.Fields.Select(f => FieldCode.Read(f, type.Name)));
        });

    private static void EmitWrite(CodeText code, WireClass type) =>
        code.Block("public void write(ProtoStream msdata)", () =>
            code.Lines(type.Fields.Select(f => FieldCode.Write(f, "msdata"))));

    /// <summary>
    /// FieldCode emits calls to readLoop and writeLoop by these names for each field that is a list
    /// of structures, so names and parameter order must change in both places.
    /// </summary>
    private static void EmitLists(CodeText code, WireClass type)
    {
        code.Block($"public static void readLoop(ProtoStream msdata, List<{type.Name}> list, string field = \"List<{type.Name}>\")", () =>
        {
            code.Line("int count = proto_util.readCount(msdata, leastSize, field);");
            code.Line("proto_util.makeRoom(list, count);");
            code.Line("for (int i = 0; i < count; i++)");
            code.Line("{");
            code.Line($"    var item = new {type.Name}();");
            code.Line("    item.read(msdata);");
            // Items are added to the caller's list, which the constructor has already created.
            code.Line("    list.Add(item);");
            code.Line("}");
        });
        code.Block($"public static void writeLoop(ProtoStream msdata, List<{type.Name}> list)", () =>
        {
            code.Line("proto_util.writeCount(msdata, list.Count);");
            code.Line("foreach (var item in list)");
            code.Line("    item.write(msdata);");
        });
    }

    private static void EmitCopies(CodeText code, WireClass type)
    {
        code.Line();
        // A memberwise copy still shares lists, nested structures, byte arrays and exData with the
        // source.
        code.Line($"public {type.Name} ShallowCopy() => ({type.Name})MemberwiseClone();");
        code.Block($"public {type.Name} DeepCopy()", () =>
        {
            code.Line("var copy = ShallowCopy();");
            // Extra values are not carried over. Without this line both objects would write into
            // one dictionary; SetExData makes a new one on the first store.
            if (type.HasExtraData)
                code.Line("copy.exData = null;");
            code.Lines(type.Fields.Select(f => FieldCode.Unshare(f, "copy")));
            code.Line("return copy;");
        });
    }
}
