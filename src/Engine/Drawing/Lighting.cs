using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>One sun and a sky that shades into the ground's colour.</summary>
public record struct Lighting(Vector3 SunDirection, Color Sun, Color Sky, Color Ground)
{
    public static readonly Lighting Soft = new(
        Vector3.Normalize(new(0.45f, -0.85f, 0.8f)), new(1.00f, 0.90f, 0.76f), new(0.58f, 0.62f, 0.72f), new(0.44f, 0.40f, 0.38f));
}
