/*
 * Emits the opposite direction of the client's code: a static Write_ method for a class the client
 * reads, and a Request_ class for a request the client writes. ServerWriter and RequestReader find
 * these by reflection, so the emitted names and public access are part of the contract. Field
 * statements come from FieldCode, except where a nested structure must go through its own Write_
 * method.
 */
namespace Lanternvale.Protocol.Generators;

/// <summary>The server's half of the protocol: writers for what the client reads, readers for what it writes.</summary>
internal static class MirrorEmitter
{
    public static void EmitWriter(CodeText code, WireClass type) =>
        code.Block($"public static void Write_{type.Name}(ProtoStream msdata, {type.Name} value)", () =>
        {
            // BeginChecksum reserves four bytes and returns the position after them. EndChecksum
            // can run only once the fields are written, since it computes over them.
            if (type.HasChecksum)
                code.Line("int start = BeginChecksum(msdata);");
            code.Lines(type.Fields.Select(WriteField));
            if (type.HasChecksum)
                code.Line("EndChecksum(msdata, start);");
        });

    /// <summary>
    /// The last case renames the field to "value.x", so that FieldCode's text reaches through the
    /// parameter, as in writeUByte(msdata, (byte)value.x).
    /// </summary>
    private static string WriteField(WireField field) => field.Type switch
    {
        { Form: Form.Structure } type => $"Write_{type.Item}(msdata, value.{field.Name});",
        { Form: Form.StructureList } type => $"WriteLoop(msdata, value.{field.Name}, Write_{type.Item});",
        _ => FieldCode.Write(field with { Name = $"value.{field.Name}" }, "msdata"),
    };

    public static void EmitRequest(CodeText code, Request request)
    {
        // The numbers are not padded: module 3, sub 7 gives Request_3_7, the name that
        // RequestReader builds from the two leading bytes.
        string name = $"Request_{request.Code.Module}_{request.Code.Sub}";
        code.Block($"public sealed class {name}", () =>
        {
            code.Lines(request.Parameters.Select(p => $"public {p.Type.CSharp} {p.Name};"));
            code.Block($"public {name}()", () => code.Lines(request.Parameters.Select(FieldCode.Create)));
            code.Block("public void read(ProtoStream msdata)", () =>
                code.Lines(request.Parameters.Select(p => FieldCode.Read(p, name))));
        });
    }
}
