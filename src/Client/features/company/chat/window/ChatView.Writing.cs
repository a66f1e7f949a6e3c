namespace com.game.module.Chat;

public enum ChatInputType { NONE, INPUT_TYPE_TEXT, INPUT_TYPE_SOUND }

// The bar at the foot of the window: words, faces, the die, red packets, and what was sent before.
public sealed partial class ChatView
{
    private const int LongestLine = 30, ShortestRepeat = 5, WorldRollSeconds = 30, GuildRollSeconds = 10;
    private const float MuchTheSame = 0.8f;
    private const string LastSent = "lastchat";

    /// <summary>What was typed and sent in this run. The arrow keys walk through it, from the latest line back.</summary>
    private readonly List<string> sendHistoryList = [];

    [Child("chat/bottom/inp_msg")] private TextInput input;
    [Child("chat/bottom/inp_msg/btn_reply")] private Button btn_reply;
    [Child("chat/bottom/btn_send")] private Button btn_send;
    [Child("chat/bottom/btn_biaoqing")] private Button btn_biaoqing;
    [Child("chat/bottom/btn_hongbao")] private Button btn_hongbao;
    [Child("chat/bottom/btn_roll")] private Button btn_roll;
    [Child("chat/bottom/btn_sound")] private Button btn_sound;
    [Child("chat/bottom/btn_sound/background")] private Sprite voiceSign;
    [Child("chat/bottom/btn_keyboard")] private Button btn_keyboard;
    [Child("chat/bottom/btn_sound_press")] private Button btn_sound_press;

    private int curHistoryIndex;

    /// <summary>What stood in the input when it was last sent.</summary>
    private string? sent;

    /// <summary>In a relay room, the team is whoever else is there.</summary>
    private ChatType SpeaksTo => openChatType == ChatType.Team && RedPacketReplayMode.Instance.IsInRoom() ? ChatType.RedPacketReplay : openChatType;

    /// <summary>None before the window has first been opened.</summary>
    public TextInput? msgInput => input;

    /// <summary>Puts the last line back into the input, also that of an earlier run.</summary>
    public void SetLastSendMsg() => msgInput?.Text = App.Settings.GetText(LastSent);

    /// <summary>The line has arrived. What has been typed since stays.</summary>
    internal void ForgetSent()
    {
        if (isInited && input.Text == sent) input.Text = "";
        sent = null;
    }

    public override void OnQuickReply(string reply) => input.Text = reply;

    public override void EmotionOnClick(SceneObject go)
    {
        emotionPkgView.SetActive(false);
        if ($"{input.Text}/{go.Name}" is { Length: <= LongestLine } text) input.Text = text;
    }

    public void SendMsgOnClick(SceneObject? go)
    {
        SoundPlayer.GetAudioListener()?.Enabled = true;
        var channel = SpeaksTo;
        var text = FilterContent(input.Text.Trim());
        if (text == "") input.Text = "";
        else if (channel == ChatType.TeamSiLiao && MeVo.instance.campGroup == 0) MessageManager.Show(Word("ChatView_8700"));
        else if (ChatFilterUtil.isAdvertisement(text) || channel == ChatType.World && IsRepeat(text)) ShowOnlyHere(channel, text);
        else
        {
            sent = input.Text;
            Send(LineFor(channel) with { content = text });
            Remember(text);
        }
    }

    private static bool IsRepeat(string text) => text.Length >= ShortestRepeat && StringUtils.Leven(text, Mode.prveWorldTalkContent) >= MuchTheSame;

    /// <summary>The line looks sent, so that its writer does not try another way.</summary>
    private void ShowOnlyHere(ChatType channel, string text)
    {
        var (line, me) = (ChatVoFactory.GetChatVo(), MeVo.instance);
        line.chatType = (byte)channel;
        line.content = text;
        line.camp = me.campGroup;
        line.senderId = me.Id;
        line.senderName = me.Name ?? "";
        line.senderJob = me.job;
        line.senderLvl = (ushort)me.Level;
        line.senderVip = me.vip;
        Mode.AddChatMsg(line);
        Mode.UpdateMainChatContent(line);
        input.Text = "";
    }

    private void InitWriting()
    {
        input.MaxLength = LongestLine;
        input.OnChange.Add(() => emotionPkgView.SetActive(false));
        input.onKey = (_, key) =>
        {
            if (key == Key.Up) Recall(-1);
            else if (key == Key.Down) Recall(1);
        };
        btn_send.onClick = SendMsgOnClick;
        input.onSubmit = go =>
        {
            if (Input.WentDown(Key.Enter)) SendMsgOnClick(go); // held, it would be refused again and again
        };
        btn_roll.onClick = OnRollClick;
        btn_hongbao.onClick = HongBaoOnClick;
        btn_reply.onClick = _ => quickReplyView.SetActive(!quickReplyView.ActiveSelf);
        btn_biaoqing.onClick = _ =>
        {
            setGNViewVisible(visible: false, isChatMsg: false);
            emotionPkgView.SetActive(!emotionPkgView.ActiveSelf);
        };
        btn_sound.onClick = _ => InputType(ChatInputType.INPUT_TYPE_SOUND);
        btn_keyboard.onClick = _ => InputType(ChatInputType.INPUT_TYPE_TEXT);
        btn_sound_press.onPress = (go, state) => RecordOnPress(go, state, soundBeginView, soundBeginLabel, SpeaksTo);
        btn_sound_press.onDrag = (go, way) => RecordOnDrag(go, way.X, way.Y, soundBeginLabel);
    }

    private void InputType(ChatInputType type)
    {
        var speaks = type == ChatInputType.INPUT_TYPE_SOUND;
        input.Object.SetActive(!speaks);
        btn_sound.SetActive(!speaks && !GameConst.IsFantiVer);
        btn_keyboard.SetActive(speaks);
        btn_sound_press.SetActive(speaks);
    }

    private void setUIByChannel()
    {
        var isLarge = openChatType is ChatType.World or ChatType.Guild;
        btn_roll.SetActive(isLarge);
        btn_hongbao.SetActive(isLarge && (int)GameConfig.FuncMode != 1);
        btn_laba.SetActive(openChatType == ChatType.World);
        voiceSign.SpriteName = openChatType switch
        {
            ChatType.World => "btn_worldchannel_1",
            ChatType.Guild => "btn_Gchannel_1",
            ChatType.Team => "btn_duichannel_1",
            _ => voiceSign.SpriteName,
        };
    }

    private void OnRollClick(SceneObject go)
    {
        var (next, tooEarly) = openChatType == ChatType.World
            ? (Mode.prevRollWorldTime + WorldRollSeconds, "ChatView_5300")
            : (Mode.prevRollGuildTime + GuildRollSeconds, "ChatView_5200");
        if (next - ServerTime.Instance.Timestamp is > 0 and var left) MessageManager.Show(Word(tooEarly, left));
        else Mode.SendRoll((byte)openChatType);
    }

    private void HongBaoOnClick(SceneObject go)
    {
        if (Mode.CheckCanInteractive(true))
            RedPacketView.Instance.OpenView(openChatType == ChatType.World ? RedPacketSubViewType.world : RedPacketSubViewType.guild, false);
    }

    private void Remember(string text)
    {
        App.Settings.SetText(LastSent, text);
        if (sendHistoryList.LastOrDefault() != text) sendHistoryList.Add(text);
        curHistoryIndex = sendHistoryList.Count;
    }

    private void Recall(int step)
    {
        if (sendHistoryList.Count == 0)
        {
            SetLastSendMsg();
            return;
        }
        curHistoryIndex = Math.Clamp(curHistoryIndex + step, 0, sendHistoryList.Count - 1);
        input.Text = sendHistoryList[curHistoryIndex];
    }
}
