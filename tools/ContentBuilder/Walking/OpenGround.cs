using System.Numerics;
using com.world.bases;
using Grid = com.world.path.Grid;

namespace Lanternvale.ContentBuilder.Walking;

/// <summary>A tile from which one leaves a map, and which way its road leads there, as a step from tile to tile: all roads run aslant over them.</summary>
public readonly record struct WayOut(int X, int Y, int StepX, int StepY);

/// <summary>
/// The ground of a map that people walk on. It narrows towards each way out, so that whoever follows the road there walks into it. Pockets between
/// trees and rocks, where no way leads, are closed. So is what lies deep behind treetops and roofs: below their rims one is seen faintly, farther in
/// not at all. And since the picture ends with the screen, the ground ends before the task list and the buttons that lie over its sides, but for the
/// places that the map marks there.
/// </summary>
public static class OpenGround
{
    /// <summary>World units. The list is 2.2 wide, and a tile reaches 0.4 to either side.</summary>
    private const float Side = 2.9f, AroundMarks = 1;

    /// <summary>So far out beyond a mark the ground goes on: a step more, and the arrow that folds the list would lie over the hero's face.</summary>
    private const float BeyondMarks = 0.5f;

    /// <summary>World units from a way out to where the road is as wide as ever.</summary>
    private const float Narrows = 2.6f;

    /// <summary>The tiles with all else closed; of a map without marks, the tiles themselves.</summary>
    public static byte[,] Of(MapDataVo map, byte[,] tiles, params IReadOnlyCollection<WayOut> ways)
    {
        List<(int X, int Y)> marks = [.. map.elements.Select(static mark => (mark.tx, mark.ty)), .. map.transfers.Select(static gate => (gate.tx, gate.ty))];
        if (marks.Count == 0) return tiles;
        var narrowed = Narrow(tiles, ways);
        var whole = Ground(narrowed, marks);
        var seen = Ground(InSight(map, narrowed, marks), marks);
        return seen.Parts > whole.Parts ? whole.Tiles : WithRims(map, narrowed, seen.Tiles); // a way that the map needs stays
    }

    /// <summary>What lies beside a way out and beyond it is closed, aslant along the tiles: there one slides on.</summary>
    private static byte[,] Narrow(byte[,] tiles, IReadOnlyCollection<WayOut> ways)
    {
        var narrowed = (byte[,])tiles.Clone();
        for (var y = 0; y < tiles.GetLength(0); y++)
            for (var x = 0; x < tiles.GetLength(1); x++)
                if (ways.Any(way => IsBeside(way, x, y))) narrowed[y, x] = TileConstant.BLOCK_TYPE;
        return narrowed;
    }

    private static bool IsBeside(WayOut way, int x, int y) => ((x - way.X) * way.StepX > 0 || (y - way.Y) * way.StepY > 0) && Apart((way.X, way.Y), x, y) <= Narrows;

    private static float FromMiddle(MapDataVo map, int x, int y) => MathF.Abs(map.FromLeft(x, y) - map.width / 200f);

    private static bool IsBeyond(MapDataVo map, (int X, int Y) mark, int x, int y) => FromMiddle(map, x, y) > FromMiddle(map, mark.X, mark.Y) + BeyondMarks;

    private static byte[,] InSight(MapDataVo map, byte[,] tiles, List<(int X, int Y)> marks)
    {
        var seen = (byte[,])tiles.Clone();
        for (var y = 0; y < tiles.GetLength(0); y++)
            for (var x = 0; x < tiles.GetLength(1); x++)
            {
                var isHidden = (tiles[y, x] & TileConstant.alpha) != 0 && !marks.Contains((x, y));
                var isAside = IsAtSide(map, x, y) && !marks.Exists(mark => Apart(mark, x, y) <= AroundMarks && !IsBeyond(map, mark, x, y));
                if (isHidden || isAside) seen[y, x] = TileConstant.BLOCK_TYPE;
            }
        return seen;
    }

    /// <summary>Adds the ground below treetops and roofs that lies right beside what is in full sight.</summary>
    private static byte[,] WithRims(MapDataVo map, byte[,] tiles, byte[,] seen)
    {
        var open = (byte[,])seen.Clone();
        for (var y = 1; y < tiles.GetLength(0) - 1; y++)
            for (var x = 1; x < tiles.GetLength(1) - 1; x++)
            {
                var isHidden = (tiles[y, x] & TileConstant.alpha) != 0 && seen[y, x] == TileConstant.BLOCK_TYPE;
                if (isHidden && !IsAtSide(map, x, y) && IsBesideSeen(x, y)) open[y, x] = tiles[y, x];
            }
        return open;

        bool IsBesideSeen(int x, int y) => IsSeen(x - 1, y) || IsSeen(x + 1, y) || IsSeen(x, y - 1) || IsSeen(x, y + 1);
        bool IsSeen(int x, int y) => (seen[y, x] & (TileConstant.ROAD_TYPE | TileConstant.alpha)) == TileConstant.ROAD_TYPE;
    }

    private static bool IsAtSide(MapDataVo map, int x, int y)
    {
        var width = map.width / 100f;
        return width > 2 * Side && map.FromLeft(x, y) is var along && (along < Side || along > width - Side);
    }

    private static float Apart((int X, int Y) mark, int x, int y) => Vector2.Distance(new(mark.X, mark.Y), new(x, y)) * TileConstant.TILE_SIZE;

    /// <summary>What can be reached from the marks, and of how many parts without a way between them it consists.</summary>
    private static (byte[,] Tiles, int Parts) Ground(byte[,] tiles, List<(int X, int Y)> marks)
    {
        var grid = new Grid(new() { tiles = tiles, tileRow = tiles.GetLength(0), tileCol = tiles.GetLength(1) });
        var reached = new byte[grid.tileRow, grid.tileCol];
        var parts = 0;
        var open = new Queue<(int X, int Y)>();
        foreach (var (x, y) in marks)
        {
            if (!Reach(x, y)) continue;
            parts++;
            while (open.TryDequeue(out var from))
                for (var i = -1; i <= 1; i++)
                    for (var j = -1; j <= 1; j++)
                        if (grid.IsStep(from.X, from.Y, from.X + i, from.Y + j)) Reach(from.X + i, from.Y + j);
        }
        return (reached, parts);

        bool Reach(int x, int y)
        {
            if (!grid.IsFree(x, y) || reached[y, x] != 0) return false;
            reached[y, x] = tiles[y, x];
            open.Enqueue((x, y));
            return true;
        }
    }
}
