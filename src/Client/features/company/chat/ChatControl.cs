/*
 * Receives the server's chat messages, copies them into ChatVo lines and hands these to ChatMode,
 * which stores them and raises the update events. Public lines must pass the block list, the
 * channel check and Reception before they reach SendChatMsg; dice throws go there once their code
 * is accepted. The times of the player's own last line and throw are taken when the server gives
 * them back, not when they are sent. The answers about blocking finish requests that ChatMode has
 * sent, and use its list and its showBlockBackTips.
 */
namespace com.game.module.Chat;

/// <summary>What the server says in the chat, and which of it the player wants to hear.</summary>
public sealed partial class ChatControl : BaseControl<ChatControl>
{
    private readonly SpeechBubble bubble = new();

    private static ChatMode Mode => ChatMode.Instance;

    /// <summary>
    /// Passes the values 1 to 5, 7 and 21. System, which is 8, fails, so a pushed public line
    /// cannot come in on the system channel.
    /// </summary>
    public static bool IsValidMsg(byte msgType) => (ChatType)msgType is >= ChatType.World and <= ChatType.LaBa or ChatType.SiLiao or ChatType.RedPacketReplay;

    public bool IsBlockList(ulong id) => Mode.FindBlockListById(id) != null;

    public void OpenChatUI(bool openFriendview)
    {
        MainBottomRightView.Instance.ShriftBottomRight(true);
        ChatView.Instance.OpenDefaultView(openFriendview);
    }

    /// <summary>Every line from the server comes through here.</summary>
    public void SendChatMsg(ChatVo line)
    {
        // The latest sender of a name owns its entry, so a name that is used again leads to the
        // new id.
        Mode.nameToIdDic[line.senderName] = line.senderId;
        if (line.Channel == ChatType.Team) Mode.TeamTip = true;
        // Storing comes first because AddChatMsg also cleans the name and turns a relay room's
        // line into a team line; the short line should show the result.
        Mode.AddChatMsg(line);
        Mode.UpdateMainChatContent(line);
    }

    public void ShowTalkHead(ChatVo line)
    {
        if (line is not { Channel: ChatType.World, content.Length: > 0 }) return;
        // A speaker who is not on this map has no head to show the words over, and is passed over.
        if ((line.IsMine ? AppMap.Instance.me : AppMap.Instance.GetPlayer(line.senderId)) is { } speaker) bubble.Show(speaker, line.content);
    }

    private void Fun_10_1(INetData data)
    {
        var message = Awaited<ChatReqMsg_10_1>(data);
        // A refusal that carries a remaining wait is told with its seconds; any other goes through
        // Refused. Only an accepted line is forgotten by the window, so a refused one is still
        // there.
        if (message is { code: not 0, remCd: > 0 }) MessageManager.ShowError(message.remCd + Word("ChatControl_100"));
        else if (!Refused(message.code)) ChatView.Existing?.ForgetSent();
    }

    private void ReceivePublic(ChatContentPushMsg_10_3 said)
    {
        var channel = (ChatType)said.chatType;
        // Blocking covers the world and the guild only; a blocked player is still heard in the
        // team.
        if (channel is ChatType.World or ChatType.Guild && IsBlockList(said.senderId)) return;
        if (!IsValidMsg(said.chatType) || !Reception.IsOn(channel)) return;
        var line = ChatVoFactory.GetChatVo();
        // Replaces the local time that the factory has put in with the server's time of the line.
        line.time = (int)said.time;
        line.chatType = said.chatType;
        line.content = said.content.ReplaceLineEndings(" "); // a line of its own could speak for somebody else
        // Only the first of the goods is kept, and null when there are none.
        line.goods = said.goodsList.FirstOrDefault();
        line.senderId = said.senderId;
        line.serverId = said.serverId;
        line.senderName = said.senderName;
        line.nationId = said.senderNation;
        line.camp = said.senderCamp;
        line.senderSex = said.senderSex;
        line.senderJob = said.senderJob;
        line.senderLvl = said.senderLvl;
        line.senderVip = said.senderVip;
        line.musetype = said.isMuse;
        line.senderCustomIcon = said.senderCustomIcon;
        line.chatBeautifyTime = said.chatBeautify;
        line.photoFrame = said.photoFrame;
        line.chatBubble = said.chatBubble;
        line.sound = said.soundId;
        line.soundLen = said.soundLen;
        SendChatMsg(line);
        if (line.IsMine) Mode.prevTalkTime = ServerTime.Instance.Timestamp;
        if (line.IsMine && channel == ChatType.World)
        {
            Mode.prveTalkTimeWorld = Mode.prevTalkTime;
            // This is the text after its line breaks became spaces, which can differ from what was
            // typed.
            Mode.prveWorldTalkContent = line.content;
        }
        ShowTalkHead(line);
    }

    private void Fun_10_20(INetData data)
    {
        var store = data.Read<ChatSoundConfigMsg_10_20>();
        Mode.SoundUrl = store.soundUrl;
        Mode.Token = store.soundKey;
    }

    private void Fun_10_21(INetData data)
    {
        var die = data.Read<ChatRollDiceMsg_10_21>();
        if (Refused(die.code)) return;
        var line = ChatVoFactory.GetChatVo();
        line.chatType = die.chatType;
        // The content stays empty: the drawers know a throw by a roll above 0 and write its points
        // instead.
        line.roll = die.point;
        line.senderId = die.roleId;
        line.senderName = die.roleName;
        line.camp = die.roleCamp;
        line.senderSex = die.roleSex;
        line.senderJob = die.roleJob;
        line.senderLvl = die.roleLvl;
        line.senderVip = die.roleVip;
        line.senderCustomIcon = die.customIcon;
        line.chatBeautifyTime = die.chatBeautify;
        line.photoFrame = die.photoFrame;
        line.chatBubble = die.chatBubble;
        SendChatMsg(line);
        // The times below belong to the player's own throws, each channel having its own.
        if (!line.IsMine) return;
        if (line.Channel == ChatType.Guild) Mode.prevRollGuildTime = ServerTime.Instance.Timestamp;
        if (line.Channel == ChatType.World) Mode.prevRollWorldTime = ServerTime.Instance.Timestamp;
    }

    private void Fun_10_24(INetData data) => MessageManager.Show(Word("ChatControl_600", data.Read<ChatAddExpMsg_10_24>().n));
    private void Fun_10_31(INetData data) => IfGranted(data.Read<ChatReportMsg_10_31>(), _ => MessageManager.Show(Word("ChatControl_200")));
    /// <summary>
    /// The list from the server replaces the old one instead of being merged into it.
    /// </summary>
    private void Fun_10_35(INetData data) => Mode.UpdateBlockList(data.Read<ChatBlockListMsg_10_35>().list);

    private void Fun_10_36(INetData data)
    {
        var message = data.Read<ChatBlockMsg_10_36>();
        if (Refused(message.code)) return;
        // The answer brings only the id; the name comes from what ChatMode noted when it sent the
        // request.
        Mode.AddRoleToBlockList(message.roleId);
        if (Mode.showBlockBackTips) MessageManager.Show(Word("ChatControl_300"));
    }

    private void Fun_10_37(INetData data)
    {
        var message = data.Read<ChatBlockCancelMsg_10_37>();
        if (Refused(message.code)) return;
        Mode.RemoveRoleFromBlockList(message.roleId);
        if (Mode.showBlockBackTips) MessageManager.Show(Word("ChatControl_400"));
        // A player's sheet that is open at this moment is drawn anew, so that it follows the
        // changed list.
        if (OtherPropertyView.Existing is { IsOpened: true } sheet) sheet.updatePanel();
    }

    private void Fun_10_40(INetData data)
    {
        if (data.Read<ChatCustomErrorMsg_10_40>().text is { Length: > 0 } text) MessageManager.ShowError(text);
    }
}
