/*
 * Plays one line of dialogue and fades the speakers' busts into each other. Run picks the side,
 * fills in name and words, and passes the bust to Present, for the hero by way of a callback; each
 * read of CanInterrupt then moves the fades on by a step. The busts are static and outlive a
 * single talk, so they are cleared only when no other talk follows. EmotionAction puts a face
 * beside the line and takes it away when the action ends.
 */
namespace com.game.module.Story;

/// <summary>A line in the dialogue window: the hero and its pet on the left, all others on the right. It stays for its delay, or until a tap.</summary>
public partial class TalkAction : BaseAction
{
    internal const int FaceSize = 28;

    private const string MyBust = "my_bust";
    /// <summary>
    /// The alpha gained or lost per read of CanInterrupt: from 0 to 1 takes 13 reads, the last one
    /// clamped.
    /// </summary>
    private const float Fade = 0.08f;

    /// <summary>Handed from one talk to the next, so that one fades into the other.</summary>
    private static (SceneObject? Bust, float Alpha) oldbust, newbust;

    private string? npcId;
    private string words = "";
    private float delay;
    /// <summary>
    /// isShown tells whether this action has the window open; it keeps a late bust out and stops
    /// the action from closing a window it did not open.
    /// </summary>
    private bool bustVisible, isShown;
    private Timer? ending;

    /// <summary>Also fades the busts by one step.</summary>
    public override bool CanInterrupt
    {
        get
        {
            // When both hold the same bust it must not be dimmed here, or the two fades would work
            // against each other.
            if (oldbust.Bust != newbust.Bust && oldbust.Alpha > 0) SetAlpha(ref oldbust, oldbust.Alpha - Fade);
            // A bust that is full, missing or destroyed leads to the else branch, so a speaker
            // without one does not hold up the line.
            if (newbust is { Bust.IsDestroyed: false, Alpha: < 1 }) SetAlpha(ref newbust, newbust.Alpha + Fade);
            else bustVisible = true;
            return finished && bustVisible;
        }
    }

    public override bool MannualSwitch => true;
    public override bool CanMannualSwitch => bustVisible;

    /// <summary>Nothing but a tap ends it.</summary>
    public bool WaitsForTap => ending == null;

    protected bool IsLeft => npcId is StoryConst.SELF_ID or StoryConst.SELF_PET_ID;

    private string Speaker => npcId switch
    {
        StoryConst.SELF_ID => Label.Verbatim(MeVo.instance.Name),
        StoryConst.SELF_PET_ID => Label.Verbatim(Story.GetActor(npcId)?.Vo?.Name),
        _ => Story.GetCreateAction(npcId)?.Name ?? "",
    };

    public override void ParseNode(XMLNode node)
    {
        npcId = node.Attribute("id");
        words = node.Needed("text");
        delay = node.Number("delay");
    }

    public override void Run()
    {
        if (npcId == StoryConst.SELF_PET_ID && Story.GetActor(npcId) == null) return;
        isShown = true;
        View.LeftNPC.SetActive(IsLeft);
        View.RightNPC.SetActive(!IsLeft);
        View.TalkWindow.SetActive(true);
        (IsLeft ? View.LeftNPCName : View.RightNPCName).Text = Speaker;
        Write(IsLeft ? View.LeftNPCWords : View.RightNPCWords, StoryConst.ConvertTalkString(words, ""));
        if (npcId == StoryConst.SELF_ID) NPCBustMgr.Instance.GetBust(MeVo.instance.BustUrl, RoleBustLoaded, MyBust);
        else Present(Story.GetCreateAction(npcId)?.Bust, View.RightNPCSprite);
        if (delay > 0) ending = FinishAfter(delay);
    }

    public void RoleBustLoaded(SceneObject? bustObj)
    {
        // The bust may arrive after the line has closed; it is then ignored, so that it cannot
        // push out the next speaker's.
        if (isShown) Present(bustObj, View.LeftNPCSprite);
    }

    public override void AfterPlayed()
    {
        HideWindow();
        // If another talk follows, the busts stay for its Present to fade from.
        if (StoryActionMgr.Instance.NextAction is not TalkAction) HideBusts();
    }

    public override void skip()
    {
        base.skip();
        HideWindow();
    }

    public override void Clear()
    {
        Finish();
        HideBusts();
    }

    internal static void Write(Label label, string text)
    {
        label.UseMarkup = true;
        label.Text = text;
        ChatView.ShowEmotion(label, FaceSize);
    }

    private void HideWindow()
    {
        // A tap can come before the delay is over, and the timer must not fire after that.
        ending?.Cancel();
        if (isShown) View.TalkWindow.SetActive(false);
        isShown = false;
    }

    /// <summary>The bust before fades out, also when this speaker has none.</summary>
    private static void Present(SceneObject? bust, Sprite marker)
    {
        // The same speaker goes on, so the bust keeps its alpha instead of fading in again.
        if (bust == newbust.Bust) return;
        // Only two busts are tracked: one still fading out is hidden at once before the current
        // one takes its place.
        SetAlpha(ref oldbust, 0);
        oldbust = newbust;
        newbust = (bust, 0);
        if (bust == null) return;
        bust.Transform.Position = marker.Transform.Position;
        // Inactive parts are included because a bust at alpha 0 is switched off by SetAlpha.
        foreach (var part in bust.GetAllBelow<Renderer>(includeInactive: true)) part.OverWidget = View.BustGround;
        SetAlpha(ref newbust, 0);
    }

    private static void HideBusts()
    {
        SetAlpha(ref oldbust, 0);
        SetAlpha(ref newbust, 0);
        oldbust = newbust = default;
    }

    private static void SetAlpha(ref (SceneObject? Bust, float Alpha) fading, float alpha)
    {
        fading.Alpha = Math.Clamp(alpha, 0, 1);
        if (!fading.Bust.Exists) return;
        fading.Bust.SetActive(fading.Alpha > 0);
        ModelEffectManager.ChangeAlpha(fading.Bust, fading.Alpha);
    }
}

/// <summary>A line with a face beside it.</summary>
public partial class EmotionAction : TalkAction
{
    private string? key;
    private Sprite? sprEmotion;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        key = node.Attribute("key");
    }

    public override void Run()
    {
        base.Run();
        sprEmotion = IsLeft ? View.LeftEmotionSprite : View.RightEmotionSprite;
        sprEmotion.SpriteName = $"bq{key} (1)";
        sprEmotion.Object.SetActive(true);
    }

    public override void Finish()
    {
        base.Finish();
        HideFace();
    }

    public override void AfterPlayed()
    {
        base.AfterPlayed();
        HideFace();
    }

    private void HideFace()
    {
        // Both Finish and AfterPlayed come here; clearing the field makes the second call do
        // nothing.
        sprEmotion?.Object.SetActive(false);
        sprEmotion = null;
    }
}
