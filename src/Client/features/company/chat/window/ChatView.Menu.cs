namespace com.game.module.Chat;

// What one can do with the player whose name was clicked. The menu opens when the server has told who that is.
public sealed partial class ChatView
{
    [Child("tanchuang")] private SceneObject menu;
    [Child("tanchuang/Grid")] private Grid menuGrid;
    [Child("tanchuang/Grid/btn_add")] private Button btn_add;
    [Child("tanchuang/Grid/btn_pingbi/label")] private Label blockLabel;
    [Child("tanchuang/name")] private Label menuName;
    [Child("tanchuang/lvl")] private Label menuLevel;
    [Child("tanchuang/photo")] private SceneObject menuPhoto;
    [Child("tanchuang/btn_close")] private Button menuClose;

    /// <summary>None if the menu was opened by a link.</summary>
    private ChatVo? ClickChatVo;
    private string clickName = "";
    private ulong clickId;

    private bool IsBlocked => Mode.FindBlockListById(clickId) != null;

    public void setGNViewVisible(bool visible, bool isChatMsg)
    {
        menu?.SetActive(visible);
        if (!visible) ClickChatVo = null;
    }

    public void RemoveBlock(ulong roleId) => WhileOpen.Ask(Word("ChatView_5700"), () => Mode.SendRemoveBlockPlayer(roleId, true));

    private void InitMenu()
    {
        menuClose.onClick = _ => setGNViewVisible(visible: false, isChatMsg: false);
        Offer("btn_siliao", id =>
        {
            CloseView();
            Mode.TalkTo(id);
        });
        Offer("btn_xiangxi", static id => OtherInfoView.Instance.OpenView(id));
        Offer("btn_add", static id => FriendControl.Instance.SendFriendAskInfo(id));
        Offer("btn_flower", static id => FlowerView.Instance.OpenView(id));
        Offer("btn_PersonalZone", static id => CommunityView.Instance.OpenView(id, false));
        Offer("btn_pingbi", BlockOnClick);
        Offer("btn_jubao", ReportOnClick);
        Offer("btn_fuzhi", _ =>
        {
            AppNet.main.CopyToClickboard(clickName);
            MessageManager.Show(Word("ChatView_8300"));
        });
    }

    private void Offer(string button, Action<ulong> act) => menuGrid.Object.Get<Button>(button)!.onClick = _ =>
    {
        act(clickId);
        setGNViewVisible(visible: false, isChatMsg: false);
    };

    private void NameOnClick(ChatVo line)
    {
        if (line.IsMine || !Mode.CheckCanInteractive(true)) return;
        OfferDealings(line.senderId, line);
    }

    private void OfferDealings(ulong player, ChatVo? line = null) => WhileOpen.Ask<ChatBasicInfoReqMsg_10_10>(Module_10.write_10_10(player), role =>
    {
        ClickChatVo = line;
        clickId = role.roleId;
        clickName = role.roleName;
        setGNViewVisible(visible: true, isChatMsg: false);
        menuName.Text = Verbatim(clickName);
        menuLevel.Text = VoUtils.GetLevelString(role.roleLvl, false).First;
        FramedHead.Show(menuPhoto, clickId, role.roleJob, role.customIcon, role.photoFrame);
        blockLabel.Text = GameConst.IsVantorTw ? Word(IsBlocked ? "ChatView_8100" : "ChatView_8200") : Word(IsBlocked ? "ChatView_5000" : "ChatView_5100");
        btn_add.SetActive(FriendMode.Instance.findFriend(clickId) == null);
        menuGrid.Object.Find("btn_jubao")!.SetActive(ClickChatVo?.senderId == clickId);
        menuGrid.Reposition();
    });

    private void BlockOnClick(ulong id)
    {
        var name = clickName;
        if (IsBlocked) RemoveBlock(id);
        else WhileOpen.Ask(Word("ChatView_5600", Verbatim(name)), () => Mode.SendBlockPlayer(id, name, true));
    }

    private void ReportOnClick(ulong id)
    {
        if (ClickChatVo is not { } line) return;
        WhileOpen.Ask(Word("ChatView_5800", Verbatim(clickName)), () => Mode.SendReportPlayer(id, line.content));
    }
}
