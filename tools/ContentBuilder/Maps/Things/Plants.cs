/*
 * Grows trees, bushes, flowers, reeds, mushrooms and grass out of beads, beams and turned shapes,
 * varied by the rolls of the Spot. Near and far trees share GrowTree and GrowPine, which call
 * Stand themselves, so a caller sees to Stray and Close beforehand. Crown makes the leaves of both
 * trees and bushes, and Grass also fills in around flowers and reeds. Trees and bushes close some
 * ground; the small plants call no Close.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Maps.Painting;

namespace Lanternvale.ContentBuilder.Maps.Things;

/// <summary>What grows.</summary>
internal static class Plants
{
    private static readonly Vector3[] Greens = [new(0.40f, 0.58f, 0.28f), new(0.48f, 0.64f, 0.30f), new(0.34f, 0.53f, 0.33f)];
    private static readonly Vector3[] Blossoms = [new(0.98f, 0.86f, 0.44f), new(0.94f, 0.52f, 0.60f), new(0.92f, 0.92f, 0.98f), new(0.66f, 0.56f, 0.90f)];

    /// <summary>Trees as they look from far away: small, and three in a cell.</summary>
    public static void Wood(Spot spot) => Far(spot, GrowTree);

    public static void FarPines(Spot spot) => Far(spot, GrowPine);

    private static void Far(Spot spot, Action<Spot, float> grow)
    {
        // Closes the ground once for all three trees, while each tree strays and stands on its
        // own.
        spot.Close(0.5f);
        for (var i = 0; i < 3; i++)
        {
            spot.Stray(0.4f);
            grow(spot, 0.4f);
        }
    }

    public static void Tree(Spot spot)
    {
        spot.Stray(0.32f);
        spot.Close(0.34f);
        GrowTree(spot, 1);
    }

    public static void Pine(Spot spot)
    {
        spot.Stray(0.32f);
        spot.Close(0.30f);
        GrowPine(spot, 1);
    }

    private static void GrowTree(Spot spot, float size)
    {
        // The size goes into Stand and nowhere else, so the measures below are those of a
        // full-sized tree. Far trees come out at about 0.35 to 0.49 of them.
        spot.Stand(spot.Roll(0, 360), size * spot.Roll(0.88f, 1.22f));
        // The order of the arms matters, as a roll above 0.93 is above 0.88 too: 0.95 gives
        // orange, 0.90 pink, and the rest one of the greens.
        var leaf = spot.Roll() switch
        {
            > 0.93f => new Vector3(0.92f, 0.62f, 0.30f),
            > 0.88f => new(0.93f, 0.66f, 0.66f),
            _ => spot.Pick(Greens),
        };
        // The pairs are height and radius, from the ground up. The trunk ends at 1.7, inside the
        // crown, whose lowest bunches hang near 1.46.
        spot.Clay.Turned(default, Colors.Bark, 8, (0, 0.30f), (0.22f, 0.18f), (1.1f, 0.13f), (1.7f, 0.09f));
        for (var i = 0; i < 3; i++) spot.Clay.Beam(new(0, 0.9f, 0), new(spot.Roll(-0.6f, 0.6f), 1.7f, spot.Roll(-0.6f, 0.6f)), 0.09f, Colors.Bark);
        Crown(spot, new(0, 1.95f, 0), new(0.98f, 0.80f, 0.98f), 95, leaf);
    }

    private static void GrowPine(Spot spot, float size)
    {
        spot.Stand(spot.Roll(0, 360), size * spot.Roll(0.85f, 1.2f));
        var leaf = Noise.Mix(new(0.22f, 0.42f, 0.34f), new(0.33f, 0.52f, 0.34f), spot.Roll());
        spot.Clay.Turned(default, Colors.Bark, 7, (0, 0.2f), (0.6f, 0.14f));
        for (var layer = 0; layer < 7; layer++)
        {
            // Rings shrink on the way up: the lowest has radius 0.92 and 20 twigs, the seventh
            // about 0.17 and 7.
            var (height, radius) = (0.55f + layer * 0.38f, 0.92f * (1 - layer / 7.4f));
            var twigs = 5 + (int)(radius * 17);
            for (var i = 0; i < twigs; i++)
            {
                // Adding the layer turns each ring one radian further than the last, so that twigs
                // don't line up in columns.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / twigs + layer);
                var reach = radius * spot.Roll(0.72f, 1);
                // The outer bead droops by about a quarter of its reach. The larger, darker one at
                // 55% of the way fills the space towards the trunk.
                spot.Clay.Bead(new(sin * reach, height - reach * 0.24f, cos * reach), 0.17f, new(leaf * spot.Roll(0.85f, 1.2f), Stuff.Leaves));
                spot.Clay.Bead(new(sin * reach * 0.55f, height, cos * reach * 0.55f), 0.22f, new(leaf * 0.84f, Stuff.Leaves));
            }
        }
        // A last bead closes the tip, above the top ring at 2.83.
        spot.Clay.Bead(new(0, 3.2f, 0), 0.12f, new(leaf * 1.15f, Stuff.Leaves));
    }

    public static void Bush(Spot spot)
    {
        spot.Stray(0.2f);
        spot.Close(0.36f);
        // Varies the size but not the turn, because the blossoms below are meant for the side that
        // faces the viewer.
        spot.Stand(0, spot.Roll(0.85f, 1.15f));
        var leaf = spot.Pick(Greens);
        Crown(spot, new(0, 0.26f, 0), new(0.50f, 0.34f, 0.44f), 34, leaf);
        if (spot.Roll() < 0.4f) spot.Effect("fireflies", new(0, 0.6f, 0));
        if (spot.Roll() < 0.5f) return;
        var blossom = spot.Pick(Blossoms);
        for (var i = 0; i < 12; i++)
        {
            // Height is at least 0.1, so the vector is never zero and can be normalized. Depth
            // leans to negative z, which puts most blossoms in front.
            var way = Vector3.Normalize(new(spot.Roll(-1, 1), spot.Roll(0.1f, 1), spot.Roll(-1, 0.4f)));
            // This shape is a little larger than the crown's reach of 0.50, 0.34 and 0.44, or the
            // blossoms would sink into the leaves.
            spot.Clay.Bead(new Vector3(0, 0.26f, 0) + way * new Vector3(0.58f, 0.44f, 0.52f), 0.045f, new(blossom));
        }
    }

    public static void Flowers(Spot spot)
    {
        // Picked once, before the loop, so that a patch has flowers of one colour.
        var blossom = spot.Pick(Blossoms);
        for (var i = 0; i < 9; i++)
        {
            var foot = new Vector3(spot.Roll(-0.5f, 0.5f), 0, spot.Roll(-0.5f, 0.5f));
            var top = foot + new Vector3(0, spot.Roll(0.14f, 0.26f), 0);
            spot.Stand();
            spot.Clay.Beam(foot, top, 0.016f, new(new(0.36f, 0.54f, 0.26f)));
            for (var petal = 0; petal < 5; petal++)
            {
                // Five petals in a flattened ring, 0.042 to the sides but 0.026 up and down. The
                // upper ones also come forward, up to 0.03.
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
                spot.Clay.Bead(top + new Vector3(sin * 0.042f, cos * 0.026f, -0.01f - cos * 0.02f), 0.03f, new(blossom));
            }
            spot.Clay.Bead(top + new Vector3(0, 0.02f, -0.03f), 0.024f, new(new(0.98f, 0.80f, 0.34f)));
        }
        Grass(spot, 10, 0.2f);
    }

    public static void Reeds(Spot spot)
    {
        // Grass comes first because it calls Stand, which the stems below rely on.
        Grass(spot, 18, 0.62f);
        for (var i = 0; i < 3; i++)
        {
            var foot = new Vector3(spot.Roll(-0.3f, 0.3f), 0, spot.Roll(-0.3f, 0.3f));
            spot.Clay.Beam(foot, foot + new Vector3(0.03f, 0.66f, 0), 0.02f, new(new(0.46f, 0.56f, 0.28f)));
            // The brown head starts at 0.6, below the stem's end at 0.66 and with the same lean,
            // so the two join without a gap.
            spot.Clay.Beam(foot + new Vector3(0.03f, 0.6f, 0), foot + new Vector3(0.035f, 0.82f, 0), 0.07f, new(new(0.44f, 0.28f, 0.18f)));
        }
    }

    public static void Mushrooms(Spot spot)
    {
        spot.Stand();
        for (var i = 0; i < 4; i++)
        {
            var foot = new Vector3(spot.Roll(-0.4f, 0.4f), 0, spot.Roll(-0.35f, 0.35f));
            var size = spot.Roll(0.5f, 1);
            spot.Clay.Turned(foot, new(new(0.94f, 0.88f, 0.78f)), 8, (0, 0.06f * size), (0.2f * size, 0.045f * size));
            // The cap starts at 0.15 of the size while the stem goes up to 0.2, so the stem ends
            // inside it. The last radius of 0 closes the top.
            spot.Clay.Turned(foot, new(new(0.84f, 0.30f, 0.24f)), 12, (0.15f * size, 0.17f * size),
                (0.22f * size, 0.15f * size), (0.29f * size, 0.08f * size), (0.31f * size, 0));
        }
    }

    /// <summary>Tufts of blades that fan out, as they stand all over a lawn.</summary>
    public static void Grass(Spot spot, int blades, float height)
    {
        spot.Stand();
        var tuft = Vector3.Zero;
        for (var i = 0; i < blades; i++)
        {
            // Every fifth blade starts a new tuft. A count that 5 doesn't divide leaves the last
            // one lopsided: of 18 blades the final three lean -1, -0.5 and 0.
            if (i % 5 == 0) tuft = new(spot.Roll(-0.5f, 0.5f), 0, spot.Roll(-0.5f, 0.5f));
            var lean = (i % 5 - 2) / 2f;
            var foot = tuft + new Vector3(lean * 0.05f, 0, spot.Roll(-0.04f, 0.04f));
            // Outer blades bend sideways by 0.45 of the height and are 30% shorter. At a height of
            // 0.62 the middle blade gets 0.62 and the outer ones 0.43, before the rolls.
            var top = foot + new Vector3(lean * height * 0.45f + spot.Roll(-0.02f, 0.02f), height * (1 - 0.3f * lean * lean) * spot.Roll(0.8f, 1.1f), 0);
            var color = Noise.Mix(new(0.36f, 0.54f, 0.26f), new(0.60f, 0.72f, 0.36f), spot.Roll());
            // Blades take the light of the ground that they stand on.
            spot.Clay.Facet(foot - new Vector3(0.02f, 0, 0), top, foot + new Vector3(0.02f, 0, 0), Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, new(color));
        }
    }

    /// <summary>Bunches of leaves over a rounded shape, lighter towards the top.</summary>
    private static void Crown(Spot spot, Vector3 middle, Vector3 reach, int bunches, Vector3 leaf)
    {
        // A dark ball inside the crown, so that gaps between the bunches look like shade and not
        // like holes.
        spot.Clay.Bead(middle, MathF.Min(reach.X, reach.Y) * 0.82f, new(leaf * 0.6f, Stuff.Leaves));
        for (var i = 0; i < bunches; i++)
        {
            // Evenly around a ball, from the top down; the lowest part stays open for the trunk.
            var height = 1 - (i + 0.5f) / bunches * 1.62f;
            // 2.39996 radians is the golden angle, about 137.5 degrees; it keeps bunches from
            // falling into rows, whatever their number.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var ring = MathF.Sqrt(MathF.Max(0, 1 - height * height));
            var lumpy = spot.Roll(0.82f, 1.06f);
            var at = middle + new Vector3(sin * ring, height, cos * ring) * reach * lumpy;
            var shade = 0.86f + 0.20f * height + spot.Roll(-0.09f, 0.11f);
            // The cube root makes bunches shrink less than the crown: a reach of 0.5 still gives
            // them 79% of the size they have at 1.
            spot.Clay.Bead(at, spot.Roll(0.17f, 0.27f) * MathF.Cbrt(reach.X), new(leaf * shade, Stuff.Leaves));
        }
    }
}
