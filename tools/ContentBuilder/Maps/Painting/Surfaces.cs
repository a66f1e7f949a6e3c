/*
 * Gives a factor for the brightness of each sample from its place, its normal and the stuff, which
 * is one for the whole batch. Shade handles simple stuffs in place and passes shingles and bricks
 * to methods that split the surface into staggered rows and columns, then shade each cell and its
 * edges.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>The patterns of the stuff that things are made of.</summary>
public static class Surfaces
{
    /// <summary>How bright the pattern makes the places of a surface.</summary>
    public static Numbers Shade(Stuff stuff, Triples at, Triples normal)
    {
        // Patterns on walls run along the wall.
        var along = Numbers.Choose(Numbers.Abs(normal.X) > Numbers.Abs(normal.Z), at.Z, at.X);
        // Bricks get a depth only where the surface faces up, because the height hardly changes
        // there and would give no rows. Cloth changes between 1 and 0.86 every pi / 16, about 0.2
        // units.
        return stuff switch
        {
            Stuff.Leaves => 0.72f + 0.5f * Noise.At(at.X * 11, at.Y * 9 + at.Z * 7),
            Stuff.Plaster => 0.93f + 0.1f * Noise.Rough(along * 3, at.Y * 3) - 0.12f * Noise.Smooth(0.35f, 0, at.Y),
            Stuff.Wood => 0.84f + 0.24f * Noise.At(along * 4 + at.Z * 3, at.Y * 22) + 0.08f * Noise.At(at.X * 20, at.Z * 20),
            Stuff.Shingles => Shingles(along, at.Y),
            Stuff.Bricks => Bricks(along, at.Y, Numbers.Choose(normal.Y > 0.7f, at.Z, 0)),
            Stuff.Rock => 0.78f + 0.36f * Noise.Rough(at.X * 2.2f + at.Y, at.Z * 2.2f - at.Y * 1.7f),
            Stuff.Cloth => Numbers.Choose(Numbers.Sin(along * 16) > 0, 1, 0.86f),
            _ => 0.96f + 0.08f * Noise.At(at.X * 9, at.Z * 9 + at.Y * 5),
        };
    }

    private static Numbers Shingles(Numbers along, Numbers height)
    {
        var row = Numbers.Floor(height / 0.17f);
        var place = along / 0.24f + HalfInOddRows(row);
        var column = Numbers.Floor(place);
        var (down, aside) = (height / 0.17f - row, Numbers.Abs(place - column - 0.5f) * 2);
        var shade = 0.84f + 0.26f * Noise.Of(column.ToWhole(), row.ToWhole());
        // The lower edge of a shingle is round and throws a little shadow on the next row.
        return shade * Numbers.Choose(down < 0.10f + 0.22f * aside * aside, 0.66f, 0.93f + 0.13f * down);
    }

    private static Numbers Bricks(Numbers along, Numbers height, Numbers deep)
    {
        var (high, wide) = ((height + deep) / 0.24f, 0.46f);
        var row = Numbers.Floor(high);
        var place = along / wide + HalfInOddRows(row) + 0.16f * (Noise.Of(row.ToWhole(), new(5)) - 0.5f);
        var column = Numbers.Floor(place);
        // Distance to the nearest edge of the brick in map units. The fractions are scaled back by
        // height and width so that upright and level joints come out equally thick: 0.25 up and
        // 0.5 across gives min(0.06, 0.23) = 0.06.
        var joint = Numbers.Min(Numbers.Min(high - row, 1 - high + row) * 0.24f, Numbers.Min(place - column, 1 - place + column) * wide);
        var shade = 0.82f + 0.3f * Noise.Of(column.ToWhole(), row.ToWhole()) + 0.1f * (Noise.At(along * 13, height * 13 + deep * 13) - 0.5f);
        return shade * (0.62f + 0.38f * Noise.Smooth(0.006f, 0.032f, joint));
    }

    /// <summary>
    /// The lowest bit is also right below zero: row -3 gives 1 and so 0.5, where a remainder would
    /// give -1.
    /// </summary>
    private static Numbers HalfInOddRows(Numbers row) => 0.5f * Numbers.From(row.ToWhole() & Vector<int>.One);
}
