using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Lanternvale.Engine.UI;

/// <summary>What letters are made of: their font, the symbols among them, the room between them.</summary>
internal readonly record struct TextStyle(Font Font, BitmapFont? Symbols, bool Markup, float LetterSpacing, float LineSpacing);

/// <summary>Takes a text apart into letters, with what its tags say of them. Only for the main thread.</summary>
internal static class LetterReader
{
    private const int WideForms = '：' - ':', LatinEnd = 0x250;

    private static readonly Markup Tags = new();

    /// <summary>How the last pair of wide brackets is set, so that both ends are alike.</summary>
    private static bool _areBracketsNarrow;

    public static void Read(string text, in TextStyle style, List<Letter> letters, List<Range> links)
    {
        letters.Clear();
        links.Clear();
        Tags.Reset();
        _areBracketsNarrow = false;
        for (var at = 0; at < text.Length;)
        {
            if (style.Markup && text[at] == '[' && Tags.Read(text, at) is > 0 and var tag) at += tag;
            else at += Add(text.AsSpan(at), at, style, letters);
        }
        links.AddRange(Tags.Links);
    }

    /// <summary>Adds what stands at the start of the rest, and tells how much of the text that is.</summary>
    private static int Add(ReadOnlySpan<char> rest, int at, in TextStyle style, List<Letter> letters)
    {
        var letter = new Letter { Source = at, Link = Tags.Link, Color = Tags.Color, Style = Tags.Style };
        var symbol = style.Symbols is { IsDestroyed: false } symbols ? symbols.Match(rest) : null;
        if (symbol?.Sprite is { } sprite)
        {
            letter.Sprite = sprite;
            letter.Advance = sprite.FullWidth / style.Symbols!.Atlas!.PixelsPerUnit / style.Symbols.NaturalFontSize;
            letters.Add(letter);
            return symbol.Text.Length;
        }

        letter.Ink = symbol?.Ink;
        var code = symbol?.Text.Length ?? 0;
        Rune.DecodeFromUtf16(rest[code..], out var rune, out var length);
        letter.Character = rune.Value;
        if (IsInvisible(rune)) return code + length;
        if (rune.Value != '\n') AddGlyph(ref letter, style.Font, letters, rest[(code + length)..]);
        letters.Add(letter);
        return code + length;
    }

    private static void AddGlyph(ref Letter letter, Font font, List<Letter> letters, ReadOnlySpan<char> rest)
    {
        var isTab = letter.Character == '\t';
        var followsLatin = letters is [.., { Character: > ' ' and < LatinEnd }];
        if (letter.Character == '【') _areBracketsNarrow = IsNarrowInside(rest);
        var narrow = NarrowForm(letter.Character, followsLatin);
        letter.Glyph = font.Find(isTab ? ' ' : narrow ?? letter.Character, (letter.Style & LetterStyle.Bold) != 0);
        letter.Advance = letter.Glyph.Advance * (isTab ? 4 : 1);
        if (narrow is { } mark and not '[' && !(mark == ':' && letters[^1].Character is >= '0' and <= '9')) letter.Advance += font.Find(' ', bold: false).Advance;
        if (letters.Count == 0) return;
        ref var before = ref CollectionsMarshal.AsSpan(letters)[^1];
        if (narrow == '[' && followsLatin) before.Advance += font.Find(' ', bold: false).Advance;
        before.Advance += letter.Glyph.KerningAfter(before.Glyph);
    }

    /// <summary>
    /// Code joins texts with the marks and brackets of Chinese, which would gape in English. They are set as narrow ones with a space; in a time, without.
    /// </summary>
    private static int? NarrowForm(int character, bool followsLatin) => character switch
    {
        '：' or '，' or '；' when followsLatin => character - WideForms,
        '【' when _areBracketsNarrow => '[',
        '】' when _areBracketsNarrow => ']',
        _ => null,
    };

    /// <summary>The closing bracket is the first wide character.</summary>
    private static bool IsNarrowInside(ReadOnlySpan<char> rest) => rest.IndexOfAnyInRange('\u2E80', '\uFFE6') is >= 0 and var wide && rest[wide] == '】';

    private static bool IsInvisible(Rune rune) => rune.Value is not ('\n' or '\t')
        && (Rune.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format
            || rune.Value is >= 0xFE00 and <= 0xFE0F); // the last ones choose a variant
}
