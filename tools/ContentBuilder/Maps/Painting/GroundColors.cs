/*
 * Gives the colour of the ground for a batch of places at once, with one pattern per kind built
 * from noise and sines. Of picks the pattern, and the result depends on nothing but the kind and x
 * and y, so neighbouring cells of one kind join without a seam. No state is kept. GroundMap
 * decides which kind lies where and blends the results at the edges.
 */
using System.Numerics;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>The kinds of ground.</summary>
public enum GroundKind : byte { Grass, Meadow, Earth, Sand, Cobbles, Slabs, Water, Moss, Rock, Dark, Carpet }

/// <summary>How each kind of ground looks from near: x to the right, y away.</summary>
public static class GroundColors
{
    /// <summary>
    /// Dark has no arm of its own and takes the last one, as a newly added kind would until it gets
    /// one.
    /// </summary>
    public static Triples Of(GroundKind kind, Numbers x, Numbers y) => kind switch
    {
        GroundKind.Grass => Grass(x, y, new(0.40f, 0.56f, 0.30f), new Vector3(0.52f, 0.66f, 0.33f)),
        GroundKind.Meadow => Grass(x, y, new(0.44f, 0.60f, 0.27f), new Vector3(0.66f, 0.75f, 0.36f)),
        GroundKind.Moss => Grass(x, y, new(0.28f, 0.42f, 0.30f), new Vector3(0.38f, 0.52f, 0.32f)),
        GroundKind.Earth => Soil(x, y, new(0.60f, 0.46f, 0.33f), new Vector3(0.76f, 0.61f, 0.44f)),
        GroundKind.Sand => Soil(x, y, new(0.80f, 0.70f, 0.50f), new Vector3(0.91f, 0.82f, 0.62f)),
        GroundKind.Cobbles => Cobbles(x, y),
        GroundKind.Slabs => Slabs(x, y),
        GroundKind.Water => Water(x, y),
        GroundKind.Rock => new Vector3(0.50f, 0.49f, 0.50f) * (0.7f + 0.5f * Noise.Rough(x * 1.7f, y * 1.7f)),
        GroundKind.Carpet => Carpet(x, y),
        _ => new Vector3(0.10f, 0.095f, 0.13f) * (0.85f + 0.3f * Noise.Rough(x, y)),
    };

    private static Triples Grass(Numbers x, Numbers y, Vector3 deep, Vector3 bright)
    {
        var patches = Noise.Rough(x * 0.35f, y * 0.35f);
        var blades = Noise.At(x * 15, y * 6.5f) * 0.55f + Noise.At(x * 33 + y * 4, y * 13) * 0.45f;
        // Patches set the tone and blades shift it by at most 0.31 either way: patches 0.5 and
        // blades 0.5 give 0.75 - 0.25 + 0 = 0.5, halfway from deep to bright.
        return Noise.Mix(deep, bright, Numbers.Clamp(patches * 1.5f - 0.25f + (blades - 0.5f) * 0.62f));
    }

    private static Triples Soil(Numbers x, Numbers y, Vector3 deep, Vector3 bright)
    {
        var color = Noise.Mix(deep, bright,
            Numbers.Clamp(Noise.Rough(x * 0.9f, y * 0.9f) * 1.4f - 0.2f + (Noise.At(x * 11, y * 15) - 0.5f) * 0.20f + (Noise.At(x * 44, y * 60) - 0.5f) * 0.26f));
        var (joint, stone) = Noise.Stones(x * 2.1f, y * 2.1f);
        // About one stone in ten, with a number above 0.90, becomes a pebble, and only its middle
        // shows, where joint passes 0.42. Everything else stays soil.
        return Triples.Choose(stone > 0.90f, Noise.Mix(color, new Vector3(0.80f, 0.76f, 0.70f) * (0.8f + 0.3f * joint), Noise.Smooth(0.42f, 0.47f, joint) * 0.8f), color);
    }

    private static Triples Cobbles(Numbers x, Numbers y)
    {
        var (joint, stone) = Noise.Stones(x * 2.5f, y * 2.5f);
        var color = Noise.Mix(new Vector3(0.60f, 0.54f, 0.50f), new Vector3(0.80f, 0.71f, 0.61f), stone) * (0.92f + 0.14f * Noise.At(x * 14, y * 14));
        var round = Noise.Smooth(0.02f, 0.30f, joint);
        return Noise.Mix(new Vector3(0.40f, 0.37f, 0.33f), color * (0.86f + 0.2f * round), Noise.Smooth(0.03f, 0.13f, joint));
    }

    private static Triples Slabs(Numbers x, Numbers y)
    {
        var row = Numbers.Floor(y / 0.9f);
        var number = row.ToWhole();
        // Odd rows shift by half a slab and each row by up to 0.2 more, so joints of neighbouring
        // rows are staggered.
        var place = x / 1.25f + 0.5f * Numbers.From(number & Vector<int>.One) + 0.2f * Noise.Of(number, new(9));
        var column = Numbers.Floor(place);
        // Distance to the nearest edge, brought back to world units by the slab's size: y = 1.0
        // lies 0.11 into row 1, so 0.11 * 0.9 = 0.1 units from that joint.
        var joint = Numbers.Min(Numbers.Min(y / 0.9f - row, 1 - y / 0.9f + row) * 0.9f, Numbers.Min(place - column, 1 - place + column) * 1.25f);
        joint += (Noise.At(x * 6, y * 6) - 0.5f) * 0.035f;
        var shade = 0.78f + 0.30f * Noise.Of(column.ToWhole(), number + new Vector<int>(40)) + 0.22f * (Noise.Rough(x * 3, y * 3) - 0.5f);
        var (crack, piece) = Noise.Stones(x * 0.9f, y * 0.9f);
        var cracked = (piece > 0.72f) & (crack < 0.03f * Noise.Smooth(0.5f, 0.75f, Noise.At(x * 1.7f + 5, y * 1.7f)));
        shade = Numbers.Choose(cracked, shade * 0.62f, shade);
        return new Vector3(0.55f, 0.55f, 0.60f) * shade * (0.52f + 0.48f * Noise.Smooth(0.012f, 0.05f, joint));
    }

    private static Triples Water(Numbers x, Numbers y)
    {
        var waves = Noise.At(x * 1.9f + Noise.At(x * 1.3f, y * 3) * 1.4f, y * 6.5f) * 0.8f + Noise.At(x * 6, y * 17) * 0.2f;
        var color = Noise.Mix(new Vector3(0.20f, 0.40f, 0.50f), new Vector3(0.32f, 0.57f, 0.62f), Noise.Rough(x * 0.5f, y * 0.8f));
        return color + new Vector3(0.34f, 0.38f, 0.35f) * Noise.Smooth(0.74f, 0.88f, waves);
    }

    private static Triples Carpet(Numbers x, Numbers y)
    {
        var weave = 0.9f + 0.2f * Noise.At(x * 24, y * 24);
        // The sum runs from 0 to 2 and passes 1.72 only where both sines are near their peaks,
        // which leaves separate spots about one unit apart.
        var figure = Numbers.Abs(Numbers.Sin(x * 3.1f)) + Numbers.Abs(Numbers.Sin(y * 3.1f));
        return Noise.Mix(new Vector3(0.50f, 0.13f, 0.17f), new Vector3(0.78f, 0.57f, 0.27f), Noise.Smooth(1.72f, 1.84f, figure)) * weave;
    }
}
