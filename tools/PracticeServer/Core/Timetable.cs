namespace Lanternvale.PracticeServer;

/// <summary>One round of a timed event, in the clock's seconds.</summary>
public readonly record struct Round(uint Opens, uint Closes, bool IsOpen);

/// <summary>When a timed event takes place: at an hour (20.5 is half past eight), on some days or on all.</summary>
public sealed class Timetable(double hour, int minutes, params DayOfWeek[] days)
{
    /// <summary>Among veterans everything comes round this often.</summary>
    private const uint QuickCycle = 12 * WorldClock.Minute;

    /// <summary>Its minutes in each of the veterans' twelve. An event that changes the open world waits a little, so that they arrive in peace.</summary>
    public (uint From, uint To) AmongVeterans { get; init; } = (0, 10);

    /// <summary>The round that is on, or else the next one.</summary>
    public Round In(World world)
    {
        var now = world.Clock.Now;
        var (opens, length) = world.IsForVeterans ? Quick(now) : Regular(world.Clock);
        return new(opens, opens + length, opens <= now);
    }

    /// <summary>Of the round that is on; 0 between two.</summary>
    public uint SecondsLeft(World world) => In(world) is { IsOpen: true } round ? world.Clock.Until(round.Closes) : 0;

    /// <summary>Calls at every opening and closing from now on; at once for a round that is on. A jump of hours passes over the quick rounds.</summary>
    public void Keep(World world, Action? opens = null, Action? closes = null)
    {
        var (clock, round) = (world.Clock, In(world));
        if (world.IsForVeterans && clock.Horizon > round.Closes + WorldClock.Hour)
        {
            clock.After(clock.Horizon - QuickCycle - clock.Seconds, () => Keep(world, opens, closes));
            return;
        }
        if (opens != null) clock.After(round.Opens - clock.Seconds, opens);
        if (closes != null) clock.After(round.Closes - clock.Seconds, closes);
        clock.After(round.Closes - clock.Seconds, () => Keep(world, opens, closes));
    }

    private (uint, uint) Quick(uint now)
    {
        var (from, to) = (AmongVeterans.From * WorldClock.Minute, AmongVeterans.To * WorldClock.Minute);
        return ((now + QuickCycle - to) / QuickCycle * QuickCycle + from, to - from);
    }

    private (uint, uint) Regular(WorldClock clock)
    {
        var length = (uint)minutes * WorldClock.Minute;
        for (var day = -1; ; day++)
        {
            var opens = (uint)(clock.Midnight + day * WorldClock.Day + Math.Round(hour * WorldClock.Hour));
            if (opens + length > clock.Now && (days.Length == 0 || days.Contains(clock.Date.AddDays(day).DayOfWeek))) return (opens, length);
        }
    }
}
