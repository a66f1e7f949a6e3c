/*
 * Describes bosses, their cards and their rewards as rows of the design tables. Rows follow each
 * other in the stream with no length between them, so a field whose type does not match the file
 * shifts the start of what is read after it.
 */
namespace com.game.data;

/// <summary>Boss card types and their cards.</summary>
public partial class SysBossCardTypeVo
{
    public uint unikey, id;
    public string icon, name;
    public uint[] boss_card;
}

public partial class SysBossCard
{
    /// <summary>
    /// A card names its type, and the type lists its cards in boss_card, so a change on one side
    /// needs the other.
    /// </summary>
    public uint unikey, id, type;
    public uint[][] guild;
    public string name;
    public uint icon, color, fragment;
    public uint[] number;
    public uint[][][] att;
}

/// <summary>Hell bosses.</summary>
public partial class SysHellBoss
{
    public uint unikey, map, cost, monster;
    public uint[][] reward_1, reward_2;
}

/// <summary>Wild bosses.</summary>
public partial class SysWildBossVo
{
    public uint unikey;
    public int id, group, type, map;
    public string name;
    public uint boss_num;
    public int hard, max_harm, monster;
    public int[] time;
    public uint[][] show_reward, show_reward2;
}

public partial class SysWorldbossRewardVo
{
    public uint unikey;
    public int id;
    /// <summary>
    /// Text, unlike the nested arrays of the hell boss rewards, so it needs parsing before use.
    /// </summary>
    public string reward;
}

/// <summary>Mystery maps.</summary>
public partial class SysmysteryVo
{
    public uint unikey, map, num_max, boss_id;
}

public partial class SysUnlimitedChallenge
{
    public uint unikey, id;
    public byte group;
    public string name;
    public uint map, monster;
    public uint[][] reward;
    public uint[] show_effect;
}

public partial class SysKillerCollectionVo
{
    public uint unikey, id;
    public uint[] mon_id;
    public string goods_name;
}
