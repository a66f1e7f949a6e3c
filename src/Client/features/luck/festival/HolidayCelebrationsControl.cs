/*
 * Sends the two requests for the festival's board of points and passes their replies to
 * HolidayCelebrationsMode, which keeps the data and raises the updates. The bar button below asks
 * the same mode whether it is wanted, and opens the window.
 */
namespace com.game.module.Festival;

public sealed partial class HolidayCelebrationsControl : BaseControl<HolidayCelebrationsControl>
{
    public void requestGiftHolidayTaskMsg() => Send(Module_29.write_29_100());

    public void requestGiftHolidayTaskRewardMsg(uint id, byte index) => Send(Module_29.write_29_101(id, index));

    private void Fun_29_100(INetData data) => HolidayCelebrationsMode.Instance.UpdateGiftHolidayTaskMsg(data.Read<GiftHolidayTaskMsg_29_100>());

    private void Fun_29_101(INetData data)
    {
        var reply = data.Read<GiftHolidayTaskRewardMsg_29_101>();
        // The mode marks the tier as claimed on whatever reply it is given, so a refused one must
        // not reach it.
        if (!Refused(reply.code)) HolidayCelebrationsMode.Instance.UpdateGiftHolidayTaskRewardMsg(reply);
    }
}

internal sealed class FestivalButton() : FeatureButton(BarButton.btn_HolidayCelebrations)
{
    protected override bool IsWanted => HolidayCelebrationsMode.Instance.IsOpen;

    protected override void Open() => HolidayCelebrationsView.Instance.OpenView();
}
