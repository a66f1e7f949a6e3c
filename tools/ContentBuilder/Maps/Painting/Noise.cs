/*
 * Makes repeatable patterns from a hash of whole-numbered grid points, with no state or seed. Of
 * gives one number per point, At blends the four points around a place, and Rough adds up three
 * sizes of At. Stones uses the same hash to scatter one point per cell and finds which is nearest.
 * Smooth and Mix turn the results into soft limits and colours.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>Chance that is the same every time: for a place always the same number from 0 to 1.</summary>
public static class Noise
{
    public static float Of(int x, int y)
    {
        // The products are meant to wrap around on overflow; in a checked context large
        // coordinates would throw.
        var h = (uint)(x * 374761393 + y * 668265263);
        h = (h ^ (h >> 13)) * 1274126177;
        return ((h ^ (h >> 16)) & 0xFFFF) / 65535f;
    }

    /// <summary>The same for several places.</summary>
    public static Numbers Of(Vector<int> x, Vector<int> y)
    {
        // Must keep the same steps and numbers as the version for one place, or the two would
        // disagree about it.
        var h = Vector.AsVectorUInt32(x * 374761393 + y * 668265263);
        h = (h ^ (h >>> 13)) * 1274126177;
        return Vector.ConvertToSingle(Vector.AsVectorInt32((h ^ (h >>> 16)) & new Vector<uint>(0xFFFF))) / 65535f;
    }

    /// <summary>Smooth hills, about one a unit.</summary>
    public static Numbers At(Numbers x, Numbers y)
    {
        Numbers left = Numbers.Floor(x), low = Numbers.Floor(y), dx = x - left, dy = y - low;
        // Flattens the blend at grid points, so that hills meet there without a crease: 0.25
        // becomes 0.156, and 0.5 stays.
        dx = dx * dx * (3 - 2 * dx);
        dy = dy * dy * (3 - 2 * dy);
        Vector<int> column = left.ToWhole(), row = low.ToWhole(), nextColumn = column + Vector<int>.One, nextRow = row + Vector<int>.One;
        Numbers a = Of(column, row), b = Of(nextColumn, row), c = Of(column, nextRow), d = Of(nextColumn, nextRow);
        Numbers bottom = a + (b - a) * dx, top = c + (d - c) * dx;
        return bottom + (top - bottom) * dy;
    }

    /// <summary>Hills with smaller ones on them.</summary>
    public static Numbers Rough(Numbers x, Numbers y) => At(x, y) * 0.6f + At(x * 2.7f + 31, y * 2.7f + 17) * 0.28f + At(x * 6.1f, y * 6.1f + 53) * 0.12f;

    /// <summary>Stones that lie side by side: how far a place is from the nearest joint, and which stone it is on.</summary>
    public static (Numbers Joint, Numbers Stone) Stones(Numbers x, Numbers y)
    {
        Vector<int> column = Numbers.Floor(x).ToWhole(), row = Numbers.Floor(y).ToWhole(), stoneColumn = column, stoneRow = row;
        Numbers nearest = 9, second = 9;
        // Points lie 0.2 to 0.8 into their cells, so the cell's own is at most 1.13 away and one
        // two cells off at least 1.2. The nearest is therefore always among these nine.
        for (var i = -1; i <= 1; i++)
        {
            for (var j = -1; j <= 1; j++)
            {
                Vector<int> c = column + new Vector<int>(i), r = row + new Vector<int>(j);
                Numbers dx = Numbers.From(c) + 0.2f + 0.6f * Of(c, r) - x, dy = Numbers.From(r) + 0.2f + 0.6f * Of(c + new Vector<int>(71), r) - y;
                var distance = dx * dx + dy * dy;
                var nearer = distance < nearest;
                // Must come before nearest is replaced, since the old nearest becomes the second.
                // Squared distances 0.5, 0.2, 0.3 end as nearest 0.2 and second 0.3.
                second = Numbers.Choose(nearer, nearest, Numbers.Min(second, distance));
                nearest = Numbers.Choose(nearer, distance, nearest);
                stoneColumn = Vector.ConditionalSelect(nearer, c, stoneColumn);
                stoneRow = Vector.ConditionalSelect(nearer, r, stoneRow);
            }
        }
        // The difference is 0 where two stones are equally near, which is the joint. The number
        // comes from the stone's cell, so it is the same all over the stone.
        return (Numbers.Sqrt(second) - Numbers.Sqrt(nearest), Of(stoneColumn, stoneRow + new Vector<int>(133)));
    }

    public static Numbers Smooth(Numbers from, Numbers to, Numbers value)
    {
        // With from above to the curve falls instead of rising. The two must differ, or this
        // divides by zero.
        var t = Numbers.Clamp((value - from) / (to - from));
        return t * t * (3 - 2 * t);
    }

    /// <summary>
    /// t isn't limited, so values outside 0 to 1 go past the two ends.
    /// </summary>
    public static Vector3 Mix(Vector3 a, Vector3 b, float t) => a + (b - a) * t;

    public static Triples Mix(Triples a, Triples b, Numbers t) => a + (b - a) * t;
}
