using System.Collections;

namespace com.game.module.Guide;

public enum GuideScriptActionType { BTN, FUNCTION, WAIT, SAY, ISFORCE, STORY }

/// <summary>One step of a guide. A step that is left while it waits gives the input back and does nothing more.</summary>
public abstract partial class GuideScriptAction : IParseNode
{
    /// <summary>In seconds; scripts give milliseconds.</summary>
    protected float delay;

    private Action? runEnd;
    private int timesLeft;

    protected static GuideView View => GuideView.Instance;

    public static GuideScriptAction Create(GuideScriptActionType type, Action? runEnd)
    {
        GuideScriptAction step = type switch
        {
            GuideScriptActionType.BTN => new GuideScriptAction_Button(),
            GuideScriptActionType.FUNCTION => new GuideScriptAction_Function(),
            GuideScriptActionType.WAIT => new GuideScriptAction_Wait(),
            GuideScriptActionType.SAY => new GuideScriptAction_Say(),
            GuideScriptActionType.ISFORCE => new GuideIsforceAction(),
            GuideScriptActionType.STORY => new GuideScriptAction_Story(),
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        step.runEnd = runEnd;
        return step;
    }

    public virtual void ParseNode(XMLNode node) => delay = node.Value<int>("delay") * 0.001f;

    /// <summary>The player has let the guide's time pass.</summary>
    public virtual void AutoRun() { }

    public virtual void Run()
    {
        var mine = timesLeft;
        CoroutineManager.StartCoroutine(Play(() => mine == timesLeft));
    }

    public void RunEnd() => runEnd?.Invoke();

    /// <summary>The guide has gone on, or has been stopped.</summary>
    public void Leave() => timesLeft++;

    /// <param name="isCurrent">To be asked after every wait.</param>
    protected abstract IEnumerator Play(Func<bool> isCurrent);

    protected static void CloseView() => GuideView.Existing?.CloseView();

    protected IEnumerator DelayWithoutInput()
    {
        PkStartCountdownControl.SetGameControl(false);
        yield return Wait.Seconds(delay);
        PkStartCountdownControl.SetGameControl(true);
    }
}

/// <summary>A step with words in a bubble, and perhaps a voice.</summary>
public abstract partial class SpeakingStep : GuideScriptAction
{
    protected string? tip;
    private string? music;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        tip = node.Attribute("tip");
        music = node.Attribute("music");
    }

    protected void Speak()
    {
        if (!string.IsNullOrEmpty(music)) SoundMgr.Instance.PlaySpeechAudio(music);
    }
}
