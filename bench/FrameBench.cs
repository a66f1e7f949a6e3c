using System.Diagnostics;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Looks;
using Lanternvale.Roads;

namespace Lanternvale.Bench;

/// <summary>
/// One frame of the game itself: a veteran in town, in a crowd, behind the main screen with every button on. Its logic alone, what it
/// allocates, and drawn in a window. The practice server steps between the frames and is not measured.
/// </summary>
internal sealed class FrameBench : Road
{
    private const int Warming = 120, Measured = 300, Runs = 5;

    public static void Run()
    {
        Play(null, static bench => bench.MeasureLogic());
        using var window = new GameWindow(1280, 720);
        Play(new(window.Graphics, window.SaveShot), bench => bench.MeasureDrawn(window));
    }

    private static void Play(Window? window, Action<FrameBench> measure)
    {
        using var theatre = new Theatre(Content.Folder, window);
        var outcome = theatre.Play(new("frame", static () => new FrameBench(), road => measure((FrameBench)road)));
        if (!outcome.Passed) throw new InvalidOperationException($"{outcome}");
    }

    private void MeasureLogic()
    {
        Enter(crowd: 150);
        for (var i = 0; i < Warming; i++) // at a player's pace, which leaves the runtime time to optimise
        {
            Frames(1, App.Draw);
            Thread.Sleep(16);
        }
        var runs = Enumerable.Range(0, Runs).Select(_ => Frames(Measured / Runs, App.Draw)).ToList();
        Figure.Print("frame.headless", runs.Min(static run => run.Seconds) * 1000, "ms");
        Figure.Print("frame.allocated", runs.Min(static run => run.Bytes), "bytes"); // in the others somebody may have come into sight
    }

    private void MeasureDrawn(GameWindow window)
    {
        Enter(crowd: 80);
        Frames(Warming / 4, window.ShowFrame);
        Figure.Print("frame.drawn", 1 / Frames(Measured / 2, window.ShowFrame).Seconds, "fps");
    }

    private void Enter(int crowd)
    {
        AsVeteran();
        MainScreenRoads.TurnAllButtonsOn();
        CrowdLook.Gather(crowd, Here);
    }

    /// <summary>What one of so many frames takes, on average.</summary>
    private (double Seconds, double Bytes) Frames(int count, Action draw)
    {
        var (seconds, bytes) = (0.0, 0.0);
        for (var i = 0; i < count; i++)
        {
            var (start, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            App.Step();
            draw();
            bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
            seconds += Stopwatch.GetElapsedTime(start).TotalSeconds;
            Server.World.Step();
        }
        return (seconds / count, bytes / count);
    }
}
