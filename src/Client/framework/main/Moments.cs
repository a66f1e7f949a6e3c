using System.Reflection;

namespace com.game.Public.core;

/// <summary>The turning points of a run to which features add steps of their own.</summary>
public enum Moment
{
    /// <summary>The main object stands: features put themselves into the places that the core keeps for them.</summary>
    Ready,
    /// <summary>Every frame, last: effects (0), the quit key (50), scripts (100).</summary>
    Frame,
    /// <summary>
    /// Every second frame: the spawners of players (10), monsters (20), traps (30) and NPCs (40), panels (50), buffs (60), clicks (70),
    /// map elements (80), head-up widgets (90), elves (100).
    /// </summary>
    Tick,
    /// <summary>Once a second while connected: downloads in the background.</summary>
    Second,
    /// <summary>The connection is lost: indicators show it, stories stop.</summary>
    LinkLost,
    /// <summary>A lost connection is about to be made again.</summary>
    Reconnecting,
    /// <summary>The connection is back; the scene will be built anew.</summary>
    Reconnected,
    /// <summary>A role has been created; what an earlier one left on this device is forgotten.</summary>
    RoleCreated,
    /// <summary>A role enters, also after a lost connection: features ask for their first data, in the order of <see cref="com.game.account.FirstRequests"/>.</summary>
    RoleEntered,
    /// <summary>The login is complete, and the world is on its way.</summary>
    LoggedIn,
    /// <summary>The player's first sight of the world after a login: the first requests of most features.</summary>
    FirstEntry,
    /// <summary>The player sets out for another map: what only made sense here closes.</summary>
    LeavingScene,
    /// <summary>A map is about to load: spawners stop, and what belongs to the old scene is let go.</summary>
    ClearingScene,
    /// <summary>The map stands; the player comes next.</summary>
    MapLoaded,
    /// <summary>The player stands in the new scene; its panels open next.</summary>
    EnteringScene,
    /// <summary>The panels of the new scene are open: what a feature does on its kind of map.</summary>
    SceneEntered,
    /// <summary>Signing in again: views are closed, the old socket is still there.</summary>
    ReloginCloses,
    /// <summary>Signing in again: what the last player left behind is forgotten.</summary>
    ReloginForgets,
    /// <summary>Signing in again: no handler is registered; controls that survived register theirs.</summary>
    ReloginListens,
    /// <summary>Signing in again: the controls exist anew.</summary>
    ReloginDone,
    /// <summary>The platform sign-in has completed for the first time: services of the game start.</summary>
    SignedIn,
    /// <summary>At the start, fonts and common pictures have come: what every panel relies on is loaded.</summary>
    BaseLoaded,
    /// <summary>The loading screen covers everything: dialogs, guides and tips give way.</summary>
    LoadingShown,
    Paused,
    Resumed,
}

/// <summary>
/// Runs a static method without arguments at a moment, lower orders first; on a control, makes it then.
/// At <see cref="Moment.FirstEntry"/> the order is the step of the entry times 100, plus the place within the step, from 0 on.
/// </summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Class, AllowMultiple = true)]
public sealed class AtAttribute(Moment moment, int order = 0) : Attribute
{
    public Moment Moment => moment;
    public int Order => order;
}

/// <summary>
/// Makes the control when the first connection stands, and again after a re-login, lower orders first. Several controls may hear the
/// same message, so their order counts: the scripts' control is 0, the map's 1, the login's 2. ControlOrderTests has them all.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MadeOnConnectAttribute(int order) : Attribute
{
    public int Order => order;
}

/// <summary>Knows the steps of all features and runs them. A step that fails is logged, and the next one runs.</summary>
public static class Moments
{
    private static readonly HashSet<Assembly> Known = [];
    private static readonly List<Step>[] Steps = [.. Enum.GetValues<Moment>().Select(_ => new List<Step>())];
    private static readonly List<Step> Controls = [];

    static Moments() => Register(typeof(Moments).Assembly);

    private readonly record struct Step(int Order, Action Run, string Name);

    public static void Register(Assembly assembly)
    {
        if (!Known.Add(assembly)) return;
        ComponentType.Register(assembly); // its panels may hold components of its own
        foreach (var type in assembly.GetTypes())
        {
            if (type.GetCustomAttribute<MadeOnConnectAttribute>() is { } made)
                Insert(Controls, new(made.Order, Maker(type), type.Name));
            foreach (var at in type.GetCustomAttributes<AtAttribute>())
                Insert(Steps[(int)at.Moment], new(at.Order, Maker(type), type.Name));
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            foreach (var at in method.GetCustomAttributes<AtAttribute>())
                Insert(Steps[(int)at.Moment], new(at.Order, method.CreateDelegate<Action>(), $"{type.Name}.{method.Name}"));
        }
    }

    public static void Run(Moment moment) => Run(Steps[(int)moment]);

    public static void MakeControls() => Run(Controls);

    private static void Run(List<Step> steps)
    {
        foreach (var step in steps)
        {
            try { step.Run(); }
            catch (Exception error) { Log.Exception(error, step.Name); }
        }
    }

    /// <summary>Equal orders keep the order of their discovery.</summary>
    private static void Insert(List<Step> steps, Step step)
    {
        var at = steps.FindLastIndex(other => other.Order <= step.Order) + 1;
        steps.Insert(at, step);
    }

    private static Action Maker(Type control)
    {
        var instance = control.GetProperty(nameof(Singleton<>.Instance), BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy)
            ?? throw new InvalidOperationException($"{control.Name} is made on connect but is no Singleton");
        return () => instance.GetValue(null);
    }
}
