namespace Lanternvale.PracticeServer.Rules;

/// <summary>Where a couple is by itself. Who comes second stands beside the other one.</summary>
public abstract class PlaceForTwo(World world, uint map) : Instance(world, map)
{
    private const int Step = 2;

    public override MapSightMsg_4_2 Receive(Hero hero)
    {
        var sight = base.Receive(hero);
        if (hero.Partner() is not { } partner || partner.Place != this || (partner.X, partner.Y) != (hero.X, hero.Y) || !IsFree(hero.X + Step, hero.Y)) return sight;
        hero.X += Step;
        sight.x = hero.X;
        return sight;
    }
}
