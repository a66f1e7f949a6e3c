using com.world.bases;
using Lanternvale.PracticeServer.Map;
using Lanternvale.ProtocolMirror;

namespace Lanternvale.PracticeServer.Answers;

/// <summary>Where the player is and goes. There is no reply, but nobody walks through walls.</summary>
[Answers]
public static class Steps
{
    private const float Hundredths = 100;

    public static void On(Session session, Request_4_6 request)
    {
        if (session.Character is { } role && IsFree(session, request.x, request.y)) (role.X, role.Y) = (request.x, request.y);
    }

    public static void On(Session session, Request_4_18 request)
    {
        foreach (var point in request.paths)
            if (!IsFree(session, Tile(point.x), Tile(point.y))) return;
        if (session.Character is { } role) Travel.PlaceOf(session)?.Tell(new MapSyncPathMsg_4_18 { id = role.Id, paths = request.paths }, except: session);
    }

    private static bool IsFree(Session session, int x, int y)
    {
        if (Travel.PlaceOf(session) is not { } place || IsFreeOrEdge(place, x, y)) return true;
        session.Server.Blame($"the player walks through a wall on map {place.Map}, tile {x}, {y}");
        return false;
    }

    /// <summary>Straight ways may clip the corner of a wall; nobody gets further into it than one tile.</summary>
    private static bool IsFreeOrEdge(Place place, int x, int y) =>
        place.IsFree(x, y) || place.IsFree(x - 1, y) || place.IsFree(x + 1, y) || place.IsFree(x, y - 1) || place.IsFree(x, y + 1);

    private static int Tile(ushort hundredths) => TileConstant.ToTile((short)hundredths / Hundredths);
}
