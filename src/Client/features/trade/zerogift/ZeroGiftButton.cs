namespace com.game.module.ZeroGift;

internal sealed class ZeroGiftButton() : FeatureButton(BarButton.btn_zeroGift)
{
    protected override bool IsWanted => ZeroGiftMode.Instance.IsOpenZeroGift;

    protected internal override void Appeared() =>
        FirstShow.Prompt("btn_zeroGift", static () => ZeroGiftView.Instance.Offer());

    protected override void Open() => ZeroGiftView.Instance.OpenView();

    [At(MainDot.ZeroGift)]
    private static bool HasNews() => ZeroGiftMode.Instance.IsShowMainHHHD || ZeroGiftMode.Instance.IsFirstShowHHHD;
}
