using System.Reflection;

namespace com.game.Public.core;

/// <summary>Turning points of a run at which steps follow in no particular order. Where the order counts, it has a file in "orders".</summary>
public enum Moment
{
    /// <summary>The main object stands: features join the lists that others go through, such as the keepers of goods.</summary>
    Ready,
    /// <summary>At the start, fonts and common pictures have come: what every panel relies on is loaded.</summary>
    BaseLoaded,
    /// <summary>Once a second while connected: downloads in the background.</summary>
    Second,
    /// <summary>A new day has begun on the server.</summary>
    NewDay,
    /// <summary>The connection is back; the scene will be built anew.</summary>
    Reconnected,
    /// <summary>The window is put away, and comes back: a dungeon waits meanwhile.</summary>
    Paused,
    Resumed,
}

/// <summary>An enumeration whose members are the steps of a sequence, first to last. Each is taken with <see cref="AtAttribute"/>.</summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class OrderAttribute : Attribute;

/// <summary>
/// Takes steps of orders, or joins a <see cref="Moment"/>. On a control it says when that is made, in place of what all controls say; without
/// a step the game never makes it. A method has no arguments and is static or a singleton's. In an order of rules it answers whether it applied.
/// </summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Class)]
public sealed class AtAttribute(params object[] steps) : DeclarationAttribute
{
    public IEnumerable<Enum> Steps => steps.Cast<Enum>();
}

/// <summary>Knows who has taken which step, and runs them. A step that fails is logged, and the next one runs.</summary>
public static class Moments
{
    private static readonly HashSet<Assembly> Known = [];
    private static readonly Dictionary<Type, List<Step>> Orders = [];

    static Moments() => Register(typeof(Moments).Assembly);

    private readonly record struct Step(int Place, Func<bool> Run, string Taker);

    public static void Register(Assembly assembly)
    {
        if (!Known.Add(assembly)) return;
        ComponentType.Register(assembly); // its panels may hold components of its own
        foreach (var (at, member) in Declared.With<AtAttribute>(assembly))
        foreach (var step in at.Steps)
        {
            if (member is MethodInfo method) Insert(step, Caller(method), $"{method.DeclaringType!.Name}.{method.Name}");
            else if (member is Type { IsAbstract: false } type) Insert(step, Maker(type), type.Name);
        }
    }

    /// <summary>Runs those who have joined a moment, or taken one step.</summary>
    public static void Run(Enum one)
    {
        var place = Convert.ToInt32(one);
        foreach (var step in Of(one.GetType()))
            if (step.Place == place) Try(step);
    }

    public static void Run(Moment moment)
    {
        foreach (var step in Of(typeof(Moment)))
            if (step.Place == (int)moment) Try(step);
    }

    public static bool IsTaken(Enum step) => TakersOf(step).Any();

    /// <summary>The rules that have taken a step, to be asked one by one.</summary>
    public static IEnumerable<Func<bool>> RulesOf(Enum step) =>
        Of(step.GetType()).Where(taken => taken.Place == Convert.ToInt32(step)).Select(static taken => taken.Run);

    /// <summary>Runs every step of an order.</summary>
    public static void Run<TOrder>() where TOrder : Enum
    {
        foreach (var step in Of(typeof(TOrder))) Try(step);
    }

    /// <summary>Tries an order of rules until one applies, and tells whether one did.</summary>
    public static bool RunFirstMatch<TOrder>() where TOrder : Enum => Of(typeof(TOrder)).Exists(Try);

    /// <summary>The classes and methods that have taken a step.</summary>
    public static IEnumerable<string> TakersOf(Enum step) =>
        Of(step.GetType()).Where(taken => taken.Place == Convert.ToInt32(step)).Select(static taken => taken.Taker);

    private static List<Step> Of(Type order) => Orders.TryGetValue(order, out var steps) ? steps : Orders[order] = [];

    private static bool Try(Step step)
    {
        try { return step.Run(); }
        catch (Exception error)
        {
            Log.Exception(error, step.Taker);
            return false;
        }
    }

    /// <summary>Several takers of one step keep the order of their discovery.</summary>
    private static void Insert(Enum step, Func<bool> run, string taker)
    {
        var (steps, place) = (Of(step.GetType()), Convert.ToInt32(step));
        steps.Insert(steps.FindLastIndex(other => other.Place <= place) + 1, new(place, run, taker));
    }

    private static Func<bool> Maker(Type control)
    {
        var instance = Declared.InstanceOf(control).CreateDelegate<Func<object>>();
        return Always(() => instance());
    }

    private static Func<bool> Caller(MethodInfo method)
    {
        var type = method.DeclaringType!;
        var isRule = method.ReturnType == typeof(bool);
        if (method.GetParameters().Length > 0 || !isRule && method.ReturnType != typeof(void))
            throw new InvalidOperationException($"{type.Name}.{method.Name} takes a step, so it can have no arguments and answer only yes or no");
        if (method.IsStatic) return isRule ? method.CreateDelegate<Func<bool>>() : Always(method.CreateDelegate<Action>());
        var bind = typeof(Moments).GetMethod(nameof(OnInstance), BindingFlags.Static | BindingFlags.NonPublic)!.MakeGenericMethod(type);
        return (Func<bool>)bind.Invoke(null, [Declared.InstanceOf(type), method])!;
    }

    /// <summary>Asks for the instance every time: after a re-login it is another.</summary>
    private static Func<bool> OnInstance<T>(MethodInfo getter, MethodInfo method)
    {
        var instance = getter.CreateDelegate<Func<T>>();
        if (method.ReturnType == typeof(bool))
        {
            var rule = method.CreateDelegate<Func<T, bool>>();
            return () => rule(instance());
        }
        var action = method.CreateDelegate<Action<T>>();
        return Always(() => action(instance()));
    }

    private static Func<bool> Always(Action action) => () =>
    {
        action();
        return true;
    };
}
