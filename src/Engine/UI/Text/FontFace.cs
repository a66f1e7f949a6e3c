/*
 * Measures glyphs at one large fixed size and divides, so that widths and kerning come out as
 * fractions of the font size and fit letters of any size. Find turns a character into the glyph id
 * that Advance and Kerning take. The face owns its typeface and disposes it.
 */
using SkiaSharp;

namespace Lanternvale.Engine.UI;

/// <summary>One typeface: which characters it knows, how wide they are, how close a pair stands. Widths count in font sizes.</summary>
internal sealed class FontFace(SKTypeface typeface) : IDisposable
{
    private const int MeasuredAt = 1000;

    private readonly SKFont _measure = new(typeface, MeasuredAt) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
    private readonly Dictionary<int, float> _kerning = [];
    private readonly bool _hasKerning = typeface.GetKerningPairAdjustments([0, 0]) is { Length: > 0 };

    public SKTypeface Typeface => typeface;

    public ushort Find(int character) => _measure.GetGlyph(character);

    public float Advance(ushort glyph)
    {
        Span<float> width = stackalloc float[1];
        _measure.GetGlyphWidths([glyph], width, [], null);
        return width[0] / MeasuredAt;
    }

    public float Kerning(ushort left, ushort right)
    {
        if (!_hasKerning) return 0;
        // Order counts in the key: (1, 2) gives 65538, (2, 1) gives 131073.
        var pair = left << 16 | right;
        if (_kerning.TryGetValue(pair, out var known)) return known;
        Span<int> adjustments = stackalloc int[2];
        // The typeface answers in its design units: -100 at 2000 units per em is kept as -0.05.
        typeface.GetKerningPairAdjustments([left, right], adjustments);
        return _kerning[pair] = (float)adjustments[0] / typeface.UnitsPerEm;
    }

    public void Dispose()
    {
        _measure.Dispose();
        typeface.Dispose();
    }
}
