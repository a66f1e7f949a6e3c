namespace Lanternvale.Engine.UI;

/// <summary>One piece of a text in its place: a character or a sprite. <see cref="Source"/> is where it begins in the text.</summary>
internal struct Letter
{
    public int Source, Character, Link;
    public Glyph? Glyph;
    public AtlasSprite? Sprite;
    public Color? Color;
    public LetterInk? Ink;
    public LetterStyle Style;

    /// <summary>How far it takes the pen, in font sizes.</summary>
    public float Advance;

    /// <summary>Where it begins on its line and how wide it is, in interface units.</summary>
    public float X, Width;

    public readonly bool IsSpace => Character is ' ' or '\t' or '\u3000';

    /// <summary>Written without blanks between the words, so that a line may end anywhere.</summary>
    public readonly bool IsWide => Sprite != null || Character is >= 0x1100 and < 0x1200 or >= 0x2E80 and < 0xFF00 or >= 0xFF00 and < 0xFFE7 or >= 0x20000;

    public readonly bool Opens => "([{“‘（《「『【〈〔".Contains((char)Character);

    public readonly bool Closes => ")]}”’）》」』】〉〕,.!?;:，。！？；：、…·%".Contains((char)Character);
}

/// <summary>The letters from First up to End. A wrapped line goes on in the next one; the blanks at its end do not count and are not shown.</summary>
internal readonly record struct TextLine(int First, int ShownEnd, int End, float Width, bool Wrapped);
