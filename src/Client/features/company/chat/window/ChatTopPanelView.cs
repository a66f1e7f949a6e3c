namespace com.game.module.Chat;

/// <summary>A window in which one writes. It has the piece "chat-top-panel": emoticons, quick replies, and the sign that the voice is being recorded.</summary>
public abstract class ChatTopPanelView<T> : BaseView<T> where T : ChatTopPanelView<T>, new()
{
    private const string QuickReply = "ChatView.QuickReply"; // no key

    protected SceneObject soundBeginView = null!, quickReplyView = null!, emotionPkgView = null!;
    protected Label soundBeginLabel = null!;

    public abstract void OnQuickReply(string reply);

    /// <param name="obj">The picker's button, which is called like its emoticon.</param>
    public abstract void EmotionOnClick(SceneObject obj);

    public void InitTopPanel()
    {
        soundBeginView = FindChild("TopPanel/sound")!;
        soundBeginLabel = FindInChild<Label>("TopPanel/sound/label")!;
        emotionPkgView = FindChild("TopPanel/bq")!;
        quickReplyView = FindChild("TopPanel/reply")!;
        Emoticons.Offer(emotionPkgView, EmotionOnClick);
        initQuickReplyLang();
        quickReplyView.Get<UIWidgetContainer>("mask")!.onClick = _ => quickReplyView.SetActive(false);
        quickReplyView.SetActive(false);
    }

    /// <summary>At the next opening nobody has asked for them.</summary>
    public override void CancelUpdateHandler()
    {
        emotionPkgView.SetActive(false);
        quickReplyView.SetActive(false);
    }

    private void initQuickReplyLang()
    {
        var replies = Enumerable.InfiniteSequence(1, 1).Select(static number => QuickReply + number).TakeWhile(LanguageManager.ContainsKey).Select(Word);
        quickReplyView.Get<RowList>("window/txts")!.Show(replies, (row, reply) =>
        {
            row.Text("label", reply);
            row.OnClick(() =>
            {
                OnQuickReply(reply);
                quickReplyView.SetActive(false);
            });
        });
    }
}
