/*
 * Runs ProtocolGenerator in memory on one flawed declaration at a time and checks that it reports
 * a single diagnostic, an error whose text names the class or member and the rule it breaks.
 */
using Lanternvale.Protocol.Generators;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Lanternvale.Tests;

public class DeclarationTests
{
    /// <summary>
    /// The sub number 256 in the third case is the first that does not fit into one byte.
    /// </summary>
    [Theory]
    [InlineData("public partial class HeatMsg_200_1 { public double degrees; }", "HeatMsg_200_1.degrees: the protocol has no field kind 'double'")]
    [InlineData("public partial class HeatMsg_200_1 { public List<DateTime> days; }", "HeatMsg_200_1.days: the protocol has no field kind 'List<DateTime>'")]
    [InlineData("public partial class HeatMsg_200_256 { }", "HeatMsg_200_256: a message is named <Name>Msg_<module>_<sub>, both at most 255")]
    [InlineData("public static partial class Module_200 { public static partial ProtoStream write_heat(); }", "Module_200.write_heat: a request writer is named write_<module>_<sub>, both at most 255")]
    public void A_declaration_that_the_wire_cannot_carry_is_a_compile_error(string declaration, string problem)
    {
        var file = CSharpSyntaxTree.ParseText($"namespace Proto; {declaration}", path: "Module_200.cs");
        // The compilation has no references, so names such as List and ProtoStream stay
        // unresolved. That does not disturb the test, because the run result holds only what the
        // generator reports, not the errors of the compiler.
        var result = CSharpGeneratorDriver.Create(new ProtocolGenerator())
            .RunGenerators(CSharpCompilation.Create("Wire", [file]), TestContext.Current.CancellationToken)
            .GetRunResult();

        var error = Assert.Single(result.Diagnostics);
        Assert.Equal(DiagnosticSeverity.Error, error.Severity);
        Assert.Equal(problem, error.GetMessage());
    }
}
