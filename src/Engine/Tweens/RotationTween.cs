using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Turns its object between two sets of Euler degrees; whole turns count.</summary>
public sealed class RotationTween : ValueTween<Vector3>
{
    public override Vector3 Value { get => Transform.LocalEuler; set => Transform.LocalEuler = value; }

    protected override void OnUpdate(float factor, bool isFinished) => Value = Vector3.Lerp(From, To, factor);
}
