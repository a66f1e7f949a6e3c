namespace com.game.consts;

/// <summary>Everything that can be better or worse about an actor, by the number that server and design data know it by.</summary>
public enum PropertyConst
{
    hp = 1, mp, att_p_min, att_p_max, att_m_min, att_m_max, luck, def_p, def_m, def_re, hit, dodge, crit, flex, hurt_re_p, hurt_re_m,
    hurt_re, hurt_p, hurt_m, hurt, hurt_final, speed, att_speed, ratio_fire_wall, ratio_thunder, ratio_ice_frost, hurt_fire_wall,
    hurt_thunder, hurt_ice_frost, hp_cur, mp_cur, att_min, att_max, def, att, revenge, combo, cd_reduce_1, cd_reduce_2, cd_reduce_3,
    cd_reduce_4, def_ignore, mp_feedback, mp_burning, skill_hurt_rate, crit_hurt, def_vertigo, hurt_element, def_fire_wall, def_thunder,
    def_ice_frost, def_element, hurt_add, hurt_add_p, hurt_add_m, vertigo, silence_attr, def_silence, charm_attr, def_charm, freeze,
    def_freeze, ratio_element, hurtReFireWall, hurtReThunder, hurtReIceFrost,

    // What a hit can do to its victim
    slow = 101, weak, armorBreak, restrain, blind, chain, distube, pierce, paralyze, sleep, immobilize, disarm, suppress, curse, noHeal,
    wound, spellBreak, seal, cut, burn, poison, fatal,

    // How well that is resisted
    slow_def = 201, weak_def, armorBreak_def, restrain_def, blind_def, chain_def, distube_def, pierce_def, paralyze_def, sleep_def,
    immobilize_def, disarm_def, suppress_def, curse_def, noHeal_def, wound_def, spellBreak_def, seal_def, cut_def, burn_def, poison_def,
    defFatal,

    // States that buffs bring
    dizzy = 1000, silence, sleep_bf, petrifact, hurt_reflect, hidden, god, bondage, pasv_shield, auto_shield, charm, suck_blood,
    hurt_absorb, damage_share, immunity, modeScale, normalAttack, noUsePotion, noUseHp, noUseMp, petCanAttack, hurtMon = 1025,
}

/// <summary>Whether an actor hurts with steel or with spells.</summary>
public enum AttType { phy = 1, mag = 2 }
