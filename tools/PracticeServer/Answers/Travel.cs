/*
 * Moves a role between maps in three requests: 4_1 takes it out of its old place and writes down
 * the goal, 4_2 settles the place and tile, and 4_3 enters the place. The fly shoe and the way out
 * of a dungeon move nobody; they only send MapEnterReqMsg_4_17 with a goal. The Visit note holds
 * the current place from 4_2 on, and PlaceOf gives it to the other answers.
 */
using com.game.data;
using Lanternvale.PracticeServer.Map;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>From map to map, and who is met there. Nobody is sent before the client has told that its scene stands.</summary>
[Answers]
public static class Travel
{
    private const ushort NoSuchMap = 5803;
    private const uint Town = 10000;

    /// <summary>Where a client is.</summary>
    private sealed class Visit
    {
        public Place? Place;
    }

    public static void On(Session session, Request_4_1 request)
    {
        if (session.Character is not { } role) return;
        // Looked up before Move, so a refused request leaves the role where it was.
        if (GameContent.Map(request.mapid) == null)
        {
            session.Send(new MapSwitchMsg_4_1 { code = NoSuchMap, mapid = request.mapid, name = $"Map {request.mapid}" });
            return;
        }
        Move(session, role, request.mapid, request.x, request.y);
        session.Send(new MapSwitchMsg_4_1 { mapid = request.mapid, name = GameContent.Row<SysMapVo>(request.mapid)?.name ?? "" });
    }

    /// <summary>The fly shoe.</summary>
    public static void On(Session session, Request_4_48 request)
    {
        session.Send(new MapFlyShoeMsg_4_48());
        session.Send(new MapEnterReqMsg_4_17 { mapid = request.mapid, x = request.x, y = request.y });
    }

    public static void On(Session session, Request_4_2 _)
    {
        if (session.Character is not { } role) return;
        // Does nothing when 4_1 has already left the old place; otherwise it keeps the session
        // from staying in two.
        Leave(session);
        var place = session.Server.World.Places[role.Map];
        // A closed tile is swapped for the map's born point, else its start point, else a free
        // tile near the middle, else 20, 20. For a map of 60 by 40 tiles the search starts at 30,
        // 20.
        if (!place.IsFree(role.X, role.Y)) (role.X, role.Y) = Arrival(place);
        session.Note<Visit>().Place = place;
        session.Send(new MapSightMsg_4_2 { mapId = role.Map, phase = 1, x = role.X, y = role.Y, camp = 1 });
    }

    public static void On(Session session, Request_4_3 _)
    {
        // Set by Request_4_2; without that there is nothing to enter.
        if (session.Note<Visit>().Place is not { } place) return;
        session.Closed += () => place.Leave(session);
        place.Enter(session);
    }

    /// <summary>Out of a dungeon, to where the player asks or back to the town.</summary>
    public static void On(Session session, Request_8_4 request)
    {
        // The player's wish counts only with both fixedPos and a map other than 0; fixedPos with
        // map 0 still leads to the town.
        var (map, x, y) = request.fixedPos && request.map != 0 ? (request.map, request.transX, request.transY) : (Town, (ushort)0, (ushort)0);
        session.Send(new DungeonLeaveMsg_8_4());
        session.Send(new MapEnterReqMsg_4_17 { mapid = map, x = x, y = y });
    }

    public static Place? PlaceOf(Session session) => session.Note<Visit>().Place;

    private static void Move(Session session, Character role, uint map, ushort x, ushort y)
    {
        // The old place is left first, while the note still points to it; afterwards PlaceOf gives
        // null until Request_4_2.
        Leave(session);
        (role.Map, role.X, role.Y) = (map, x, y);
    }

    private static void Leave(Session session)
    {
        session.Note<Visit>().Place?.Leave(session);
        // Cleared only after leaving, since the line above finds the place through this note.
        session.Note<Visit>().Place = null;
    }

    /// <summary>Where a map is entered when nobody has said where.</summary>
    private static (ushort X, ushort Y) Arrival(Place place) =>
        (place.Data?.getBornPointVo() ?? place.Data?.getStartPointVo()) is { } point ? ((ushort)point.tx, (ushort)point.ty)
        : place.Data is { } map && place.Near(new(map.tileCol / 2f, map.tileRow / 2f), 10) is { } free ? ((ushort)free.X, (ushort)free.Y) : ((ushort)20, (ushort)20);
}
