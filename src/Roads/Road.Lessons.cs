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
}
