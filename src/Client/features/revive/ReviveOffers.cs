namespace com.game.module.Revive;

/// <summary>Puts the panel of this feature where fallen players look for a way back.</summary>
internal static class ReviveOffers
{
    [At(Moment.BaseLoaded)]
    private static void Offer() => Revival.Ways[ReviveWay.Priced] = static () => ReviveView.Instance.OpenView(MapMode.Instance.reviveNum);

    /// <summary>Nobody gets up on a map that is no longer there.</summary>
    [At(LoadingMap.CloseRevive)]
    private static void Withdraw()
    {
        if (ReviveView.Existing is { IsOpened: true } view) view.CloseView();
    }
}
