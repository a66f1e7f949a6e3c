namespace Lanternvale.Engine;

/// <summary>A pending delayed or repeated call.</summary>
public sealed class Timer
{
    internal Timer(Delegate callback, double due, float interval, int count) =>
        (Callback, Due, Interval, Left) = (callback, due, interval, count);

    internal Delegate Callback { get; }
    internal double Due { get; set; }
    internal float Interval { get; }
    internal int Left { get; set; }

    public bool IsPending { get; internal set; } = true;

    public void Cancel() => IsPending = false;
}

/// <summary>Delayed calls on the main thread, in game time. A delay of 0 means the next frame.</summary>
public static class Timers
{
    private static readonly List<Timer> Pending = [];

    public static Timer After(float seconds, Action callback) => Repeat(seconds, seconds, 1, callback);

    /// <summary>Calls again and again; a count of 0 or below goes on until cancelled.</summary>
    public static Timer Repeat(float first, float interval, int count, Action callback)
    {
        var timer = new Timer(callback, Clock.Time + first, interval, count <= 0 ? -1 : count);
        Pending.Add(timer);
        return timer;
    }

    public static void Cancel(Action callback) => CancelWhere(timer => timer.Callback.Equals(callback));

    /// <summary>Cancels every pending call of a method of that name, whatever object it belongs to.</summary>
    public static void Cancel(string methodName) => CancelWhere(timer => timer.Callback.Method.Name == methodName);

    public static void CancelAll() => CancelWhere(static _ => true);

    public static bool IsPending(Action callback) => Pending.Exists(timer => timer.IsPending && timer.Callback.Equals(callback));

    public static bool IsPending(string methodName) => Pending.Exists(timer => timer.IsPending && timer.Callback.Method.Name == methodName);

    internal static void Step()
    {
        var count = Pending.Count; // what is scheduled by a callback waits for the next frame
        for (var i = 0; i < count; i++) Fire(Pending[i]);
        Pending.RemoveAll(static timer => !timer.IsPending);
    }

    internal static void Reset() => Pending.Clear();

    private static void Fire(Timer timer)
    {
        if (!timer.IsPending || timer.Due > Clock.Time + 1e-6) return;
        if (timer.Left > 0 && --timer.Left == 0) timer.IsPending = false;
        timer.Due += timer.Interval;
        try { ((Action)timer.Callback)(); }
        catch (Exception error) { Log.Exception(error, $"timer {timer.Callback.Method.DeclaringType?.Name}.{timer.Callback.Method.Name}"); }
    }

    private static void CancelWhere(Predicate<Timer> match)
    {
        foreach (var timer in Pending)
            if (match(timer)) timer.IsPending = false;
    }
}
