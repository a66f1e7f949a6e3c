/*
 * Reports the marks of each map that are cut off from the rest. Each map text without a picture
 * becomes a plan and a grid of tiles; the marks are turned into tile positions, a flood from one
 * of them collects what can be reached, and the marks outside it become problems at their own line
 * of the map.
 */
using com.world.bases;
using Lanternvale.ContentBuilder.Maps;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Every mark of a map can be walked to from every other.</summary>
internal static class Walks
{
    public static IEnumerable<Problem> Check(Sources content) => content.Files("maps", "*.map").AsParallel().AsOrdered()
        .Select(file => MapText.Read(content.ReadText(file), file)).Where(static text => text.Picture == null).SelectMany(Check);

    private static IEnumerable<Problem> Check(MapText text)
    {
        var plan = new MapPlan(text);
        var tiles = TileMaker.Make(plan, text.IsSafe);
        var marks = plan.Marks
            .ConvertAll(mark => (mark.Words, mark.Sign, Tile: plan.Layout.ToWorld(mark.At) is var at ? (TileConstant.ToTile(at.X), TileConstant.ToTile(at.Y)) : default));
        if (marks.Count == 0) return [];
        var reached = Flood(tiles, marks[0].Tile);
        // With 5 marks and the first walled in, 1 * 2 <= 5 holds and the flood starts again from
        // the last mark, so that one lost mark is reported and not the other four. At exactly half
        // the last mark's side wins too.
        if (marks.Count(mark => reached.Contains(mark.Tile)) * 2 <= marks.Count) reached = Flood(tiles, marks[^1].Tile); // the first may be the one that is cut off
        return marks.Where(mark => !reached.Contains(mark.Tile))
            .Select(static mark => new Problem(mark.Words.File, mark.Words.Number, $"nobody can walk to '{mark.Sign}' at tile {mark.Tile}"));
    }

    /// <summary>All tiles of the open ground around one, and those at its edge.</summary>
    private static HashSet<(int X, int Y)> Flood(byte[,] tiles, (int X, int Y) start)
    {
        HashSet<(int X, int Y)> reached = [start];
        var open = new Queue<(int X, int Y)>(reached);
        // A tile is added to the result before its road bits are looked at, but spreads further
        // only if it has some. So a mark on a blocked tile beside open ground counts as reached,
        // while nothing is reached through it. The cast to uint turns -1 into a huge number, so
        // one comparison checks both bounds. The grid is indexed by row first.
        while (open.TryDequeue(out var from))
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(from.X + 1, from.Y), (from.X - 1, from.Y), (from.X, from.Y + 1), (from.X, from.Y - 1)])
                if ((uint)y < tiles.GetLength(0) && (uint)x < tiles.GetLength(1) && reached.Add((x, y))
                    && (tiles[y, x] & TileConstant.ROAD_TYPE) != 0) open.Enqueue((x, y));
        return reached;
    }
}
