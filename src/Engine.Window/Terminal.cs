using System.Runtime.InteropServices;
using System.Text;

namespace Lanternvale.Engine.Window;

/// <summary>Where the program speaks to whoever started it. A game for Windows has none of its own, but may use that of its starter.</summary>
public static partial class Terminal
{
    private const int Starter = -1;
    private const uint ErrorSign = 0x10;

    public static void Join()
    {
        if (!OperatingSystem.IsWindows()) return;
        _ = AttachConsole(Starter);
        Console.OutputEncoding = Encoding.UTF8;
    }

    /// <summary>Says why there is no game; in a box where nobody would hear it otherwise.</summary>
    public static void Complain(string problem)
    {
        Console.Error.WriteLine($"error: {problem}");
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null) _ = MessageBoxW(0, problem, "Lanternvale", ErrorSign);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
