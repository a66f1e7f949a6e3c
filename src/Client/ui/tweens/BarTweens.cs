namespace com.game.Public.UICommon;

/// <summary>
/// Moves the value of a bar. A bar that fills more than once runs over its end: with <see cref="PlayStyle.Loop"/> it begins
/// again at 0 when the new value is below the present one, with <see cref="PlayStyle.PingPong"/> at 1 when it is above.
/// </summary>
public abstract class BarTween<TBar> : TweenComponent where TBar : ProgressBar
{
    [Stored] public float from { get; set; }
    [Stored] public float to { get; set; }

    protected float Now { get => Get<TBar>()?.Value ?? 0; set => Get<TBar>()?.Value = value; }

    protected static T Begin<T>(SceneObject go, float duration, float value, PlayStyle style) where T : BarTween<TBar>, new()
    {
        var tween = Prepare<T>(go, duration);
        var now = tween.Now;
        tween.from = style switch
        {
            PlayStyle.PingPong when value > now => 1,
            PlayStyle.Loop when value < now => 0,
            _ => now,
        };
        tween.to = value;
        tween.Begin();
        return tween;
    }

    protected override void OnUpdate(float factor, bool isFinished)
    {
        if (Get<TBar>() == null) Destroy();
        else Now = float.Lerp(from, to, factor);
    }
}

public sealed class TweenSlider : BarTween<ProgressBar>
{
    public float sliderValue { get => Now; set => Now = value; }

    public static TweenSlider Begin(SceneObject go, float duration, float value, PlayStyle style) => Begin<TweenSlider>(go, duration, value, style);
}

public sealed class TweenScrollbar : BarTween<ScrollBar>
{
    public float scrollValue { get => Now; set => Now = value; }

    public static TweenScrollbar Begin(SceneObject go, float duration, float value, PlayStyle style) => Begin<TweenScrollbar>(go, duration, value, style);
}
