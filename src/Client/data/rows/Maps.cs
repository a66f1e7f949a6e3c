/*
 * Holds plain data rows for maps, cities, NPCs, transfer points and traps. Several settings are
 * kept as raw text, so their format is not checked by the type and a reader has to parse them.
 * Yes/no settings come both as bool and as numbers, which decides how a condition on them must be
 * written.
 */
namespace com.game.data;

public partial class SysMapVo
{
    public uint unikey;
    public int id;
    public string resource, name, desc;
    public int fight_capacity, formula, elements_formula, monster_ai;
    public string bgMusic, bg_sound_effect;
    public int zoom;
    public string npcList, trapList;
    public int type, subtype;
    /// <summary>
    /// Unsigned while id is signed: comparing them works through long, but passing this value where
    /// an int is expected needs a cast.
    /// </summary>
    public uint mirror_mapid;
    public int durability, lvl;
    /// <summary>
    /// Text, although id is an int, so it has to be parsed before it can be matched against a map's
    /// id.
    /// </summary>
    public string pre_mapid;
    public int pre_taskid, team_num_min, group;
    public bool need_synchronization, skill_limited, adapt;
    public string ai;
    public int withhold_vigour, vigour, enter_count;
    public string open_condition;
    public int duration, through_con;
    public string through_data, through_desc, evaluation, enter_condition;
    public int icon_id;
    public string scene_pos;
    public int can_revive;
    public uint[] revive_cost;
    public int revive, pet_revive;
    /// <summary>
    /// Nested and unsigned, unlike the flat revive_cost; check the outer array and then the inner
    /// one before indexing.
    /// </summary>
    public uint[][] embrave;
    public string trans_pos, world_trans_pos, monster_words;
    public bool with_trump, with_dancer;
    public string add_hp;
    public bool can_ride, talk_button;
    public uint[] transfer, money;
    public string memo;
    public uint[] choice_pk;
    /// <summary>
    /// Numbers rather than bools, so a condition must compare them explicitly; C# does not accept a
    /// uint as a test.
    /// </summary>
    public uint is_blood, is_full, is_display, min_map;
    public uint[] map_scale;
    public uint model_ratio, chapter_target;
}

public partial class SysMapPowerFactorVo
{
    public uint unikey;
    public int power_percentage, factor;
}

public partial class SysCityVo
{
    public uint unikey, id;
    public byte lvl;
    public string name;
    public uint[] sub;
}

public partial class SysNpcVo
{
    public uint unikey;
    public string name;
    public int npcId;
    public uint mapid;
    public int halfImgAtlas;
    public string halfImgSprite;
    public int model, print;
    public bool is_job;
    /// <summary>
    /// A number from 0 to 255 despite its name, so it cannot hold an address or a path.
    /// </summary>
    public byte model_url;
    public int[] change;
    public int towards;
    public bool function_show;
    public string function;
    public int enter_num, title;
    public uint model_ratio;
    public bool map_show;
    public string fixspeak, function_name;
}

/// <summary>Transfer points.</summary>
public partial class SysTransPosVo
{
    public uint unikey;
    public int id, type, sub_type, level;
    public string name;
    public bool show;
    public uint effect;
    public bool map_show;
}

public partial class SysTrapVo
{
    public uint unikey;
    public int id;
    public string name;
    /// <summary>
    /// Spelt subType here but sub_type in SysTransPosVo and subtype in SysMapVo; C# names are
    /// case-sensitive, and so is reflection by default.
    /// </summary>
    public int type, subType, delay, interval, range;
    public string data;
    public int res;
    public uint print;
    public bool recycle, show_name;
    public uint model_radio, collect_time;
    public string text;
    public uint angle;
    public string action;
}
