/*
 * Floats a bubble with text, and perhaps a face, over an actor until its delay is over. ParseNode
 * refuses a face code that is too short, Run builds the bubble and starts the timer, and
 * AfterPlayed destroys it. Both skip and Clear call AfterPlayed themselves, so the bubble also
 * goes when the story is cut short.
 */
using System.Numerics;

namespace com.game.module.Story;

/// <summary>A bubble over an actor. A text that begins like "/004" has that face beside it.</summary>
public partial class TalkHeadAction : LastingAction
{
    private const int CodeLength = 3, FontSize = 18, FaceSize = 14;

    private string? npcId;
    private string words = "";
    private float delay;
    private SceneObject? headMsg;

    public override void ParseNode(XMLNode node)
    {
        npcId = node.Attribute("id");
        words = node.Needed("text");
        delay = node.Number("delay");
        // "/00" is refused and "/004" passes, so Substring in Run has its three characters.
        if (words is ['/', ..] and { Length: <= CodeLength }) throw new FormatException($"\"{words}\" begins like a face, but is none");
    }

    public override void Run()
    {
        if (Actor(npcId) is not { } speaker) return;
        if (delay <= 0 || speaker is not ActionDisplay actor)
        {
            GiveUp($"\"{words}\" has no delay, or no head to float over");
            return;
        }
        // The timer starts before the bubble is built, so the action still ends when no bubble or
        // label can be had.
        FinishAfter(delay);
        var pivot = actor.GoBase.Find("pivot") ?? MonsterMgr.Instance.CreatePivot(actor);
        headMsg = HudView.Instance?.AddItem("msg", pivot.Transform, HudView.Type.Monster, FontSize);
        if (headMsg?.Get<Label>("msg") is not { } label) return;
        var face = headMsg.Get<Sprite>("emoji");
        // "/004Hello" gives "bq004" and leaves "Hello" for the label, but only if the atlas has
        // "bq004 (1)"; otherwise the text is shown whole, code included.
        var emoji = words is ['/', ..] && "bq" + words.Substring(1, CodeLength) is var named && face?.Atlas?.Find(named + " (1)") != null ? named : null;
        label.Text = StoryConst.ConvertTalkString(emoji == null ? words : words[(1 + CodeLength)..], "");
        ChatView.ShowEmotion(label, FaceSize);
        if (emoji != null) ShowFace(face!, emoji, label);
    }

    public override void AfterPlayed() => headMsg?.Destroy();

    public override void skip()
    {
        base.skip();
        AfterPlayed();
    }

    public override void Clear()
    {
        Finish();
        AfterPlayed();
    }

    private static void ShowFace(Sprite face, string emoji, Label words)
    {
        face.Enabled = true;
        face.SpriteName = emoji + " (1)";
        face.MakePixelPerfect();
        face.Object.GetOrAdd<SpriteFrames>().Prefix = emoji;
        // The label must have its text by now, as its width counts: 100 and a face of 20 put the
        // face 60 to the left.
        if (words.Text != "") face.Transform.LocalPosition = words.Transform.LocalPosition - Vector3.UnitX * (words.Width + face.Width) / 2;
    }
}
