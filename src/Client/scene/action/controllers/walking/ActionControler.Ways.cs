using System.Numerics;
using com.game.module.marry;
using com.world.bases.consts;

namespace com.world.bases;

// The way that the actor walks, and the reports of it where the server follows every step.
public partial class ActionControler
{
    private const float Hundredths = 100, TilesAround = 5;

    private readonly List<PPath> paths = [];
    private (ushort X, ushort Y) curPath;

    /// <summary>The points still to come.</summary>
    public IReadOnlyList<PPath> Paths => paths;

    /// <summary>Walks along a way and tells the server of it, if the player is the one who leads this actor.</summary>
    public void SetMovePath(List<PPath> paths, MoveEndCallback? endCallback)
    {
        if (dismissMove) return;
        this.paths.Clear();
        this.paths.AddRange(paths);
        EndCallback = endCallback;
        if (paths.Count == 0) return;
        if (MapParser.Instance.NeedSyn) ReportWay(paths);
        GoTo(paths[0]);
    }

    /// <summary>Goes on to the next point of the way; false at its end.</summary>
    public bool MoveFromPath(BaseControler bc)
    {
        if (bc != this || paths.Count == 0) return false;
        var next = paths[0];
        paths.RemoveAt(0);
        GoTo(next);
        return true;
    }

    /// <summary>The straight leg to the next point is barred after all: the way goes on from tile to tile. Without one the walk is over.</summary>
    protected void GoAround()
    {
        var way = AutoRoad.GetAstar().FindPath(Place * TileConstant.TILE_SIZE3D, Target * TileConstant.TILE_SIZE3D, 0, false);
        if (way is { Count: > 1 }) paths.InsertRange(0, AutoRoad.ToPoints(way[1..]));
        if (!MoveFromPath(this)) StopWalk(way != null);
    }

    /// <summary>The actor stands within some tiles of the place that a treasure map shows.</summary>
    public bool IsMoveTarget(RunPathVo? curPathVo) =>
        curPathVo != null && curPathVo.MapId == MeVo.instance.mapId
        && Vector2.Distance((Place + new Vector2(0.5f)) * TileConstant.TILE_SIZE3D, new(curPathVo.x, curPathVo.y)) <= TilesAround;

    private void GoTo(PPath point) => PathMoveto((short)point.x / Hundredths, (short)point.y / Hundredths, true);

    // ---- reports -----------------------------------------------------------------------------------------------------

    /// <summary>Tells where the player goes next. The same place is not told twice.</summary>
    public void SendRoleMovePath(ushort x, ushort y)
    {
        if (MarryMode.IsOnMarryStroy || (x, y) == curPath && (x, y) != (0, 0)) return;
        curPath = (x, y);
        MapMode.Instance.SendRoleMovePath(new PPath[] { new() { x = x, y = y } });
    }

    public void SendRoleMovePaths(List<PPath> list)
    {
        curPath = (list[^1].x, list[^1].y);
        MapMode.Instance.SendRoleMovePath(list);
    }

    protected void SendPlace(Vector2 place) => SendRoleMovePath(OnWire(place.X), OnWire(place.Y));

    private void ReportWay(List<PPath> way)
    {
        if (IsMine) SendRoleMovePaths(way);
        else switch (Me?.Type)
        {
            case DisplayType.PET when AiController is PetAiController { needSendPosition: true } pet:
                pet.SendPosition((short)way[^1].x / Hundredths, (short)way[^1].y / Hundredths, false);
                break;
            case DisplayType.ELF when Me.Vo!.Id == MeVo.instance.Id: MapMode.Instance.SendElfPath(way); break;
            case DisplayType.ELF when AiController is ElfAiController elf: elf.Move = true; break;
            case DisplayType.FOLLOW when GetMeVo() is PlayerVo follower && follower.followMasterId == MeVo.instance.Id: MapMode.Instance.SendFollowPath(way); break;
        }
    }

    private void ReportStop()
    {
        if (!MapParser.Instance.NeedSyn) return;
        if (IsMine) SendPlace(Place);
        else if (AiController is PetAiController { needSendPosition: true } pet) pet.SendPosition(Place.X, Place.Y, false);
    }

    /// <summary>Places travel as signed hundredths of a unit in 16 bits.</summary>
    private static ushort OnWire(float world) => unchecked((ushort)(int)(world * Hundredths));
}
