namespace com.game.module.Chat;

/// <summary>One line of a private talk.</summary>
public sealed class PrivChatRecord
{
    public int time;
    public byte soundLen;

    /// <summary>The text, or the key of the recording.</summary>
    public string content = "";

    public bool isSelf, isRead;
    public string senderCustomIcon = "";
    public byte chatBeautifyTime;
    public ushort photoFrame, chatBubble;
}

/// <summary>The talk with one partner, oldest line first.</summary>
public sealed class PrivChatVo(ulong roleId)
{
    public readonly ulong roleId = roleId;
    public readonly List<PrivChatRecord> contentList = [];
}

/// <summary>The private talks, and which of them hold something unread.</summary>
public sealed partial class PrivateChatMode : BaseMode<PrivateChatMode>
{
    public const int UPDATE_PRIVATE_CHAT_MSG = 100, UPDATE_PRIVATE_CHAT_MSG_ALL = 101, UPDATA_STANGER = 22;

    public readonly Dictionary<ulong, PrivChatVo> PrivChatRecordDic = [];

    /// <summary>The partner for whom the window was opened; the partner whom the last update was about.</summary>
    public ulong PrivChatOpenViewRoleId, PrivChatEventRoleId;

    public bool haveUnReadMsg, haveUnReadFriendMsg, haveUnReadStrangerdMsg;

    /// <summary>Forgets who was spoken to, and what was said; the files keep that.</summary>
    public void clearList()
    {
        CloseLogs();
        StrangerList.Clear();
        PrivChatRecordDic.Clear();
    }

    /// <summary>The player's own line, as the server has passed it on. With a gift it may go out before the partner's last ones are read: they stay unread.</summary>
    public void AddPrivChatMsg(ChatPrivateChatMsg_10_2 line)
    {
        Add(line.roleId, new()
        {
            time = ServerTime.Instance.Timestamp, isSelf = true, isRead = !checkMsgUnRead(line.roleId),
            soundLen = line.soundLen, content = line.soundLen != 0 ? line.soundId : line.content,
            chatBeautifyTime = line.chatBeautify, photoFrame = line.photoFrame, chatBubble = line.chatBubble,
        });
        Keep(line.roleId);
    }

    public void AddPrivChatMsg(ChatContentPushMsg_10_3 line)
    {
        Add(line.senderId, new()
        {
            time = ServerTime.Instance.Timestamp, soundLen = line.soundLen, content = line.soundLen != 0 ? line.soundId : line.content,
            chatBeautifyTime = line.chatBeautify, senderCustomIcon = line.senderCustomIcon, photoFrame = line.photoFrame, chatBubble = line.chatBubble,
        });
        PutFirst(new() // before the listeners hear of it, or a new contact would have no row
        {
            roleId = line.senderId, name = line.senderName, job = line.senderJob, lvl = line.senderLvl, vip = line.senderVip,
            fightPoint = line.senderFightpoint, customIcon = line.senderCustomIcon, photoFrame = line.photoFrame, isOnline = true,
        });
        Received(line.senderId);
    }

    /// <summary>What somebody has said while the player was away.</summary>
    public void UpdateOffLineMsg(ChatOfflineWordsMsg_10_23 message)
    {
        var roleId = message.player.roleId;
        if (FriendMode.Instance.findFriend(roleId) == null && findStranger(roleId) == null && FriendMode.Instance.findApplyList(roleId) == null)
            PutFirst(message.player);
        foreach (var word in message.list)
            Add(roleId, new()
            {
                time = (int)word.sendTime, content = word.words, chatBeautifyTime = word.chatBeautify, photoFrame = word.photoFrame,
                chatBubble = word.chatBubble,
            });
        Received(roleId);
    }

    /// <summary>While the friend window is open this also fetches the older lines.</summary>
    public PrivChatVo? findPrivChat(ulong roleId)
    {
        if (FriendView.Existing is { IsOpened: true }) LoadLog(roleId);
        return PrivChatRecordDic.GetValueOrDefault(roleId);
    }

    public bool checkMsgUnRead(PrivChatVo? talk) => talk?.contentList is [.., { isRead: false }];
    public bool checkMsgUnRead(ulong roleId) => checkMsgUnRead(findPrivChat(roleId));

    public void markMsgRead(PrivChatVo? talk)
    {
        if (talk == null) return;
        for (var i = talk.contentList.Count - 1; i >= 0 && !talk.contentList[i].isRead; i--) talk.contentList[i].isRead = true;
        checkPrivMsgUnRead();
    }

    public void checkPrivMsgUnRead()
    {
        var areFriends = PrivChatRecordDic.Values.Where(checkMsgUnRead).Select(static talk => FriendMode.Instance.findFriend(talk.roleId) != null).ToList();
        haveUnReadMsg = areFriends.Count > 0;
        haveUnReadFriendMsg = areFriends.Contains(true);
        haveUnReadStrangerdMsg = areFriends.Contains(false);
        if (haveUnReadMsg) ChatSmallView.firstshowhhhd = true;
    }

    public void dispatchPrivChatUpdateEvent(ulong roleId, int code)
    {
        PrivChatEventRoleId = roleId;
        DataUpdate(code);
    }

    private void Received(ulong roleId)
    {
        checkPrivMsgUnRead();
        Keep(roleId);
    }

    /// <summary>The server will not tell it again, and the player may leave without having opened the talk.</summary>
    private void Keep(ulong roleId)
    {
        if (FriendView.Existing is not { IsOpened: true }) CheckWriteChatLog(all: true);
        dispatchPrivChatUpdateEvent(roleId, UPDATE_PRIVATE_CHAT_MSG);
    }

    private List<PrivChatRecord> RecordsWith(ulong roleId) => (PrivChatRecordDic.GetValueOrDefault(roleId) ?? (PrivChatRecordDic[roleId] = new(roleId))).contentList;

    private void Add(ulong roleId, PrivChatRecord record)
    {
        var records = RecordsWith(roleId);
        records.Add(record);
        if (records.Count > ChatConfig.MSG_NUM_MAX_PRIVATE) records.RemoveAt(0);
        MarkChanged(roleId);
    }
}
