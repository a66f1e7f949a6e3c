namespace Lanternvale.Roads;

// Stories and guides would get in the way of every other road, so they stay away unless a road asks for them.
public abstract partial class Road
{
    /// <summary>Before the road begins: stories play as they do for a player. Otherwise there are none.</summary>
    protected void WithStories() => Trip.HasStories = true;

    /// <summary>Before the road begins: guides show as they do for a player. Otherwise there are none.</summary>
    protected void WithGuides() => Trip.HasGuides = true;

    /// <summary>Without it no card offers a new piece or tells of a new level, and nothing is put on by itself.</summary>
    protected void WithAdvice() => Trip.HasAdvice = true;

    /// <summary>Without it no offer flies in when the hero enters the game.</summary>
    protected void WithOffers() => Trip.HasOffers = true;

    /// <summary>A stage for roads with offers: those that come at the entrance have been seen.</summary>
    protected static void HasSeenFirstOffers(Hero hero)
    {
        foreach (var offer in (string[])["btn_Recharge", "btn_zeroGift", "ShowHundredTips"]) App.Settings.SetInt($"{hero.Id}{offer}", 1);
    }
}
