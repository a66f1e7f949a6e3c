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
    public Round In(World world) => In(world, world.Clock.Now);

    /// <summary>Of the round that is on; 0 between two.</summary>
    public uint SecondsLeft(World world) => In(world) is { IsOpen: true } round ? world.Clock.Until(round.Closes) : 0;

    /// <summary>Calls once at every opening and closing. A round that was on when the last game ended closes at the next start, if it is over by then.</summary>
    public void Keep(World world, Action? opens = null, Action? closes = null) =>
        new Stages(this, 1).Keep(world, stage => (stage == 0 ? closes : opens)?.Invoke());

    /// <summary>The same as of another time.</summary>
    internal Round In(World world, uint time)
    {
        var (opens, length) = world.IsForVeterans ? Quick(time) : Regular(world.Clock, time);
        return new(opens, opens + length, opens <= time);
    }

    /// <summary>A jump of hours passes over the quick rounds, but for its last.</summary>
    internal uint PassOver(World world, uint opens) => world.IsForVeterans && world.Clock.Horizon > opens + WorldClock.Hour
        ? opens + (uint)(world.Clock.Horizon - opens) / QuickCycle * QuickCycle : opens;

    private (uint, uint) Quick(uint time)
    {
        var (from, to) = (AmongVeterans.From * WorldClock.Minute, AmongVeterans.To * WorldClock.Minute);
        return ((time + QuickCycle - to) / QuickCycle * QuickCycle + from, to - from);
    }

    private (uint, uint) Regular(WorldClock clock, uint time)
    {
        var length = (uint)minutes * WorldClock.Minute;
        for (var day = clock.DayOf(time) - 1; ; day++)
        {
            var opens = (uint)(clock.BeginOf(day) + Math.Round(hour * WorldClock.Hour));
            if (opens + length > time && (days.Length == 0 || days.Contains(DateTime.UnixEpoch.AddDays(day).DayOfWeek))) return (opens, length);
        }
    }
}
