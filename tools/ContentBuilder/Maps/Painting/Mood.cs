using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>A lamp, a fire, a lit window: it brightens what is near.</summary>
public readonly record struct Lamp(Vector3 At, float Reach, Vector3 Color);

/// <summary>The light of a place: the way to the sun, its colour, the sky's, and what the ground gives back. The game lights the actors alike.</summary>
public sealed record Mood(Vector3 ToSun, Vector3 Sun, Vector3 Sky, Vector3 Ground, float LampStrength)
{
    public static readonly IReadOnlyDictionary<string, Mood> Known = new Dictionary<string, Mood>(StringComparer.Ordinal)
    {
        ["dusk"] = new(new(-0.60f, 0.72f, -0.50f), new(0.72f, 0.50f, 0.34f), new(0.48f, 0.49f, 0.70f), new(0.38f, 0.31f, 0.36f), 1.35f),
        ["morning"] = new(new(-0.5f, 0.8f, -0.45f), new(0.72f, 0.66f, 0.50f), new(0.52f, 0.58f, 0.62f), new(0.40f, 0.42f, 0.30f), 0.4f),
        ["rain"] = new(new(-0.45f, 0.85f, -0.45f), new(0.26f, 0.29f, 0.34f), new(0.60f, 0.66f, 0.76f), new(0.32f, 0.36f, 0.38f), 1.15f),
        ["cellar"] = new(new(-0.35f, 0.9f, -0.5f), new(0.22f, 0.24f, 0.34f), new(0.34f, 0.37f, 0.50f), new(0.20f, 0.19f, 0.26f), 1.5f),
    };

    public Vector3 ToSun { get; } = Vector3.Normalize(ToSun);

    /// <summary>Light from all around on faces, most from above.</summary>
    public Triples Around(Triples normal) => Noise.Mix(Ground, Sky, normal.Y * 0.5f + 0.5f);
}
