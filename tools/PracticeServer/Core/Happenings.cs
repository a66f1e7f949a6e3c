namespace Lanternvale.PracticeServer;

// What rules can listen to with On(hero, what) or On(world, what). A feature declares its own deeds beside its rules.

/// <summary>To the world: it has been made or loaded. The time to set its alarms.</summary>
public sealed record Started;

/// <summary>A hero has been made, of whatever kind; one of the next three follows.</summary>
public sealed record NewHero;

public sealed record NewBeginner;

/// <summary>The hero has level, money and gear already; each feature adds what a veteran has of it.</summary>
public sealed record NewVeteran;

/// <summary>One of the cast has been made.</summary>
public sealed record NewInvented;

/// <summary>The player has come to play. A lost link is no departure, so its return is none either.</summary>
public sealed record Came;

/// <summary>
/// The player has signed in, perhaps after a lost link, and has the role sheet: the time to push what the client never asks for. Alarms that are
/// set now end with the link.
/// </summary>
public sealed record Entered;

public sealed record Left;

/// <summary>The hero stands on a map, and the client shows it.</summary>
public sealed record Arrived(Place Place);

public sealed record Departed(Place Place);

/// <summary>To the world and to each hero, at midnight or on entering after it (before <see cref="Entered"/>).</summary>
public sealed record NewDay(int DaysPassed)
{
    private const int MostPaid = 7;

    /// <summary>For wages by the day. The device's clock may have been wrong, so there is a limit.</summary>
    public int DaysPaid => Math.Min(DaysPassed, MostPaid);
}

/// <summary>The same for Monday; it comes before the day.</summary>
public sealed record NewWeek;

/// <summary>To each hero, when the device has slept. A rule lets the time that was missed wait where it would end something that the hero is in the middle of.</summary>
public sealed record Slept
{
    public bool MustWait { get; set; }
}

/// <summary>Something that a hero has done and that is counted. A rule for <see cref="Deed"/> itself hears them all.</summary>
public abstract record Deed
{
    public long Times { get; init; } = 1;
}

public sealed record LevelGained(int Level) : Deed;

/// <summary>Times is the amount.</summary>
public sealed record Gained(uint Id) : Deed;

/// <summary>Times is the amount.</summary>
public sealed record Spent(uint Id) : Deed;

public sealed record Slain(Beast Beast) : Deed;
