namespace com.game.module.Chat;

// The way of every line to the server, whoever has written it and whether or not the window is open; and the forbidden words.
public sealed partial class ChatView
{
    /// <summary>The channel of the window, and with whom the player talks in private.</summary>
    public readonly SendMesVo sendMessage = new() { sendChatType = (byte)ChatType.World };

    /// <summary>The spoken line whose clip is on its way to the store.</summary>
    private SendMesVo? uploading;

    /// <summary>For whatever a player has typed: stars in the place of every forbidden word, and no links, which would act for the reader.</summary>
    public static string FilterContent(string str) => Mode.FilterString.Where(static word => word != "")
        .Aggregate(str, static (text, word) => text.Replace(word, new('*', word.Length)))
        .Replace(ChatConstant.LinkStart, Verbatim(ChatConstant.LinkStart), StringComparison.OrdinalIgnoreCase);

    public static bool ContainsFilter(string str) => Array.Exists(Mode.FilterString, str.Contains);

    /// <summary>Whether a name holds a word that no name may hold, in whatever letters.</summary>
    public static bool ContainsFilterName(string str) => Array.Exists(Mode.FilterStringName, word => str.Contains(word, StringComparison.OrdinalIgnoreCase));

    public void SetPrivateChatObject(string name, ulong Id)
    {
        sendMessage.privateChatName = name;
        sendMessage.privateChatRoleId = Id;
    }

    /// <summary>Calls out to the world, links and all: whoever passes on a player's words filters them first.</summary>
    /// <param name="heard">The server has passed it on.</param>
    public void sendMarrySeek(string str, Action? heard = null)
    {
        if (str == "") MessageManager.Show(Word("ChatView_5900"));
        else Lifetimes.Player.Ask<ChatReqMsg_10_1>(Module_10.write_10_1((byte)ChatType.World, str, "", 0, []), _ => heard?.Invoke());
    }

    /// <summary>For scripts: a line, or a clip of so many seconds, on the window's channel.</summary>
    public void DoSend(string content, byte[]? sound, byte soundLen) => Send(sendMessage with { content = content, sound = sound, soundLen = soundLen });

    public void SendOn(ChatType channel, string typed) => Send(LineFor(channel) with { content = FilterContent(typed) });

    /// <summary>The partner is that of this moment, however long the line is then held up.</summary>
    private SendMesVo LineFor(ChatType channel) => sendMessage with { sendChatType = (byte)channel };

    private void Send(SendMesVo line)
    {
        if (line is { sound.Length: > 0, soundLen: > 0 }) Upload(line);
        else if (line.content != "") DoRealSend(line with { sound = null, soundLen = 0 });
    }

    private void Upload(SendMesVo line)
    {
        uploading = line;
        var isSamePlayer = Lifetimes.Player.Ticket();
        Mode.PostSound(line.sendChatType, line.sound!, line.privateChatName, key =>
        {
            if (!isSamePlayer()) return;
            if (!ReferenceEquals(uploading, line)) Log.Error("还没有发送完就再次发送，暂时不包含前一个声音");
            else if (key == null) MessageManager.ShowError(Word("ChatView_300"));
            else DoRealSend(line with { soundKey = key });
        });
    }

    private void DoRealSend(SendMesVo line)
    {
        switch (line.Channel)
        {
            case ChatType.Team or ChatType.RedPacketReplay when TeamMode.Instance.MyTeamInfo == null && !RedPacketReplayMode.Instance.IsInRoom():
                MessageManager.ShowError(Word("ChatView_100"));
                break;
            case ChatType.LaBa when Loudspeakers == 0:
                WhileOpen.Ask(Word("ChatView_200"), () => sendToServer(line), tick: "ChatLoudspeaker");
                break;
            case var _ when ChatControl.IsValidMsg(line.sendChatType):
                sendToServer(line);
                break;
            default:
                Log.Error("聊天类型异常:" + line.sendChatType);
                break;
        }
        emotionPkgView?.SetActive(false);
    }

    private void sendToServer(SendMesVo line)
    {
        if (line.soundKey != null) NoteSpoken(line.Channel);
        if (line.Channel == ChatType.SiLiao)
        {
            Mode.SendPrivateMsg(line);
            return;
        }
        Mode.SendPublicMsg(line);
    }
}
