using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Grows or shrinks its object.</summary>
public sealed class ScaleTween : TweenComponent
{
    [Stored] public Vector3 From { get; set; } = Vector3.One;
    [Stored] public Vector3 To { get; set; } = Vector3.One;

    public static ScaleTween Begin(SceneObject target, float duration, Vector3 to)
    {
        var tween = Prepare<ScaleTween>(target, duration);
        (tween.From, tween.To) = (target.Transform.LocalScale, to);
        tween.Begin();
        return tween;
    }

    public override void SetStartToCurrentValue() => From = Transform.LocalScale;

    public override void SetEndToCurrentValue() => To = Transform.LocalScale;

    protected override void OnUpdate(float factor, bool isFinished) => Transform.LocalScale = Vector3.Lerp(From, To, factor);
}
