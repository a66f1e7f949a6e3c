using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Texts;

/// <summary>Texts that the game reads by itself, such as the parts of names: content/texts/Design/X.xml becomes Design/X.assetbundle.</summary>
public sealed class TextsKind : IContentKind
{
    private const string Folder = "texts";

    public IEnumerable<Product> Plan(Sources sources) => sources.Files(Folder, "*.xml").Select(file =>
    {
        var output = Path.ChangeExtension(file[(Folder.Length + 1)..], ".assetbundle");
        return new Product(output, sources.Hash([file]), () =>
        {
            new ScriptCheck(sources).Check(file);
            return new BundleWriter(output).Add(new TextAsset(Path.GetFileNameWithoutExtension(file), File.ReadAllBytes(sources.FullPath(file)))).ToArray();
        });
    });
}
