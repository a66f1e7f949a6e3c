namespace Lanternvale.PracticeServer.Rules;

/// <summary>Looks for a contest of one kind: a search, the opponent's name, and then the move.</summary>
public static class Matchmaker<T> where T : Contest
{
    private const int Introduces = 2;

    private sealed class Search { public Alarm? End; }

    /// <param name="found">Makes the contest, and tells the player of it.</param>
    public static void Seek(Hero hero, Func<T> found)
    {
        Need(hero.Place is not Contest, No.NotNow);
        Cancel(hero);
        hero.Note<Search>().End = hero.After(PartyRules.Searches, () =>
        {
            if (PrisonRules.Keeps(hero))
            {
                Seek(hero, found); // until he is free
                return;
            }
            var contest = found();
            hero.After(Introduces, () => hero.SendTo(contest));
        });
    }

    /// <summary>Once the opponent is named it is too late.</summary>
    public static void Cancel(Hero hero) => hero.Note<Search>().End?.Cancel();

    public static void CancelAll(World world)
    {
        foreach (var hero in world.Online) Cancel(hero);
    }
}
