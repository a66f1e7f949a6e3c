/*
 * Turns a matrix that leads to clip space into six planes facing inwards, then tests balls against
 * them to tell what is out of view.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>The six walls of what a camera sees.</summary>
internal readonly struct Sight
{
    private readonly Plane _left, _right, _bottom, _top, _near, _far;

    public Sight(in Matrix4x4 m)
    {
        // Points are multiplied as rows, so each column yields one clip coordinate.
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42),
            z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        _left = Wall(w + x);
        _right = Wall(w - x);
        _bottom = Wall(w + y);
        _top = Wall(w - y);
        // Depth begins at 0 rather than -w, so z alone makes this wall.
        _near = Wall(z);
        _far = Wall(w - z);
    }

    public bool Reaches(Vector3 center, float radius) =>
        Plane.DotCoordinate(_left, center) > -radius && Plane.DotCoordinate(_right, center) > -radius
        && Plane.DotCoordinate(_bottom, center) > -radius && Plane.DotCoordinate(_top, center) > -radius
        && Plane.DotCoordinate(_near, center) > -radius && Plane.DotCoordinate(_far, center) > -radius;

    /// <summary>
    /// Normals of length 1 make the dot product a distance that can be compared with a radius.
    /// </summary>
    private static Plane Wall(Vector4 wall) => Plane.Normalize(new(wall));
}
