using System.Diagnostics;
using System.Globalization;

namespace Lanternvale.Bench;

/// <summary>One measured figure, printed as "name value unit".</summary>
public static class Figure
{
    public static void Print(string name, double value, string unit = "") =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {value:0.###} {unit}").TrimEnd());

    /// <summary>The quickest of several runs, in milliseconds: what the code costs without its neighbours on the machine.</summary>
    public static double BestOf(int runs, Action action)
    {
        var best = double.MaxValue;
        for (var i = 0; i < runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
