/*
 * Holds plain data rows for monsters, their AI timings, their level-adapted attributes and their
 * map positions. SysMonsterVo carries the full description of a monster, while
 * SysMonsterAdaptRuleVo repeats a subset of its combat fields under the same names beside a level.
 * The same name does not mean the same type, as hp shows, so copying between the two needs care.
 */
namespace com.game.data;

public partial class SysMonsterVo
{
    public uint unikey;
    public int id, res;
    public byte model_url;
    /// <summary>
    /// is_action_replace is an int, not a bool, so values beyond 0 and 1 are possible and a test
    /// must compare it.
    /// </summary>
    public int print, weapon, is_action_replace, icon, lvl;
    public string name, desc;
    public int element, quality;
    public bool must_kill;
    public int type;
    public byte special_type;
    public bool attack_long;
    public int damage_cal, camp, sex;
    public uint[][] ai_list;
    /// <summary>
    /// C# refuses to mix a ulong with a signed int variable, so combining this with the attack
    /// fields needs a cast. Subtract only after comparing: in an unchecked context 5 - 8 becomes
    /// 18446744073709551613, not a negative number.
    /// </summary>
    public ulong hp;
    public int att_p_min, att_p_max, att_m_min, att_m_max, def_p, def_m, def_re, hit, dodge, crit, flex, hurt_re_p,
        hurt_re_m, hurt_p, hurt_m, hurt_final, def_fire_wall, def_thunder, def_ice_frost, hurt_add_p, hurt_add_m,
        hurt_re_fire_wall, hurt_re_thunder, hurt_re_ice_frost, stiff_opp, stiff_time;
    /// <summary>
    /// An array, unlike the single move_speed_add of SysMonsterAiVo, so it must be filled and long
    /// enough before an element is read.
    /// </summary>
    public int[] speed;
    public int angry_speed, angry_last;
    public bool active;
    public int searchLength, searchStop, attackAccuracy, attackMovePro, cruise_range, sight_range, track_range, ai;
    public string skill_ids;
    public int unconvent_skill;
    public string drop, goods_normal, goods_normal_unbind;
    public int sound_dead;
    public uint expire;
    public int born_effect, born_show;
    public string shake_screen;
    public int born_type;

    /// <summary>1: the last blow throws it through the air before it falls.</summary>
    public int death_type;
    public int born_show_time, hp_count, hurt_resist;
    public string idle_speak, fight_speak, death_speak;
    public int hurt_down_resist, Floating_Resist, move_ratio;
    public string buff_resist;
    public int[][] shield_def;
    public bool blood_effect;
    public string boom;
    public int model_radio;
    public uint towards, fixed_injury, recover_after_battle;
}

/// <summary>Monster AI timings and influences.</summary>
public partial class SysMonsterAiVo
{
    public uint unikey;
    public int id, walk_time, stand_time, attack_interval, fight_capacity_influence, move_speed_add,
        attack_speed_reduce;
}

/// <summary>Monster attributes adapted by level.</summary>
public partial class SysMonsterAdaptRuleVo
{
    public uint unikey;
    /// <summary>
    /// hp is an int here, so it stops at 2147483647, while SysMonsterVo.hp is a ulong and can hold
    /// far more; casting from that type down can lose the value.
    /// </summary>
    public int lvl, fight_capacity, hp, att_p_min, att_p_max, att_m_min, att_m_max, def_p, def_m, hurt_p, hurt_m,
        hurt_final, def_fire_wall, def_thunder, def_ice_frost, exp, gold;
}

/// <summary>Monster positions on maps.</summary>
public partial class SysMonsterPosVo
{
    public uint unikey, id, map;
    public uint[] pos;
    public uint mon_lvl;
}
