namespace Lanternvale.Engine.UI;

[Flags]
internal enum LetterStyle : byte { None, Bold = 1, Italic = 2, Underline = 4, Strike = 8 }

/// <summary>
/// Reads the tags of a text: [RRGGBB] opens a colour and [-] returns to the one before; [b], [i], [u], [s] and their closing
/// [/b] …; [url=payload] and [/url]. Tags need not be closed. Any other bracket is plain text.
/// </summary>
internal sealed class Markup
{
    private readonly List<Color> _colors = [];

    public Color? Color => _colors.Count > 0 ? _colors[^1] : null;

    public LetterStyle Style { get; private set; }

    /// <summary>Number of the open link from 1, or 0.</summary>
    public int Link { get; private set; }

    /// <summary>Where in the text the payloads of the links stand.</summary>
    public List<Range> Links { get; } = [];

    public void Reset()
    {
        _colors.Clear();
        Links.Clear();
        Style = LetterStyle.None;
        Link = 0;
    }

    /// <summary>Takes in the tag that begins at this bracket and tells its length; 0 when it is no tag.</summary>
    public int Read(string text, int at)
    {
        var rest = text.AsSpan(at);
        if (rest.StartsWith("[url=")) return OpenLink(rest, at);
        if (rest.StartsWith("[/url]")) { Link = 0; return 6; }
        if (rest.StartsWith("[-]"))
        {
            if (_colors.Count > 0) _colors.RemoveAt(_colors.Count - 1);
            return 3;
        }
        if (rest is ['[', var open, ']', ..] && StyleOf(open) is not 0 and var opened) { Style |= opened; return 3; }
        if (rest is ['[', '/', var close, ']', ..] && StyleOf(close) is not 0 and var closed) { Style &= ~closed; return 4; }
        if (rest.Length < 8 || rest[7] != ']' || rest[1] == '#' || !Engine.Color.TryParse(rest[1..7], out var color)) return 0;
        _colors.Add(color);
        return 8;
    }

    private int OpenLink(ReadOnlySpan<char> rest, int at)
    {
        var end = rest.IndexOf(']');
        if (end < 0) return 0;
        Links.Add((at + 5)..(at + end));
        Link = Links.Count;
        return end + 1;
    }

    private static LetterStyle StyleOf(char tag) => tag switch
    {
        'b' => LetterStyle.Bold, 'i' => LetterStyle.Italic, 'u' => LetterStyle.Underline, 's' => LetterStyle.Strike, _ => 0,
    };
}
