namespace com.game.module.Chat;

// A line that everybody sees, at the price of a loudspeaker.
public sealed partial class ChatView
{
    [Child("chat/btn_laba")] private Button btn_laba;
    [Child] private SceneObject labaView;
    [Child("labaView/input")] private TextInput labaInput;
    [Child("labaView/btn_send")] private Button labaSend;
    [Child("labaView/btn_close")] private Button labaClose;
    [Child("labaView/labaGoods/lab_num")] private Label lab_num;

    private bool opensLoudspeaker;

    private static int Loudspeakers => GoodsMode.Instance.getGoodsCountInBag(GoodsConst.XIAO_LABA_ID);

    [Guide(UIGuideConst.UI_GUIDE_CHAT_LABA)]
    public static void OpenLabaChatView()
    {
        Instance.opensLoudspeaker = true;
        Instance.OpenOn(ChatType.World);
        GoodsDetailView.Existing?.CloseView();
    }

    private void InitLoudspeaker()
    {
        labaInput.MaxLength = LongestLine;
        btn_laba.onClick = _ => ShowLoudspeaker(true);
        labaClose.onClick = _ => ShowLoudspeaker(false);
        labaSend.onClick = sendLaBaMsg;
    }

    private void ShowLoudspeakerIfAsked()
    {
        ShowLoudspeaker(opensLoudspeaker);
        opensLoudspeaker = false;
    }

    private void ShowLoudspeaker(bool isShown)
    {
        labaView.SetActive(isShown);
        LabaGoodsUpdateNum();
    }

    private void LabaGoodsUpdateNum() => lab_num.Text = $"{Loudspeakers}";

    private void sendLaBaMsg(SceneObject go)
    {
        if (string.IsNullOrWhiteSpace(labaInput.Text))
        {
            MessageManager.Show(Word("ChatView_5900"));
            return;
        }
        ShowLoudspeaker(false);
        SendOn(ChatType.LaBa, labaInput.Text);
        Remember(FilterContent(labaInput.Text));
        labaInput.Text = "";
    }
}
