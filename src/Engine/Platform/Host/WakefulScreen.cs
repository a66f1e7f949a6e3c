using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Lanternvale.Engine;

/// <summary>Keeps the machine's screen from going dark as long as the program runs: fights go on without a hand at the mouse.</summary>
internal static partial class WakefulScreen
{
    private const uint Continuous = 0x80000000, SystemRequired = 1, DisplayRequired = 2;
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(30);
    private static System.Threading.Timer? _reminder;

    public static void Keep()
    {
        if (OperatingSystem.IsWindows()) _ = SetThreadExecutionState(Continuous | SystemRequired | DisplayRequired);
        else if (OperatingSystem.IsMacOS()) Process.Start("caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]).Dispose();
        else _reminder ??= new(static _ => RestartIdleTime(), null, Pause, Pause);
    }

    /// <summary>To a Linux display it is as if the person had just moved the mouse.</summary>
    private static void RestartIdleTime()
    {
        try
        {
            var display = XOpenDisplay(0);
            if (display == 0) return;
            _ = XResetScreenSaver(display);
            _ = XCloseDisplay(display);
        }
        catch (DllNotFoundException) { _reminder?.Dispose(); } // no such display, so nothing to keep awake
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint state);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XResetScreenSaver(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
