/*
 * Holds plain data rows for fashions, suits, holy relics and magic loops. Attribute fields come
 * flat or nested and signed or unsigned depending on the class, so the declared shape decides how
 * a value is read.
 */
namespace com.game.data;

/// <summary>Wardrobe fashions.</summary>
public partial class SysWardrobeVo
{
    public uint unikey, id;
    public string name;
    public uint job, icon;
    public byte color, order;
    public uint resource_id, print, type;
    public uint[] att;
    /// <summary>
    /// Nested, unlike the flat att above it, so code for one does not compile against the other.
    /// </summary>
    public uint[][] att_2;
    public uint[] str;
    public uint[][] star_att;
    public uint renew;
    public uint[][] enchant;
    public uint skin_effect;
    public bool is_show_anyway;
    public uint piece;
}

/// <summary>Wardrobe strengthening.</summary>
public partial class SysWardrobeStr
{
    public uint unikey, id, exp;
    /// <summary>
    /// Three separate arrays, which may differ in length; check each before reading it by a shared
    /// index.
    /// </summary>
    public uint[] goods_re1, goods_re2, goods_re3;
    public uint gold_re;
}

public partial class SysWardrobeSuit
{
    public uint unikey, id, job;
    public string name;
    public uint[] form, effect;
}

/// <summary>Holy relics.</summary>
public partial class SysHolyVo
{
    public uint unikey, id;
    public string name;
    public uint model, print, pic;
    public uint[][] att;
    public uint[] using_att;
    public string word, des;
    public uint qlty;
}

/// <summary>Holy relic casting levels.</summary>
public partial class SysHolyCastVo
{
    public uint unikey;
    public int id, castlvl, lvl;
    public int[] goods;
    /// <summary>
    /// Signed, whereas SysHolyVo.att is unsigned, so adding elements of the two gives a long.
    /// </summary>
    public int[][] att;
}

/// <summary>Magic loop patterns.</summary>
public partial class SysMagicLoopListVo
{
    public uint unikey, id;
    public string patern, name;
    public uint[] unlock;
    public uint[][] attr;
    public uint[] cost;
    public uint[][] unlock_attr;
}

/// <summary>Magic loop nodes.</summary>
public partial class SysMagicLoopVo
{
    public uint unikey, id, node;
    /// <summary>
    /// An array, so a node can name several successors; code that walks them should remember
    /// visited nodes, as the type does not exclude cycles.
    /// </summary>
    public uint[] next;
    public uint[][] attr;
    /// <summary>
    /// One level deeper than SysMagicLoopListVo.attr and two deeper than the cost of that class.
    /// </summary>
    public uint[][][] cost;
    public uint[] awake_attr, awake_cost;
    public uint awake_possibility;
}
