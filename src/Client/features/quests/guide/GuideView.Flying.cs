using System.Collections;
using System.Numerics;

namespace com.game.module.Guide;

// A new button is shown off in the middle of the screen and flies to its place, where the others make room for it.
public sealed partial class GuideView
{
    private const float Swell = 0.5f, Flight = 1, UntilRoomIsMade = 1.2f, Slide = 0.8f;

    /// <summary>Set by scripts before they open the view: the target flies in, to this place, and is then pointed at.</summary>
    public bool _isFlyButton, _needGuideOpen;
    public Vector3 _targetPosition;

    /// <summary>Buttons of the main screen, and the places to which they are to slide.</summary>
    public Dictionary<SceneObject, Vector3> moveButtons { get; } = [];

    /// <summary>For scripts to fill.</summary>
    public void OpenFlyButtonGuide(Transform guideItem, string guideTip, bool needGuideOpen) { }

    public void MoveButtonPos()
    {
        foreach (var (button, place) in moveButtons)
            if (button.Exists) PositionTween.Begin(button, Slide, place).Easing = Easing.EaseIn;
        moveButtons.Clear();
    }

    private void ShowButtonFly()
    {
        _isFlyButton = false;
        var button = Target!;
        button.Transform.Position = Vector3.Zero;
        button.SetActive(true);
        foreach (var part in button.Children)
            if (part.Name is not ("hhhd" or "jiantou")) part.SetActive(true);
        WhileOpen.AtEnd(button, () => Tweens.Stop(button));
        WhileOpen.Run(Fly(button));
        WhileOpen.After(UntilRoomIsMade, MoveButtonPos);
    }

    private IEnumerator Fly(SceneObject button)
    {
        var size = button.Transform.LocalScale;
        yield return Tweens.Scale(button, size * 2, Swell);
        yield return Tweens.Scale(button, size, Swell).After(Swell);
        yield return Tweens.Move(button, _targetPosition, Flight);
        if (_needGuideOpen) ShowGuideArrow();
        else CloseView();
    }
}
