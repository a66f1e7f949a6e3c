/*
 * Moves the object straight from From to To by the eased factor TweenComponent hands to OnUpdate.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Moves its object below the parent.</summary>
public sealed class PositionTween : ValueTween<Vector3>
{
    public override Vector3 Value { get => Transform.LocalPosition; set => Transform.LocalPosition = value; }

    public static PositionTween Begin(SceneObject target, float duration, Vector3 to) => Begin<PositionTween>(target, duration, to);

    /// <summary>
    /// Lerp does not clamp, so Back easings can overshoot.
    /// </summary>
    protected override void OnUpdate(float factor, bool isFinished) => Value = Vector3.Lerp(From, To, factor);
}
