using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Effects;

/// <summary>The white shapes that particles and sprites are coloured from, each drawn by a rule.</summary>
public static class Pictures
{
    /// <summary>Those that may lie across half the screen are drawn finer.</summary>
    private static readonly string[] Large = ["arc", "rays", "crack", "hoop"];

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
        ["arc"] = Arc,
        ["rays"] = at => Edge(1 - at.Length() / (0.35f + 0.63f * MathF.Pow(MathF.Abs(MathF.Cos(Bearing(at) * 6)), 5)), 0.55f),
        ["crack"] = Crack,
        ["hoop"] = at => Edge(0.97f - at.Length(), 0.025f) * MathF.Pow(at.Length() / 0.97f, 14),
        ["bubble"] = at => Edge(0.96f - at.Length(), 0.05f) * (0.14f + MathF.Pow(at.Length(), 6)) + Edge(0.2f - (at - new Vector2(-0.4f, 0.45f)).Length(), 0.2f),
        ["band"] = at => MathF.Pow(Edge(1 - MathF.Abs(at.X), 1), 1.6f) * Edge(1 - MathF.Abs(at.Y), 0.12f),
        ["ripples"] = at => MathF.Pow(Edge(1 - MathF.Abs(at.X - 0.45f * MathF.Sin(at.Y * MathF.Tau)) * 3, 1), 1.3f),
        ["flame"] = at => Edge(MathF.Sqrt(MathF.Max(0.95f + at.Y, 0)) * (0.95f - at.Y) * 0.55f - MathF.Abs(at.X), 0.22f),
        ["moon"] = at => Edge(MathF.Min(0.9f - at.Length(), (at - new Vector2(0.38f, 0.2f)).Length() - 0.72f), 0.06f),
        ["cross"] = at => Edge(MathF.Min(0.8f - MathF.Max(MathF.Abs(at.X), MathF.Abs(at.Y)), 0.26f - MathF.Min(MathF.Abs(at.X), MathF.Abs(at.Y))), 0.08f),
        ["heart"] = at => Edge(0.62f - new Vector2(at.X, at.Y * 1.05f + 0.3f - 0.62f * MathF.Sqrt(MathF.Abs(at.X))).Length(), 0.08f),
        ["shard"] = at => Edge(0.95f - MathF.Abs(at.Y) - MathF.Abs(at.X) * 2.6f, 0.12f),
    };

    public static Texture Draw(string name)
    {
        var (strength, size) = (Known[name], Large.Contains(name) ? 160 : 64);
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < size * size; i++)
        {
            var at = new Vector2((i % size + 0.5f) / size * 2 - 1, 1 - (i / size + 0.5f) / size * 2);
            pixels.AsSpan(i * 4, 4).Fill((byte)(Math.Clamp(strength(at), 0, 1) * 255 + 0.5f));
        }
        return new(name, size, size, pixels) { Repeat = name == "ripples" }; // it is scrolled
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

    /// <summary>The trail of a blade across the top: thick and bright where the blade is, on the right, and running out behind it.</summary>
    private static float Arc(Vector2 at)
    {
        var along = (Bearing(at) + 1.5f) / 2.9f;
        if (along is <= 0 or >= 1) return 0;
        var thickness = 0.5f * MathF.Sin(MathF.PI * MathF.Pow(along, 1.5f));
        return Edge(0.97f - at.Length(), 0.03f) * MathF.Pow(Edge(at.Length() - 0.97f + thickness, MathF.Max(thickness * 0.6f, 0.01f)), 1.2f) * Edge(along, 0.35f);
    }

    /// <summary>Seven rifts that run out from the middle, none of them straight.</summary>
    private static float Crack(Vector2 at)
    {
        var radius = at.Length();
        var bent = Bearing(at) + 0.11f * MathF.Asin(MathF.Sin(radius * 17 + MathF.Sin(Bearing(at) * 3) * 2));
        return Edge(0.075f * (0.97f - radius) - MathF.Abs(MathF.Sin(bent * 3.5f)) * radius / 3.5f, 0.02f);
    }

    /// <summary>The angle from straight up, to the right above 0.</summary>
    private static float Bearing(Vector2 at) => MathF.Atan2(at.X, at.Y);

    /// <summary>A head with a notch, pointing up.</summary>
    private static float Arrow(Vector2 at)
    {
        var aside = MathF.Abs(at.X);
        return Edge(MathF.Min(0.9f - at.Y - aside * 2.1f, at.Y + 0.4f + aside * 0.7f), 0.1f);
    }

    /// <summary>From nothing at 0 to full at the given width.</summary>
    private static float Edge(float inside, float width) => Math.Clamp(inside / width, 0, 1);
}
