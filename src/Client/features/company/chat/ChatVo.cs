namespace com.game.module.Chat;

/// <summary>The channels. <see cref="TeamSiLiao"/> is the faction's, <see cref="LaBa"/> the loudspeaker, <see cref="SiLiao"/> a private talk.</summary>
public enum ChatType : byte { World = 1, TeamSiLiao, Guild, Team, LaBa, SiLiao = 7, System, GoddessChat, Other1, Other2, Other3, Other4, RedPacketReplay = 21 }

/// <summary>A line of the chat.</summary>
public sealed class ChatVo
{
    /// <summary>The sender of announcements and rumours.</summary>
    public const ulong SystemSender = 1;

    public uint id;
    public int time;
    public ulong senderId;
    public string senderName = "", senderCustomIcon = "", targetName = "", content = "";
    public byte chatType, nationId, senderSex, senderJob, senderVip, camp, musetype;
    public ushort serverId, senderLvl, photoFrame, chatBubble;

    /// <summary>The key of a spoken line's clip, and its seconds.</summary>
    public string? sound;
    public byte soundLen;

    /// <summary>The points of a thrown die.</summary>
    public byte roll;

    /// <summary>The sender's <see cref="TextDecoration"/>.</summary>
    public byte chatBeautifyTime;

    public PChatPushGoods? goods = new();

    /// <summary>A feature has written it, to carry a link.</summary>
    public bool isSpecial;

    public ChatType Channel => (ChatType)chatType;
    public bool IsSystem => senderId == SystemSender;
    public bool IsMine => senderId == MeVo.instance.Id;
}

public static class ChatVoFactory
{
    private static uint chatVoId;

    public static ChatVo GetChatVo()
    {
        if (chatVoId == uint.MaxValue) chatVoId = 0;
        return new() { id = chatVoId++, time = ServerTime.Instance.Timestamp };
    }
}

/// <summary>The line that is being sent.</summary>
public sealed record SendMesVo
{
    public byte sendChatType, soundLen;
    public string content = "";
    public string? privateChatName, soundKey;
    public ulong privateChatRoleId;
    public byte[]? sound;

    public ChatType Channel => (ChatType)sendChatType;
}
