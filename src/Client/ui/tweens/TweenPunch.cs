using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>Shakes an object about its rest: its place, its size or its turn. The shaking dies away.</summary>
public sealed class TweenPunch : TweenComponent
{
    public enum LocalType { LocalPosition, LocalScale, LocalRotation }

    private const float Period = 0.3f;

    public LocalType localType;
    public Vector3 amount;

    /// <summary>The value at rest.</summary>
    public Vector3 from;

    public static TweenPunch Begin(SceneObject go, float duration, Vector3 amount, LocalType localType)
    {
        var tween = Prepare<TweenPunch>(go, duration);
        (tween.localType, tween.amount, tween.Easing) = (localType, amount, Easing.Linear);
        tween.SetStartToCurrentValue();
        tween.Begin();
        return tween;
    }

    public override void SetStartToCurrentValue() => from = Value;

    protected override void OnUpdate(float factor, bool isFinished)
    {
        var shake = factor is 0 or 1 ? 0 : MathF.Pow(2, -10 * factor) * MathF.Sin(MathF.Tau * factor / Period);
        Value = from + amount * shake;
    }

    private Vector3 Value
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
