using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>
/// Scales its object with the pixels of the screen. The interface itself does so already: this is for what is drawn beside it.
/// </summary>
public sealed class UIScreenAdaptive : Component
{
    public enum Style { None, Horizontal, Vertical, Both, BasedOnHeight, BasedOnWidth, BasedOnScreen }

    public enum ScreenSize { SIZE_16TO9, SIZE_16TO10, SIZE_3TO2, SIZE_4TO3, SIZE_5TO4 }

    private const int SmallestHeight = 640;

    public Style style;
    public float correction = 1;
    public Vector2 relativeSize = Vector2.One;

    /// <summary>The screen for which the object was made.</summary>
    public Vector2 screenSize = new(960, 640);

    /// <summary>Whatever is none of the others counts as the last.</summary>
    public static ScreenSize GetRatio() => ((float)App.Graphics.Width / App.Graphics.Height) switch
    {
        var ratio when Math.Abs(ratio - 16f / 9) < 0.01f => ScreenSize.SIZE_16TO9,
        var ratio when Math.Abs(ratio - 1.6f) < 0.01f => ScreenSize.SIZE_16TO10,
        var ratio when Math.Abs(ratio - 1.5f) < 0.01f => ScreenSize.SIZE_3TO2,
        var ratio when Math.Abs(ratio - 4f / 3) < 0.01f => ScreenSize.SIZE_4TO3,
        _ => ScreenSize.SIZE_5TO4,
    };

    public void adaptive()
    {
        if (Get<ClipAnimation>() is { IsPlaying: true }) return;
        var (byWidth, byHeight) = (App.Graphics.Width / screenSize.X, App.Graphics.Height / screenSize.Y);
        Vector2? screen = style switch
        {
            Style.BasedOnHeight => new(byHeight),
            Style.BasedOnWidth => new(byWidth),
            Style.BasedOnScreen => new(byWidth, byHeight),
            _ => null,
        };
        if (screen * correction * relativeSize is { } scale) Transform.LocalScale = new(scale, scale.X);
    }

    protected override void OnCreate()
    {
        if (App.Graphics.Height < SmallestHeight) Destroy();
        else if (style == Style.None) style = GetRatio() < ScreenSize.SIZE_4TO3 ? Style.BasedOnHeight : Style.BasedOnWidth;
    }

    protected override void OnStep() => adaptive();
}
