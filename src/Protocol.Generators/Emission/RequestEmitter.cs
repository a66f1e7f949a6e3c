/*
 * Supplies the bodies of the partial request methods of one module class. A request either creates
 * its own stream, header included, and returns it, or writes into a stream the caller passes. Both
 * ways share EmitFields, which writes the parameters in declared order, the order in which the
 * mirror's Request_ classes read them.
 */
namespace Lanternvale.Protocol.Generators;

/// <summary>The request writers of one module.</summary>
internal static class RequestEmitter
{
    public static void Emit(CodeText code, string moduleClass, IEnumerable<Request> requests) =>
        code.Block($"static partial class {moduleClass}", () =>
        {
            foreach (var request in requests)
                EmitWriter(code, request);
        });

    private static void EmitWriter(CodeText code, Request request)
    {
        var parameters = request.Parameters.Select(p => $"{p.Type.CSharp} {p.Name}");
        // With a given stream only the fields are written, with no module or sub byte, and the
        // method returns nothing. The stream comes first in the signature, which must match the
        // partial declaration.
        if (request.Stream is { } given)
        {
            string list = string.Join(", ", parameters.Prepend($"ProtoStream {given}"));
            code.Block($"public static partial void {request.Name}({list})", () => EmitFields(code, request, given));
            return;
        }

        code.Block($"public static partial ProtoStream {request.Name}({string.Join(", ", parameters)})", () =>
        {
            // The header goes in before any field, because the reader takes module and sub first.
            code.Line($"var msdata = proto_util.newRequest({request.Code.Module}, {request.Code.Sub});");
            EmitFields(code, request, "msdata");
            code.Line("return msdata;");
        });
    }

    private static void EmitFields(CodeText code, Request request, string stream)
    {
        foreach (var parameter in request.Parameters)
            code.Line(FieldCode.Write(parameter, stream));
    }
}
