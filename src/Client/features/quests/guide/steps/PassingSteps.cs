using System.Collections;

namespace com.game.module.Guide;

/// <summary>Shows a bubble and goes on at once: a wait must follow for it to be read.</summary>
public sealed partial class GuideScriptAction_Say : SpeakingStep
{
    public override void AutoRun() => CloseView();

    protected override IEnumerator Play(Func<bool> isCurrent)
    {
        CloseView();
        yield return DelayWithoutInput();
        if (!isCurrent()) yield break;
        View.OpenGuide(null, tip);
        RunEnd();
        Speak();
    }
}

public sealed partial class GuideScriptAction_Wait : GuideScriptAction
{
    public override void ParseNode(XMLNode node) => delay = node.Needed<int>("delay") * 0.001f;

    protected override IEnumerator Play(Func<bool> isCurrent)
    {
        yield return DelayWithoutInput();
        if (isCurrent()) RunEnd();
    }
}

/// <summary>Makes the rest of the guide forced, or free.</summary>
public sealed partial class GuideIsforceAction : GuideScriptAction
{
    private string? tvalue;

    public override void ParseNode(XMLNode node) => tvalue = node.Attribute("value");

    protected override IEnumerator Play(Func<bool> isCurrent)
    {
        GuideScriptManager.Instance.Isforce = tvalue == "1";
        RunEnd();
        yield break;
    }
}

/// <summary>A step that does the thing of some name after its delay, and goes on.</summary>
public abstract partial class DoingStep : GuideScriptAction
{
    protected string name = "";

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        name = node.Attribute("name") ?? "";
    }

    protected abstract void Do();

    protected override IEnumerator Play(Func<bool> isCurrent)
    {
        CloseView();
        yield return Wait.Seconds(delay);
        if (isCurrent()) Do();
        if (isCurrent()) RunEnd(); // a panel that it has opened may have begun a guide of its own
    }
}

public sealed partial class GuideScriptAction_Function : DoingStep
{
    private int id;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        id = node.Value<int>("id");
    }

    protected override void Do()
    {
        if (name == "UIGuide") UIGuideConst.openByUIGuideID2(id);
        if (name is not ("ShowMainIcons" or "HideMainIcons")) return;
        ViewManager.CloseAllView(force: false);
        if (!MainView.Instance.IsOpened) MainView.Instance.OpenView();
        MainBottomRightView.Instance.QuickHideIcons(name == "HideMainIcons");
    }
}

/// <summary>Starts a story, and does not wait for it.</summary>
public sealed partial class GuideScriptAction_Story : DoingStep
{
    protected override void Do() => StoryControl.Instance.PlayStory(name);
}
