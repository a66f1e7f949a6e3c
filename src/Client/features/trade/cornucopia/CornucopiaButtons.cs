using static com.game.module.Cornucopia.GitCornucopiaMode;

namespace com.game.module.Cornucopia;

internal sealed class CornucopiaButton() : FeatureButton(BarButton.btn_giftcornucopia)
{
    protected override bool IsWanted => GitCornucopiaMode.Instance.IsOpen;

    [At(MainDot.Cornucopia)]
    private static bool HasNews() => GitCornucopiaMode.Instance.ShowGitCornucopiaHHHd;
}

internal sealed class RechargeGiftButton() : FeatureButton(BarButton.btn_giftrecharge)
{
    protected override bool IsWanted => GitCornucopiaMode.Instance.IsRechargeOpen;

    protected internal override void Tick()
    {
        if (IsShown) Write("label", Word(GitCornucopiaMode.Instance.Gift?.type == Offers.ForPaying ? "MainTopRightView_800" : "MainTopRightView_900"));
    }

    [At(MainDot.RechargeGift)]
    private static bool HasNews() => GitCornucopiaMode.Instance.ShowGitRechargeHHHd;
}
