using Grid = com.world.path.Grid;

namespace com.world.bases;

/// <summary>
/// The ground of a map that people walk on. Pockets between trees and rocks, where no way leads, are closed. So is what lies behind treetops and
/// roofs, where nobody would be seen. And since the picture ends with the screen, the ground ends before the task list and the buttons that lie
/// over its sides, but for the places that the map marks there.
/// </summary>
public static class OpenGround
{
    /// <summary>World units. The list is 2.2 wide, and a tile reaches 0.4 to either side.</summary>
    private const float Side = 2.9f, AroundMarks = 1;

    /// <summary>So far out beyond a mark the ground goes on: a step more, and the arrow that folds the list would lie over the hero's face.</summary>
    private const float BeyondMarks = 0.5f;

    private static readonly float Diagonal = MathF.Sqrt(0.5f);

    /// <summary>The tiles with all else closed; of a map without marks, the tiles themselves.</summary>
    public static byte[,] Of(MapDataVo map, byte[,] tiles)
    {
        List<(int X, int Y)> marks = [.. map.elements.Select(static mark => (mark.tx, mark.ty)), .. map.transfers.Select(static gate => (gate.tx, gate.ty))];
        if (marks.Count == 0) return tiles;
        var whole = Ground(tiles, marks);
        var seen = Ground(InSight(map, tiles, marks), marks);
        return seen.Parts > whole.Parts ? whole.Tiles : seen.Tiles; // a way that the map needs stays
    }

    /// <summary>How far a tile lies from the left side of the map's picture, in world units.</summary>
    public static float FromLeft(MapDataVo map, int x, int y) => (TileConstant.ToWorld(x) + TileConstant.ToWorld(y)) * Diagonal - (map.offsetX - map.width / 2) / 100f;

    private static float FromMiddle(MapDataVo map, int x, int y) => MathF.Abs(FromLeft(map, x, y) - map.width / 200f);

    private static bool IsBeyond(MapDataVo map, (int X, int Y) mark, int x, int y) => FromMiddle(map, x, y) > FromMiddle(map, mark.X, mark.Y) + BeyondMarks;

    private static byte[,] InSight(MapDataVo map, byte[,] tiles, List<(int X, int Y)> marks)
    {
        var seen = (byte[,])tiles.Clone();
        for (var y = 0; y < tiles.GetLength(0); y++)
            for (var x = 0; x < tiles.GetLength(1); x++)
            {
                var isHidden = (tiles[y, x] & TileConstant.alpha) != 0 && !marks.Contains((x, y));
                if (isHidden || IsAtSide(map, x, y) && !marks.Exists(mark => IsNear(mark, x, y) && !IsBeyond(map, mark, x, y))) seen[y, x] = TileConstant.BLOCK_TYPE;
            }
        return seen;
    }

    private static bool IsAtSide(MapDataVo map, int x, int y)
    {
        var width = map.width / 100f;
        return width > 2 * Side && FromLeft(map, x, y) is var along && (along < Side || along > width - Side);
    }

    private static bool IsNear((int X, int Y) mark, int x, int y) =>
        MathF.Sqrt((mark.X - x) * (mark.X - x) + (mark.Y - y) * (mark.Y - y)) * TileConstant.TILE_SIZE <= AroundMarks;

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
