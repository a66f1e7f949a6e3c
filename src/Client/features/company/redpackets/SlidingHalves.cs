using System.Numerics;

namespace com.game.module.RedPackets;

/// <summary>The left half stands in the middle until the right one comes out from behind it. The template shows them side by side.</summary>
internal sealed class SlidingHalves(SceneObject left, SceneObject right)
{
    private const float Seconds = 0.25f;

    private readonly Vector3 leftPlace = left.Transform.LocalPosition, rightPlace = right.Transform.LocalPosition;

    public bool IsOut => right.ActiveSelf;

    private Vector3 Middle => leftPlace with { X = 0 };

    public void Reset() => SlideIn(seconds: 0);

    public void SlideIn(float seconds = Seconds)
    {
        right.SetActive(false);
        if (seconds == 0) left.Transform.LocalPosition = Middle;
        Tweens.MoveLocal(left, Middle, seconds).IgnoreTimeScale();
    }

    public void SlideOut()
    {
        if (IsOut) return;
        right.SetActive(true);
        right.Transform.LocalPosition = rightPlace with { X = 0 };
        Tweens.MoveLocal(left, leftPlace, Seconds).IgnoreTimeScale();
        Tweens.MoveLocal(right, rightPlace, Seconds).IgnoreTimeScale();
    }
}
