/*
 * Declares the rows for dungeons, their bosses and monsters, team dungeons and tower floors. Many
 * ids here are signed, while the tables are keyed by uint, so a lookup by id needs a cast and a
 * check that the row found carries that id, as OpenLevelLimitManager does.
 */
namespace com.game.data;

/// <summary>Dungeon tree nodes.</summary>
public partial class SysDungeonTreeVo
{
    public uint unikey;
    public int id, type, parentId;
    public string list, name, icon, anim, remark, allstars;
    public uint lvl;
}

/// <summary>Dungeon rewards by map.</summary>
public partial class SysDungeonRewardVo
{
    public uint unikey;
    public int map_id, role_exp, trump_exp, gold_reward;
    public string first_goods;
    public uint[][][] reward_show;
    public int first_soul, is_draw;
    /// <summary>
    /// Three separate fields, so the choice among them is made by name and not by index.
    /// </summary>
    public uint[][][] goods_reward1, goods_reward2, goods_reward3;
    public string show, mon_info, ext_goods;
}

/// <summary>Dungeon bosses.</summary>
public partial class SysDungeonBoss
{
    public uint unikey;
    public int map, monster, type;
    public int[][] show_reward;
}

/// <summary>Monster lists of dungeon maps.</summary>
public partial class SysDungeonMon
{
    public uint unikey;
    public int map_id;
    public string list;
}

public partial class SysTeamDungeonVo
{
    public uint unikey;
    public int id;
    /// <summary>
    /// reward_show is text here but a nested array in SysDungeonRewardVo.
    /// </summary>
    public string mon, reward_show, first_reward;
    public int group;
    public string group_name;
}

public partial class SysTeamTaskVo
{
    public uint unikey, id, type, map;
    public string describe;
    public uint[][] condition, reward;
}

/// <summary>Tower floors.</summary>
public partial class SysThroughVo
{
    public uint unikey;
    public int id, map_id;
    public string name;
    /// <summary>
    /// next is stored on its own, so do not take id + 1 for it.
    /// </summary>
    public int show, stage, layer, next;
    public string goods;
    public uint[][][] show_item;
    public int spirit_point, soul_point, rec_ability;
}
