namespace com.game.module.main;

/// <summary>When an offer brings the bar's rows out of their fold.</summary>
public enum Unfolding { WithOffer, Always, Never }

/// <summary>Offers that open by themselves once in a hero's life, in their turn. One whose moment is a bad one is not made again.</summary>
public static class FirstShow
{
    public static bool WasShown(string key) => LocalVarManager.GetInt(key) != 0;

    public static void Remember(string key)
    {
        LocalVarManager.SetInt(key, 1);
        App.Settings.Save();
    }

    /// <param name="open">Usually the panel's Offer.</param>
    public static void Prompt(string key, Action open, Unfolding unfolding = Unfolding.WithOffer)
    {
        if (WasShown(key)) return;
        Remember(key);
        var isGoodMoment = !ViewManager.hasOpen && MapParser.Instance.IsWildMap;
        if (isGoodMoment) Turns.Await(Offer, isOffer: true);
        else if (unfolding == Unfolding.Always) Unfold();

        void Offer()
        {
            Unfold();
            open();
        }

        void Unfold()
        {
            if (!MainBottomRightView.Instance.IsHideIcon) MainBottomRightView.Instance.reset();
            if (unfolding != Unfolding.Never) MainTopRightView.Instance.OnShow(null);
        }
    }
}
