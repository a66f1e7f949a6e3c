/*
 * Renders a sprite's markup to pixels, cuts away the empty rim and remembers in Trim how much went
 * on each side. Render builds an SVG document, paints it at the wanted scale and passes the pixels
 * to Trimmed. ToBytes and FromBytes store and restore the result, and CopyTo puts it on a larger
 * texture. Pixels are handled as one uint each, row by row, with premultiplied alpha.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;
using SkiaSharp;
using Svg.Skia;
using Svg.Skia.TypefaceProviders;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>A sprite as pixels, without its empty rim. Sliced sprites keep theirs, since their borders count from the edge.</summary>
internal sealed class Drawing
{
    private static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    /// <summary>What is written in a drawing has the same letters wherever the game is built.</summary>
    private static readonly CustomTypefaceProvider[] Letters =
        [.. Directory.EnumerateFiles(Path.Combine(ContentBuilder.Content.Project, "content", "fonts"), "*.ttf").Select(static file => new CustomTypefaceProvider(file))];

    private readonly uint[] _pixels;

    private Drawing(SpriteSource source, uint[] pixels, int width, int height, Vector4 trim)
    {
        Source = source;
        _pixels = pixels;
        Width = width;
        Height = height;
        Trim = trim;
    }

    public SpriteSource Source { get; }
    public int Width { get; }
    public int Height { get; }
    public Vector4 Trim { get; }

    public static Drawing Render(SpriteSource source, Element definitions, int scale)
    {
        using var svg = new SKSvg();
        // Inserted at the front, so these fonts are asked before the providers already in the
        // list.
        foreach (var letters in Letters) svg.Settings.TypefaceProviders!.Insert(0, letters);
        // The document keeps interface units, and only the canvas is scaled: 64 by 48 at scale 2
        // gives 128 by 96 pixels.
        var xml = new XElement(Svg + "svg", new XAttribute("width", source.Width), new XAttribute("height", source.Height),
            new XAttribute("viewBox", $"0 0 {source.Width} {source.Height}"), definitions.ToXml(Svg), source.Drawing.Children.Select(child => child.ToXml(Svg)));
        var picture = svg.FromSvg(xml.ToString()) ?? throw source.Drawing.Place.Error($"the drawing of '{source.Name}' cannot be read");

        using var surface = SKSurface.Create(new SKImageInfo(source.Width * scale, source.Height * scale, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(scale);
        surface.Canvas.DrawPicture(picture);
        using var pixels = surface.PeekPixels();
        // ToArray copies the pixels, since the surface's memory is gone once this method returns.
        return Trimmed(source, MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan()).ToArray(), pixels.Width, pixels.Height);
    }

    /// <summary>
    /// Six floats come first, then the pixels. FromBytes relies on this layout, so change the two
    /// together.
    /// </summary>
    public byte[] ToBytes() =>
        [.. MemoryMarshal.AsBytes<float>([Width, Height, Trim.X, Trim.Y, Trim.Z, Trim.W]), .. MemoryMarshal.AsBytes(_pixels.AsSpan())];

    public static Drawing FromBytes(SpriteSource source, ReadOnlySpan<byte> bytes)
    {
        var head = MemoryMarshal.Cast<byte, float>(bytes)[..6];
        // Floats and uints are both four bytes wide, so the head's length also counts the uints to
        // skip.
        return new(source, MemoryMarshal.Cast<byte, uint>(bytes)[head.Length..].ToArray(), (int)head[0], (int)head[1], new(head[2..]));
    }

    /// <summary>Copies itself onto the sheet, with its outermost pixels once more around it, so that nothing shines in at the edges.</summary>
    public void CopyTo(Texture sheet, int left, int top)
    {
        var target = MemoryMarshal.Cast<byte, uint>(sheet.Pixels.AsSpan());
        // Needs one free pixel on each side of the place. Clamp repeats the edge: with Width 10,
        // columns -1 and 10 take pixels 0 and 9.
        for (var y = -1; y <= Height; y++)
            for (var x = -1; x <= Width; x++)
                target[(top + y) * sheet.Width + left + x] = _pixels[Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)];
    }

    private static Drawing Trimmed(SpriteSource source, uint[] pixels, int width, int height)
    {
        var (left, top, right, bottom) = source.Border == default ? Content(pixels, width, height) : (0, 0, width, height);
        var (w, h) = (right - left, bottom - top);
        var kept = new uint[w * h];
        for (var y = 0; y < h; y++) pixels.AsSpan((top + y) * width + left, w).CopyTo(kept.AsSpan(y * w));
        // The last two values count from the far edges: content from 10 to 50 in a width of 64
        // gives 10 on the left and 14 on the right.
        return new(source, kept, w, h, new(left, top, width - right, height - bottom));
    }

    private static (int Left, int Top, int Right, int Bottom) Content(uint[] pixels, int width, int height)
    {
        var left = width;
        var top = height;
        var right = 0;
        var bottom = 0;
        for (var i = 0; i < pixels.Length; i++)
        {
            // Fully transparent pixels are 0 in all channels, because alpha is premultiplied.
            if (pixels[i] == 0) continue;
            var (y, x) = Math.DivRem(i, width);
            left = Math.Min(left, x);
            top = Math.Min(top, y);
            right = Math.Max(right, x + 1);
            bottom = Math.Max(bottom, y + 1);
        }
        // An empty drawing keeps one pixel, so that CopyTo has something to repeat.
        return right == 0 ? (0, 0, 1, 1) : (left, top, right, bottom);
    }
}
