using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Darkens the corners where a body hides itself from the sky: under the chin, between arm and chest. It makes simple shapes sit together.</summary>
public static class Occlusion
{
    private const float Reach = 0.35f, Depth = 0.55f;
    private static readonly Color Shadow = new(0.52f, 0.38f, 0.46f);
    private static readonly Vector3[] Ways = Spread(40);

    public static void Darken(BodyVertex[] vertices, ushort[] indices)
    {
        for (var i = 0; i < vertices.Length; i++)
        {
            if (vertices[i].Glow > 0) continue;
            var hidden = Hidden(vertices, indices, vertices[i].Position, vertices[i].Normal);
            vertices[i].Color = Color.Lerp(Color.White, Shadow, hidden * Depth * 2 > 1 ? 1 : hidden * Depth * 2).Pack();
        }
    }

    private static float Hidden(BodyVertex[] vertices, ushort[] indices, Vector3 at, Vector3 normal)
    {
        float seen = 0, met = 0;
        var from = at + normal * 0.012f;
        foreach (var way in Ways)
        {
            var weight = Vector3.Dot(way, normal);
            if (weight <= 0.1f) continue;
            seen += weight;
            met += weight * Nearness(vertices, indices, from, way);
        }
        return seen > 0 ? met / seen : 0;
    }

    private static float Nearness(BodyVertex[] vertices, ushort[] indices, Vector3 from, Vector3 way)
    {
        var nearest = Reach;
        for (var i = 0; i < indices.Length; i += 3)
        {
            var a = vertices[indices[i]].Position;
            Vector3 ab = vertices[indices[i + 1]].Position - a, ac = vertices[indices[i + 2]].Position - a;
            var p = Vector3.Cross(way, ac);
            var scale = Vector3.Dot(ab, p);
            if (MathF.Abs(scale) < 1e-9f) continue;
            var t = from - a;
            var u = Vector3.Dot(t, p) / scale;
            if (u is < 0 or > 1) continue;
            var q = Vector3.Cross(t, ab);
            var v = Vector3.Dot(way, q) / scale;
            if (v < 0 || u + v > 1) continue;
            var distance = Vector3.Dot(ac, q) / scale;
            if (distance > 0 && distance < nearest) nearest = distance;
        }
        return 1 - nearest / Reach;
    }

    /// <summary>Directions spread evenly over the sphere.</summary>
    private static Vector3[] Spread(int count) => [.. Enumerable.Range(0, count).Select(i =>
    {
        var y = 1 - (i + 0.5f) * 2 / count;
        var (sin, cos) = MathF.SinCos(i * 2.3999632f);
        var flat = MathF.Sqrt(1 - y * y);
        return new Vector3(cos * flat, y, sin * flat);
    })];
}
