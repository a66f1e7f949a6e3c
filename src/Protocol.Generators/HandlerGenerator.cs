/*
 * Registers message handlers by method name, so that no control has to list them by hand.
 * Initialize picks candidate methods from the syntax, Read checks each against its symbol and
 * turns it into a Handler or null, and Write emits one AddHandlers override for each control.
 * Grouping waits until all handlers are collected, because a partial control may spread over
 * several source files.
 */
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lanternvale.Protocol.Generators;

/// <summary>Writes <c>AddHandlers</c> for every control: each method named <c>Fun_module_sub</c> hears the message of that number.</summary>
[Generator]
public sealed class HandlerGenerator : IIncrementalGenerator
{
    private static readonly Regex HandlerName = new(@"^Fun_(\d+)_(\d+)$");

    /// <summary>
    /// As a record it compares by value, which lets the incremental pipeline recognise unchanged
    /// handlers.
    /// </summary>
    private sealed record Handler(string Namespace, string Control, string Name, int Code);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // The walk enters only compilation units, namespaces and types. Methods are seen but their
        // bodies are not searched, which keeps this cheap.
        var handlers = context.Files()
            .SelectMany(static (file, _) => file.DescendantNodes(static node => node is CompilationUnitSyntax or BaseNamespaceDeclarationSyntax or TypeDeclarationSyntax))
            .Where(static node => node is MethodDeclarationSyntax method && method.Identifier.Text.StartsWith("Fun_", StringComparison.Ordinal))
            .Combine(context.CompilationProvider)
            .Select(static (found, _) => Read((IMethodSymbol)found.Right.GetSemanticModel(found.Left.SyntaxTree).GetDeclaredSymbol(found.Left)!));

        context.RegisterSourceOutput(handlers.Collect(), static (output, all) =>
        {
            // OfType drops the nulls from Read. The file name is cut at "<", so Panel<T> gives a
            // name ending in Panel.Handlers.g.cs, while the class heading keeps its type
            // parameter.
            foreach (var control in all.OfType<Handler>().GroupBy(handler => (handler.Namespace, handler.Control)))
                output.AddSource($"{control.Key.Namespace}.{control.Key.Control.Split('<')[0]}.Handlers.g.cs", Write([.. control]));
        });
    }

    private static Handler? Read(IMethodSymbol method)
    {
        // The prefix test in Initialize is only a rough filter: Fun_3_7_Old passes it and is
        // dropped here.
        if (HandlerName.Match(method.Name) is not { Success: true } name || !IsControl(method.ContainingType)) return null;
        // Methods marked this way get no registration in AddHandlers.
        if (method.GetAttributes().Any(attribute => attribute.AttributeClass?.Name == "AddedLaterAttribute")) return null;
        return new(
            method.ContainingNamespace.ToDisplayString(), method.ContainingType.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat),
            method.Name, int.Parse(name.Groups[1].Value) * 256 + int.Parse(name.Groups[2].Value));
    }

    /// <summary>
    /// Climbs the base types until one has the simple name BaseControl; running out of bases ends
    /// the search with false.
    /// </summary>
    private static bool IsControl(INamedTypeSymbol? type) => type != null && (type.Name == "BaseControl" || IsControl(type.BaseType));

    private static string Write(Handler[] handlers)
    {
        var code = new CodeText(handlers[0].Namespace);
        code.Block($"partial class {handlers[0].Control}", () => code.Block("protected override void AddHandlers()", () =>
        {
            // Without the base call, handlers declared in a base control would not be registered.
            code.Line("base.AddHandlers();");
            // Fun_3_7 is registered under 775, the same number that getCode returns for message 3,
            // 7.
            foreach (var handler in handlers) code.Line($"global::com.game.AppNet.main.addCMD({handler.Code}, {handler.Name});");
        }));
        return code.ToString();
    }
}
