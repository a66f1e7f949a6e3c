using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Moves its object below the parent.</summary>
public sealed class PositionTween : TweenComponent
{
    [Stored] public Vector3 From { get; set; }
    [Stored] public Vector3 To { get; set; }

    public static PositionTween Begin(SceneObject target, float duration, Vector3 to)
    {
        var tween = Prepare<PositionTween>(target, duration);
        (tween.From, tween.To) = (target.Transform.LocalPosition, to);
        tween.Begin();
        return tween;
    }

    public override void SetStartToCurrentValue() => From = Transform.LocalPosition;

    public override void SetEndToCurrentValue() => To = Transform.LocalPosition;

    protected override void OnUpdate(float factor, bool isFinished) => Transform.LocalPosition = Vector3.Lerp(From, To, factor);
}
