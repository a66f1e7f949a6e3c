namespace com.game.module.Cornucopia;

/// <summary>What the windows of the two events share, such as a button to where their progress is made.</summary>
public abstract class EventWindow<T> : WindowView<T> where T : EventWindow<T>, new()
{
    protected static GitCornucopiaMode Mode => GitCornucopiaMode.Instance;

    /// <summary>The event counts diamonds bought, not diamonds spent.</summary>
    protected abstract bool IsForPaying { get; }

    /// <summary>For scripts: greys a reward that is not reached, and lets one sparkle that can be claimed.</summary>
    public void SetRewardEffect(ItemContainer item, byte state)
    {
        item.IsGray = state == OfferState.Locked;
        item.Object.GetOrAdd<ButtonEffect>().Set(state == OfferState.Claimable, new("30054", Name: "r_effect"));
    }

    protected void LeadOn(SceneObject _)
    {
        var toPaying = IsForPaying;
        CloseView();
        Offers.LeadOn(toPaying);
    }

    protected string Either(string forPaying, string forSpending) => Word(IsForPaying ? forPaying : forSpending);
}
