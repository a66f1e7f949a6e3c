/*
 * Turns a flat outline into a Solid with a front, a back and a rim. Make first brings the outline
 * into counter-clockwise order, on which both the winding of the faces and the ear test depend.
 * Plain or Beveled then adds the rings, bridges them from back to front and fills front and back
 * with the same triangles, reversed for the back. An outline needs at least three points.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Models.Shapes;

/// <summary>An outline in the x–y plane with some thickness: wings, blades, ears. A bevel thins it out towards its edge.</summary>
public static class Slab
{
    public static Solid Make(Part part)
    {
        var solid = new Solid();
        var outline = part.Outline;
        // A negative area means clockwise. The points are copied before they are reversed, so the
        // part's own outline keeps its order.
        if (Area(outline) < 0) Array.Reverse(outline = [.. outline]);
        var (low, high) = (outline.Min(p => p.Y), outline.Max(p => p.Y));
        if (part.Bevel > 0) Beveled();
        else Plain();
        return solid;

        void Plain()
        {
            int[] front = Ring(outline, part.Thick / 2), back = Ring(outline, -part.Thick / 2);
            solid.Bridge(back, front);
            foreach (var (a, b, c) in Triangles(outline))
            {
                solid.Faces.Add([front[a], front[b], front[c]]);
                solid.Faces.Add([back[c], back[b], back[a]]);
            }
        }

        void Beveled()
        {
            var middle = outline.Aggregate(Vector2.Zero, (sum, p) => sum + p) / outline.Length;
            // A bevel of 0.25 moves each point a quarter of the way to the average of all points;
            // the full outline stays as the rim at z 0.
            Vector2[] inner = [.. outline.Select(p => Vector2.Lerp(p, middle, part.Bevel))];
            int[] front = Ring(inner, part.Thick / 2), rim = Ring(outline, 0), back = Ring(inner, -part.Thick / 2);
            solid.Bridge(back, rim);
            solid.Bridge(rim, front);
            foreach (var (a, b, c) in Triangles(inner))
            {
                solid.Faces.Add([front[a], front[b], front[c]]);
                solid.Faces.Add([back[c], back[b], back[a]]);
            }
        }

        // Shade is measured on the full outline, also for the smaller inner rings: 0 at its top, 1
        // at its bottom.
        int[] Ring(Vector2[] points, float z) =>
            [.. points.Select(p => solid.Add(new(p, z), high > low ? (high - p.Y) / (high - low) : 0))];
    }

    private static float Area(Vector2[] points)
    {
        var sum = 0f;
        for (var i = 0; i < points.Length; i++) sum += Cross(points[i], points[(i + 1) % points.Length]);
        return sum;
    }

    /// <summary>Cuts ears off until a triangle is left.</summary>
    private static IEnumerable<(int, int, int)> Triangles(Vector2[] points)
    {
        var left = Enumerable.Range(0, points.Length).ToList();
        while (left.Count > 3)
        {
            // If no corner qualifies this gives 0, so a corner is still removed each round and the
            // loop ends after points minus 3 cuts.
            var ear = Enumerable.Range(0, left.Count).FirstOrDefault(IsEar);
            yield return At(ear);
            left.RemoveAt(ear);
        }
        yield return (left[0], left[1], left[2]);

        (int, int, int) At(int i) => (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);

        bool IsEar(int i)
        {
            var (a, b, c) = At(i);
            // Straight and inward corners are no ears, and neither is one whose triangle holds
            // another remaining point.
            if (Cross(points[b] - points[a], points[c] - points[b]) <= 0) return false;
            return left.All(p => p == a || p == b || p == c || !Inside(points[p], points[a], points[b], points[c]));
        }
    }

    /// <summary>
    /// Points on an edge count as inside. The test holds only for counter-clockwise triangles.
    /// </summary>
    private static bool Inside(Vector2 p, Vector2 a, Vector2 b, Vector2 c) =>
        Cross(b - a, p - a) >= 0 && Cross(c - b, p - b) >= 0 && Cross(a - c, p - c) >= 0;

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
