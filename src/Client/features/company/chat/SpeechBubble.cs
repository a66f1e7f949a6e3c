namespace com.game.module.Chat;

/// <summary>The last words to the world, over the head of whoever said them. There is one bubble, which goes to each new speaker.</summary>
internal sealed class SpeechBubble
{
    private const int FontSize = 18, FaceSize = 14, Seconds = 3;

    private SceneObject? headMsg;

    public void Show(ActionDisplay speaker, string words)
    {
        if (!speaker.GoBase.Exists || speaker.IsUnwanted || HudView.Instance is not { } hud) return;
        Remove(headMsg);
        var pivot = speaker.GoBase.Find("pivot") ?? MonsterMgr.Instance.CreatePivot(speaker);
        var bubble = headMsg = hud.AddItem("msg", pivot.Transform, HudView.Type.Monster, FontSize);
        if (bubble?.Get<Label>("msg") is not { } label) return;
        bubble.Name = "headMsg";
        label.Text = words;
        label.Object.SetActive(true);
        ChatView.ShowEmotion(label, FaceSize);
        Timers.After(Seconds, () => Remove(bubble));
    }

    private static void Remove(SceneObject? bubble)
    {
        if (bubble.Exists) bubble.Destroy();
    }
}
