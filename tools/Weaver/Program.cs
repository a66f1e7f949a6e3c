using Lanternvale.Weaver;

// Weaver input.dll output.dll references: the same assembly, with a place for a replacement in every method.
if (args is not [var input, var output, var references])
{
    Console.Error.WriteLine("Weaver input.dll output.dll folder-of-the-assemblies-it-refers-to");
    return 2;
}
var watch = System.Diagnostics.Stopwatch.StartNew();
var count = AssemblyWeaver.Weave(input, output, references);
Console.WriteLine($"{Path.GetFileName(input)}: {count} methods can be replaced, woven in {watch.Elapsed.TotalSeconds:0.0} s");
return 0;
