using System.Numerics;
using Lanternvale.ContentBuilder.Markup;

namespace Lanternvale.ContentBuilder.Art;

/// <summary>
/// All sprites by name, as content/art describes them: atlases.txt names each atlas with its bundle, sheets/*.xml hold the
/// drawings, parts/*.xml the pieces that these are made of, defs.xml what all of them share.
/// </summary>
public sealed class ArtCatalog
{
    private const string AtlasList = "art/atlases.txt";
    private readonly List<AtlasSource> _atlases = [];

    private ArtCatalog() { }

    /// <summary>Gradients and filters that every drawing may use.</summary>
    public Element? Definitions { get; private set; }

    public IReadOnlyList<AtlasSource> Atlases => _atlases;

    public static ArtCatalog Read(Sources sources)
    {
        var sheets = sources.Files("art/sheets", "*.xml");
        var parts = new Parts(sources, "art/parts");
        var catalog = new ArtCatalog();
        if (sheets.Count == 0) return catalog;
        catalog.ReadAtlases(sources);
        catalog.Definitions = Element.Read(sources, "art/defs.xml");
        var problems = new List<Problem>();
        var expander = new Expander(parts);
        foreach (var sheet in sheets)
        {
            try { catalog.AddSheet(Element.Read(sources, sheet), expander); }
            catch (ContentException error) { problems.AddRange(error.Problems); }
        }
        return problems.Count == 0 ? catalog : throw new ContentException(problems);
    }

    /// <summary>All that a panel depends on when it names a sprite or an atlas: where it is, its size and border, but not its looks.</summary>
    public string ShapeOf(string name) => Atlas(name)?.Address + string.Concat(_atlases.Select(atlas =>
        atlas.Sprites.TryGetValue(name, out var sprite) ? $"{atlas.Address} {sprite.Width} {sprite.Height} {sprite.Border}" : ""));

    public AtlasSource? Atlas(string name) => _atlases.Find(atlas => atlas.Name == name);

    /// <summary>The first atlas, in the order of the list, that has the sprite.</summary>
    public AtlasSource? AtlasWith(string sprite) => _atlases.Find(atlas => atlas.Sprites.ContainsKey(sprite));

    private void ReadAtlases(Sources sources)
    {
        var number = 0;
        foreach (var line in File.ReadLines(sources.FullPath(AtlasList)))
        {
            number++;
            if (line.Length == 0 || line[0] == '#') continue;
            if (line.Split(':', StringSplitOptions.TrimEntries) is not [var name, var address])
                throw new ContentException(AtlasList, number, "an atlas is written as 'name: bundle'");
            _atlases.Add(new(name, address));
        }
    }

    private void AddSheet(Element sheet, Expander expander)
    {
        var atlas = Atlas(sheet["atlas"] ?? "") ?? throw sheet.Place.Error($"'{sheet["atlas"]}' is not in {AtlasList}");
        foreach (var (place, sprite) in sheet.Children.SelectMany(expander.Expand, (written, sprite) => (written.Place, sprite)))
        {
            var source = Read(sprite) with { Place = place };
            if (!atlas.Sprites.TryAdd(source.Name, source))
                throw place.Error($"the atlas {atlas.Name} has a sprite '{source.Name}' already, in {atlas.Sprites[source.Name].Place}");
        }
    }

    private static SpriteSource Read(Element sprite)
    {
        if (sprite.Name != "sprite") throw sprite.Place.Error($"a sheet holds <sprite> elements, not <{sprite.Name}>");
        var name = sprite["name"] ?? throw sprite.Place.Error("the sprite has no name");
        return Numbers("size") switch
        {
            [var side] => new(name, side, side, Border(), sprite),
            [var width, var height] => new(name, width, height, Border(), sprite),
            _ => throw sprite.Place.Error($"'{name}' needs a size, as in size=\"64,48\""),
        };

        Vector4 Border() => Numbers("border") switch
        {
            [] => default,
            [var all] => new(all),
            [var sides, var ends] => new(sides, ends, sides, ends),
            [var left, var top, var right, var bottom] => new(left, top, right, bottom),
            _ => throw sprite.Place.Error($"the border of '{name}' must be one, two or four numbers"),
        };

        int[] Numbers(string setting) => [.. (sprite[setting] ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(text => int.TryParse(text, out var number) ? number : throw sprite.Place.Error($"'{text}' is no whole number"))];
    }
}
