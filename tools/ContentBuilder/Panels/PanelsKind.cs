using System.Collections.Concurrent;
using Lanternvale.ContentBuilder.Art;
using Lanternvale.ContentBuilder.Language;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>
/// Every content/ui/Feature/View.xml becomes the object template UI/Feature/View.assetbundle. It is made again only when something
/// that it names has changed: a piece, a text, a component class, the size of a sprite.
/// </summary>
public sealed class PanelsKind : IContentKind
{
    private const string PartsFolder = "ui/parts";

    /// <summary>Effects that are made of widgets, so that lists clip them and windows cover them.</summary>
    private const string EffectsFolder = "ui/effects/";

    public IEnumerable<Product> Plan(Sources sources)
    {
        var parts = new Parts(sources, PartsFolder);
        var art = sources.Once(ArtCatalog.Read);
        var language = sources.Once(LanguageTable.Read);
        var palette = new Palette(sources);
        var expander = new Expander(parts);
        var components = ComponentType.All.ToLookup(type => ComponentType.NameOf(type.Type), ValuesOf);
        var meanings = new ConcurrentDictionary<string, string>();
        return [.. sources.Files("ui", "*.xml").Except(parts.Files).AsParallel().AsOrdered().Select(PlanOne)];

        Product PlanOne(string file)
        {
            var address = Path.ChangeExtension(file.StartsWith(EffectsFolder) ? "Effect/UI/" + file[EffectsFolder.Length..] : "UI" + file["ui".Length..], "assetbundle");
            try
            {
                if (expander.Expand(Element.Read(sources, file)) is not [var root]) throw new ContentException(file, 1, "a panel is one element");
                var key = sources.Hash(palette.Files, root.Wording, string.Join('\n', Words(root).Select(word => meanings.GetOrAdd(word, MeaningOf))));
                return new(address, key, () =>
                    new BundleWriter(address).Add(TemplateMaker.Make(Path.GetFileNameWithoutExtension(file), root, art, language, palette)).ToArray());
            }
            catch (ContentException error) { return new(address, "unreadable", () => throw error); } // the other panels go on
        }

        string MeaningOf(string word) => word[0] == '@' ? language.Find(word[1..]) ?? "\0" : art.ShapeOf(word) + string.Concat(components[word]);
    }

    /// <summary>Whatever in a template could be the name of something outside it.</summary>
    private static IEnumerable<string> Words(Element root) => root.All()
        .SelectMany(element => element.Settings.SelectMany(setting => (string[])[setting.Name.Split('.')[0], setting.Value, .. setting.Value.Split(' ', ',', '|')])
            .Append(element.Name))
        .Where(word => word.Length > 0).Distinct();

    private static string ValuesOf(ComponentType type) => $"({string.Join(' ', type.Stored.Select(member => $"{member.Name}:{member.Type}"))})";
}
