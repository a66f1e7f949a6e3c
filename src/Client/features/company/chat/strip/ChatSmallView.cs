namespace com.game.module.Chat;

/// <summary>In a guild's war the strip shows only what the guild says.</summary>
public enum ChatSmallViewType { mainView, guildWar }

/// <summary>The last lines of the chat on the main screen, and the doors to the chat, the friends and the player's own page.</summary>
public sealed partial class ChatSmallView : BaseView<ChatSmallView>
{
    private const int AutoHideSeconds = 20, LongestCount = 99 * 3600;

    private readonly List<ChatVo> RecMsgList = [];

    [Child("TXT/zy{0}", ChatConfig.MSG_NUM_MAX_MAINVIEW)] private SceneObject[] msgList;
    [Child("TXT")] private Panel MsgPannel;
    [Child] private UIWidgetContainer background2;
    [Child] private SceneObject none;
    [Child] private Button btn_chat;
    [Child("btn_friend")] private Button btnFriend;
    [Child("btn_community")] private Button btnCommunity;
    [Child("btn_friend/hhhd")] private SceneObject hhhd_friend;
    [Child("btn_community/hhhd")] private SceneObject hhhd_community;
    [Child] private Button btn_StormDay;
    [Child("btn_StormDay/value")] private Label StormDayTime;
    [Child("btn_StormDay/type")] private Label StormDayType;

    /// <summary>The host's own button, for which the strip stands in while it is shown.</summary>
    private Button? btn_liaotian;
    private Transform? parent;
    private bool hasNews, isOver;
    private double nextShowTipsTime;

    [OfPlayer(true)] public static bool firstLogin { get; set; } = true;

    /// <summary>The friends' dot may show: something has happened since the player last looked.</summary>
    [OfPlayer(true)] public static bool firstshowhhhd { get; set; } = true;

    public ChatSmallViewType openType { get; private set; }

    public override string url => "UI/Chat/ChatSmallView.assetbundle";
    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool waiting => false;

    public void OpenView(SceneObject obj, ChatSmallViewType type)
    {
        openType = type;
        HostIn(obj);
        OpenView();
    }

    public void OpenView(Transform host, ChatSmallViewType type, Button hostButton)
    {
        parent = host;
        openType = type;
        btn_liaotian = hostButton;
        OpenView();
    }

    /// <summary>It goes only with its host.</summary>
    public override void CloseView() { }

    /// <summary>The lines stay in sight until the next one comes.</summary>
    public void ClearMsgList() => isOver = true;

    /// <summary>The player may wish to see no lines here. The buttons stay.</summary>
    public void ShowLines()
    {
        if (!isInited) return;
        var isShown = !SystemSettingMode.Instance.HideMainViewChat;
        background2.SetActive(isShown);
        MsgPannel.Object.SetActive(isShown);
        none.SetActive(false);
        hasNews = true;
    }

    public void ShowMainChat()
    {
        ShowInsteadOfButton(true);
        WhileOpen.After(AutoHideSeconds, HideMianChat);
    }

    public void HideMianChat() => ShowInsteadOfButton(false);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(ChatMode.Instance, TakeLine, ChatMode.UPDATE_MAIN_CHAT_CONTENT);

    /// <summary>Every frame. However many lines have come, they are drawn once, and only while they can be seen.</summary>
    public void Updatehhhd()
    {
        if (!MsgPannel.Exists) return;
        if (firstLogin)
        {
            firstshowhhhd = true;
            firstLogin = false;
        }
        if (hasNews && MsgPannel.Object.ActiveInWorld) Draw();
        if (!firstshowhhhd) hhhd_friend.SetActive(false);
        if (Clock.Time <= nextShowTipsTime) return;
        nextShowTipsTime = Clock.Time + 1;
        ShowStormDay();
        if (firstshowhhhd && (FriendMode.Instance.askList.Count > 0 || PrivateChatMode.Instance.haveUnReadMsg)) hhhd_friend.SetActive(true);
        hhhd_community.SetActive(CommunityMode.Instance is { IsShowZoneMessageTip: true } or { IsReplyCommentTips: true });
    }

    protected override void Init()
    {
        btn_chat.onClick = static _ => Open();
        background2.onClick = static _ =>
        {
            if (!ViewManager.HasJustLost) Open(); // a story's next line would have stood there
        };
        btnFriend.onClick = static _ =>
        {
            firstshowhhhd = false;
            FriendView.Instance.OpenView();
        };
        btnCommunity.onClick = static _ => CommunityView.Instance.OpenView(MeVo.instance.Id, false);
        btn_StormDay.onClick = static _ => StormDayView.Instance.OpenView();

        static void Open()
        {
            ViewManager.CloseAllView(false);
            StatisLog.SendNewbieStep(StatisLog.S_10260);
            ChatControl.Instance.OpenChatUI(false);
        }
    }

    protected override void HandleAfterOpenView()
    {
        ShowStormDay();
        btn_liaotian?.SetActive(true);
        if (parent != null) gameObject!.SetParent(parent.Object);
        ShowLines();
    }

    private void ShowInsteadOfButton(bool isShown)
    {
        gameObject?.SetActive(isShown);
        btn_liaotian?.SetActive(!isShown);
    }

    private void TakeLine()
    {
        if (ChatMode.Instance.smallChatVo is not { Channel: not ChatType.System } line) return;
        if (openType == ChatSmallViewType.guildWar && line.Channel != ChatType.Guild) return;
        if (isOver) RecMsgList.Clear();
        isOver = false;
        if (RecMsgList.Count == ChatConfig.MSG_NUM_MAX_MAINVIEW) RecMsgList.RemoveAt(0);
        RecMsgList.Add(line);
        hasNews = true;
    }

    /// <summary>From the foot upwards; what does not fit whole is left out.</summary>
    private void Draw()
    {
        hasNews = false;
        none.SetActive(RecMsgList.Count == 0);
        var (top, room) = (0, MsgPannel.ClipSize.Y);
        for (var age = 0; age < msgList.Length; age++)
        {
            var row = msgList[age];
            row.SetActive(age < RecMsgList.Count);
            if (!row.ActiveSelf) continue;
            ChatMode.Instance.setChatItem(row, RecMsgList[^(age + 1)]);
            top += row.Get<Label>("content")!.Height;
            row.Transform.LocalPosition = row.Transform.LocalPosition with { Y = MsgPannel.ClipCenter.Y - room / 2 + top };
            row.SetActive(age == 0 || top <= room);
        }
    }

    private void ShowStormDay()
    {
        var storm = StormDayMode.Instance;
        btn_StormDay.SetActive(storm.IsStormDayOpen);
        if (!storm.IsStormDayOpen) return;
        var left = Math.Max(0, storm.StormDayTime - ServerTime.Instance.Timestamp);
        StormDayType.Text = storm.StormDayList.FirstOrDefault()?.name ?? "";
        StormDayTime.Text = left > LongestCount ? "" : TimeUtil.GetTimeHhmmss(left);
    }
}
