namespace com.game.Public.UICommon;

/// <summary>Colours the sprite beside it, by a colour or by the six hexadecimal digits with which a text begins.</summary>
public sealed class UIColor : Component
{
    private const int Digits = 6;

    public void setColor(object? color)
    {
        if (color is Color known || color is string { Length: >= Digits } text && Color.TryParse(text.AsSpan(0, Digits), out known)) Get<Sprite>()?.Color = known;
    }
}
