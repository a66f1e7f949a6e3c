namespace com.game.module.LuckDraw;

public sealed partial class LuckDrawControl : BaseControl<LuckDrawControl>
{
    private static LuckDrawMode Mode => LuckDrawMode.Instance;

    private void Fun_33_1(INetData data) => Mode.SetBaseInfo(data.Read<ChoujiangInfoMsg_33_1>());

    private void Fun_33_2(INetData data)
    {
        var message = data.Read<ChoujiangDoMsg_33_2>();
        if (message.code != 0) Mode.BuyError();
        if (!Refused(message.code)) Mode.SetLuckDrawTypeAndReward(message.drawType, message.type, message.reward);
    }

    private void Fun_33_3(INetData data) => Mode.SetTodayId(data.Read<ChoujiangSoulChestInfoMsg_33_3>());

    private void Fun_33_4(INetData data)
    {
        var message = data.Read<ChoujiangSoulChestMsg_33_4>();
        if (!Refused(message.code)) Mode.SetSoulChestReward(message.reward);
    }

    private void Fun_33_5(INetData data) => Mode.UpdateFirstTenTimes(data.Read<ChoujiangFirstTenTimesMsg_33_5>().state);
    private void Fun_33_6(INetData data) => Mode.UpdateChoujiangScore(data.Read<ChoujiangScoreMsg_33_6>().score);
    private void Fun_33_7(INetData data) => Mode.UpdateShopInfos(data.Read<ChoujiangShopMsg_33_7>().list);
    private void Fun_33_8(INetData data) => IfGranted(data.Read<ChoujiangExchangeMsg_33_8>(), _ => MessageManager.Show(Word("LuckDrawControl_100")));

    [At(LeavingScene.CloseLuckDraw)]
    private static void EndTheShow()
    {
        if (LuckDrawTipsView.Existing is not { IsOpened: true } && HunXiaRewardView.Existing is not { IsOpened: true }) return;
        HunXiaRewardView.Existing?.CloseView();
        CommonGetTreasureView.Existing?.CloseView();
        LuckDrawTipsView.Existing?.CloseView();
        LuckDrawView.Existing?.CloseView();
    }
}

/// <summary>Counts down to the end of the special price.</summary>
internal sealed class LuckDrawButton() : FeatureButton(BarButton.btn_zhenbaoge)
{
    protected internal override void Tick() => CountDown(Deadline.At(LuckDrawMode.Instance.specialPriceCd), TimeUtil.GetTimeHhmmss, blankAfter: true);
}
