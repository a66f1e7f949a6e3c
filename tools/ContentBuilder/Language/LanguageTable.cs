namespace Lanternvale.ContentBuilder.Language;

/// <summary>
/// The texts of the game by key, from all files of content/language/en. A line is "key: text"; blank lines and lines that
/// begin with "#" are for the reader. "\n" in a text is a line break.
/// </summary>
public sealed class LanguageTable
{
    private const string Folder = "language/en";
    private readonly Dictionary<string, (string Text, string File, int Line)> _texts = new(StringComparer.Ordinal);

    private LanguageTable(IReadOnlyList<string> files) => Files = files;

    public IReadOnlyList<string> Files { get; }

    public IEnumerable<string> Keys => _texts.Keys;

    public string? Find(string key) => _texts.TryGetValue(key, out var found) ? found.Text : null;

    public static LanguageTable Read(Sources sources)
    {
        var table = new LanguageTable(sources.Files(Folder, "*.txt"));
        var problems = new List<Problem>();
        foreach (var file in table.Files)
        {
            var number = 0;
            foreach (var line in File.ReadLines(sources.FullPath(file)))
            {
                number++;
                if (line.Length == 0 || line[0] == '#') continue;
                if (table.Add(line, file, number) is { } problem) problems.Add(problem);
            }
        }
        return problems.Count == 0 ? table : throw new ContentException(problems);
    }

    /// <summary>The form that the game reads: one "key:text" a line, in order of the keys.</summary>
    public string Pack() =>
        string.Concat(_texts.OrderBy(pair => pair.Key, StringComparer.Ordinal).Select(pair => $"{pair.Key}:{pair.Value.Text.Replace("\n", "\\n")}\n"));

    private Problem? Add(string line, string file, int number)
    {
        var colon = line.IndexOf(':');
        if (colon < 1) return new(file, number, "a text is written as 'key: text'");
        var key = line[..colon];
        var text = line[(colon + 1)..];
        if (text.StartsWith(' ')) text = text[1..];
        // \s is a blank that no editor trims, for the ends of a text that is joined to another.
        if (!_texts.TryAdd(key, (text.Replace("\\n", "\n").Replace("\\s", " "), file, number)))
            return new(file, number, $"'{key}' has a text already, in {_texts[key].File}({_texts[key].Line})");
        return null;
    }
}
