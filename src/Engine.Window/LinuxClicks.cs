using System.Runtime.InteropServices;

namespace Lanternvale.Engine.Window;

/// <summary>
/// The window's library only knows how a button stands when it is asked, so it loses a click that goes down and up between two of its
/// looks: a tap on a touch pad, or any click from a remote desktop. This hears every press on its way from the display.
/// </summary>
internal static unsafe partial class LinuxClicks
{
    private const int ButtonPress = 4, LeftButton = 1;

    private static delegate* unmanaged<nint, nint, byte*, int> _translate;
    private static bool _wasPressed;

    public static void Listen()
    {
        if (glXGetCurrentDisplay() is not 0 and var display) _translate = XESetWireToEvent(display, ButtonPress, &Hear);
    }

    /// <summary>Whether the left button has gone down since the last call.</summary>
    public static bool TakePress() => Interlocked.Exchange(ref _wasPressed, false);

    /// <param name="wire">The event as the display sent it: its kind, then the button.</param>
    [UnmanagedCallersOnly]
    private static int Hear(nint display, nint translated, byte* wire)
    {
        if (wire[1] == LeftButton) _wasPressed = true;
        return _translate(display, translated, wire);
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged<nint, nint, byte*, int> XESetWireToEvent(nint display, int kind, delegate* unmanaged<nint, nint, byte*, int> translate);
}
