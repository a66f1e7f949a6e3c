/*
 * Declares the rows for draws, lucky experience, digging, cornucopia, holidays, ranking lists,
 * quizzes and escorts. A table has one uint key and refuses a second row with the same one, so
 * rows described by type and level are found by that key or by going through the table, not by the
 * pair.
 */
namespace com.game.data;

/// <summary>Lucky draw rewards by type and level, with model display.</summary>
public partial class SysChouJiangReward
{
    public uint unikey;
    public int type, lvl, item;
    public string special;
    public uint model_type;
    public uint[] model;
    public int model_ratio;
    public int[] show_angle;
    public int model_hight;
    public uint[][] show_reward;
}

/// <summary>Lucky experience.</summary>
public partial class SysLuckyExpVo
{
    public uint unikey, id, exp;
}

/// <summary>Digging display by type and level.</summary>
public partial class SysDigger
{
    public uint unikey, type, lvl;
    public uint[] show;
}

public partial class SysCornucopia
{
    public uint unikey, id, type, num, task_num;
    /// <summary>
    /// task_num above is a separate value; loop over the length of this array, not up to that
    /// number.
    /// </summary>
    public uint[] task_id;
}

public partial class SysCornucopiaTask
{
    public uint unikey, id, type;
    public string name;
    public uint need, add;
}

public partial class SysHoliday
{
    public uint unikey;
    public byte id;
    public uint type_id;
    public byte photo;
    public string language;
    public int[][] time;
    public string desc, tab;
}

public partial class SysHolidayTarget
{
    public uint unikey;
    public byte id;
    public string name;
}

public partial class SysHolidayTask
{
    public uint unikey;
    public byte id;
    public uint type;
    public string name;
    public uint icon, num, add;
}

/// <summary>Ranking-list activities.</summary>
public partial class SysListActivityVo
{
    public uint unikey;
    public int type, rank;
    public uint[] condition;
    public string name;
    public uint time, mode_type;
    public uint[] model;
    /// <summary>
    /// Unsigned here, like show_angle and model_hight, while the lucky draw row has them signed and
    /// can hold values below zero.
    /// </summary>
    public uint model_ratio;
    public uint[] show_angle;
    public uint model_hight;
}

/// <summary>Quiz questions with two answers.</summary>
public partial class SysQuizVo
{
    public uint unikey;
    public int id;
    public string question, answer_1, answer_2;
    /// <summary>
    /// An int does not limit this to the two answers, so a caller needs a branch for other values.
    /// </summary>
    public int bingo;
}

/// <summary>Fairies of the escort (convoy).</summary>
public partial class ConvoyVo
{
    public uint unikey, id;
    public string name;
    public uint color;
    public uint[] cost;
    public uint fame, gold, model, print, model_radio, hp, hurt;
    public uint[] born_pos;
}
