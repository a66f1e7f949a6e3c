using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lanternvale.Protocol.Generators;

/// <summary>
/// Writes the reading of the design rows: every partial class whose first field is <c>unikey</c>.
/// The declared order is the order in the file, the C# type gives the form.
/// </summary>
[Generator]
public sealed class DesignRowGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.SyntaxProvider.CreateSyntaxProvider(
            static (node, _) => node is CompilationUnitSyntax unit && Rows(unit).Any(),
            static (found, _) => (Name: System.IO.Path.GetFileNameWithoutExtension(found.Node.SyntaxTree.FilePath),
                Code: File((CompilationUnitSyntax)found.Node)));
        context.RegisterSourceOutput(files, static (output, file) => output.AddSource($"rows.{file.Name}.g.cs", file.Code));
    }

    private static IEnumerable<ClassDeclarationSyntax> Rows(CompilationUnitSyntax unit) =>
        unit.Members.OfType<FileScopedNamespaceDeclarationSyntax>().SelectMany(space => space.Members)
            .OfType<ClassDeclarationSyntax>().Where(type => Fields(type).FirstOrDefault().Name == "unikey");

    private static IEnumerable<(string Type, string Name)> Fields(ClassDeclarationSyntax type) =>
        type.Members.OfType<FieldDeclarationSyntax>().SelectMany(field =>
            field.Declaration.Variables.Select(variable => (field.Declaration.Type.ToString(), variable.Identifier.Text)));

    private static string File(CompilationUnitSyntax unit)
    {
        var space = unit.Members.OfType<FileScopedNamespaceDeclarationSyntax>().First().Name;
        var code = new StringBuilder($"namespace {space};\n");
        foreach (var row in Rows(unit))
        {
            code.Append($$"""

                partial class {{row.Identifier.Text}} : IDesignRow
                {
                    uint IDesignRow.Key => unikey;

                    void IDesignRow.Read(ProtoStream stream)
                    {

                """);
            foreach (var (type, name) in Fields(row))
                code.Append(Reader(type) is { } reader
                    ? $"        {name} = {reader}(stream);\n"
                    : $"#error {row.Identifier.Text}.{name}: the design file has no form for '{type}'\n");
            code.Append("    }\n}\n");
        }
        return code.ToString();
    }

    private static string? Reader(string type)
    {
        var levels = type.Count(letter => letter == '[');
        var (single, many) = type.TrimEnd('[', ']') switch
        {
            "byte" => ("UByte", "Byte"),
            "ushort" => ("UShort", "UShort"),
            "uint" => ("UInt", "UInt"),
            "ulong" => ("ULong", null),
            "short" => ("Short", "Short"),
            "int" => ("Int", "Int"),
            "bool" => ("Bool", "Bool"),
            "string" => ("String", "String"),
            _ => default((string?, string?)),
        };
        if (levels == 0) return single is null ? null : "proto_util.read" + single;
        return many is null ? null : "DataRead_Ex.readLoop" + many + (levels == 1 ? "" : levels.ToString());
    }
}
