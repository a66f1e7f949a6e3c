using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lanternvale.Protocol.Generators;

internal static class SourceFiles
{
    /// <summary>Every file, by its root. A syntax provider would visit each node of each method, which took a good part of a build.</summary>
    public static IncrementalValuesProvider<CompilationUnitSyntax> Files(this IncrementalGeneratorInitializationContext context) =>
        context.CompilationProvider.SelectMany(static (compilation, _) => compilation.SyntaxTrees)
            .Select(static (tree, stop) => (CompilationUnitSyntax)tree.GetRoot(stop));
}
