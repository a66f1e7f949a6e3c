using System.Reflection;

namespace com.game.consts;

/// <summary>
/// Leads the player somewhere when this guide id is followed. On a panel: the panel opens. On a static method: it is called, with the id
/// and the caller's extra value if it takes them.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method, AllowMultiple = true)]
public sealed class GuideAttribute(int id) : DeclarationAttribute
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
        foreach (var (guide, member) in Declared.With<GuideAttribute>(assembly))
        {
            if (member is MethodInfo method) Add(guide.Id, Calling(method), $"{method.DeclaringType!.Name}.{method.Name}");
            else Add(guide.Id, Opening((Type)member), member.Name);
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
        if (!panel.IsAssignableTo(typeof(IView))) throw new InvalidOperationException($"{panel.Name} has a guide but is no panel");
        var instance = Declared.InstanceOf(panel).CreateDelegate<Func<IView>>();
        return (_, _) => instance().OpenView();
    }
}
