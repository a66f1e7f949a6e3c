namespace com.game.module.SevenDays;

public sealed partial class GiftSevenDayControl : BaseControl<GiftSevenDayControl>
{
    private static GiftSevenDayMode Mode => GiftSevenDayMode.Instance;

    public void GetReward(ushort id) => Send(Module_29.write_29_64(id));

    public void GetDailyReward(byte days) => SendOnce(Module_29.write_29_66(days));

    private void Fun_29_63(INetData data) => Mode.OnInfo(data.Read<GiftSevenDayAchieveMsg_29_63>());
    private void Fun_29_64(INetData data) => IfGranted(data.Read<GiftGetSevenDayRewardMsg_29_64>(), message => Mode.UpdateReward(message.id));
    private void Fun_29_65(INetData data) => Mode.UpdateInfo(data.Read<GiftSevenDayUpdateMsg_29_65>());

    private void Fun_29_66(INetData data) => IfGranted(data.Read<GiftGetSevenDayDailyRewardMsg_29_66>(), message => Mode.OnGetDailyReward(message.days));

    private void Fun_29_67(INetData data) => Mode.UpdateDailyReward(data.Read<GiftSevenDayDailyRewardUpdateMsg_29_67>());
}

internal sealed class FirstWeekButton() : FeatureButton(BarButton.btn_qiri)
{
    protected override bool IsWanted => GiftSevenDayMode.Instance.IsOpen;

    protected override void Open() => GiftSevenDayView.Instance.OpenView();

    [At(MainDot.SevenDayGifts)]
    private static bool HasReward() => GiftSevenDayMode.Instance.ShowTips;
}
