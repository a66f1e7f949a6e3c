namespace com.game.Public.core;

/// <summary>The server's clock: set by every heartbeat reply, moved on by one each second in between, also while the game's time stands still.</summary>
public sealed class ServerTime
{
    private const int LongRun = 10_000_000;

    /// <summary>A few seconds after midnight the server has surely turned its day.</summary>
    private const int Grace = 2;
    private int timestamp;
    private DateTime day;
    private Lanternvale.Engine.Timer? tick;

    public static ServerTime Instance { get; set; } = new();

    /// <summary>Seconds since 1970 in UTC; 0 until the first heartbeat reply. What a panel is filled with from it moves on with every minute.</summary>
    public int Timestamp
    {
        get
        {
            Reading.NoteTime();
            return timestamp;
        }
        set
        {
            timestamp = value;
            StartTick();
        }
    }

    internal int Minute => timestamp / 60;

    /// <summary>Starts the tick again, also after all timers were cancelled.</summary>
    public void StartTick()
    {
        tick?.Cancel();
        var next = Clock.WallTime + 1;
        tick = Timers.RepeatReal(1, LongRun, () =>
        {
            for (; next <= Clock.WallTime + 1e-3; next++) UpdateServerTime();
        });
    }

    public void UpdateServerTime()
    {
        timestamp++;
        var today = TimeUtil.GetTime(timestamp - Grace).Date;
        var isKnown = day != default;
        if (today == day) return;
        day = today;
        if (isKnown) Moments.Run(Moment.NewDay);
    }
}
