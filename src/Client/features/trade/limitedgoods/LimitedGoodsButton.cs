namespace com.game.module.LimitedGoods;

/// <summary>On the main screen for as long as the offer runs.</summary>
internal sealed class LimitedGoodsButton() : FeatureButton(BarButton.btn_GoodsLimitsShop)
{
    private static GoodsLimitsShopMode Mode => GoodsLimitsShopMode.Instance;

    protected override bool IsWanted => Mode.IsOpen;

    protected internal override void Tick()
    {
        if (Mode.IsOpen) CountDown(new(ClockKind.Real, Mode.Time), TimeUtil.GetTimeHhmmss);
    }

    [At(BarOpened.LimitedGoods)]
    private static void AskAtLogin()
    {
        if (ChatSmallView.firstLogin) GoodsLimitsShopControl.Instance.Sen_5_40();
    }

    [At(BarSecond.LimitedGoods)]
    private static void OpenAtLeisure() => Mode.ShowGoodsLimitsShop();
}
