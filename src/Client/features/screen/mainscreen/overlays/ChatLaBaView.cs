using System.Numerics;

namespace com.game.module.main;

/// <summary>What somebody has said through the loudspeaker runs across the screen, one text after another. It stops while the player reads.</summary>
public sealed partial class ChatLaBaView : BaseView<ChatLaBaView>
{
    private const float UnitsPerSecond = 90;

    /// <summary>In the quiz the answers lie where it runs elsewhere, and the notices have only the same place.</summary>
    private static readonly Vector2 AboveQuestion = new(20, -12);

    private readonly Queue<string> m_texts = [];
    private Vector2 usualPlace;

    [Child] private Anchor anchor;
    [Child("anchor/content")] private SceneObject background;
    [Child("anchor/content/lab_txt")] private Label lab_Text;
    [Child("anchor/content/lab_txt")] private PositionTween scroll;
    [Child("anchor/content")] private Panel window;

    public override string url => "UI/Main/ChatLaBaView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;

    /// <summary>A text is on its way, also while the player reads and sees nothing of it.</summary>
    internal bool HasPlace => gameObject != null && isPlaying;

    private bool isPlaying => scroll.Enabled;
    private bool MayBegin => m_texts.Count > 0 && !(MainView.IsQuizMap && NoticeController.Existing is { IsShown: true });

    [At(EnterScene.OpenLoudspeaker)]
    private void StayOpen()
    {
        if (!IsOpened) OpenView();
    }

    protected override void Init() => usualPlace = anchor.Offset;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(ChatMode.Instance, HearLine, ChatMode.UPDATE_MAIN_CHAT_CONTENT);
        WhileOpen.Listen<string>(ChatMode.Instance, ChatMode.UPDATE_MAIN_CHAT_LABA, Add);
    }

    public override void Update()
    {
        var place = MainView.IsQuizMap ? AboveQuestion : usualPlace;
        if (anchor.Offset != place) anchor.Offset = place; // a text may have begun on another map
        background.SetActive((isPlaying || MayBegin) && !Turns.IsWatching);
        if (isPlaying || !background.ActiveSelf || !m_texts.TryDequeue(out var text)) return;
        lab_Text.Text = ChatMode.WithoutPastOffer(text);
        var edge = window.ClipSize.X / 2;
        scroll.From = new(edge, 0, 0);
        scroll.To = new(-edge - lab_Text.PrintedSize.X, 0, 0);
        scroll.Duration = (scroll.From.X - scroll.To.X) / UnitsPerSecond;
        scroll.Begin();
    }

    private void HearLine()
    {
        if (ChatMode.Instance.smallChatVo is { chatType: (byte)ChatType.LaBa, content.Length: > 0 } line)
            Add($"[6CD000]{Verbatim(line.senderName)}[-]：{line.content}");
    }

    private void Add(string text)
    {
        if (text == "") return;
        m_texts.Enqueue(text);
        Update();
    }
}
