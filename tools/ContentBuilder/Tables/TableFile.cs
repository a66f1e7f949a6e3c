using com.game.data;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>A row and the places in the text where its fields stand.</summary>
internal sealed record TableRow(object Row, long Line, Dictionary<string, long> Lines)
{
    public long LineOf(string field) => Lines.GetValueOrDefault(field, Line);
}

/// <summary>
/// One table as people write it: the key of each row, and under it the fields that are not 0 or empty.
/// What stands under "default" holds for every row of the file, and "&lt;&lt;" takes over another row's fields;
/// "id" is the key unless something else is said.
/// </summary>
internal static class TableFile
{
    private const string Default = "default";

    /// <summary>The place of a table below the content folder, as problems name it.</summary>
    public static string NameOf(string table) => $"tables/{table}.yaml";

    public static Dictionary<uint, TableRow> Read(string contentFolder, DesignTableKind kind, List<Problem> problems)
    {
        var rows = new Dictionary<uint, TableRow>();
        var name = NameOf(kind.Name);
        var path = Path.Combine(contentFolder, name);
        if (!File.Exists(path))
            return rows;
        try
        {
            if (Entries(path) is not { } entries)
                return rows;
            var shared = entries.Children.TryGetValue(Default, out var node) ? Fields(node) : [];
            foreach (var (key, fields) in entries.Children.Where(entry => entry.Key is not YamlScalarNode { Value: Default }))
            {
                try
                {
                    var unikey = (uint)YamlValue.Read(key, typeof(uint));
                    rows.Add(unikey, Row(kind.Row, unikey, key.Start.Line, [.. shared, .. Merged(Fields(fields))]));
                }
                catch (YamlException error)
                {
                    problems.Add(new(name, error.Start.Line, error.Message));
                }
            }
        }
        catch (YamlException error)
        {
            problems.Add(new(name, error.Start.Line, error.Message));
        }
        return rows;
    }

    private static YamlMappingNode? Entries(string path)
    {
        using var text = File.OpenText(path);
        var stream = new YamlStream();
        stream.Load(text);
        if (stream.Documents.Count == 0)
            return null;
        var root = stream.Documents[0].RootNode;
        return root as YamlMappingNode ?? throw new YamlException(root.Start, root.End, "rows begin with their key, such as \"1001:\"");
    }

    private static YamlMappingNode Fields(YamlNode node) =>
        node as YamlMappingNode ?? throw new YamlException(node.Start, node.End, "fields are expected here, such as \"{ name: Mo }\"");

    private static IEnumerable<KeyValuePair<YamlNode, YamlNode>> Merged(YamlMappingNode fields) =>
        fields.Children.SelectMany(field => field is { Key: YamlScalarNode { Value: "<<" }, Value: YamlMappingNode other } ? Merged(other) : [field]);

    private static TableRow Row(Type type, uint unikey, long line, IEnumerable<KeyValuePair<YamlNode, YamlNode>> given)
    {
        var row = Activator.CreateInstance(type)!;
        var lines = new Dictionary<string, long>();
        var fields = DesignRow.Fields(type);
        fields[0].SetValue(row, unikey);
        if (fields.FirstOrDefault(field => field.Name.Equals("id", StringComparison.OrdinalIgnoreCase)) is { } id)
            id.SetValue(row, Convert.ChangeType(unikey, id.FieldType));
        foreach (var (name, value) in given)
        {
            var field = fields.FirstOrDefault(field => field.Name == name.ToString())
                ?? throw new YamlException(name.Start, name.End, $"{type.Name} has no field '{name}'");
            field.SetValue(row, YamlValue.Read(value, field.FieldType));
            lines[field.Name] = name.Start.Line;
        }
        return new TableRow(row, line, lines);
    }
}
