/*
 * Blends hashed values at the four whole-number corners around a place, with no state.
 */
using System.Numerics;

namespace Lanternvale.Looks.Scenery;

/// <summary>Smooth random hills from 0 to 1, the same every time.</summary>
internal static class Noise
{
    public static float At(Vector2 place)
    {
        var (x, y) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
        var part = place - new Vector2(x, y);
        // Eases the part so that the slope is zero at the corners and no creases show between
        // cells.
        part = part * part * (new Vector2(3) - 2 * part);
        var low = Mix(Corner(x, y), Corner(x + 1, y), part.X);
        var high = Mix(Corner(x, y + 1), Corner(x + 1, y + 1), part.X);
        return Mix(low, high, part.Y);
    }

    private static float Mix(float a, float b, float part) => a + (b - a) * part;

    private static float Corner(int x, int y)
    {
        var h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ (h >> 13)) * 1274126177;
        // The low 16 bits divided by 65535 give 0 to 1, both included.
        return ((h ^ (h >> 16)) & 0xFFFF) / 65535f;
    }
}
