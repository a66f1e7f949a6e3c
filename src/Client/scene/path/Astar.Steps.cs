using System.Numerics;

namespace com.world.path;

// The one rule for every step that keys, stick, pushes and rolls ask for. Places are world units.
public sealed partial class Astar
{
    /// <summary>
    /// Where a step ends: on open ground only, and along what stands in its way. Whoever stands on closed ground all the same walks out to the
    /// nearest open tile.
    /// </summary>
    public Vector2 Step(Vector2 from, Vector2 to)
    {
        if (grid == null || Reach(from, to) == to && IsOpen(grid, from)) return to;
        var (parts, place) = (Parts(from, to), from);
        for (var part = 0; part < parts; part++) place = Slide(grid, place, (to - from) / parts);
        return place;
    }

    /// <summary>How far one gets straight ahead.</summary>
    public Vector2 Reach(Vector2 from, Vector2 to)
    {
        if (grid == null) return to;
        var (parts, place) = (Parts(from, to), from);
        for (var part = 1; part <= parts; part++)
        {
            var next = part == parts ? to : Vector2.Lerp(from, to, (float)part / parts);
            if (!IsPassable(grid, place, next)) break;
            place = next;
        }
        return place;
    }

    /// <summary>One can step from a tile to one beside it.</summary>
    public bool IsStep(int x, int y, int toX, int toY) => grid?.IsStep(x, y, toX, toY) == true;

    /// <summary>The middle of the nearest open tile; nothing where the whole map is closed.</summary>
    public Vector2? NearestOpen(Vector2 place)
    {
        if (grid == null) return null;
        var (x, y) = TileOf(place);
        Vector2? nearest = null;
        var least = float.MaxValue;
        // Beyond the first ring that has one, another may be nearer only as long as the ring itself is.
        for (var ring = 0; ring < Math.Max(grid.tileCol, grid.tileRow) && (ring - 1) * TileConstant.TILE_SIZE < least; ring++)
            for (var i = x - ring; i <= x + ring; i++)
                for (var j = y - ring; j <= y + ring; j += ring == 0 || Math.Abs(i - x) == ring ? 1 : 2 * ring)
                    if (grid.IsFree(i, j) && Centre(i, j) is var middle && Vector2.Distance(place, middle) is var far && far < least)
                    {
                        nearest = middle;
                        least = far;
                    }
        return nearest;
    }

    /// <summary>No part is longer than a fifth of a tile, so that none jumps over a corner.</summary>
    private static int Parts(Vector2 from, Vector2 to) => (int)MathF.Ceiling(Vector2.Distance(from, to) / FifthOfTile);

    private Vector2 Slide(Grid grid, Vector2 place, Vector2 step)
    {
        if (!IsOpen(grid, place)) return NearestOpen(place) is { } open ? place.Towards(open, step.Length()) : place + step;
        if (IsPassable(grid, place, place + step)) return place + step;
        Vector2 alongX = place + step with { Y = 0 }, alongZ = place + step with { X = 0 };
        var (first, second) = Math.Abs(step.X) > Math.Abs(step.Y) ? (alongX, alongZ) : (alongZ, alongX);
        return IsPassable(grid, place, first) ? first : IsPassable(grid, place, second) ? second : place;
    }

    private static bool IsPassable(Grid grid, Vector2 from, Vector2 to)
    {
        var (start, end) = (TileOf(from), TileOf(to));
        return start == end || grid.IsStep(start.X, start.Y, end.X, end.Y);
    }

    private static bool IsOpen(Grid grid, Vector2 place) => TileOf(place) is var (x, y) && grid.IsFree(x, y);

    private static (int X, int Y) TileOf(Vector2 place) => (TileConstant.ToTile(place.X), TileConstant.ToTile(place.Y));
}
