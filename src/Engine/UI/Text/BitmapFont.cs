namespace Lanternvale.Engine.UI;

/// <summary>
/// Pieces of text that are drawn as sprites: coloured figures such as "3_5", tags such as "t_1", emoticons such as ":)".
/// Every sprite of the atlas stands for its own name, and for what <see cref="Texts"/> adds.
/// </summary>
public sealed class BitmapFont : Component
{
    private Dictionary<char, (string Text, AtlasSprite Sprite)[]>? _byFirst;

    [Stored] public Atlas? Atlas { get; set { field = value; _byFirst = null; } }

    /// <summary>The font size at which sprites show in the size in which they were drawn.</summary>
    [Stored] public int Size { get; set; } = 24;

    /// <summary>Texts for which a sprite of another name stands, written "text=sprite".</summary>
    [Stored] public string[] Texts { get; set { field = value; _byFirst = null; } } = [];

    /// <summary>The longest piece at the start of a text that is drawn as a sprite.</summary>
    internal AtlasSprite? Match(ReadOnlySpan<char> text, out int length)
    {
        length = 0;
        if (Atlas is not { IsDestroyed: false, Texture.IsDestroyed: false }) return null;
        _byFirst ??= Read(Atlas);
        if (!_byFirst.TryGetValue(text[0], out var pieces)) return null;
        foreach (var (piece, sprite) in pieces)
        {
            if (!text.StartsWith(piece)) continue;
            length = piece.Length;
            return sprite;
        }
        return null;
    }

    private Dictionary<char, (string Text, AtlasSprite Sprite)[]> Read(Atlas atlas) =>
        atlas.Sprites.Select(sprite => (Text: sprite.Name, Sprite: sprite)).Concat(Texts.Select(text => Added(atlas, text)))
            .GroupBy(piece => piece.Text[0])
            .ToDictionary(group => group.Key, group => group.OrderByDescending(piece => piece.Text.Length).ToArray());

    private (string Text, AtlasSprite Sprite) Added(Atlas atlas, string text)
    {
        var equals = text.LastIndexOf('=');
        if (equals > 0 && atlas.Find(text[(equals + 1)..]) is { } sprite) return (text[..equals], sprite);
        throw new FormatException($"{this}: '{text}' is not \"text=sprite\" with a sprite of {atlas}");
    }
}
