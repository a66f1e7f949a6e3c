using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>What <see cref="LinuxClicks"/> does there: this hears every press on its way to the window.</summary>
internal static unsafe partial class WindowsClicks
{
    private const int Procedure = -4;
    private const uint LeftButtonDown = 0x201;

    private static nint _window;
    private static bool _wasPressed;

    public static void Listen() => _window = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), Procedure, &Hear);

    /// <summary>Whether the left button has gone down since the last call.</summary>
    public static bool TakePress() => Interlocked.Exchange(ref _wasPressed, false);

    [UnmanagedCallersOnly]
    private static nint Hear(nint window, uint message, nint word, nint more)
    {
        if (message == LeftButtonDown) _wasPressed = true;
        return CallWindowProcW(_window, window, message, word, more);
    }

    [LibraryImport("user32")]
    private static partial nint SetWindowLongPtrW(nint window, int index, delegate* unmanaged<nint, uint, nint, nint, nint> procedure);

    [LibraryImport("user32")]
    private static partial nint CallWindowProcW(nint procedure, nint window, uint message, nint word, nint more);
}
