using System.Globalization;

namespace com.net;

/// <summary>The log of the network layer. Only lines of the enabled levels are written.</summary>
public static class NetLog
{
    public const int
        DEBUG = 1,
        INFO = 2,
        WARIN = 3,
        ERROR = 4,
        ALL = 5,
        CLOSE = 6;

    private static readonly string[] Texts = ["", "DEBUG", "INFO", "WARN", "ERROR"];
    private static readonly List<int> levelList = [];

    /// <summary>Lines go to the standard output instead of the engine's log.</summary>
    public static bool printWay { get; set; }

    public static void debug(string name, string log) => Write(DEBUG, name, log);
    public static void info(string name, string log) => Write(INFO, name, log);
    public static void warin(string name, string log) => Write(WARIN, name, log);
    public static void error(string name, string log) => Write(ERROR, name, log);

    public static void debug(object source, string log) => debug(NameOf(source), log);
    public static void info(object source, string log) => info(NameOf(source), log);
    public static void warin(object source, string log) => warin(NameOf(source), log);
    public static void error(object source, string log) => error(NameOf(source), log);

    public static void addLevel(int level)
    {
        if (level > 0) levelList.Add(level);
    }

    /// <summary>Enables the levels of a list such as "2,4"; what is no number is passed over.</summary>
    public static void addLevel(string? levels)
    {
        foreach (var part in (levels ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var level) && !levelList.Contains(level))
                levelList.Add(level);
    }

    private static void Write(int level, string name, string log)
    {
        if (!levelList.Contains(level) && !levelList.Contains(ALL)) return;
        var now = Clock.Device().ToLocalTime();
        var line = $"[{Texts[level]}][{now:yyyy-MM-dd HH:mm:ss}:{now.Millisecond}] [{name}] {log}";
        if (printWay) Console.WriteLine(line);
        else Log.Info(line);
    }

    private static string NameOf(object source) => source.GetType().FullName ?? source.GetType().Name;
}

public static class NetParams
{
    public const string LINKING = "linking", LINK_OK = "linkOk", LINK_FAIL = "linkFail";

    public static bool printWay { get => NetLog.printWay; set => NetLog.printWay = value; }

    public static void addLevel(int level) => NetLog.addLevel(level);
    public static void addLevel(string? levels) => NetLog.addLevel(levels);
}
