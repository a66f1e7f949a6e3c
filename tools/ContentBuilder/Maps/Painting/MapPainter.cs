/*
 * Paints windows of the map into textures. Paint waits for a free place, then PaintNow fills a
 * Sheet with ground and clay at twice the picture's resolution. Each row of pixels is turned into
 * samples by Take, lit in batches by Light, and averaged back to pixels by Write. Light joins
 * surface colour, sun and shadow, sky, and nearby lamps, with Openness darkening corners. The
 * shadows are built once per painter and shared by its windows.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>A part of the picture, in pixels from its lower left corner; the corner lies at the ground's place 0, 0.</summary>
public readonly record struct Window(string Name, int Left, int Low, int Width, int Height);

/// <summary>Paints what the game's camera would see of the clay: every sample twice as fine as the picture, lit and put together.</summary>
public sealed class MapPainter(Clay clay, GroundMap ground, Mood mood, IReadOnlyList<Lamp> lamps, int pixelsPerUnit)
{
    /// <summary>
    /// Take and the averaging are written for two by two samples, so Fine can't change alone.
    /// Margin must stay above the largest offset in Near, 26, because Openness reads that far
    /// beyond the window.
    /// </summary>
    private const int Fine = 2, Margin = 40;
    private static readonly (int X, int Y)[] Near = [(-9, 2), (8, 5), (3, -10), (-4, 11), (-24, -8), (22, -14), (16, 22), (-14, 26)];

    /// <summary>As many are painted at once as the memory allows.</summary>
    private static readonly SemaphoreSlim Sheets = new(Memory.Fits(megabytes: 32));

    private readonly Eye _eye = Eye.Camera(pixelsPerUnit * Fine);
    private readonly Shadows _shadows = new(clay, mood.ToSun, new(ground.Columns, ground.Rows));

    public Texture Paint(Window window)
    {
        // The wait stands outside the try, so a place is released only if it was gained, and also
        // when painting fails.
        Sheets.Wait();
        try { return PaintNow(window); }
        finally { Sheets.Release(); }
    }

    private Texture PaintNow(Window window)
    {
        var (name, left, low, width, height) = window;
        using var sheet = new Sheet(_eye, clay, left * Fine - Margin, low * Fine - Margin, width * Fine + 2 * Margin, height * Fine + 2 * Margin);
        sheet.LayGround();
        sheet.Draw();
        var near = LampsNear(left, low, width, height);
        var pixels = new byte[width * height * 4];
        var samples = new List<Sample>();
        // Holds, for each pixel of the row, the number of samples up to and including its own,
        // since a pixel has either one or four.
        var ends = new int[width];
        for (var y = 0; y < height; y++)
        {
            samples.Clear();
            for (var x = 0; x < width; x++)
            {
                Take(sheet, Margin + x * Fine, Margin + y * Fine, samples);
                ends[x] = samples.Count;
            }
            var colors = Light(sheet, samples, near);
            // i is the pixel's first sample. With ends of 1 and 5, pixel 0 takes colour 0 and
            // pixel 1 the average of colours 1 to 4. Rows are written from the bottom up, because
            // y counts upwards but the texture starts at the top.
            for (int x = 0, i = 0; x < width; i = ends[x++])
                Write(pixels.AsSpan(((height - 1 - y) * width + x) * 4, 4),
                    ends[x] == i + 1 ? colors[i] : (colors[i] + colors[i + 1] + colors[i + 2] + colors[i + 3]) / 4);
        }
        return new(name, width, height, pixels) { IsPainting = true };
    }

    /// <summary>Where all four samples of a pixel see the same thing, one stands for all.</summary>
    private static void Take(Sheet sheet, int x, int y, List<Sample> samples)
    {
        Vector3 a = sheet.Normal(x, y), b = sheet.Normal(x + 1, y), c = sheet.Normal(x, y + 1), d = sheet.Normal(x + 1, y + 1);
        var first = sheet.Index(x, y);
        // The single sample keeps one normal for the slopes in Openness but is lit by the sum of
        // all four, which Light normalizes.
        if (IsSame(first + 1) && IsSame(first + sheet.Stride) && IsSame(first + sheet.Stride + 1)) samples.Add(new(x, y, a, a + b + c + d));
        else samples.AddRange(new(x, y, a, a), new(x + 1, y, b, b), new(x, y + 1, c, c), new(x + 1, y + 1, d, d));

        bool IsSame(int other) => MathF.Abs(sheet.Distance[other] - sheet.Distance[first]) < 0.06f && sheet.IsAlike(first, other);
    }

    private Vector3[] Light(Sheet sheet, List<Sample> samples, List<Lamp> near)
    {
        var colors = new Vector3[samples.Count];
        Span<Sample> some = stackalloc Sample[Numbers.Count];
        for (var from = 0; from < colors.Length; from += some.Length)
        {
            // The last batch is filled up with copies of the last sample, and their colours are
            // dropped below. With batches of 8 and 13 samples, the second holds samples 8 to 12
            // and three copies.
            for (var i = 0; i < some.Length; i++) some[i] = samples[Math.Min(from + i, colors.Length - 1)];
            var lit = Light(sheet, some, near);
            for (var i = 0; i < some.Length && from + i < colors.Length; i++) colors[from + i] = lit[i];
        }
        return colors;
    }

    private Triples Light(Sheet sheet, ReadOnlySpan<Sample> samples, List<Lamp> near)
    {
        var count = samples.Length;
        Span<Vector3> places = stackalloc Vector3[count], normals = stackalloc Vector3[count], colors = stackalloc Vector3[count];
        Span<int> stuffs = stackalloc int[count];
        Span<float> glows = stackalloc float[count], suns = stackalloc float[count];
        for (var i = 0; i < count; i++)
        {
            var (x, y, _, facingTo) = samples[i];
            var look = sheet.Look(sheet.Index(x, y));
            places[i] = sheet.Place(x, y);
            normals[i] = Vector3.Normalize(facingTo);
            colors[i] = look.Color;
            stuffs[i] = (int)look.Stuff;
            glows[i] = look.Glow;
            var facing = Vector3.Dot(normals[i], mood.ToSun);
            if (look.Stuff == Stuff.Leaves) facing = facing * 0.7f + 0.3f; // light shines through
            // Faces turned away from the sun need no shadow lookup. The others ask from 0.04 units
            // above the surface, so that a face doesn't shade itself.
            suns[i] = facing > 0 ? facing * 1.25f * _shadows.Light(places[i] + normals[i] * 0.04f) : 0;
        }
        Triples at = new(places), normal = new(normals), own = new(colors), color = default;
        var stuff = new Vector<int>(stuffs);
        foreach (var one in Enum.GetValues<Stuff>())
        {
            var isOne = Vector.Equals(stuff, new((int)one));
            if (isOne == Vector<int>.Zero) continue;
            // Ground takes its colour from the map by place and ignores the look's own; all other
            // stuffs shade their own colour.
            color = Triples.Choose(isOne, one == Stuff.Ground ? ground.ColorAt(at.X, at.Z) : own * Surfaces.Shade(one, at, normal), color);
        }
        var open = Openness(sheet, samples);
        var light = mood.Around(normal) * open + mood.Sun * new Numbers(suns);
        foreach (var lamp in near) light += From(lamp, at, normal) * (0.4f + 0.6f * open);
        // Glow is a lower limit, not an addition: a glowing thing keeps that share of its own
        // colour in the dark and gains nothing in bright light.
        return Triples.Max(color * light, own * new Numbers(glows));
    }

    private Triples From(in Lamp lamp, Triples at, Triples normal)
    {
        var way = lamp.At - at;
        var distance = Numbers.Sqrt(Triples.Dot(way, way));
        // Falls to 0 at the lamp's reach, which is why LampsNear may leave out lamps further off.
        // Squared below, it gives a quarter of the light at half the reach.
        var fade = Numbers.Max(0, 1 - distance / lamp.Reach);
        // Faces turned away still get 0.45 of the light. The lower limit of 0.1 avoids dividing by
        // zero at the lamp itself.
        return lamp.Color * (mood.LampStrength * fade * fade * (0.45f + 0.55f * Numbers.Max(0, Triples.Dot(way, normal) / Numbers.Max(0.1f, distance))));
    }

    /// <summary>Corners and feet of things are darker: less sky reaches them. What counts is how far the neighbours rise above the surface.</summary>
    private Numbers Openness(Sheet sheet, ReadOnlySpan<Sample> samples)
    {
        var count = samples.Length;
        Span<float> distances = stackalloc float[count], slopesX = stackalloc float[count], slopesY = stackalloc float[count];
        Span<int> places = stackalloc int[count];
        for (var i = 0; i < count; i++)
        {
            var normal = samples[i].Normal;
            // Negative for faces turned to the viewer. The cap at -0.25 keeps faces seen edge-on
            // from getting endless slopes.
            var steep = MathF.Min(-0.25f, Vector3.Dot(normal, _eye.Forward)) * _eye.Scale;
            places[i] = sheet.Index(samples[i].X, samples[i].Y);
            distances[i] = sheet.Distance[places[i]];
            slopesX[i] = Vector3.Dot(normal, _eye.Right) / steep;
            slopesY[i] = Vector3.Dot(normal, _eye.Up) / steep;
        }
        Numbers own = new(distances), slopeX = new(slopesX), slopeY = new(slopesY), hidden = 0;
        foreach (var (dx, dy) in Near)
        {
            // The index of an offset is added to that of a place, so Index must stay linear, with
            // 0, 0 at 0.
            for (var i = 0; i < count; i++) distances[i] = sheet.Distance[places[i] + sheet.Index(dx, dy)];
            // The distance the surface would have there if it went on flat, less the real one:
            // above 0, the neighbour stands out towards the viewer.
            var rise = own - slopeX * dx - slopeY * dy - new Numbers(distances);
            // Small rises are taken for the surface itself and large ones for things far in front.
            // Between them the weight falls with height: a rise of 0.55 counts 0.65.
            hidden += Numbers.Choose((rise > 0.03f) & (rise < 1.1f), 1 - rise / 1.1f * 0.7f, 0);
        }
        return 1 - 0.62f * hidden / Near.Length;
    }

    private List<Lamp> LampsNear(int left, int low, int width, int height)
    {
        var middle = new Vector2(left + width / 2f, low + height / 2f) / pixelsPerUnit;
        var reach = new Vector2(width, height).Length() / 2 / pixelsPerUnit;
        return [.. lamps.Where(lamp => Vector2.Distance(Flat(lamp.At), middle) < reach + lamp.Reach)];

        // The same projection as the camera's Up, in world units. A lamp's reach stays a circle of
        // the same radius in it, so comparing distances in the picture drops no lamp that matters.
        static Vector2 Flat(Vector3 at) => new(at.X, at.Z * Eye.Sin + at.Y * Eye.Cos);
    }

    private static void Write(Span<byte> pixel, Vector3 color)
    {
        // Soften stays within 0 and 1, so the byte can't overflow: a value of 1.0 becomes about
        // 0.91 and is written as 232.
        for (var i = 0; i < 3; i++) pixel[i] = (byte)(Soften(color[i]) * 255 + 0.5f);
        pixel[3] = 255;
    }

    /// <summary>Bright light fades out towards white instead of being cut off.</summary>
    private static float Soften(float value) => value < 0.75f ? MathF.Max(0, value) : 1 - 0.25f * MathF.Exp(-(value - 0.75f) / 0.25f);

    /// <summary>Where on the sheet, which way it faces, and which way the light finds it to face.</summary>
    private readonly record struct Sample(int X, int Y, Vector3 Normal, Vector3 FacingTo);
}
