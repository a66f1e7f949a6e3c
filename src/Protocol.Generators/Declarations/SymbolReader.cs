/*
 * Rebuilds the wire records from the symbols of a referenced assembly named Protocol, where no
 * source text is at hand. Classes and Requests both start from Types, which lists one namespace of
 * that assembly, and filter by the codes in the names. Names and types are brought back to the
 * form they have in source, so that the same WireType parser can be used.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Lanternvale.Protocol.Generators;

/// <summary>Reads the same declarations as <see cref="DeclarationReader"/>, but from the compiled protocol assembly.</summary>
internal static class SymbolReader
{
    /// <summary>
    /// Types in Proto without a code in their name, such as shapes, are left out here; their fields
    /// still arrive through the messages that derive from them.
    /// </summary>
    public static IEnumerable<WireClass> Classes(Compilation compilation) =>
        Types(compilation, "Proto").Where(type => MessageCode.After("Msg_", type.Name) is not null)
            .Concat(Types(compilation, "PCustomDataType"))
            .Select(ReadClass);

    /// <summary>The requests that reach a server: those that begin with their module and sub number.</summary>
    public static IEnumerable<Request> Requests(Compilation compilation) =>
        from type in Types(compilation, "Proto")
        where type.IsStatic && type.Name.StartsWith("Module_")
        from method in type.GetMembers().OfType<IMethodSymbol>()
        where !method.ReturnsVoid && MessageCode.After("write_", method.Name) is not null
        select new Request(type.Name, method.Name, MessageCode.After("write_", method.Name)!, Stream: null,
            new(method.Parameters.Select(p => new WireField(Escape(p.Name), Kind(p.Type)))));

    /// <summary>
    /// Without a reference to the assembly the result is empty, but when it is there it must have
    /// the namespace, or Single throws.
    /// </summary>
    private static IEnumerable<INamedTypeSymbol> Types(Compilation compilation, string space) =>
        compilation.SourceModule.ReferencedAssemblySymbols
            .Where(assembly => assembly.Name == "Protocol")
            .SelectMany(assembly => assembly.GlobalNamespace.GetNamespaceMembers().Single(n => n.Name == space).GetTypeMembers());

    private static WireClass ReadClass(INamedTypeSymbol type)
    {
        // FieldsOf climbs to the base classes first, so with A : B : BaseProto the fields of B
        // precede those of A, which is their order on the wire.
        var fields = FieldsOf(type)
            .Select(field => new WireField(Escape(field.Name), Kind(field.Type), Has(field, "OneByteAttribute")));
        // The attribute names end in "Attribute" here, because a symbol carries the class name and
        // not the short form used in source.
        return new(type.Name, MessageCode.After("Msg_", type.Name), Has(type, "ChecksumAttribute"), HasExtraData: false, new(fields));
    }

    /// <summary>Those of its shape come first.</summary>
    private static IEnumerable<IFieldSymbol> FieldsOf(INamedTypeSymbol type) =>
        (type.BaseType is { Name: not ("BaseProto" or "Object") } shape ? FieldsOf(shape) : [])
            .Concat(type.GetMembers().OfType<IFieldSymbol>().Where(field => !field.IsStatic && !field.IsConst));

    private static bool Has(ISymbol symbol, string attribute) => symbol.GetAttributes().Any(a => a.AttributeClass?.Name == attribute);

    /// <summary>
    /// The minimal format writes "uint" or "List&lt;uint&gt;", just what Parse understands. Each
    /// field and parameter read here must have a type the wire knows.
    /// </summary>
    private static WireType Kind(ITypeSymbol type) => WireType.Parse(type.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat))!;

    private static string Escape(string name) =>
        SyntaxFacts.GetKeywordKind(name) == SyntaxKind.None ? name : "@" + name;
}
