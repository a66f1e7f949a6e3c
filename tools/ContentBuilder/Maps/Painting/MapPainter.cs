using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Maps.Painting;

/// <summary>Paints what the game's camera would see of the clay: every sample twice as fine as the picture, lit and put together.</summary>
public sealed class MapPainter(Clay clay, GroundMap ground, Mood mood, IReadOnlyList<Lamp> lamps, int pixelsPerUnit)
{
    private const int Fine = 2, Margin = 40;
    private static readonly (int X, int Y)[] Near = [(-9, 2), (8, 5), (3, -10), (-4, 11), (-24, -8), (22, -14), (16, 22), (-14, 26)];

    private readonly Eye _eye = Eye.Camera(pixelsPerUnit * Fine);
    private readonly Shadows _shadows = new(clay, mood.ToSun, new(ground.Columns, ground.Rows));

    /// <summary>A part of the picture, in pixels from its lower left corner; the corner lies at the ground's place 0, 0.</summary>
    public Texture Paint(string name, int left, int low, int width, int height)
    {
        using var sheet = new Sheet(_eye, left * Fine - Margin, low * Fine - Margin, width * Fine + 2 * Margin, height * Fine + 2 * Margin);
        sheet.LayGround();
        sheet.Draw(clay);
        var near = LampsNear(left, low, width, height);
        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                Write(pixels.AsSpan(((height - 1 - y) * width + x) * 4, 4), Mix(sheet, Margin + x * Fine + (Margin + y * Fine) * sheet.Width, near));
        return new(name, width, height, pixels) { IsPainting = true };
    }

    /// <summary>Where all four samples of a pixel see the same thing, one stands for all.</summary>
    private Vector3 Mix(Sheet sheet, int first, List<Lamp> near)
    {
        int b = first + 1, c = first + sheet.Width, d = c + 1;
        var normals = sheet.Normal;
        if (IsSame(b) && IsSame(c) && IsSame(d)) return Light(sheet, first, normals[first] + normals[b] + normals[c] + normals[d], near);
        return (Light(sheet, first, normals[first], near) + Light(sheet, b, normals[b], near) + Light(sheet, c, normals[c], near) + Light(sheet, d, normals[d], near)) / 4;

        bool IsSame(int other) => MathF.Abs(sheet.Distance[other] - sheet.Distance[first]) < 0.06f && sheet.Look[other].IsLike(sheet.Look[first]);
    }

    private Vector3 Light(Sheet sheet, int index, Vector3 facingTo, List<Lamp> near)
    {
        var (at, look, normal) = (sheet.Place(index), sheet.Look[index], Vector3.Normalize(facingTo));
        var color = look.Stuff == Stuff.Ground ? ground.ColorAt(at.X, at.Z) : Surfaces.Color(look, at, normal);
        var open = Openness(sheet, index);
        var light = mood.Around(normal) * open;
        var facing = Vector3.Dot(normal, mood.ToSun);
        if (look.Stuff == Stuff.Leaves) facing = facing * 0.7f + 0.3f; // light shines through
        if (facing > 0) light += mood.Sun * (facing * 1.25f * _shadows.Light(at + normal * 0.04f));
        foreach (var lamp in near) light += From(lamp, at, normal) * (0.4f + 0.6f * open);
        return Vector3.Max(color * light, look.Color * look.Glow);
    }

    private Vector3 From(in Lamp lamp, Vector3 at, Vector3 normal)
    {
        var way = lamp.At - at;
        var distance = way.Length();
        if (distance >= lamp.Reach) return Vector3.Zero;
        var fade = 1 - distance / lamp.Reach;
        return lamp.Color * (mood.LampStrength * fade * fade * (0.45f + 0.55f * MathF.Max(0, Vector3.Dot(way, normal) / MathF.Max(0.1f, distance))));
    }

    /// <summary>Corners and feet of things are darker: less sky reaches them. What counts is how far the neighbours rise above the surface.</summary>
    private float Openness(Sheet sheet, int index)
    {
        var (own, normal, hidden) = (sheet.Distance[index], sheet.Normal[index], 0f);
        var steep = MathF.Min(-0.25f, Vector3.Dot(normal, _eye.Forward)) * _eye.Scale;
        var (slopeX, slopeY) = (Vector3.Dot(normal, _eye.Right) / steep, Vector3.Dot(normal, _eye.Up) / steep);
        foreach (var (dx, dy) in Near)
        {
            var other = index + dx + dy * sheet.Width;
            if ((uint)other >= (uint)(sheet.Width * sheet.Height)) continue;
            var rise = own - slopeX * dx - slopeY * dy - sheet.Distance[other];
            if (rise is > 0.03f and < 1.1f) hidden += 1 - rise / 1.1f * 0.7f;
        }
        return 1 - 0.62f * hidden / Near.Length;
    }

    private List<Lamp> LampsNear(int left, int low, int width, int height)
    {
        var middle = new Vector2(left + width / 2f, low + height / 2f) / pixelsPerUnit;
        var reach = new Vector2(width, height).Length() / 2 / pixelsPerUnit;
        return [.. lamps.Where(lamp => Vector2.Distance(Flat(lamp.At), middle) < reach + lamp.Reach)];

        static Vector2 Flat(Vector3 at) => new(at.X, at.Z * Eye.Sin + at.Y * Eye.Cos);
    }

    private static void Write(Span<byte> pixel, Vector3 color)
    {
        for (var i = 0; i < 3; i++) pixel[i] = (byte)(Soften(color[i]) * 255 + 0.5f);
        pixel[3] = 255;
    }

    /// <summary>Bright light fades out towards white instead of being cut off.</summary>
    private static float Soften(float value) => value < 0.75f ? MathF.Max(0, value) : 1 - 0.25f * MathF.Exp(-(value - 0.75f) / 0.25f);
}
