/*
 * Asks for the invitation gift with 29_39 and handles the answer. The waiting view closes even on
 * a refusal, but the invitation view needs an accepted reply.
 */
namespace com.game.module.Welfare;

public sealed partial class ActivityMode
{
    public void ApplyQQInviteInfo() => AppNet.gameNet.send(Module_29.write_29_39());
    [Unbuilt] public bool isGetHundred => true;
}

[At(FirstConnect.ActivityControl)]
public sealed partial class ActivityControl : BaseControl<ActivityControl>
{
    private void Fun_29_39(INetData data)
    {
        var message = data.Read<GiftQqInviteFriendMsg_29_39>();
        WaitingView.Instance.CloseView();
        if (!Refused(message.code)) QQInviteFriendView.Instance.ShowInfo(message);
    }
}
