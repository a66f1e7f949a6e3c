/*
 * Holds plain data rows for sign-in, login, seven-day, invite and zero gifts, with rewards as text
 * or as nested arrays.
 */
namespace com.game.data;

/// <summary>Sign-in rewards.</summary>
public partial class SysSignVo
{
    public uint unikey;
    public int day, time, vip;
    /// <summary>
    /// Text that must be parsed, unlike SysLoginGiftVo.reward, which can be indexed directly.
    /// </summary>
    public string goods;
}

/// <summary>Login gifts with model display.</summary>
public partial class SysLoginGiftVo
{
    public uint unikey, id;
    public uint[][] reward;
    public uint[] model;
    public uint model_type;
}

/// <summary>Seven-day goals.</summary>
public partial class SysSevenDayVo
{
    public uint unikey, id;
    public string name;
    public uint type, subtype, level, tran, condition;
    public uint[][] reward;
    public string dec;
}

public partial class SysSevenDayRewardVo
{
    public uint unikey, type;
    public uint[] icon;
    /// <summary>
    /// Three levels deep, against two in SysSevenDayVo.reward, so one more index is needed to reach
    /// a number.
    /// </summary>
    public uint[][][] reward;
}

public partial class SysInviteCodeReward
{
    public uint unikey, id, type;
    public uint[][] reward;
    public uint[] condition;
    public string desc;
}

/// <summary>Zero gifts with model display.</summary>
public partial class SysZeroGiftVo
{
    public uint unikey, id, type;
    public string name;
    public uint model_type;
    public uint[] model;
}
