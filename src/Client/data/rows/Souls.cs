/*
 * Holds plain data rows for souls, star souls, carving, god stones, dragon veins and imprints.
 * Costs and experience are flat arrays in some classes and nested arrays or single numbers in
 * others. The classes hold no references to one another, so code that combines them has to match
 * their numeric fields itself.
 */
namespace com.game.data;

public partial class SysSoul
{
    public uint unikey, id;
    public string name;
    public uint type;
    public string desc, upgrade_desc;
    public uint effect, color;
    /// <summary>
    /// Three levels deep, while SysImprinting.grow has two, so the same index expression does not
    /// work on both.
    /// </summary>
    public uint[][][] grow;
    public uint swallow_exp, lvl_max, next;
    public uint[][] cost;
}

/// <summary>Souls per equipment.</summary>
public partial class SysSoulEquipVo
{
    public uint unikey, equip;
    public uint[][] soul;
}

/// <summary>Star soul experience by level.</summary>
public partial class SysStarSoulExpVo
{
    public uint unikey;
    public int level;
    public uint exp;
    public int percent;
}

/// <summary>Star soul refining.</summary>
public partial class SysStarSoulRefineVo
{
    public uint unikey;
    /// <summary>
    /// Signed, whereas id, pro and pro_add in SysStarSoulChangeVo are unsigned; code shared by the
    /// two classes needs a wider common type such as long.
    /// </summary>
    public int id, lvl, pro, pro_add;
    public uint[] goods_re;
    public uint gold;
}

public partial class SysStarSoulChangeVo
{
    public uint unikey, id, pro, pro_add;
    public uint[] goods_re;
    public uint gold;
}

/// <summary>Star carving qualities.</summary>
public partial class SysStarCarveVo
{
    public uint unikey, id;
    public string quality_name;
    /// <summary>
    /// Whole numbers: dividing two uints drops the fraction, so 35 / 100 gives 0 unless one side is
    /// converted first.
    /// </summary>
    public uint probability, attr_percent, effect_id;
    public uint[][] cost;
}

public partial class SysGodStoneVo
{
    public uint unikey, id;
    public string name;
    public uint star, model, liveness;
    public uint[][] attr, bonus;
}

/// <summary>Dragon vein positions.</summary>
public partial class SysDragonVeinVo
{
    public uint unikey, id;
    public int position, rebirth, equip_type;
    /// <summary>
    /// Three flat arrays of the same type, so passing them in the wrong order to a method compiles
    /// without complaint.
    /// </summary>
    public int[] attr, cost, rebirth_cost;
}

/// <summary>Imprints.</summary>
public partial class SysImprinting
{
    public uint unikey, id;
    public uint[][] grow;
    public uint[] exp;
}

/// <summary>Imprint exchange materials.</summary>
public partial class SysImprintingExchange
{
    public uint unikey, id, type, material;
}

/// <summary>Imprint slot opening levels.</summary>
public partial class SysImprintingOpen
{
    public uint unikey;
    public int lvl, pos;
}
