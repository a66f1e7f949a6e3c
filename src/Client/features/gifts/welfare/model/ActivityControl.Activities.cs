using static com.game.module.Welfare.ActivityConstant;

namespace com.game.module.Welfare;

// Login activities, spending returns and the returning player.
public sealed partial class ActivityControl
{
    private static uint RealSeconds => (uint)Math.Round(Clock.WallTime);

    private void Fun_29_43(INetData data)
    {
        Mode.loginActivityList ??= [];
        foreach (var activity in data.Read<GiftLoginActivityMsg_29_43>().info)
        {
            if (activity.type == Timed) activity.restTime += RealSeconds;
            Mode.loginActivityList[activity.id] = activity;
        }
        Mode.UpdateActivity();
    }

    private void Fun_29_44(INetData data)
    {
        var message = data.Read<GiftGetLoginActivityMsg_29_44>();
        if (Refused(message.code) || Mode.loginActivityList?.GetValueOrDefault(message.id) is not { } activity) return;
        if (activity.status.Find(row => row.day == message.day) is not { } day) return;
        CommonNewItemsAlertView.Instance.Show(day.reward);
        Mode.loginLimitTimeReward = day;
        activity.restTime = RealSeconds + message.restTime;
        if (activity.type != Timed) day.state = Claimed;
        Mode.UpdateReward(activity);
    }

    private void Fun_29_56(INetData data) => Mode.UpdateGiftReturn(data.Read<GiftCostReturnGiftMsg_29_56>().list);

    private void Fun_29_57(INetData data) => Refused(data.Read<GiftGetCostReturnGiftMsg_29_57>().code);

    private void Fun_29_58(INetData data) => Mode.UpdateGiftReturnData(data.Read<GiftCostReturnGiftUpdateMsg_29_58>().list);

    private void Fun_29_59(INetData data) => Mode.UpdateReturnLangingInfo(data.Read<GiftReturnLandingActivityMsg_29_59>());

    private void Fun_29_60(INetData data)
    {
        var message = data.Read<GiftGetReturnLandingActivityRewardMsg_29_60>();
        if (Refused(message.code) || Mode.ReturnDay(message.day) is not { } day) return;
        if (message.type == ForLogin) day.landStatus = Claimed;
        else day.payStatus = Claimed;
        Mode.UpdateGetZhanliGift(message);
    }

    private void Fun_29_61(INetData data) => Mode.UpdateReturnLangingUpdate(data.Read<GiftReturnLandingActivityUpdateMsg_29_61>());
}
