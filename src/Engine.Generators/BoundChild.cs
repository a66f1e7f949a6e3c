using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Lanternvale.Engine.Generators;

/// <summary>One field that is bound to a widget, as plain text, so that an unchanged view costs nothing.</summary>
internal sealed record BoundChild(string File, string Namespace, string Class, string Overrides, string Field, string Code)
{
    private const string Scene = "Lanternvale.Engine.SceneObject", Transform = "Lanternvale.Engine.Transform";

    public static BoundChild Read(GeneratorAttributeSyntaxContext context)
    {
        var member = context.TargetSymbol;
        var owner = member.ContainingType;
        var attribute = context.Attributes[0];
        var path = attribute.ConstructorArguments.Length > 0 ? attribute.ConstructorArguments[0].Value as string : null;
        var type = member is IFieldSymbol field ? field.Type : ((IPropertySymbol)member).Type;
        var code = type is IArrayTypeSymbol array ? Several(array.ElementType, path ?? member.Name, attribute) : One(type, path ?? member.Name);
        return new(
            owner.ToDisplayString().Replace('<', '_').Replace('>', '_').Replace(", ", "_"),
            owner.ContainingNamespace.IsGlobalNamespace ? "" : owner.ContainingNamespace.ToDisplayString(),
            owner.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat),
            BaseMethod(owner), member.Name, code);
    }

    private static string Several(ITypeSymbol type, string path, AttributeData attribute)
    {
        var count = attribute.ConstructorArguments.Length > 1 ? (int)attribute.ConstructorArguments[1].Value! : 0;
        var from = 0;
        foreach (var named in attribute.NamedArguments)
            if (named.Key == "From") from = (int)named.Value.Value!;
        var items = new string[count];
        for (var i = 0; i < count; i++) items[i] = One(type, path.Replace("{0}", (from + i).ToString()));
        return "[" + string.Join(", ", items) + "]";
    }

    private static string One(ITypeSymbol type, string path)
    {
        var text = SymbolDisplay.FormatLiteral(path, quote: true);
        var name = type.WithNullableAnnotation(NullableAnnotation.NotAnnotated).ToDisplayString();
        return name switch
        {
            Scene => $"FindChild({text})!",
            Transform => $"FindChild({text})?.Transform!",
            _ => $"FindInChild<global::{name}>({text})!",
        };
    }

    /// <summary>A view's base class calls the method that is written here; another class calls it itself.</summary>
    private static string BaseMethod(INamedTypeSymbol owner)
    {
        for (var above = owner.BaseType; above != null; above = above.BaseType)
            foreach (var member in above.GetMembers("BindWidgets"))
                if (member.IsVirtual || member.IsOverride) return member.DeclaredAccessibility == Accessibility.Public ? "public override" : "protected override";
        return "private";
    }
}
