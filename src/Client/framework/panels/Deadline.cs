using System.Collections;

namespace com.game.Public.core;

/// <summary>Game time stands still in a pause, real time does not, and the server's is the one in its messages.</summary>
public enum ClockKind { Game, Real, Server }

/// <summary>A moment on one of the clocks. A mode may keep it: the time left is always worked out afresh.</summary>
public readonly record struct Deadline(ClockKind Kind, double Moment)
{
    /// <summary>A time stamp of the server.</summary>
    public static Deadline At(long timestamp) => new(ClockKind.Server, timestamp);

    public static Deadline In(double seconds, ClockKind kind) => new(kind, Now(kind) + seconds);

    /// <summary>Rounded up, so that 0 means over.</summary>
    public int SecondsLeft => (int)Math.Clamp(Math.Ceiling(Moment - Now(Kind) - 1e-4), 0, int.MaxValue);

    public bool IsOver => SecondsLeft == 0;

    /// <summary>For a veil that recedes: 1 at the beginning of a time of this length, 0 when it is over.</summary>
    public float ShareLeft(float seconds) => (float)Math.Clamp((Moment - Now(Kind)) / seconds, 0, 1);

    internal IEnumerator Count(Action<int> show, Action? over)
    {
        for (var shown = -1; shown != 0;)
        {
            if (SecondsLeft != shown) show(shown = SecondsLeft);
            yield return null; // also after the last: whoever is told may start the countdown again
        }
        over?.Invoke();
    }

    private static double Now(ClockKind kind) => kind switch
    {
        ClockKind.Game => Clock.Time,
        ClockKind.Real => Clock.WallTime,
        _ => ServerTime.Instance.Timestamp,
    };
}
