using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// The moment of the clip at which a skill is let go: the caster pays, turns to its target, tells the server and dashes.
public partial class SkillController
{
    /// <summary>How a skill turns its caster: unless somebody stands in front, always, or to the weakest.</summary>
    private const int TurnsIfNeeded = 1, TurnsAlways = 2, TurnsToWeakest = 3;

    private const int Crowd = 7, CrowdSpeech = 2;
    private const float LastingBulletRange = 6, StopsShort = 0.1f, ZoomStep = 0.7f;

    /// <summary>What the present cast hits with; each bullet has a record of its own.</summary>
    public Damage curDamage { get; } = new();

    /// <summary>Where the actor last headed. A roll goes that way, and so does a skill that finds nobody.</summary>
    public float moveAngle { get; set; }

    /// <summary>Where the server says that the actor aims.</summary>
    public Vector3 syncTargetPoint { get; set; }

    /// <summary>Whom the next release is for, and whom the last one was.</summary>
    public ActionDisplay? LockEnemy { get; set; }
    public ActionDisplay? enemy { get; private set; }

    public bool canMove { get; private set; }

    /// <summary>The actor may walk during the present skill.</summary>
    public bool SkillCanMove => canMove && ActionState.IsAttack(State);

    /// <summary>Called from the clip.</summary>
    public void ShowEffect()
    {
        if (started is not var (skill, action)) return;
        curDamage.skillVo = skill;
        curDamage.actionVo = action;
        started = null;
        if (skill.need_keep) Record?.NeedKeep = true;
        if (startedSlot != Replayed) CdAndPlaySound(startedSlot);
        if (IsTalent(skill)) LastPetTalentSkillTime = 0;
        ShowSkillEffect(action, skill);
    }

    /// <summary>Another round of a skill that repeats itself, at the same target while that lives.</summary>
    public void ResetData()
    {
        if (curDamage is { skillVo: { } skill, actionVo: { } action }) started = (skill, action);
        LockEnemy = enemy.IsAlive ? enemy : null;
    }

    /// <summary>What a release costs, and how it sounds.</summary>
    public void CdAndPlaySound(int slot)
    {
        if (curDamage is not { skillVo: { } skill, actionVo: { } action }) return;
        curDamage.checkedTime = 0;
        Cool(slot, skill, action);
        if (skill.need_type == CostsMana && Payer is { } payer) payer.CurMp -= Math.Min((uint)skill.need_value, payer.CurMp);
        if (IsHero || Record?.Type != DisplayType.ROLE) PlaySkillSound(skill, false);
        if (!IsHero) return;
        MeVo.instance.DataUpdate(MeVo.DataHpMpUpdate);
        if (slot is >= Skill1 and <= Skill4 && AppMap.Instance.MonsterNumber > Crowd && SpeechMgr.Instance.IsMagicSpeech)
            SpeechMgr.Instance.PlaySpeech(CrowdSpeech);
        PlayAssassinSkillSpeech(slot);
    }

    public void ShowSkillEffect(SysSkillActionVo action, SysSkillBaseVo skill)
    {
        if (Caster is not { } caster) return;
        curDamage.skillVo = skill;
        curDamage.actionVo = action;
        curDamage.ownerPoint = Transform.Position;
        curDamage.LockEnemy = null;
        curDamage.DamageCoefficient = 1;
        curDamage.checkedTime = 0;
        canMove = skill.can_move;
        enemy = null;
        if (IsRoll(skill.unikey))
        {
            caster.ChangeAngle(moveAngle);
            (MeController!.AiController as MeAiController)?.DoRollRecord();
        }
        if (!Aim(caster, action, skill)) return;
        Report(skill);
        DancerSkillSender(action, skill);
        var dashEnds = Dash(action, skill);
        if (skill.scale > 0 && IsHero) CameraEffectManager.ScaleInOutCamera(dashEnds, ZoomStep, skill.scale / Thousand);
        if (action.use_eff is [not 0 and var cast, ..]) CreateSkillEffect(cast, action.use_eff_need_follow, action.use_eff_can_switch);
        if (action.environ_eff > 0) CreateSkillEffect((uint)action.environ_eff, false, true);
        if (action.IsBullet) Shoot(action, skill);
    }

    /// <summary>Finds the target and turns to it. Monsters have done so before, and the server turns other players. False for a faulty row.</summary>
    private bool Aim(ActionDisplay caster, SysSkillActionVo action, SysSkillBaseVo skill)
    {
        if (caster.Type == DisplayType.MONSTER || skill.change_towards < TurnsIfNeeded || MapParser.Instance.NeedSyn && !IsHero && Pet == null)
        {
            if (IsHerosDancer && AppMap.Instance.me is { } master) Transform.Face(master.Place);
            return true;
        }
        caster.ChangeAngle(moveAngle);
        if (SearchRange(action, skill) is not { } range) return false;

        if (Record!.IsCharm()) enemy = MeController!.AiController?.GetCharmTarget();
        else if (LockEnemy?.Controller != null)
        {
            enemy = LockEnemy;
            LockEnemy = null;
        }
        else if (skill.change_towards == TurnsToWeakest) enemy = LockOnWeakest(range);
        else
        {
            enemy = LookAtEnemy(range, skill.change_towards == TurnsAlways, skill);
            return true;
        }
        if (enemy != null) Transform.Face(enemy.Place);
        return true;
    }

    private static float? SearchRange(SysSkillActionVo action, SysSkillBaseVo skill)
    {
        var dash = action.movement is [_, var far, _, _, 1, ..] ? far / Thousand : 0;
        if (action.IsBullet) return dash + (action.bullet_last < 1 ? action.BulletTravelDistance / Thousand : LastingBulletRange);
        if (skill.special_data is [_, var tiles, ..]) return dash + tiles / TileConstant.TILE_SIZE3D;
        Log.Error($"技能：{skill.id} 的special_data长度为{skill.special_data.Length}");
        return null;
    }

    /// <summary>The weaker it is, the harder the blow.</summary>
    private ActionDisplay? LockOnWeakest(float range)
    {
        var weakest = curDamage.LockEnemy = SearchHpMinEnemy(range);
        if (weakest != null) curDamage.DamageCoefficient = 2 - HealthOf(weakest);
        return weakest;
    }

    private void Report(SysSkillBaseVo skill)
    {
        if (!MapParser.Instance.NeedSyn || !(IsHero || IsHerosCopy || IsHerosPet && skill.active)) return;
        SkillMode.Instance.SendHeroUseSkill(Pet?.Id ?? MeVo.instance.Id, (byte)Caster!.GetSkillSynType(), skill.unikey, Transform, enemy?.GoBase.Transform);
    }

    /// <summary>Answers the seconds until the caster has arrived.</summary>
    private float Dash(SysSkillActionVo action, SysSkillBaseVo skill)
    {
        if (action.movement is not [var time, var far, var delay, _, var stopsAtTarget, ..] || skill.can_follow && IsCloseToTarget(skill)) return 0;
        var distance = far / Thousand;
        if (stopsAtTarget == 1) distance = enemy == null ? 0 : Math.Min(distance, Vector3.Distance(Transform.Position, enemy.Place) - StopsShort);
        if (distance != 0) MeController!.MoveController?.Movement(delay / Thousand, time / Thousand, distance);
        return (delay + time) / Thousand;
    }

    private bool IsCloseToTarget(SysSkillBaseVo skill) =>
        enemy != null && skill.special_data is [_, var tiles, ..] && MathF.Sqrt(SquaredToBox(enemy)) < (tiles - 1) / TileConstant.TILE_SIZE3D;

    private bool IsHerosDancer => Record is DancerVo { Type: DisplayType.DANCER } dancer && dancer.MasterVo == MeVo.instance;

    /// <summary>The skills of the hero's dancer are buffs for the hero.</summary>
    public void DancerSkillSender(SysSkillActionVo action, SysSkillBaseVo skill)
    {
        if (!IsHerosDancer || AppMap.Instance.me is not { } hero) return;
        foreach (var buff in skill.buff_id.Chunk(2))
            if (buff is [var id, var level]) BuffMode.Instance.AddBuff((uint)id, (uint)level, hero, MapParser.Instance.NeedSyn, Caster, (uint)skill.id);
    }
}
