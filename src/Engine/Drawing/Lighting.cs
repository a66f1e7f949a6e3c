using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>One sun and a sky that shades into the ground's colour.</summary>
public record struct Lighting(Vector3 SunDirection, Color Sun, Color Sky, Color Ground)
{
    public static readonly Lighting Soft = new(
        Vector3.Normalize(new(0.35f, -1, 0.45f)), new(0.95f, 0.88f, 0.75f), new(0.50f, 0.56f, 0.68f), new(0.36f, 0.32f, 0.30f));
}
