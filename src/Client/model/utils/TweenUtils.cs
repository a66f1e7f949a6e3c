using System.Numerics;

namespace com.game.utils;

/// <summary>Moves, fades and scales parts of the interface.</summary>
public static class TweenUtils
{
    private const float ClickSeconds = 0.3f, ClickScale = 0.2f;

    /// <summary>Prepares an object to grow out of the place that was clicked. Nothing moves yet.</summary>
    public static TweenPlay AddClickTween(SceneObject go, out PositionTween tweenPosition)
    {
        tweenPosition = Waiting<PositionTween>(go);
        Waiting<TweenAlphas>(go).From = 0;
        Waiting<ScaleTween>(go).From = new(ClickScale);
        return go.GetOrAdd<TweenPlay>();
    }

    /// <summary>Lets the motion begin where the interface was last touched.</summary>
    public static void AdjustTransformToClick(PositionTween tweenPosition)
    {
        tweenPosition.Transform.Position = UIEvents.LastHitPoint;
        tweenPosition.SetStartToCurrentValue();
    }

    /// <summary>A new fade in the place of an old one.</summary>
    public static AlphaTween AddTweenAlphaComponent(SceneObject go, float from, float to, float duration, bool run)
    {
        FadeOf(go)?.Destroy();
        var tween = go.Add<AlphaTween>();
        tween.From = from;
        tween.To = to;
        return Once(tween, duration, run);
    }

    /// <summary>The object's own fade; <see cref="TweenAlphas"/> is another, which is not to be taken for it.</summary>
    internal static AlphaTween? FadeOf(SceneObject go) => go.Components.OfType<AlphaTween>().FirstOrDefault(static tween => tween is not TweenAlphas);

    public static PositionTween AddTweenPositionComponent(SceneObject go, Vector3 from, Vector3 to, float duration, bool run)
    {
        var tween = go.GetOrAdd<PositionTween>();
        tween.From = from;
        tween.To = to;
        return Once(tween, duration, run);
    }

    public static ScaleTween AddTweenScaleComponent(SceneObject go, Vector3 from, Vector3 to, float duration, bool run)
    {
        var tween = go.GetOrAdd<ScaleTween>();
        tween.From = from;
        tween.To = to;
        return Once(tween, duration, run);
    }

    private static T Once<T>(T tween, float duration, bool run) where T : TweenComponent
    {
        tween.Duration = duration;
        tween.Easing = Easing.Linear;
        tween.Style = PlayStyle.Once;
        if (run) tween.Begin();
        return tween;
    }

    private static T Waiting<T>(SceneObject go) where T : TweenComponent, new()
    {
        var tween = go.GetOrAdd<T>();
        tween.Duration = ClickSeconds;
        tween.Enabled = false;
        return tween;
    }
}
