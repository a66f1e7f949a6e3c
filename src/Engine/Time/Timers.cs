namespace Lanternvale.Engine;

/// <summary>A pending delayed or repeated call.</summary>
public sealed class Timer
{
    internal Timer(Action callback, double due, float interval, int count)
    {
        Callback = callback;
        Due = due;
        Interval = interval;
        Left = count;
    }

    internal Action Callback { get; }
    internal double Due { get; set; }
    internal float Interval { get; }
    internal int Left { get; set; }
    internal string? Name { get; init; }
    internal bool IsReal { get; init; }

    public bool IsPending { get; internal set; } = true;

    public void Cancel() => IsPending = false;
}

/// <summary>Delayed calls on the main thread, in game time. A delay of 0 means the next frame.</summary>
public static class Timers
{
    private static readonly List<Timer> Pending = [];

    public static Timer After(float seconds, Action callback) => Repeat(seconds, seconds, 1, callback);

    /// <summary>Also while the game's time stands still.</summary>
    public static Timer AfterReal(float seconds, Action callback) => RepeatReal(seconds, 1, callback);

    /// <inheritdoc cref="AfterReal"/>
    public static Timer RepeatReal(float seconds, int count, Action callback) =>
        Add(new(callback, Clock.RealTime + seconds, seconds, Count(count)) { IsReal = true });

    /// <summary>Calls again and again; a count of 0 or below goes on until cancelled.</summary>
    public static Timer Repeat(float first, float interval, int count, Action callback) =>
        Add(new(callback, Clock.Time + first, interval, Count(count)));

    /// <summary>Replaces the pending calls that were scheduled under this name; <see cref="Cancel(string)"/> takes the name too.</summary>
    public static Timer Named(string name, float seconds, Action callback)
    {
        CancelWhere(timer => timer.Name == name);
        return Add(new(callback, Clock.Time + seconds, seconds, 1) { Name = name });
    }

    /// <summary>Keeps one schedule in the caller's variable: what it held before is cancelled.</summary>
    public static void Replace(ref Timer? held, float first, float interval, int count, Action callback)
    {
        held?.Cancel();
        held = Repeat(first, interval, count, callback);
    }

    public static void Replace(ref Timer? held, float seconds, Action callback) => Replace(ref held, seconds, seconds, 1, callback);

    public static void Cancel(Action callback) => CancelWhere(timer => timer.Callback == callback);

    /// <summary>Cancels every pending call of that name, or of a method of that name, whatever object it belongs to.</summary>
    public static void Cancel(string name) => CancelWhere(timer => IsCalled(timer, name));

    public static void CancelAll() => CancelWhere(static _ => true);

    public static bool IsPending(Action callback) => Pending.Exists(timer => timer.IsPending && timer.Callback == callback);

    public static bool IsPending(string name) => Pending.Exists(timer => timer.IsPending && IsCalled(timer, name));

    /// <summary>Who waits to be called.</summary>
    internal static IEnumerable<Action> Callbacks => Pending.Where(static timer => timer.IsPending).Select(static timer => timer.Callback);

    internal static void Step()
    {
        var count = Pending.Count; // what is scheduled by a callback waits for the next frame
        for (var i = 0; i < count; i++) Fire(Pending[i]);
        Pending.RemoveAll(static timer => !timer.IsPending);
    }

    internal static void Reset() => Pending.Clear();

    private static Timer Add(Timer timer)
    {
        Pending.Add(timer);
        return timer;
    }

    private static int Count(int count) => count <= 0 ? -1 : count;

    private static bool IsCalled(Timer timer, string name) => timer.Name == name || timer.Callback.Method.Name == name;

    private static void Fire(Timer timer)
    {
        if (!timer.IsPending || timer.Due > (timer.IsReal ? Clock.RealTime : Clock.Time) + 1e-6) return;
        if (timer.Left > 0 && --timer.Left == 0) timer.IsPending = false;
        timer.Due += timer.Interval;
        try { timer.Callback(); }
        catch (Exception error) { Log.Exception(error, $"timer {timer.Callback.Method.DeclaringType?.Name}.{timer.Callback.Method.Name}"); }
    }

    private static void CancelWhere(Predicate<Timer> match)
    {
        foreach (var timer in Pending)
            if (match(timer)) timer.IsPending = false;
    }
}
