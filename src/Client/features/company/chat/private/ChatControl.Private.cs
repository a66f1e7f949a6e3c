namespace com.game.module.Chat;

// What the server says about private talks.
public sealed partial class ChatControl
{
    public bool IsBlackListMan(string name) => FriendMode.Instance.blacksList.Exists(black => black.name == name);

    private void Fun_10_2(INetData data)
    {
        var message = Awaited<ChatPrivateChatMsg_10_2>(data);
        if (Refused(message.code)) return;
        PrivateChatMode.Instance.AddPrivChatMsg(message);
        FriendView.Existing?.ForgetSent();
    }

    private void Fun_10_3(INetData data)
    {
        var line = data.Read<ChatContentPushMsg_10_3>();
        if (IsBlackListMan(line.senderName)) return;
        if (line.chatType != (byte)ChatType.SiLiao)
        {
            ReceivePublic(line);
            return;
        }
        PrivateChatMode.Instance.AddPrivChatMsg(line);
        Mode.PlayUnasked(ChatType.SiLiao, line.soundId);
    }

    private void Fun_10_10(INetData data) => IfGranted(data.Read<ChatBasicInfoReqMsg_10_10>(), Mode.UpdateOtherInfo);

    private void Fun_10_22(INetData data) => PrivateChatMode.Instance.UpdateStanger(Awaited<ChatStangerMsg_10_22>(data).list);

    private void Fun_10_23(INetData data) => PrivateChatMode.Instance.UpdateOffLineMsg(data.Read<ChatOfflineWordsMsg_10_23>());
}
