/*
 * Measures a box point by point: With returns a copy grown to hold one more point, starting from
 * None.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>An upright box round some points.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>
    /// Inverted, so the first point added becomes both corners.
    /// </summary>
    public static readonly Bounds None = new(new(float.MaxValue), new(float.MinValue));

    public bool IsEmpty => Max.X < Min.X;
    public Vector3 Center => IsEmpty ? Vector3.Zero : (Min + Max) / 2;
    public Vector3 Size => IsEmpty ? Vector3.Zero : Max - Min;

    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));
}
