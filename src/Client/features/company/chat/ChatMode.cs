namespace com.game.module.Chat;

/// <summary>The latest lines of every public channel, and the requests that send one.</summary>
public sealed partial class ChatMode : BaseMode<ChatMode>
{
    /// <summary>There is a new line in <see cref="smallChatVo"/>; a line was stored; a ready text for the running line comes as the parameter.</summary>
    public const int UPDATE_MAIN_CHAT_CONTENT = 1, UPDATE_CHAT_MSG = 2, UPDATE_MAIN_CHAT_LABA = 4;

    /// <summary>An arrow key was pressed while the chat's window is closed.</summary>
    public const int UPDATE_UPARROW = 5, UPDATE_DOWNARROW = 6;

    /// <summary>Something of the player's was praised; the player has praised something. The parameter is its type and id.</summary>
    public const int UPDATE_PRAISE = 1221, UPDATE_PRAISE2 = 1222;

    /// <summary>Seconds between two pieces that are shown.</summary>
    public const int ChatCD = 5;

    /// <summary>The link to the gift of a hundred.</summary>
    public const string Shieldingwords1 = "[url=openview#311]";

    private static string[] hiddenWords = [], wordsOfNoName = [];

    /// <summary>Goods that go with the next line.</summary>
    public List<PChatGoods> goods = [];

    /// <summary>The channel that the window last showed; 0 before it has.</summary>
    public byte openChatType;

    /// <summary>When the server last gave back a throw or a line of the player.</summary>
    public int prevRollGuildTime, prevRollWorldTime, prevTalkTime, prveTalkTimeWorld;
    public string prveWorldTalkContent = "";

    /// <summary>The team has spoken since the window was last closed.</summary>
    public bool TeamTip;

    /// <summary>Whose treasure was last asked for by its link; 0 after a praise.</summary>
    public ulong ShowRoleId;

    /// <summary>Words that are hidden in the chat, whoever plays.</summary>
    public string[] FilterString { get => hiddenWords; set => hiddenWords = value; }

    /// <summary>Words that no name may hold.</summary>
    public string[] FilterStringName { get => wordsOfNoName; set => wordsOfNoName = value; }

    public Dictionary<string, ulong> nameToIdDic { get; } = [];
    public Dictionary<ChatType, List<ChatVo>> recMsgDic { get; } = [];
    public List<ChatVo> recMsgList { get; } = [];
    public ChatVo? smallChatVo { get; private set; }
    internal Queue<ChatVo> WaitingForBanner { get; } = [];

    /// <summary>The loudspeaker is read in the world's list, a relay room in the team's.</summary>
    public List<ChatVo> LinesOf(ChatType channel)
    {
        var key = channel switch { ChatType.LaBa => ChatType.World, ChatType.RedPacketReplay => ChatType.Team, _ => channel };
        return recMsgDic.TryGetValue(key, out var lines) ? lines : recMsgDic[key] = [];
    }

    public void AddChatMsg(ChatVo line)
    {
        line.senderName = line.senderName.ReplaceLineEndings(" "); // a name with a line of its own could speak for somebody else
        if (line.Channel == ChatType.RedPacketReplay) line.chatType = (byte)ChatType.Team;
        if (line.Channel == ChatType.LaBa) LabaView.INSTANCE.AddLabaMsg(line);
        if (Append(LinesOf(line.Channel), line) is { } dropped) deleteSound(dropped);
        Append(recMsgList, line);
        CheckPlayMsg(line);
        DataUpdate(UPDATE_CHAT_MSG);
    }

    public void UpdateMainChatContent(ChatVo line)
    {
        smallChatVo = line;
        DataUpdate(UPDATE_MAIN_CHAT_CONTENT);
    }

    public void UpdateMainChatSys(string text)
    {
        if (text != "") DataUpdateWithParam(UPDATE_MAIN_CHAT_LABA, text);
    }

    /// <summary>A line that another feature writes, such as an invitation. Nothing holds it back.</summary>
    public void AddMsg(ulong sendId, string sendName, byte sex, byte job, ushort lvl, byte vip, string content, byte chatType, string senderCustomIcon,
        bool isSpecial, byte chatBeautify, ushort photoFrame, ushort chatBubble)
    {
        var line = ChatVoFactory.GetChatVo();
        line.senderId = sendId;
        line.senderName = sendName;
        line.senderSex = sex;
        line.senderJob = job;
        line.senderLvl = lvl;
        line.senderVip = vip;
        line.content = content;
        line.chatType = chatType;
        line.isSpecial = isSpecial;
        line.senderCustomIcon = senderCustomIcon;
        line.chatBeautifyTime = chatBeautify;
        line.photoFrame = photoFrame;
        line.chatBubble = chatBubble;
        line.serverId = (ushort)MeVo.instance.serverId;
        line.nationId = MeVo.instance.nation;
        nameToIdDic[sendName] = sendId;
        AddChatMsg(line);
        UpdateMainChatContent(line);
    }

    public void SendPublicMsg(byte sendChatType, string content) => SendPublicMsg(new() { sendChatType = sendChatType, content = content });

    public void SendPublicMsg(SendMesVo line)
    {
        SendOnce(Module_10.write_10_1(line.sendChatType, line.content, line.soundKey ?? "", line.soundLen, goods));
    }

    public void SendRoll(byte chatType) => Send(Module_10.write_10_21(chatType));

    /// <summary>Who is blocked, and what is known of names and clips, stays.</summary>
    [At(Reconnecting.Chat)]
    public void ClearCache()
    {
        smallChatVo = null;
        ChatSmallView.Existing?.ClearMsgList();
        recMsgList.Clear();
        recMsgDic.Clear();
        goods = [];
    }

    /// <returns>The oldest line, if it had to make room.</returns>
    private static ChatVo? Append(List<ChatVo> lines, ChatVo line)
    {
        lines.Add(line);
        if (lines.Count <= ChatConfig.MSG_NUM_MAX) return null;
        var oldest = lines[0];
        lines.RemoveAt(0);
        return oldest;
    }
}
