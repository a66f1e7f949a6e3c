using com.game.module.AutoKill;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A ticket opens a field of one's own, to which up to four others may be called. Those of the cast come, and return the favour.</summary>
public static class NightWatchRules
{
    public const uint LazyAcre = 40020;

    private const int Gate = 216, WorthALevel = 5;

    public sealed class Watch : Instance
    {
        public Watch(Hero host) : base(host.World, LazyAcre)
        {
            Host = host;
            Id = host.World.NewId();
            Seconds = 10 * WorldClock.Minute;
            var (x, y) = Arrival();
            Waves = [.. Enumerable.Repeat(new Wave(new Pack(1001, 4, new(x, y)), new Pack(1002, 2, new(x, y))) { Rest = 3 }, 8)];
            Reward = [Gold(2000), Exp(800)];
        }

        public Hero Host { get; }
        public ulong Id { get; }
        public HashSet<Hero> Guests { get; } = [];

        protected override void OnEntered(Hero hero) => hero.Send(new DungeonHangOwnerMsg_8_55 { isSelf = (byte)(hero == Host ? 1 : 0) });

        /// <summary>They come to whoever waits there.</summary>
        protected override void OnWave() => Beasts.ForEach(beast => beast.Foe ??= Visitors.FirstOrDefault());

        /// <summary>The client counts what is picked up.</summary>
        protected override void OnSlain(Beast beast, Hero killer)
        {
            if (!killer.IsInvented) SpoilRules.Drop(killer, beast.Tile, Exp(WorthALevel * killer.Level));
        }

        protected override void OnLeft(Hero hero)
        {
            if (hero != Host || Guests.FirstOrDefault(static guest => guest.IsInvented) is not { } friend) return;
            hero.After(5 * WorldClock.Minute, () => Invite(new(friend), hero));
        }
    }

    private sealed class Invitations
    {
        public readonly List<Watch> To = [];
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(MPAutomaticKillView.DUNGEON_ITEM, 9, Shelves.Supplies);

    public static void On(Hero hero, NewVeteran _) => hero.Give(Item(MPAutomaticKillView.DUNGEON_ITEM, 2));

    public static void On(Hero hero, Journey journey)
    {
        if (journey is { Map: LazyAcre, IsReturn: true }) journey.To = new Watch(hero);
    }

    public static object On(Hero hero, Request_8_52 request)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        var watch = hero.Place is Watch { Result: null } running && running.Host == hero ? running : null;
        var guests = request.friendIds.Distinct().Select(id => hero.World.Find(id) ?? throw No.SuchThing).Where(guest => guest != hero).ToList();
        Need(guests.Union(watch?.Guests ?? []).Count() <= MPAutomaticKillMode.MostGuests, No.NotNow);
        watch ??= Open(hero);
        foreach (var guest in guests) Invite(watch, guest);
        return new DungeonHangDungeonMsg_8_52();
    }

    public static object On(Hero hero, Request_8_54 request)
    {
        var watch = hero.Note<Invitations>().To.Find(asked => asked.Id == request.id && asked.Result == null) ?? throw No.NotNow;
        Need(hero.Place is not Instance, No.NotNow);
        if (watch.Host.IsInvented) PartyRules.BringIn(watch.Host, watch, hero);
        if (hero.IsInvented) PartyRules.BringIn(hero, watch, watch.Host);
        else hero.SendTo(watch);
        hero.Note<Invitations>().To.Remove(watch);
        return new DungeonHangEnterMsg_8_54();
    }

    private static Watch Open(Hero host)
    {
        Need(host.Place is not Instance, No.NotNow);
        var watch = new Watch(host);
        if (host.IsInvented) return watch;
        host.NeedGate(Gate);
        host.Pay(Item(MPAutomaticKillView.DUNGEON_ITEM));
        host.SendTo(watch);
        return watch;
    }

    private static void Invite(Watch watch, Hero guest)
    {
        watch.Guests.Add(guest);
        guest.Note<Invitations>().To.Add(watch);
        guest.Send(new DungeonHangInviteMsg_8_53 { inviteId = watch.Id, inviteName = watch.Host.Name });
        if (guest.IsInvented) watch.After(2 + watch.Guests.Count / 2.0, () => { if (!guest.IsTakenFor(watch.Host)) guest.Try(new Request_8_54 { id = watch.Id }); });
    }
}
