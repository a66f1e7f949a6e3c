using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>
/// Where a map's cells lie. They are drawn as the screen shows them: columns to the right, the first row farthest away. In the world
/// the right of the screen is yaw 45 and its top yaw -45, so the cells stand on a corner there, within positive coordinates.
/// </summary>
public sealed record Layout(int Columns, int Rows)
{
    private static readonly float Diagonal = MathF.Sqrt(0.5f);

    /// <summary>The camera's right and up, in the world.</summary>
    public static readonly Vector3 Right = new(Diagonal, 0, Diagonal), Up = new(-Diagonal * Eye.Sin, Eye.Cos, Diagonal * Eye.Sin);

    /// <summary>The sides of the square of the world that holds the map.</summary>
    public float Side => Diagonal * (Columns + Rows);

    public Vector2 Center => new(Columns / 2f, Rows / 2f);

    /// <summary>The picture covers just the ground, in world units.</summary>
    public Vector2 Picture => new(Columns, Rows * Eye.Sin);

    public Vector2 CellAt(int column, int row) => new(column + 0.5f, Rows - row - 0.5f);

    /// <summary>From the map's own space, x to the right and y away, to the world's x and z.</summary>
    public Vector2 ToWorld(Vector2 at) => new Vector2(Rows + at.X - at.Y, at.X + at.Y) * Diagonal;

    public Vector2 FromWorld(Vector2 world)
    {
        var (x, z) = (world.X / Diagonal - Rows, world.Y / Diagonal);
        return new((x + z) / 2, (z - x) / 2);
    }
}
