/*
 * Makes the ground and its plants in code. Lay builds a flat square whose texture Paint fills
 * pixel by pixel with the colour from Ground, and a second mesh of grass and flowers from Plants.
 * Both use the same Noise and the same stretched distance from the origin, so the plants keep off
 * the painted clearing.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>A piece of ground to stand on: grass with a sandy clearing, tufts and flowers, all made here.</summary>
internal static class Meadow
{
    private const int Pixels = 1024;
    private static readonly Color Earth = Color.Bytes(126, 104, 66), Grass = Color.Bytes(118, 158, 78),
        Moss = Color.Bytes(84, 132, 74), Sand = Color.Bytes(204, 172, 128), Shade = Color.Bytes(172, 138, 102);

    /// <summary>Ground of some width around the origin with a clearing of some radius.</summary>
    public static void Lay(float width, float clearing)
    {
        var ground = new SceneObject("ground").Add<MeshRenderer>();
        ground.Mesh = Flat(width);
        ground.Texture = new("meadow", Pixels, Pixels, Paint(width, clearing));

        var plants = new SceneObject("plants").Add<MeshRenderer>();
        plants.Mesh = Plants(width, clearing);
    }

    private static BodyMesh Flat(float width)
    {
        // Corners run from 0 to 1 and serve as texture coordinates too; less a half and times the
        // width, 26 gives -13 to 13.
        BodyVertex Corner(float x, float z) =>
            new(new Vector3(x - 0.5f, 0, z - 0.5f) * width, Vector3.UnitY, new(x, z), uint.MaxValue, 0, 0, 255, 0);
        return new("ground", [Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0)], [0, 1, 2, 0, 2, 3], []);
    }

    private static byte[] Paint(float width, float clearing)
    {
        var pixels = new byte[Pixels * Pixels * 4];
        // Rows can be painted at the same time because each writes only its own part of the array
        // and Noise keeps no state.
        Parallel.For(0, Pixels, row =>
        {
            for (var column = 0; column < Pixels; column++)
            {
                // The half takes the middle of the pixel. With a width of 26, column 0 lies at
                // about -12.99.
                var at = new Vector2(column + 0.5f, row + 0.5f) / Pixels * width - new Vector2(width / 2);
                var packed = Ground(at, clearing).Pack();
                BitConverter.TryWriteBytes(pixels.AsSpan((row * Pixels + column) * 4), packed);
            }
        });
        return pixels;
    }

    private static Color Ground(Vector2 at, float clearing)
    {
        var rough = Noise.At(at * 0.6f) * 0.6f + Noise.At(at * 2.3f) * 0.4f;
        var fine = Noise.At(at * 9) - 0.5f;
        var grass = Color.Lerp(Moss, Grass, Math.Clamp(rough * 1.6f - 0.3f + fine * 0.5f, 0, 1));
        var sand = Color.Lerp(Shade, Sand, Math.Clamp(rough * 1.2f + fine * 0.6f, 0, 1));
        // Stretching Y makes the clearing an ellipse: a radius of 5.6 reaches 5.6 along x but only
        // about 4.15 along z. Plants repeats the 1.35 and must keep the same value.
        var edge = at with { Y = at.Y * 1.35f };
        // The rough noise moves the edge by up to 1.2 inwards or outwards, and the fine noise
        // frays it.
        var inside = Math.Clamp((clearing + (rough - 0.5f) * 2.4f - edge.Length()) * 1.6f + fine * 0.7f, 0, 1);
        // Smooths the step, 3t² - 2t³: 0.25 becomes about 0.16, while 0, 0.5 and 1 stay.
        inside *= inside * (3 - 2 * inside);
        var path = Color.Lerp(grass, sand, inside);
        // The product is greatest halfway, 0.25 × 1.4 = 0.35, and nothing at either end.
        return Color.Lerp(path, Earth, inside * (1 - inside) * 1.4f); // worn earth along the edge
    }

    private static BodyMesh Plants(float width, float clearing)
    {
        var vertices = new List<BodyVertex>();
        var indices = new List<ushort>();
        // The fixed seed gives the same meadow each time. One draw more or less anywhere changes
        // the plants that follow.
        var random = new Random(7);
        // Indices are ushort. A plant has at most 24 vertices for its blades and 30 for its
        // flower, so 1100 tries stay within 59400; many more could pass 65535 and wrap.
        for (var i = 0; i < 1100; i++)
        {
            var at = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * width;
            // Keeps 0.9 clear beyond the sand's mean edge, and leaves bare patches where the noise
            // is low.
            if ((at with { Y = at.Y * 1.35f }).Length() < clearing + 0.9f || Noise.At(at * 0.5f) < 0.42f) continue;
            var flower = random.Next(7) == 0 ? random.Next(3) : -1;
            for (var blade = 0; blade < 4; blade++) AddBlade(new(at.X, 0, at.Y), random);
            if (flower >= 0) AddFlower(new(at.X, 0, at.Y), flower, random);
        }
        return new("plants", [.. vertices], [.. indices], []);

        void AddBlade(Vector3 root, Random dice)
        {
            var lean = new Vector3(dice.NextSingle() - 0.5f, 0, dice.NextSingle() - 0.5f) * 0.3f;
            var foot = root + lean * 0.5f;
            var tip = foot + lean * 0.5f + new Vector3(0, 0.14f + dice.NextSingle() * 0.16f, 0);
            var low = Color.Lerp(Moss, Grass, dice.NextSingle());
            Triangle(foot - new Vector3(0.035f, 0, 0), tip, foot + new Vector3(0.035f, 0, 0), low, Color.Lerp(low, Color.Bytes(206, 220, 120), 0.5f));
        }

        void AddFlower(Vector3 root, int kind, Random dice)
        {
            var color = kind switch { 0 => Color.Bytes(255, 236, 150), 1 => Color.Bytes(240, 150, 170), _ => Color.Bytes(236, 240, 255) };
            var heart = root + new Vector3(0, 0.26f + dice.NextSingle() * 0.08f, 0);
            for (var leaf = 0; leaf < 5; leaf++)
            {
                var (sin, cos) = MathF.SinCos(leaf * MathF.Tau / 5);
                // A leaf takes 0.8 of its fifth of the circle, 57.6 of 72 degrees, which leaves a
                // gap before the next.
                var (nextSin, nextCos) = MathF.SinCos((leaf + 0.8f) * MathF.Tau / 5);
                Triangle(heart, heart + new Vector3(cos, 0.3f, sin) * 0.07f, heart + new Vector3(nextCos, 0.3f, nextSin) * 0.07f, color, color);
            }
        }

        void Triangle(Vector3 a, Vector3 b, Vector3 c, Color low, Color high)
        {
            foreach (var turned in (bool[])[false, true]) // seen from both sides
            {
                var first = (ushort)vertices.Count;
                vertices.Add(new(a, Vector3.UnitY, default, low.Pack(), 0, 0, 255, 0));
                vertices.Add(new(b, Vector3.UnitY, default, high.Pack(), 0, 0, 255, 0));
                vertices.Add(new(c, Vector3.UnitY, default, low.Pack(), 0, 0, 255, 0));
                // The second copy swaps its last two corners, which reverses the winding and so
                // the side that it faces.
                indices.AddRange(turned ? [first, (ushort)(first + 2), (ushort)(first + 1)] : [first, (ushort)(first + 1), (ushort)(first + 2)]);
            }
        }
    }
}
