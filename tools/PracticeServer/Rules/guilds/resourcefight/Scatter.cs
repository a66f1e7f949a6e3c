using System.Numerics;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>An event that strews things to gather over one map while it runs.</summary>
/// <param name="Traps">One of each is laid; a kind may stand here several times.</param>
/// <param name="Middle">Around which tile, if not around the hero.</param>
public sealed record Scatter(Timetable Hours, int Feature, uint Map, uint[] Traps, Vector2? Middle = null)
{
    private const int Spread = 9, Tries = 8;

    /// <summary>Whoever reaches it while the event runs takes part at once.</summary>
    public int Level => Row<SysGuideLimitVo>(Feature).lvl;

    public bool IsOnFor(Hero hero) => Hours.In(hero.World).IsOpen && hero.Level >= Level;

    /// <param name="news">What a player is told when it begins or ends.</param>
    /// <param name="laid">Shows the count to who stands on the map already.</param>
    public void Keep(World world, Func<Hero, object> news, Action<Hero>? laid = null)
    {
        Hours.Keep(world, Turn, Turn);

        void Turn()
        {
            if (world.Clock.IsSkippingDays) return;
            foreach (var hero in world.Online)
            {
                hero.Send(news(hero));
                if (Lay(hero)) laid?.Invoke(hero);
            }
        }
    }

    /// <summary>Makes a player's map agree with the clock, and tells whether the event is on there.</summary>
    public bool Lay(Hero hero)
    {
        if (hero.Place is not { } place || place.Map != Map || !place.Visitors.Contains(hero)) return false;
        CollectRules.Withdraw(hero, Traps);
        if (!IsOnFor(hero)) return false;
        var here = new Vector2(hero.X, hero.Y);
        foreach (var trap in Traps)
            if (Enumerable.Range(0, Tries).Select(_ => place.Near(Middle ?? here, Spread)).FirstOrDefault(IsFit) is { } spot) CollectRules.Lay(hero, trap, spot);
        return true;

        bool IsFit(Vector2? spot) => spot is { } tile && place.HasRoom(tile) && place.Way(here, tile) != null;
    }

    public uint SecondsLeft(World world) => Hours.In(world) is { IsOpen: true } round ? world.Clock.Until(round.Closes) : 0;
}
