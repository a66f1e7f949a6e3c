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

/// <summary>An event that passes through stages, each of which ends at a share of its time.</summary>
public sealed class Stages(Timetable hours, params double[] ends)
{
    /// <summary>From 1; 0 between two rounds.</summary>
    public (int Stage, uint Ends) In(World world)
    {
        var round = hours.In(world);
        var stage = round.IsOpen ? Array.FindIndex(ends, share => world.Clock.Now < EndOf(round, share)) : -1;
        return (stage + 1, stage < 0 ? round.Opens : EndOf(round, ends[stage]));
    }

    /// <summary>Tells of each stage as it begins, but not while days are skipped.</summary>
    public void Keep(World world, Action begun)
    {
        hours.Keep(world, Begin, Tell);

        void Begin()
        {
            var round = hours.In(world);
            foreach (var end in ends[..^1].Select(share => EndOf(round, share)).Where(end => end > world.Clock.Now)) world.Clock.After(end - world.Clock.Seconds, Tell);
            Tell();
        }

        void Tell()
        {
            if (!world.Clock.IsSkippingDays) begun();
        }
    }

    private static uint EndOf(Round round, double share) => round.Opens + (uint)((round.Closes - round.Opens) * share);
}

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
