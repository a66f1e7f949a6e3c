/*
 * Sweeps a ring of corners along a path to make a limb. Stations first turns the path into ring
 * positions with their distance from the start, splitting bends in two when soft is above 0. Make
 * then visits them in order, handing the side direction from ring to ring through Across and
 * taking the thickness from WidthAt. The path must have a length above 0, since shade and width
 * depend on the share of it covered.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>A round limb along a path, with a rounded end on either side.</summary>
public static class Tube
{
    /// <param name="path">The points, in the part's space.</param>
    /// <param name="soft">Rings stand this share of a stretch before and behind each bend.</param>
    public static Solid Make(Part part, Vector3[] path, float soft)
    {
        var solid = new Solid();
        var sides = part.Sides > 0 ? part.Sides : 6;
        var widths = part.Widths.Length > 0 ? part.Widths : [0.1f];
        var stations = Stations(path, soft);
        var total = stations[^1].Along;
        var side = Vector3.UnitX;
        int[]? last = null;
        for (var i = 0; i < stations.Count; i++)
        {
            var (at, along) = stations[i];
            // The direction runs from the station before to the one after, so a ring at a bend
            // stands between both stretches; the ends use their only neighbour.
            var way = Vector3.Normalize((i + 1 < stations.Count ? stations[i + 1].At : at) - (i > 0 ? stations[i - 1].At : at));
            side = Across(side, way);
            var up = Vector3.Cross(way, side);
            var (share, radius) = (along / total, WidthAt(widths, along / total) / 2);
            // AddRing runs this query at once, so it sees this station's side before the next
            // round changes it.
            var ring = solid.AddRing(Enumerable.Range(0, sides).Select(k =>
            {
                var (sin, cos) = MathF.SinCos((k + 0.5f) * MathF.Tau / sides);
                return at + (side * cos + up * sin) * radius;
            }), share);
            // The end point stands 0.6 radius beyond the ring, which gives a blunt dome; open
            // parts have none.
            if (last != null) solid.Bridge(last, ring);
            else if (!part.Open) solid.Close(ring, solid.Add(at - way * radius * 0.6f, share), before: true);
            if (i == stations.Count - 1 && !part.Open) solid.Close(ring, solid.Add(at + way * radius * 0.6f, share), before: false);
            last = ring;
        }
        return solid;
    }

    private static List<(Vector3 At, float Along)> Stations(Vector3[] path, float soft)
    {
        var found = new List<(Vector3, float)> { (path[0], 0) };
        var along = 0f;
        for (var i = 1; i < path.Length; i++)
        {
            var length = Vector3.Distance(path[i - 1], path[i]);
            if (i == path.Length - 1) { found.Add((path[i], along + length)); break; }
            if (soft <= 0) found.Add((path[i], along + length));
            else
            {
                var after = Vector3.Distance(path[i], path[i + 1]);
                // Measured on the shorter stretch, so up to a soft of 0.5 neighbouring bends do
                // not cross. Stretches of 2 and 1 with soft 0.25 give a reach of 0.25 and rings at
                // 1.75 and 2.25.
                var reach = Math.Min(length, after) * soft;
                found.Add((Vector3.Lerp(path[i], path[i - 1], reach / length), along + length - reach));
                found.Add((Vector3.Lerp(path[i], path[i + 1], reach / after), along + length + reach));
            }
            along += length;
        }
        return found;
    }

    /// <summary>Carries the last ring's side over to the next one, so that the tube does not twist.</summary>
    private static Vector3 Across(Vector3 side, Vector3 way)
    {
        // Removes the part of side that runs along the way. If almost nothing is left, as on a
        // path along x at the start, a new side is made from an axis that is not close to the way.
        side -= way * Vector3.Dot(side, way);
        if (side.LengthSquared() < 1e-4f) side = MathF.Abs(way.Z) < 0.9f ? Vector3.Cross(way, Vector3.UnitZ) : Vector3.Cross(way, Vector3.UnitY);
        return Vector3.Normalize(side);
    }

    /// <summary>The widths stand at even distances along the path.</summary>
    private static float WidthAt(float[] widths, float share)
    {
        // Widths 0.2, 0.4, 0.1 at share 0.75 give place 1.5 and so 0.25. At share 1 both indices
        // stop at the last width.
        var place = share * (widths.Length - 1);
        var before = Math.Min((int)place, widths.Length - 1);
        var after = Math.Min(before + 1, widths.Length - 1);
        return widths[before] + (widths[after] - widths[before]) * (place - before);
    }
}
