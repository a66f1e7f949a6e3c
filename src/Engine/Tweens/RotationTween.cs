using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Turns its object between two sets of Euler degrees; whole turns count.</summary>
public sealed class RotationTween : TweenComponent
{
    [Stored] public Vector3 From { get; set; }
    [Stored] public Vector3 To { get; set; }

    public static RotationTween Begin(SceneObject target, float duration, Vector3 toDegrees)
    {
        var tween = Prepare<RotationTween>(target, duration);
        (tween.From, tween.To) = (target.Transform.LocalEuler, toDegrees);
        tween.Begin();
        return tween;
    }

    public override void SetStartToCurrentValue() => From = Transform.LocalEuler;

    public override void SetEndToCurrentValue() => To = Transform.LocalEuler;

    protected override void OnUpdate(float factor, bool isFinished) => Transform.LocalEuler = Vector3.Lerp(From, To, factor);
}
