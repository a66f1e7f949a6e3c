/*
 * Shows a text in a window for some seconds and then hides the window. The base parses, shows,
 * times and hides; a subclass supplies the window and label through Place, and the narrator's also
 * allows the tap.
 */
namespace com.game.module.Story;

/// <summary>Words of nobody, in a window of their own for a while.</summary>
public abstract partial class CaptionAction : LastingAction
{
    private const float UsualDuration = 2;

    private string text = "";
    private float duration;

    protected abstract (SceneObject Window, Label Label) Place { get; }

    public override void ParseNode(XMLNode node)
    {
        text = node.Attribute("text") ?? "";
        // Zero or a negative number falls back to UsualDuration, so a caption cannot vanish as
        // soon as it is shown.
        duration = node.Number("duration") is > 0 and var seconds ? seconds : UsualDuration;
    }

    public override void Run()
    {
        Place.Window.SetActive(true);
        TalkAction.Write(Place.Label, text);
        FinishAfter(duration);
    }

    public override void AfterPlayed() => Place.Window.SetActive(false);
}

/// <summary>The narrator, whom a tap cuts short.</summary>
public partial class AsideAction : CaptionAction
{
    public override bool MannualSwitch => true;
    public override bool CanMannualSwitch => true;

    protected override (SceneObject, Label) Place => (View.AsideWindow, View.AsideText);
}

public partial class SubtitleAction : CaptionAction
{
    protected override (SceneObject, Label) Place => (View.SubtitleWindow, View.SubtitleText);
}
