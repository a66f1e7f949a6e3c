using System.Reflection;

namespace com.game.consts;

/// <summary>
/// Leads the player somewhere when this guide id is followed. On a panel: the panel opens. On a static method: it is called, with the id
/// and the caller's extra value if it takes them.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method, AllowMultiple = true)]
public sealed class GuideAttribute(int id) : Attribute
{
    public int Id => id;
}

/// <summary>Knows what features do for each guide id.</summary>
public static class Guides
{
    private static readonly Dictionary<int, Action<int, object?>> Known = [];

    static Guides() => Register(typeof(Guides).Assembly);

    /// <summary>Takes up all guides of an assembly. Two for one id are a mistake.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            foreach (var guide in type.GetCustomAttributes<GuideAttribute>()) Add(guide.Id, Opening(type), type.Name);
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            foreach (var guide in method.GetCustomAttributes<GuideAttribute>())
                Add(guide.Id, Calling(method), $"{type.Name}.{method.Name}");
        }
    }

    public static bool Leads(int id) => Known.ContainsKey(id);

    internal static void Follow(int id, object? otherData)
    {
        if (Known.TryGetValue(id, out var lead)) lead(id, otherData);
        else Log.Info($"guide {id} leads nowhere");
    }

    private static void Add(int id, Action<int, object?> lead, string name)
    {
        if (!Known.TryAdd(id, lead)) throw new InvalidOperationException($"guide {id} of {name} is taken already");
    }

    private static Action<int, object?> Calling(MethodInfo method)
    {
        if (method.GetParameters().Length > 0) return method.CreateDelegate<Action<int, object?>>();
        var call = method.CreateDelegate<Action>();
        return (_, _) => call();
    }

    private static Action<int, object?> Opening(Type panel)
    {
        var instance = panel.GetProperty(nameof(Singleton<>.Instance), BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy);
        if (instance == null || !panel.IsAssignableTo(typeof(IView)))
            throw new InvalidOperationException($"{panel.Name} has a guide but is no panel");
        return (_, _) => ((IView)instance.GetValue(null)!).OpenView();
    }
}
