namespace com.game.module.Friends;

/// <summary>Asks for friendships, answers and ends them, and hears what others do.</summary>
public sealed partial class FriendControl : BaseControl<FriendControl>
{
    /// <summary>The player's answers, until the server has confirmed them: its reply does not repeat them.</summary>
    private readonly Dictionary<ulong, bool> accepts = [];

    private static FriendMode Mode => FriendMode.Instance;

    public void OpenView() => FriendView.Instance.OpenView();

    /// <summary>From then on the server tells what changes, but not to who has lost the link.</summary>
    [At(RoleEntered.Friends)]
    public void SendRequestForFriendInfo() => Send(Module_7.write_7_1());

    public void SendFriendAskInfo(ulong roleId) => Send(Module_7.write_7_2(roleId));
    public void SendDeleteFriendInfo(ulong roleId) => Send(Module_7.write_7_6(roleId));
    public void MoveToBlackList(ulong roleId) => Send(Module_7.write_7_7(roleId));
    public void SendFriendAskByName(string name) => Send(Module_7.write_7_10(name));
    public void SendDeleteBlackList(ulong roleId) => Send(Module_7.write_7_11(roleId));
    public void SendRequestForNearByInfo() => Send(Module_7.write_7_18());
    public void RequestRevengeInfo() => Send(Module_7.write_7_22());
    public void RequestDeleteRevenge(ulong roleId) => Send(Module_7.write_7_23(roleId));

    public void SendRequestForSearchRole(string name)
    {
        FriendView.Instance.IsSearchWanted = true;
        Send(Module_7.write_7_19(name));
    }

    [At(RoleEntered.FriendRequests)]
    public void SendRequestForAskListInfo() => Send(Module_7.write_7_20());

    public void ReplyFriendAskInfo(ulong roleId, bool accetp)
    {
        accepts[roleId] = accetp;
        Send(Module_7.write_7_4(roleId, (byte)(accetp ? 1 : 0)));
    }

    private void Fun_7_1(INetData data)
    {
        var message = data.Read<RelationInfoMsg_7_1>();
        Mode.SetFriendInfoList(message.friends, message.blacks);
    }

    private void Fun_7_2(INetData data) => Succeeded(data.Read<RelationAcceptMsg_7_2>().code);

    private void Fun_7_3(INetData data)
    {
        if (Mode.AddFriendAskMsg(data.Read<RelationPushAcceptMsg_7_3>().applyInfo))
        {
            MessageManager.Show(Word("FriendView.FriendAsk"));
            PrivateChatMode.Instance.checkPrivMsgUnRead();
        }
        ChatSmallView.firstshowhhhd = true;
    }

    private void Fun_7_4(INetData data)
    {
        var message = data.Read<RelationAnswerAcceptMsg_7_4>();
        accepts.Remove(message.roleId, out var accept);
        Mode.AcceptFriend(message, !Refused(message.code) && accept);
        PrivateChatMode.Instance.checkPrivMsgUnRead();
    }

    private void Fun_7_5(INetData data)
    {
        var message = data.Read<RelationPushAnswerMsg_7_5>();
        if (message.answer != 0)
        {
            Mode.AddFriend(message.role);
            Mode.DeleteFriendAskInfo(message.role.roleId); // each may have asked the other
        }
        MessageManager.Show(Verbatim(message.role.name) + Word("FriendControl.FriendAsk") + Word(message.answer != 0 ? "FriendControl.Accept" : "FriendControl.Reject"));
    }

    private void Fun_7_6(INetData data) => IfGranted(data.Read<RelationDeleteMsg_7_6>(), message => Mode.DeleteFriend(message.roleId));

    private void Fun_7_7(INetData data)
    {
        var message = data.Read<RelationMoveMsg_7_7>();
        if (Succeeded(message.code)) Mode.MoveToBlackList(message.roleId);
    }

    private void Fun_7_8(INetData data) => Mode.DeleteFriend(data.Read<RelationPushDelMsg_7_8>().roleId);

    private void Fun_7_9(INetData data)
    {
        var message = data.Read<RelationPushOnlineMsg_7_9>();
        Mode.SetFriendOlineInfo(message.roleId, message.isOnline);
    }

    private void Fun_7_10(INetData data) => Succeeded(data.Read<RelationAcceptNameMsg_7_10>().code);
    private void Fun_7_11(INetData data) => IfGranted(data.Read<RelationDeleteBlackMsg_7_11>(), message => Mode.DeleteBlackList(message.roleId));

    private void Fun_7_12(INetData data)
    {
        var message = data.Read<RelationFriendsLvlMsg_7_12>();
        Mode.SetFriendLvl(message.roleId, message.lvl);
    }

    private void Fun_7_14(INetData data)
    {
        var message = data.Read<RelationUpdateIntimateMsg_7_14>();
        Mode.SetFriendIntimate(message.roleId, message.intimate);
    }

    private void Fun_7_17(INetData data)
    {
        var message = data.Read<RelationFriendsCountMsg_7_17>();
        Mode.SetFriendNumInfo(message.nowCount, message.maxCount);
    }

    private void Fun_7_18(INetData data) => Mode.SetNearbyPlayerInfo(data.Read<RelationNearMsg_7_18>().near);
    private void Fun_7_19(INetData data) => IfGranted(data.Read<RelationSearchFriendMsg_7_19>(), message => Mode.SetSearchResultInfo(message.list));
    private void Fun_7_20(INetData data) => Mode.UpdateFriendAskList(data.Read<RelationApplyListMsg_7_20>().list);
    private void Fun_7_21(INetData data) => Mode.ChangeFriend(data.Read<RelationUpdateFriendMsg_7_21>().friend);
    private void Fun_7_22(INetData data) => Mode.UpdateRevengeList(data.Read<RelationEnemyInfoMsg_7_22>().list);
    private void Fun_7_23(INetData data) => IfGranted(data.Read<RelationDeleteEnemyMsg_7_23>(), message => Mode.DeleteRevengeItem(message.roleId));

    private static bool Succeeded(ushort code)
    {
        if (Refused(code)) return false;
        MessageManager.Show(Word("FriendControl.Suc"));
        return true;
    }
}
