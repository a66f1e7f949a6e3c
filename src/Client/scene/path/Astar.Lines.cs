using System.Numerics;

namespace com.world.path;

// Whether one can walk straight from one place to another.
public sealed partial class Astar
{
    private const float HalfTile = 0.31112698f, FifthOfTile = 0.12445079f;

    /// <summary>How far along the last blocked line its obstacle was: the next line often runs close by and meets the same wall.</summary>
    private float lastObstacle;

    /// <summary>Whether the line between the centres of two tiles crosses only free ones.</summary>
    public bool pathCheck(float fx1, float fy1, float fx2, float fy2)
    {
        if (grid == null) return false;
        var line = new Line(Centre(fx1, fy1), Centre(fx2, fy2));
        if (lastObstacle > 0 && lastObstacle <= line.Length && !grid.IsFree(line, lastObstacle)) return false;
        var obstacle = grid.FindObstacle(line, HalfTile);
        if (obstacle != null) lastObstacle = obstacle.Value;
        return obstacle == null;
    }

    /// <summary>The same between two places in world units.</summary>
    public bool checkCanGo(float x1, float y1, float x2, float y2) =>
        grid != null && grid.FindObstacle(new(new(x1, y1), new(x2, y2)), FifthOfTile) == null;

    private static Vector2 Centre(float x, float y) => new Vector2(x, y) * TileConstant.TILE_SIZE + new Vector2(HalfTile);
}
