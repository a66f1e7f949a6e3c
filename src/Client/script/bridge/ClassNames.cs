namespace com.game.module.Hotfix;

/// <summary>Finds classes by their full name, or by the bare one where only one class has it. Generic ones are named without their arguments.</summary>
[NoSlots]
internal static class ClassNames
{
    private static readonly Dictionary<string, Type> Known = [];

    /// <summary>The game's own assemblies first, then those that come with the platform.</summary>
    private static readonly Lazy<ILookup<string, Type>> Own = new(() =>
        new[] { typeof(ClassNames), typeof(BaseProto), typeof(EngineObject) }.SelectMany(one => one.Assembly.GetTypes())
            .Where(type => !type.Name.Contains('<')).ToLookup(type => type.Name.Split('`')[0]));

    public static Type Find(string name) => Known.TryGetValue(name, out var type) ? type : Known[name] = Search(name);

    private static Type Search(string name)
    {
        var found = Own.Value[name[(name.LastIndexOfAny(['.', '+']) + 1)..]].Where(type => IsNamed(type, name)).ToArray();
        if (found.FirstOrDefault(type => type.FullName == name) is { } exact) return exact; // one outside of all namespaces has no longer name
        if (found.Any(type => !type.IsNested)) found = [.. found.Where(type => !type.IsNested)]; // or a new inner class would break old scripts
        return found switch
        {
            [var only] => only,
            [] => AppDomain.CurrentDomain.GetAssemblies().Select(assembly => assembly.GetType(name)).FirstOrDefault(type => type != null)
                ?? throw new TypeLoadException($"there is no class '{name}'"),
            _ => throw new TypeLoadException($"'{name}' may be {string.Join(" or ", found.Select(type => type.FullName))}"),
        };
    }

    private static bool IsNamed(Type type, string name) =>
        !name.Contains('.') && !name.Contains('+') || string.Join('`', type.FullName!.Split('`')[..1]) == name || type.FullName == name;
}
