using System.Text.RegularExpressions;
using Lanternvale.ContentBuilder.Art;
using Lanternvale.ContentBuilder.Language;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>Every content/ui/Feature/View.xml becomes the object template UI/Feature/View.assetbundle.</summary>
public sealed partial class PanelsKind : IContentKind
{
    private const string PartsFolder = "ui/parts";

    public IEnumerable<Product> Plan(Sources sources)
    {
        var parts = new Parts(sources, PartsFolder);
        var (art, language, palette) = (ArtCatalog.Read(sources), LanguageTable.Read(sources), new Palette(sources));
        var shared = sources.Hash([.. parts.Files, .. palette.Files], Components(), art.Shapes, string.Concat(parts.Files.Select(TextsOf)));
        var expander = new Expander(parts);
        foreach (var file in sources.Files("ui", "*.xml"))
        {
            if (file.StartsWith(PartsFolder + "/")) continue;
            var address = "UI" + Path.ChangeExtension(file["ui".Length..], "assetbundle");
            yield return new(address, sources.Hash([file], shared, TextsOf(file)), () =>
            {
                var expanded = expander.Expand(Element.Read(sources, file));
                if (expanded is not [var root]) throw new ContentException(file, 1, "a panel is one element");
                var template = TemplateMaker.Make(Path.GetFileNameWithoutExtension(file), root, art, language, palette);
                return new BundleWriter(address).Add(template).ToArray();
            });
        }

        // A panel holds the texts that it names, so it is made again when one of them changes.
        string TextsOf(string file) => string.Join('\n', TextKey().Matches(sources.ReadText(file)).Select(key => language.Find(key.Groups[1].Value)));
    }

    [GeneratedRegex("@([^\\s\"'<]+)")]
    private static partial Regex TextKey();

    /// <summary>The component classes with the names and types of their values: a template is out of date when they change.</summary>
    private static string Components() => string.Join('\n', ComponentType.All.Select(type =>
        $"{ComponentType.NameOf(type.Type)} {string.Join(' ', type.Stored.Select(member => $"{member.Name}:{member.Type}"))}"));
}
