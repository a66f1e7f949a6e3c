/*
 * Holds plain data rows for jobs, rebirth stages, titles, medals and fame levels. Attribute lists
 * are nested arrays in some classes and text in SysTitleVo, so reading them takes different code.
 */
namespace com.game.data;

/// <summary>Jobs.</summary>
public partial class SysRoleBaseInfoVo
{
    public uint unikey;
    public int JobId;
    public string Name, Model;
    public int print;
    public string SkillList;
    public int weapon;
}

/// <summary>Role rebirth stages.</summary>
public partial class SysRoleRebirthVo
{
    public uint unikey, id, gold, level, power;
    /// <summary>
    /// Same shape as base_attr, so the compiler accepts either one in place of the other; take care
    /// which is passed.
    /// </summary>
    public uint[][] attr;
    public uint[] need;
    public string name;
    public uint[][] base_attr;
    public uint[] cost;
    public uint model, model_ratio;
    public uint[] show_angle;
    public uint model_hight;
}

/// <summary>Red cost entries.</summary>
public partial class SysRedCostVo
{
    public uint unikey, id, attr, exp, item;
}

public partial class SysTitleVo
{
    public uint unikey;
    public int id, type;
    public string name, intro;
    public int res_id;
    /// <summary>
    /// Both attribute fields are text here and need parsing, unlike SysMedal.attr.
    /// </summary>
    public string border_color, attr, attr_2;
    public int capacity;
    public string condition;
    public int last_time;
}

public partial class SysMedal
{
    public uint unikey;
    public string name;
    /// <summary>
    /// next is a plain number; following it from row to row needs a stop condition, since the type
    /// does not rule out a missing target or a loop.
    /// </summary>
    public int star, next;
    public uint[][] attr;
    public int through, icon, color, level;
    public string mini_icon;
}

/// <summary>Fame levels.</summary>
public partial class SysfameVo
{
    public uint unikey, lvl, fame;
    public string title_name;
    public uint res_id;
    public uint[][] att;
    public int star, star_height;
}
