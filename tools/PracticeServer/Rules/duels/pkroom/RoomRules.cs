namespace Lanternvale.PracticeServer.Rules;

/// <summary>The fight of a room. Nothing is won but the count of wins.</summary>
public sealed class RoomBout(Hero player, Hero rival) : Bout(player, rival, RoomMap, isRobot: false)
{
    private const byte Won = 0, Lost = 1, StandStill = 4;

    protected override void OnBegun()
    {
        base.OnBegun();
        CountIn(static seconds => new PvpPkStartFightMsg_82_11 { time = seconds }, StandStill);
    }

    protected override object Judge(Verdict verdict)
    {
        if (verdict != Verdict.Drawn) (verdict == Verdict.Won ? Player : Rival).Record<RoomRules.Fame>().Wins++;
        if (Rival.Place == this) Rival.Send(new PvpPkFightResultMsg_82_12 { result = verdict == Verdict.Lost ? Won : Lost });
        RoomRules.AfterFight(Player);
        foreach (var one in (Hero[])[Player, Rival])
            if (!one.IsInvented) one.Did(new TookPart(UIGuideConst.UI_PVPPK));
        return new PvpPkFightResultMsg_82_12 { result = verdict == Verdict.Won ? Won : Lost };
    }
}

/// <summary>Rooms for two. The cast keeps a few open, and answers invitations.</summary>
public static class RoomRules
{
    public static readonly Refusal RoomGone = new(8201), RoomFull = new(8202), InARoom = new(8203), OnlyOwner = new(8204);

    public const int StartsAfter = 9, Answers = 3, CallsAfter = 4, LeavesToOthersFor = 30;

    private const int Places = 2, RoomsOfTheCast = 3;
    private const byte ToWorld = 1;

    public sealed class Fame { public uint Wins; }

    private sealed class Room(uint id)
    {
        public readonly List<Hero> Players = [];
        public Alarm? Start;

        public uint Id => id;
    }

    private sealed class House
    {
        public readonly List<Room> Rooms = [];
        public uint LastId = 100;
    }

    private sealed class Visit { public int Lists; }

    /// <summary>A client that gets the list forgets its room, so the server does too. The first is asked for by signing in, and nobody looks at it.</summary>
    public static object On(Hero hero, Request_82_1 _)
    {
        Leave(hero);
        if (hero.Note<Visit>().Lists++ > 0) Fill(hero);
        return new PvpPkRoomListMsg_82_1
        {
            list = [.. from room in RoomsIn(hero.World) where room.Players.Count < Places
                select new PPkRoom { id = room.Id, name = room.Players[0].Name, fightPoint = room.Players[0].Power }],
        };
    }

    public static object On(Hero hero, Request_82_2 _) => RoomOf(hero) is { } room ? Describe(room) : new();

    public static object On(Hero hero, Request_82_3 _)
    {
        hero.NeedGate(UIGuideConst.UI_PVPPK);
        Need(RoomOf(hero) == null, InARoom);
        Admit(Open(hero.World), hero);
        return new PvpPkCreateMsg_82_3();
    }

    public static object On(Hero hero, Request_82_4 request)
    {
        hero.NeedGate(UIGuideConst.UI_PVPPK);
        Need(RoomOf(hero) == null, InARoom);
        var room = RoomsIn(hero.World).Find(room => room.Id == request.id) ?? throw RoomGone;
        Need(room.Players.Count < Places, RoomFull);
        Admit(room, hero);
        return new PvpPkJoinMsg_82_4();
    }

    public static object On(Hero hero, Request_82_6 _)
    {
        Leave(hero);
        return new PvpPkQuitMsg_82_6();
    }

    public static object On(Hero hero, Request_82_7 request)
    {
        var guest = OwnedBy(hero).Players.Find(other => other != hero && other.Id == request.id) ?? throw No.SuchPerson;
        Leave(guest);
        guest.Send(new PvpPkKickNotifyMsg_82_8());
        return new PvpPkKickMsg_82_7();
    }

    public static object On(Hero hero, Request_82_9 _)
    {
        var room = OwnedBy(hero);
        Need(room.Players.Count == Places && room.Players.TrueForAll(CanCome), No.NotNow);
        Start(room);
        return new PvpPkStartMsg_82_9();
    }

    /// <summary>Another player who is about has the time to step in before the cast does.</summary>
    public static void On(Hero hero, Request_82_20 _)
    {
        if (RoomOf(hero) is not { } room) return;
        hero.World.Tell(Invitation(room));
        hero.After(hero.World.Online.Any(other => other != hero) ? LeavesToOthersFor : Answers, () =>
        {
            if (room.Players is [_] && Idle(hero).FirstOrDefault() is { } guest) Admit(room, guest);
        });
    }

    public static void On(Hero hero, Left _) => Leave(hero);

    /// <summary>The cast has had enough after one.</summary>
    internal static void AfterFight(Hero player)
    {
        if (RoomOf(player) is not { } room) return;
        if (room.Players.Find(static one => one.IsInvented) is { } guest) Leave(guest);
        else Show(room);
    }

    private static List<Room> RoomsIn(World world) => world.Note<House>().Rooms;

    private static Room? RoomOf(Hero hero) => RoomsIn(hero.World).Find(room => room.Players.Contains(hero));

    private static Room OwnedBy(Hero hero) => RoomOf(hero) is { } room && room.Players[0] == hero ? room : throw OnlyOwner;

    private static IEnumerable<Hero> Idle(Hero near) => Contest.RivalsFor(near, near.World.Cast.Count).Where(static one => RoomOf(one) == null);

    private static Room Open(World world)
    {
        RoomsIn(world).Add(new(++world.Note<House>().LastId));
        return RoomsIn(world)[^1];
    }

    /// <summary>The first time, somebody notices the player looking, and calls out.</summary>
    private static void Fill(Hero hero)
    {
        var rooms = RoomsIn(hero.World);
        foreach (var owner in Idle(hero).Take(RoomsOfTheCast - rooms.Count(static room => room.Players[0].IsInvented)).ToList()) Admit(Open(hero.World), owner);
        if (hero.Note<Visit>().Lists > 2) return;
        hero.After(CallsAfter, () =>
        {
            if (RoomOf(hero) == null && rooms.Find(static room => room.Players is [{ IsInvented: true }]) is { } waiting) hero.Send(Invitation(waiting));
        });
    }

    private static void Admit(Room room, Hero hero)
    {
        room.Players.ForEach(static other => other.Send(new PvpPkJoinNotifyMsg_82_5()));
        room.Players.Add(hero);
        Show(room);
        if (room.Players.Count < Places) return;
        room.Players.ForEach(static one => one.Send(new PvpPkPlayerFullMsg_82_10()));
        room.Start = hero.Clock.After(StartsAfter, () => Start(room));
    }

    private static void Leave(Hero hero)
    {
        if (RoomOf(hero) is not { } room) return;
        room.Start?.Cancel();
        room.Players.Remove(hero);
        if (room.Players is []) RoomsIn(hero.World).Remove(room);
        else Show(room);
    }

    private static bool CanCome(Hero one) => one.CanAnswer && Contest.MayCall(one);

    /// <summary>It waits for whoever is still in a dungeon, or has lost the link for a moment.</summary>
    private static void Start(Room room)
    {
        room.Start?.Cancel();
        if (room.Players.Find(static one => !one.IsInvented) is not { } player) return;
        if (room.Players.TrueForAll(CanCome)) player.SendTo(new RoomBout(player, room.Players.First(one => one != player)));
        else room.Start = player.Clock.After(StartsAfter, () => Start(room));
    }

    private static void Show(Room room) => room.Players.FindAll(static one => !one.IsInvented).ForEach(one => one.Send(Describe(room)));

    private static PvpPkRoomInfoMsg_82_2 Describe(Room room) => new()
    {
        id = room.Id,
        players =
        [
            .. from one in room.Players let looks = one.Sheet() select new PPkPlayer
            {
                id = one.Id, name = one.Name, lvl = one.Level, job = one.Job, weapon = looks.weapon, fashion = looks.fashion, wing = looks.wing, fightPoint = one.Power,
                win = one.Record<Fame>().Wins + (one.IsInvented ? Standings.MadeUp(one.Id, 30) : 0),
            },
        ],
    };

    private static PvpPkInviteMsg_82_20 Invitation(Room room) =>
        room.Players[0].Sign(new PvpPkInviteMsg_82_20 { chatType = ToWorld, roomId = room.Id, fightPoint = room.Players[0].Power });
}
