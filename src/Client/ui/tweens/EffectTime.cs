namespace com.game.Public.UICommon;

/// <summary>Finds out how long an effect's animation lasts, and whether it goes on for ever. Known from the first frame on.</summary>
public sealed class EffectTime : Component
{
    public float time { get; private set; } = 1;
    public bool loop { get; private set; }
    public bool isInit { get; private set; }

    protected override void OnCreate() => isInit = Get<Animator>() == null;

    /// <summary>The clip of a plain effect is known before it plays.</summary>
    protected override void OnEnable()
    {
        if (Get<ClipAnimation>() is { } clips && clips[clips.Automatic] is { } clip)
        {
            time = clip.Length;
            loop = clip.Loops;
            isInit = true;
        }
    }

    protected override void OnStep()
    {
        if (isInit) return;
        if (Get<Animator>()?.Playing is { } state)
        {
            time = state.Length;
            loop = state.Loops;
        }
        isInit = true;
    }
}
