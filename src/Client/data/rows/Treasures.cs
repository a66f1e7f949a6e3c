/*
 * Holds plain data rows for magic treasures, their star levels and treasure previews.
 */
namespace com.game.data;

/// <summary>Magic treasures.</summary>
public partial class SysTrumpVo
{
    public uint unikey, id, model;
    public uint[] trump_res, head_pic;
    public int[] model_ratio;
    public uint model_show;
    public string name;
    public uint soul_id;
    public byte compound_soul, resolve_soul;
    /// <summary>
    /// A list, whereas talent_skill beside it is one number; joining them means handling an empty
    /// or null list first.
    /// </summary>
    public uint[] normal_skill;
    public uint talent_skill;
    public uint[] speed;
    public uint[][] att;
    public uint[] effect, rebirth_cost;
    public uint[][] rebirth_limit;
    public int image_size;
    public uint show_angle;
    public byte qlty;
}

/// <summary>Magic treasure stars.</summary>
public partial class SysTrumpStar
{
    public uint unikey;
    /// <summary>
    /// Signed, while SysTrumpVo.id is unsigned, so using one as a key for the other needs a cast.
    /// </summary>
    public int id, lvl, pro;
    public int[] goods;
    public int grade, plus, plus_every;
}

public partial class SysTreasurePreview
{
    public uint unikey, id;
    public byte type, subtype;
}
