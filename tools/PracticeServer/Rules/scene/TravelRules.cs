using System.Numerics;
using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>From map to map, and who is met there. Nobody is sent before the client has told that its scene stands.</summary>
public static class TravelRules
{
    public const int FlightsADay = 3;

    /// <summary>Seconds until a player has surely arrived, and until a line has been read.</summary>
    private const double Loading = 5, Reading = 2;

    private static readonly Refusal NoSuchMap = new(5803);

    /// <summary>A refusal names the map too.</summary>
    [Late]
    public static object On(Hero hero, Request_4_1 request)
    {
        var reply = new MapSwitchMsg_4_1 { mapid = request.mapid, name = FindRow<SysMapVo>(request.mapid)?.name ?? $"Map {request.mapid}" };
        try { SetOut(hero, hero.Destination?.Map == request.mapid ? hero.Destination : Admit(hero, request.mapid), request.x, request.y); }
        catch (Refusal refusal) { reply.code = refusal.Code; }
        return reply;
    }

    public static Allowance Flights(Hero hero) => hero.Daily("flights", FlightsADay);

    /// <summary>A few flights a day are free. After those it takes a shoe, or its price.</summary>
    public static void On(Hero hero, Request_4_48 request)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held);
        Need(hero.Level >= Row<SysMapVo>(request.mapid).lvl, No.Level);
        if (Flights(hero).Left > 0) Flights(hero).Use();
        else hero.Pay(hero.Count(MapControl.FlyShoe) > 0 ? [Item(MapControl.FlyShoe)] : hero.BoundFirst(Row<SysPriceVo>(PriceConst.FlyShoe).diam[0]));
        hero.Send(new MapFlyShoeMsg_4_48());
        var landing = Beside(hero.Place is { } here && here.Map == request.mapid ? here : hero.World.Places[request.mapid], new(request.x, request.y));
        hero.Send(new MapEnterReqMsg_4_17 { mapid = request.mapid, x = (ushort)landing.X, y = (ushort)landing.Y });
    }

    /// <summary>Nobody lands on top of the people of a place: the nearest open tile that leaves them room.</summary>
    private static Vector2 Beside(Place place, Vector2 tile)
    {
        const int far = 6;
        if (place.HasRoom(tile)) return tile;
        var around = from x in Enumerable.Range(-far, 2 * far + 1) from y in Enumerable.Range(-far, 2 * far + 1) select tile + new Vector2(x, y);
        return around.Where(spot => place.HasRoom(spot) && place.IsFree((int)spot.X, (int)spot.Y)).OrderBy(spot => Vector2.DistanceSquared(spot, tile))
            .FirstOrDefault(spot => place.Way(spot, tile) != null, tile);
    }

    /// <summary>Who comes back after a lost link is where it was, unless all is over there or it has been called elsewhere meanwhile.</summary>
    public static object On(Hero hero, Request_4_2 _)
    {
        if (hero.Place is Instance { IsDecided: true } past) past.Leave(hero);
        if (hero.Place != null && hero.Destination is { } missed && missed.Map != hero.Map) SetOut(hero, missed, 0, 0);
        if (hero.Destination == null && hero.Place is { } present) return present.Receive(hero);
        var place = hero.Destination?.Map == hero.Map ? hero.Destination : Resume(hero);
        hero.Destination = null;
        return place.Receive(hero);
    }

    [State(IsToldAtEntering = true)]
    public static MapFlyShoeFreeCountMsg_4_49 FreeFlights(Hero hero) => new() { num = (byte)Flights(hero).Left };

    public static void On(Hero hero, Request_4_3 _) => hero.Place?.Enter(hero);

    public static void On(Hero hero, Request_4_52 request) =>
        hero.Place?.Tell(new MapFightSpiritSyncPathMsg_4_52 { id = hero.Id, paths = request.paths }, except: hero);

    /// <summary>Out of an instance, to where the player asks or came from.</summary>
    [Late]
    public static void On(Hero hero, Request_8_4 request)
    {
        if (PrisonRules.Holds(hero)) return;
        hero.Send(new DungeonLeaveMsg_8_4());
        if (request.fixedPos && FindRow<SysMapVo>(request.map) is { } row && IsOpenWorld(row)) hero.SendTo(new Spot(request.map, request.transX, request.transY));
        else hero.SendBack();
    }

    private static Place Admit(Hero hero, uint map)
    {
        Need(!PrisonRules.Keeps(hero), PrisonRules.Held); // before any rule of the journey takes its fee
        Need(GameContent.Map(map) != null, NoSuchMap);
        Need(hero.Level >= Row<SysMapVo>(map).lvl, No.Level);
        return Route(hero, map);
    }

    private static Place Route(Hero hero, uint map, bool isReturn = false) =>
        FindRow<SysMapVo>(map) is not { } row ? hero.World.Places[map]
        : hero.Raise(new Journey(row) { IsReturn = isReturn }).To ?? (row.type == MapTypeConst.COPY_MAP ? new Instance(hero.World, map) : hero.World.Places[map]);

    /// <summary>Closed ground means anywhere: the client names the same corner for many maps.</summary>
    private static void SetOut(Hero hero, Place place, ushort x, ushort y)
    {
        if (!place.IsFree(x, y))
        {
            x = 0;
            y = 0;
        }
        hero.WayBack = place is not Instance && IsOpenWorld(place.Row) ? null : hero.WayBack ?? new(hero.Map, hero.X, hero.Y);
        if (hero.Place != place) hero.Place?.Leave(hero);
        hero.Map = place.Map;
        hero.X = x;
        hero.Y = y;
        hero.Destination = place;
    }

    /// <summary>Out of an instance that did not wait for the player.</summary>
    private static Place Resume(Hero hero)
    {
        var wasCutOff = hero.WasCutOff;
        hero.WasCutOff = false; // what he loses the link in later has not ended with its server
        if (wasCutOff && hero.WayBack != null && Repeat(hero) is { } again) return again;
        hero.StandBack();
        try { return GameContent.Map(hero.Map) != null ? Route(hero, hero.Map) : hero.World.Places[Hero.Town]; }
        catch (Refusal) { return hero.World.Places[Hero.Town]; }
    }

    /// <summary>A dungeon that ended with its server begins anew, for the whole team. What cannot be repeated, such as a duel, is over.</summary>
    private static Instance? Repeat(Hero hero)
    {
        hero.X = 0;
        hero.Y = 0;
        var team = hero.Team();
        var theirs = team?.Members.Select(static mate => mate.Place).OfType<Instance>().Where(static place => place.Result == null && PartyRules.IsShared(place));
        if (theirs?.FirstOrDefault(place => place.Map == hero.Map) is { } shared) return shared;
        try
        {
            if (Route(hero, hero.Map, isReturn: true) is not Instance dungeon) return null; // a hall or a feast is still open to him
            if (team == null || !PartyRules.IsShared(dungeon)) return dungeon;
            if (team.Leader == hero) team.State = PartyRules.InDungeon;
            Tell("You begin anew. Your team can come back too.");
            return dungeon;
        }
        catch (Refusal) { }
        Tell("What you were in the middle of is over.");
        return null;

        void Tell(string whatCameOfIt)
        {
            hero.After(Loading, () => hero.Send(new ChatCustomErrorMsg_10_40 { text = "The world stood still for a moment." }));
            hero.After(Loading + Reading, () => hero.Send(new ChatCustomErrorMsg_10_40 { text = whatCameOfIt }));
        }
    }

    internal static bool IsOpenWorld(SysMapVo? row) => row?.type is MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP;
}
