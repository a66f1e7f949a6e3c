using System.Numerics;

namespace com.game.module.Story;

// The bars, and the windows in which the actions speak.
public sealed partial class StoryView
{
    [Child("top")] private Sprite sprTopMask;
    [Child("bottom")] private Sprite sprBottomMask;
    [Child("bottom/guide")] private SceneObject _storyGuide;

    [Child("talk")] public SceneObject TalkWindow;
    [Child("talk/left")] public SceneObject LeftNPC;
    [Child("talk/left/name")] public Label LeftNPCName;
    [Child("talk/left/words")] public Label LeftNPCWords;
    [Child("talk/left/bust")] public Sprite LeftNPCSprite;
    [Child("talk/left/emotion")] public Sprite LeftEmotionSprite;
    [Child("talk/right")] public SceneObject RightNPC;
    [Child("talk/right/name")] public Label RightNPCName;
    [Child("talk/right/words")] public Label RightNPCWords;
    [Child("talk/right/bust")] public Sprite RightNPCSprite;
    [Child("talk/right/emotion")] public Sprite RightEmotionSprite;
    [Child("aside")] public SceneObject AsideWindow;
    [Child("aside/text")] public Label AsideText;
    [Child("subtitle")] public SceneObject SubtitleWindow;
    [Child("subtitle/text")] public Label SubtitleText;
    [Child("full_effect")] public Sprite FullEffectSprite;

    /// <summary>Busts are drawn over this, and so behind the dialogue window.</summary>
    public Widget BustGround => sprBottomMask;

    public void CheckGuideShow() => ShowGuide(false);

    /// <summary>The pointer stays away whatever is asked: the dialogue window has a mark of its own.</summary>
    public void ShowGuide(bool value) => _storyGuide?.SetActive(false);

    public void HideAllSubWindows()
    {
        foreach (var window in (SceneObject[])[TalkWindow, AsideWindow, SubtitleWindow, FullEffectSprite.Object]) window.SetActive(false);
    }

    public void ShowMask() => SetBars(true);
    public void HideMask() => SetBars(false);

    private void SetBars(bool isShown)
    {
        sprTopMask.Object.SetActive(isShown);
        sprBottomMask.Object.SetActive(isShown);
    }
}
