/*
 * Walks the lines of a finished layout and adds textured quads to the geometry builder, so the
 * label must have been broken into lines and aligned before Paint runs. PaintBehind makes a whole
 * pass of its own first, since quads added later lie on top. Both passes start at the label's top
 * and go down one line pitch per line, with y growing upwards. Glyph positions are worked out in
 * pixels, by multiplying with the atlas scale, and divided back for the quads.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Turns a label's laid-out text into triangles: outlines or shadows first, so that they never cover a neighbour, then letters,
/// sprites and lines. Letters lie on whole pixels and are drawn for the quarter pixel on which they fall.
/// </summary>
internal readonly ref struct TextPainter(Label label, GeometryBuilder geometry)
{
    /// <summary>Letters above this many pixels look the same on every part of a pixel.</summary>
    private const float LargeLetters = 36;

    /// <summary>How far the rim of inked letters reaches, in font sizes.</summary>
    private const float RimShare = 0.07f;

    private readonly TextLayout _layout = label.Layout;
    private readonly Vector2 _from = label.TopLeft;
    private readonly float _scale = GlyphAtlas.Scale;
    private readonly Color? _backdrop = label.Backdrop;

    /// <summary>Letters come in runs of one colour.</summary>
    private static (Color Backdrop, Color Given, Color Drawn) _last;

    public void Paint()
    {
        // Symbols with inks need the first pass even without an effect, because inked letters have
        // rims of their own.
        if (label.Effect != TextEffect.None || label.Symbols is { HasInks: true }) PaintBehind();
        var top = _from.Y;
        var look = new GlyphLook(_layout.FontSize * _scale);
        foreach (var line in _layout.Lines)
        {
            foreach (ref readonly var letter in _layout.Letters[line.First..line.ShownEnd])
            {
                if (letter.Sprite != null) PaintSprite(letter, top);
                else if (letter.Glyph != null) PaintGlyph(letter, top, look, ColorOf(letter), Vector2.Zero);
                if ((letter.Style & (LetterStyle.Underline | LetterStyle.Strike)) != 0) PaintLine(letter, top);
            }
            top -= _layout.LinePitch;
        }
    }

    private void PaintBehind()
    {
        var (effect, shift) = label.Effect == TextEffect.Shadow
            ? (GlyphEffect.Shadow, new Vector2(label.EffectSize, -label.EffectSize)) : (GlyphEffect.Outline, Vector2.Zero);
        var look = new GlyphLook(_layout.FontSize * _scale, Effect: effect, Reach: label.EffectSize * _scale);
        var rim = look with { Effect = GlyphEffect.Outline, Reach = RimShare * look.Size };
        // An outline's colour is fitted to the label's colour unless the label keeps its colours;
        // a shadow takes the effect colour as it is.
        var behind = Faded(label.KeepsColors || effect == GlyphEffect.Shadow ? label.EffectColor : Legible.Around(label.Color, label.EffectColor));
        var top = _from.Y;
        foreach (var line in _layout.Lines)
        {
            foreach (ref readonly var letter in _layout.Letters[line.First..line.ShownEnd])
            {
                if (letter.Glyph == null) continue;
                if (letter.Ink != null) PaintGlyph(letter, top, rim, Faded(letter.Ink.Rim), Vector2.Zero);
                else if (label.Effect != TextEffect.None) PaintGlyph(letter, top, look, behind, shift);
            }
            top -= _layout.LinePitch;
        }
    }

    private void PaintGlyph(in Letter letter, float top, GlyphLook look, Color color, Vector2 shift)
    {
        var x = (_from.X + letter.X + shift.X) * _scale;
        // Place in quarter pixels: 10.3 gives 41, which is pixel 10 (41 >> 2) and quarter 1 (41 &
        // 3). Large and wide letters round to a whole pixel, 40, so their quarter is always 0 and
        // fewer pictures are needed. Shift and mask also agree left of zero: -1 is pixel -1,
        // quarter 3.
        var quarters = look.Size > LargeLetters || letter.IsWide ? 4 * (int)MathF.Round(x) : (int)MathF.Round(x * 4);
        look = look with { Quarter = quarters & 3, Italic = (letter.Style & LetterStyle.Italic) != 0 };
        var picture = GlyphAtlas.Get(letter.Glyph!, look);
        if (picture.Texture == null) return;

        geometry.Texture = picture.Texture;
        var left = (quarters >> 2) + picture.Left;
        var up = (int)MathF.Round((top + shift.Y - _layout.BaselineDrop) * _scale) + picture.Top;
        var area = new Vector4(left, up - picture.Height, left + picture.Width, up) / _scale;
        // Only the letter itself gets a gradient, not its rim or shadow. An ink replaces the
        // letter's colour, as white is passed to be multiplied; the label's gradient tints that
        // colour instead.
        if (look.Effect == GlyphEffect.None && letter.Ink is { } ink) PaintGradient(area, picture.Uv, Faded(Color.White), top, ink.Top, ink.Bottom);
        else if (look.Effect == GlyphEffect.None && label.Gradient) PaintGradient(area, picture.Uv, color, top, label.GradientTop, label.GradientBottom);
        else geometry.Quad(area, picture.Uv, color.Pack());
    }

    private void PaintGradient(in Vector4 area, in Vector4 uv, Color color, float top, Color high, Color low)
    {
        // Each edge takes the colour of its own height in the line, not of the glyph's box, so low
        // and tall letters side by side match.
        var above = (color * Color.Lerp(high, low, Depth(top - area.W))).Pack();
        var below = (color * Color.Lerp(high, low, Depth(top - area.Y))).Pack();
        geometry.Quad(
            new(new(area.X, area.Y, 0), new(uv.X, uv.Y), below), new(new(area.X, area.W, 0), new(uv.X, uv.W), above),
            new(new(area.Z, area.W, 0), new(uv.Z, uv.W), above), new(new(area.Z, area.Y, 0), new(uv.Z, uv.Y), below));
    }

    /// <summary>How far down the capital letters a place is, from 0 at their heads to 1 at their feet.</summary>
    private float Depth(float fromTop)
    {
        // At font size 20 the baseline lies 19 below the line's top and the height is 15: 4 down
        // gives 0, 11.5 gives 0.5, and 19 or more gives 1.
        var height = 0.75f * _layout.FontSize;
        return Math.Clamp((fromTop - _layout.BaselineDrop + height) / height, 0, 1);
    }

    private void PaintSprite(in Letter letter, float top)
    {
        if (label.Symbols is not { Atlas: { Texture: { } texture } atlas } symbols) return;
        // Uses the same factors as the advance set when the text was read, so that height and
        // width grow together with the font size.
        var height = _layout.FontSize * letter.Sprite!.FullHeight / atlas.PixelsPerUnit / symbols.NaturalFontSize;
        var (x, middle) = (_from.X + letter.X, top - _layout.BaselineDrop + 0.36f * _layout.FontSize);
        geometry.Texture = texture;
        new SpriteArt(letter.Sprite, texture, atlas.PixelsPerUnit).Cropped(
            geometry, new(x, middle - height / 2, x + letter.Advance * _layout.FontSize, middle + height / 2), new(0, 0, 1, 1), Faded(Color.White).Pack());
    }

    private void PaintLine(in Letter letter, float top)
    {
        // A sixteenth of the font size in whole pixels, but at least one, so that small text keeps
        // its line: 48 pixels give 3, 10 give 1.
        var thickness = Math.Max(1, MathF.Round(_layout.FontSize * _scale / 16)) / _scale;
        var left = _from.X + letter.X;
        var right = _from.X + letter.X + letter.Width;
        var feet = top - _layout.BaselineDrop;
        var solid = GlyphAtlas.Solid;
        geometry.Texture = solid.Texture;
        if ((letter.Style & LetterStyle.Underline) != 0) At(geometry, feet - 0.12f * _layout.FontSize, ColorOf(letter).Pack());
        if ((letter.Style & LetterStyle.Strike) != 0) At(geometry, feet + 0.25f * _layout.FontSize, ColorOf(letter).Pack());

        // The builder is handed in because a local function in a struct cannot use the primary
        // constructor's parameters.
        void At(GeometryBuilder to, float y, uint color) => to.Quad(new(left, y - thickness, right, y), solid.Uv, color);
    }

    private Color Faded(Color color) => color.WithAlpha(color.A * label.Alpha);

    private Color ColorOf(in Letter letter)
    {
        // A colour from a tag gives only its hue; its alpha is replaced by the label's.
        var given = letter.Color?.WithAlpha(label.Alpha) ?? label.Color;
        if (_backdrop is not { } backdrop) return given;
        // The last result is shared by all painters, so both backdrop and given colour must match
        // before it is used again.
        if (_last.Backdrop != backdrop || _last.Given != given) _last = (backdrop, given, Legible.On(backdrop, given));
        return _last.Drawn;
    }
}
