/*
 * Reads the interface's colours into a dictionary while it is constructed, then answers lookups by
 * name or by written colour. Names ignore case, and a name given twice keeps its last colour. One
 * malformed line stops construction with a ContentException.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>The interface's colours by name, so that all panels agree: "name: RRGGBB" a line.</summary>
internal sealed class Palette
{
    public const string File = "ui/colors.txt";
    private readonly Dictionary<string, Color> _colors = new(StringComparer.OrdinalIgnoreCase);

    public Palette(Sources sources)
    {
        Files = sources.Files("ui", "colors.txt");
        foreach (var file in Files)
        {
            var number = 0;
            foreach (var line in System.IO.File.ReadLines(sources.FullPath(file)))
            {
                number++;
                if (line.Length == 0 || line[0] == '#') continue;
                if (line.Split(':', StringSplitOptions.TrimEntries) is not [var name, var text] || !Color.TryParse(text, out var color))
                    throw new ContentException(file, number, "a colour is written as 'name: RRGGBB'");
                _colors[name] = color;
            }
        }
    }

    public IReadOnlyList<string> Files { get; }

    /// <summary>
    /// A known name wins over a written colour; null means that the text is neither, and
    /// ValueReader turns that into an error.
    /// </summary>
    public Color? Find(string text) => _colors.TryGetValue(text, out var known) ? known : Color.TryParse(text, out var written) ? written : null;
}
