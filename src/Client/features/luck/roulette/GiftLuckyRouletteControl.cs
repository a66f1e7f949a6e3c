using static com.game.module.Roulette.GiftLuckyRouletteMode;

namespace com.game.module.Roulette;

public sealed partial class GiftLuckyRouletteControl : BaseControl<GiftLuckyRouletteControl>
{
    private static GiftLuckyRouletteMode Mode => GiftLuckyRouletteMode.Instance;

    /// <summary>Otherwise a prize that still comes is told like any other gain.</summary>
    private static bool IsWheelOpen => GiftLuckyRouletteView.Existing is { IsOpened: true } || GiftLuckyRouletteRewardView.Existing is { IsOpened: true };

    [At(RoleEntered.LuckyRoulette)]
    public void SendActivityInfo() => Send(Module_29.write_29_34());

    public void SendOpenRoulette(uint actID) => SendAndWait(Module_29.write_29_36(actID));

    public void SendOpenTenRoulette(uint actID) => SendAndWait(Module_29.write_29_38(actID));

    public void GetLog()
    {
        if (Mode.currRouletteVO is { } wheel) Send(Module_29.write_29_45(wheel.id));
    }

    private void Fun_29_34(INetData data) => Mode.SetWheels(data.Read<GiftLuckyRouletteInfoMsg_29_34>().info);

    private void Fun_29_35(INetData data) => Mode.SetCounts(data.Read<GiftLuckyRouletteUpdateMsg_29_35>().info);

    private void Fun_29_36(INetData data)
    {
        var message = data.Read<GiftLuckyRouletteOpenMsg_29_36>();
        if (Refused(message.code)) return;
        Mode.rewardList.Add(message);
        Mode.DataUpdateWithParam(ROULETTE_OPEN, message);
        Mode.DataUpdateWithParam(UPDATE_REWARD_GET, null);
        if (!IsWheelOpen) CommonNewItemsAlertView.Instance.Show([Rewards.One(message.showid, message.shownum)]);
    }

    private void Fun_29_38(INetData data)
    {
        var message = data.Read<GiftLuckyRouletteOpenTenMsg_29_38>();
        if (Refused(message.code)) return;
        if (Mode.IsJumpAnima || !IsWheelOpen) CommonNewItemsAlertView.Instance.Show(message.goodsList);
        else GiftLuckyRouletteRewardView.Instance.OpenView(message.goodsList);
        Mode.DataUpdateWithParam(UPDATE_REWARD_GET, null);
    }

    private void Fun_29_45(INetData data)
    {
        var message = data.Read<GiftLuckyRouletteLogMsg_29_45>();
        Mode.UpdateLog(message.id, message.log);
    }
}

internal sealed class RouletteButton() : FeatureButton(BarButton.btn_roulette)
{
    protected override bool IsWanted => GiftLuckyRouletteMode.Instance.ActivityNum > 0;
}
