/*
 * Sets up font and paint from the look and measures the glyph in the constructor, so that a place
 * of Width by Height can be reserved before Draw is called. The area lies around the pen's origin
 * in Skia's coordinates, where y grows downwards; Top turns the sign. It stays empty for a glyph
 * without ink, such as a blank.
 */
using SkiaSharp;

namespace Lanternvale.Engine.UI;

/// <summary>Draws one glyph in white onto a canvas and knows beforehand how much room it takes.</summary>
internal sealed class GlyphPen : IDisposable
{
    private const float Slant = -0.2f;

    private readonly GlyphLook _look;
    private readonly ushort _glyph;
    private readonly SKFont _font;
    private readonly SKPaint _paint = new() { Color = SKColors.White, IsAntialias = true };
    private readonly SKRectI _area;

    public GlyphPen(Glyph glyph, in GlyphLook look)
    {
        _look = look;
        _glyph = glyph.Id;
        _font = new(glyph.Face.Typeface, look.Size)
        {
            Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.Slight,
            Embolden = glyph.Embolden, SkewX = look.Italic ? Slant : 0,
        };
        if (look.Effect == GlyphEffect.Outline)
        {
            _paint.Style = SKPaintStyle.StrokeAndFill;
            // Half of a stroke falls inside the shape, so it must be twice as wide to stick out by
            // the reach.
            _paint.StrokeWidth = 2 * look.Reach;
            _paint.StrokeJoin = SKStrokeJoin.Round;
        }
        if (look.Effect == GlyphEffect.Shadow) _paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, look.Reach / 2);

        Span<SKRect> bounds = stackalloc SKRect[1];
        _font.GetGlyphWidths([_glyph], [], bounds, null);
        if (bounds[0].IsEmpty) return;
        // The bounds leave out stroke and blur. A shadow of reach 4 has a sigma of 2 and gets 4 *
        // 1.5 + 1 = 7 pixels, more than three sigmas.
        var margin = look.Effect == GlyphEffect.None ? 1 : look.Reach * 1.5f + 1;
        _area = SKRectI.Ceiling(SKRect.Inflate(bounds[0], margin + 0.5f, margin), outwards: true);
    }

    public bool IsEmpty => _area.IsEmpty;
    public int Left => _area.Left;
    public int Top => -_area.Top;
    public int Width => _area.Width;
    public int Height => _area.Height;

    /// <summary>Draws with the top left of the glyph's rectangle at a place of the canvas.</summary>
    public void Draw(SKCanvas canvas, int x, int y)
    {
        using var builder = new SKTextBlobBuilder();
        builder.AddRun([_glyph], _font);
        using var blob = builder.Build();
        canvas.Save();
        // Keeps ink beyond the area off the neighbours on the same canvas.
        canvas.ClipRect(SKRect.Create(x, y, Width, Height));
        canvas.DrawText(blob, x - _area.Left + _look.Quarter / 4f, y - _area.Top, _paint);
        canvas.Restore();
    }

    public void Dispose()
    {
        _paint.Dispose();
        _font.Dispose();
    }
}
