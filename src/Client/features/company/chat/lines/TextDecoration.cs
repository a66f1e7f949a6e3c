namespace com.game.module.Chat;

/// <summary>What a player may buy for the words in a bubble.</summary>
public enum TextDecoration : byte { None, Scrolling, Rainbow }

/// <summary>The words in a bubble: the label "Panel/content" before the sprite "bg".</summary>
internal readonly struct BubbleWords(SceneObject line, ushort chatBubble)
{
    private const byte ScrollingEffect = 100;
    private const int FaceSize = 30;

    public Label Label { get; } = line.Get<Label>("Panel/content")!;
    public Sprite Bubble { get; } = line.Get<Sprite>("bg")!;

    /// <summary>A bubble of the wardrobe has ornaments, which take room from the words.</summary>
    public SysWardrobeVo? Worn { get; } = BaseDataMgr.instance.Find<SysWardrobeVo>(chatBubble);

    public int UsualWidth => Worn == null ? 300 : 250;

    /// <summary>Ends whatever the last line that stood here has begun.</summary>
    public void Write(string text, int width)
    {
        Label.Get<ChatEffect>()?.isColorChange = false;
        LabelColorAutoChangeUtils.Instance.Remove(Label, ScrollingEffect);
        Label.Object.Parent!.Get<Panel>()?.Clipped = false;
        Label.Width = width;
        Label.Text = text;
        Label.Transform.LocalPosition = default;
        WidgetBounds.FitCollider(Label.Object); // a link may stand in any line
        ChatView.ShowEmotion(Label, FaceSize);
    }

    /// <summary>Once the bubble has its size.</summary>
    public void Decorate(TextDecoration decoration, bool isSpoken)
    {
        if (decoration == TextDecoration.Rainbow)
        {
            var effect = Label.Object.GetOrAdd<ChatEffect>();
            effect.label = Label;
            effect.s = Label.Text;
            effect.isColorChange = true;
        }
        if (decoration != TextDecoration.Scrolling) return;
        var window = Label.Transform.Parent!;
        var place = window.LocalPosition;
        LabelColorAutoChangeUtils.Instance.Add(Label, ScrollingEffect, Bubble.Width, Bubble.Height, isMe: false, Worn != null, "", isSpoken);
        window.LocalPosition = place; // the template knows best where its words begin
    }
}
