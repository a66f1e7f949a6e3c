using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Effects;

/// <summary>The white shapes that particles and sprites are coloured from, each drawn by a rule.</summary>
public static class Pictures
{
    private const int Size = 64;

    /// <summary>How strong each shape is at a place of the square from -1 to 1, y up.</summary>
    public static readonly IReadOnlyDictionary<string, Func<Vector2, float>> Known = new Dictionary<string, Func<Vector2, float>>(StringComparer.Ordinal)
    {
        ["disc"] = at => MathF.Pow(Edge(1 - at.Length(), 1), 1.5f),
        ["dot"] = at => Edge(0.9f - at.Length(), 0.12f),
        ["ring"] = at => Edge(0.12f - MathF.Abs(at.Length() - 0.84f), 0.12f),
        ["wave"] = at => at.Length() > 0.97f ? 0 : MathF.Pow(at.Length(), 5),
        ["star"] = at => Edge(0.3f - MathF.Abs(at.X * at.Y) * 7 - at.Length() * 0.3f, 0.12f),
        ["spark"] = at => Edge(1 - MathF.Abs(at.Y) - MathF.Abs(at.X) * 7, 0.5f),
        ["slash"] = at => Edge(MathF.Min(0.95f - at.Length(), (at - new Vector2(-0.3f, -0.12f)).Length() - 0.86f) * 6, 0.8f),
        ["petal"] = at => Edge(0.5f * (1 - at.Y * at.Y) - MathF.Abs(at.X), 0.12f),
        ["puff"] = at => Edge(0.95f - at.Length() - 0.12f * MathF.Sin(MathF.Atan2(at.Y, at.X) * 5), 0.6f) * 0.85f,
        ["circle"] = Circle,
        ["arrow"] = Arrow,
    };

    public static Texture Draw(string name)
    {
        var strength = Known[name];
        var pixels = new byte[Size * Size * 4];
        for (var i = 0; i < Size * Size; i++)
        {
            var at = new Vector2((i % Size + 0.5f) / Size * 2 - 1, 1 - (i / Size + 0.5f) / Size * 2);
            pixels.AsSpan(i * 4, 4).Fill((byte)(Math.Clamp(strength(at), 0, 1) * 255 + 0.5f));
        }
        return new(name, Size, Size, pixels);
    }

    /// <summary>Two rings with rays between them, for magic on the ground.</summary>
    private static float Circle(Vector2 at)
    {
        var (radius, angle) = (at.Length(), MathF.Atan2(at.Y, at.X));
        var rings = MathF.Max(Edge(0.045f - MathF.Abs(radius - 0.92f), 0.04f), Edge(0.03f - MathF.Abs(radius - 0.62f), 0.03f));
        var rays = radius is > 0.62f and < 0.92f ? Edge(0.12f - MathF.Abs(MathF.Sin(angle * 4)) * radius, 0.06f) * 0.8f : 0;
        var glow = radius < 0.95f ? 0.22f * radius * radius : 0;
        return MathF.Max(MathF.Max(rings, rays), glow);
    }

    /// <summary>A head with a notch, pointing up.</summary>
    private static float Arrow(Vector2 at)
    {
        var aside = MathF.Abs(at.X);
        return Edge(MathF.Min(0.9f - at.Y - aside * 2.1f, at.Y + 0.4f + aside * 0.7f), 0.1f);
    }

    /// <summary>From nothing at 0 to full at the given width.</summary>
    private static float Edge(float inside, float width) => Math.Clamp(inside / width, 0, 1);
}
