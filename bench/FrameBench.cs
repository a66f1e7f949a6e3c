using System.Diagnostics;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Looks;

namespace Lanternvale.Bench;

/// <summary>One frame of a crowded field behind a full main screen: its logic alone, what it allocates, and drawn in a window.</summary>
internal static class FrameBench
{
    private const int Warming = 120, Measured = 300;

    public static void Run()
    {
        Headless.Start(Content.Folder);
        new CrowdLook { Actors = 150 }.Show();
        Frames(Warming, Frame);
        Figure.Print("frame.headless", Figure.BestOf(5, () => Frames(Measured / 5, Frame)) / (Measured / 5), "ms");

        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(Measured, Frame);
        Figure.Print("frame.allocated", (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Measured, "bytes");

        using var window = new GameWindow(1280, 720) { PackagedFolder = Content.Folder };
        App.Start(window);
        new CrowdLook { Actors = 80 }.Show();
        Frames(Warming / 4, window.RunFrame);
        var start = Stopwatch.GetTimestamp();
        Frames(Measured / 2, window.RunFrame);
        Figure.Print("frame.drawn", Measured / 2 / Stopwatch.GetElapsedTime(start).TotalSeconds, "fps");
    }

    private static void Frame()
    {
        App.Step();
        App.Draw();
    }

    private static void Frames(int count, Action frame)
    {
        for (; count > 0; count--) frame();
    }
}
