namespace com.game.Public.UICommon;

/// <summary>
/// Moves the value of a bar. A bar that fills more than once runs over its end: with <see cref="PlayStyle.Loop"/> it begins
/// again at 0 when the new value is below the present one, with <see cref="PlayStyle.PingPong"/> at 1 when it is above.
/// </summary>
public sealed class TweenSlider : TweenComponent
{
    [Stored] public float from { get; set; }
    [Stored] public float to { get; set; }

    public float sliderValue { get => Get<ProgressBar>()?.Value ?? 0; set => Get<ProgressBar>()?.Value = value; }

    public static TweenSlider Begin(SceneObject go, float duration, float value, PlayStyle style)
    {
        var tween = Prepare<TweenSlider>(go, duration);
        var now = tween.sliderValue;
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
        if (Get<ProgressBar>() == null) Destroy();
        else sliderValue = float.Lerp(from, to, factor);
    }
}
