namespace com.game.module.WildBoss;

/// <summary>When a boss comes back: every day at its first hour, and then every so many minutes until, but not in, its last hour.</summary>
public static class BossSchedule
{
    private const int Minute = 60, Hour = 3600, Day = 86400;

    /// <summary>The first return after a second of the day, counted from the same midnight.</summary>
    /// <param name="time">First hour, last hour, and the minutes between.</param>
    public static int Next(int[] time, int second)
    {
        if (time is not [var firstHour, var lastHour, > 0 and var minutes, ..])
            throw new InvalidDataException($"[{string.Join(", ", time)}] is no schedule of a boss");
        var (first, every) = (firstHour * Hour, minutes * Minute);
        var next = second < first ? first : first + ((second - first) / every + 1) * every;
        return next < lastHour * Hour ? next : first + Day;
    }
}
