using System.Diagnostics;

namespace Lanternvale.Engine;

/// <summary>The engine's clocks, in seconds. Game logic steps at a fixed rate; whoever drives the engine moves the clocks on.</summary>
public static class Clock
{
    public const int FramesPerSecond = 30;

    /// <summary>Seconds. What took longer was no work: the machine slept, or the program was halted.</summary>
    public const double LongestStall = 10;

    private static readonly HashSet<object> stoppedBy = [];
    private static double _passedOver;

    /// <summary>Game time since start.</summary>
    public static double Time { get; private set; }

    /// <summary>Time since start that no scale touches.</summary>
    public static double RealTime { get; private set; }

    /// <summary>The same as others count it, such as a server: also while a picture took so long that the game has left out steps.</summary>
    public static double WallTime => RealTime + _passedOver;

    public static float Delta { get; private set; } = 1f / FramesPerSecond;

    public static float RealDelta { get; private set; } = 1f / FramesPerSecond;

    public static int Frame { get; private set; }

    /// <summary>Pictures a second, going by the time that the last one took; the full rate where nobody draws any.</summary>
    public static float PictureRate { get; set; } = FramesPerSecond;

    /// <summary>How fast the game's time passes when nobody has stopped it.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>The game's time stands still until everybody who has stopped it lets it go on.</summary>
    public static bool IsStopped => stoppedBy.Count > 0;

    /// <summary>Seconds on the machine's own clock, which also goes on within a frame: only for reports of how long work took.</summary>
    public static double Machine => (double)Stopwatch.GetTimestamp() / Stopwatch.Frequency;

    /// <summary>The device's time in UTC; a test may set its own.</summary>
    public static Func<DateTime> Device { get; set; } = static () => DateTime.UtcNow;

    public static void Advance(float seconds = 1f / FramesPerSecond)
    {
        RealDelta = seconds;
        Delta = IsStopped ? 0 : seconds * Scale;
        RealTime += RealDelta;
        Time += Delta;
        Frame++;
    }

    /// <summary>Time for which there will be no steps.</summary>
    public static void PassOver(double seconds)
    {
        if (seconds < LongestStall) _passedOver += seconds;
    }

    public static void Stop(object by) => stoppedBy.Add(by);

    public static void GoOn(object by) => stoppedBy.Remove(by);

    public static void Reset()
    {
        stoppedBy.Clear();
        Time = 0;
        RealTime = 0;
        _passedOver = 0;
        Frame = 0;
        PictureRate = FramesPerSecond;
        Scale = 1;
        Delta = RealDelta = 1f / FramesPerSecond;
        Device = static () => DateTime.UtcNow;
    }
}
