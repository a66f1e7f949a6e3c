namespace Lanternvale.PracticeServer.Rules;

/// <summary>Rankings of the guilds' contests, in which those who are no players have figures of their own.</summary>
public static class Standings
{
    /// <summary>A steady figure from a tenth of <paramref name="most"/> up to it, for one who does not really take part.</summary>
    public static uint MadeUp(ulong id, uint most) => (uint)(most / 10 + id * 37 % 29 * (most * 9 / 10) / 28);

    /// <summary>The highest first, with places from 1; who has nothing is left out.</summary>
    public static List<(int Place, T Who, uint Figure)> Of<T>(IEnumerable<T> all, Func<T, uint> figure) =>
    [
        .. all.Select(one => (Who: one, Figure: figure(one))).Where(static line => line.Figure > 0).OrderByDescending(static line => line.Figure)
            .Select(static (line, i) => (i + 1, line.Who, line.Figure)),
    ];

    /// <summary>Whether a member is somebody's own hero.</summary>
    public static bool IsPlayer(this Member member, World world) => world.Find(member.Id) is { IsInvented: false };

    public static void Add(this Dictionary<ulong, uint> figures, Hero hero, ulong amount) => figures[hero.Id] = figures.GetValueOrDefault(hero.Id) + (uint)amount;
}
