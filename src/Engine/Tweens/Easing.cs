/*
 * Turns the share of time gone through into the share of a motion's way that is done. Tween and
 * TweenComponent pass their time to At, which picks a base curve and lets In, Out or InOut shape
 * it. Nothing here keeps state, and each base curve goes from 0 at 0 to 1 at 1, which Out and
 * InOut rely on.
 */
namespace Lanternvale.Engine;

/// <summary>How a motion spreads over its time. In starts slowly, Out ends slowly. Data may give the number.</summary>
public enum Easing
{
    /// <summary>
    /// Numbers follow the order, up to 18 for BackEaseInOut, so inserting a name would change what
    /// numbers in data mean.
    /// </summary>
    Linear,
    EaseIn, EaseOut, EaseInOut,
    QuadEaseIn, QuadEaseOut, QuadEaseInOut,
    CubicEaseIn, CubicEaseOut, CubicEaseInOut,
    QuartEaseIn, QuartEaseOut, QuartEaseInOut,
    CircEaseIn, CircEaseOut, CircEaseInOut,
    BackEaseIn, BackEaseOut, BackEaseInOut,
    /// <summary>
    /// 19 to 22 have no name; At treats them as linear.
    /// </summary>
    QuintEaseIn = 23, QuintEaseOut = 24, QuintEaseInOut = 25,
}

public static class EasingCurves
{
    private const float BackOvershoot = 1.70158f; // swings 10% past the end

    /// <summary>The share of the way that is done after a share of the time, both from 0 to 1.</summary>
    public static float At(this Easing easing, float time)
    {
        // Makes both ends exact and keeps Circle's square root from a negative number.
        if (time <= 0) return 0;
        if (time >= 1) return 1;
        return easing switch
        {
            Easing.EaseIn => In(Sine, time), Easing.EaseOut => Out(Sine, time), Easing.EaseInOut => InOut(Sine, time),
            Easing.QuadEaseIn => In(Quad, time), Easing.QuadEaseOut => Out(Quad, time), Easing.QuadEaseInOut => InOut(Quad, time),
            Easing.CubicEaseIn => In(Cubic, time), Easing.CubicEaseOut => Out(Cubic, time), Easing.CubicEaseInOut => InOut(Cubic, time),
            Easing.QuartEaseIn => In(Quart, time), Easing.QuartEaseOut => Out(Quart, time), Easing.QuartEaseInOut => InOut(Quart, time),
            Easing.QuintEaseIn => In(Quint, time), Easing.QuintEaseOut => Out(Quint, time), Easing.QuintEaseInOut => InOut(Quint, time),
            Easing.CircEaseIn => In(Circle, time), Easing.CircEaseOut => Out(Circle, time), Easing.CircEaseInOut => InOut(Circle, time),
            Easing.BackEaseIn => In(Back, time), Easing.BackEaseOut => Out(Back, time), Easing.BackEaseInOut => InOut(Back, time),
            _ => time,
        };
    }

    private static float In(Func<float, float> curve, float t) => curve(t);
    /// <summary>
    /// The curve turned about its middle: Quad at 0.25 gives 1 - 0.75 * 0.75 = 0.4375.
    /// </summary>
    private static float Out(Func<float, float> curve, float t) => 1 - curve(1 - t);
    /// <summary>
    /// Each half runs the curve at double speed and half height, meeting at 0.5; Quad at 0.75 gives
    /// 1 - 0.25 / 2 = 0.875.
    /// </summary>
    private static float InOut(Func<float, float> curve, float t) => t < 0.5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;

    private static float Sine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    private static float Quad(float t) => t * t;
    private static float Cubic(float t) => t * t * t;
    private static float Quart(float t) => t * t * t * t;
    private static float Quint(float t) => t * t * t * t * t;
    private static float Circle(float t) => 1 - MathF.Sqrt(1 - t * t);
    /// <summary>
    /// Negative until t reaches about 0.63, so the motion first backs away: about -0.088 at 0.5.
    /// </summary>
    private static float Back(float t) => t * t * ((BackOvershoot + 1) * t - BackOvershoot);
}
