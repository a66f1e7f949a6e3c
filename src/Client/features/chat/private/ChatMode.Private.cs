/*
 * Asks the server for a player's chat details, passes such details on, and sends private lines.
 * requestChatRoleInfo sends 10_10, and UpdateOtherInfo takes the message of that number.
 */
namespace com.game.module.Chat;

// Beginning a private talk, and sending its lines.
public sealed partial class ChatMode
{
    public const int UPDATE_OTHER_INFO = 7;

    /// <summary>Scripts may forbid dealings with other players here.</summary>
    public bool CheckCanInteractive(bool showTips) => true;

    public void requestChatRoleInfo(ulong roleId) => AppNet.gameNet.send(Module_10.write_10_10(roleId));

    [At(RoleEntered.Strangers)]
    public void SendStrangerInfo() => AppNet.gameNet.send(Module_10.write_10_22());

    public void UpdateOtherInfo(ChatBasicInfoReqMsg_10_10 role)
    {
        // A newly opened FriendView is handed the role directly; listeners get it from the update.
        if (!ViewManager.hasOpen) FriendView.Instance.OpenView(role);
        DataUpdateWithParam(UPDATE_OTHER_INFO, role);
    }

    public void SendPrivateMsg(SendMesVo line)
    {
        // Only null counts as a missing name; an empty one is sent.
        if (line.privateChatName == null) MessageManager.Show(Word("ChatMode_400"));
        else AppNet.gameNet.send(Module_10.write_10_2(line.privateChatRoleId, line.content, line.soundKey ?? "", line.soundLen, goods));
    }
}
