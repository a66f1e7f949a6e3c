using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>Shakes an object about its rest. The shaking dies away.</summary>
public sealed class TweenPunch : PunchOrShake
{
    private const float Period = 0.3f;

    public static TweenPunch Begin(SceneObject go, float duration, Vector3 amount, LocalType localType)
    {
        var tween = Prepare<TweenPunch>(go, duration);
        (tween.localType, tween.amount) = (localType, amount);
        tween.SetStartToCurrentValue();
        tween.Begin();
        return tween;
    }

    public override Vector3 ValueHandle(float factor, bool isFinish) =>
        factor is 0 or 1 ? Vector3.Zero : amount * (MathF.Pow(2, -10 * factor) * MathF.Sin(MathF.Tau * factor / Period));
}
