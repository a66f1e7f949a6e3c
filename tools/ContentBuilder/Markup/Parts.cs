namespace Lanternvale.ContentBuilder.Markup;

/// <summary>
/// Pieces of markup that others use by name, one a file: parts/button.xml is what the element "button" stands for. The
/// file's root is "part"; its attributes are the piece's parameters with their usual values, "{name}" in the body stands
/// for them.
/// </summary>
public sealed class Parts
{
    private readonly Dictionary<string, Element> _byName = new(StringComparer.Ordinal);

    public Parts(Sources sources, string folder)
    {
        Files = sources.Files(folder, "*.xml");
        foreach (var file in Files)
        {
            var part = Element.Read(sources, file);
            if (part.Name != "part") throw part.Place.Error($"a piece begins with <part>, not <{part.Name}>");
            if (part.Children.Count == 0) throw part.Place.Error("the piece is empty");
            var name = Path.GetFileNameWithoutExtension(file);
            if (!_byName.TryAdd(name, part)) throw part.Place.Error($"there is a piece '{name}' already, in {_byName[name].Place}");
        }
    }

    public IReadOnlyList<string> Files { get; }
    public IEnumerable<string> Names => _byName.Keys;

    public Element? Find(string name) => _byName.GetValueOrDefault(name);
}
