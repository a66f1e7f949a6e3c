/*
 * Plans one bundle under UI/Font for each text in the fonts folder, named after the file and keyed
 * by its hash, so a changed text remakes only its own font.
 */
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.ContentBuilder.Fonts;

/// <summary>Fonts: each is a text that names the machine's font files.</summary>
public sealed class FontsKind : IContentKind
{
    public IEnumerable<Product> Plan(Sources sources) =>
        sources.Files("fonts", "*.txt").Select(file =>
        {
            var name = Path.GetFileNameWithoutExtension(file);
            var address = $"UI/Font/{name}.assetbundle";
            return new Product(address, sources.Hash([file]), () => new BundleWriter(address).Add(new Font(name, sources.ReadText(file))).ToArray());
        });
}
