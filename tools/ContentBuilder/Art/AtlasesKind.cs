/*
 * Plans one bundle for each atlas that has sprites. Plan only computes keys; the drawing and
 * packing run when the product is made. Each sprite's key depends on its own wording and on what
 * all sprites share, and the atlas's key on those of its sprites, so a changed sprite remakes its
 * atlas while KeptDrawings supplies the others. Pack then lays the drawings on one texture and
 * records where each one landed.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>Draws every sprite and packs those of an atlas on one picture.</summary>
public sealed class AtlasesKind : IContentKind
{
    /// <summary>Pixels per interface unit: sharp up to a window of 1920 by 1280.</summary>
    public const int Scale = 2;

    /// <summary>What every graphics card can hold: room for some 3,500 icons.</summary>
    private const int LongestSide = 8192;

    public IEnumerable<Product> Plan(Sources sources)
    {
        var catalog = sources.Once(ArtCatalog.Read);
        foreach (var atlas in catalog.Atlases.Where(atlas => atlas.Sprites.Count > 0))
        {
            // An atlas is in the catalog only once the definitions have been read, so they are not
            // null here.
            var shared = sources.Hash([], catalog.Definitions!.Wording, KeptDrawings.Painter);
            // Sorting by name keeps key and layout the same when sprites merely change their order
            // in the sheets.
            var sprites = atlas.Sprites.Values.OrderBy(sprite => sprite.Name, StringComparer.Ordinal)
                .Select(sprite => (Source: sprite, Key: sources.Hash([], shared, sprite.Drawing.Wording))).ToList();
            yield return new(atlas.Address, sources.Hash([], [.. sprites.Select(sprite => sprite.Key)]), () => Pack(atlas,
                [.. sprites.AsParallel().AsOrdered().Select(sprite => KeptDrawings.Get(sprite.Source, sprite.Key, catalog.Definitions))]));
        }
    }

    private static byte[] Pack(AtlasSource source, List<Drawing> drawings)
    {
        var sheet = Sheet.Pack(drawings.ConvertAll(drawing => (drawing.Width, drawing.Height)));
        if (Math.Max(sheet.Width, sheet.Height) > LongestSide)
            throw new ContentException("art/atlases.txt", 1, $"the atlas {source.Name} is full: it would be {sheet.Width} by {sheet.Height} pixels");
        var picture = new Texture(source.Name + " picture", sheet.Width, sheet.Height);
        for (var i = 0; i < drawings.Count; i++) drawings[i].CopyTo(picture, sheet.Places[i].X, sheet.Places[i].Y);

        var template = SceneObject.CreateTemplate(source.Name);
        var atlas = template.Add<Atlas>();
        atlas.Texture = picture;
        atlas.PixelsPerUnit = Scale;
        // Places and sizes are in pixels already, but the border is in interface units: 10 becomes
        // 20.
        atlas.Sprites = [.. drawings.Select((drawing, i) =>
            new AtlasSprite(drawing.Source.Name, sheet.Places[i].X, sheet.Places[i].Y, drawing.Width, drawing.Height, drawing.Source.Border * Scale, drawing.Trim))];
        return new BundleWriter(source.Address).Add(template).Add(picture).ToArray();
    }
}
