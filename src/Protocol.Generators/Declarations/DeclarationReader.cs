/*
 * Turns the syntax of one source file into records of its messages, structures and requests. Read
 * picks the file by its namespace and passes each partial class to ReadClass, which sends the
 * methods of static classes to ReadRequest and reads the fields of the others. All of them end in
 * ReadField, where the written type is parsed. What cannot be read goes into a shared list of
 * problems, and reading continues with the next declaration. No symbols are looked up, so names
 * and types count exactly as they are written.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lanternvale.Protocol.Generators;

/// <summary>Reads the partial classes of one file from their syntax alone, which keeps the build quick.</summary>
internal sealed class DeclarationReader
{
    private readonly List<WireClass> classes = [];
    private readonly List<Request> requests = [];
    private readonly List<Problem> problems = [];

    /// <summary>The file's declarations, or none when it has no protocol namespace or nothing partial in it.</summary>
    public static DeclarationFile? Read(CompilationUnitSyntax file)
    {
        // Only a namespace declared for the whole file counts; one with braces gives no result.
        if (file.Members.OfType<FileScopedNamespaceDeclarationSyntax>().FirstOrDefault() is not { } space)
            return null;
        string name = space.Name.ToString();
        if (name is not ("Proto" or "PCustomDataType"))
            return null;

        var reader = new DeclarationReader();
        foreach (var declared in space.Members.OfType<ClassDeclarationSyntax>().Where(c => c.Modifiers.Any(SyntaxKind.PartialKeyword)))
            reader.ReadClass(declared, isStructure: name == "PCustomDataType");

        // A file that yielded only problems must still be returned, or its errors would not be
        // reported.
        if (reader.classes.Count + reader.requests.Count + reader.problems.Count == 0)
            return null;
        return new(Path.GetFileNameWithoutExtension(file.SyntaxTree.FilePath), name,
            new(reader.classes), new(reader.requests), new(reader.problems));
    }

    private void ReadClass(ClassDeclarationSyntax declared, bool isStructure)
    {
        string name = declared.Identifier.Text;
        // A static class has no wire data of its own; its partial methods are the request writers.
        if (declared.Modifiers.Any(SyntaxKind.StaticKeyword))
        {
            foreach (var method in declared.Members.OfType<MethodDeclarationSyntax>().Where(m => m.Modifiers.Any(SyntaxKind.PartialKeyword)))
                ReadRequest(name, method);
            return;
        }

        var code = MessageCode.After("Msg_", name);
        bool isShape = declared.Modifiers.Any(SyntaxKind.AbstractKeyword);
        // Structures and shapes may go without a code, since only a message is identified by one.
        if (code is null && !isStructure && !isShape)
        {
            problems.Add(Problem.At(declared, $"{name}: a message is named <Name>Msg_<module>_<sub>, both at most 255"));
            return;
        }

        // EquatableArray copies its items at once, so ReadFields runs to its end here and its
        // problems are in the list before Read copies that list. Any base list sets HasExtraData,
        // while HasShape needs a first base other than BaseProto: "A : BaseProto" has the one and
        // not the other.
        classes.Add(new(name, code,
            HasChecksum: HasAttribute(declared, "Checksum"),
            HasExtraData: declared.BaseList is not null,
            new(declared.Members.OfType<FieldDeclarationSyntax>().SelectMany(f => ReadFields(name, f))),
            isShape, HasShape: declared.BaseList is { } list && list.Types[0].ToString() != "BaseProto"));
    }

    private IEnumerable<WireField> ReadFields(string owner, FieldDeclarationSyntax field)
    {
        if (field.Modifiers.Any(SyntaxKind.ConstKeyword) || field.Modifiers.Any(SyntaxKind.StaticKeyword))
            yield break;
        // One declaration may name several fields; "int a, b;" gives two of the same type, in that
        // order.
        foreach (var variable in field.Declaration.Variables)
            if (ReadField(owner, variable.Identifier.Text, field.Declaration.Type, HasAttribute(field, "OneByte")) is { } read)
                yield return read;
    }

    private void ReadRequest(string moduleClass, MethodDeclarationSyntax method)
    {
        string name = method.Identifier.Text;
        if (MessageCode.After("write_", name) is not { } code)
        {
            problems.Add(Problem.At(method, $"{moduleClass}.{name}: a request writer is named write_<module>_<sub>, both at most 255"));
            return;
        }

        var parameters = method.ParameterList.Parameters.ToList();
        string? stream = null;
        // A writer that returns void has to take its stream as the first parameter. That one is
        // removed, so only the rest become fields.
        if (method.ReturnType.ToString() == "void")
        {
            stream = parameters[0].Identifier.Text;
            parameters.RemoveAt(0);
        }
        // This query is lazy and ReadField records problems as it runs, so it must be enumerated
        // just once, as the next line does; a second pass would report each problem twice.
        var fields = parameters.Select(p => ReadField($"{moduleClass}.{name}", p.Identifier.Text, p.Type!, isOneByte: false));
        requests.Add(new(moduleClass, name, code, stream, new(fields.OfType<WireField>())));
    }

    private WireField? ReadField(string owner, string name, TypeSyntax type, bool isOneByte)
    {
        if (WireType.Parse(type.ToString()) is { } wireType)
            return new(name, wireType, isOneByte);
        problems.Add(Problem.At(type, $"{owner}.{name}: the protocol has no field kind '{type}'"));
        return null;
    }

    /// <summary>
    /// Compares the name as written: [OneByte] is found, while [OneByteAttribute] or a qualified
    /// name is not.
    /// </summary>
    private static bool HasAttribute(MemberDeclarationSyntax member, string name) =>
        member.AttributeLists.SelectMany(list => list.Attributes).Any(attribute => attribute.Name.ToString() == name);
}
