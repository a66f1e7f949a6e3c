/*
 * Generates reading code for design rows straight from the syntax of each file. Initialize keeps
 * the files that contain at least one row, and Write turns each into a RowFile with its code and
 * problems. Within a row, Read makes one expression per field and chooses the reader by the
 * element type and the depth of the array. A field it cannot read yields a problem and a
 * placeholder value, so the rest of the file is still generated.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lanternvale.Protocol.Generators;

/// <summary>
/// Writes the reading of the design rows: every class whose first field is <c>unikey</c>.
/// As in the protocol, the declared order is the order of the bytes and the C# type gives the form;
/// lists are arrays here, and count their items in one byte.
/// </summary>
[Generator]
public sealed class DesignRowGenerator : IIncrementalGenerator
{
    /// <summary>
    /// Holds only text and comparable items, no syntax, so an edit that leaves the result equal
    /// does not cause the output to be produced again.
    /// </summary>
    private sealed record RowFile(string Name, string Code, EquatableArray<Problem> Problems);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.Files().Where(static file => Rows(file).Any()).Select(static (file, _) => Write(file));

        context.RegisterSourceOutput(files, static (output, file) =>
        {
            foreach (var problem in file.Problems)
                output.ReportDiagnostic(problem.ToDiagnostic());
            output.AddSource($"{file.Name}.rows.g.cs", file.Code);
        });
    }

    /// <summary>
    /// A class counts as a row only when its very first declared field is unikey; moving that field
    /// down takes the class out of the generation.
    /// </summary>
    private static IEnumerable<ClassDeclarationSyntax> Rows(CompilationUnitSyntax file) =>
        file.Members.OfType<FileScopedNamespaceDeclarationSyntax>().SelectMany(space => space.Members)
            .OfType<ClassDeclarationSyntax>().Where(row => Fields(row).FirstOrDefault()?.Identifier.Text == "unikey");

    private static IEnumerable<VariableDeclaratorSyntax> Fields(ClassDeclarationSyntax row) =>
        row.Members.OfType<FieldDeclarationSyntax>().SelectMany(field => field.Declaration.Variables);

    private static RowFile Write(CompilationUnitSyntax file)
    {
        // There is such a namespace, because Rows found a class in one before the file came here.
        var code = new CodeText(file.Members.OfType<FileScopedNamespaceDeclarationSyntax>().First().Name.ToString());
        var problems = new List<Problem>();
        foreach (var row in Rows(file))
        {
            code.Block($"partial class {row.Identifier.Text} : IDesignRow", () =>
            {
                code.Line("uint IDesignRow.Key => unikey;");
                code.Block("void IDesignRow.Read(ProtoStream stream)", () =>
                {
                    // One assignment per field in declared order; reordering the fields changes
                    // how the bytes are read.
                    foreach (var field in Fields(row))
                        code.Line($"{field.Identifier.Text} = {Read(row.Identifier.Text, field, problems)};");
                });
            });
        }
        return new(Path.GetFileNameWithoutExtension(file.SyntaxTree.FilePath), code.ToString(), new(problems));
    }

    private static string Read(string row, VariableDeclaratorSyntax field, List<Problem> problems)
    {
        // The type belongs to the whole declaration, so fields declared together share it through
        // their parent.
        string type = ((VariableDeclarationSyntax)field.Parent!).Type.ToString();
        string place = $"{row}.{field.Identifier.Text.TrimStart('@')}";
        string item = type.TrimEnd('[', ']');
        // Each level of array adds two characters: "uint[][]" has 8, its item "uint" has 4, and (8
        // - 4) / 2 gives 2 levels.
        int levels = (type.Length - item.Length) / 2;
        if (WireType.Parse(item) is not { Form: Form.Plain } kind)
        {
            problems.Add(Problem.At(field, $"{place}: design rows have no field kind '{type}'"));
            // This keeps the generated assignment valid, so the compiler reports the problem
            // itself and not broken code around it.
            return "default";
        }
        if (levels == 0)
            return $"proto_util.read{kind.Codec}(stream, \"{place}\")";

        // The loop readers say Byte where the codec of byte says UByte, and a depth above one is
        // added as a number: "byte[]" gives readLoopByte and "uint[][]" gives readLoopUInt2.
        string ending = (item == "byte" ? "Byte" : kind.Codec) + (levels == 1 ? "" : levels.ToString());
        return $"DataRead_Ex.readLoop{ending}(stream)";
    }
}
