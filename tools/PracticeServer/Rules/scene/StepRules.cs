using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Where the player is and goes. There is no reply, but nobody walks through walls.</summary>
public static class StepRules
{
    private const float Hundredths = 100;

    public static void On(Hero hero, Request_4_6 request)
    {
        if (IsFree(hero, request.x, request.y))
        {
            hero.X = request.x;
            hero.Y = request.y;
        }
    }

    public static void On(Hero hero, Request_4_18 request)
    {
        if (request.paths.TrueForAll(point => IsFree(hero, Tile(point.x), Tile(point.y))))
            hero.Place?.Tell(new MapSyncPathMsg_4_18 { id = hero.Id, paths = request.paths }, except: hero);
    }

    private static bool IsFree(Hero hero, int x, int y)
    {
        if (hero.Place is not { } place || IsFreeOrEdge(place, x, y)) return true;
        hero.World.Complaints.Enqueue($"the player walks through a wall on map {place.Map}, tile {x}, {y}");
        return false;
    }

    /// <summary>Straight ways may clip the corner of a wall; nobody gets further into it than one tile.</summary>
    private static bool IsFreeOrEdge(Place place, int x, int y) =>
        place.IsFree(x, y) || place.IsFree(x - 1, y) || place.IsFree(x + 1, y) || place.IsFree(x, y - 1) || place.IsFree(x, y + 1);

    /// <summary>The tile below the middle of the hundredth: the place itself was somewhere in it.</summary>
    private static int Tile(ushort hundredths) => TileConstant.ToTile(((short)hundredths + 0.5f) / Hundredths);
}
