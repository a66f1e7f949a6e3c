/*
 * Shapes rocks, mountains, masonry and the furnishings of cellars and graveyards in the clay of a
 * Spot. Each public method closes its ground, calls Stand and then adds its shapes around the
 * middle, with the front at negative z. Rocks and mountains are both built by Lump, out of flat
 * facets; the others stack boxes, turned shapes and beads. Mountain and Wall also read optional
 * words, and Arch and Candles add lamps to their shapes.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;
using static Lanternvale.ContentBuilder.Maps.Things.Colors;

namespace Lanternvale.ContentBuilder.Maps.Things;

/// <summary>Rocks, walls, and what lies about below ground.</summary>
internal static class Stones
{
    public static void Rock(Spot spot)
    {
        spot.Close(0.42f);
        for (var i = 0; i < 3; i++)
        {
            // The first stone is full-sized and stands in the middle. Each smaller one gets a turn
            // of its own, so its offset along x can point in any direction; its scale shrinks that
            // offset as well, to between 0.21 and 0.66.
            spot.Stand(spot.Roll(0, 360), i == 0 ? 1 : spot.Roll(0.3f, 0.55f));
            var foot = i == 0 ? default : new Vector3(spot.Roll(0.7f, 1.2f), 0, spot.Roll(-0.5f, 0.5f));
            Lump(spot, foot, spot.Roll(0.36f, 0.52f), spot.Roll(0.34f, 0.62f), Boulder with { Color = Boulder.Color * spot.Roll(0.9f, 1.1f) });
        }
    }

    /// <summary>A mountain as maps of the world have them; "snow" whitens its top.</summary>
    public static void Mountain(Spot spot)
    {
        // Without words this is false, and the mountain stays bare.
        var isCold = spot.Words?.Take("snow") == true;
        spot.Stray(0.25f);
        spot.Close(1);
        spot.Stand(spot.Roll(0, 360), spot.Roll(0.8f, 1.15f));
        var height = spot.Roll(1.5f, 2.3f);
        var rock = Boulder with { Color = Noise.Mix(new(0.56f, 0.52f, 0.54f), new(0.68f, 0.62f, 0.60f), spot.Roll()) };
        Lump(spot, default, 0.95f, height, rock);
        // The snow is a second, narrower lump over the peak. On a mountain 2 high it starts at 1.1
        // and ends at 2.1, so the rock's tip is hidden inside it.
        if (isCold) Lump(spot, new(0, height * 0.55f, 0), 0.56f, height * 0.5f, new(new(0.96f, 0.98f, 1.04f), Stuff.Rock));
    }

    /// <summary>A cut stone with uneven sides.</summary>
    private static void Lump(Spot spot, Vector3 foot, float radius, float height, Look look)
    {
        // Eight corners on the ground, eight more at 62 to 92% of the height and further in, and
        // one point on top.
        const int Sides = 8;
        Span<Vector3> low = stackalloc Vector3[Sides], high = stackalloc Vector3[Sides];
        for (var i = 0; i < Sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Sides);
            // One roll moves the corner in or out and leaves it on the ground. The upper corners
            // roll x, y and z separately, which makes the cut uneven.
            low[i] = foot + new Vector3(cos, 0, sin) * radius * spot.Roll(0.85f, 1.15f);
            high[i] = foot + new Vector3(cos * radius * spot.Roll(0.5f, 0.85f), height * spot.Roll(0.62f, 0.92f), sin * radius * spot.Roll(0.5f, 0.85f));
        }
        var top = foot + new Vector3(0, height, 0);
        // Needs both rings complete, as each side also uses the corners of the next; the remainder
        // leads the last side back to corner 0.
        for (var i = 0; i < Sides; i++)
        {
            var next = (i + 1) % Sides;
            // Two triangles make a side and a third joins it to the top. In all three the corners
            // run so that the cross product of the first two edges points outwards; keep that
            // order.
            spot.Clay.Facet(low[i], high[i], high[next], look);
            spot.Clay.Facet(low[i], high[next], low[next], look);
            spot.Clay.Facet(top, high[next], high[i], look);
        }
    }

    /// <summary>A piece of masonry as large as its cells; side by side they make walls.</summary>
    public static void Wall(Spot spot)
    {
        // The height is optional: 1.8 unless the next word is a number.
        var height = spot.Words?.NextIsNumber == true ? spot.Words.Float("the height of the wall") : 1.8f;
        // Takes the full cells with no margin, so that neighbouring pieces join into one wall
        // without a gap to slip through.
        spot.CloseBox(spot.Cells.X, spot.Cells.Y);
        spot.Stand();
        spot.Clay.Box(default, new(spot.Cells.X, height, spot.Cells.Y), Stone, 0);
        // The cap juts out 0.05 on each side, so the caps of neighbours overlap.
        spot.Clay.Box(new(0, height, 0), new(spot.Cells.X + 0.1f, 0.13f, spot.Cells.Y + 0.1f), Tint(Boulder, 0.62f));
    }

    public static void Pillar(Spot spot)
    {
        spot.Close(0.45f);
        spot.Stand();
        var look = Stone with { Color = new(0.68f, 0.67f, 0.74f) };
        spot.Clay.Box(default, new(0.95f, 0.22f, 0.95f), look);
        // The shaft starts on the base at 0.22 and ends at 2.07, just inside the block that begins
        // at 2.05, which hides the seam.
        spot.Clay.Turned(new(0, 0.22f, 0), look, 14, (0, 0.36f), (0.1f, 0.31f), (1.75f, 0.28f), (1.85f, 0.36f));
        spot.Clay.Box(new(0, 2.05f, 0), new(0.92f, 0.24f, 0.92f), look);
    }

    /// <summary>A stone arch with darkness behind it: the way down, or out.</summary>
    public static void Arch(Spot spot)
    {
        var wide = spot.Cells.X;
        spot.CloseBox(wide, spot.Cells.Y);
        spot.Stand();
        // Half is the distance to the middle of a post. Posts are 0.5 wide, so their outer sides
        // end flush with the cells: in 2 cells, half is 0.75 and a post goes from 0.5 to 1.
        var (look, half) = (Stone with { Color = new(0.64f, 0.62f, 0.66f) }, wide / 2 - 0.25f);
        // An almost black slab behind the posts stands for the depth of the passage.
        spot.Clay.Box(new(0, 0, 0.3f), new(wide - 0.2f, 1.9f, 0.3f), new(new(0.05f, 0.05f, 0.09f)), 0);
        foreach (var x in (float[])[-half, half]) spot.Clay.Box(new(x, 0, 0), new(0.5f, 1.7f, 0.8f), look);
        for (var i = 0; i < 7; i++)
        {
            // Seven stones along half an ellipse, from the right post over 2.35 to the left one.
            // Each fills 94% of its share, and the rest is left as a joint.
            var (from, to) = (MathF.PI * i / 7, MathF.PI * (i + 0.94f) / 7);
            spot.Clay.Beam(new(MathF.Cos(from) * half, 1.6f + MathF.Sin(from) * 0.75f, -0.05f),
                new(MathF.Cos(to) * half, 1.6f + MathF.Sin(to) * 0.75f, -0.05f), 0.46f, look with { Stuff = Stuff.Rock });
        }
        // The step is 0.1 wider than the opening, so it runs 0.05 into each post.
        spot.Clay.Box(new(0, 0, -0.35f), new(wide - 0.9f, 0.09f, 0.4f), look);
        foreach (var x in (float[])[-half, half])
        {
            spot.Clay.Box(new(x, 1.72f, -0.1f), new(0.2f, 0.2f, 0.2f), Flame, 0.02f);
            // The lamp stands well ahead of the flame, so its light falls on the front of the
            // arch. Its colour is set apart from the flame's.
            spot.Lamp(new(x, 1.6f, -0.7f), 3.2f, ColdLight);
        }
    }

    /// <summary>Turnips, in a box or out of it.</summary>
    public static void Turnips(Spot spot)
    {
        spot.Close(0.42f);
        spot.Stand(spot.Roll(-15, 15));
        spot.Clay.Box(default, new(0.86f, 0.34f, 0.66f), Board);
        for (var i = 0; i < 16; i++)
        {
            // Turnips lie from 0.36 up, just over the box's top at 0.34, and stay within its
            // edges.
            var at = new Vector3(spot.Roll(-0.32f, 0.32f), 0.36f + spot.Roll(0, 0.12f), spot.Roll(-0.24f, 0.24f));
            spot.Clay.Bead(at, 0.115f, new(new(0.92f, 0.87f, 0.84f)));
            // Smaller than the pale bead but set higher, so that it shows as a purple cap on top.
            // The green bead then comes out of that cap.
            spot.Clay.Bead(at + new Vector3(0, 0.045f, 0.01f), 0.095f, new(new(0.72f, 0.42f, 0.62f)));
            spot.Clay.Bead(at + new Vector3(0, 0.15f, 0.01f), 0.05f, new(new(0.46f, 0.62f, 0.34f), Stuff.Leaves));
        }
    }

    public static void Candles(Spot spot)
    {
        spot.Close(0.25f);
        spot.Stand();
        for (var i = 0; i < 5; i++)
        {
            var foot = new Vector3(spot.Roll(-0.26f, 0.26f), 0, spot.Roll(-0.2f, 0.2f));
            var height = spot.Roll(0.16f, 0.42f);
            // Pairs of height and radius: a wider foot of wax, then an almost straight candle up
            // to its rolled height.
            spot.Clay.Turned(foot, new(new(0.95f, 0.90f, 0.78f), Stuff.Plain, 0.25f), 9, (0, 0.085f), (0.03f, 0.06f), (height, 0.055f));
            spot.Clay.Bead(foot + new Vector3(0, height + 0.05f, 0), 0.035f, Flame);
            spot.Clay.Bead(foot + new Vector3(0, height + 0.09f, 0), 0.022f, Flame);
        }
        // One lamp and one glow serve all five candles, so they sit near the middle and not at a
        // flame.
        spot.Lamp(new(0, 0.7f, -0.15f), 3.8f, TorchLight * 0.85f);
        spot.Effect("lamp_glow", new(0, 0.4f, -0.1f), 0.7f);
    }

    /// <summary>A flat stone with a name on it, and sometimes flowers.</summary>
    public static void Grave(Spot spot)
    {
        spot.CloseBox(0.8f, 0.5f);
        // A small turn leaves the side with the name towards the viewer.
        spot.Stand(spot.Roll(-7, 7));
        var look = Boulder with { Color = new(0.62f, 0.63f, 0.70f) };
        spot.Clay.Box(default, new(0.82f, 0.14f, 0.46f), look);
        spot.Clay.Loft(new(0, 0.14f, 0), look, (0, 0.30f, 0.09f), (0.52f, 0.30f, 0.09f), (0.68f, 0.22f, 0.085f), (0.75f, 0.10f, 0.08f));
        // The name is two dark strips on the front of the stone, not real letters.
        foreach (var y in (float[])[0.44f, 0.55f]) spot.Clay.Box(new(0, y, -0.10f), new(0.32f, 0.03f, 0.02f), Tint(look, 0.6f), 0);
    }

    public static void Shelf(Spot spot)
    {
        var wide = spot.Cells.X - 0.1f;
        spot.CloseBox(wide, 0.7f);
        spot.Stand();
        foreach (var x in (float[])[-wide / 2, wide / 2]) spot.Clay.Box(new(x, 0, 0), new(0.08f, 1.7f, 0.5f), Timber);
        foreach (var y in (float[])[0.08f, 0.62f, 1.16f, 1.66f]) spot.Clay.Box(new(0, y, 0), new(wide, 0.06f, 0.5f), Board);
        // Fills the lower three boards and leaves the top one empty. Bottles start at 0.14, 0.68
        // and 1.22, the upper sides of those boards; change the boards' heights and the 0.54
        // together.
        for (var shelf = 0; shelf < 3; shelf++)
        {
            // Places are 0.2 apart, wider than a bottle's 0.14, and start clear of the side
            // boards. A shelf of 2 cells has nine in a row, and a low roll leaves a place empty.
            for (var x = -wide / 2 + 0.16f; x < wide / 2 - 0.1f; x += 0.2f)
            {
                if (spot.Roll() < 0.2f) continue;
                var glass = new Look(spot.Pick(new Vector3(0.44f, 0.60f, 0.46f), new(0.70f, 0.36f, 0.32f), new(0.78f, 0.66f, 0.42f), new(0.46f, 0.48f, 0.66f)));
                spot.Clay.Turned(new(x, 0.14f + shelf * 0.54f, -0.08f), glass, 8, (0, 0.07f), (0.2f, 0.07f), (0.27f, 0.03f), (0.34f, 0.03f));
            }
        }
    }
}
