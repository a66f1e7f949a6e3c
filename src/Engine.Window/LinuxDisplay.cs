using System.Runtime.InteropServices;

namespace Lanternvale.Engine.Window;

/// <summary>What must be known of a Linux display before a window is opened there.</summary>
internal static unsafe partial class LinuxDisplay
{
    private const int IsAccelerated = 0x8186, VendorName = 1;

    /// <summary>Whether a graphics card draws, and not the processor. The window's library does not survive a missing display: that is an error here.</summary>
    public static bool HasGraphicsCard()
    {
        var display = XOpenDisplay(0);
        if (display == 0) throw new InvalidOperationException("there is no display to open a window on; with --shot or --frames, ./play.sh brings a virtual one");
        try
        {
            // Mesa's drivers answer for graphics cards; its software drawing may not answer at all. Other vendors always have a card.
            var ask = (delegate* unmanaged<nint, int, int, int, uint*, int>)glXGetProcAddress("glXQueryRendererIntegerMESA");
            uint accelerated = 0;
            if (ask != null && ask(display, XDefaultScreen(display), 0, IsAccelerated, &accelerated) != 0) return accelerated != 0;
            return Marshal.PtrToStringUTF8(glXQueryServerString(display, XDefaultScreen(display), VendorName)) != "SGI";
        }
        finally { _ = XCloseDisplay(display); }
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XDefaultScreen(nint display);

    [LibraryImport("libGL.so.1")]
    private static partial nint glXQueryServerString(nint display, int screen, int name);

    [LibraryImport("libGL.so.1", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint glXGetProcAddress(string name);
}
