using com.game.utils;
using static com.game.consts.PropertyConst;

namespace Lanternvale.PracticeServer;

public sealed partial class Attributes
{
    private static readonly PropertyConst[] Defensive =
    [
        def_p, def_m, dodge, flex, defFatal, hurt_re_p, hurt_re_m, def_fire_wall, def_thunder, def_ice_frost, hurtReFireWall, hurtReThunder,
        hurtReIceFrost, def_vertigo, def_silence, def_charm, def_freeze,
    ];

    /// <summary>As the protocol carries them, with health and mana full.</summary>
    public PBaseAttr ToWire() => new()
    {
        hpCur = (ulong)this[hp], hpFull = (ulong)this[hp], mpCur = Of(mp), mpFull = Of(mp), attType = (byte)VoUtils.getAttType(job), fightPoint = Power,
        attPMin = Of(att_p_min), attPMax = Of(att_p_max), attMMin = Of(att_m_min), attMMax = Of(att_m_max), luck = Of(luck),
        defP = Of(def_p), defM = Of(def_m), defRe = Of(def_re), hit = Of(hit), dodge = Of(dodge), crit = Of(crit), flex = Of(flex),
        hurtReP = Of(hurt_re_p), hurtReM = Of(hurt_re_m), hurtRe = Of(hurt_re), hurtP = Of(hurt_p), hurtM = Of(hurt_m), hurt = Of(hurt),
        hurtFinal = Of(hurt_final), speed = Of(speed), attSpeed = Of(att_speed), ratioFireWall = Of(ratio_fire_wall),
        ratioThunder = Of(ratio_thunder), ratioIceFrost = Of(ratio_ice_frost), hurtFireWall = Of(hurt_fire_wall),
        hurtThunder = Of(hurt_thunder), hurtIceFrost = Of(hurt_ice_frost), defIgnore = Of(def_ignore), revenge = Of(revenge),
        combo = Of(combo), skillHurtRate = Of(skill_hurt_rate), critHurt = Of(crit_hurt), defVertigo = Of(def_vertigo),
        defFireWall = Of(def_fire_wall), defThunder = Of(def_thunder), defIceFrost = Of(def_ice_frost), hurtAddP = Of(hurt_add_p),
        hurtAddM = Of(hurt_add_m), vertigo = Of(vertigo), defSilence = Of(def_silence), defCharm = Of(def_charm), freeze = Of(freeze),
        defFreeze = Of(def_freeze), skill1CdRe = Of(cd_reduce_1), skill2CdRe = Of(cd_reduce_2), skill3CdRe = Of(cd_reduce_3),
        skill4CdRe = Of(cd_reduce_4), mpRecover = Of(mp_feedback), mpBurn = Of(mp_burning), silence = Of(silence_attr),
        charm = Of(charm_attr), hurtReFireWall = Of(hurtReFireWall), hurtReThunder = Of(hurtReThunder), hurtReIceFrost = Of(hurtReIceFrost),
        fatal = Of(fatal), defFatal = Of(defFatal), slow = Of(slow), weak = Of(weak), armorBreak = Of(armorBreak), restrain = Of(restrain),
        blind = Of(blind), chain = Of(chain), distube = Of(distube), pierce = Of(pierce), paralyze = Of(paralyze), sleep = Of(sleep),
        immobilize = Of(immobilize), disarm = Of(disarm), suppress = Of(suppress), curse = Of(curse), noHeal = Of(noHeal),
        wound = Of(wound), spellBreak = Of(spellBreak), seal = Of(seal), cut = Of(cut), burn = Of(burn), poison = Of(poison),
        defSlow = Of(slow_def), defWeak = Of(weak_def), defArmorBreak = Of(armorBreak_def), defRestrain = Of(restrain_def),
        defBlind = Of(blind_def), defChain = Of(chain_def), defDistube = Of(distube_def), defPierce = Of(pierce_def),
        defParalyze = Of(paralyze_def), defSleep = Of(sleep_def), defImmobilize = Of(immobilize_def), defDisarm = Of(disarm_def),
        defSuppress = Of(suppress_def), defCurse = Of(curse_def), defNoHeal = Of(noHeal_def), defWound = Of(wound_def),
        defSpellBreak = Of(spellBreak_def), defSeal = Of(seal_def), defCut = Of(cut_def), defBurn = Of(burn_def),
        defPoison = Of(poison_def),
    };

    /// <summary>What of them another player's client needs for its blows at the hero.</summary>
    public static POtherDefAttr Defences(PBaseAttr all) => new()
    {
        attType = all.attType, hp = all.hpCur, hpFull = all.hpFull, mp = all.mpCur, mpFull = all.mpFull, fightPoint = all.fightPoint,
        speed = all.speed, defP = all.defP, defM = all.defM, dodge = all.dodge, flex = all.flex, fatal = all.fatal, defFatal = all.defFatal,
        hurtReP = all.hurtReP, hurtReM = all.hurtReM, hurtRe = all.hurtRe, hurtReFireWall = all.hurtReFireWall,
        hurtReThunder = all.hurtReThunder, hurtReIceFrost = all.hurtReIceFrost, defFireWall = all.defFireWall, defThunder = all.defThunder,
        defIceFrost = all.defIceFrost, defVertigo = all.defVertigo, defSilence = all.defSilence, defCharm = all.defCharm,
        defFreeze = all.defFreeze, defSlow = all.defSlow, defWeak = all.defWeak, defArmorBreak = all.defArmorBreak,
        defRestrain = all.defRestrain, defBlind = all.defBlind, defChain = all.defChain, defDistube = all.defDistube,
        defPierce = all.defPierce, defParalyze = all.defParalyze, defSleep = all.defSleep, defImmobilize = all.defImmobilize,
        defDisarm = all.defDisarm, defSuppress = all.defSuppress, defCurse = all.defCurse, defNoHeal = all.defNoHeal,
        defWound = all.defWound, defSpellBreak = all.defSpellBreak, defSeal = all.defSeal, defCut = all.defCut, defBurn = all.defBurn,
        defPoison = all.defPoison,
    };

    /// <summary>The same one by one, for those who have seen the hero since before a change.</summary>
    public List<PAttrPiece> Defences() => [.. Defensive.Select(attribute => new PAttrPiece { type = (byte)attribute, val = (ulong)this[attribute] })];

    private uint Of(PropertyConst attribute) => (uint)Math.Min(this[attribute], uint.MaxValue);
}
