using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;

namespace Lanternvale.Engine.Generators;

/// <summary>Writes <c>BindWidgets</c> for every class that declares its widgets with <c>[Child]</c>.</summary>
[Generator]
public sealed class WidgetBinding : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var children = context.SyntaxProvider.ForAttributeWithMetadataName("Lanternvale.Engine.UI.ChildAttribute",
            static (_, _) => true, static (found, _) => BoundChild.Read(found));
        context.RegisterSourceOutput(children.Collect(), static (output, all) =>
        {
            foreach (var view in all.GroupBy(child => child.File))
                output.AddSource(view.Key + ".Widgets.g.cs", Write([.. view]));
        });
    }

    private static string Write(ImmutableArray<BoundChild> children)
    {
        var view = children[0];
        var code = new StringBuilder("#nullable enable\n");
        if (view.Namespace != "") code.Append($"namespace {view.Namespace};\n");
        code.Append($"\npartial class {view.Class}\n{{\n    {view.Overrides} void BindWidgets()\n    {{\n");
        if (view.Overrides != "private") code.Append("        base.BindWidgets();\n");
        foreach (var child in children) code.Append($"        {child.Field} = {child.Code};\n");
        return code.Append("    }\n}\n").ToString();
    }
}
