/*
 * Declares the rows for elves, their experience, team skills and places in the backyard, each
 * filled by its generated Read.
 */
namespace com.game.data;

/// <summary>Elves.</summary>
public partial class SysElfVo
{
    public uint unikey, id;
    public string name;
    public byte qlty;
    public uint initial, max, type;
    public int model, print, pic, compound_soul, soul_id;
    public uint[][] att;
    public uint[][][] star;
    public int model_show, height_show;
    public uint[][] add_star;
    public int effect;
    public string bone_path;
    public int skill, item_id;
}

/// <summary>Elf experience.</summary>
public partial class SysElfExpVo
{
    public uint unikey;
    /// <summary>
    /// Nothing but unikey tells what this amount belongs to.
    /// </summary>
    public int exp;
}

/// <summary>Elf team skills.</summary>
public partial class SysElfSkillVo
{
    public uint unikey;
    /// <summary>
    /// Signed, while an elf's id is unsigned: searching this array for one needs a cast.
    /// </summary>
    public int[] elf_team;
    public uint type;
}

/// <summary>Elf places in the backyard.</summary>
public partial class SysBackyardElfVo
{
    public uint unikey, id;
    public int[] pos, angle;
    public int size;
}
