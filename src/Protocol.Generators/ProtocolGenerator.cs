/*
 * Drives the client side: DeclarationReader turns each source file's syntax into a
 * DeclarationFile, and Write hands its classes to ClassEmitter and its requests to RequestEmitter.
 * It works file by file, so an edit need not regenerate the output of the others.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Lanternvale.Protocol.Generators;

/// <summary>Writes the code behind the declared messages, structures and requests: one generated file for each source file.</summary>
[Generator]
public sealed class ProtocolGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.Files().Select(static (file, _) => DeclarationReader.Read(file));

        context.RegisterSourceOutput(files, static (output, file) =>
        {
            // Null means there is nothing to generate for this source file.
            if (file is null)
                return;
            // Problems are reported, but do not stop the file from being written.
            foreach (var problem in file.Problems)
                output.ReportDiagnostic(problem.ToDiagnostic());
            output.AddSource($"{file.Name}.g.cs", Write(file));
        });
    }

    private static string Write(DeclarationFile file)
    {
        var code = new CodeText(file.Namespace);
        foreach (var type in file.Classes)
            ClassEmitter.Emit(code, type);
        // One source file may declare requests for several module classes, and each gets its own
        // partial class block.
        foreach (var module in file.Requests.GroupBy(request => request.ModuleClass))
            RequestEmitter.Emit(code, module.Key, module);
        return code.ToString();
    }
}
