/*
 * Carries an error from a syntax node to the compiler, holding the place as a path and spans
 * instead of the node, so that equal problems compare equal and no syntax tree is kept alive.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Lanternvale.Protocol.Generators;

/// <summary>A declaration that cannot be generated; it becomes a compile error at its place.</summary>
internal sealed record Problem(string Text, string Path, TextSpan Span, LinePositionSpan Lines)
{
    private static readonly DiagnosticDescriptor Descriptor = new(
        "WIRE001", "Protocol declaration", "{0}", "Protocol", DiagnosticSeverity.Error, isEnabledByDefault: true);

    /// <summary>
    /// The node must belong to a syntax tree, from which the path is taken.
    /// </summary>
    public static Problem At(SyntaxNode node, string text)
    {
        var place = node.GetLocation();
        return new(text, place.SourceTree!.FilePath, place.SourceSpan, place.GetLineSpan().Span);
    }

    public Diagnostic ToDiagnostic() => Diagnostic.Create(Descriptor, Location.Create(Path, Span, Lines), Text);
}
