using System.Numerics;

namespace com.game.Public.UICommon;

/// <summary>Shakes an object about its rest. The shaking dies away.</summary>
public sealed class TweenPunch : PunchOrShake
{
    private const float Period = 0.3f;

    public static TweenPunch Begin(SceneObject go, float duration, Vector3 amount, LocalType localType)
    {
        var tween = Prepare<TweenPunch>(go, duration);
        tween.localType = localType;
        tween.amount = amount;
        tween.SetStartToCurrentValue();
        tween.Begin();
        return tween;
    }

    /// <summary>On an axis where the value is below 0, it first falls.</summary>
    public override Vector3 ValueHandle(float factor, bool isFinish)
    {
        if (factor is 0 or 1) return Vector3.Zero;
        var (now, swing) = (Value, MathF.Pow(2, -10 * factor) * MathF.Sin(MathF.Tau * factor / Period));
        return new Vector3(Signed(now.X, amount.X), Signed(now.Y, amount.Y), Signed(now.Z, amount.Z)) * swing;

        static float Signed(float value, float by) => value < 0 ? -Math.Abs(by) : by;
    }
}
