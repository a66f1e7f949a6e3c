/*
 * Ties a guide step's callbacks to the widget the player must use, and unties them again. Both
 * setters go through WaitOn, which also hands Isforce on to the view, so that must be set
 * beforehand. Clear takes the hooks off but leaves CurrentGuideButton as it is.
 */
namespace com.game.module.Guide;

// The widget on which the present step waits.
public sealed partial class GuideScriptManager
{
    /// <summary>
    /// Kept so that Clear can take this very delegate off the toggle.
    /// </summary>
    private Action? onChang;

    public UIWidgetContainer? CurrentGuideButton { get; private set; }

    public void SetCurrentGuideButton(
        UIWidgetContainer currentGuideButton, GuideDelegate? beforeClickGuideButtonDelegate, GuideDelegate? afterClickGuideButtonDelegate)
    {
        WaitOn(currentGuideButton);
        currentGuideButton.guideBeforeClickDelegate = WhileCurrent(beforeClickGuideButtonDelegate);
        currentGuideButton.guideAfterClickDelegate = WhileCurrent(afterClickGuideButtonDelegate);

        GuideDelegate? WhileCurrent(GuideDelegate? call) => call == null ? null : () =>
        {
            // A widget keeps its hooks when another becomes current without a Clear between, so
            // the call checks that its own is still the one.
            if (CurrentGuideButton == currentGuideButton) call();
        };
    }

    public void SetCurrentGuideToggle(Toggle currentGuideToggle, Action clickCallback)
    {
        WaitOn(currentGuideToggle);
        currentGuideToggle.OnChange.Add(onChang = () =>
        {
            if (CurrentGuideButton == currentGuideToggle) clickCallback();
            currentGuideToggle.KeepAloneInGroup(); // it was lifted out of its window when it changed
        }, once: true);
    }

    /// <summary>The step hears its widget no more. The manager itself stays.</summary>
    public override void Clear()
    {
        if (CurrentGuideButton is not { } widget) return;
        widget.guideBeforeClickDelegate = widget.guideAfterClickDelegate = null;
        if (widget is Toggle toggle && onChang != null) toggle.OnChange.Remove(onChang);
        onChang = null;
    }

    private void WaitOn(UIWidgetContainer widget)
    {
        GuideView.Instance.bForce = Isforce;
        CurrentGuideButton = widget;
    }
}
