/*
 * Holds the design rows for activities between sides: breakfast, food, gifts, posts, weekly
 * rewards, siege, star war and holy war. Several ids are a byte, so they run from 0 to 255, and an
 * unchecked cast of a larger number wraps: 256 becomes 0 and would match the wrong row.
 */
namespace com.game.data;

public partial class SysSideActivityVo
{
    public uint unikey, id;
    public byte order;
    public string[] name;
    public string icon, time_desc;
    public byte point;
    public uint gift_bonus;
    public uint[][] special_reward;
}

public partial class SysSideBreakfastVo
{
    public uint unikey, id;
    public string sugar_name, salt_name;
    public uint money, base_reward, price, limit;
}

public partial class SysSideFoodVo
{
    public uint unikey;
    public byte id, order;
    public string name, desc;
    public uint icon;
    public byte color;
    public uint[] buff, buff_win, cost;
    public byte side;
}

public partial class SysSideGiftVo
{
    public uint unikey;
    /// <summary>
    /// Besides unikey, this is what tells one gift row from another.
    /// </summary>
    public byte side;
    public uint[][] gift;
}

/// <summary>Side posts.</summary>
public partial class SysSideJobVo
{
    public uint unikey;
    public byte id;
    public string name;
    public byte rank;
    public uint reward;
}

/// <summary>Side weekly rewards.</summary>
public partial class SysSideWeeklyVo
{
    public uint unikey;
    public byte id;
    public uint[][] reward;
}

public partial class SysSiegeRewardVo
{
    public uint unikey;
    public byte id;
    public uint[][] daily, win;
    /// <summary>
    /// One level deeper than daily and win, so it needs a loop of its own.
    /// </summary>
    public uint[][][] kill;
    public uint[] title;
}

/// <summary>Star war targets.</summary>
public partial class SysStarWarVo
{
    public uint unikey;
    public byte id;
    public string name;
    public int type;
    public uint target;
    public uint[][] reward, path;
    /// <summary>
    /// A flag here, while limit in the breakfast row is a number.
    /// </summary>
    public bool limit;
}

/// <summary>Holy war maps and rewards.</summary>
public partial class SysHolyWarVo
{
    public uint unikey, id, map;
    public uint[][] reward;
}
