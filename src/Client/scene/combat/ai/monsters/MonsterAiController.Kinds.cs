using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Monsters that do not simply fight: those whose time runs out, and those that circle, flee or run for a goal.
public partial class MonsterAiController
{
    private const float Arrived = 0.05f, CircleStep = 0.5f, FLEE_SAFE_DISTANCE = 25, OffScreen = 0.2f;
    private const int FleeRing = 3;

    /// <summary>The circles, by the text that describes each.</summary>
    private static readonly Dictionary<string, List<Vector3>> Circles = [];

    private float lifeTime;
    private int secondsShown;
    private int? circleIndex;
    private Vector3 _targetPoint;
    private bool bRuning, bFadingOut;

    /// <summary>Counts down over a monster that stays only for a while. False when its time is up.</summary>
    private bool LivesOn()
    {
        if (Kind.expire == 0) return true;
        lifeTime += Clock.Delta;
        var left = (int)(Kind.expire - lifeTime);
        if (Body.GoLifeTime is { IsDestroyed: false } label && left != secondsShown)
        {
            secondsShown = left;
            label.SetActive(left >= 1);
            label.Get<Label>("text")?.Text = $"{left}s";
        }
        if (left < 1) Body.DoDeath();
        return left >= 1;
    }

    /// <summary>Moves as its kind has to. False for the kinds that do nothing else.</summary>
    private bool KeepsToItsKind()
    {
        switch (Kind.type)
        {
            case MonsterType.RUN_MONSTER: Flee(); return false;
            case MonsterType.RUN_TO_POINT_MONSTER: RunToPointLogic(); return false;
            case MonsterType.CIRCLE_SHOOTER:
                circle();
                HasUseSkill = false;
                return true;
            default: return true;
        }
    }

    // ---- circling ----------------------------------------------------------------------------------------------------

    public void circle()
    {
        if (initCircle() is not { Count: > 0 } points) return;
        var index = circleIndex ?? NearestOf(points);
        if (Vector3.Distance(Transform.Position, points[index]) < Arrived) index = (index + 1) % points.Count;
        circleIndex = index;
        Body.WalkTo(points[index]);
    }

    private int NearestOf(List<Vector3> points) => points.IndexOf(points.MinBy(point => Vector3.DistanceSquared(point, Transform.Position)));

    /// <summary>The points of its kind's circle: along the far arc to the right, and back along the near one.</summary>
    public List<Vector3> initCircle()
    {
        if (Circles.TryGetValue(Kind.boom, out var points)) return points;
        Circles[Kind.boom] = points = [];
        if (StringUtils.GetArrayStringToInt(Kind.boom) is not [var x, var z, var tiles])
        {
            Log.Error($"Monster {Kind.id} is to circle, but '{Kind.boom}' is no tile with a radius");
            return points;
        }
        var center = new Vector3(x, 0, z) * TileConstant.TILE_SIZE;
        var radius = tiles * TileConstant.TILE_SIZE;
        var back = new Stack<Vector3>();
        for (var along = -radius; along <= radius; along += CircleStep)
        {
            var across = MathF.Sqrt(Math.Max(radius * radius - along * along, 0));
            points.Add(center + new Vector3(along, 0, across));
            back.Push(center + new Vector3(along, 0, -across));
        }
        points.AddRange(back);
        return points;
    }

    // ---- fleeing -----------------------------------------------------------------------------------------------------

    /// <summary>It runs only while it is seen.</summary>
    public void Flee()
    {
        if (State == ActionState.RUN || !Body.isCanMove() || MyCamera.Instance is not { IsDestroyed: false } eye) return;
        if (eye.Get<Camera>()?.WorldToViewport(Transform.Position) is { X: >= -OffScreen and <= 1 + OffScreen, Y: >= -OffScreen and <= 1 + OffScreen })
            TryWalkTo(GetFleePoint());
    }

    /// <summary>Any tile some steps away that is safe from the hero, or else the least unsafe.</summary>
    public Vector3 GetFleePoint()
    {
        if (AppMap.Instance.me?.Place is not { } hero) return Vector3.Zero;
        var (x, z) = (TileConstant.ToTile(Transform.Position.X), TileConstant.ToTile(Transform.Position.Z));
        var around = Enumerable.Range(-FleeRing, 2 * FleeRing + 1);
        List<Vector3> ring = [.. from dx in around from dz in around
            where Math.Max(Math.Abs(dx), Math.Abs(dz)) == FleeRing && MapParser.Instance.isCanMoveByTile(x + dx, z + dz)
            select new Vector3(TileConstant.ToWorld(x + dx), 0, TileConstant.ToWorld(z + dz))];
        var safe = ring.FindAll(place => Vector3.DistanceSquared(place, hero) >= FLEE_SAFE_DISTANCE);
        return safe.Count > 0 ? safe[MathUtils.Random(safe.Count)] : ring.DefaultIfEmpty().MaxBy(place => Vector3.DistanceSquared(place, hero));
    }

    // ---- running for a goal ------------------------------------------------------------------------------------------

    public void RunToPointLogic()
    {
        if (bFadingOut || State == ActionState.RUN) return;
        if (_targetPoint != Vector3.Zero && Vector3.Distance(Transform.Position, _targetPoint) < Arrived)
        {
            bFadingOut = true;
            if (GuardMode.Instance.bGuardMap) GuardMode.Instance.MonsterRunEnd(Kind.id, Kind.quality);
            Body.DoDeath();
            return;
        }
        if (!bRuning) SetOut();
        if (_targetPoint == Vector3.Zero || State != ActionState.IDLE || !Body.isCanMove() || Body.MoveController is { IsFloating: true }) return;
        Body.IsWalking = true; // a blow has held it up
        Body.ACTControler?.SetImmediately(ActionState.NAME_RUN);
    }

    private void SetOut()
    {
        bRuning = true;
        if (GuardMode.Instance is { bGuardMap: true } guard)
        {
            Body.SetMovePath(guard.GetCacheMovePath(Transform.Position, ref _targetPoint), null);
            guard.MonsterBorn(_meEnemyVo);
            return;
        }
        var way = Ground.WayTo(Transform.Position, MapMode.Instance.GetMonsterTargetPos());
        if (way is [.., var last]) _targetPoint = new(last.x / 100f, 0, last.y / 100f);
        Body.SetMovePath(way, null);
    }
}
