namespace com.world.bases;

/// <summary>Lets something happen at most once in so many seconds, while it is running.</summary>
internal struct Pace(float seconds)
{
    private double _last;

    public bool IsRunning { get; private set; }

    public void Start()
    {
        if (IsRunning) return;
        IsRunning = true;
        _last = Clock.Time;
    }

    public void Stop() => IsRunning = false;

    /// <summary>The next time is so much later.</summary>
    public void Postpone(float by) => _last = Clock.Time + by;

    public bool IsDue() => IsDue(seconds);

    public bool IsDue(float every)
    {
        if (!IsRunning || Clock.Time - _last < every) return false;
        _last = Clock.Time;
        return true;
    }
}
