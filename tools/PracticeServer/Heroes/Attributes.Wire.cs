using com.game.utils;
using static com.game.consts.PropertyConst;

namespace Lanternvale.PracticeServer;

public sealed partial class Attributes
{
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

    private uint Of(PropertyConst attribute) => (uint)Math.Min(this[attribute], uint.MaxValue);
}
