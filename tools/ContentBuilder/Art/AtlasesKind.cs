using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>Draws every sprite and packs those of an atlas on one picture.</summary>
public sealed class AtlasesKind : IContentKind
{
    /// <summary>Pixels per interface unit: sharp up to a window of 1920 by 1280.</summary>
    public const int Scale = 2;

    public IEnumerable<Product> Plan(Sources sources)
    {
        var catalog = ArtCatalog.Read(sources);
        var key = sources.Hash(catalog.Files);
        return catalog.Atlases.Where(atlas => atlas.Sprites.Count > 0)
            .Select(atlas => new Product(atlas.Address, key, () => Pack(atlas, catalog.Definitions!)));
    }

    private static byte[] Pack(AtlasSource source, Element definitions)
    {
        var drawings = source.Sprites.Values.OrderBy(sprite => sprite.Name, StringComparer.Ordinal).AsParallel().AsOrdered()
            .Select(sprite => Drawing.Render(sprite, definitions, Scale)).ToList();
        var sheet = Sheet.Pack(drawings.ConvertAll(drawing => (drawing.Width, drawing.Height)));
        var picture = new Texture(source.Name + " picture", sheet.Width, sheet.Height);
        for (var i = 0; i < drawings.Count; i++) drawings[i].CopyTo(picture, sheet.Places[i].X, sheet.Places[i].Y);

        var template = SceneObject.CreateTemplate(source.Name);
        var atlas = template.Add<Atlas>();
        atlas.Texture = picture;
        atlas.PixelsPerUnit = Scale;
        atlas.Sprites = [.. drawings.Select((drawing, i) =>
            new AtlasSprite(drawing.Source.Name, sheet.Places[i].X, sheet.Places[i].Y, drawing.Width, drawing.Height, drawing.Source.Border * Scale, drawing.Trim))];
        return new BundleWriter(source.Address).Add(template).Add(picture).ToArray();
    }
}
