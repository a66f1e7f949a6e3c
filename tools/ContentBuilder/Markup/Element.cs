using System.Xml;
using System.Xml.Linq;

namespace Lanternvale.ContentBuilder.Markup;

/// <summary>Where something stands in the content, to say so when it is wrong.</summary>
public readonly record struct Place(string File, int Line)
{
    public ContentException Error(string text) => new(File, Line, text);

    public override string ToString() => $"{File}({Line})";
}

public sealed record Setting(string Name, string Value, Place Place);

/// <summary>An element of an XML file, with its place. Text between its tags counts as the attribute "text".</summary>
public sealed record Element(string Name, Place Place, IReadOnlyList<Setting> Settings, IReadOnlyList<Element> Children)
{
    public string? this[string name] => Find(name)?.Value;

    public Setting? Find(string name)
    {
        foreach (var setting in Settings)
            if (setting.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) return setting;
        return null;
    }

    /// <summary>This element and all below it.</summary>
    public IEnumerable<Element> All() => Children.SelectMany(child => child.All()).Prepend(this);

    /// <summary>All that it says, without where: alike for two elements of which the same is made.</summary>
    public string Wording => string.Concat(All().Select(element =>
        $"<{element.Name} {element.Children.Count}{string.Concat(element.Settings.Select(setting => $"\0{setting.Name}={setting.Value}"))}>"));

    public static Element Read(Sources sources, string file)
    {
        try
        {
            using var reader = XmlReader.Create(sources.FullPath(file), new() { DtdProcessing = DtdProcessing.Ignore });
            return From(XDocument.Load(reader, LoadOptions.SetLineInfo).Root!, file);
        }
        catch (XmlException error) { throw new ContentException(file, error.LineNumber, error.Message); }
    }

    /// <summary>Back to XML, without the places.</summary>
    public XElement ToXml(XNamespace space) => new(space + Name,
        Settings.Where(setting => setting.Name != "text").Select(setting => new XAttribute(setting.Name, setting.Value)),
        this["text"], Children.Select(child => child.ToXml(space)));

    private static Element From(XElement xml, string file)
    {
        var settings = xml.Attributes().Where(attribute => !attribute.IsNamespaceDeclaration)
            .Select(attribute => new Setting(attribute.Name.LocalName, attribute.Value, At(attribute))).ToList();
        var text = string.Concat(xml.Nodes().OfType<XText>().Select(node => node.Value)).Trim();
        if (text.Length > 0) settings.Add(new("text", text, At(xml)));
        return new(xml.Name.LocalName, At(xml), settings, [.. xml.Elements().Select(child => From(child, file))]);

        Place At(IXmlLineInfo node) => new(file, node.LineNumber);
    }
}
