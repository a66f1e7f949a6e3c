using System.Numerics;

namespace Lanternvale.Engine.UI;

internal enum GlyphEffect : byte { None, Outline, Shadow }

/// <summary>
/// How a glyph is drawn, in real pixels: its size, how far a quarter pixel to the right it stands, slanted or not,
/// and the width of its outline or the softness of its shadow.
/// </summary>
internal readonly record struct GlyphLook(float Size, int Quarter = 0, bool Italic = false, GlyphEffect Effect = GlyphEffect.None, float Reach = 0);

/// <summary>A drawn glyph: its sides on the picture (left, bottom, right, top), and its rectangle around the pen in real pixels, y upwards.</summary>
internal readonly record struct GlyphPicture(Texture? Texture, Vector4 Uv, int Left, int Top, int Width, int Height);

/// <summary>
/// The glyphs drawn so far, for all fonts and sizes. Pages are added as they fill up; when there are too many, or the window
/// changes its size, all begins afresh and the labels draw themselves anew.
/// </summary>
internal static class GlyphAtlas
{
    private const int MostPages = 4;

    private static readonly Dictionary<ulong, GlyphPicture> Known = [];
    private static readonly List<GlyphPage> Pages = [];

    private static bool _stale;

    static GlyphAtlas() => World.Stepping += Renew;

    /// <summary>Real pixels per interface unit.</summary>
    public static float Scale { get; private set; } = UIRoot.PixelsPerUnit;

    public static IEnumerable<Texture> Textures => Pages.Select(page => page.Texture);

    /// <summary>A spot without holes, for lines and areas drawn together with letters.</summary>
    public static GlyphPicture Solid => (Pages.Count > 0 ? Pages[0] : AddPage()).Solid;

    /// <summary>Lets the next frame begin afresh.</summary>
    public static void MarkStale() => _stale = true;

    public static GlyphPicture Get(Glyph glyph, in GlyphLook look)
    {
        var key = Key(glyph, look);
        if (Known.TryGetValue(key, out var picture)) return picture;
        return Known[key] = Draw(glyph, look);
    }

    /// <summary>Also what is out of sight now has its letters when it comes back.</summary>
    private static void Renew()
    {
        if (!_stale && Pages.Count <= MostPages && Scale == UIRoot.PixelsPerUnit) return;
        Scale = UIRoot.PixelsPerUnit;
        _stale = false;
        Known.Clear();
        foreach (var page in Pages) page.Dispose();
        Pages.Clear();
        foreach (var root in World.Roots)
            foreach (var label in root.GetAllBelow<Label>(includeInactive: true)) label.MarkChanged();
    }

    private static GlyphPicture Draw(Glyph glyph, in GlyphLook look)
    {
        using var pen = new GlyphPen(glyph, look);
        if (pen.IsEmpty) return default;
        foreach (var page in Pages)
            if (page.TryAdd(pen, out var picture)) return picture;
        return AddPage().TryAdd(pen, out var first) ? first : default;
    }

    private static GlyphPage AddPage()
    {
        Pages.Add(new($"letters {Pages.Count + 1}"));
        return Pages[^1];
    }

    private static ulong Key(Glyph glyph, in GlyphLook look) =>
        (ulong)glyph.Number << 40 | (ulong)(look.Size * 16) << 20 | (ulong)(look.Reach * 16) << 8
        | (ulong)look.Effect << 4 | (look.Italic ? 4ul : 0) | (uint)look.Quarter;
}
