/*
 * Holds plain data rows for love, wedding, intimacy, flower and muse features. The classes declare
 * fields without initialisers, so a new row starts with 0 in its numbers and null in its strings
 * and arrays until something assigns them. Rows are reference objects with writable fields, so a
 * change made through one reference is seen by every other holder of the same row. Similar fields
 * differ in sign and array depth from class to class, so code that handles several of these types
 * has to follow each declaration.
 */
namespace com.game.data;

/// <summary>Love choices.</summary>
public partial class SysLoveChoic
{
    public uint unikey;
    public int id, monetype, diam;
    /// <summary>
    /// Signed, unlike first_reward, so one helper that takes uint[][] cannot accept both. Inner
    /// arrays are separate objects that may differ in length or be null.
    /// </summary>
    public int[][] reward;
    public uint[][] first_reward;
}

/// <summary>Wedding heat.</summary>
public partial class SysLoveWedding
{
    public uint unikey, hot;
}

/// <summary>Love car routes.</summary>
public partial class SysLoveCarVo
{
    public uint unikey, way;
    public int[][] pos;
}

/// <summary>Love belief levels.</summary>
public partial class SysLoveBelief
{
    public uint unikey;
    public int lvl;
    public int[] goods;
    public int believe;
    public int[][] add;
}

/// <summary>Love belief level additions.</summary>
public partial class SysLoveBeliefLvl
{
    public uint unikey;
    public int lvl, lvl_add;
}

/// <summary>Love texts.</summary>
public partial class SysLoveFirstVo
{
    public uint unikey, id;
    public string desc;
}

/// <summary>Love rewards by intimacy.</summary>
public partial class SysLoveRewardVo
{
    public uint unikey, id;
    public string desc;
    public byte type;
    public uint[][] reward;
    public uint intimate;
}

public partial class SysLoveTaskVo
{
    public uint unikey, id, type, parameter;
    /// <summary>
    /// A single number, whereas goods_reward and add_reward are nested arrays of different sign;
    /// the three cannot share one reading loop.
    /// </summary>
    public int reward;
    public int[][] goods_reward;
    public string desc;
    public uint[][] add_reward;
}

/// <summary>Love fight levels.</summary>
public partial class SysLoveFightVo
{
    public uint unikey, level, monster, point;
}

/// <summary>Love fight point rewards.</summary>
public partial class SysLoveFightRewardVo
{
    public uint unikey;
    public byte id;
    public uint point;
    public uint[][] reward;
}

/// <summary>Love fight rank rewards.</summary>
public partial class SysLoveFightRankVo
{
    public uint unikey;
    public byte rank;
    public uint[][] reward;
}

/// <summary>Intimacy targets.</summary>
public partial class SysIntimateTargetVo
{
    public uint unikey;
    public int id;
    public string att, att_sum;
    /// <summary>
    /// Signed here but unsigned in SysLoveRewardVo; C# compares the two as long, so a negative
    /// value stays below zero.
    /// </summary>
    public int intimate;
    public string relationship;
}

public partial class SysPartnerSkillVo
{
    public uint unikey;
    public int id, type, skill, qinmi;
    public uint[][] goods;
}

public partial class SysFlower
{
    /// <summary>
    /// Subtracting one uint from a smaller one wraps in an unchecked context: 5 - 8 gives
    /// 4294967293, not -3.
    /// </summary>
    public uint unikey, flower_id, cost, give;
    public int receive;
}

public partial class SysFlowerTargetVo
{
    public uint unikey;
    public int id;
    public string att, att_sum;
    public int charm;
}

/// <summary>Muse levels.</summary>
public partial class SysMuse
{
    public uint unikey, lvl;
    public int goods;
    public uint nub;
    public int[][] muse_power, rich_power;
    /// <summary>
    /// Three levels deep, so a value is reached as rewark[i][j][k], and a null can occur at either
    /// inner level.
    /// </summary>
    public uint[][][] rewark;
    public int gift_power;
    public string words;
}

/// <summary>Muse rewards by rank.</summary>
public partial class SysMuseReward
{
    public uint unikey, id;
    /// <summary>
    /// The arrays are independent; an index that is valid in one must be checked before it is used
    /// in another.
    /// </summary>
    public int[] muse_rank, rich_reward, rich_rank;
    public uint[] title;
}
