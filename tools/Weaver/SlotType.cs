/*
 * Finds the slot class by name and imports it, or one of its methods, into the module being woven,
 * so that generated fields and calls can refer to it. A missing assembly reference or class stops
 * the weaving with an exception.
 */
using Mono.Cecil;

namespace Lanternvale.Weaver;

/// <summary>The class whose objects stand in the slots; it is part of the game's lowest assembly.</summary>
internal static class SlotType
{
    private const string Home = "Protocol";
    private const string Name = "com.game.module.Hotfix.Slot";

    public static TypeReference Reference(ModuleDefinition module) => module.ImportReference(Definition(module));

    /// <summary>
    /// Single demands exactly one method of this name, so an overload of Passes, Call or As would
    /// make weaving fail.
    /// </summary>
    public static MethodReference Method(ModuleDefinition module, string name) =>
        module.ImportReference(Definition(module).Methods.Single(method => method.Name == name));

    private static TypeDefinition Definition(ModuleDefinition module)
    {
        // The home assembly does not refer to itself, so when it is the one being woven the class
        // is taken from its own module.
        var home = module.Assembly.Name.Name == Home ? module
            : module.AssemblyResolver.Resolve(module.AssemblyReferences.Single(reference => reference.Name == Home)).MainModule;
        return home.GetType(Name) ?? throw new InvalidOperationException($"{Home} has no class {Name}");
    }
}
