namespace Lanternvale.Engine;

public enum LogKind { Error, Assertion, Warning, Plain, Exception }

/// <summary>The engine's log: everybody writes here, whoever wants to know subscribes.</summary>
public static class Log
{
    /// <summary>Text, stack ("" when there is none) and kind of each line. Always on the main thread: what workers write comes with the next frame.</summary>
    public static event Action<string, string, LogKind>? Written;

    public static void Info(string text) => Write(text, "", LogKind.Plain);

    public static void Warning(string text) => Write(text, "", LogKind.Warning);

    public static void Error(string text) => Write(text, "", LogKind.Error);

    public static void Exception(Exception error, string where) =>
        Write($"{where}: {error.GetType().Name}: {error.Message}", error.ToString(), LogKind.Exception);

    private static void Write(string text, string stack, LogKind kind)
    {
        if (MainThread.IsCurrent) Written?.Invoke(text, stack, kind);
        else MainThread.Post(() => Written?.Invoke(text, stack, kind));
    }
}
