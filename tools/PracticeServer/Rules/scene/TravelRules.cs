namespace Lanternvale.PracticeServer.Rules;

/// <summary>From map to map, and who is met there. Nobody is sent before the client has told that its scene stands.</summary>
public static class TravelRules
{
    private static readonly Refusal NoSuchMap = new(5803);

    public static object On(Hero hero, Request_4_1 request)
    {
        if (GameContent.Map(request.mapid) == null) return new MapSwitchMsg_4_1 { code = NoSuchMap.Code, mapid = request.mapid, name = $"Map {request.mapid}" };
        hero.Place?.Leave(hero);
        (hero.Map, hero.X, hero.Y) = (request.mapid, request.x, request.y);
        return new MapSwitchMsg_4_1 { mapid = request.mapid, name = Row<SysMapVo>(request.mapid).name };
    }

    /// <summary>The fly shoe.</summary>
    public static void On(Hero hero, Request_4_48 request)
    {
        hero.Send(new MapFlyShoeMsg_4_48());
        hero.Send(new MapEnterReqMsg_4_17 { mapid = request.mapid, x = request.x, y = request.y });
    }

    public static object On(Hero hero, Request_4_2 _)
    {
        hero.Place?.Leave(hero);
        var place = hero.Place = hero.World.Places[hero.Map];
        if (!place.IsFree(hero.X, hero.Y)) (hero.X, hero.Y) = place.Arrival();
        return new MapSightMsg_4_2 { mapId = hero.Map, phase = 1, x = hero.X, y = hero.Y, camp = 1 };
    }

    public static void On(Hero hero, Request_4_3 _) => hero.Place?.Enter(hero);

    /// <summary>Out of a dungeon, to where the player asks or back to the town.</summary>
    public static void On(Hero hero, Request_8_4 request)
    {
        var (map, x, y) = request.fixedPos && request.map != 0 ? (request.map, request.transX, request.transY) : (Hero.Town, (ushort)0, (ushort)0);
        hero.Send(new DungeonLeaveMsg_8_4());
        hero.Send(new MapEnterReqMsg_4_17 { mapid = map, x = x, y = y });
    }
}
