using System.Collections;

namespace Lanternvale.Engine;

/// <summary>Something a routine can wait for: a load, a download, another routine.</summary>
public interface IWaitable
{
    bool IsDone { get; }
}

/// <summary>What a routine yields to wait: nothing for one frame, seconds, a nested routine, or anything that gets done.</summary>
public static class Wait
{
    public static IWaitable Seconds(float seconds) => new Delay(Clock.Time + seconds);

    /// <summary>Seconds that pass also while the game stands still.</summary>
    public static IWaitable RealSeconds(float seconds) => new RealDelay(Clock.RealTime + seconds);

    public static IWaitable Until(Func<bool> condition) => new Condition(condition);

    /// <summary>A routine that waits for something and then makes a call.</summary>
    internal static IEnumerator Then(IWaitable first, Action call)
    {
        yield return first;
        call();
    }

    private sealed class Delay(double until) : IWaitable { public bool IsDone => Clock.Time >= until; }

    private sealed class RealDelay(double until) : IWaitable { public bool IsDone => Clock.RealTime >= until; }

    private sealed class Condition(Func<bool> met) : IWaitable { public bool IsDone => met(); }
}

/// <summary>A running frame-stepped routine.</summary>
public sealed class Routine : IWaitable
{
    private readonly Stack<IEnumerator> _steps = new(1);
    private readonly Type _machine;
    private IWaitable? _waitingFor;

    internal Routine(Component? host, IEnumerator steps)
    {
        Host = host;
        _steps.Push(steps);
        _machine = steps.GetType();
    }

    public bool IsDone { get; private set; }
    public Component? Host { get; }
    internal string MethodName => field ??= NameOf(_machine);

    public void Stop() => IsDone = true;

    internal void Step()
    {
        if (IsDone || _waitingFor is { IsDone: false }) return;
        _waitingFor = null;
        while (!IsDone)
        {
            var steps = _steps.Peek();
            bool more;
            try { more = steps.MoveNext(); }
            catch (Exception error) { Log.Exception(error, $"routine {MethodName}"); Stop(); return; }
            if (!more)
            {
                _steps.Pop();
                if (_steps.Count == 0) IsDone = true;
                continue;
            }
            switch (steps.Current)
            {
                case IEnumerator nested: _steps.Push(nested); continue;
                case IWaitable { IsDone: true }: continue;
                case IWaitable waitable: _waitingFor = waitable; return;
                default: return;
            }
        }
    }

    /// <summary>The compiler calls the state machine of a method M "&lt;M&gt;d__n".</summary>
    private static string NameOf(Type machine)
    {
        var name = machine.Name;
        var end = name.IndexOf('>');
        return end > 1 ? name[1..end] : name;
    }
}

/// <summary>Runs the routines, one step a frame, in the order of their start.</summary>
public static class Routines
{
    private static readonly List<Routine> Running = [];

    /// <summary>Starts a routine; its first step runs at once. It ends with its host, if it has one.</summary>
    public static Routine Start(Component? host, IEnumerator steps)
    {
        var routine = new Routine(host, steps);
        routine.Step();
        if (!routine.IsDone) Running.Add(routine);
        return routine;
    }

    /// <summary>Starts the host's routine method of that name, with the value if it takes one.</summary>
    public static Routine Start(Component host, string methodName, object? value = null) =>
        ComponentType.Of(host.GetType()).Call(host, methodName, value) is IEnumerator steps ? Start(host, steps)
            : throw new ArgumentException($"{host.GetType().Name} has no routine '{methodName}'");

    /// <summary>A routine that only its owner steps.</summary>
    internal static Routine StartPaused(IEnumerator steps) => new(null, steps);

    public static void StopAll(Component host)
    {
        foreach (var routine in Running)
            if (routine.Host == host) routine.Stop();
    }

    /// <summary>Stops the host's routines that were made by the method of that name.</summary>
    public static void Stop(Component host, string methodName)
    {
        foreach (var routine in Running)
            if (routine.Host == host && routine.MethodName == methodName) routine.Stop();
    }

    internal static void Step()
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++) Running[i].Step();
        Running.RemoveAll(static routine => routine.IsDone);
    }

    internal static void Reset() => Running.Clear();
}
