namespace com.world.bases.debug;

/// <summary>The scene side's own log. It keeps the list of its levels and writes nothing; what is to be read goes to the engine's log.</summary>
public static class Log
{
    public const int
        DEBUG = 1,
        INFO = 2,
        WARIN = 3,
        ERROR = 4,
        ALL = 5,
        CLOSE = 6;

    public static readonly List<int> levelList = [];

    public static bool printWay { get; set; }

    public static void addLevel(int level)
    {
        if (level > 0) levelList.Add(level);
    }

    public static void addLevel(string format) { }

    public static void ClearLog() => levelList.Clear();

    public static void format(string name, string level, string log) { }

    public static void debug(object source, string log) { }
    public static void info(object source, string log) { }
    public static void warin(object source, string log) { }
    public static void error(object source, string log) { }
}
