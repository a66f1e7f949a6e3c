/*
 * Plans one bundle for each picture element, named after its address. Address and size are checked
 * while planning, but expanding, drawing and packing wait until the product is made. The key
 * covers the whole file, the shared definitions and all parts, so a change in any of them remakes
 * every picture in the file.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>Whole pictures, such as those behind the loading bar: content/art/pictures/*.xml, each with its address and size.</summary>
public sealed class PicturesKind : IContentKind
{
    private const string Folder = "art/pictures", PartsFolder = Folder + "/parts", Definitions = "art/defs.xml";

    public IEnumerable<Product> Plan(Sources sources)
    {
        var parts = new Parts(sources, PartsFolder);
        // Files in the parts folder are pieces and not pictures, so they are taken out in case the
        // search reaches them.
        var files = sources.Files(Folder, "*.xml").Except(parts.Files).ToList();
        if (files.Count == 0) return [];
        var definitions = Element.Read(sources, Definitions);
        var expander = new Expander(parts);
        return files.SelectMany(file => Element.Read(sources, file).Children.Select(picture =>
        {
            var address = picture["address"] ?? throw picture.Place.Error("the picture has no address");
            if (picture["size"]?.Split(',') is not [var w, var h] || !int.TryParse(w, out var width) || !int.TryParse(h, out var height))
                throw picture.Place.Error("the picture needs a size, as in size=\"1280,720\"");
            return new Product(address + ".assetbundle", sources.Hash([file, Definitions, .. parts.Files], address), () =>
                Pack(address, new(address, width, height, Vector4.Zero, expander.Expand(picture)[0]), definitions));
        }));
    }

    private static byte[] Pack(string address, SpriteSource source, Element definitions)
    {
        var drawing = Drawing.Render(source, definitions, 1);
        // CopyTo repeats the edge one pixel outwards, so 1280 by 720 needs 1282 by 722 with the
        // drawing at 1, 1.
        var texture = new Texture(Path.GetFileName(address), drawing.Width + 2, drawing.Height + 2);
        drawing.CopyTo(texture, 1, 1);
        return new BundleWriter(address + ".assetbundle").Add(texture).ToArray();
    }
}
