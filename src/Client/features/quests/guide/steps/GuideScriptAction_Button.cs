using System.Collections;

namespace com.game.module.Guide;

/// <summary>Points at a widget and waits until it is pressed. If the widget does not come, the guide rests here and nothing is shown.</summary>
public sealed partial class GuideScriptAction_Button : SpeakingStep
{
    private const int Searches = 10;
    private const float BetweenSearches = 0.3f, LateHint = 1.5f;

    /// <summary>Below the root of all panels.</summary>
    private string? path;
    private SceneObject? gameObject;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        path = node.Attribute("path");
    }

    /// <summary>Not for who has turned to something else meanwhile. Who walks by the keys is led nowhere: the guide only goes on.</summary>
    public override void AutoRun()
    {
        if (GuideView.Existing?.Target is not { ActiveInWorld: true } shown || shown != gameObject) return;
        if (BattleMode.Instance.WalksByHand) RunEnd();
        else UIEvents.Tap(shown);
    }

    protected override IEnumerator Play(Func<bool> isCurrent)
    {
        CloseView();
        for (var search = 1; (gameObject = Find()) == null; search++)
        {
            yield return Wait.Seconds(BetweenSearches);
            if (search == Searches || !isCurrent()) yield break;
        }
        yield return DelayWithoutInput();
        if (!isCurrent() || !gameObject.Exists || !Hook(gameObject)) yield break;
        MainLeftView.Existing?.Reveal(gameObject);
        Speak();
        if (tip == Word("GuideScriptAction_300")) yield return Wait.Seconds(LateHint);
        if (isCurrent() && gameObject.Exists) View.OpenGuide(gameObject.Transform, tip);
    }

    /// <summary>One that is switched off could never be pressed. A "*" stands for the first row of a list whose button can be.</summary>
    private SceneObject? Find()
    {
        if (path?.Split("/*/") is not [var list, var button]) return ViewTree.go.Find(path) is { ActiveSelf: true } found ? found : null;
        return ViewTree.go.Find(list)?.Children.FirstOrDefault(row => row.ActiveSelf && row.Get<Button>(button) is { isEnabled: true })?.Find(button);
    }

    private bool Hook(SceneObject target)
    {
        var widget = target.Get<Button>() ?? target.Get<Toggle>() ?? target.Get<UIWidgetContainer>();
        if (widget is Toggle toggle) GuideScriptManager.Instance.SetCurrentGuideToggle(toggle, RunEnd);
        else if (widget != null) GuideScriptManager.Instance.SetCurrentGuideButton(widget, RunEnd, null);
        return widget != null;
    }
}
