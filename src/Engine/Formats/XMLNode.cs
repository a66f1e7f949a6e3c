namespace Lanternvale.Engine;

/// <summary>
/// An element, or the document above the first one. Paths lead down by name and position: "product>0>server" names the server
/// elements of the first product; a last "@name" names an attribute.
/// </summary>
public sealed class XMLNode(string name)
{
    private readonly Dictionary<string, string> _attributes = new(StringComparer.Ordinal);
    private readonly List<XMLNode> _children = [];

    public string Name { get; } = name;

    /// <summary>The text between the tags, entities as they were written.</summary>
    public string Text { get; internal set; } = "";

    public IReadOnlyList<XMLNode> Children => _children;

    public string? Attribute(string attribute) => _attributes.GetValueOrDefault(attribute);

    /// <summary>The first child of a name.</summary>
    public XMLNode? First(string child) => _children.Find(node => node.Name == child);

    /// <summary>The elements at a path, in document order; nothing when there are none.</summary>
    public List<XMLNode>? GetNodeList(string path)
    {
        var (above, last) = Walk(path);
        var found = above?._children.FindAll(node => node.Name == last);
        return found is { Count: > 0 } ? found : null;
    }

    /// <summary>The element at a path that ends with a position, or the first one of its last name.</summary>
    public XMLNode? GetNode(string path)
    {
        var cut = path.LastIndexOf('>');
        return cut >= 0 && int.TryParse(path[(cut + 1)..], out var position)
            ? GetNodeList(path[..cut])?.ElementAtOrDefault(position)
            : GetNodeList(path)?[0];
    }

    /// <summary>An attribute, or the text of an element; nothing when it is absent.</summary>
    public string? GetValue(string path)
    {
        var (above, last) = Walk(path);
        return last.StartsWith('@') ? above?.Attribute(last[1..]) : GetNode(path)?.Text;
    }

    internal void SetAttribute(string attribute, string value) => _attributes[attribute] = value;

    internal void Add(XMLNode child) => _children.Add(child);

    private (XMLNode? Above, string Last) Walk(string path)
    {
        var cut = path.LastIndexOf('>');
        return cut < 0 ? (this, path) : (GetNode(path[..cut]), path[(cut + 1)..]);
    }
}
