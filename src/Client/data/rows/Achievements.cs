/*
 * Declares the rows for achievements, their categories and their titles, which SysDataRead fills
 * through the generated Read and stores by Key.
 */
namespace com.game.data;

/// <summary>Achievement categories.</summary>
public partial class SysAchievementTypeVo
{
    public uint unikey;
    public int type;
    public string name;
    public uint icon;
}

public partial class SysAchievementVo
{
    public uint unikey;
    public int id;
    public string name;
    public int type, subtype, level, condition;
    public uint[] attr;
    public int reward;
    public string dec;
}

/// <summary>Achievement titles by level, with their attributes.</summary>
public partial class SysAchievementTitleVo
{
    public uint unikey, lvl, achievement;
    public string title_name;
    public int color;
    public uint res_id;
    /// <summary>
    /// Nested one level deeper than the flat attr of SysAchievementVo, so one routine cannot read
    /// both.
    /// </summary>
    public uint[][] att;
}
