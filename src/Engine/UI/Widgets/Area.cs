/*
 * Treats a Vector4 as a rectangle for laying out and cropping widgets; it neither sorts nor clamps
 * the sides, so callers keep them in order.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Rectangles as (left, bottom, right, top), y upwards.</summary>
public static class Area
{
    extension(Vector4 area)
    {
        public Vector2 AreaSize => new(area.Z - area.X, area.W - area.Y);

        public Vector2 AreaCenter => new((area.X + area.Z) / 2, (area.Y + area.W) / 2);

        public bool Holds(Vector2 point) => point.X >= area.X && point.X <= area.Z && point.Y >= area.Y && point.Y <= area.W;

        /// <summary>The part given in fractions of the rectangle.</summary>
        public Vector4 Part(Vector4 fractions)
        {
            var size = area.AreaSize;
            return new(area.X + size.X * fractions.X, area.Y + size.Y * fractions.Y, area.X + size.X * fractions.Z, area.Y + size.Y * fractions.W);
        }
    }

    /// <summary>
    /// Rectangles that do not meet give a negative size in at least one direction, so test AreaSize
    /// before drawing, as SpriteArt.Cropped does.
    /// </summary>
    public static Vector4 Overlap(in Vector4 a, in Vector4 b) =>
        new(Math.Max(a.X, b.X), Math.Max(a.Y, b.Y), Math.Min(a.Z, b.Z), Math.Min(a.W, b.W));
}
