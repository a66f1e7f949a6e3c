namespace Lanternvale.PracticeServer.Rules;

/// <summary>Rankings of heroes, in which the cast has figures of its own.</summary>
public static class Ladders
{
    private const int YoungestOfTheCast = 40;

    /// <param name="most">What the best of the cast has.</param>
    public static List<(int Place, Hero Who, uint Figure)> Of(World world, uint most, Func<Hero, uint> figure, Func<Hero, bool>? among = null) =>
        Standings.Of(world.Everybody.Where(among ?? (static _ => true)),
            hero => !hero.IsInvented ? figure(hero) : hero.Level >= YoungestOfTheCast ? Standings.MadeUp(hero.Id, most) : 0);

    /// <summary>0 for somebody who is not on it.</summary>
    public static ushort PlaceOf(this List<(int Place, Hero Who, uint Figure)> ladder, Hero hero) => (ushort)ladder.Find(line => line.Who == hero).Place;

    /// <summary>The cast passes for people of several worlds.</summary>
    public static ushort HomeWorld(this Hero hero) => (ushort)(hero.IsInvented ? 1 + hero.Id % 4 : (ulong)hero.Server);
}
