namespace Lanternvale.PracticeServer.Rules;

/// <summary>Monsters leave a hero alone who is watching a story.</summary>
public static class StoryRules
{
    private sealed class Seat { public bool IsWatching; }

    public static bool IsInStory(this Hero hero) => hero.Note<Seat>().IsWatching;

    public static void On(Hero hero, Request_3_58 request) => hero.Note<Seat>().IsWatching = request.sn != 0;

    public static void On(Hero hero, Entered _) => hero.Note<Seat>().IsWatching = false;
}
