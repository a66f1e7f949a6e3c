using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// A monster strolls about its birthplace, chases whom it sees, and goes home when it has lost sight of them.
public partial class MonsterAiController
{
    private const float _AttackRunTimeInterval = 0.6f, AsideBy = 45;
    private const int Tries = 20, StrollTries = 5, FailuresBeforeSearch = 5;

    /// <summary>Where the two stood at the last order to chase.</summary>
    private (Vector3 Enemy, Vector3 Me) chased;
    private float _lastAttackRunTime;
    private int tryIndex;
    private bool _hasFindEnermy;

    /// <summary>It lies in wait unseen, and casts nothing until it has shown itself.</summary>
    private bool IsLurking => Monster.isTransparent && Kind.type == MonsterType.TRANSPARENT_MONSTER_ATT;

    private bool MayChaseAgain => Now - _lastAttackRunTime > _AttackRunTimeInterval;

    private void Move(ActionDisplay enemy)
    {
        var sees = isEnermyInMySight(enemy);
        switch (_currentStatus)
        {
            case MonsterStatus.STATUS_ZHUIJI: ChaseOn(enemy, sees); break;
            case MonsterStatus.STATUS_FANHUI when sees: Chase(enemy, _attackRange); break;
            case MonsterStatus.STATUS_FANHUI when State == ActionState.IDLE: _currentStatus = MonsterStatus.STATUS_CRUISE; break;
            case MonsterStatus.STATUS_CRUISE when sees: Notice(enemy); break;
            case MonsterStatus.STATUS_CRUISE when State == ActionState.IDLE: TryWalkTo(GetPointInCruise()); break;
        }
    }

    private void Notice(ActionDisplay enemy)
    {
        if (!Chase(enemy, _attackRange)) return;
        if (!_hasFindEnermy)
        {
            _hasFindEnermy = true;
            GeneralAngleParam(null);
            ShowMark(true);
        }
        Monster.SpeakFightWords();
        if (IsLurking) Monster.isTransparent = false;
    }

    private bool Chase(ActionDisplay enemy, float range)
    {
        if (!TryWalkTo(PlaceToStrike(enemy.Place, range))) return false;
        chased = (enemy.Place, Transform.Position);
        _currentStatus = MonsterStatus.STATUS_ZHUIJI;
        return true;
    }

    private void ChaseOn(ActionDisplay enemy, bool sees)
    {
        if (Ground.Distance(enemy.Place, chased.Enemy) == 0 && Ground.Distance(Transform.Position, chased.Me) == 0)
        {
            if (!sees && State == ActionState.IDLE) GoHome();
            return;
        }
        if (!MayChaseAgain || Ground.Distance(Transform.Position, enemy.Place) < _attackRange * Transform.LocalScale.X) return;
        if (!sees) GoHome();
        else if (Chase(enemy, _attackRange)) _lastAttackRunTime = Now;
        else if (++tryIndex % FailuresBeforeSearch == 0 && !Body.WalkAround(enemy.Place)) _lastAttackRunTime = Now; // a search is dear
    }

    private void GoHome()
    {
        Body.WalkTo(_bornPoint);
        _currentStatus = MonsterStatus.STATUS_FANHUI;
    }

    /// <summary>After a blow some monsters change their place.</summary>
    private void StepAside(ActionDisplay enemy)
    {
        HasUseSkillTime = 0;
        HasUseSkill = Randomizer.Fraction <= Kind.attackMovePro / 10000f && isEnermyInMySight(enemy)
            && TryWalkTo(GetCanGoNearDest(Transform.Position, enemy.Place), _ => HasUseSkill = false);
        if (HasUseSkill && IsLurking) Monster.isTransparent = false;
    }

    private bool TryWalkTo(Vector3 place, MoveEndCallback? arrived = null)
    {
        if (place != Vector3.Zero) Body.WalkTo(place, arrived);
        return place != Vector3.Zero;
    }

    // ---- places ------------------------------------------------------------------------------------------------------

    /// <summary>Where to stand to attack somebody.</summary>
    public Vector3 GetCanGoDest(Vector3 source, Vector3 dest) => PlaceToStrike(dest, _attackRange);

    /// <summary>Who shoots stops on its way to the enemy; the others take any side of it.</summary>
    private Vector3 PlaceToStrike(Vector3 enemy, float range)
    {
        range *= Transform.LocalScale.X;
        var place = enemy;
        for (var i = 0; i < Tries; i++)
        {
            place = Kind.attack_long
                ? place + Ground.Unit(Transform.Position - place) * (Randomizer.Range(0.95f, 1) * range)
                : enemy + Ground.AnyDirection() * (Randomizer.Range(0.95f, 1.05f) * range);
            if (CanGo(place)) return place;
        }
        return Vector3.Zero;
    }

    /// <summary>A place some way around the enemy.</summary>
    public Vector3 GetCanGoNearDest(Vector3 source, Vector3 dest)
    {
        var away = source - dest;
        var right = new Vector3(-away.Z, 0, away.X);
        for (var i = 0; i < Tries; i++)
        {
            var offset = Ground.Turned(away, right, Randomizer.Range(-AsideBy, AsideBy));
            if (Kind.attack_long) offset = Ground.Unit(offset) * (_attackRange * Randomizer.Range(0.95f, 1.05f));
            if (CanGo(dest + offset)) return dest + offset;
        }
        return Vector3.Zero;
    }

    public Vector3 GetPointInCruise()
    {
        var range = Kind.cruise_range / 100f;
        for (var i = 0; i < StrollTries; i++)
        {
            var offset = new Vector3(Randomizer.Range(-range, range), 0, Randomizer.Range(-range, range));
            if (offset.Length() < range && Ground.IsWithinReach(Transform.Position, _bornPoint + offset)) return (_bornPoint + offset) with { Y = 0 };
        }
        return Vector3.Zero;
    }

    private bool CanGo(Vector3 place) => Ground.Distance(place, _bornPoint) < Kind.track_range / 100f && Ground.IsWithinReach(Transform.Position, place);

    /// <summary>A way of tiles as one of points.</summary>
    public static List<PPath> GetPPathList(List<Vector2> movePath) => AutoRoad.ToPoints(movePath);
}
