/*
 * Turns a time stamp into date or clock text. Each public method only chooses a format, fixed here
 * or read from the language table, and Date does the rest: it converts the stamp with GetTime and
 * fills the format's slot 0.
 */
namespace com.game.utils;

// Points in time as text.
public static partial class TimeUtil
{
    /// <summary>
    /// A slash in a date format means the culture's separator; it stays a slash because
    /// StringUtils.Format uses the invariant culture.
    /// </summary>
    private const string DateAndClock = "{0:yyyy/MM/dd HH:mm:ss}";

    public static string GetTimeYyyymmddHhmmss(uint timeStamp) => Date(timeStamp, DateAndClock);
    public static string GetTimeYyyymmddHhmm(uint timeStamp) => Date(timeStamp, "{0:yyyy/MM/dd HH:mm}");
    public static string GetTimeYyyymmddHhmmss2(uint timeStamp) => Date(timeStamp, "{0:yyyy-MM-dd HH:mm:ss}");

    /// <summary>The clock alone when the day of the month is today's.</summary>
    public static string GetTimeYyyymmddHhmmss3(uint timeStamp) =>
        Date(timeStamp, GetTime(timeStamp).Day == GetServerDateTime().Day ? "{0:HH:mm:ss}" : DateAndClock);

    /// <summary>
    /// The language word must hold a slot like {0:HH:mm}, or the time does not show.
    /// </summary>
    public static string GetTimeYyyymmddHhmmss4(uint timeStamp) => Date(timeStamp, LanguageManager.GetWord("TimeUtil_1200"));
    public static string GetTimeYyyymmddHhmmss5(uint timeStamp) => Date(timeStamp, "{0:MM-dd HH:mm:ss}");
    public static string GetTimeHhmm(uint timeStamp) => Date(timeStamp, "{0:HH:mm}");
    public static string GetTimeYyyymmdd(uint timeStamp) => Date(timeStamp, "{0:yyyy-MM-dd}");
    public static string GetTimeYyyymmdd2(uint timeStamp) => Date(timeStamp, LanguageManager.GetWord("TimeUtil_300"));
    public static string GetTimeYyyymmdd3(uint timeStamp) => Date(timeStamp, "{0:yyyy/MM/dd}");
    public static string GetTimemmddHhmm(uint timeStamp) => Date(timeStamp, LanguageManager.GetWord("TimeUtil_900"));
    public static string GetTimemmddHhmm2(uint timeStamp) => Date(timeStamp, "{0:MM-dd HH:mm}");

    private static string Date(uint timeStamp, string format) => StringUtils.Format(format, GetTime(timeStamp));
}
