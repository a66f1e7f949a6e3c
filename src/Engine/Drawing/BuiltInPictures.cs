using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Pictures that need no file.</summary>
public static class BuiltInPictures
{
    /// <summary>A white disc that fades towards its edge: particles, glows and the shadow under an actor.</summary>
    public static Texture SoftDisc { get; } = Draw("soft disc", 64, static at => MathF.Pow(Math.Clamp(1 - at.Length(), 0, 1), 1.5f));

    /// <summary>A thin bright ring.</summary>
    public static Texture Ring { get; } = Draw("ring", 128, static at => Math.Clamp(1 - MathF.Abs(at.Length() - 0.85f) * 9, 0, 1));

    /// <summary>Fills a square from the strength at each place, which runs from -1 to 1.</summary>
    private static Texture Draw(string name, int size, Func<Vector2, float> strength)
    {
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < size * size; i++)
        {
            var at = new Vector2(i % size + 0.5f, i / size + 0.5f) / size * 2 - Vector2.One;
            pixels.AsSpan(i * 4, 4).Fill((byte)(strength(at) * 255 + 0.5f));
        }
        return new(name, size, size, pixels);
    }
}
