namespace Lanternvale.PracticeServer.Rules;

public sealed record LikedPage(Hero Owner) : Deed;

/// <summary>What the personal zone has beyond a home page: the record of visitors, and the shake.</summary>
public static class ZoneRules
{
    public const byte Visited = 1, Liked = 2, Declared = 3;

    private const int Remembered = 100, Shaken = 5;

    public sealed class Visitors { public List<PZoneLog> Log = []; }

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var (number, guest) in hero.World.Cast.Index()) hero.NoteVisit(guest, number % 3 == 0 ? Liked : Visited, daysAgo: (Cast.Personas.Count - number) / 4);
    }

    public static void On(Hero hero, Request_76_1 request) => hero.World.Find(request.roleId)?.NoteVisit(hero, Visited);

    public static void On(Hero hero, LikedPage like) => like.Owner.NoteVisit(hero, Liked);

    public static object On(Hero hero, Request_76_12 _) => new ZoneLogMsg_76_12 { log = hero.Record<Visitors>().Log };

    public static object On(Hero hero, Request_76_10 request) =>
        new ZoneMessageSettingMsg_76_10 { messageSetting = hero.Record<HomePageRules.HomePage>().FriendsOnly = request.messageSetting };

    public static object On(Hero hero, Request_76_8 _) => new ZoneShakeMsg_76_8
    {
        info = [.. hero.World.Cast.Near(hero, 3 * Shaken).OrderBy(_ => hero.Chance.Next(1000)).Take(Shaken).Select(static other =>
            new PZoneShake { roleId = other.Id, name = other.Name, job = other.Job, lvl = other.Level, vip = other.Vip, fightPoint = other.Power })],
    };

    public static void NoteVisit(this Hero owner, Hero guest, byte kind, int daysAgo = 0)
    {
        if (guest == owner) return;
        var log = owner.Record<Visitors>().Log;
        log.Insert(0, new() { type = kind, time = (uint)(owner.Clock.Now - daysAgo * WorldClock.Day), roleId = guest.Id, name = guest.Name });
        if (log.Count > Remembered) log.RemoveAt(Remembered);
    }
}
