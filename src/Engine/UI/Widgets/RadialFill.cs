using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// A rectangle uncovered by a turning hand: a full turn about the middle from the top, a half turn about the middle of the lower
/// edge from the left, or a quarter about the lower left corner from the top. Clockwise, or inverted.
/// </summary>
internal static class RadialFill
{
    private static readonly Vector2[] Corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];

    public static void Add(GeometryBuilder geometry, Vector4 area, Vector4 uv, uint color, FillStyle style, float amount, bool inverted)
    {
        var (hub, start, whole) = style switch
        {
            FillStyle.Radial90 => (Vector2.Zero, 90f, 90f),
            FillStyle.Radial180 => (new Vector2(0.5f, 0), 180f, 180f),
            _ => (new Vector2(0.5f, 0.5f), 90f, 360f),
        };
        var sweep = whole * amount;
        if (sweep <= 0) return;
        if (inverted && style != FillStyle.Radial360) start -= whole - sweep;
        if (inverted && style == FillStyle.Radial360) start += sweep;

        // the turning hand passes the corners one after another; between them it runs along a straight edge
        var last = Edge(hub, start);
        var turned = 0f;
        while (turned < sweep)
        {
            var (next, at) = (sweep, Edge(hub, start - sweep));
            foreach (var corner in Corners)
            {
                if (corner == hub) continue;
                var angle = Angles.Wrap(start - MathF.Atan2(corner.Y - hub.Y, corner.X - hub.X) / Angles.ToRadians);
                if (angle > turned + 0.01f && angle < next)
                {
                    next = angle;
                    at = corner;
                }
            }
            geometry.Triangle(Corner(hub), Corner(last), Corner(at));
            turned = next;
            last = at;
        }

        Vertex Corner(Vector2 f) => new(
            new(area.X + (area.Z - area.X) * f.X, area.Y + (area.W - area.Y) * f.Y, 0), new(uv.X + (uv.Z - uv.X) * f.X, uv.Y + (uv.W - uv.Y) * f.Y), color);
    }

    /// <summary>Where a hand from the hub at an angle meets the edge of the unit square.</summary>
    private static Vector2 Edge(Vector2 hub, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Angles.ToRadians);
        var reachX = Math.Abs(cos) < 1e-5f ? float.MaxValue : ((cos > 0 ? 1 : 0) - hub.X) / cos;
        var reachY = Math.Abs(sin) < 1e-5f ? float.MaxValue : ((sin > 0 ? 1 : 0) - hub.Y) / sin;
        var reach = Math.Min(reachX, reachY);
        return Vector2.Clamp(hub + new Vector2(cos, sin) * reach, Vector2.Zero, Vector2.One);
    }
}
