/*
 * Packs glyphs into a square texture on shelves stacked along y. TryAdd finds a place, lets the
 * pen draw there through a Skia surface that shares the texture's pixel array, and marks the
 * changed rows. Room once taken is not given back; when none is left, TryAdd answers false and the
 * caller needs another page.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lanternvale.Engine.UI;

/// <summary>One picture full of glyphs, laid in rows of similar height. Glyphs are drawn straight into the texture's bytes.</summary>
internal sealed class GlyphPage : IDisposable
{
    private const int Size = 2048, SolidSize = 4;

    private readonly List<Shelf> _shelves = [];
    private readonly GCHandle _pinned;
    private readonly SKSurface _surface;
    private int _bottom = SolidSize;

    public GlyphPage(string name)
    {
        Texture = new(name, Size, Size);
        // The surface writes to a raw address, so the array must stay pinned until the surface is
        // disposed.
        _pinned = GCHandle.Alloc(Texture.Pixels, GCHandleType.Pinned);
        _surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul), _pinned.AddrOfPinnedObject(), Size * 4);
        _surface.Canvas.DrawRect(0, 0, SolidSize, SolidSize, new() { Color = SKColors.White });
    }

    public Texture Texture { get; }

    /// <summary>
    /// All sides point at 2 / 2048, the middle of the white square, which shelves cannot overwrite
    /// because they begin below it.
    /// </summary>
    public GlyphPicture Solid => new(Texture, new(SolidSize / 2f / Size), 0, 0, 1, 1);

    public bool TryAdd(GlyphPen pen, out GlyphPicture picture)
    {
        picture = default;
        if (Place(pen.Width + 1, pen.Height + 1) is not var (x, y)) return false;
        pen.Draw(_surface.Canvas, x, y);
        Texture.MarkChanged(y, y + pen.Height);
        const float pixel = 1f / Size;
        picture = new(Texture, new(x * pixel, (y + pen.Height) * pixel, (x + pen.Width) * pixel, y * pixel), pen.Left, pen.Top, pen.Width, pen.Height);
        return true;
    }

    public void Dispose()
    {
        _surface.Dispose();
        _pinned.Free();
        Texture.Unload();
    }

    private (int X, int Y)? Place(int width, int height)
    {
        if (width > Size) return null;
        // A shelf of height 20 takes glyphs of 15 to 20, gap included, so that low ones do not
        // waste a tall row.
        foreach (var shelf in _shelves)
            if (height <= shelf.Height && height * 4 >= shelf.Height * 3 && shelf.Used + width <= Size) return shelf.Take(width);
        var tall = (height + 3) / 4 * 4;
        if (_bottom + tall > Size) return null;
        _shelves.Add(new() { Top = _bottom, Height = tall });
        _bottom += tall;
        return _shelves[^1].Take(width);
    }

    private sealed class Shelf
    {
        public int Top, Height, Used;

        public (int, int) Take(int width)
        {
            Used += width;
            return (Used - width, Top);
        }
    }
}
