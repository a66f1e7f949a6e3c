/*
 * Times the path search on a generated map and prints the median and the bytes allocated beyond
 * the returned paths. Run draws pairs of points, skips the near ones and searches the rest,
 * discarding the results of the first half. Map and pairs come from fixed seeds, so two runs of
 * the bench search the same ways and their figures can be compared.
 */
using System.Diagnostics;
using System.Numerics;
using com.world.path;

namespace Lanternvale.Bench;

/// <summary>Long ways across a large map full of walls.</summary>
public static class PathBench
{
    private const int Side = 500, Searches = 400, FarAway = 300;

    public static void Run()
    {
        var astar = new Astar();
        astar.Init(new() { tiles = Walls(), tileRow = Side, tileCol = Side });
        var dice = new Random(2);
        var times = new List<double>();
        var beyondResult = 0L;
        // Pairs that are too near use up a turn, so fewer than 400 searches may be timed.
        for (var i = 0; i < Searches * 2; i++)
        {
            Vector2 from = new(dice.Next(Side), dice.Next(Side)), to = new(dice.Next(Side), dice.Next(Side));
            if (Vector2.Distance(from, to) < FarAway) continue;
            // The clock and the byte count are read right around the search, before the path is
            // looked at.
            var (before, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            var path = astar.FindPath(from, to, 0, pathOptimize: true);
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            var after = GC.GetAllocatedBytesForCurrentThread();
            if (path == null || i < Searches) continue; // the first half is for warming up
            // A sum over the timed searches, not an average; taking off the list and its array
            // leaves what the search itself used.
            beyondResult += after - before - SizeOf(path);
            times.Add(time);
        }
        times.Sort();
        Figure.Print("path.median", times[times.Count / 2], "ms");
        Figure.Print("path.allocated", beyondResult, "bytes");
    }

    /// <summary>The list, and the array in it.</summary>
    private static long SizeOf(List<Vector2> path) => 32 + 24 + (path.Capacity * 8);

    /// <summary>Rows of rooms: long walls with a few doors.</summary>
    private static byte[,] Walls()
    {
        var tiles = new byte[Side, Side];
        var dice = new Random(1);
        // Every 25th row and column is a wall line, where about 86 of 100 tiles become 0 and the
        // gaps are the doors. Elsewhere 6 of 100 become 0, as scattered obstacles.
        for (var y = 0; y < Side; y++)
            for (var x = 0; x < Side; x++)
                tiles[y, x] = (byte)((x % 25 == 0 || y % 25 == 0) && dice.Next(100) < 85 || dice.Next(100) < 6 ? 0 : 1);
        return tiles;
    }
}
