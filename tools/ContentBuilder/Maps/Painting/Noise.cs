using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>Chance that is the same every time: for a place always the same number from 0 to 1.</summary>
public static class Noise
{
    public static float Of(int x, int y)
    {
        var h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ (h >> 13)) * 1274126177;
        return ((h ^ (h >> 16)) & 0xFFFF) / 65535f;
    }

    /// <summary>Smooth hills, about one a unit.</summary>
    public static float At(float x, float y)
    {
        var (left, low) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (dx, dy) = (x - left, y - low);
        (dx, dy) = (dx * dx * (3 - 2 * dx), dy * dy * (3 - 2 * dy));
        var (a, b, c, d) = (Of(left, low), Of(left + 1, low), Of(left, low + 1), Of(left + 1, low + 1));
        var (bottom, top) = (a + (b - a) * dx, c + (d - c) * dx);
        return bottom + (top - bottom) * dy;
    }

    /// <summary>Hills with smaller ones on them.</summary>
    public static float Rough(float x, float y) => At(x, y) * 0.6f + At(x * 2.7f + 31, y * 2.7f + 17) * 0.28f + At(x * 6.1f, y * 6.1f + 53) * 0.12f;

    /// <summary>Stones that lie side by side: how far a place is from the nearest joint, and which stone it is on.</summary>
    public static (float Joint, float Stone) Stones(float x, float y)
    {
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        float nearest = 9, second = 9, stone = 0;
        for (var i = column - 1; i <= column + 1; i++)
        {
            for (var j = row - 1; j <= row + 1; j++)
            {
                var (dx, dy) = (i + 0.2f + 0.6f * Of(i, j) - x, j + 0.2f + 0.6f * Of(i + 71, j) - y);
                var distance = dx * dx + dy * dy;
                if (distance < nearest) (second, nearest, stone) = (nearest, distance, Of(i, j + 133));
                else if (distance < second) second = distance;
            }
        }
        return (MathF.Sqrt(second) - MathF.Sqrt(nearest), stone);
    }

    public static float Smooth(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    public static Vector3 Mix(Vector3 a, Vector3 b, float t) => a + (b - a) * t;
}
