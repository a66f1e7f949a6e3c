/*
 * Turns a profile of radius and height points into a closed or open Solid. Ball computes its
 * profile from a half circle, Lathe takes the part's outline, and both hand it to Turned. Turned
 * walks the profile once, bridging each ring to the last one and closing rings with points where
 * the radius vanishes or the profile ends.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>Shapes turned about the y axis.</summary>
public static class Round
{
    /// <summary>A ball of diameter 1, or the slice of it between two heights.</summary>
    public static Solid Ball(Part part)
    {
        var (sides, rings) = (part.Sides > 0 ? part.Sides : 10, part.Rings > 0 ? part.Rings : 6);
        // Heights 0, 0.5 and 1 become the angles π, π/2 and 0, so the profile runs from the low
        // cut up to the high one.
        var from = MathF.Acos(Math.Clamp(part.Cut.Low * 2 - 1, -1, 1));
        var to = MathF.Acos(Math.Clamp(part.Cut.High * 2 - 1, -1, 1));
        var profile = new Vector2[rings + 1];
        for (var i = 0; i <= rings; i++)
        {
            var angle = from + (to - from) * i / rings;
            profile[i] = new(MathF.Sin(angle) / 2, MathF.Cos(angle) / 2);
        }
        return Turned(profile, sides, part.Open);
    }

    /// <summary>Radius and height, from one end to the other.</summary>
    public static Solid Lathe(Part part) => Turned(part.Outline, part.Sides > 0 ? part.Sides : 10, part.Open);

    private static Solid Turned(Vector2[] profile, int sides, bool open)
    {
        var solid = new Solid();
        var (low, high) = (profile.Min(p => p.Y), profile.Max(p => p.Y));
        int[]? last = null;
        for (var i = 0; i < profile.Length; i++)
        {
            var (radius, height) = (profile[i].X, profile[i].Y);
            // 0 at the highest point and 1 at the lowest; a flat profile has no height to divide
            // by and gets 0.
            var shade = high > low ? (high - height) / (high - low) : 0;
            var isTip = radius < 1e-4f;
            // A tip closes the ring before it even when the part is open. Clearing last makes the
            // next ring start afresh.
            if (isTip && last != null) solid.Close(last, solid.Add(new(0, height, 0), shade), before: false);
            if (isTip) { last = null; continue; }

            var ring = solid.AddRing(Circle(radius, height, sides), shade);
            // Without a last ring, either the point before was a tip, whose height is used here,
            // or this is the first point, which gets a flat cap unless open.
            if (last != null) solid.Bridge(last, ring);
            else if (i > 0 || !open) solid.Close(ring, solid.Add(new(0, profile[Math.Max(0, i - 1)].Y, 0), shade), before: true);
            last = ring;
        }
        if (last != null && !open) solid.Close(last, solid.Add(new(0, profile[^1].Y, 0), solid.Corners[last[0]].Shade), before: false);
        return solid;
    }

    private static IEnumerable<Vector3> Circle(float radius, float height, int sides) =>
        Enumerable.Range(0, sides).Select(i =>
        {
            // half a step off, so that a face and not an edge looks ahead
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
            return new Vector3(sin * radius, height, cos * radius);
        });
}
