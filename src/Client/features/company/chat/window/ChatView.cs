namespace com.game.module.Chat;

/// <summary>The chat's window: a tab for each channel, its lines, and a line to write in. It opens on the channel on which it was closed.</summary>
public sealed partial class ChatView : ChatTopPanelView<ChatView>, IEndsWithMap
{
    private const int GuildLevel = 45, BarHeight = 52;

    private static readonly (string Tab, ChatType Channel)[] Tabs =
        [("btn_zonghe", ChatType.World), ("btn_zongpai", ChatType.Guild), ("btn_team", ChatType.Team), ("btn_camp", ChatType.TeamSiLiao), ("btn_laba", ChatType.System)];

    [Child] private SceneObject chat;
    [Child] private SceneObject function;
    [Child("chat/bottom")] private SceneObject bottom;
    [Child("chat/MsgBackground")] private UIWidgetContainer msgBackground;
    [Child("function/btn_friend")] private Button btn_friend;
    [Child("function/btn_goto_guild")] private Button btn_goto_guild;
    [Child("function/btn_goto_camp")] private Button btn_goto_camp;
    [Child("receive/world")] private Toggle receiveWorld;
    [Child("receive/guild")] private Toggle receiveGuild;
    [Child("receive/team")] private Toggle receiveTeam;

    private ChatLines lines = null!;

    public override string url => "UI/Chat/ChatView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool IsCloseCantrol => false;
    public override ViewTraits traits => ViewTraits.AlwaysInTheWay;

    public ChatType openChatType { get; private set; } = ChatType.World;

    private static ChatMode Mode => ChatMode.Instance;

    private (Toggle Check, ChatType Channel)[] Switches => [(receiveWorld, ChatType.World), (receiveGuild, ChatType.Guild), (receiveTeam, ChatType.Team)];

    public void OpenDefaultView(bool openFriendview) => OpenOn(openFriendview ? ChatType.SiLiao : ChatType.World);
    public void OpenTeamChatView() => OpenOn(ChatType.Team);
    public void OpenGuildChatView() => OpenOn(ChatType.Guild);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, UpdateMsg, ChatMode.UPDATE_CHAT_MSG);

    public override void Update()
    {
        SoundUpdate(soundBeginView, soundBeginLabel);
        if (IsOpened) lines?.ShowOnlyWhatIsNear();
    }

    protected override void Init()
    {
        InitTopPanel();
        InitWriting();
        InitLoudspeaker();
        InitMenu();
        lines = new(chat, ContentOnClick, NameOnClick);
        foreach (var (tab, channel) in Tabs)
            TabOf(channel)!.OnChange.Add(() =>
            {
                if (!function.Get<Toggle>(tab)!.Value || channel == openChatType) return;
                SetSendChannel(channel);
                input.Text = "";
            });
        foreach (var (check, channel) in Switches)
        {
            check.Value = Reception.IsOn(channel);
            check.OnChange.Add(() => Reception.Switch(channel, check.Value));
        }
        btn_friend.onClick = static _ => FriendView.Instance.OpenView();
        btn_goto_guild.onClick = onGotoGuildClick;
        btn_goto_camp.onClick = static _ => MessageManager.Show(Word("ChatView_8600"));
        msgBackground.onClick = _ => setGNViewVisible(visible: false, isChatMsg: false);
    }

    protected override void HandleAfterOpenView()
    {
        if (Mode.openChatType != 0) openChatType = (ChatType)Mode.openChatType;
        OfferTabs();
        foreach (var (check, channel) in Switches) check.Value = Reception.IsOn(channel);
        InputType(ChatInputType.INPUT_TYPE_TEXT);
        SetSendChannel(TabOf(openChatType) is { Object.ActiveSelf: false } ? ChatType.World : openChatType);
        TabOf(openChatType)?.Value = true;
        if (input.Object.ActiveInWorld) input.Select(); // who opens the chat may write at once
        ShowLoudspeakerIfAsked();
        TeamCopyMatchView.Existing?.ShowModel(false, 0);
    }

    /// <summary>A call for recruits in the chat may have led into a guild.</summary>
    protected override void Fill() => OfferTabs();

    protected override void HandleBeforeCloseView()
    {
        TeamCopyMatchView.Existing?.ShowModel(true, 1);
        SoundPlayer.GetAudioListener()?.Enabled = true;
        Mode.TeamTip = false;
        Mode.openChatType = (byte)openChatType;
    }

    private void OpenOn(ChatType channel)
    {
        openChatType = channel;
        OpenView();
    }

    private Toggle? TabOf(ChatType channel) => Array.Find(Tabs, tab => tab.Channel == channel).Tab is { } name ? function.Get<Toggle>(name) : null;

    private void OfferTabs()
    {
        OfferTab(ChatType.Guild, MeVo.instance.guildId != 0, btn_goto_guild);
        OfferTab(ChatType.TeamSiLiao, MeVo.instance.campGroup != 0, btn_goto_camp);
    }

    /// <summary>In the place of a channel that the player is no member of stands a grey button that says how to become one.</summary>
    private void OfferTab(ChatType channel, bool isMember, Button instead)
    {
        TabOf(channel)!.Object.SetActive(isMember);
        instead.SetActive(!isMember);
    }

    private void SetSendChannel(ChatType channel)
    {
        openChatType = channel;
        sendMessage.sendChatType = (byte)channel;
        setGNViewVisible(visible: false, isChatMsg: false);
        chat.SetActive(channel != ChatType.SiLiao);
        if (channel == ChatType.SiLiao)
        {
            FriendView.Instance.OpenView();
            return;
        }
        bottom.SetActive(channel != ChatType.System);
        lines.Lengthen(channel == ChatType.System ? BarHeight : 0);
        setUIByChannel();
        lines.Show(Mode.LinesOf(channel), scrollToBottom: true);
    }

    private void UpdateMsg()
    {
        lines.Show(Mode.LinesOf(openChatType), scrollToBottom: false);
        LabaGoodsUpdateNum();
    }

    private void onGotoGuildClick(SceneObject go)
    {
        if (MeVo.instance.Level < GuildLevel) MessageManager.Show(Word("ChatView_8800"));
        else if (MeVo.instance.guildId == 0)
            WhileOpen.Ask(Word("ChatView_2800"), () =>
            {
                UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_GUILD);
                CloseView();
            }, Word("ChatView_2900"));
    }
}
