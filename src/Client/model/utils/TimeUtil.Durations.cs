namespace com.game.utils;

// Spans of time as text. What grows beyond its unit stays in it: 62 minutes are 62 minutes.
public static partial class TimeUtil
{

    /// <summary>Day, hour, minute and second, in the language that was loaded at first use.</summary>
    public static readonly string[] perUnit = [Word("TimeUtil_100"), Word("Time.Hour"), Word("TimeUtil_1000"), Word("TimeUtil_1100")];

    public static string GetTimeMmss(int leftTime) => $"{leftTime / Minute:00}:{leftTime % Minute:00}";

    public static string GetTimeMmssStr(int leftTime) =>
        $"{leftTime / Minute:00}{Word("TimeUtil_1300")}{leftTime % Minute:00}{Word("TimeUtil_1500")}";

    public static string GetTimeHhmmss(int leftTime) => $"{leftTime / Hour:00}:{MinutesOfHour(leftTime):00}:{leftTime % Minute:00}";

    public static string GetTimeHhmm(int leftTime) => $"{leftTime / Hour:00}:{MinutesOfHour(leftTime):00}";

    /// <summary>Begins with the first unit that counts.</summary>
    public static string GetTimeHhmmssZ(int leftTime) => leftTime switch
    {
        >= Hour => $"{leftTime / Hour:00}{Word("TimeUtil_200")}{MinutesAndSeconds(leftTime)}",
        >= Minute => MinutesAndSeconds(leftTime),
        _ => $"{leftTime:00}{Seconds}",
    };

    public static string GetTimeHhmmss2(int leftTime) => $"{leftTime / Hour}{Word("TimeUtil_200")}{MinutesAndSeconds(leftTime)}";

    public static string GetTimeHhmmss3(int leftTime) => leftTime < Minute
        ? leftTime + Word("TimeUtil_1100")
        : $"{leftTime / Minute}{Word("TimeUtil_1000")}{leftTime % Minute:00}{Seconds}";

    public static string GetTimeDdHhmmss(int leftTime) => GetTimeDdHh(leftTime) + MinutesAndSeconds(leftTime);

    public static string GetTimeDdHhmmss2(int leftTime) => $"{GetTimeDdHh(leftTime)}{MinutesOfHour(leftTime):00}{Minutes}";

    public static string GetTimeDdHh(int leftTime) =>
        $"{leftTime / Day}{Word("TimeUtil_100")}{leftTime % Day / Hour:00}{Word("TimeUtil_200")}";

    public static string GetTimeDdHhmm2(int leftTime) => GetTimeDdHh(leftTime);

    /// <summary>Whole days, or within the last day the clock.</summary>
    public static string GetTimeDdHhmm(int leftTime) => leftTime >= Day ? leftTime / Day + Word("TimeUtil_100") : GetTimeHhmm(leftTime);

    public static string GetTimeHhmm2(uint leftTime) =>
        (leftTime >= Hour ? leftTime / Hour + Word("ActivityItem_700") : "") + leftTime % Hour / Minute + Word("ActivityItem_600");

    /// <summary>Every unit that is not 0.</summary>
    public static string GetCountdown(int leftTime)
    {
        if (leftTime <= 0) return "0" + Word("TimeUtil_1100");
        int[] parts = [leftTime / Day, leftTime % Day / Hour, MinutesOfHour(leftTime), leftTime % Minute];
        return string.Concat(parts.Zip(perUnit, static (part, unit) => part == 0 ? "" : part + unit));
    }

    private static string Minutes => Word("TimeUtil_1000");
    private static string Seconds => Word("TimeUtil_1100");

    private static int MinutesOfHour(int time) => time % Hour / Minute;

    private static string MinutesAndSeconds(int time) => $"{MinutesOfHour(time):00}{Minutes}{time % Minute:00}{Seconds}";

    private static string Word(string key) => LanguageManager.GetWord(key);
}
