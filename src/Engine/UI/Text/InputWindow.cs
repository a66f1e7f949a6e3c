/*
 * Cut lays out the whole text, slides the window from where it last stood until the caret is
 * inside, and returns the piece to show: whole lines if the field has several, else a run of
 * letters. From carries the position over to the next call. LineAway reads the layout that the
 * last Cut left behind, so Cut comes first.
 */
namespace Lanternvale.Engine.UI;

/// <summary>The part of a text that its field has room for. It moves along so that the caret is always in it.</summary>
internal sealed class InputWindow
{
    private readonly TextLayout _layout = new();

    /// <summary>Where in the text the shown part begins.</summary>
    public int From { get; private set; }

    public string Cut(string text, int caret, Label field, bool lines)
    {
        From = Math.Min(From, text.Length);
        _layout.Read(text, field.Style);
        _layout.Break(field.FontSize, lines ? field.Width : float.MaxValue);
        var to = lines ? MoveLines(caret, Math.Max(1, (int)(field.Height / _layout.LinePitch))) : MoveLetters(caret, field.Width);
        return text[From..to];
    }

    /// <summary>The place straight above or below the caret.</summary>
    public int LineAway(int caret, int way)
    {
        var (line, x) = _layout.PlaceOf(caret);
        return _layout.NearestTo(x, Math.Max(0, line + way + 0.5f) * _layout.LinePitch);
    }

    private int MoveLines(int caret, int room)
    {
        var lines = _layout.Lines;
        if (lines.Length == 0) return 0;
        var caretLine = _layout.PlaceOf(caret).Line;
        var first = Math.Min(_layout.PlaceOf(From).Line, Math.Max(0, lines.Length - room));
        first = Math.Clamp(first, Math.Max(0, caretLine - room + 1), caretLine);
        From = _layout.SourceOf(lines[first].First);
        return _layout.SourceOf(lines[Math.Min(first + room, lines.Length) - 1].End);
    }

    private int MoveLetters(int caret, float width)
    {
        // A caret before the window pulls the start back, one beyond its width pushes it on. Then
        // the start goes back while the whole rest of the text fits, so deleting at the end fills
        // the field again.
        var first = LetterAt(Math.Min(From, caret));
        var at = LetterAt(caret);
        var count = _layout.Letters.Length;
        while (Left(at) - Left(first) > width) first++;
        while (first > 0 && Left(count) - Left(first - 1) <= width) first--;
        var end = at;
        while (end < count && Left(end + 1) - Left(first) <= width) end++;
        From = _layout.SourceOf(first);
        return _layout.SourceOf(end);
    }

    private int LetterAt(int source)
    {
        var letter = 0;
        while (_layout.SourceOf(letter) < source) letter++;
        return letter;
    }

    /// <summary>
    /// The index after the last letter stands for the end of the text.
    /// </summary>
    private float Left(int letter) => letter < _layout.Letters.Length ? _layout.Letters[letter].X : _layout.Size.X;
}
