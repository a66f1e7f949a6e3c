using static com.game.consts.PropertyConst;

namespace com.game.vo;

// Taking attributes over: from the server's records, from design data, from another actor.
public partial class BaseRoleVo
{
    /// <summary>Takes the full set. Current health and mana are taken on demand only: the scene may know better ones.</summary>
    public void setAttrByPBase(PBaseAttr attr, bool setCurHpMp)
    {
        Fill(attr.hpFull, attr.mpFull, setCurHpMp, attr.hpCur, attr.mpCur);
        (AttPMin, AttPMax, AttMMin, AttMMax) = (attr.attPMin, attr.attPMax, attr.attMMin, attr.attMMax);
        (AttType, FightPoint, Luck) = ((AttType)attr.attType, attr.fightPoint, attr.luck);
        (DefP, DefM, DefRe, DefIgnore) = (attr.defP, attr.defM, attr.defRe, attr.defIgnore);
        (Hit, Dodge, Crit, Flex, CritHurt) = (attr.hit, attr.dodge, attr.crit, attr.flex, attr.critHurt);
        (Fatal, DefFatal) = (attr.fatal, attr.defFatal);
        (HurtReP, HurtReM, HurtRe) = (attr.hurtReP, attr.hurtReM, attr.hurtRe);
        (HurtP, HurtM, Hurt, HurtFinal, SkillHurtRate) = (attr.hurtP, attr.hurtM, attr.hurt, attr.hurtFinal, attr.skillHurtRate);
        (HurtAddPerP, HurtAddPerM) = (attr.hurtAddP, attr.hurtAddM);
        (Skill1CdRe, Skill2CdRe, Skill3CdRe, Skill4CdRe) = (attr.skill1CdRe, attr.skill2CdRe, attr.skill3CdRe, attr.skill4CdRe);
        (MpRecover, MpBurn, Revenge, Combo) = (attr.mpRecover, attr.mpBurn, attr.revenge, attr.combo);
        (Speed, AttSpeed) = (attr.speed, attr.attSpeed);
        (RatioFireWall, RatioThunder, RatioIceFrost) = (attr.ratioFireWall, attr.ratioThunder, attr.ratioIceFrost);
        (HurtFireWall, HurtThunder, HurtIceFrost) = (attr.hurtFireWall, attr.hurtThunder, attr.hurtIceFrost);
        (HurtReFireWall, HurtReThunder, HurtReIceFrost) = (attr.hurtReFireWall, attr.hurtReThunder, attr.hurtReIceFrost);
        (DefFireWall, DefThunder, DefIceFrost) = (attr.defFireWall, attr.defThunder, attr.defIceFrost);
        (Vertigo, Silence, Charm, Freeze) = (attr.vertigo, attr.silence, attr.charm, attr.freeze);
        (DefVertigo, DefSilence, DefCharm, DefFreeze) = (attr.defVertigo, attr.defSilence, attr.defCharm, attr.defFreeze);
        SetFrom(slow,
        [
            attr.slow, attr.weak, attr.armorBreak, attr.restrain, attr.blind, attr.chain, attr.distube, attr.pierce, attr.paralyze,
            attr.sleep, attr.immobilize, attr.disarm, attr.suppress, attr.curse, attr.noHeal, attr.wound, attr.spellBreak, attr.seal,
            attr.cut, attr.burn, attr.poison,
        ]);
        SetFrom(slow_def,
        [
            attr.defSlow, attr.defWeak, attr.defArmorBreak, attr.defRestrain, attr.defBlind, attr.defChain, attr.defDistube, attr.defPierce,
            attr.defParalyze, attr.defSleep, attr.defImmobilize, attr.defDisarm, attr.defSuppress, attr.defCurse, attr.defNoHeal,
            attr.defWound, attr.defSpellBreak, attr.defSeal, attr.defCut, attr.defBurn, attr.defPoison,
        ]);
    }

    /// <summary>Takes what the map tells of other players: how they defend themselves.</summary>
    public void setAttrByPOtherDefAttr(POtherDefAttr attr, bool setCurHpMp)
    {
        Fill(attr.hpFull, attr.mpFull, setCurHpMp, attr.hp, attr.mp);
        (AttType, FightPoint, Speed) = ((AttType)attr.attType, attr.fightPoint, attr.speed);
        (DefP, DefM, Dodge, Flex) = (attr.defP, attr.defM, attr.dodge, attr.flex);
        (Fatal, DefFatal) = (attr.fatal, attr.defFatal);
        (HurtReP, HurtReM, HurtRe) = (attr.hurtReP, attr.hurtReM, attr.hurtRe);
        (HurtReFireWall, HurtReThunder, HurtReIceFrost) = (attr.hurtReFireWall, attr.hurtReThunder, attr.hurtReIceFrost);
        (DefFireWall, DefThunder, DefIceFrost) = (attr.defFireWall, attr.defThunder, attr.defIceFrost);
        (DefVertigo, DefSilence, DefCharm, DefFreeze) = (attr.defVertigo, attr.defSilence, attr.defCharm, attr.defFreeze);
        SetFrom(slow_def,
        [
            attr.defSlow, attr.defWeak, attr.defArmorBreak, attr.defRestrain, attr.defBlind, attr.defChain, attr.defDistube, attr.defPierce,
            attr.defParalyze, attr.defSleep, attr.defImmobilize, attr.defDisarm, attr.defSuppress, attr.defCurse, attr.defNoHeal,
            attr.defWound, attr.defSpellBreak, attr.defSeal, attr.defCut, attr.defBurn, attr.defPoison,
        ]);
    }

    public void setAttrByDict(Dictionary<PropertyConst, int> dic)
    {
        foreach (var (id, value) in dic) SetAttrById(id, (ulong)Math.Max(value, 0));
    }

    /// <summary>Takes over what the other one has; what only this one has stays.</summary>
    public void setAttr(BaseRoleVo attr, bool setCurHpMp)
    {
        foreach (var (id, value) in attr.AllAtts)
            if (setCurHpMp || !IsCurrent(id)) SetAttrById(id, value);
        FightPoint = attr.FightPoint;
    }

    public void setAttrByAdd(BaseRoleVo attr)
    {
        foreach (var (id, value) in attr.AllAtts)
            if (!IsCurrent(id)) SetAttrById(id, GetAttrValueById(id) + value);
        FightPoint += attr.FightPoint;
    }

    public void setAttrWithDiv(float ratio, bool notHp) => setAttrWithDiv(this, ratio, notHp);

    /// <summary>Takes the other one's attributes, so many times weaker; health can be left out.</summary>
    public void setAttrWithDiv(BaseRoleVo attr, float ratio, bool notHp)
    {
        foreach (var (id, value) in attr.AllAtts)
        {
            var isHealth = id is hp or hp_cur;
            if (!isHealth) SetAttrById(id, (uint)(value / ratio));
            else if (!notHp) SetAttrById(id, (ulong)(value / ratio));
        }
    }

    public void resetHpMp()
    {
        CurHp = Hp;
        CurMp = Mp;
    }

    private static bool IsCurrent(PropertyConst id) => id is hp_cur or mp_cur;

    private void Fill(ulong hpFull, uint mpFull, bool setCurrent, ulong hpNow, uint mpNow)
    {
        (Hp, Mp) = (hpFull, mpFull);
        if (setCurrent) (CurHp, CurMp) = (hpNow, mpNow);
    }

    private void SetFrom(PropertyConst first, ReadOnlySpan<uint> values)
    {
        for (var i = 0; i < values.Length; i++) Set(first + i, values[i]);
    }
}
