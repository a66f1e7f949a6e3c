namespace Lanternvale.PracticeServer;

/// <summary>Something that the clock will do, unless it is cancelled.</summary>
public sealed class Alarm(Action ring, double period)
{
    internal Action Ring => ring;
    internal double Period => period;

    /// <summary>Cancelled, or rung for the last time.</summary>
    public bool IsOver { get; private set; }

    public void Cancel() => IsOver = true;
}

/// <summary>The world's own time. It moves only when the world steps or is advanced. Alarms are not saved.</summary>
/// <param name="zone">The hours east of universal time by which its days begin.</param>
public sealed class WorldClock(double start, int zone, Action<Action> guard)
{
    public const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>1970 began on a Thursday.</summary>
    private const int DaysSinceMonday = 3;

    private readonly PriorityQueue<Alarm, (double Due, long Turn)> _alarms = new();
    private long _turns;

    public int Zone => zone;

    /// <summary>Since 1970, in universal time.</summary>
    public double Seconds { get; private set; } = start;

    /// <summary>Where the present step or jump ends.</summary>
    internal double Horizon { get; private set; }

    /// <summary>A jump is under way that has more than a day to go: news of this moment would be stale when it is read.</summary>
    public bool IsSkippingDays => Horizon - Seconds > Day;

    /// <summary>As the protocol tells the time.</summary>
    public uint Now => (uint)Seconds;

    public DateTime Date => DateTime.UnixEpoch.AddSeconds(Now + (long)zone * Hour);

    /// <summary>The number of this day.</summary>
    public int Today => DayOf(Now);

    /// <summary>When this day began.</summary>
    public uint Midnight => BeginOf(Today);

    public int DayOf(uint time) => (int)((time + (long)zone * Hour) / Day);

    public uint BeginOf(int day) => (uint)((long)day * Day - (long)zone * Hour);

    public static int WeekOf(int day) => (day + DaysSinceMonday) / 7;

    /// <summary>The seconds left until a time; 0 after it.</summary>
    public uint Until(double time) => time <= Seconds ? 0 : (uint)Math.Ceiling(ShowsEnds ? time : time - Seconds);

    /// <summary>Every countdown shows its end instead: one that merely goes on is then the same.</summary>
    internal bool ShowsEnds { get; set; }

    /// <summary>For a wait that was saved: the device's clock may have been ahead then, and put right since. It is never longer than from now on.</summary>
    public void Shorten(ref uint end, uint longest) => end = Math.Min(end, Now + longest);

    public Alarm After(double seconds, Action ring) => Set(new(ring, 0), Seconds + Math.Max(seconds, 0));

    /// <summary>When the clock jumps, only the last of the beats on the way rings.</summary>
    public Alarm Every(double seconds, Action ring)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(seconds);
        return Set(new(ring, seconds), Seconds + seconds);
    }

    /// <summary>Rings what falls due, in order and each at its own time.</summary>
    internal void Run(double seconds)
    {
        var end = Horizon = Seconds + seconds;
        while (_alarms.TryPeek(out var alarm, out var at) && at.Due <= end)
        {
            _alarms.Dequeue();
            if (alarm.IsOver) continue;
            if (alarm.Period > 0 && Math.Floor((end - at.Due) / alarm.Period) is > 0 and var passedOver)
            {
                Set(alarm, Math.Min(end, at.Due + passedOver * alarm.Period));
                continue;
            }
            Seconds = at.Due;
            if (alarm.Period > 0) Set(alarm, at.Due + alarm.Period);
            else alarm.Cancel();
            guard(alarm.Ring);
        }
        Seconds = end;
    }

    private Alarm Set(Alarm alarm, double due)
    {
        _alarms.Enqueue(alarm, (due, _turns++));
        return alarm;
    }
}
