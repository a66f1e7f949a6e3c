namespace com.game.module.Revive;

/// <summary>Puts the panel of this feature where fallen players look for a way back.</summary>
internal static class ReviveOffers
{
    [At(Moment.BaseLoaded)]
    private static void Offer() => Revival.Ways[ReviveWay.Priced] = static () => ReviveView.Instance.OpenView(MapMode.Instance.reviveNum);
}
