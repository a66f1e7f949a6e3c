namespace com.game.Public.core;

/// <summary>
/// An answer that takes a while to work out and is asked for all the time, such as whether a hint mark is lit. It is kept until its mode, or
/// anything else that it was worked out from, has spoken.
/// </summary>
/// <param name="tell">Called whenever it has been worked out.</param>
public sealed class Reminder(ISpeaker mode, Func<bool> look, Action? tell = null)
{
    private readonly Reading reading = new(mode);
    private bool isLit;

    /// <summary>It is worked out again when somebody asks next.</summary>
    public bool IsStale { get => field || reading.IsOutdated; set; } = true;

    public bool IsLit
    {
        get
        {
            if (IsStale) reading.Run(LookAgain);
            reading.PassOn();
            return isLit;
        }
        set
        {
            _ = IsLit; // so that it is up to date: the next look comes when something has changed
            isLit = value;
        }
    }

    private void LookAgain()
    {
        Reading.Note(mode);
        isLit = look();
        IsStale = false;
        tell?.Invoke();
    }
}
