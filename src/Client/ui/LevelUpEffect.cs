/*
 * Runs one animation on a single object at every opening; its last tween closes the view.
 */
using System.Numerics;

namespace com.game.module.LevelUp;

/// <summary>One level more: the word falls into place, stays a moment and is gone.</summary>
public sealed partial class LevelUpEffect : BaseView<LevelUpEffect>
{
    private const float MotionSeconds = 0.3f, FadeAt = 2.5f;

    [Child("LevelUp")] private SceneObject img;

    public override string url => "UI/LevelUp/LevelUp.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.StaysWhenCovered | ViewTraits.NotShownAgain;
    public override bool IsCloseCantrol => false;

    protected override void HandleAfterOpenView()
    {
        // Tweens left from an earlier run would fight over scale and alpha, so they stop before
        // the start pose is set.
        Tweens.Stop(img);
        img.Transform.LocalScale = new(5, 5, 1);
        img.Get<Widget>()!.Alpha = 0;
        Tweens.Scale(img, Vector3.One, MotionSeconds).Ease(Easing.EaseIn);
        Tweens.Alpha(img, 1, MotionSeconds).Ease(Easing.EaseIn);
        // Counted from the opening, not from the end of the fall: gone after 2.5 + 0.3 = 2.8
        // seconds.
        Tweens.Alpha(img, 0, MotionSeconds).Ease(Easing.EaseIn).After(FadeAt).Then(CloseView);
    }
}
