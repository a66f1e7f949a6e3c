/*
 * Shapes the things that people make for a town, from lanterns and wells to stalls, fences and
 * bridges. Each public method marks the ground that its thing closes, or opens in the case of the
 * bridge, calls Stand, and adds its parts to the Spot's clay. LanternBody and Crate take a foot
 * position and build on it, so their callers choose where the part hangs or rests. Things that can
 * lie either way are modelled along x and then turned by Stand, while their ground is given
 * unturned, with its sides swapped by hand.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;
using static Lanternvale.ContentBuilder.Maps.Things.Colors;

namespace Lanternvale.ContentBuilder.Maps.Things;

/// <summary>What people put up.</summary>
internal static class Town
{
    /// <summary>A lantern on a curved post: what the town is named after.</summary>
    public static void Lantern(Spot spot)
    {
        spot.Close(0.2f);
        spot.Stand();
        var clay = spot.Clay;
        clay.Turned(default, Stone with { Stuff = Stuff.Rock }, 6, (0, 0.22f), (0.12f, 0.20f), (0.18f, 0.11f));
        clay.Beam(new(0, 0.15f, 0), new(0, 1.95f, 0), 0.075f, Iron);
        // The arm bends from the top of the pole to the left. Its points are joined in pairs, so
        // five of them give four beams.
        Vector3[] arm = [new(0, 1.95f, 0), new(-0.06f, 2.12f, 0), new(-0.2f, 2.2f, 0), new(-0.36f, 2.16f, 0), new(-0.42f, 2.02f, 0)];
        for (var i = 1; i < arm.Length; i++) clay.Beam(arm[i - 1], arm[i], 0.055f, Iron);
        // The lantern's top comes to 2.04, just over the arm's end at 2.02, so it hangs without a
        // gap. Lamp and glow repeat the same x; move them along with the arm.
        LanternBody(clay, new(-0.42f, 1.66f, 0));
        spot.Lamp(new(-0.42f, 1.5f, -0.2f), 5.2f, LampLight);
        spot.Effect("lamp_glow", new(-0.42f, 1.78f, -0.1f));
    }

    private static void LanternBody(Clay clay, Vector3 foot)
    {
        // Base, flame and roof overlap or meet in height, at 0.04 to 0.05 and at 0.24, so no gap
        // opens between them.
        clay.Turned(foot, Iron, 6, (0, 0.08f), (0.05f, 0.13f));
        clay.Turned(foot, Flame, 6, (0.04f, 0.11f), (0.24f, 0.14f));
        clay.Turned(foot, Iron, 6, (0.24f, 0.20f), (0.30f, 0.13f), (0.38f, 0.03f));
    }

    public static void Well(Spot spot)
    {
        spot.Close(0.95f);
        spot.Stand();
        var clay = spot.Clay;
        clay.Turned(default, Stone, 18, (0, 0.88f), (0.62f, 0.84f), (0.66f, 0.80f));
        // The water is a thin disc 0.005 above the top of the stones, where it can't be hidden by
        // them. Its radius of 0.60 against 0.80 leaves a stone rim.
        clay.Turned(new(0, 0.665f, 0), new(new(0.12f, 0.20f, 0.27f)), 18, (0, 0.60f), (0.004f, 0.60f));
        foreach (var x in (float[])[-0.74f, 0.74f]) clay.Beam(new(x, 0.4f, 0), new(x, 1.95f, 0), 0.13f, Timber);
        clay.Beam(new(-0.74f, 1.45f, 0), new(0.74f, 1.45f, 0), 0.12f, Board);
        // The rope ends at 0.98, which is the bucket's rim: its foot at 0.76 plus 0.22.
        clay.Beam(new(0.1f, 1.45f, 0), new(0.1f, 0.98f, 0), 0.03f, Straw with { Stuff = Stuff.Plain });
        clay.Turned(new(0.1f, 0.76f, 0), Board, 10, (0, 0.11f), (0.22f, 0.14f));
        var roof = new Look(new(0.36f, 0.50f, 0.56f), Stuff.Shingles);
        foreach (var side in (float[])[-1, 1])
            clay.Face(roof, new Vector3(-1.1f, 1.78f, side * 0.8f), new(-1.1f, 2.5f, 0), new(1.1f, 2.5f, 0), new(1.1f, 1.78f, side * 0.8f));
        clay.Beam(new(-1.12f, 2.5f, 0), new(1.12f, 2.5f, 0), 0.12f, Timber);
    }

    public static void Stall(Spot spot)
    {
        const float hidden = 3.6f;
        spot.Stand();
        // Even in a single row of cells the stall is 1.1 deep, as the counter and the cloth are
        // measured from this.
        var (wide, deep) = (spot.Cells.X - 0.3f, MathF.Max(1.1f, spot.Cells.Y - 0.5f));
        spot.CloseBox(wide, deep);
        // Closes a strip from the middle of the stall to 3.6 behind it, on top of the stall's own
        // box.
        spot.ClosePart(new(0, hidden / 2), new(wide, hidden)); // who stood there would seem to stand on the roof
        var clay = spot.Clay;
        clay.Box(default, new(wide, 0.68f, deep * 0.62f), Board);
        var (x, z) = (wide / 2, deep / 2);
        foreach (var side in (float[])[-x, x])
        {
            // The front posts are shorter than the back ones because the cloth slopes down towards
            // the viewer.
            clay.Beam(new(side, 0, -z), new(side, 1.62f, -z), 0.09f, Timber);
            clay.Beam(new(side, 0, z), new(side, 2.0f, z), 0.09f, Timber);
        }
        var cloth = new Look(spot.Pick(new Vector3(0.90f, 0.42f, 0.36f), new(0.40f, 0.60f, 0.66f), new(0.92f, 0.70f, 0.34f)), Stuff.Plain);
        // Rounds down, so stripes are at least 0.3 wide. In 2 cells the stall is 1.7 wide and has
        // 5 stripes; they share the cloth's 1.94, about 0.39 each. Below a width of 0.3 there is
        // no stripe, and the division in the loop isn't reached.
        var stripes = (int)(wide / 0.3f);
        for (var i = 0; i < stripes; i++)
        {
            var left = -x - 0.12f + i * (wide + 0.24f) / stripes;
            var right = -x - 0.12f + (i + 1) * (wide + 0.24f) / stripes;
            var look = i % 2 == 0 ? cloth : cloth with { Color = new(0.97f, 0.93f, 0.86f) };
            clay.Face(look, new Vector3(left, 1.58f, -z - 0.3f), new(left, 2.04f, z), new(right, 2.04f, z), new(right, 1.58f, -z - 0.3f));
            // A triangle hangs from the front edge of each stripe, in the same colour, down to
            // 1.40.
            clay.Face(look, new Vector3(left, 1.58f, -z - 0.3f), new(right, 1.58f, -z - 0.3f), new((left + right) / 2, 1.40f, -z - 0.3f));
        }
        // The number of goods grows with the width: 1.7 gives 15.3, so 16 beads. They sit a little
        // into the counter, whose top is at 0.68, and so don't seem to float.
        for (var i = 0; i < wide * 9; i++)
        {
            var ware = spot.Pick(new Vector3(0.88f, 0.34f, 0.28f), new(0.95f, 0.74f, 0.34f), new(0.56f, 0.72f, 0.34f), new(0.80f, 0.56f, 0.34f));
            clay.Bead(new(spot.Roll(-x + 0.12f, x - 0.12f), 0.74f, spot.Roll(-0.26f, 0.12f)), 0.09f, new(ware));
        }
        spot.Lamp(new(0, 1.3f, -0.6f), 2.6f, LampLight * 0.6f);
    }

    public static void Barrel(Spot spot)
    {
        spot.Close(0.34f);
        spot.Stand(spot.Roll(0, 90));
        spot.Clay.Turned(default, Board, 14, (0, 0.24f), (0.2f, 0.30f), (0.42f, 0.31f), (0.66f, 0.25f));
        // The hoops must be wider than the barrel where they lie: at 0.12 it has a radius of about
        // 0.28, at 0.50 it has 0.29, both under 0.305.
        foreach (var height in (float[])[0.12f, 0.50f]) spot.Clay.Turned(new(0, height, 0), Iron, 14, (0, 0.305f), (0.05f, 0.312f));
    }

    public static void Crates(Spot spot)
    {
        spot.Close(0.42f);
        spot.Stand(spot.Roll(-20, 20));
        Crate(spot.Clay, default, 0.62f);
        // Some spots end with a single crate.
        if (spot.Roll() < 0.5f) return;
        // A second Stand gives the upper crate a turn of its own. Its foot at 0.62 is the height
        // of the lower one, so the two numbers belong together.
        spot.Stand(spot.Roll(-35, 35));
        Crate(spot.Clay, new(0.05f, 0.62f, 0.02f), 0.44f);
    }

    private static void Crate(Clay clay, Vector3 foot, float size)
    {
        clay.Box(foot, new(size, size, size), Board);
        // The frame and its diagonal go on the front alone, which the small turns in Crates keep
        // in view.
        var half = size / 2;
        foreach (var x in (float[])[-half, half])
            clay.Beam(foot + new Vector3(x, 0, -half), foot + new Vector3(x, size, -half), 0.07f, Timber);
        clay.Beam(foot + new Vector3(-half, 0.03f, -half), foot + new Vector3(half, size - 0.03f, -half), 0.06f, Timber);
        foreach (var y in (float[])[0.03f, size - 0.03f]) clay.Beam(foot + new Vector3(-half, y, -half), foot + new Vector3(half, y, -half), 0.07f, Timber);
    }

    /// <summary>Pales on two rails, along the longer side of its cells.</summary>
    public static void Fence(Spot spot)
    {
        var (wide, deep) = (spot.Cells.X, spot.Cells.Y);
        var length = MathF.Max(wide, deep);
        // The closed strip is 0.3 thick and follows the longer side. With equal sides the fence
        // runs along x, and Stand below makes the same choice.
        spot.CloseBox(wide >= deep ? wide : 0.3f, wide >= deep ? 0.3f : deep);
        spot.Stand(wide >= deep ? 0 : 90);
        // Pales begin half a step in from the end, so fences placed end to end keep their spacing
        // of 0.25. A length of 3 has 12 pales, from -1.375 to 1.375.
        for (var x = -length / 2 + 0.125f; x < length / 2; x += 0.25f)
            spot.Clay.Loft(new(x, 0, 0), Board with { Color = Board.Color * spot.Roll(0.92f, 1.12f) }, (0, 0.075f, 0.03f), (0.62f, 0.075f, 0.03f), (0.72f, 0.01f, 0.02f));
        foreach (var y in (float[])[0.2f, 0.48f]) spot.Clay.Beam(new(-length / 2, y, 0.05f), new(length / 2, y, 0.05f), 0.06f, Timber);
    }

    /// <summary>Planks across the way, on beams, with a rail on both sides.</summary>
    public static void Bridge(Spot spot)
    {
        var across = spot.Cells.X >= spot.Cells.Y;
        // From here on, length is the way that people walk and width the way across it, whichever
        // way the cells lie.
        var (length, width) = across ? (spot.Cells.X, spot.Cells.Y) : (spot.Cells.Y, spot.Cells.X);
        length += 0.7f; // it rests on both banks
        spot.OpenBox(across ? length : width, across ? width : length);
        spot.Stand(across ? 0 : 90);
        // Rounds down and then shares out the whole length: 3 cells make 3.7 with the banks, so 12
        // planks about 0.31 apart, with a gap of 0.03 between them.
        var planks = (int)(length / 0.3f);
        for (var i = 0; i < planks; i++)
        {
            var x = ((i + 0.5f) / planks - 0.5f) * length;
            // A gentle arch: the cosine is 1 in the middle, for a rise of 0.15, and falls towards
            // 0 at the ends, which leaves 0.03.
            var rise = 0.03f + 0.12f * MathF.Cos(x / length * MathF.PI);
            spot.Clay.Box(new(x, rise - 0.08f, spot.Roll(-0.04f, 0.04f)), new(length / planks - 0.03f, 0.1f, width - 0.06f),
                Board with { Color = Board.Color * spot.Roll(0.88f, 1.1f) }, 0.015f);
        }
        foreach (var side in (float[])[-1, 1])
        {
            var z = side * (width / 2 - 0.08f);
            // Closes a narrow strip under each rail. It lies inside the box opened above, so that
            // people can cross but not step off the side.
            spot.ClosePart(across ? new(0, z) : new(z, 0), across ? new(length, 0.1f) : new(0.1f, length));
            spot.Clay.Beam(new(-length / 2, -0.06f, z), new(length / 2, -0.06f, z), 0.16f, Timber);
            foreach (var y in (float[])[0.34f, 0.6f]) spot.Clay.Beam(new(-length / 2, y, z), new(length / 2, y, z), 0.07f, Board);
            // This counts the gaps, and the loop sets one post more. A length of 3.7 has 3 gaps
            // and 4 posts on each side. Adding 1 keeps the divisor above 0, and the cast to float
            // keeps the division from dropping its fraction.
            var posts = (int)(length / 1.3f) + 1;
            for (var i = 0; i <= posts; i++) spot.Clay.Box(new((i / (float)posts - 0.5f) * length, 0, z), new(0.14f, 0.72f, 0.14f), Timber);
        }
    }

    public static void Bench(Spot spot)
    {
        spot.CloseBox(1.1f, 0.5f);
        spot.Stand();
        foreach (var x in (float[])[-0.42f, 0.42f]) spot.Clay.Box(new(x, 0, 0), new(0.1f, 0.34f, 0.36f), Iron);
        spot.Clay.Box(new(0, 0.34f, 0), new(1.1f, 0.06f, 0.4f), Board);
        // The back rest is at positive z, so the bench faces the viewer.
        spot.Clay.Box(new(0, 0.52f, 0.2f), new(1.1f, 0.2f, 0.05f), Board);
    }

    public static void Signpost(Spot spot)
    {
        spot.Close(0.18f);
        spot.Stand();
        spot.Clay.Beam(default, new(0, 1.5f, 0), 0.10f, Timber);
        // Five corners make a board with a point: this one points right, the lower one left. Both
        // hang in front of the post.
        spot.Clay.Face(Board, new Vector3(-0.5f, 1.02f, -0.07f), new(-0.5f, 1.28f, -0.07f),
            new(0.36f, 1.28f, -0.07f), new(0.52f, 1.15f, -0.07f), new(0.36f, 1.02f, -0.07f));
        spot.Clay.Face(Tint(Board, 0.85f), new Vector3(-0.36f, 0.72f, -0.07f), new(-0.52f, 0.84f, -0.07f),
            new(-0.36f, 0.96f, -0.07f), new(0.42f, 0.96f, -0.07f), new(0.42f, 0.72f, -0.07f));
    }

    public static void Hay(Spot spot)
    {
        spot.Close(0.55f);
        spot.Stand(spot.Roll(0, 360));
        for (var i = 0; i < 70; i++)
        {
            // Runs from 0.99 down to 0.01 and so covers the upper half of a ball. It stays below
            // 1, so the root below never gets a negative number.
            var height = 1 - (i + 0.5f) / 70;
            // The golden angle again, as in the crowns of trees, to spread the tufts without rows.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var ring = MathF.Sqrt(1 - height * height);
            spot.Clay.Bead(new(sin * ring * 0.62f, height * 0.85f, cos * ring * 0.62f), 0.13f, Straw with { Color = Straw.Color * spot.Roll(0.84f, 1.1f) });
        }
        // A large ball inside fills the heap, so no gaps show between the tufts.
        spot.Clay.Bead(new(0, 0.3f, 0), 0.52f, Straw);
    }

    /// <summary>A standing stone table with a bowl of fire: a place of the old light.</summary>
    public static void Brazier(Spot spot)
    {
        spot.Close(0.36f);
        spot.Stand();
        spot.Clay.Turned(default, Stone with { Stuff = Stuff.Rock }, 8, (0, 0.34f), (0.14f, 0.30f), (0.2f, 0.16f), (0.62f, 0.14f), (0.72f, 0.30f), (0.86f, 0.36f));
        for (var i = 0; i < 9; i++)
        {
            // Each tongue of fire rolls one height, and its profile is scaled by it, widest at 0.3
            // and ending in a point. They start at 0.82, just below the bowl's rim at 0.86, and so
            // seem to rise out of it.
            var height = spot.Roll(0.16f, 0.42f);
            var glow = Flame with { Color = Noise.Mix(new(1, 0.42f, 0.16f), new(1, 0.86f, 0.44f), spot.Roll()) };
            spot.Clay.Turned(new(spot.Roll(-0.2f, 0.2f), 0.82f, spot.Roll(-0.2f, 0.2f)), glow, 7, (0, 0.07f), (height * 0.3f, 0.1f), (height * 0.7f, 0.05f), (height, 0));
        }
        spot.Lamp(new(0, 1.3f, -0.1f), 5.6f, TorchLight);
        spot.Effect("brazier_fire", new(0, 0.92f, 0));
    }
}
