/*
 * Declares the rows for guilds: levels, shop, red packets, rift, slaying, vault and war. A table
 * keeps its rows as plain objects in file order, so a loop meets them as the file lists them, and
 * a row must be cast to its own type. Rewards vary between text, flat arrays and nested arrays, so
 * check the shape before sharing code.
 */
namespace com.game.data;

public partial class SysGuildLevelVo
{
    public uint unikey;
    public int level, need_fund, need_gold;
    /// <summary>
    /// A ushort ends at 65,535; arithmetic on it gives an int, so storing a result back needs a
    /// cast.
    /// </summary>
    public ushort max_member, max_elite;
    public uint consume_fund;
}

/// <summary>Guild activity list.</summary>
public partial class SysGuildListVo
{
    public uint unikey;
    public int id, type, reorder;
    public string name;
    public int[] icon;
    public int goods;
    /// <summary>
    /// lvl is text here, so it must be parsed before it is compared with a player's level.
    /// </summary>
    public string desc, lvl, time;
    public int direction;
}

public partial class SysGuildActivityRewardVo
{
    public uint unikey;
    public int id;
    public uint[][] goods;
}

public partial class SysGuildGoalReward
{
    public uint unikey;
    public int id;
    public uint[] reward;
}

public partial class SysGuildRankRewardVo
{
    public uint unikey;
    public int id;
    public string goods_extra, goods;
    public int level;
}

public partial class SysGuildRedPacketVo
{
    public uint unikey, id, type, recharge_limit, red_limit;
}

/// <summary>Guild shop goods.</summary>
public partial class SysGuildShopVo
{
    public uint unikey, id;
    public string name, desc;
    public byte type, authority, cost_type;
    public uint cost;
    public byte target;
    public byte[] limit;
    /// <summary>
    /// One level deeper than red_packet and buff below.
    /// </summary>
    public uint[][][] reward;
    public uint[][] red_packet, buff;
    public byte tag;
    public uint icon;
    public byte color;
}

/// <summary>Guild rift point multipliers.</summary>
public partial class SysGuildRiftPointVo
{
    /// <summary>
    /// multi is a whole number: a factor such as 1.5 does not fit as it stands.
    /// </summary>
    public uint unikey, point, multi;
}

/// <summary>Guild rift rank rewards.</summary>
public partial class SysGuildRiftRank
{
    public uint unikey, rank;
    public uint[][] reward;
}

/// <summary>Guild rift rewards by rank.</summary>
public partial class SysGuildRiftRewardVo
{
    public uint unikey, rank;
    /// <summary>
    /// Same fields as SysGuildRiftRank but another type: casting a row of one table to the other
    /// fails.
    /// </summary>
    public uint[][] reward;
}

/// <summary>Guild slaying elements.</summary>
public partial class SysGuildSlayElemVo
{
    public uint unikey, id, icon, hurt;
    public uint[] number;
}

/// <summary>Guild slaying damage rewards by element.</summary>
public partial class SysGuildSlayDamageVo
{
    public uint unikey;
    /// <summary>
    /// elem widens to uint without a cast when compared with the id in SysGuildSlayElemVo.
    /// </summary>
    public byte elem, num;
    public uint damage;
    public uint[][] reward;
}

/// <summary>Guild slaying rewards by damage.</summary>
public partial class SysGuildSlayRewardVo
{
    public uint unikey, id;
    public uint[] goods;
    public uint hurt;
    public uint[][] reward;
}

/// <summary>Guild slaying rank rewards.</summary>
public partial class SysGuildSlayRankRewardVo
{
    public uint unikey, id;
    public string name;
    public uint[] rank;
    public uint[][] goods;
}

/// <summary>Guild vault entries.</summary>
public partial class SysGuildVaultVo
{
    public uint unikey;
    public byte id;
    public uint monster, hp_rate;
    public byte[] unlock;
    public uint[][] reward, reward_public;
    public uint guild_gold, map;
}

/// <summary>Guild vault rank rewards.</summary>
public partial class SysGuildVaultRankVo
{
    public uint unikey;
    public byte rank;
    public uint[][] reward;
}

public partial class SysGuildWarRewardVo
{
    public uint unikey;
    public int id;
    public string goods;
}
