/*
 * Holds plain data rows for mounts, their star levels and their factors.
 */
namespace com.game.data;

public partial class SysMount
{
    public uint unikey, id;
    public uint[] model, mount_res, head_pic;
    public int[] model_ratio;
    public uint model_show;
    public byte type;
    public string name;
    public uint soul_id;
    public byte compound_soul, resolve_soul;
    /// <summary>
    /// Nested arrays, as is fixed_att, while speed is a flat signed array; the attribute lists need
    /// two index checks and speed needs one.
    /// </summary>
    public uint[][] att;
    public int[] speed;
    public string bone_path, bone_path1;
    public uint[] effect;
    public bool isDouble;
    public uint price;
    public bool is_wing;
    public uint[][] fixed_att;
    public uint[] rebirth_cost;
    public uint[][] rebirth_limit;
    public int image_size;
    public byte qlty;
}

public partial class SysMountStar
{
    public uint unikey;
    public int id, lvl, pro;
    public int[] goods;
    public int grade, plus, plus_every;
}

public partial class SysMountFactorVo
{
    public uint unikey;
    /// <summary>
    /// A byte, so it ends at 255, whereas the ids of SysMount and SysMountStar are 32-bit.
    /// </summary>
    public byte id;
    public string desc;
    public int factor;
}
