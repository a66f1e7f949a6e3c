using System.Numerics;
using com.game.module.Convoy;

namespace com.world.bases;

// Where to go next: an arrow at the player's feet points to a convoy's goal, to a monster out of sight, or to the barrier behind which more wait.
public partial class MeControler
{
    private const int ScanEvery = 10;
    private const float BarrierReached = 3;

    private readonly FootArrow arrow = new();
    private int _footArrowCheckCount;
    private MonsterDisplay? _outScreenMonster;
    private MapElementVo? _currentGuideBarrier;
    private bool isBarrierReached;

    /// <summary>A goal that comes before all others; zero for none.</summary>
    public Vector3 GuidePos
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _footArrowCheckCount = 0;
            PointArrow();
        }
    }

    /// <summary>Forgets the barrier that the arrow was pointing to.</summary>
    public void Clear()
    {
        _currentGuideBarrier = null;
        isBarrierReached = false;
    }

    private void Guide()
    {
        if (!ConvoyMode.Instance.IsConvoying) GuidePos = default;
        else if (ConvoyMode.GoalOn(MapParser.Instance.MapId) is { } goal) GuidePos = goal;
        if (Eye is not { IsDestroyed: false } camera) return;
        if (IsHunting && ++_footArrowCheckCount >= ScanEvery) LookAround(camera);
        PointArrow();
    }

    /// <summary>Where monsters are to be found one after the other.</summary>
    private static bool IsHunting => MapParser.Instance is
    {
        MapVo.type: not (MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP), isRedTower: false, IsGuildPromotionMap: false,
    };

    private void PointArrow()
    {
        if (Eye is not { IsDestroyed: false } camera) return;
        if (Goal is { } goal) arrow.Point(camera, Transform.Position, goal);
        else arrow.Hide();
    }

    private Vector3? Goal => GuidePos != default ? GuidePos
        : !IsHunting ? null
        : _outScreenMonster is { Controller: { IsDestroyed: false } monster } ? monster.Transform.Position
        : BarrierPoint;

    /// <summary>Looks for monsters that have to fall. While one of them can be seen nobody needs an arrow.</summary>
    private void LookAround(Camera camera)
    {
        _footArrowCheckCount = 0;
        _outScreenMonster = null;
        var nearest = float.MaxValue;
        foreach (var monster in AppMap.Instance.monsterList)
        {
            if (!IsWanted(monster)) continue;
            var place = monster.Controller!.Transform.Position;
            if (IsOnScreen(camera, place))
            {
                _outScreenMonster = null;
                Clear();
                return;
            }
            var distance = Vector3.Distance(place, Transform.Position);
            if (distance < nearest)
            {
                nearest = distance;
                _outScreenMonster = monster;
            }
        }
        if (_outScreenMonster != null) Clear();
        else if (MeVo.instance.monWave != 0) _currentGuideBarrier ??= MapParser.Instance.GetCurrentOpenBarrier();
    }

    private static bool IsWanted(MonsterDisplay monster) =>
        monster is { Controller.IsDestroyed: false, isTransparent: false, MonsterVo.must_kill: true, Monster.CurHp: > 0 }
            && !monster.Monster!.isMyGuildMonster(MeVo.instance);

    private static bool IsOnScreen(Camera camera, Vector3 place)
    {
        var seen = camera.WorldToViewport(place);
        return seen is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
    }

    /// <summary>First the middle of the barrier, and from there the place that opens it.</summary>
    private Vector3? BarrierPoint
    {
        get
        {
            if (_currentGuideBarrier is not { } barrier) return null;
            var middle = new Vector3((barrier.barrierPt1X + barrier.barrierPt2X) / 2, 0, (barrier.barrierPt1Z + barrier.barrierPt2Z) / 2);
            isBarrierReached |= Vector3.Distance(Transform.Position, middle) < BarrierReached;
            return isBarrierReached ? new(barrier.openPtX, 0, barrier.openPtZ) : middle;
        }
    }

    protected override void OnDestroy()
    {
        arrow.Destroy();
        base.OnDestroy();
    }
}
