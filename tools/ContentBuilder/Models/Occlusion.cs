/*
 * Estimates for each vertex how much of its surroundings is blocked and writes the result as its
 * colour. The static Darken sets up the triangles, then Hidden sends 32 directions from each
 * vertex and Nearness tests several of them at once against the triangles close by. Hidden refills
 * the shared list of near triangles for each vertex before Nearness reads it, so one instance
 * cannot work on two vertices at a time.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Darkens the corners where a body hides itself from the sky: under the chin, between arm and chest. It makes simple shapes sit together.</summary>
public sealed class Occlusion
{
    private const float Reach = 0.3f, Depth = 0.75f;

    /// <summary>What lies inside another part is not seen itself, and must not darken the seen face that it belongs to.</summary>
    private const float Deepest = 0.42f;
    private static readonly Color Shadow = new(0.62f, 0.40f, 0.44f);
    /// <summary>
    /// The 32 directions divide evenly into groups of 4, 8 or 16, so no group comes up short.
    /// </summary>
    private static readonly Triples[] Ways = [.. Spread(32).Chunk(Numbers.Count).Select(ways => new Triples(ways))];

    private readonly BodyVertex[] _vertices;
    private readonly (Vector3 A, Vector3 Ab, Vector3 Ac, float Radius)[] _triangles;
    private readonly List<int> _near = [];

    private Occlusion(BodyVertex[] vertices, ushort[] indices)
    {
        _vertices = vertices;
        _triangles = [.. indices.Chunk(3).Select(t =>
        {
            var a = At(t[0]);
            var ab = At(t[1]) - At(t[0]);
            var ac = At(t[2]) - At(t[0]);
            return (a, ab, ac, MathF.Max(ab.Length(), ac.Length()));
        })];
        Vector3 At(int vertex) => vertices[vertex].Position;
    }

    public static void Darken(BodyVertex[] vertices, ushort[] indices) => new Occlusion(vertices, indices).Darken();

    private void Darken()
    {
        // The old colour is replaced, except on glowing vertices, which keep theirs. A hidden
        // share of 0.4 gives 0.4 * 0.75 = 0.3 of the shadow; from 0.56 on, the limit of 0.42
        // holds.
        for (var i = 0; i < _vertices.Length; i++)
            if (_vertices[i].Glow == 0)
                _vertices[i].Color = Color.Lerp(Color.White, Shadow, MathF.Min(Deepest, Hidden(_vertices[i].Position, _vertices[i].Normal) * Depth)).Pack();
    }

    private float Hidden(Vector3 at, Vector3 normal)
    {
        float seen = 0, met = 0;
        // Lifted off the surface, so that the vertex's own faces are not met at distance zero.
        var from = at + normal * 0.012f;
        _near.Clear();
        // No point of a triangle is farther from its first corner than the longer edge there. With
        // a radius of 0.2, triangles whose corner is 0.5 or more away are left out.
        for (var i = 0; i < _triangles.Length; i++)
            if (Vector3.DistanceSquared(_triangles[i].A, from) < (Reach + _triangles[i].Radius) * (Reach + _triangles[i].Radius)) _near.Add(i);
        foreach (var ways in Ways)
        {
            var weights = Triples.Dot(ways, normal);
            // Directions behind the surface or almost along it do not count; a group with no other
            // is skipped before the costly test.
            if ((weights > 0.1f) == Vector<int>.Zero) continue;
            var nearness = Nearness(from, ways);
            for (var i = 0; i < Numbers.Count; i++)
            {
                if (weights[i] <= 0.1f) continue;
                seen += weights[i];
                met += weights[i] * nearness[i];
            }
        }
        return seen > 0 ? met / seen : 0;
    }

    /// <summary>1 for something right ahead, 0 when nothing is within reach.</summary>
    private Numbers Nearness(Vector3 from, Triples ways)
    {
        // Starting at the full reach makes a miss come out as 0; a hit at 0.075 gives 1 - 0.25 =
        // 0.75.
        Numbers nearest = Reach;
        foreach (var i in _near)
        {
            var (a, ab, ac, _) = _triangles[i];
            var p = Triples.Cross(ways, ac);
            var scale = Triples.Dot(ab, p);
            var t = from - a;
            var q = Vector3.Cross(t, ab);
            Numbers u = Triples.Dot(t, p) / scale, v = Triples.Dot(ways, q) / scale, distance = Vector3.Dot(ac, q) / scale;
            // A direction parallel to the triangle divides by nearly zero above; this mask
            // discards those results. The sign of the scale is not asked, so both sides of a
            // triangle block.
            var misses = (Numbers.Abs(scale) < 1e-9f) | (u < 0) | (u > 1) | (v < 0) | (u + v > 1);
            nearest = Numbers.Choose((distance > 0) & (distance < nearest) & ~misses, distance, nearest);
        }
        return 1 - nearest / Reach;
    }

    /// <summary>Directions spread evenly over the sphere.</summary>
    private static Vector3[] Spread(int count) => [.. Enumerable.Range(0, count).Select(i =>
    {
        // Equal steps in height cut the sphere into bands of equal area; for 32 they run from
        // 0.96875 down to -0.96875.
        var y = 1 - (i + 0.5f) * 2 / count;
        var (sin, cos) = MathF.SinCos(i * 2.3999632f);
        var flat = MathF.Sqrt(1 - y * y);
        return new Vector3(cos * flat, y, sin * flat);
    })];
}
