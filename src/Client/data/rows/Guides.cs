/*
 * Declares the rows that steer guides, upgrade hints and the opening of features.
 * OpenLevelLimitManager decides from SysGuideLimitVo whether a feature is open; it does not look
 * at SysFunctionOpen, so a changed level there leaves its answer as it was.
 */
namespace com.game.data;

/// <summary>Guide limits: level, starting NPC, rules.</summary>
public partial class SysGuideLimitVo
{
    public uint unikey;
    /// <summary>
    /// With lvl 30, a player of level 29 is held back and one of level 30 gets in. A row whose ID
    /// differs from the key looked up counts as missing, which leaves the feature open.
    /// </summary>
    public int ID, lvl;
    public uint start_npc;
    public string name, rules;
}

/// <summary>Guide targets by guide type.</summary>
public partial class SysGuideProduct
{
    public uint unikey;
    public int guide_type;
    /// <summary>
    /// Text, while guide_to in SysUpgrade is a number.
    /// </summary>
    public string guide_to;
}

/// <summary>Tutorial guides.</summary>
public partial class SysGuideVo
{
    public uint unikey;
    public int guideID, trigger_type;
    public string condition;
    public int guide_type;
    public string guide_describe, talk;
}

/// <summary>Feature opening levels.</summary>
public partial class SysFunctionOpen
{
    public uint unikey;
    public int id, level;
    public string desc;
    public int hid;
}

/// <summary>Previews of coming features.</summary>
public partial class SysFunctionTrailerVo
{
    public uint unikey, id;
    public int lvl;
    public uint condition, type;
    public uint[] reward;
    public string title, explain, show_id;
    public byte show_type;
    public uint[] model_ratio;
    public int[][] show_angle;
    public int[] tips_id, model_height;
}

/// <summary>Upgrade guides.</summary>
public partial class SysUpgrade
{
    public uint unikey, id, guide_type;
    public string name, name_to;
    public uint guide_to, level, time, role_level, task_type;
}
