namespace com.game.data;

/// <summary>One kind of work on a site.</summary>
public partial class SysResourceDomainVo
{
    public uint unikey;
    public byte id, type;
    public uint[][] goods_reward;
    public uint[] build_exp;
    public uint start_lvl;
    public string name;
}

/// <summary>What a site of a level needs for the next.</summary>
public partial class SysResourceDomainLvlVo { public uint unikey, exp; }

/// <summary>The bonus and the time of a work, by its stars.</summary>
public partial class SysResourceDomainRefreshVo { public uint unikey, add, cost_time; }

/// <summary>For a sum of all sites' levels.</summary>
public partial class SysResourceDomainReward { public uint unikey; public uint[][] reward; }
