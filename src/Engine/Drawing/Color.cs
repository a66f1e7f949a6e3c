using System.Globalization;
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>A colour with parts from 0 to 1, its alpha not multiplied in.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    public static Color Bytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>"RRGGBB" or "RRGGBBAA", in either case, with or without "#".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.StartsWith("#")) text = text[1..];
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits)) return false;
        if (text.Length == 6) bits = bits << 8 | 0xFF;
        color = Bytes((int)(bits >> 24), (int)(bits >> 16 & 255), (int)(bits >> 8 & 255), (int)(bits & 255));
        return true;
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Lerp(Color a, Color b, float t) => new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    /// <summary>The parts with the alpha multiplied in.</summary>
    public Vector4 Multiplied() => new(R * A, G * A, B * A, A);

    /// <summary>Four bytes r, g, b, a with the alpha multiplied in: what vertices carry.</summary>
    public uint Pack()
    {
        var a = Math.Clamp(A, 0, 1);
        return Part(R * a) | Part(G * a) << 8 | Part(B * a) << 16 | Part(a) << 24;

        static uint Part(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }
}
