/*
 * Expands the compact list in the attribute into named uint constants. Initialize takes the class
 * name and the text from the attribute's single argument, and Write splits the text into modules
 * and each module into subs, which Subs expands from ranges. The numbers follow the module * 256 +
 * sub rule used by getCode.
 */
using System.Globalization;
using Microsoft.CodeAnalysis;

namespace Lanternvale.Protocol.Generators;

/// <summary>Writes the constants of the class that carries <c>[MessageCodes]</c>.</summary>
[Generator]
public sealed class MessageCodeGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var classes = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Proto.MessageCodesAttribute",
            static (_, _) => true,
            static (marked, _) => (marked.TargetSymbol.Name, Codes: (string)marked.Attributes[0].ConstructorArguments[0].Value!));

        context.RegisterSourceOutput(classes, static (output, found) => output.AddSource($"{found.Name}.g.cs", Write(found.Name, found.Codes)));
    }

    private static string Write(string name, string codes)
    {
        var code = new CodeText("Proto");
        code.Block($"partial class {name}", () =>
        {
            // Modules may be parted by semicolons or line breaks, and empty pieces, as after a
            // closing semicolon, are skipped.
            foreach (string module in codes.Split([';', '\n'], StringSplitOptions.RemoveEmptyEntries))
            {
                string[] parts = module.Split(':');
                int number = Number(parts[0]);
                // "1: 0-2, 20" becomes one declaration with CMD_1_0 = 256, CMD_1_1 = 257, CMD_1_2
                // = 258 and CMD_1_20 = 276.
                code.Line("public const uint "
                    + string.Join(", ", parts[1].Split(',').SelectMany(Subs).Select(sub => $"CMD_{number}_{sub} = {number * 256 + sub}")) + ";");
            }
        });
        return code.ToString();
    }

    /// <summary>"3" or "3-7".</summary>
    private static IEnumerable<int> Subs(string range)
    {
        // A single number is both first and last end, so "3" yields one sub; "3-7" yields 7 - 3 +
        // 1 = 5, both ends included.
        int[] ends = [.. range.Split('-').Select(Number)];
        return Enumerable.Range(ends[0], ends[ends.Length - 1] - ends[0] + 1);
    }

    private static int Number(string text) => int.Parse(text.Trim(), CultureInfo.InvariantCulture);
}
