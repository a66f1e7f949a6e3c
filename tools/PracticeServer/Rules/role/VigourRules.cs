namespace Lanternvale.PracticeServer.Rules;

/// <summary>Vigour comes back by itself, also while the player is away.</summary>
public static class VigourRules
{
    private const int SecondsAPoint = 6 * WorldClock.Minute;

    private sealed class Rest
    {
        public uint Since;
    }

    public static void On(Hero hero, NewHero _) => hero.Record<Rest>().Since = hero.Clock.Now;

    public static void On(Hero hero, Entered _)
    {
        Recover(hero);
        hero.Every(WorldClock.Minute, () => Recover(hero));
    }

    private static void Recover(Hero hero)
    {
        var rest = hero.Record<Rest>();
        var points = (hero.Clock.Now - Math.Min(rest.Since, hero.Clock.Now)) / SecondsAPoint;
        rest.Since += points * SecondsAPoint;
        hero.Vigour = (int)Math.Max(hero.Vigour, Math.Min(Hero.FullVigour, hero.Vigour + points));
    }
}
