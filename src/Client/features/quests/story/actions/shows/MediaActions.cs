/*
 * Plays full-screen effects and sounds and scales actors, in three actions that share no state.
 * They differ in how they end: the movie is polled by its key through CanInterrupt, the sound is
 * only started, and the zoom finishes by a timer as long as its tween.
 */
namespace com.game.module.Story;

/// <summary>An effect over the whole screen; the story waits for its end.</summary>
public partial class MovieAction : BaseAction
{
    private string key = "";

    public override bool CanInterrupt => EffectMgr.Instance.IsStoryMovieEffectStopped(key);

    public override void ParseNode(XMLNode node) => key = node.Attribute("key") ?? "";

    public override void Run() => EffectMgr.Instance.CreateStoryMovieEffect(key, EffectCameraMgr.Instance.CameraPosition);
}

public partial class PlayAudioAction : BaseAction
{
    private const byte Music = 1, SkillSound = 2, InterfaceSound = 3;

    private string? name;
    private byte type;

    public override void ParseNode(XMLNode node)
    {
        name = node.Attribute("name");
        type = node.Value<byte>("subtype");
    }

    public override void Run()
    {
        // A subtype other than these three plays nothing and raises no error.
        switch (type)
        {
            case Music: SoundMgr.Instance.PlaySceneAudio(name, true); break;
            case SkillSound: SoundMgr.Instance.PlaySkillAudio(name); break;
            case InterfaceSound: SoundMgr.Instance.PlayUIAudio(name); break;
        }
    }
}

/// <summary>An actor grows or shrinks, and stays so.</summary>
public partial class ModelZoomAction : LastingAction
{
    private string? id;
    private float value, duration;

    public override void ParseNode(XMLNode node)
    {
        id = node.Attribute("id");
        value = node.Number("value");
        duration = node.Number("duration");
        block = node.Flag("block");
    }

    public override void Run()
    {
        if (Actor(id)?.Controller is not { } role) return;
        // One value scales all three axes alike, so 2 gives (2, 2, 2). Nothing here sets the old
        // size back, which is why the actor keeps the new one.
        Tweens.Scale(role.Object, new(value), duration).Ease(Easing.Linear);
        FinishAfter(duration);
    }
}
