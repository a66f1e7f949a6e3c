using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>What a surface is made of decides how it is patterned.</summary>
public enum Stuff : byte { Ground, Plain, Leaves, Plaster, Wood, Shingles, Bricks, Rock, Cloth }

public readonly record struct Look(Vector3 Color, Stuff Stuff = Stuff.Plain, float Glow = 0)
{
    /// <summary>So near that nobody could tell them apart in one pixel.</summary>
    public bool IsLike(in Look other) => Stuff == other.Stuff && Vector3.DistanceSquared(Color, other.Color) < 0.01f;
}

public readonly record struct Facet(Vector3 A, Vector3 B, Vector3 C, Vector3 NormalA, Vector3 NormalB, Vector3 NormalC, Look Look);

public readonly record struct Bead(Vector3 At, float Radius, Look Look);

/// <summary>Everything that stands on a map, formed of facets and beads. Shapes are put where <see cref="Frame"/> says.</summary>
public sealed class Clay
{
    public List<Facet> Facets { get; } = [];
    public List<Bead> Beads { get; } = [];

    /// <summary>Leads from the space of the thing that is being made into the map's.</summary>
    public Matrix4x4 Frame { get; set; } = Matrix4x4.Identity;

    public void Stand(Vector3 at, float turn = 0, float size = 1) =>
        Frame = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateTranslation(at);

    public void Bead(Vector3 at, float radius, Look look) =>
        Beads.Add(new(Vector3.Transform(at, Frame), radius * new Vector3(Frame.M11, Frame.M12, Frame.M13).Length(), look));

    public void Facet(Vector3 a, Vector3 b, Vector3 c, Look look)
    {
        var normal = Vector3.Cross(b - a, c - a);
        if (normal.LengthSquared() > 1e-14f) Facet(a, b, c, normal, normal, normal, look);
    }

    public void Facet(Vector3 a, Vector3 b, Vector3 c, Vector3 normalA, Vector3 normalB, Vector3 normalC, Look look)
    {
        Facets.Add(new(Put(a), Put(b), Put(c), Turn(normalA), Turn(normalB), Turn(normalC), look));

        Vector3 Put(Vector3 at) => Vector3.Transform(at, Frame);
        Vector3 Turn(Vector3 normal) => Vector3.Normalize(Vector3.TransformNormal(normal, Frame));
    }

    /// <summary>A flat face of any number of corners, clockwise for who looks at it.</summary>
    public void Face(Look look, params ReadOnlySpan<Vector3> corners)
    {
        for (var i = 2; i < corners.Length; i++) Facet(corners[0], corners[i - 1], corners[i], look);
    }

    /// <summary>A box from its lowest middle: width, height and depth, with edges that catch the light.</summary>
    public void Box(Vector3 foot, Vector3 size, Look look, float edge = 0.03f)
    {
        var half = size with { Y = 0 } / 2;
        Loft(foot, look, [(0, half.X, half.Z), (size.Y - edge, half.X, half.Z), (size.Y, half.X - edge, half.Z - edge)]);
    }

    /// <summary>A square tower of rings: height, half width and half depth of each, closed at the top.</summary>
    public void Loft(Vector3 foot, Look look, params ReadOnlySpan<(float Height, float Wide, float Deep)> rings)
    {
        for (var i = 1; i < rings.Length; i++)
            for (var side = 0; side < 4; side++)
                Face(look, Corner(rings[i - 1], side), Corner(rings[i], side), Corner(rings[i], side + 1), Corner(rings[i - 1], side + 1));
        var top = rings[^1];
        Face(look, Corner(top, 0), Corner(top, 3), Corner(top, 2), Corner(top, 1));

        Vector3 Corner((float Height, float Wide, float Deep) ring, int side) => foot + (side % 4) switch
        {
            0 => new Vector3(-ring.Wide, ring.Height, -ring.Deep),
            1 => new Vector3(ring.Wide, ring.Height, -ring.Deep),
            2 => new Vector3(ring.Wide, ring.Height, ring.Deep),
            _ => new Vector3(-ring.Wide, ring.Height, ring.Deep),
        };
    }

    /// <summary>Something turned on a lathe: height and radius of each ring, closed at the top.</summary>
    public void Turned(Vector3 foot, Look look, int sides, params ReadOnlySpan<(float Height, float Radius)> rings)
    {
        for (var i = 1; i < rings.Length; i++)
        {
            var (low, high) = (rings[i - 1], rings[i]);
            var lean = (low.Radius - high.Radius) / MathF.Max(0.001f, MathF.Abs(high.Height - low.Height));
            for (var side = 0; side < sides; side++)
            {
                Vector3 way = Way(side), next = Way(side + 1);
                Vector3 a = At(low, way), b = At(high, way), c = At(high, next), d = At(low, next);
                Vector3 one = way with { Y = lean }, other = next with { Y = lean };
                Facet(a, b, c, one, one, other, look);
                Facet(a, c, d, one, other, other, look);
            }
        }
        var top = rings[^1];
        if (top.Radius <= 0) return;
        for (var side = 0; side < sides; side++) Facet(foot + new Vector3(0, top.Height, 0), At(top, Way(side + 1)), At(top, Way(side)), look);

        Vector3 Way(int side) => new(MathF.Cos(side * MathF.Tau / sides), 0, MathF.Sin(side * MathF.Tau / sides));
        Vector3 At((float Height, float Radius) ring, Vector3 way) => foot + way * ring.Radius + new Vector3(0, ring.Height, 0);
    }

    /// <summary>A straight beam between two places.</summary>
    public void Beam(Vector3 from, Vector3 to, float thickness, Look look)
    {
        var way = Vector3.Normalize(to - from);
        var aside = Vector3.Normalize(Vector3.Cross(way, MathF.Abs(way.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY)) * (thickness / 2);
        var over = Vector3.Normalize(Vector3.Cross(aside, way)) * (thickness / 2);
        Span<Vector3> ring = [aside + over, over - aside, -aside - over, aside - over];
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (ring[i], ring[(i + 1) % 4]);
            Facet(from + a, to + a, to + b, a + b, a + b, a + b, look);
            Facet(from + a, to + b, from + b, a + b, a + b, a + b, look);
        }
        Facet(to + ring[0], to + ring[1], to + ring[2], way, way, way, look);
        Facet(to + ring[0], to + ring[2], to + ring[3], way, way, way, look);
        Facet(from + ring[0], from + ring[1], from + ring[2], -way, -way, -way, look);
        Facet(from + ring[0], from + ring[2], from + ring[3], -way, -way, -way, look);
    }
}
