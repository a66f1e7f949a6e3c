using Lanternvale.Engine;

namespace Lanternvale.Desktop;

/// <summary>Writes the whole log of this run into a file in the data folder. The terminal gets warnings and errors, and the rest on request.</summary>
internal sealed class Journal : IDisposable
{
    /// <summary>Keeps a second game from writing into the same file, but lets people read it.</summary>
    private static readonly FileShare Alone = OperatingSystem.IsWindows() ? FileShare.Read : FileShare.None;

    private static readonly TimeSpan BetweenTries = TimeSpan.FromMinutes(1);

    private readonly string _path;
    private readonly bool _isVerbose;
    private readonly System.Threading.Timer? _nextTry;
    private StreamWriter? _file;

    public Journal(string folder, bool isVerbose)
    {
        _isVerbose = isVerbose;
        _path = Path.Combine(folder, "Lanternvale.log");
        try
        {
            Directory.CreateDirectory(folder);
            Open(FileMode.Create);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"warning: this run keeps no log: {error.Message}");
            IsBesideAnother = error is IOException;
        }
        if (IsBesideAnother) _nextTry = new(_ => TakeOver(), null, BetweenTries, BetweenTries);
        Log.Written += Write;
    }

    /// <summary>Another game writes the log, most likely.</summary>
    public bool IsBesideAnother { get; }

    public static void Tell(string text, string stack, LogKind kind)
    {
        try { (kind is LogKind.Plain ? Console.Out : Console.Error).WriteLine(Line(text, stack, kind)); }
        catch (IOException) { } // it leads into a file on a full disk, and there is nobody else to tell
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _nextTry?.Dispose();
        _file?.Dispose();
    }

    private void Open(FileMode mode) => _file = new(new FileStream(_path, mode, FileAccess.Write, Alone)) { AutoFlush = true };

    /// <summary>The log is how a game that starts later knows of this one. What the other has written stays.</summary>
    private void TakeOver()
    {
        try { Open(FileMode.Append); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return; } // the other game still plays
        _nextTry!.Dispose();
    }

    private void Write(string text, string stack, LogKind kind)
    {
        try { _file?.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {Line(text, stack, kind)}"); }
        catch (IOException error) // a full disk ends the log, not the game
        {
            _file = null;
            Tell($"the log file ends here: {error.Message}", "", LogKind.Warning);
        }
        if (_isVerbose || kind != LogKind.Plain) Tell(text, stack, kind);
    }

    private static string Line(string text, string stack, LogKind kind) => $"{kind.ToString().ToLowerInvariant()}: {(stack == "" ? text : $"{text}\n{stack}")}";
}
