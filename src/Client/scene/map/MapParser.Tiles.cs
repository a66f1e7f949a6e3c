using System.Numerics;
using Grid = com.world.path.Grid;

namespace com.world.bases;

// What lies under a place of the world.
public sealed partial class MapParser
{
    public bool isCanMove(float fx, float fy) => isCanMoveByTile(TileConstant.ToTile(fx), TileConstant.ToTile(fy));

    public bool isCanMoveByTile(int x, int y) => AutoRoad.GetAstar().getTileWalkable(x, y);

    /// <summary>Where a step ends, which leads nobody onto closed ground.</summary>
    public Vector3 StepTo(Vector3 from, Vector3 to)
    {
        var place = AutoRoad.GetAstar().Step(new(from.X, from.Z), new(to.X, to.Z));
        return new(place.X, to.Y, place.Y);
    }

    /// <summary>Where somebody ends who is thrown or pulled: nobody gets over closed ground.</summary>
    public Vector3 LandingOf(Vector3 from, Vector3 to)
    {
        Vector2 start = new(from.X, from.Z), end = new(to.X, to.Z);
        var place = AutoRoad.GetAstar().Reach(start, end);
        return place == end ? to : Vector3.Lerp(from, to, Vector2.Distance(start, place) / Vector2.Distance(start, end));
    }

    /// <summary>Also for another map, which costs the making of its whole grid.</summary>
    public bool isCanMoveByTile(uint mapId, int x, int y) =>
        mapId == MapId ? isCanMoveByTile(x, y) : GetMapDataVo(mapId, 1) is { } other && new Grid(other).getNode(x, y) != null;

    /// <summary>Whether the tile has one of these bits.</summary>
    public bool isType(float fx, float fy, int type) => (TileAt(fx, fy) & type) != 0;

    /// <summary>Something tall stands before the place: whoever is there is seen through it, faintly.</summary>
    public bool isHalf_Transparent(float fx, float fy) => isType(fx, fy, TileConstant.alpha);

    /// <summary>Nobody can be attacked there. Where nobody can be, that holds too.</summary>
    public bool isHalf_Safe(float fx, float fy) => TileAt(fx, fy) is var tile && (tile == TileConstant.BLOCK_TYPE || (tile & TileConstant.safe) != 0);

    /// <summary>0 outside the map.</summary>
    private int TileAt(float fx, float fy)
    {
        var (x, y) = (TileConstant.ToTile(fx), TileConstant.ToTile(fy));
        return IsInside(x, y) ? mapDataVo!.tiles![y, x] : 0;
    }

    private bool IsInside(int x, int y) => mapDataVo is { } map && x >= 0 && y >= 0 && x < map.tileCol && y < map.tileRow;
}
