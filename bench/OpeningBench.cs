using System.Diagnostics;
using com.game.manager;
using Lanternvale.Engine;
using Lanternvale.Roads;

namespace Lanternvale.Bench;

/// <summary>The longest frame while each panel opens, for the first time and again. With DETAILS set, the slowest panels are named.</summary>
internal sealed class OpeningBench : EveryPanel
{
    private readonly Stopwatch _frame = new();
    private double _longest;

    public static void Run() => Run<OpeningBench>();

    public override void Play()
    {
        Begin(isVeteran: true);
        Background.Immediate = false;
        Trip.Frame = Frame;
        var (first, again) = (new List<(double Time, string Name)>(), new List<(double Time, string Name)>());
        foreach (var door in Doors)
        {
            Measure(door, first);
            Measure(door, again);
        }
        first.Sort();
        again.Sort();
        Figure.Print("panels.count", first.Count);
        Figure.Print("panels.first.worst", first[^1].Time, "ms");
        Figure.Print("panels.again.median", again[again.Count / 2].Time, "ms");
        Figure.Print("panels.again.worst", again[^1].Time, "ms");
        if (Environment.GetEnvironmentVariable("DETAILS") == null) return;
        foreach (var times in new[] { first, again }) Console.WriteLine(string.Join(", ", times.TakeLast(20).Reverse().Select(static one => $"{one.Name} {one.Time:0}")));
    }

    /// <summary>The call that opens belongs to the first frame, as it does after a click.</summary>
    private void Measure(Door door, List<(double, string)> times)
    {
        _longest = 0;
        _frame.Restart();
        if (TryOpen(door)) times.Add((_longest, door.Name));
        Leave(door);
    }

    private void Frame()
    {
        _frame.Start();
        App.Step();
        App.Draw();
        _longest = Math.Max(_longest, _frame.Elapsed.TotalMilliseconds);
        _frame.Reset();
        if (AssetManager.Instance.IsLoading) Thread.Sleep(TimeSpan.FromSeconds(0.5 / Clock.FramesPerSecond)); // a real frame leaves the loader that time
    }
}
