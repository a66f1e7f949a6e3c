using System.Reflection;

namespace com.game.module.main;

/// <summary>
/// On a static method without arguments that answers whether a feature has something waiting: the dot of this key is lit then, and so are
/// those of its parents, the buttons behind which it lies. A key is the name of the button that bears the dot.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class RedDotAttribute(string key, params string[] parents) : DeclarationAttribute
{
    public string Key => key;
    public IReadOnlyList<string> Parents => parents;

    /// <summary>Below this level the feature is not asked.</summary>
    public int FromLevel { get; init; }
}

/// <summary>Knows what lights each dot. Features say so in their own folders; whoever shows a dot only asks for its key.</summary>
public static class RedDots
{
    /// <summary>The child of a button that is its dot.</summary>
    public const string Node = "hhhd";

    private static readonly Dictionary<string, Dot> Known = [];

    static RedDots()
    {
        Register(typeof(RedDots).Assembly);
        foreach (var reason in Enum.GetValues<MainDot>())
        foreach (var holds in Moments.RulesOf(reason))
            Add(reason, holds);
    }

    /// <summary>Lets a condition light the buttons of a reason.</summary>
    public static void Add(MainDot reason, Func<bool> holds)
    {
        foreach (var lights in typeof(MainDot).GetField($"{reason}")!.GetCustomAttributes<LightsAttribute>())
        foreach (var key in lights.Keys)
            Of(key).Reasons.Add((lights.FromLevel, lights.While is BarButton button ? () => MainTopRightView.Shows(button) && holds() : holds));
    }

    public static void Register(Assembly assembly)
    {
        foreach (var (entry, method) in Declared.With<RedDotAttribute>(assembly))
        {
            var dot = Of(entry.Key);
            dot.Reasons.Add((entry.FromLevel, ((MethodInfo)method).CreateDelegate<Func<bool>>()));
            foreach (var parent in entry.Parents) Of(parent).Behind.Add(dot);
        }
    }

    /// <summary>One reason is enough. A dot of which nobody knows stays out.</summary>
    public static bool IsLit(string key) => Known.TryGetValue(key, out var dot) && dot.IsLit();

    /// <summary>Shows or hides the dot of a button, by the button's name.</summary>
    public static void Show(SceneObject button, string node = Node) => button.Find(node)?.SetActive(IsLit(button.Name));

    private static Dot Of(string key) => Known.TryGetValue(key, out var dot) ? dot : Known[key] = new();

    private sealed class Dot
    {
        public readonly List<(int FromLevel, Func<bool> Holds)> Reasons = [];
        public readonly HashSet<Dot> Behind = [];

        public bool IsLit()
        {
            foreach (var (fromLevel, holds) in Reasons)
                if (MeVo.instance.Level >= fromLevel && holds()) return true;
            foreach (var dot in Behind)
                if (dot.IsLit()) return true;
            return false;
        }
    }
}
