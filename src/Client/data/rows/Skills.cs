/*
 * Holds plain data rows for skills, skill actions, refining, buffs and job damage ratios.
 * SysSkillBaseVo and SysSkillActionVo are separate classes with no object reference between them,
 * so any link must be made through numbers. Several names recur across the classes with another
 * type, among them shake, warn_eff and skill_group, so moving a value from one class to another
 * may need a conversion.
 */
namespace com.game.data;

/// <summary>Skills.</summary>
public partial class SysSkillBaseVo
{
    public uint unikey;
    public int id;
    public string name, desc;
    public int icon, position;
    public uint skill_group;
    public int change_towards;
    public bool can_follow, can_move;
    public uint continue_use_times;
    public int color, lvl, job;
    public bool active;
    public int reset_skillid, pre, next, evolve;
    public string evo_relation;
    public int point, beiley, skill_lvl, type, subtype;
    /// <summary>
    /// Elements range from 0 to 65535, so a negative number cannot be stored without being wrapped
    /// by a cast.
    /// </summary>
    public ushort[] special_data;
    /// <summary>
    /// Ints throughout, so a ratio computed from harm_ratio loses its fraction unless one operand
    /// is made floating point first: 150 / 100 gives 1.
    /// </summary>
    public int damage_times, target_type, harm_ratio, target_dir, cover_width, cover_height, Floating_Value,
        stiff_pro, destroy_shield, back_dis, mon_spacing, target_num, need_type, need_value, att_type, key, value;
    public uint[][] vs_special;
    public int data_per, blood_per, data_fixed;
    public uint[] extra_fight_point;
    public int cd_public, cd, pet_reduce_cd;
    public bool need_slow_speed;
    public int warn_time;
    public bool can_break;
    /// <summary>
    /// warn_eff is one number here but an array in SysSkillActionVo.
    /// </summary>
    public int warn_prolong_time, warn_eff, release_delay, spcID;
    public int[] spcArg;
    public int buff_condition, buff_target;
    /// <summary>
    /// An array of numbers, not of SysBuffVo objects; each element still has to be looked up, and
    /// the array itself may be null.
    /// </summary>
    public int[] buff_id;
    public uint[][] sound_id;
    public uint[] sound_hit;
    public int hit_type;
    public uint shake;
    public bool need_keep;
    public int scale, shield_ratio;
    public bool is_normal_attack;
    public int[] goods_need;
}

public partial class SysSkillActionVo
{
    public uint unikey;
    public int id;
    public bool penetrate, immune_control;
    public string name;
    public int action_id;
    public int[] movement;
    public uint[] use_eff;
    public bool use_eff_can_switch, use_eff_need_follow;
    public int environ_eff;
    public int[] warn_eff;
    /// <summary>
    /// Both names on this line are int[][]; the brackets belong to the type, not to the first name.
    /// </summary>
    public int[][] process_eff, call_monster;
    public uint[] tar_eff;
    public int buff_eff, bullet_x, bullet_y, impact_style;
    public bool is_att;
    /// <summary>
    /// Text here, whereas SysSkillBaseVo.shake is a uint.
    /// </summary>
    public string shake;
    public int bullet_speed;
    public bool IsBullet;
    public int BulletType, check_delay, check_time, CheckInterval, bullet_centre, BulletWidth, BulletHeight,
        bullet_last, BulletTravelDistance;
}

/// <summary>Skill refining.</summary>
public partial class SysSkillRefineVo
{
    public uint unikey, id;
    public string name, desc;
    public uint icon;
    /// <summary>
    /// Narrower than SysSkillBaseVo.skill_group, which is a uint. Comparing them is fine, but an
    /// unchecked cast down to ushort turns 65536 into 0 and could match the wrong group.
    /// </summary>
    public ushort skill_group, lvl;
    public byte job;
    public uint next, refine_point;
    public ushort skill_lvl;
    public byte type;
    public uint data_per, data_fixed;
    public uint[] att, extra_fight_point;
}

public partial class SysBuffVo
{
    public uint unikey;
    public int id;
    public string name, desc;
    public int lvl;
    public bool is_debuff;
    public int type;
    public int[] valueArray;
    public int last_type;
    /// <summary>
    /// Unsigned, while last_val_pet is signed, so an expression that picks between the two ends up
    /// as long.
    /// </summary>
    public uint last_val;
    public int last_val_pet, last_interval;
    public bool dead_remove;
    public int res;
    public bool show;
    public int effect, eff_position;
    public bool can_turn;
    public int target, state_perform;
    /// <summary>
    /// A uint beside the bool show, so the two need different tests.
    /// </summary>
    public uint is_display;
}

/// <summary>Buff attributes and the attributes that resist them.</summary>
public partial class SysBuffAttrVo
{
    public uint unikey, buff_attr_id;
    public string buff_attr_name;
    public uint resist_attr_id;
    public string resist_attr_name;
    /// <summary>
    /// Unsigned numbers, whereas SysBuffVo.id is signed; searching this array for such an id needs
    /// a cast.
    /// </summary>
    public uint[] buff;
}

public partial class SysJobDamageRatioVo
{
    public uint unikey;
    public int ratio;
}
