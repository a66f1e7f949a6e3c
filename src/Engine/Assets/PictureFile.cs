/*
 * Unpacks picture files through SkiaSharp into arrays of four bytes a pixel, and packs or shrinks
 * such arrays. Info describes that layout, RGBA with colours already multiplied by alpha, for
 * decoding, encoding and scaling alike, so the arrays fit each other. Decoding goes through Open,
 * which refuses an oversized picture before memory for its pixels is taken.
 */
using SkiaSharp;

namespace Lanternvale.Engine;

/// <summary>Pictures as files: reads PNG, JPEG and WebP, writes PNG and JPEG.</summary>
public static class PictureFile
{
    /// <summary>Twice as many as the game's largest picture has.</summary>
    private const int MostPixels = 1 << 25;

    /// <param name="mostPixels">A small file may hold a picture that no memory can.</param>
    public static unsafe Texture Decode(string name, ReadOnlySpan<byte> file, int mostPixels = MostPixels)
    {
        using var codec = Open(name, file, mostPixels);
        var info = Info(codec.Info.Width, codec.Info.Height);
        // The array may start with leftovers, as it is returned only when the codec reports full
        // success; a picture cut short counts as damaged too.
        var pixels = GC.AllocateUninitializedArray<byte>(info.BytesSize);
        fixed (byte* start = pixels)
            if (codec.GetPixels(info, (nint)start) != SKCodecResult.Success) throw new InvalidDataException($"the picture '{name}' is damaged");
        return new(name, info.Width, info.Height, pixels);
    }

    /// <summary>Only looks at the size; the rest is done when the picture is drawn.</summary>
    internal static Texture DecodeLater(string name, ReadOnlyMemory<byte> file)
    {
        // Data that is no picture, or too large a one, fails here already; damage further in shows
        // only when the pixels are asked for.
        using var codec = Open(name, file.Span, MostPixels);
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        return new(name, width, height, () =>
        {
            try { return Decode(name, file.Span).Pixels; }
            catch (InvalidDataException damage)
            {
                Log.Error(damage.Message);
                // Zero bytes are transparent pixels. The array has the promised size, so a damaged
                // picture costs a log entry and not an exception while drawing.
                return new byte[width * height * 4];
            }
        });
    }

    public static byte[] EncodePng(Texture picture)
    {
        using var image = SKImage.FromPixelCopy(Info(picture.Width, picture.Height), picture.Pixels);
        using var pixels = image.PeekPixels();
        using var packed = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, 6))!;
        return packed.ToArray();
    }

    /// <summary>Small, for pictures without transparency.</summary>
    public static byte[] EncodeJpeg(Texture picture)
    {
        using var image = SKImage.FromPixelCopy(Info(picture.Width, picture.Height), picture.Pixels);
        using var pixels = image.PeekPixels();
        // Alpha is dropped, so the picture comes back opaque. Colour is kept at full resolution
        // beside brightness.
        using var packed = pixels.Encode(new SKJpegEncoderOptions(90, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))!;
        return packed.ToArray();
    }

    /// <summary>The same picture, made smaller where it is larger than a square of that size.</summary>
    public static Texture Shrink(Texture picture, int size)
    {
        // The longer side decides. 1024 x 4 shrunk to 128 has scale 0.125 and gives 128 x 0.5,
        // whose height is cut to 0 and raised to 1. A picture that fits already is returned
        // itself, not as a copy.
        var scale = (float)size / Math.Max(picture.Width, picture.Height);
        if (scale >= 1) return picture;
        var from = Info(picture.Width, picture.Height);
        var to = Info(Math.Max(1, (int)(picture.Width * scale)), Math.Max(1, (int)(picture.Height * scale)));
        using var image = SKImage.FromPixelCopy(from, picture.Pixels);
        using var small = new SKBitmap(to);
        using var pixels = small.PeekPixels();
        image.ScalePixels(pixels, new SKSamplingOptions(SKCubicResampler.Mitchell));
        return new(picture.Name, to.Width, to.Height, small.Bytes);
    }

    private static SKCodec Open(string name, ReadOnlySpan<byte> file, int mostPixels)
    {
        using var packed = SKData.CreateCopy(file);
        var codec = SKCodec.Create(packed) ?? throw new InvalidDataException($"'{name}' is no picture, or is damaged");
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        // Multiplied as long, because 65536 x 65536 would wrap to 0 as an int and pass.
        if ((long)width * height <= mostPixels) return codec;
        codec.Dispose();
        throw new InvalidDataException($"the picture '{name}' is too large: {width} x {height}");
    }

    private static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
