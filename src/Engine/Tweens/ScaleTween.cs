/*
 * Scales the object between From and To by TweenComponent's eased factor.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Grows or shrinks its object.</summary>
public sealed class ScaleTween : ValueTween<Vector3>
{
    /// <summary>
    /// Both ends start at full size; a default Vector3 is zero and would make the object vanish.
    /// </summary>
    public ScaleTween() => From = To = Vector3.One;

    public override Vector3 Value { get => Transform.LocalScale; set => Transform.LocalScale = value; }

    public static ScaleTween Begin(SceneObject target, float duration, Vector3 to) => Begin<ScaleTween>(target, duration, to);

    protected override void OnUpdate(float factor, bool isFinished) => Value = Vector3.Lerp(From, To, factor);
}
