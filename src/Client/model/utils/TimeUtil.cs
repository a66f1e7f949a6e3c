namespace com.game.utils;

/// <summary>A span of time in its parts.</summary>
public class TimeProp
{
    public int Days, Hours, Minutes, Seconds;
}

/// <summary>Server seconds as calendar times of the server's zone, and back.</summary>
public static partial class TimeUtil
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour, Year = 365;
    private const int LastZoneEast = 12;

    /// <summary>1970 as the server's clocks showed it.</summary>
    private static DateTime Origin => DateTime.UnixEpoch.AddHours(Offset(LoginMode.Existing?.Time_zone ?? 0));

    public static DateTime GetTime(long timeStamp) => DateTime.SpecifyKind(Origin.AddSeconds(timeStamp), DateTimeKind.Unspecified);

    public static DateTime GetServerDateTime() => GetTime(ServerTime.Instance.Timestamp);

    /// <summary>Time 0 is no day at all.</summary>
    public static bool IsLaterDay(long now, uint time) => time != 0 && GetTime(now).Date > GetTime(time).Date;

    public static uint ConvertDateTimeInt(DateTime time) => (uint)Math.Max((time - Origin).TotalSeconds, 0);

    /// <summary>The seconds of this device's own clock.</summary>
    public static int GetTimeStamp() => (int)Math.Round((Clock.Device() - DateTime.UnixEpoch).TotalSeconds);

    /// <summary>How long ago something was, at least a second; nothing for 0.</summary>
    public static TimeProp GetElapsedTime(uint timeStamp)
    {
        if (timeStamp == 0) return new();
        var elapsed = TimeSpan.FromSeconds(Math.Max(1, ServerTime.Instance.Timestamp - (long)timeStamp));
        return new() { Days = elapsed.Days, Hours = elapsed.Hours, Minutes = elapsed.Minutes, Seconds = elapsed.Seconds };
    }

    /// <summary>How long ago something was, in its greatest unit.</summary>
    public static string GetElapesdTimeDesc(uint timeStamp) => GetElapsedTime(timeStamp) switch
    {
        { Days: >= Year } time => Ago("TimeUtil_400", time.Days / Year),
        { Days: >= 1 } time => Ago("TimeUtil_500", time.Days),
        { Hours: >= 1 } time => Ago("TimeUtil_600", time.Hours),
        { Minutes: >= 1 } time => Ago("TimeUtil_700", time.Minutes),
        _ => LanguageManager.GetWord("TimeUtil_800"),
    };

    private static string Ago(string key, int count) => StringUtils.Format(LanguageManager.GetWord(key), count);

    /// <summary>Hours before UTC, or behind it: 13 is one hour behind.</summary>
    private static int Offset(byte zone) => zone <= LastZoneEast ? zone : LastZoneEast - zone;
}
