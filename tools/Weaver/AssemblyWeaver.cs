/*
 * Turns one compiled assembly into a copy whose chosen methods each consult a slot. Choice picks
 * the methods, SlotPlaces makes a static field for each, and MethodWeaver writes the code that
 * reads it. Symbols are read and written only if a .pdb lies beside the input.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Lanternvale.Weaver;

/// <summary>Reads an assembly with its symbols, weaves every method that may have a replacement, and writes both again.</summary>
public static class AssemblyWeaver
{
    /// <summary>The number of methods woven.</summary>
    public static int Weave(string input, string output, string references)
    {
        using var resolver = new DefaultAssemblyResolver();
        resolver.AddSearchDirectory(references);
        resolver.AddSearchDirectory(Path.GetDirectoryName(typeof(object).Assembly.Location));
        var hasSymbols = File.Exists(Path.ChangeExtension(input, ".pdb"));
        // InMemory reads the whole input at once, so the file is not held open while the output is
        // written.
        using var assembly = AssemblyDefinition.ReadAssembly(input, new() { AssemblyResolver = resolver, InMemory = true, ReadSymbols = hasSymbols });

        var module = assembly.MainModule;
        var choice = new Choice();
        // The array fixes the selection before weaving starts, because SlotPlaces adds new types
        // to the very module being searched.
        var methods = module.GetTypes().Where(choice.MayHaveSlots).SelectMany(type => type.Methods).Where(choice.MayHaveSlot).ToArray();
        var places = new SlotPlaces(module);
        var weaver = new MethodWeaver(module);
        foreach (var method in methods) weaver.Weave(method, places.Next(method));

        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(output))!);
        assembly.Write(output, new() { WriteSymbols = hasSymbols, SymbolWriterProvider = hasSymbols ? new PortablePdbWriterProvider() : null, DeterministicMvid = true });
        return methods.Length;
    }
}
