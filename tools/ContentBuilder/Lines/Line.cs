/*
 * Cuts a content text into lines of words and hands the words out through a cursor that only moves
 * forward. Read skips empty lines and remarks but still counts them, so Number fits the file. The
 * typed readers build on Word, and their errors carry the file and line. A caller takes the words
 * in the order of its grammar and calls End last, which turns leftover words into an error. As the
 * cursor is state, each reader of a shared line needs its own Restart.
 */
using System.Globalization;
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder;

/// <summary>
/// One line of a content text, read word by word from the left. Words stand apart by spaces, quotes hold a word with
/// spaces together, and "#" begins a remark.
/// </summary>
public sealed class Line(string file, int number, int depth, string[] words)
{
    private int _at;

    public string File => file;
    public int Number => number;

    /// <summary>Leading spaces: what stands deeper belongs to the line above.</summary>
    public int Depth => depth;

    public bool More => _at < words.Length;
    /// <summary>
    /// A quoted empty word looks just like the end of the line here; only More tells them apart.
    /// </summary>
    public string Next => More ? words[_at] : "";
    public bool NextIsNumber => TryNumber(Next, out _);

    public static List<Line> Read(string text, string file)
    {
        var lines = new List<Line>();
        var number = 0;
        foreach (var row in text.EnumerateLines())
        {
            number++;
            var words = Split(row);
            if (words.Length > 0) lines.Add(new(file, number, row.Length - row.TrimStart().Length, words));
        }
        return lines;
    }

    /// <summary>The same words again from the first one, for a line that several readers use.</summary>
    public Line Restart() => new(file, number, depth, words);

    public string Word(string what) => More ? words[_at++] : throw Error($"{what} is missing at the end of the line");

    /// <summary>
    /// Moves on only when the word matches, so callers can try one keyword after another.
    /// </summary>
    public bool Take(string word)
    {
        if (Next != word) return false;
        _at++;
        return true;
    }

    public float Float(string what)
    {
        var word = Word(what);
        return TryNumber(word, out var value) ? value : throw Error($"{what} should be a number, not '{word}'");
    }

    public float Positive(string what) =>
        Float(what) is var value and > 0 ? value : throw Error($"{what} should be above 0");

    /// <summary>As many numbers as follow.</summary>
    public float[] Floats(string what, int atLeast = 1)
    {
        // The first word that is no number ends the list and stays for the caller: "1 2 3 loop"
        // gives three numbers and leaves "loop".
        var found = new List<float>();
        while (NextIsNumber) found.Add(Float(what));
        return found.Count >= atLeast ? [.. found] : throw Error($"{what} needs at least {atLeast} numbers, not {found.Count}");
    }

    public Vector3 Vector(string what) => new(Float(what), Float(what), Float(what));

    /// <summary>Three numbers, or one that stands for all three.</summary>
    public Vector3 Size(string what)
    {
        var first = Float(what);
        // "2" gives 2, 2, 2, while "2 1" fails because the third number is missing.
        return NextIsNumber ? new(first, Float(what), Float(what)) : new(first);
    }

    public Vector3[] Vectors(string what, int atLeast)
    {
        // The least count is in points: 2 points need 6 numbers, and 7 numbers fail the check
        // below.
        var all = Floats(what, atLeast * 3);
        if (all.Length % 3 != 0) throw Error($"{what} needs three numbers a point");
        return [.. all.Chunk(3).Select(p => new Vector3(p[0], p[1], p[2]))];
    }

    public Vector2[] Pairs(string what, int atLeast)
    {
        var all = Floats(what, atLeast * 2);
        if (all.Length % 2 != 0) throw Error($"{what} needs two numbers a point");
        return [.. all.Chunk(2).Select(p => new Vector2(p[0], p[1]))];
    }

    public Color Color(string what)
    {
        var word = Word(what);
        // Inside this class the plain name Color means the method, so the type needs its
        // namespace.
        return Engine.Color.TryParse(word, out var color) ? color : throw Error($"{what} should be a colour like f2c9a0, not '{word}'");
    }

    public bool NextIsColor => Next.Length is 6 or 8 && Engine.Color.TryParse(Next, out _);

    /// <summary>Looks a name up, and lists the known ones when it is not among them.</summary>
    public T Choose<T>(string what, IReadOnlyDictionary<string, T> known)
    {
        var word = Word(what);
        return known.TryGetValue(word, out var found) ? found
            : throw Error($"there is no {what} '{word}'; there are {string.Join(", ", known.Keys.Order(StringComparer.Ordinal))}");
    }

    public void End()
    {
        if (More) throw Error($"'{Next}' is not understood here");
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can write "throw Error(...)"
    /// within an expression.
    /// </summary>
    public ContentException Error(string text) => new(file, number, text);

    /// <summary>
    /// The invariant culture keeps "0.5" the same on every machine; exponents and thousands
    /// separators are refused.
    /// </summary>
    private static bool TryNumber(string word, out float value) =>
        float.TryParse(word, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out value);

    private static string[] Split(ReadOnlySpan<char> row)
    {
        var words = new List<string>();
        for (var at = 0; at < row.Length;)
        {
            if (char.IsWhiteSpace(row[at])) { at++; continue; }
            // A remark begins only where a word could: "a#b" is one word, and a "#" inside quotes
            // is kept.
            if (row[at] == '#') break;
            var quoted = row[at] == '"';
            var rest = quoted ? row[++at..] : row[at..];
            var length = quoted ? rest.IndexOf('"') : rest.IndexOfAny(" \t");
            // Without a closing quote or a further blank, the word runs to the end of the row.
            if (length < 0) length = rest.Length;
            words.Add(rest[..length].ToString());
            // Also steps over the closing quote. If that is missing, the index ends one past the
            // row, which the loop's "<" allows for.
            at += length + (quoted ? 1 : 0);
        }
        return [.. words];
    }
}
