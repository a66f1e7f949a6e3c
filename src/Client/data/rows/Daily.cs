/*
 * Declares the rows behind daily and weekly content: activities, goals, tasks, liveness, find-back
 * and off-hook rewards. They hold plain values; several times and rewards come as text that the
 * caller has to parse.
 */
namespace com.game.data;

public partial class SysDailyActivityVo
{
    public uint unikey;
    public int id, order;
    public string name;
    public int type;
    public uint[] tab;
    public string times;
    public int limit, each, max, icon;
    public byte color;
    public string rewards, rewards_bind, info, mode, des;
    public uint ranks;
    public uint[] map;
    /// <summary>
    /// A number, not a bool like is_match and is_inter, so it has to be compared explicitly.
    /// </summary>
    public uint is_limit;
    public bool is_match, is_inter;
    public uint level;
    public uint[] max_reward;
}

public partial class SysDailyActivityDungeonVo
{
    public uint unikey;
    /// <summary>
    /// Nothing ties the two lengths together; check both before pairing entries by index.
    /// </summary>
    public uint[] map_id, need_lvl;
}

public partial class SysDailyGoalVo
{
    public uint unikey;
    public int id;
    public string name;
    public int[] icon;
    public string desc, item_reward;
    public int need_times, need_lvl;
    public string start_time, end_time;
    public int res_id, direction;
}

public partial class SysDailyTaskVo
{
    public uint unikey;
    public string name;
    public byte loop_type;
    public uint number;
    public string desc;
    public bool finish;
    public int order;
    public byte type;
}

/// <summary>Liveness rewards.</summary>
public partial class SysLivenessVo
{
    public uint unikey, icon;
    public uint[][] reward;
}

/// <summary>Find-back entries.</summary>
public partial class SysFindBackVo
{
    public uint unikey, id;
    public string name;
    public uint[][] reward;
    public uint cost_diam_bind, cost_diam, lvl, times;
}

/// <summary>Weekly calendar by weekday.</summary>
public partial class SysWeekActivityVo
{
    public uint unikey, id;
    /// <summary>
    /// Each day is its own field, starting with Monday, while DayOfWeek counts Sunday as 0. The
    /// place in this order is (day + 6) % 7: Sunday gives 6, the last, and Monday gives 0.
    /// </summary>
    public string monday, tuesday, wednesday, thursday, friday, saturday, sunday;
}

/// <summary>Off-hook rewards by level.</summary>
public partial class SysOffHookVo
{
    public uint unikey, lvl;
    public int exp;
    public uint[][][] prize;
    public int map;
    public uint[][] display;
}
