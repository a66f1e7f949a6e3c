using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Whom a pet fights, with what, and from where.
public partial class PetAiController
{
    private const int Tries = 10, DISTANCE_SCALE = 2;

    /// <summary>The skill for which the pet has backed off; until it is cast no other is thought of.</summary>
    private int? backsOffFor;
    private Vector3 backOffSpot;

    [NotStored] public ActionDisplay? _currentTarget;

    public ActionDisplay? FindNearestEnemyInMapRange() =>
        Skills?.Nearest(SkillController.Anywhere, null, false, IsRaid, static (enemy, isRaid) => !isRaid || enemy.Type != DisplayType.ROLE);

    /// <summary>True when the pet has cast, or backs off to do so.</summary>
    private bool Fight()
    {
        if (Pet is not { } pet) return false;
        if (IsRaid && _currentTarget == null && (_currentTarget = FindNearestEnemyInMapRange()) is { } found) DoUseSkillToTarget(found);
        if (pet.attackMasterDisplay is { NoBeFind: true }) pet.attackMasterDisplay = null;
        if (pet.attackPetDisplay is { NoBeFind: true }) pet.attackPetDisplay = null;
        if (_meVo!.IsCharm()) return (_currentTarget = GetCharmTarget()) is { Controller: not null } charmer && DoUseNormalSkillToTarget(charmer);

        _currentTarget = Living(_currentTarget) ?? Living(pet.attackMasterDisplay) ?? Living(pet.attackPetDisplay) ?? Living(pet.masterAttackDisplay);
        if (_currentTarget != null) return DoUseSkillToTarget(_currentTarget);
        pet.ClearPetTarget();
        return false;

        // A monster that has left sight rests with all its health.
        static ActionDisplay? Living(ActionDisplay? enemy) => enemy.IsAlive && enemy!.IsUsing ? enemy : null;
    }

    /// <summary>Casts the highest skill that reaches. The last place of the list is the talent's, which is not the pet's to choose.</summary>
    public bool DoUseSkillToTarget(ActionDisplay target)
    {
        if (!IsFree || Skills is not { } skills) return false;
        for (var slot = skills.LearnedSkillList.Count - 2; slot >= 0; slot--)
        {
            if (backsOffFor is { } chosen && chosen != slot || !IsReady(skills, slot) || Consider(skills.SkillAt(slot)) is not { active: true } skill) continue;
            var spacing = SkillController.SpacingOf(skill);
            if (Ground.Distance(Transform.Position, target.Place) < spacing / DISTANCE_SCALE)
            {
                GoAwayLine(target, spacing);
                backsOffFor = slot;
                return true;
            }
            if (!Reaches(target)) continue;
            MeController!.StopWalk(true);
            if (skills.RequestUseSkill(slot) != 0)
            {
                skills.LockEnemy = target;
                backsOffFor = null;
            }
            return true;
        }
        return false;
    }

    /// <summary>A charmed pet has only its quickest skill.</summary>
    public bool DoUseNormalSkillToTarget(ActionDisplay target)
    {
        if (Skills is not { } skills) return false;
        var slot = QuickestOf(skills);
        if (!IsReady(skills, slot) || !Reaches(skills.SkillAt(slot), target)) return false;
        MeController!.StopWalk(true);
        Transform.Face(target.Place);
        skills.RequestUseSkill(slot);
        return true;
    }

    private static int QuickestOf(SkillController skills)
    {
        var (quickest, least) = (0, 0);
        for (var slot = 0; slot < skills.LearnedSkillList.Count; slot++)
            if (skills.RowAt(slot) is { } skill && (least < 1 || skill.cd < least))
            {
                quickest = slot;
                least = skill.cd;
            }
        return quickest;
    }

    private bool IsReady(SkillController skills, int slot) => skills.IsSkillCdReady(slot) && CheckSkillOpen(skills.SkillAt(slot));

    public bool CheckSkillOpen(uint skillId)
    {
        if (_meVo == null) return true;
        foreach (var skill in _meVo.normalSkillList)
            if (skill.id == skillId) return skill.isOpen;
        return true;
    }

    /// <summary>Backs off to a distance from the target; to the same spot as before while that is still far enough.</summary>
    public bool GoAwayLine(ActionDisplay target, float distance)
    {
        var isStillGood = backsOffFor != null && Ground.Distance(backOffSpot, target.Place) > distance / DISTANCE_SCALE;
        if ((isStillGood ? backOffSpot : SpotAround(target, distance, distance, true)) is not { } spot) return true;
        backOffSpot = spot;
        MoveTo(spot.X, spot.Z);
        return true;
    }

    /// <summary>How near its plain skills need the pet; 0 when it has none but the last two.</summary>
    public float GetMyMinDistance()
    {
        var least = float.MaxValue;
        for (var slot = 0; slot < Skills?.LearnedSkillList.Count - 2; slot++)
            if (Skills!.RowAt(slot) is { } skill) least = Math.Min(least, SkillController.SpacingOf(skill));
        return least == float.MaxValue ? 0 : least * Transform.LocalScale.X;
    }

    public bool GoToDest(ActionDisplay target) => GetMyMinDistance() is > 0 and var distance && GoLine(target, distance) || GoLine(target, 0);

    /// <summary>Walks to within a distance of the target. False when there is no straight way for the hero's pet, or for any in a raid.</summary>
    public bool GoLine(ActionDisplay target, float distance)
    {
        if (distance >= Ground.Distance(Transform.Position, target.Place)) return true;
        if (SpotAround(target, 0.2f * distance, 0.8f * distance, _isMyPet || IsRaid) is not { } spot) return false;
        MoveTo(spot.X, spot.Z);
        return true;
    }

    private Vector3? SpotAround(ActionDisplay target, float nearest, float farthest, bool mindsWalls)
    {
        for (var i = 0; i < (farthest == 0 ? 1 : Tries); i++)
        {
            var spot = target.Place + Ground.AnyDirection() * Randomizer.Range(nearest, farthest);
            if (!mindsWalls || Ground.IsClear(Transform.Position, spot)) return spot;
        }
        return null;
    }
}
