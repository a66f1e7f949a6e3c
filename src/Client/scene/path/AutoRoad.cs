using System.Numerics;

namespace com.world.path;

/// <summary>Walks actors to where they are to go.</summary>
public static partial class AutoRoad
{
    private static readonly Astar astar = new();

    /// <summary>The player is led somewhere.</summary>
    public static bool isRoading { get; set; }

    public static Astar GetAstar() => astar;

    public static void ClearRoadPath() => isRoading = false;

    /// <summary>Walks the player to somebody, with whom it deals when it is there.</summary>
    public static bool moveTo(BaseDisplay display)
    {
        if (display.GoCloth is not { } body || AppMap.Instance.me?.Controller is not ActionControler me) return false;
        ClickEventHandler.SaveClicker(display);
        moveTo(me, body.Transform.Position, 0, null, false);
        return true;
    }

    public static void moveTo(ActionControler? ac, Vector3 _to, int cut, MoveEndCallback? endCallback, bool isTile)
    {
        if (ac == null) return;
        var to = new Vector2(_to.X, _to.Z) * (isTile ? 1 : TileConstant.TILE_SIZE3D);
        var from = new Vector2(ac.Transform.Position.X, ac.Transform.Position.Z) * TileConstant.TILE_SIZE3D;
        if (astar.FindPath(from, to, cut, true) is { Count: > 0 } path)
            ac.SetMovePath([.. path.Select(static tile => new PPath { x = Hundredths(tile.X), y = Hundredths(tile.Y) })], endCallback);
        else endCallback?.Invoke(ac);
    }

    private static ushort Hundredths(float tile) => (ushort)((tile + 0.5f) * 100 * TileConstant.TILE_SIZE);
}
