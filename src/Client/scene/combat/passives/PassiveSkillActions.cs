/*
 * Lets passive skills hand out buffs or health when the controller reports a blow, a finished
 * skill or a new step. Each class overrides hooks of PassiveSkillBaseAction, tests its conditions
 * against the skill row, and then acts through GiveBuff or DirectHit. The two buff classes obey
 * IsCD and call StartCD before they act, so one buff also holds back the owner's other buff skills
 * for the common cooldown.
 */
using static com.game.consts.SkillConst;

namespace com.world.bases;

/// <summary>Gives a buff: to the victim after a hit, or to the owner's side after a skill.</summary>
public class PassiveSkillAddBuffAction : PassiveSkillBaseAction
{
    private const int OnCrit = 2, OnFire = 3, OnThunder = 4, OnFrost = 5;

    public override void OnAttackOver(BaseDisplay attacker, BaseDisplay enemy, ulong cutHp, Damage damage, DamageParms parms)
    {
        if (IsCD || skillVO.buff_target != BUFF_TARGET_ENEMY || !CheckRate(skillVO.buff_condition) || !IsKindOfHit(parms)) return;
        StartCD();
        GiveBuff(enemy, attacker);
    }

    /// <summary>
    /// Looks only at the first argument; with null, empty or other arguments every hit qualifies.
    /// CalcDamage replaces the critical type when a hit is fatal, so such a hit does not count for
    /// OnCrit.
    /// </summary>
    private bool IsKindOfHit(DamageParms parms) => skillVO.spcArg switch
    {
        [OnCrit, ..] => parms.damageType == GameConst.DAMAGE_TYPE_CRIT,
        [OnFire, ..] => parms.elementDamageFire > 0,
        [OnThunder, ..] => parms.elementDamageThunder > 0,
        [OnFrost, ..] => parms.elementDamageFrost > 0,
        _ => true,
    };

    public override void OnSkillOver(BaseDisplay attacker)
    {
        var side = skillVO.buff_target;
        if (IsCD || side == BUFF_TARGET_ENEMY || !CheckRate(skillVO.buff_condition)) return;
        StartCD();
        var pet = attacker.Vo as TrumpVo;
        if (side is BUFF_TARGET_MASTER or BUFF_TARGET_SELF_MASTER) GiveBuff(pet?.MasterDisplay, attacker);
        if (side == BUFF_TARGET_SELF || side == BUFF_TARGET_SELF_MASTER && pet != null) GiveBuff(attacker, attacker);
    }
}

/// <summary>Keeps a buff on its owner while that one's health is low.</summary>
public class PassiveSkillHPChangAddBuff : PassiveSkillBaseAction
{
    private bool isAdd;
    private ulong curHp;

    public override void Update()
    {
        if (controller.Me?.Vo is not BaseRoleVo role || curHp == role.CurHp || IsCD || skillVO.spcArg is not [var threshold, ..]) return;
        // Stored only after the checks above, so a change of health during the cooldown is still
        // noticed when it ends.
        curHp = role.CurHp;
        var isLow = curHp * GameConst.PROB_FULL_F / role.Hp <= threshold;
        if (isLow == isAdd) return;
        StartCD();
        if (isLow) GiveBuff(controller.Me, controller.Me);
        else Clear();
        isAdd = isLow;
    }

    public override void Clear()
    {
        if (isAdd && skillVO.buff_id is [var id, ..]) BuffMode.Instance.RemoveBuff((uint)id, controller.Me, NeedSyn);
        isAdd = false;
    }
}

/// <summary>Gives a share of a blow back as health. No kind of skill makes one; scripts can.</summary>
public class PassiveSkillSuckHPAction : PassiveSkillBaseAction
{
    public override void OnAttackOver(BaseDisplay attacker, BaseDisplay enemy, ulong cutHp, Damage damage, DamageParms parms)
    {
        if (controller is not { IsDestroyed: false, Me: { Vo: PlayerVo owner } me } || skillVO.spcArg is not [var chance, var share, var most, ..]) return;
        if (!CheckRate(chance) || owner.isNouseHp()) return;
        // A cut of 5000 with a share of 300 gives 150, or 100 if that is the most. Anything under
        // 1 becomes 1. A most below 1 means no limit, which also keeps Clamp from throwing over an
        // upper bound below its lower one.
        var heal = Math.Clamp((ulong)((long)cutHp * share / GameConst.PROB_FULL_F), 1, most >= 1 ? (ulong)most : ulong.MaxValue);
        DirectHit.Heal(owner, heal);
        ShowEffect(heal);
        if (NeedSyn && attacker == AppMap.Instance.me) SkillMode.Instance.SendAbsorbHp(owner.Id, (byte)me.GetSkillSynType(), heal);
    }

    public override void ShowEffect(ulong value) => HitNumbers.ShowGain(controller.Me, value);
}
