using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>Moves an object about its rest: its place, its size or its turn. The kinds of it say how far at each moment.</summary>
public abstract class PunchOrShake : TweenComponent
{
    public enum LocalType { LocalPosition, LocalScale, LocalRotation }

    public LocalType localType;
    public Vector3 amount;

    /// <summary>The value at rest.</summary>
    public Vector3 from;

    /// <summary>How far from its rest the object is, at a share of the time.</summary>
    public virtual Vector3 ValueHandle(float factor, bool isFinish) => Vector3.Zero;

    public override void SetStartToCurrentValue()
    {
        from = Value;
        Easing = Easing.Linear;
    }

    protected override void OnUpdate(float factor, bool isFinished) => Value = from + ValueHandle(factor, isFinished);

    protected Vector3 Value
    {
        get => localType switch
        {
            LocalType.LocalPosition => Transform.LocalPosition,
            LocalType.LocalScale => Transform.LocalScale,
            _ => Transform.LocalEuler,
        };
        set
        {
            switch (localType)
            {
                case LocalType.LocalPosition: Transform.LocalPosition = value; break;
                case LocalType.LocalScale: Transform.LocalScale = value; break;
                default: Transform.LocalEuler = value; break;
            }
        }
    }
}
