/*
 * Holds plain data rows for payments, recharges, first-charge offers, investments and VIP levels.
 * Rewards are shaped differently in each class: nested numbers, a flat array or plain text. A
 * routine written to read one of them therefore does not fit the next, even where the field name
 * is the same.
 */
namespace com.game.data;

/// <summary>Payment items.</summary>
public partial class SysPay
{
    public uint unikey;
    public int type;
    public string name;
    /// <summary>
    /// hot, doublebonus and bonus are ints like the amounts beside them, so the compiler will not
    /// notice if two are swapped.
    /// </summary>
    public int money, diamond, icon, hot, doublebonus, bonus, pay_mode;
}

/// <summary>Recharge rewards with model display.</summary>
public partial class SysRechargeVo
{
    public uint unikey, id;
    public string name;
    public uint[] icon;
    public uint condition;
    /// <summary>
    /// Three levels deep, against one level in SysRechargeBuyVo.reward and text in
    /// SysVipInfoVo.reward.
    /// </summary>
    public uint[][][] reward;
    public uint model_type;
    public uint[] model;
    public uint zhanli, model_ratio;
    public int[] show_angle;
    public int model_hight;
}

/// <summary>Recharge purchases.</summary>
public partial class SysRechargeBuyVo
{
    public uint unikey, id;
    public uint[][] price;
    public uint type;
    public uint[] reward;
    public string desc;
}

/// <summary>First-charge offers.</summary>
public partial class SysInitialCharge
{
    public uint unikey, id, type, title;
    public uint[] goods;
    public uint model1_type;
    public uint[] model1_id;
    public string words_left;
    public uint[] model1_ratio, show_angle1;
    public uint model_height1, model2_type;
    public uint[] model2_id;
    public string words_right;
    public uint[] model2_ratio, show_angle2;
    public uint model_height2, model3_type;
    /// <summary>
    /// The third model has an id and a height but no ratio or angle fields of its own, so a loop
    /// over the models cannot treat them alike.
    /// </summary>
    public uint[] model3_id;
    public uint model_height3;
    public int model_little, model_size;
}

/// <summary>Investment plans.</summary>
public partial class SysInvestmentVo
{
    public uint unikey;
    public int id, group, order;
    public uint type;
    /// <summary>
    /// Text, so it must be parsed before the contents can be counted or compared, unlike the
    /// numeric price.
    /// </summary>
    public string need, goods;
    public int vip_limit;
    public int[][] price;
    public string title, remark, desc_a, desc_b;
}

/// <summary>VIP levels.</summary>
public partial class SysVipInfoVo
{
    public uint unikey;
    public int id, vip;
    public string describe;
    public int exp;
    public string reward;
    public int diam_bonus;
}

/// <summary>VIP privileges.</summary>
public partial class SysVipDroitVo
{
    public uint unikey;
    public int type, vip;
    /// <summary>
    /// Kept as text, so one column can serve privileges of different kinds; the reader must know
    /// from the row how to interpret it.
    /// </summary>
    public string value;
}

/// <summary>VIP gifts with model display.</summary>
public partial class SysVipGiftVo
{
    public uint unikey, level;
    public uint[] reward, model;
    public uint model_type;
    public string pic_left, pic_right;
    public int[] height_show;
    public uint model_size;
}
