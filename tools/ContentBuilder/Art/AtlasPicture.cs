/*
 * Opens a built bundle, takes the texture of the atlas in its main object and saves it as a PNG
 * over a plain colour, against which transparent and white parts can be told apart.
 */
using Lanternvale.Engine;
using SkiaSharp;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>Writes a built atlas as a picture file, to be looked at while drawing.</summary>
internal static class AtlasPicture
{
    private static readonly SKColor Background = new(92, 104, 140);

    public static void Save(string bundleFile, string pictureFile)
    {
        var texture = ((SceneObject)Bundle.Open(bundleFile).Main!).Get<Atlas>()!.Texture!;
        // This must match the layout in which Drawing renders its pixels, or colours and soft
        // edges come out wrong.
        var info = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(info, texture.Pixels);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Clear(Background);
        surface.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        using var snapshot = surface.Snapshot();
        using var file = File.Create(pictureFile);
        snapshot.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
    }
}
