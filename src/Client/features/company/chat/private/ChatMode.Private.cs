namespace com.game.module.Chat;

// Beginning a private talk, and sending its lines.
public sealed partial class ChatMode
{
    public const int UPDATE_OTHER_INFO = 7;

    /// <summary>Scripts may forbid dealings with other players here.</summary>
    public bool CheckCanInteractive(bool showTips) => true;

    /// <summary>Begins a talk, also over a window that stays open.</summary>
    public void TalkTo(ulong roleId) => Lifetimes.Map.Ask<ChatBasicInfoReqMsg_10_10>(Module_10.write_10_10(roleId), FriendView.Instance.OpenView);

    /// <summary>For scripts: begins a talk only where no panel is open, which has the answer for itself.</summary>
    public void requestChatRoleInfo(ulong roleId) => Lifetimes.Map.Ask<ChatBasicInfoReqMsg_10_10>(Module_10.write_10_10(roleId), static role =>
    {
        if (!ViewManager.hasOpen) FriendView.Instance.OpenView(role);
    });

    [At(RoleEntered.Strangers)]
    public void SendStrangerInfo() => Send(Module_10.write_10_22());

    public void UpdateOtherInfo(ChatBasicInfoReqMsg_10_10 role) => DataUpdateWithParam(UPDATE_OTHER_INFO, role);

    public void SendPrivateMsg(SendMesVo line)
    {
        if (line.privateChatName == null) MessageManager.Show(Word("ChatMode_400"));
        else SendOnce(Module_10.write_10_2(line.privateChatRoleId, line.content, line.soundKey ?? "", line.soundLen, goods));
    }
}
