/*
 * Declares the rows for fights, brave duels, job duels and melees, along with the adventure maps.
 * Goods rewards come in two forms, nested arrays that can be used at once and text that must be
 * parsed first, so look at the field's type before sharing reward code between modes.
 */
namespace com.game.data;

/// <summary>Adventure maps.</summary>
public partial class SysAdventure
{
    public uint unikey;
    public int map_id, gold_reward, expedition;
    public string extra_reward;
    public int level;
}

public partial class SysFightReward
{
    public uint unikey;
    public int diam_reward, gold_reward, arena_reward;
    public string goods_reward;
}

public partial class SysTopFightRewardVo
{
    public uint unikey;
    public int type;
    public string name;
    public int id, gold_reward;
    public string desc, goods_reward;
}

/// <summary>Challenge-god rewards.</summary>
public partial class SysChallengeGodVo
{
    public uint unikey;
    public int id;
    public int[][] goods_reward;
}

public partial class SysBraveDuelItemVo
{
    public uint unikey, id;
    public string name, use;
    public uint[][] effect;
    public uint[] honor, diam;
    public uint icon;
}

public partial class SysBraveDuelRankVo
{
    public uint unikey, section, figure, rank_id;
    public uint[] rank;
    public uint[][] reward;
    public uint title;
}

public partial class SysJobDuelRankVo
{
    public uint unikey, section, rank;
    /// <summary>
    /// A ulong goes past the 4,294,967,295 of a uint. C# does not compare it with an int variable
    /// without a cast.
    /// </summary>
    public ulong fight;
    public uint[][] reward;
}

public partial class SysJobDuelFinalVo
{
    public uint unikey, section, pk_type;
    public uint[][] reward, final_reward;
    /// <summary>
    /// A lost bet has its own reward and mail; a won bet has just a mail, so what it pays is not in
    /// this row.
    /// </summary>
    public uint mail, final_mail, bet_win_mail;
    public uint[][] bet_lose_reward;
    public uint bet_lose_mail;
}

/// <summary>Melee goal rewards.</summary>
public partial class SysLuandouGoalRewardVo
{
    public uint unikey;
    public int id;
    public string reward;
}

/// <summary>Melee rank rewards.</summary>
public partial class SysLuandouRankRewardVo
{
    public uint unikey;
    public int id;
    public string desc, goods_reward;
}
