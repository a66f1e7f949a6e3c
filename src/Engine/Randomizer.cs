using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Chance, from one source that a test can set to begin anew. Main thread only.</summary>
public static class Randomizer
{
    private static readonly Queue<int> Scripted = new();
    private static Random _source = new();

    /// <summary>From now on the same numbers come in the same order.</summary>
    public static void Seed(int seed) => _source = new(seed);

    /// <summary>The next whole numbers are these, whatever range is asked for.</summary>
    public static void Script(params ReadOnlySpan<int> draws)
    {
        Scripted.Clear();
        foreach (var draw in draws) Scripted.Enqueue(draw);
    }

    /// <summary>How many of the scripted numbers have not been drawn yet.</summary>
    public static int ScriptLeft => Scripted.Count;

    /// <summary>A whole number from <paramref name="from"/> up to, but without, <paramref name="to"/>; <paramref name="from"/> when both are equal.</summary>
    public static int Range(int from, int to) =>
        Scripted.TryDequeue(out var given) ? given : to >= from ? _source.Next(from, Math.Max(to, from)) : _source.Next(to + 1, from + 1);

    /// <summary>Any number between both, either end included.</summary>
    public static float Range(float from, float to) => from + (to - from) * Fraction;

    /// <summary>From 0 to 1, either end included.</summary>
    public static float Fraction => _source.Next(1 << 24 | 1) / (float)(1 << 24);

    public static Vector3 PointOnSphere(float radius = 1)
    {
        var height = Range(-1f, 1f);
        var ring = MathF.Sqrt(1 - height * height);
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return radius * new Vector3(ring * cos, height, ring * sin);
    }

    public static void Shuffle<T>(IList<T> items)
    {
        for (var left = items.Count; left > 1; left--)
        {
            var chosen = Range(0, left);
            (items[left - 1], items[chosen]) = (items[chosen], items[left - 1]);
        }
    }
}
