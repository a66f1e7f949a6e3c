namespace com.game.module.Friends;

// The private talk: who the partner is, what one can do with them, and the line to write in.
public sealed partial class FriendView
{
    private const int LongestLine = 30;

    [Child("friend/right")] private SceneObject right;
    [Child("friend/right/head")] private UIWidgetContainer head;
    [Child("friend/right/name")] private Label labName;
    [Child("friend/right/lvl")] private Label labLevel;
    [Child("friend/right/intimate")] private Label labIntimate;
    [Child("friend/right/vip")] private Sprite vip;
    [Child("friend/right/muse")] private SceneObject muse;
    [Child("friend/right/btnIntimate")] private Button btnIntimate;
    [Child("friend/right/btn_personalZone")] private Button btn_personalZone;
    [Child("friend/right/btn_sendFlower")] private Button btn_sendFlower;
    [Child("friend/right/btn_friend_add")] private Button btn_friend_add;
    [Child("friend/right/btn_friend_delete")] private Button btn_friend_delete;
    [Child("friend/right/btn_divorce")] private Button btn_divorce;
    [Child("friend/right/btn_sayLove")] private Button btn_sayLove;
    [Child("friend/right/FriendTipsPanel/btn_accept")] private Button btn_accept;
    [Child("friend/right/FriendTipsPanel/btn_refuse")] private Button btn_refuse;
    [Child("friend/right/bottom/inp_msg")] private TextInput input;
    [Child("friend/right/bottom/inp_msg/btn_reply")] private Button btn_reply;
    [Child("friend/right/bottom/btn_send")] private Button btn_send;
    [Child("friend/right/bottom/btn_biaoqing")] private Button btn_biaoqing;
    [Child("friend/right/bottom/btn_sound")] private Button btn_sound;
    [Child("friend/right/bottom/btn_keyboard")] private Button btn_keyboard;
    [Child("friend/right/bottom/btn_sound_press")] private SceneObject btn_sound_press;

    private Conversation conversation = null!;

    /// <summary>The line that is on its way.</summary>
    private string sent = "";

    /// <summary>For whom the half-written line is.</summary>
    private ulong writesTo;

    /// <summary>None before the window has first been opened.</summary>
    public TextInput? msgInput => input;

    private static ChatView Chat => ChatView.Instance;

    public void showRightView()
    {
        right.SetActive(true);
        showRightViewRoleInfo();
        ShowMsgs(false);
    }

    public void showRightViewRoleInfo()
    {
        if (curTalkVo is not { } partner) return;
        UIUtils.SetVipSprite(vip, partner.vip);
        muse.SetActive(partner.muse == 1);
        labName.Text = $"[5b3818]{Verbatim(partner.name)}[-]";
        labIntimate.Text = $"[ffffff]{partner.intimate}[-]";
        labLevel.Text = VoUtils.GetLevelString(partner.lvl, false).First;
        FramedHead.Show(head.Object, partner.roleId, partner.job, partner.customIcon, partner.photoFrame);
        ShowBond();
    }

    /// <summary>What the two are to each other decides which buttons there are.</summary>
    private void ShowBond()
    {
        var me = MeVo.instance;
        if (curTalkVo is not { } partner) return;
        var isLover = partner.roleId == me.loveId;
        var isFriend = partner.dataType == TalkVo.Friend || Mode.findFriend(partner.roleId) != null;
        btn_divorce.SetActive(isLover);
        btn_friend_add.SetActive(!isLover && !isFriend);
        btn_friend_delete.SetActive(!isLover && isFriend);
        btn_sayLove.SetActive(isFriend && me.IsSingleDog && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_MARRY_PROPOSE, false));
    }

    /// <param name="isAddOne">Only what is new is added below the rest.</param>
    public void ShowMsgs(bool isAddOne)
    {
        if (!isAddOne) conversation.Clear();
        if (curTalkVo == null || Talks.findPrivChat(curTalkVo.roleId) is not { } talk) return;
        Talks.markMsgRead(talk);
        conversation.Continue(curTalkVo, talk.contentList);
    }

    /// <summary>The line has arrived. What has been typed since stays.</summary>
    internal void ForgetSent()
    {
        if (isInited && input.Text == sent) input.Text = "";
    }

    public void SendMsgOnClick(SceneObject? go)
    {
        SoundPlayer.GetAudioListener()?.Enabled = true;
        var text = input.Text.Trim();
        if (text == "" || curTalkVo == null)
        {
            input.Text = "";
            return;
        }
        sent = input.Text;
        Talks.AddStrangerSort(curTalkVo);
        Chat.SendOn(ChatType.SiLiao, text);
    }

    public void EmotionFuncOnClick(SceneObject? go)
    {
        Chat.setGNViewVisible(visible: false, isChatMsg: false);
        emotionPkgView.SetActive(!emotionPkgView.ActiveSelf);
    }

    public override void EmotionOnClick(SceneObject go)
    {
        emotionPkgView.SetActive(false);
        var text = $"{input.Text}/{go.Name}";
        if (text.Length <= LongestLine) input.Text = text;
    }

    public void BtnQuickReplyOnClick(SceneObject? go) => quickReplyView.SetActive(!quickReplyView.ActiveSelf);

    public override void OnQuickReply(string reply) => input.Text = reply;

    public void onBtnFriendAccept(SceneObject? go) => WithPartner(static partner => Control.ReplyFriendAskInfo(partner.roleId, true));
    public void onBtnFriendRefuse(SceneObject? go) => WithPartner(static partner => Control.ReplyFriendAskInfo(partner.roleId, false));
    public void onBtnFriendAddClick(SceneObject? go) => WithPartner(static partner => Control.SendFriendAskInfo(partner.roleId));
    public void onBtnFriendDeleteClick(SceneObject? go) => WithPartner(AskToDelete);
    public void onDivorceClick(SceneObject? go) => LoveMode.Instance.SayGoodsBye();
    public void onbtn_personalZoneClick(SceneObject? go) => WithPartner(static partner => CommunityView.Instance.OpenView(partner.roleId, false));

    public void onbtnSendFlower(SceneObject? go) => WithPartner(static partner =>
    {
        if (partner.roleId != MeVo.instance.Id) FlowerView.Instance.OpenView(partner.roleId);
    });

    /// <summary>For a template that has a button for it.</summary>
    public void onBtnFlowerClick(SceneObject? go)
    {
        if (ChatMode.Instance.CheckCanInteractive(true)) onbtnSendFlower(go);
    }

    public void onBtnHeadClick(SceneObject? go) => WithPartner(static partner =>
    {
        if (ChatMode.Instance.CheckCanInteractive(true)) OtherInfoView.Instance.OpenView(partner.roleId);
    });

    private void InitTalk()
    {
        conversation = new(right);
        btn_accept.onClick = onBtnFriendAccept;
        btn_refuse.onClick = onBtnFriendRefuse;
        btn_friend_add.onClick = onBtnFriendAddClick;
        btn_friend_delete.onClick = onBtnFriendDeleteClick;
        btn_divorce.onClick = onDivorceClick;
        btn_sayLove.onClick = _ => WithPartner(static partner => LoveMode.Instance.SayLove(partner.roleId, partner.name));
        btn_personalZone.onClick = onbtn_personalZoneClick;
        btn_sendFlower.onClick = onbtnSendFlower;
        head.onClick = onBtnHeadClick;
        btnIntimate.onClick = static _ => RulesView.instance.ShowWindow(Word("PrivateChatView_200"), UIGuideConst.UI_GUIDE_INTIMATE);
        InitInput();
        right.SetActive(false);
    }

    private void InitInput()
    {
        input.MaxLength = LongestLine;
        input.onSubmit = _ =>
        {
            if (btn_send.isEnabled) SendMsgOnClick(null);
        };
        btn_send.onClick = SendMsgOnClick;
        btn_biaoqing.onClick = EmotionFuncOnClick;
        btn_reply.onClick = BtnQuickReplyOnClick;
        btn_sound.onPress = (go, state) => Chat.RecordOnPress(go, state, soundBeginView, soundBeginLabel, ChatType.SiLiao);
        btn_sound.onDrag = (go, way) => Chat.RecordOnDrag(go, way.X, way.Y, soundBeginLabel);
        btn_keyboard.onClick = _ =>
        {
            input.Object.SetActive(true);
            btn_sound.SetActive(true);
            btn_keyboard.SetActive(false);
            btn_sound_press.SetActive(false);
        };
    }

    private void WithPartner(Action<TalkVo> act)
    {
        if (curTalkVo is { roleId: not 0 } partner) act(partner);
    }

    private void AskToDelete(TalkVo friend) => WhileOpen.Choose(Word("OtherPropertyView_1900", Verbatim(friend.name)), () =>
        {
            isdeletefriend = true;
            curTalkVo = null;
            rows.Selected = -1;
            right.SetActive(false);
            Control.SendDeleteFriendInfo(friend.roleId);
        });
}
