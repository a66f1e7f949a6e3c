namespace com.game.Public.UICommon;

/// <summary>Colours the sprite beside it, by a colour or by its six hexadecimal digits.</summary>
public sealed class UIColor : Component
{
    public void setColor(object? color)
    {
        if (color is Color known || color is string text && Color.TryParse(text, out known)) Get<Sprite>()?.Color = known;
    }
}
