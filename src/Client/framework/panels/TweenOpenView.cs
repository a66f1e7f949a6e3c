using System.Numerics;

namespace com.game.Public.core;

/// <summary>How panels come in. Each instance gets its tween once and plays it on every open.</summary>
public static class TweenOpenView
{
    public static void AddTween(SceneObject gameObject, ShowTweenType type)
    {
        if (type == ShowTweenType.SCALE) ScaleTween(gameObject);
        if (type == ShowTweenType.ALPHA) AlphaTween(gameObject);
    }

    public static void ScaleTween(SceneObject gameObject)
    {
        if (gameObject.Get<ScaleTween>() != null) return;
        var tween = gameObject.Add<ScaleTween>();
        tween.Duration = 0.5f;
        tween.Easing = Easing.BackEaseOut;
        tween.From = new Vector3(0.01f);
        tween.To = gameObject.Transform.LocalScale;
        SteadyShade.AddTo(tween);
    }

    public static void AlphaTween(SceneObject gameObject)
    {
        if (TweenUtils.FadeOf(gameObject) != null) return;
        var tween = gameObject.Add<AlphaTween>();
        tween.Duration = 0.8f;
        tween.Easing = Easing.BackEaseOut;
        tween.From = 0;
        tween.To = 1;
    }
}
