using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The moments at which a cast hits, and the copies that some skills leave.
public partial class SkillController
{
    private const float ShakeTime = 0.5f;
    private const int MostCopies = 2;

    /// <summary>A bullet asks every frame, and no check runs within another.</summary>
    [OfPlayer] private static readonly List<ActionDisplay> Candidates = [];

    private static uint minFollowId = 1;

    /// <summary>An id that no copy of a player has had yet.</summary>
    public static uint MinFollowId => minFollowId++;

    /// <summary>This client checks the actor's hits. Where the server follows every step, each player's own client does.</summary>
    public bool CanExeCheckDamage => !MapParser.Instance.NeedSyn || Record?.Type switch
    {
        DisplayType.ROLE => IsHero,
        DisplayType.PET => IsHerosPet,
        DisplayType.FOLLOW => IsHerosCopy,
        _ => true,
    };

    /// <summary>Called from the clip. A numbered blow counts only for the skill that names it; bullets check for themselves.</summary>
    public bool CheckDamage(int n) =>
        curDamage is { skillVo: { } skill, actionVo.IsBullet: false } && (n <= 0 || n == skill.damage_times)
        && (!IsTalent(skill) || skill.spcID == SkillConst.TRUMP_SPECEFF_ADD_BUFF) && CheckDamage(Transform, 0);

    public bool CheckDamage(Transform origin, int index)
    {
        curDamage.transform = origin;
        return CheckDamage(curDamage, index, isBullet: false, noBeAttackSound: false);
    }

    /// <summary>True when somebody was hit.</summary>
    public bool CheckDamage(Damage damage, int index, bool isBullet, bool noBeAttackSound)
    {
        var map = MapParser.Instance;
        if (IsDestroyed || !Enabled || map.MapId == MapTypeConst.WORLD_BOSS && BossMode.Instance.IsOver) return false;
        if (Caster is not { } caster || !caster.IsUsing && !isBullet || damage.skillVo is not { } skill) return false;
        damage.checkedTime++;
        var candidates = Gather(Candidates, skill, false);
        if (IsBuffSkill(skill)) return DamageCheck.Instance.CheckBuffSkill(caster, damage, Transform, candidates, index, map.NeedSyn);

        var hits = Strike(caster, damage, candidates, index, isBullet);
        if (hits && !noBeAttackSound && (IsHero || caster.Type == DisplayType.MONSTER && !map.NeedSyn)) PlayBeAttackedSound(skill.unikey);
        if (hits && !map.NeedSyn && !IsHero && Record is { Type: DisplayType.ROLE } rival && rival.CurMp < rival.Mp && !rival.isNouseMp()) rival.CurMp++;
        if (IsHero) StrikeThings(damage);
        if (MathUtils.Random(1, GameConst.PROB_FULL_I) < skill.shake && IsHero) CameraEffectManager.ShakeCamera(0, ShakeTime);
        return hits;
    }

    private bool Strike(ActionDisplay caster, Damage damage, List<ActionDisplay> candidates, int index, bool isBullet)
    {
        var (check, needSyn) = (DamageCheck.Instance, MapParser.Instance.NeedSyn);
        switch (caster.Vo)
        {
            case MeVo: return check.CheckMeInjured2D(caster, damage, Transform, candidates, index, needSyn);
            case PlayerVo { Type: DisplayType.ROLE or DisplayType.FOLLOW } player:
                return check.CheckPlayerInjured2D(caster, damage, Transform, player, candidates, index, needSyn);
            case MonsterVo { Type: DisplayType.MONSTER } monster:
                return check.CheckMonsterInjured2D(caster, damage, Transform, monster, candidates, isBullet, needSyn);
            case { Type: DisplayType.PET }: return check.CheckPetInjured2D(caster, damage, Transform, candidates, index, needSyn);
            case { Type: DisplayType.Trap } when caster.BoxCollider is { } box:
                check.CheckTrapInjured2D(damage.skillVo!, (damage.transform ?? Transform).Position, caster.CurFaceDire, box, false);
                return false;
            default: return false;
        }
    }

    /// <summary>Chests, barrels and barriers take so many of the hero's blows.</summary>
    private void StrikeThings(Damage damage)
    {
        foreach (var trap in Scene.trapList)
            if (trap is { Controller: not null, trapController: { IsBreakable: true } thing }
                && DamageCheck.Instance.IsSkillCovered(damage, Transform, trap) && thing.ReduceAttackCount())
                trap.StartShowModelBeAttackedEffect();
    }

    /// <summary>Leaves a copy of the caster at a place. It deals the skill's share of the caster's damage.</summary>
    public void SplitFollow(SysSkillBaseVo skill, Vector3 point)
    {
        if (Record is not { } caster) return;
        // Where the server leads the monsters nothing ever kills a copy, so they would pile up without end.
        if (MapParser.Instance.NeedSyn && PlayerMgr.Instance.getFollowFromByMaster(caster.Id).FindAll(static other => other.FightSpirit == null)
            is { Count: >= MostCopies } copies) PlayerMgr.Instance.removeFollow(copies[0].Id, caster.Id);
        var copy = PlayerVo.CopyOf(caster, point);
        copy.damage_per = skill.data_per / GameConst.PROB_FULL_F;
        PlayerMgr.Instance.addFollow(copy);
    }
}

/// <summary>Scripts may give these a meaning; no actor has them.</summary>
public partial class DamageController : Component;

public partial class HurtControllerBase : Component;
