namespace com.game.module.Chat;

/// <summary>The channels. <see cref="TeamSiLiao"/> is the faction's, <see cref="LaBa"/> the loudspeaker, <see cref="SiLiao"/> a private talk.</summary>
public enum ChatType : byte { World = 1, TeamSiLiao, Guild, Team, LaBa, SiLiao = 7, System, GoddessChat, Other1, Other2, Other3, Other4, RedPacketReplay = 21 }

/// <summary>A line of the chat.</summary>
public sealed partial class ChatVo
{
    public ulong senderId;
    public string senderName = "", senderCustomIcon = "";
    public byte senderJob, senderVip, musetype;
    public ushort senderLvl, photoFrame;
}

/// <summary>The line that is being sent.</summary>
public sealed class SendMesVo
{
    public byte sendChatType, soundLen;
    public string content = "";
    public string? privateChatName, soundKey;
    public ulong privateChatRoleId;
    public byte[]? sound;
}
