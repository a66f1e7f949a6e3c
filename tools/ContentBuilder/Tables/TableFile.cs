using com.game.data;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>A row and the places in the text where its fields stand.</summary>
internal sealed record TableRow(object Row, string File, long Line, Dictionary<string, long> Lines)
{
    public object? this[string field] => (Row.GetType().GetField(field) ?? throw new MissingFieldException(Row.GetType().Name, field)).GetValue(Row);

    public Problem Problem(string field, string text) => new(File, Lines.GetValueOrDefault(field, Line), $"{field}: {text}");
}

/// <summary>
/// One file of a table as people write it: the key of each row, and under it the fields that are not 0 or empty.
/// What stands under "default" holds for every row of the file, and "&lt;&lt;" takes over another row's fields;
/// "id" is the key unless something else is said.
/// </summary>
internal static class TableFile
{
    private const string Default = "default";

    /// <summary>Both "tables/SysItemVo.yaml" and "tables/SysItemVo/bag.yaml" hold rows of SysItemVo.</summary>
    public static string TableOf(string file) => Path.GetFileNameWithoutExtension(file.Split('/')[1]);

    /// <summary>Adds the file's rows to those that the table has from its other files.</summary>
    public static void Read(Sources sources, string file, DesignTableKind kind, Dictionary<uint, TableRow> rows, List<Problem> problems) => Guard(file, problems, () =>
    {
        if (Entries(sources.FullPath(file)) is not { } entries)
            return;
        var shared = entries.Children.TryGetValue(Default, out var node) ? Fields(node) : [];
        foreach (var (key, fields) in entries.Children.Where(entry => entry.Key is not YamlScalarNode { Value: Default }))
            Guard(file, problems, () =>
            {
                var unikey = (uint)YamlValue.Read(key, typeof(uint));
                if (!rows.TryAdd(unikey, Row(kind.Row, unikey, file, key.Start.Line, [.. shared, .. Merged(Fields(fields))])))
                    problems.Add(new(file, key.Start.Line, $"{kind.Name} has a row {unikey} already, in {rows[unikey].File}({rows[unikey].Line})"));
            });
    });

    private static void Guard(string file, List<Problem> problems, Action read)
    {
        try { read(); }
        catch (YamlException error) { problems.Add(new(file, error.Start.Line, error.Message)); }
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

    private static TableRow Row(Type type, uint unikey, string file, long line, IEnumerable<KeyValuePair<YamlNode, YamlNode>> given)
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
        return new TableRow(row, file, line, lines);
    }
}
