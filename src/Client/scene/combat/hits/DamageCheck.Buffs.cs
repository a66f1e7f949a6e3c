using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// What shields and buffs do to a hit, and the buffs that a hit gives.
public sealed partial class DamageCheck
{
    private static float Now => (float)Clock.RealTime;

    /// <summary>Whether a crystal shield takes a hit on its caster, or on the caster's pet.</summary>
    public bool CheckShieldAbsorb(ulong hurt, BaseRoleVo enemyVo, Vector3 pos) =>
        enemyVo.Type is DisplayType.ROLE or DisplayType.PET && CrystalShieldMgr.Instance.CheckAbsorb(ReportedId(enemyVo), pos, hurt);

    /// <summary>Whether a monster's shield blunts a hit, which costs it a point.</summary>
    public bool CheckShield(MonsterVo? monsterVo)
    {
        if (monsterVo is not { CurSheldDef: >= 1, MaxShielDef: >= 1 }) return false;
        monsterVo.CurSheldDef--;
        return true;
    }

    /// <summary>What is left of a hit behind its victim's absorbing buff.</summary>
    public ulong CheckBuffAbsorb(ulong hurt, BaseRoleVo enemyVo, ActionDisplay enemyDisplay)
    {
        var holds = enemyVo.BuffAbsorbEndTime >= Now && enemyVo.BuffAbsorbValue > 0;
        var absorbed = holds ? Math.Min(hurt, (ulong)enemyVo.BuffAbsorbValue) : 0;
        enemyVo.BuffAbsorbValue -= (int)absorbed;
        if (!holds || enemyVo.BuffAbsorbValue < 1) Drop(enemyVo, ref enemyVo.buffAbsortId);
        if (absorbed > 0) HitNumbers.Show(enemyDisplay, HeadInfoItemType.Shield, $"-{absorbed}", -1);
        return hurt - absorbed;
    }

    /// <summary>What a hit comes to by the attacker's buff against monsters.</summary>
    public ulong CheckBuffHurtMon(ulong hurt, ActionDisplay attDisplay, ActionDisplay enemyDisplay)
    {
        if (enemyDisplay.Type != DisplayType.MONSTER || attDisplay.Vo is not BaseRoleVo attacker) return hurt;
        if (attacker.buffHurtMonEndTime >= Now) return (ulong)((attacker.buffHurtMon + 1) * hurt);
        Drop(attacker, ref attacker.buffHurtMonId);
        return hurt;
    }

    private static void Drop(BaseRoleVo bearer, ref uint buffId)
    {
        if (buffId != 0) bearer.removeBuff(buffId);
        buffId = 0;
    }

    /// <summary>Throws a part of a hit on <paramref name="roleVo"/> back at the attacker. Answers how much.</summary>
    public ulong CheckBuffReflect(ulong hurt, BaseRoleVo roleVo, BaseRoleVo enemyVo, ActionDisplay enemyDisplay)
    {
        if (roleVo.BuffReflectEndTime < Now) return 0;
        var back = roleVo.BuffReflectHurtPercent ? DirectHit.ShareOf(hurt, roleVo.BuffReflectHurtValue) : (ulong)roleVo.BuffReflectHurtValue;
        if (back > 0) DirectHit.Hurt(enemyDisplay, back);
        return back;
    }

    /// <summary>A buff of <paramref name="roleVo"/> may pass another one to whoever strikes it.</summary>
    public void CheckBuffSpread(BaseRoleVo roleVo, ActionDisplay enemyDisplay, ActionDisplay attDisplay, bool needSyn)
    {
        if (roleVo.BuffSpreadEndTime >= Now && MathUtils.Random(1, GameConst.PROB_FULL_I) <= roleVo.BuffSpreadPercent)
            BuffMode.Instance.AddBuff(roleVo.BuffSpreadId, roleVo.BuffSpreadLvl, enemyDisplay, needSyn, attDisplay);
    }

    /// <summary>Some attributes are a chance to give a buff, less what the victim has against it. A pet has only that of its talent.</summary>
    public void DoAttrBuff(BaseRoleVo att, BaseRoleVo def, bool needSyn, ActionDisplay enamyDisplay, uint skillId, ActionDisplay attDisplay)
    {
        var talent = att is TrumpVo { pTrump: { } trump } ? BaseDataMgr.instance.GetSysSkillBaseVo(trump.talentSkill) : null;
        foreach (var row in sysBuffAttrVos)
        {
            var power = att.Type != DisplayType.PET ? (long)att.GetAttrValueById((int)row.buff_attr_id)
                : talent?.key == row.buff_attr_id ? talent.data_fixed : 0;
            var chance = power - (long)def.GetAttrValueById((int)row.resist_attr_id);
            if (chance > 0 && MathUtils.Random() < chance && row.buff is [var id, var level, ..])
                BuffMode.Instance.AddBuff(id, level, enamyDisplay, needSyn, attDisplay, skillId);
        }
    }

    private List<SysBuffAttrVo> sysBuffAttrVos => field ??= [.. BaseDataMgr.instance.GetDataListByType<SysBuffAttrVo>()];

    /// <summary>Those of a skill's buffs that chance lets through; nothing when there is none.</summary>
    public List<SysBuffVo>? CheckSKillBuff(SysSkillBaseVo skillvo, ActionDisplay enamyDisplay)
    {
        var resist = (enamyDisplay as PetDisplay)?.talentSkillController?.CheckDebuffResistant() ?? 0;
        List<SysBuffVo>? given = null;
        var pairs = SkillViewLogic.GetSkillBuffers(skillvo.id);
        for (var i = 0; i + 1 < pairs?.Count; i += 2)
        {
            var draw = MathUtils.Random();
            if (BaseDataMgr.instance.GetSysBuffVo((uint)pairs[i], (uint)pairs[i + 1]) is not { } buff) continue;
            var chance = buff.is_debuff ? (GameConst.PROB_FULL_I - resist) * skillvo.buff_condition / GameConst.PROB_FULL_I : skillvo.buff_condition;
            if (draw <= chance) (given ??= []).Add(buff);
        }
        return given;
    }

    /// <summary>Gives a skill's buffs, if they are meant for the side that <paramref name="buffTarget"/> names.</summary>
    public void DoSkillBuff(SysSkillBaseVo? skill, ActionDisplay? enamyDisplay, bool needSyn, int buffTarget, ActionDisplay? attDisplay)
    {
        if (skill?.buff_target != buffTarget || enamyDisplay == null || CheckSKillBuff(skill, enamyDisplay) is not { } buffs) return;
        foreach (var buff in buffs) BuffMode.Instance.AddBuff(buff, enamyDisplay, needSyn, attDisplay, (uint)skill.id);
    }
}
