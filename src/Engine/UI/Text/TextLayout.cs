using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Lanternvale.Engine.UI;

public enum TextAlignment { Automatic, Left, Center, Right, Justified }

/// <summary>
/// Breaks a text into lines and tells where each letter stands. Reading the text and breaking it are two steps, so that a size
/// that fits can be looked for without reading again. Works without allocating once its lists have grown.
/// </summary>
internal sealed class TextLayout
{
    /// <summary>The distance of two lines, and of a line's top from its letters' feet, in font sizes.</summary>
    private const float LineHeight = 1.2f, Baseline = 0.94f;

    private readonly List<Letter> _letters = [];
    private readonly List<TextLine> _lines = [];
    private readonly List<Range> _links = [];
    private string _text = "";
    private TextStyle _style;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(_letters);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);
    public float FontSize { get; private set; }

    /// <summary>The height of a line with the room below it.</summary>
    public float LinePitch => HeightOfLine(FontSize, _style);

    public float BaselineDrop => MathF.Round(FontSize * Baseline);

    /// <summary>A word had to be cut because it is wider than a line.</summary>
    public bool CutsWord { get; private set; }

    public Vector2 Size { get; private set; }

    /// <summary>Where an empty line begins.</summary>
    public float Start { get; private set; }

    public static float HeightOfLine(float fontSize, in TextStyle style) => MathF.Round(fontSize * LineHeight) + style.LineSpacing;

    public void Read(string text, in TextStyle style)
    {
        _text = text;
        _style = style;
        LetterReader.Read(text, style, _letters, _links);
    }

    public void Break(float fontSize, float maxWidth = float.MaxValue, int maxLines = int.MaxValue)
    {
        FontSize = fontSize;
        CutsWord = false;
        _lines.Clear();
        var letters = CollectionsMarshal.AsSpan(_letters);
        var first = 0;
        var lastGap = 0;
        var x = 0f;
        for (var i = 0; i < letters.Length && _lines.Count < maxLines; i++)
        {
            ref var letter = ref letters[i];
            letter.Width = letter.Character == '\n' ? 0 : letter.Advance * fontSize + _style.LetterSpacing;
            var gap = i > first && MayBreak(letters[i - 1], letter);
            if (x + letter.Width > maxWidth + 0.01f && i > first && !letter.IsSpace && letter.Character != '\n')
            {
                CutsWord |= !gap && lastGap <= first;
                i = gap || lastGap <= first ? i : lastGap;
                EndLine(letters, first, i, wrapped: true);
                first = i;
                lastGap = i;
                x = 0;
                i--;
                continue;
            }
            if (gap) lastGap = i;
            letter.X = x;
            x += letter.Width;
            if (letter.Character != '\n') continue;
            EndLine(letters, first, i, wrapped: false);
            first = i + 1;
            lastGap = i + 1;
            x = 0;
        }
        if (letters.Length > 0 && _lines.Count < maxLines) EndLine(letters, first, letters.Length, wrapped: false);
        Measure();
    }

    public void KeepLines(int count)
    {
        if (_lines.Count <= count) return;
        _lines.RemoveRange(count, _lines.Count - count);
        Measure();
    }

    /// <summary>Moves the letters of each line to their place between the box's sides.</summary>
    public void Align(TextAlignment alignment, float boxWidth)
    {
        Start = alignment switch { TextAlignment.Center => boxWidth / 2, TextAlignment.Right => boxWidth, _ => 0 };
        foreach (var line in _lines)
        {
            var letters = CollectionsMarshal.AsSpan(_letters)[line.First..line.ShownEnd];
            var free = boxWidth - line.Width;
            if (alignment == TextAlignment.Justified) { if (line.Wrapped) Justify(letters, free); }
            else if (alignment is TextAlignment.Center or TextAlignment.Right)
                foreach (ref var letter in letters) letter.X += alignment == TextAlignment.Center ? free / 2 : free;
        }
    }

    /// <summary>The text with its tags and with a line break wherever a line ends.</summary>
    public string WithBreaks()
    {
        var text = new StringBuilder(_text.Length + _lines.Count);
        var from = 0;
        foreach (var line in _lines)
        {
            if (!line.Wrapped) continue;
            var next = SourceOf(line.End);
            var space = line.End > 0 && _letters[line.End - 1].IsSpace ? _letters[line.End - 1].Source : next;
            text.Append(_text, from, space - from).Append('\n');
            from = space < next ? space + 1 : next;
        }
        return text.Append(_text, from, _text.Length - from).ToString();
    }

    /// <summary>Where a letter begins in the text, or where the text ends.</summary>
    public int SourceOf(int letter) => letter < _letters.Count ? _letters[letter].Source : _text.Length;

    public string? LinkOf(in Letter letter) => letter.Link == 0 ? null : _text[_links[letter.Link - 1]];

    private static bool MayBreak(in Letter left, in Letter right)
    {
        if (right.IsSpace) return false;
        if (left.IsSpace) return true;
        return (left.IsWide || right.IsWide) && !left.Opens && !right.Closes;
    }

    private void EndLine(ReadOnlySpan<Letter> letters, int first, int end, bool wrapped)
    {
        var last = end;
        while (wrapped && last > first && letters[last - 1].IsSpace) last--;
        _lines.Add(new(first, last, end, last > first ? letters[last - 1].X + letters[last - 1].Width : 0, wrapped));
    }

    private void Measure()
    {
        var width = 0f;
        foreach (var line in _lines) width = Math.Max(width, line.Width);
        Size = new(width, _lines.Count * LinePitch);
    }

    /// <summary>Spreads the free room over the blanks, or between all letters where there are no blanks.</summary>
    private static void Justify(Span<Letter> letters, float free)
    {
        var blanks = 0;
        foreach (ref var letter in letters) blanks += letter.IsSpace ? 1 : 0;
        var share = free / Math.Max(1, blanks > 0 ? blanks : letters.Length - 1);
        var shift = 0f;
        foreach (ref var letter in letters)
        {
            letter.X += shift;
            if (blanks == 0 || letter.IsSpace) shift += share;
        }
    }
}
