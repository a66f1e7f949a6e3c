/*
 * Declares the rows for items, equipment, suits, gifts and combining recipes. Strings and arrays
 * have no initial value here, so they are null until Read has filled the row. Items and equipment
 * repeat many field names, but as separate types, so code that takes either must tell them apart
 * first.
 */
namespace com.game.data;

public partial class SysItemVo
{
    public uint unikey;
    public int id;
    public string name, desc;
    public int icon, big_icon, right_icon, down_icon;
    public string use_tips, source;
    public int type, subtype, color, lvl, vip;
    /// <summary>
    /// Text, like value, attr and formula below; the caller parses it.
    /// </summary>
    public string need_goods;
    public bool can_use;
    public int direction;
    public string type_tips;
    public int job, max_stack, price;
    public bool can_sell, sell_prompt, can_drop, destruct_prompt;
    public int time_type, time;
    public string value, attr;
    public int goods_price, cost;
    public string display, formula, other, show;
    public uint min_price;
    public int feed_exp;
    public bool can_market;
    public int[] auction_type;
    public uint max_use;
    public bool mind_use, filter;
}

/// <summary>Equipment.</summary>
public partial class SysEquipVo
{
    public uint unikey;
    public int id;
    public string name;
    public int icon, right_icon, down_icon;
    public string desc;
    public int type, subtype, shield_ratio;
    public bool can_sell, sell_prompt;
    public int price;
    public bool can_drop, destruct_prompt;
    public string use_tips;
    public int max_stack, job, lvl, pos;
    public int[] gem_type;
    public int grade, star;
    public string refine_att, appraise;
    public int equip_skill, max_stren;
    public uint[] stren_type;
    /// <summary>
    /// Subtracting one of these from another wraps when the result is negative: 10 - 12 gives
    /// 4,294,967,294 in unchecked code. Convert to long before taking the difference of two pieces.
    /// </summary>
    public uint hp, att_p_min, att_p_max, att_m_min, att_m_max, def_p, def_m;
    public int durability;
    public uint[][] extra_attr;
    public int goods_price, resource_id, print;
    public string skin_effect;
    /// <summary>
    /// suit_id is signed and the suit's id is not, so a lookup needs a cast; unchecked, -1 turns
    /// into 4,294,967,295.
    /// </summary>
    public int sex, suit_id, ava_book;
    public string display;
    public bool can_market;
    public int color;
    public int[][] spend;
    public int target;
    public string source;
    public int sort;
    public uint[][] destroy;
    public int[] auction_type;
    public uint min_price;
}

/// <summary>Equipment suits.</summary>
public partial class SysSuitVo
{
    public uint unikey, id;
    public string name;
    public int color;
    public uint star;
    public int[][] goods;
    public int att;
    public int[][] suit_att;
}

public partial class SysGiftVo
{
    public uint unikey;
    public int id, type;
    public uint[][][] goods;
    public uint mode_type;
    public uint[] model;
    /// <summary>
    /// Jagged text: inner arrays can have different lengths.
    /// </summary>
    public string[][] words;
    public uint model_ratio;
    public uint[] show_angle;
    public int model_hight;
    public string words_outside;
    public uint power_num;
}

/// <summary>Combining categories.</summary>
public partial class SysCombineTypeVo
{
    public uint unikey, type, type_icon;
    public string type_desc;
}

/// <summary>Combining recipes.</summary>
public partial class SysCombineVo
{
    /// <summary>
    /// type ties a recipe to a category row by that row's type, as the category has no id field.
    /// </summary>
    public uint unikey, id, type, job;
    public uint[] target;
    public uint target_quality;
    public string target_name;
    public uint[][] formula;
    public uint[] cost;
    public uint chance;
}
