namespace Lanternvale.Engine.UI;

/// <summary>
/// Pieces of text that are shown in a way of their own. Sprites stand for tags such as "t_1" and emoticons such as ":)".
/// Inks: a code such as "3_" before a character gives it colours, so "3_5" is a red 5.
/// </summary>
public sealed class BitmapFont : Component
{
    private Dictionary<char, Symbol[]>? _byFirst;

    [Stored] public Atlas? Atlas { get; set { field = value; _byFirst = null; } }

    /// <summary>The font size at which sprites show in the size in which they were drawn.</summary>
    [Stored] public int NaturalFontSize { get; set; } = 24;

    /// <summary>
    /// The texts that are shown as sprites: "t_1" for the sprite of that name, ":)=smile" for one of another name.
    /// Without any, every sprite of the atlas stands for its name.
    /// </summary>
    [Stored] public string[] Texts { get; set { field = value; _byFirst = null; } } = [];

    /// <summary>Codes with the colours of a letter's top, its bottom and its rim, written "3_=FFE0D0 E03020 5A0A08".</summary>
    [Stored] public string[] Inks { get; set { field = value; _byFirst = null; } } = [];

    internal bool HasInks => Inks.Length > 0;

    /// <summary>The longest piece at the start of a text that is shown in its own way; nothing for plain text.</summary>
    internal Symbol? Match(ReadOnlySpan<char> text)
    {
        _byFirst ??= Read();
        if (!_byFirst.TryGetValue(text[0], out var symbols)) return null;
        foreach (var symbol in symbols)
            if (text.StartsWith(symbol.Text) && (symbol.Ink == null || text.Length > symbol.Text.Length)) return symbol;
        return null;
    }

    private Dictionary<char, Symbol[]> Read()
    {
        var texts = Texts.Length > 0 ? Texts : Atlas?.Sprites.Select(sprite => sprite.Name) ?? [];
        return (Atlas.Exists ? texts.Select(ReadText) : []).Concat(Inks.Select(ReadInk)).GroupBy(symbol => symbol.Text[0])
            .ToDictionary(group => group.Key, group => group.OrderByDescending(symbol => symbol.Text.Length).ToArray());
    }

    private Symbol ReadText(string entry)
    {
        var equals = entry.LastIndexOf('=');
        var (text, name) = equals > 0 ? (entry[..equals], entry[(equals + 1)..]) : (entry, entry);
        return new(text, Atlas!.Find(name) ?? throw new FormatException($"{this}: {Atlas} has no sprite '{name}' for '{text}'"), null);
    }

    private Symbol ReadInk(string entry)
    {
        if (entry.Split('=') is [{ Length: > 0 } code, var colors] && colors.Split(' ') is [var top, var bottom, var rim]
            && Color.TryParse(top, out var high) && Color.TryParse(bottom, out var low) && Color.TryParse(rim, out var edge))
            return new(code, null, new(high, low, edge));
        throw new FormatException($"{this}: '{entry}' is no code with three colours, as in 3_=FFE0D0 E03020 5A0A08");
    }
}

/// <summary>A text that stands for a sprite, or one that colours the character after it.</summary>
internal sealed record Symbol(string Text, AtlasSprite? Sprite, LetterInk? Ink);

internal sealed record LetterInk(Color Top, Color Bottom, Color Rim);
