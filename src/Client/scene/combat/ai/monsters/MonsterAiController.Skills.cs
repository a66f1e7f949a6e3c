using System.Collections;

namespace com.world.bases;

// Which skill a monster casts. A small one whirls round and strikes; a boss has to turn first, and gives warning of its great blows.
public partial class MonsterAiController
{
    /// <summary>What came of looking for a skill. With the two in the middle the decision is made.</summary>
    private const int NothingReaches = 0, Waits = 1, Acts = 2, NoPlace = 3;

    private const float TurningTime = 1, AimAngle = 15;

    /// <summary>The weights of its skills, each summed up with those before it.</summary>
    private readonly List<int> _probability = [];

    /// <summary>The skill whose turn it is. A drawn one stays until it has been cast.</summary>
    private int _aiIndex;
    private bool _hasProbabilitied;

    /// <summary>Stands for the warning that shows; one of an earlier life is no longer heeded.</summary>
    private object? warning;

    public bool _isWarning => warning != null;

    public bool _isTurningArround { get; private set; }

    /// <summary>It has made up its mind: it decides nothing and does not flinch.</summary>
    public bool IsAboutToStrike => _isWarning || _isTurningArround;

    private bool _isBoss => Kind.quality == MonsterConst.TypeBoss;

    /// <summary>True when that settles the decision.</summary>
    private bool UseSkillOn(ref ActionDisplay? enemy)
    {
        if (Skills == null || enemy == null) return false;
        if (_meEnemyVo.isSleep()) return checkSkillCover(enemy);
        if (_meEnemyVo.IsCharm()) return TryToUseNormalSkill(enemy);
        if ((MonsterAi)Kind.ai == MonsterAi.AI_PROBABILITY && !_hasProbabilitied) DrawSkill();
        return (MonsterAi)Kind.ai switch
        {
            MonsterAi.AI_NORMAL => TryToUseSkill(enemy) is Waits or Acts,
            MonsterAi.AI_ORDER or MonsterAi.AI_PROBABILITY => TryToUseSpecialSkill(ref enemy),
            _ => false,
        };
    }

    private void WeighSkills()
    {
        _probability.Clear();
        if ((MonsterAi)Kind.ai != MonsterAi.AI_PROBABILITY) return;
        foreach (var pair in StringUtils.GetArrayStringToInt(Kind.skill_ids).Chunk(2)) _probability.Add(_probability.LastOrDefault() + pair[^1]);
    }

    private void DrawSkill()
    {
        var drawn = MathUtils.Random(_probability.LastOrDefault());
        var slot = _probability.FindIndex(sum => drawn < sum);
        if (slot < 0) Log.Error("Monster AI_PROBABILITY not select one!!!");
        _aiIndex = Math.Max(slot, 0);
        _hasProbabilitied = true;
    }

    // ---- the three ways to choose ------------------------------------------------------------------------------------

    /// <summary>Casts the first ready skill that reaches, or walks to where the farthest-reaching one would.</summary>
    public int TryToUseSkill(ActionDisplay nearestEnemy)
    {
        var farthest = 0f;
        for (var slot = 0; slot < Skills!.LearnedSkillList.Count; slot++)
        {
            if (!Skills.IsSkillCdReady(slot) || Consider(Skills.SkillAt(slot)) is not { } skill) continue;
            if (Reaches(nearestEnemy) && StrikeOrTurn(slot, nearestEnemy, Faces(nearestEnemy, false))) return Acts;
            farthest = Math.Max(farthest, SkillController.SpacingOf(skill));
        }
        if (farthest == 0) return checkSkillCover(nearestEnemy) ? Waits : NothingReaches;
        if (!MayChaseAgain || Body.MoveSpeed == 0 || _meEnemyVo.IsNoMove()) return Acts;
        if (!Chase(nearestEnemy, farthest)) return NoPlace;
        _lastAttackRunTime = Now;
        return Acts;
    }

    /// <summary>Casts the skill whose turn it is, or the plainest while that one cools down. A buff goes to a target of its own.</summary>
    public bool TryToUseSpecialSkill(ref ActionDisplay? nearestEnemy)
    {
        if (_aiIndex >= Skills!.LearnedSkillList.Count) _aiIndex = 0;
        var isItsTurn = Skills.IsSkillCdReady(_aiIndex);
        var slot = isItsTurn ? _aiIndex : Skills.MinCDIndex;
        if (!Skills.IsSkillCdReady(slot) || Consider(Skills.SkillAt(slot)) is not { } skill) return false;
        if (SkillController.IsBuffSkill(skill)) nearestEnemy = FindNearestEnemyInMapRange(skill);
        if (nearestEnemy is not { } enemy) return false;

        if (!isItsTurn) return (!_isBoss || Covers(enemy, false) || Reaches(enemy)) && StrikeOrTurn(slot, enemy, Covers(enemy, false));
        if (!Reaches(enemy)) return false;
        var faces = Faces(enemy, true);
        if (!StrikeOrTurn(slot, enemy, faces)) return false;
        if (faces) _hasProbabilitied = false;
        if (faces || !Body.IsSmoothAngle) _aiIndex++; // where turning is of no use, the next skill may be
        return true;
    }

    /// <summary>A charmed monster has only its plainest skill.</summary>
    public bool TryToUseNormalSkill(ActionDisplay nearestEnemy) =>
        Skills is { MinCDIndex: var slot } skills && skills.IsSkillCdReady(slot) && Reaches(skills.SkillAt(slot), nearestEnemy)
        && StrikeOrTurn(slot, nearestEnemy, Faces(nearestEnemy, false));

    /// <summary>Gives warning of a skill and, if it is meant, casts it, whatever its reach and its cooldown.</summary>
    public void TryToUseSpecialSkill(uint skillId, bool isReal)
    {
        if (BaseRoleVo == null || Consider(skillId) == null) return;
        Body.StopWalk(true);
        if (SkillWarnData.Of(damage.actionVo) is { } warned) Warn(warned, Cast);
        else Cast();

        void Cast()
        {
            if (isReal) Skills?.UseSkillById(skillId, SkillController.Replayed);
        }
    }

    /// <summary>Stands still when any of its skills reaches, ready or not.</summary>
    public bool checkSkillCover(ActionDisplay nearestEnemy)
    {
        for (var slot = 0; slot < Skills?.LearnedSkillList.Count; slot++)
        {
            if (!Reaches(Skills!.SkillAt(slot), nearestEnemy)) continue;
            Body.StopWalk(true);
            return true;
        }
        return false;
    }

    // ---- the blow ----------------------------------------------------------------------------------------------------

    /// <summary>The considered skill would hit as the monster stands. Only a boss has to mind that.</summary>
    private bool Faces(ActionDisplay enemy, bool isUseSkillBefore) => _isBoss && damage.actionVo!.IsBullet
        ? DamageCheck.Instance.IsPointInCircularSector(Transform, SkillController.Anywhere, AimAngle, enemy.Place)
        : Covers(enemy, isUseSkillBefore);

    private bool Covers(ActionDisplay enemy, bool isUseSkillBefore) =>
        !_isBoss || DamageCheck.Instance.IsSkillCovered(damage, Transform, enemy, dontCheckDir: false, isTrump: false, isUseSkillBefore);

    /// <summary>False when it would have to turn but is still running.</summary>
    private bool StrikeOrTurn(int slot, ActionDisplay enemy, bool faces)
    {
        if (faces) Strike(slot, enemy);
        else if (State == ActionState.IDLE) Body.SmoothAngleChange(enemy.Place);
        else return false;
        return true;
    }

    private void Strike(int slot, ActionDisplay enemy)
    {
        if (!_isBoss) DamageCheck.Instance.LookAt(Transform, enemy);
        Body.StopWalk(true);
        var skills = Skills!;
        if (skills.WarnSkillData.ElementAtOrDefault(slot) is { } warned) Warn(warned, () => skills.RequestUseSkill(slot));
        else if (Transform.InversePoint(enemy.Place).Z < 0) StartRoutine(TurningArroundRequestUseSkill(skills, slot));
        else skills.RequestUseSkill(slot);
    }

    /// <summary>Whoever stands behind a monster has a second's grace.</summary>
    public IEnumerator TurningArroundRequestUseSkill(SkillController skillController, int skillType)
    {
        _isTurningArround = true;
        yield return Wait.Seconds(TurningTime);
        if (_meEnemyVo.CurHp > 0) skillController.RequestUseSkill(skillType);
        _isTurningArround = false;
    }

    /// <summary>Marks the ground that the blow will cover; when the mark has run out it falls, if the monster still lives.</summary>
    private void Warn(SkillWarnData warned, Action cast)
    {
        var mine = warning = new object();
        var (facing, size) = (Transform.Rotation, Kind.model_radio * Hundredth);
        MeVo.instance.DataUpdate(MeVo.MONSTER_WARNING_SKILL_START);
        EffectMgr.Instance.CreateMainEffect(warned.effectId, Transform.Position, playedCallBack: Played, lastTime: warned.warnTime, createdCallback: mark =>
        {
            if (mark != null)
            {
                mark.Transform.Rotation = facing;
                mark.Transform.LocalScale = new(warned.scaleX * size, 1, warned.scaleZ * size);
            }
        });

        void Played()
        {
            if (warning == mine)
            {
                warning = null;
                if (!IsDestroyed && IsRunning && BaseRoleVo is { CurHp: > 0 }) cast();
            }
            MeVo.instance.DataUpdate(MeVo.MONSTER_WARNING_SKILL_END);
        }
    }
}
