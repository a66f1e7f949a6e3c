namespace com.game.data;

/// <summary>Strengthening levels.</summary>
public partial class SysStrenthVo
{
    public uint unikey;
    public int strenlvl;
    public string silver, solid;
    public int use_id;
    public int[] increment;
    public int success;
    public int[][] att, goods_tu;
}

/// <summary>Polish control by level.</summary>
public partial class SysPolishControlVo
{
    public uint unikey, id, lvl;
    public uint[][] goods;
    public uint star;
}

/// <summary>Polish attributes by star and colour.</summary>
public partial class SysPolishVo
{
    public uint unikey, id, attr, star, color, value;
}

/// <summary>Purification by star.</summary>
public partial class SysPurify
{
    public uint unikey;
    public int star, chance;
    public uint[][] goods_re;
    public uint[] goods_hold;
    public uint[][] target;
    public uint[] effect;
    public int gold, level;
    public uint[][] goods_tu;
}

/// <summary>Gem targets by level.</summary>
public partial class SysGemTarget
{
    public uint unikey, lvl, attr;
}

/// <summary>Gem rewards by type and value.</summary>
public partial class SysGemRewardVo
{
    public uint unikey, type, value;
    public uint[] reward;
    public uint[][] look;
}

public partial class SysMedicineVo
{
    public uint unikey, type;
    public string name;
    public uint icon, silver, need_lvl;
}

/// <summary>Medicine growth levels.</summary>
public partial class SysMedicineGrowUpVo
{
    public uint unikey, level, exp;
    public uint[] hurt, att_max, def_p, def_m;
}

/// <summary>Contracts by type and level.</summary>
public partial class SysContractVo
{
    public uint unikey, type, lvl;
    public uint[] att, goods;
    public uint number, diam, vip_lvl;
}

public partial class SysRingVo
{
    public uint unikey, id;
    public uint[] base_attr, base_grow, special_attr, special_grow, cost;
}
