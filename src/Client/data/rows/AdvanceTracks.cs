/*
 * Declares the stage rows of the tracks a player advances, such as wings, mounts and weapons.
 * SysDataRead creates an empty row, lets the generated Read fill it from the stream and stores it
 * under its Key as a plain object, so a caller casts it back to the exact type. The rows look
 * alike, yet several fields of the same name differ in type or depth, so code for one track cannot
 * be taken over to another unchecked.
 */
namespace com.game.data;

/// <summary>Wing track stages.</summary>
public partial class SysWingGrowVo
{
    public uint unikey;
    public int level;
    public string name;
    /// <summary>
    /// Jagged, so inner arrays may differ in length: take the bounds from each level, not from the
    /// first inner array.
    /// </summary>
    public uint[][][] att;
    public int[] goods;
    public int wing;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[] skill, aptitude_max, grow_max;
    public int[][] rewards;
}

/// <summary>Mount track stages.</summary>
public partial class SysMountAdvance
{
    public uint unikey;
    public int level;
    public string name;
    public byte color;
    public uint[][][] att;
    public int[] goods;
    public int mount, mount_res, head_pic;
    public byte type;
    public string bone_path;
    public int speed;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[] skill, aptitude_max, grow_max;
    public int[][] rewards;
    public uint show_angle, model_radio;
}

/// <summary>Weapon track stages.</summary>
public partial class SysWeaponAadvance
{
    public uint unikey;
    public int level;
    /// <summary>
    /// An array here, while the other tracks hold a single name; resource_id and print below are
    /// arrays too.
    /// </summary>
    public string[] name;
    public byte color;
    public uint[][][] att;
    public int[] goods, resource_id, print;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[] skill, aptitude_max, grow_max;
    public int[][] rewards;
}

/// <summary>Guardian track stages.</summary>
public partial class SysGuardAdvance
{
    public uint unikey;
    public int level;
    public string name;
    public byte color;
    /// <summary>
    /// Signed and two levels deep, unlike the three-level unsigned att of the other tracks.
    /// </summary>
    public int[][] att;
    public int[] goods;
    public int model, print, height;
    public bool clear;
    /// <summary>
    /// A single number, where the other tracks have an array; this row also has no level_2.
    /// </summary>
    public int bless_value;
    public int[] skill, aptitude_max, grow_max;
    public int[][] rewards;
}

/// <summary>Dancer track stages.</summary>
public partial class SysDancerAdvanceVo
{
    public uint unikey;
    public int level;
    public string name;
    public byte color;
    public uint[][][] att;
    public int[] goods;
    public int dancer, dancer_res, head_pic;
    public uint[] normal_skill;
    public uint talent_skill, speed;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[] aptitude_max, grow_max;
    public int[][] rewards;
    public uint show_angle, model_radio;
}

/// <summary>Spellbook track stages.</summary>
public partial class SysSpellbook
{
    public uint unikey;
    public int level;
    public string name;
    public byte color;
    public uint[][][] att;
    public int[] goods;
    public uint model, model_res, head_pic;
    /// <summary>
    /// Unsigned, while wings, mounts, weapons and guardians have a signed skill array.
    /// </summary>
    public uint[] skill;
    public uint talent_skill;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[] aptitude_max, grow_max;
    public int[][] rewards;
    public uint show_angle, model_radio;
}

/// <summary>Magic treasure track stages.</summary>
public partial class SysTrumpAdvance
{
    public uint unikey;
    public int level;
    public string name;
    public byte color;
    public uint[][][] att;
    public int[] goods;
    public int trump, trump_res, head_pic;
    public uint[] normal_skill;
    public uint talent_skill, speed;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[] aptitude_max, grow_max;
    public int[][] rewards;
    public uint show_angle, model_radio;
}

/// <summary>Fight awakening stages.</summary>
public partial class SysFightAwakeVo
{
    public uint unikey, id, model, res, route;
    public string name;
    public uint icon;
    public byte color;
    public uint[][][] att;
    /// <summary>
    /// A single skill rather than an array; further ones are in passive_skill, whose numbers are
    /// signed.
    /// </summary>
    public uint skill;
    public int[][] passive_skill;
    public string add_desc;
    /// <summary>
    /// model_radio comes before show_angle here, the other way round than in the mount row. Read is
    /// generated from the declared fields, so keep their place as well as their type when editing.
    /// </summary>
    public uint speed, model_radio, show_angle, condition;
    public string condition_desc;
    public uint[] price;
    public int[] goods;
    public bool clear;
    public int[] bless_value;
    public uint level_2;
    public int[][] rewards;
    public int show_effect;
}
