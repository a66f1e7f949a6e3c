namespace com.game.module.StormDay;

public sealed partial class StormDayControl : BaseControl<StormDayControl>
{
    [At(RoleEntered.StormDay)]
    public void GetInfo() => Send(Module_29.write_29_103());

    private void Fun_29_103(INetData data) => StormDayMode.Instance.UpdateStormDayInfo(data.Read<GiftStormDayMsg_29_103>());
}
