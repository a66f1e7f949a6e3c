/*
 * Shows effects in the scene and fades over the whole screen. EffectAction asks the manager for an
 * effect and moves it in the callback, while two separate timers remove the effect and finish the
 * action. EffectOnAction only replaces the two end points before it runs the same path.
 * FullEffectAction works on one sprite of the view, chaining fade in, pause and fade out, and
 * hides the sprite once it has been played.
 */
using System.Numerics;

namespace com.game.module.Story;

/// <summary>An effect glides from one tile to another for its time, which is in frames. The story waits only for the delay.</summary>
public partial class EffectAction : LastingAction
{
    private const float FramesASecond = 30;

    protected Vector3 start, target;
    private string key = "";
    private float time, delay;

    public override void ParseNode(XMLNode node)
    {
        key = node.Attribute("key") ?? "";
        // The script counts in frames, so 60 becomes 2 here; the delay on the next line is taken
        // undivided.
        time = node.Number("time") / FramesASecond;
        delay = node.Number("delay");
        start = Middle(node, "start");
        target = Middle(node, "target");
    }

    public override void Run()
    {
        EffectMgr.Instance.CreateStorySceneEffect(key, start, null, CreatedCallback);
        // The removal goes by the key's address and is counted from the request, not from the
        // callback. With a time of 2 and a delay of 0.5 the story goes on while the effect still
        // glides.
        Timers.After(time, Remove);
        FinishAfter(delay);
    }

    public void CreatedCallback(SceneObject? effectObj)
    {
        if (effectObj == null) return;
        effectObj.Transform.Position = start;
        // The tween starts from the position set just above, so the two lines must keep their
        // order.
        PositionTween.Begin(effectObj, time, target).Easing = Easing.QuintEaseInOut;
    }

    public void Remove() => EffectMgr.Instance.RemoveEffect(UrlUtils.GetStorySceneEffectUrl(key), true);
}

/// <summary>An effect where an actor stands now.</summary>
public partial class EffectOnAction : EffectAction
{
    private string? targetId;
    private Vector3 offset;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        targetId = node.Attribute("targetId");
        offset = new(node.Number("offsetx"), node.Number("offsety"), node.Number("offsetz"));
    }

    public override void Run()
    {
        if (Actor(targetId) is not { } actor) return;
        // Start and target are the same point, so the base's tween keeps the effect in place. The
        // actor's own height is dropped: only offsety lifts the effect. This overwrites the tiles
        // which the base has parsed.
        start = target = actor.GoBase.Transform.Position with { Y = 0 } + offset;
        base.Run();
    }
}

/// <summary>The screen fades to black or white, stays so, and clears.</summary>
public partial class FullEffectAction : LastingAction
{
    private string effectSpriteName = "";
    private float duration, fadeIn, fadeOut, fadeInAlpha, fadeOutAlpha;

    private static Sprite sprFullEffect => View.FullEffectSprite;

    public override void ParseNode(XMLNode node)
    {
        effectSpriteName = node.Attribute("key") switch { "black" => "black", "white" => "baise", _ => "" };
        duration = node.Number("duration");
        fadeIn = node.Number("fadeIn");
        fadeOut = node.Number("fadeOut");
        fadeInAlpha = node.Number("fadeInTo");
        fadeOutAlpha = node.Number("fadeOutTo");
    }

    public override void Run()
    {
        sprFullEffect.SpriteName = effectSpriteName;
        sprFullEffect.Object.SetActive(true);
        FadeInAlpha();
        // With a fadeIn of 1, a duration of 2 and a fadeOut of 1 the fade out begins at 3, and the
        // action finishes at 4.
        View.WhileOpen.After(fadeIn + duration, FadeOutAlpha);
    }

    public override void AfterPlayed() => sprFullEffect.Object.SetActive(false);

    public void FadeInAlpha() => ChangeFullEffectAlpha(fadeIn, 0, fadeInAlpha);

    public void FadeOutAlpha()
    {
        // It starts from the alpha where the fade in ended, so that the screen does not jump.
        ChangeFullEffectAlpha(fadeOut, fadeInAlpha, fadeOutAlpha);
        FinishAfter(fadeOut);
    }

    public static void ChangeFullEffectAlpha(float time, float fromAlpha, float toAlpha)
    {
        sprFullEffect.Alpha = fromAlpha;
        AlphaTween.Begin(sprFullEffect.Object, time, toAlpha).Easing = Easing.QuintEaseInOut;
    }
}
