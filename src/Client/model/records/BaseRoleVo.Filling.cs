using static com.game.consts.PropertyConst;

namespace com.game.vo;

// Taking attributes over: from the server's records, from design data, from another actor.
public partial class BaseRoleVo
{
    /// <summary>Takes the full set. Current health and mana are taken on demand only: the scene may know better ones.</summary>
    public void setAttrByPBase(PBaseAttr attr, bool setCurHpMp)
    {
        Fill(attr.hpFull, attr.mpFull, setCurHpMp, attr.hpCur, attr.mpCur);
        AttPMin = attr.attPMin;
        AttPMax = attr.attPMax;
        AttMMin = attr.attMMin;
        AttMMax = attr.attMMax;
        AttType = (AttType)attr.attType;
        FightPoint = attr.fightPoint;
        Luck = attr.luck;
        DefP = attr.defP;
        DefM = attr.defM;
        DefRe = attr.defRe;
        DefIgnore = attr.defIgnore;
        Hit = attr.hit;
        Dodge = attr.dodge;
        Crit = attr.crit;
        Flex = attr.flex;
        CritHurt = attr.critHurt;
        Fatal = attr.fatal;
        DefFatal = attr.defFatal;
        HurtReP = attr.hurtReP;
        HurtReM = attr.hurtReM;
        HurtRe = attr.hurtRe;
        HurtP = attr.hurtP;
        HurtM = attr.hurtM;
        Hurt = attr.hurt;
        HurtFinal = attr.hurtFinal;
        SkillHurtRate = attr.skillHurtRate;
        HurtAddPerP = attr.hurtAddP;
        HurtAddPerM = attr.hurtAddM;
        Skill1CdRe = attr.skill1CdRe;
        Skill2CdRe = attr.skill2CdRe;
        Skill3CdRe = attr.skill3CdRe;
        Skill4CdRe = attr.skill4CdRe;
        MpRecover = attr.mpRecover;
        MpBurn = attr.mpBurn;
        Revenge = attr.revenge;
        Combo = attr.combo;
        Speed = attr.speed;
        AttSpeed = attr.attSpeed;
        RatioFireWall = attr.ratioFireWall;
        RatioThunder = attr.ratioThunder;
        RatioIceFrost = attr.ratioIceFrost;
        HurtFireWall = attr.hurtFireWall;
        HurtThunder = attr.hurtThunder;
        HurtIceFrost = attr.hurtIceFrost;
        HurtReFireWall = attr.hurtReFireWall;
        HurtReThunder = attr.hurtReThunder;
        HurtReIceFrost = attr.hurtReIceFrost;
        DefFireWall = attr.defFireWall;
        DefThunder = attr.defThunder;
        DefIceFrost = attr.defIceFrost;
        Vertigo = attr.vertigo;
        Silence = attr.silence;
        Charm = attr.charm;
        Freeze = attr.freeze;
        DefVertigo = attr.defVertigo;
        DefSilence = attr.defSilence;
        DefCharm = attr.defCharm;
        DefFreeze = attr.defFreeze;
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
        AttType = (AttType)attr.attType;
        FightPoint = attr.fightPoint;
        Speed = attr.speed;
        DefP = attr.defP;
        DefM = attr.defM;
        Dodge = attr.dodge;
        Flex = attr.flex;
        Fatal = attr.fatal;
        DefFatal = attr.defFatal;
        HurtReP = attr.hurtReP;
        HurtReM = attr.hurtReM;
        HurtRe = attr.hurtRe;
        HurtReFireWall = attr.hurtReFireWall;
        HurtReThunder = attr.hurtReThunder;
        HurtReIceFrost = attr.hurtReIceFrost;
        DefFireWall = attr.defFireWall;
        DefThunder = attr.defThunder;
        DefIceFrost = attr.defIceFrost;
        DefVertigo = attr.defVertigo;
        DefSilence = attr.defSilence;
        DefCharm = attr.defCharm;
        DefFreeze = attr.defFreeze;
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
        Hp = hpFull;
        Mp = mpFull;
        if (setCurrent)
        {
            CurHp = hpNow;
            CurMp = mpNow;
        }
    }

    private void SetFrom(PropertyConst first, ReadOnlySpan<uint> values)
    {
        for (var i = 0; i < values.Length; i++) Set(first + i, values[i]);
    }
}
