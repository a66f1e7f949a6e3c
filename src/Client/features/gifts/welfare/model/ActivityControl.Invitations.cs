namespace com.game.module.Welfare;

public sealed partial class ActivityControl
{
    private const ushort AskedAlready = 2940;

    private void Fun_29_39(INetData data) => IfGranted(Awaited<GiftQqInviteFriendMsg_29_39>(data), QQInviteFriendView.Instance.ShowInfo);

    /// <summary>Any other code leaves the friends pending for the next login.</summary>
    private void Fun_29_48(INetData data)
    {
        var message = data.Read<GiftFbInviteFriendMsg_29_48>();
        if (message.code == 0) Mode.RemoveInviteUsers(message.fbUidList);
        else if (message.code == AskedAlready) Mode.ClearInviteUsers();
    }

    private void Fun_29_49(INetData data) => Mode.UpdateFbInviteInfo(data.Read<GiftFbInviteGoodsInfoMsg_29_49>());

    private void Fun_29_50(INetData data)
    {
        var message = data.Read<GiftGetFbInviteRewardMsg_29_50>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("ActivityControl_100"));
        Mode.UpdateGetFbInviteReward(message.id);
    }

    private void Fun_89_1(INetData data) => Mode.UpdateInvitationCode(data.Read<InviteCodeInfoMsg_89_1>());

    private void Fun_89_2(INetData data) => Mode.UpdateInviteCodeTarget(data.Read<InviteCodeTargetMsg_89_2>().list);

    private void Fun_89_3(INetData data) => IfGranted(data.Read<InviteCodeGetRewardMsg_89_3>(), message => Mode.UpdateInviteCodeGetReward(message.targetId));

    private void Fun_89_4(INetData data) => Refused(data.Read<InviteCodeAckFriendMsg_89_4>().code);
}
