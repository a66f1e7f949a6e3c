/*
 * Generates the mirror project's sources from the protocol types that SymbolReader finds in the
 * compilation. The marked class serves only as a trigger and a way to that compilation. Classes
 * become writers inside ServerWriter and requests become separate classes, each grouped by module
 * into files, with MirrorEmitter producing the members.
 */
using Microsoft.CodeAnalysis;

namespace Lanternvale.Protocol.Generators;

/// <summary>
/// Writes the server's half of the protocol, one file for each module, into the project whose
/// <c>ServerWriter</c> carries <c>[MirrorsProtocol]</c>.
/// </summary>
[Generator]
public sealed class MirrorGenerator : IIncrementalGenerator
{
    /// <summary>
    /// Must equal the namespace of ServerWriter and RequestReader: the partial class has to join
    /// the handwritten one, and RequestReader looks for Request_ types in its own namespace.
    /// </summary>
    private const string Space = "Lanternvale.ProtocolMirror";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // The whole compilation is passed on, so the output runs again whenever the compilation
        // changes.
        var compilations = context.SyntaxProvider.ForAttributeWithMetadataName(
            $"{Space}.MirrorsProtocolAttribute",
            static (_, _) => true,
            static (marked, _) => marked.SemanticModel.Compilation);

        context.RegisterSourceOutput(compilations, static (output, compilation) =>
        {
            foreach (var module in SymbolReader.Classes(compilation).GroupBy(FileName))
                output.AddSource($"{module.Key}.g.cs", WriteServerWriters(module));
            foreach (var module in SymbolReader.Requests(compilation).GroupBy(request => request.Code.Module))
                output.AddSource($"Requests_{module.Key:00}.g.cs", WriteRequests(module));
        });
    }

    /// <summary>
    /// Module 3 goes to Messages_03, and everything without a code shares Structures.
    /// </summary>
    private static string FileName(WireClass type) => type.Code is { } code ? $"Messages_{code.Module:00}" : "Structures";

    private static string WriteServerWriters(IEnumerable<WireClass> classes)
    {
        var code = new CodeText(Space);
        // Each file adds to the same partial class, so a message writer can call the Write_ method
        // of a structure emitted in another file.
        code.Block("static partial class ServerWriter", () =>
        {
            foreach (var type in classes)
                MirrorEmitter.EmitWriter(code, type);
        });
        return code.ToString();
    }

    private static string WriteRequests(IEnumerable<Request> requests)
    {
        var code = new CodeText(Space);
        foreach (var request in requests)
            MirrorEmitter.EmitRequest(code, request);
        return code.ToString();
    }
}
