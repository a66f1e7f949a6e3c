using System.Numerics;

namespace com.world.bases;

/// <summary>Distances and ways on the ground, for all who walk by themselves. Heights do not count. Who finds no place answers zero.</summary>
public static class Ground
{
    private const int StopShort = 2, SnapRings = 4;

    public static float Distance(Vector3 a, Vector3 b) => Vector2.Distance(new(a.X, a.Z), new(b.X, b.Z));

    public static Vector3 Unit(Vector3 way) => way == Vector3.Zero ? way : Vector3.Normalize(way);

    public static Vector3 AnyDirection() => Unit(new(Randomizer.Range(-1f, 1f), 0, Randomizer.Range(-1f, 1f)));

    /// <summary>A direction turned towards the one that stands square on it; away from it for a negative angle.</summary>
    public static Vector3 Turned(Vector3 way, Vector3 towards, float degrees) =>
        way * MathF.Cos(degrees * Angles.ToRadians) + towards * MathF.Sin(degrees * Angles.ToRadians);

    /// <summary>Nothing stands on the straight way.</summary>
    public static bool IsClear(Vector3 from, Vector3 to) => AutoRoad.GetAstar().checkCanGo(from.X, from.Z, to.X, to.Z);

    /// <summary>The same for whoever is to stay there. The way is looked at in whole units, so its end may lie in a wall, where nobody gets out of.</summary>
    public static bool IsWithinReach(Vector3 from, Vector3 to) => IsClear(from, to) && IsFree(to);

    private static bool IsFree(Vector3 place) => InTiles(place) is var tile && AutoRoad.GetAstar().getTileWalkable((int)tile.X, (int)tile.Y);

    public static Vector2 InTiles(Vector3 place) => new Vector2(place.X, place.Z) * TileConstant.TILE_SIZE3D;

    /// <summary>The way around all that stands in between, up to two steps before a tile; empty when there is none.</summary>
    public static List<PPath> WayTo(Vector3 from, Vector2 tile) =>
        AutoRoad.ToPoints(AutoRoad.GetAstar().FindPath(InTiles(from), tile, StopShort, true) ?? []);

    /// <summary>The free tile below a place, or one close by.</summary>
    public static Vector3? FreeNear(Vector3 place) =>
        AutoRoad.GetAstar().checkNode(InTiles(place), SnapRings) is { } node ? new Vector3(node.x, 0, node.y) * TileConstant.TILE_SIZE : null;

    extension(ActionControler walker)
    {
        public void WalkTo(Vector3 place, MoveEndCallback? arrived = null) => walker.MoveTo(place.X, place.Z, arrived, false);

        /// <summary>Sets out for a place by a way around. False when there is none.</summary>
        public bool WalkAround(Vector3 place)
        {
            var way = WayTo(walker.Transform.Position, InTiles(place));
            if (way.Count > 0) walker.SetMovePath(way, null);
            return way.Count > 0;
        }
    }

    extension(Transform body)
    {
        /// <summary>Turns to a place without leaning.</summary>
        public void Face(Vector3 place)
        {
            if (Distance(body.Position, place) > 0) body.LookAt(place with { Y = body.Position.Y });
        }
    }

    extension(BaseDisplay? actor)
    {
        /// <summary>It is in the scene and has health left.</summary>
        public bool IsAlive => actor is { Controller.IsDestroyed: false, Vo: BaseRoleVo { CurHp: > 0 } };
    }

    extension(BaseDisplay actor)
    {
        public Vector3 Place => actor.GoBase.Transform.Position;
    }
}
