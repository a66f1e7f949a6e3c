/*
 * Turns an item or a piece of equipment into what the player sees: icon, name, colour and tag.
 * Lookups by id try the base goods row first and then the equipment row, except GetIcon, which
 * picks the table by the id range. NameAndQuality is the shared step behind both GetNameColor
 * methods, and Place turns a quality into an index for the colour arrays. Those arrays therefore
 * have to stay in the order of the quality constants.
 */
namespace com.game.consts;

// How items are shown. Qualities count from 1.
public static partial class GoodsConst
{
    /// <summary>
    /// WHITE and PINK are also the bounds that Place clamps to, so a new quality at either end
    /// needs a matching entry in the arrays below.
    /// </summary>
    public const int
        WHITE = 1,
        GREEN = 2,
        BLUE = 3,
        PURPLE = 4,
        ORANGE = 5,
        RED = 6,
        PINK = 7;

    private const string UnknownTag = ColorConst.GRAY_STR;
    private static readonly Color Unknown = new(0.5f, 0.5f, 0.5f);

    private static readonly string[] QUALITY_ICON =
        ["pinjie_hui", "pinjie_lv", "pinjie_lan", "pinjie_zi", "pinjie_jin", "pinjie_hong", "pinjie_fen"];

    /// <summary>The lowest quality is brown. Bright backgrounds have no colours of their own yet.</summary>
    private static readonly Color[] QUALITY_COLOR =
    [
        Color.Bytes(103, 84, 70), ColorConst.GREEN_COLOR, ColorConst.BLUE_COLOR, ColorConst.PURPLE_COLOR, ColorConst.ORANGE_COLOR,
        ColorConst.RED2_COLOR, ColorConst.PINK_COLOR,
    ];

    private static readonly string[] QUALITY_COLOR_FORMAT =
    [
        "[675446]{0}[-]", ColorConst.GREEN_FORMAT, ColorConst.BLUE_FORMAT, ColorConst.PURPLE_FORMAT, ColorConst.ORANGE_FORMAT,
        ColorConst.RED2_FORMAT, ColorConst.PINK_FORMAT,
    ];

    /// <summary>The sprites that mark families of items.</summary>
    public static readonly string[] RightTypeTagStr =
        ["shizhuang", "beishi", "jingling", "huanling", "wuqi", "zuoqi", "chongwu", "yuyi", "shenshi", "shenbing", "mofashu"];

    /// <summary>
    /// The inner brackets are needed, as the colon of the conditional would otherwise begin a
    /// format specifier. Without a row the result is "0".
    /// </summary>
    public static string GetIcon(uint goodsId) => $"{(IsEquip(goodsId) ? Equip(goodsId)?.icon : Item(goodsId)?.icon) ?? 0}";

    /// <summary>The frame of a quality, counted from 0.</summary>
    public static string GetGoodsIcon(int v) => QUALITY_ICON.ElementAtOrDefault(v) ?? "";

    /// <summary>
    /// Ids count from 1: 1 gives "shizhuang", 11 gives "mofashu", and 0 or 12 gives an empty
    /// string.
    /// </summary>
    public static string GetRightTypeTag(int id) => RightTypeTagStr.ElementAtOrDefault(id - 1) ?? "";

    /// <summary>Quality, type and subtype.</summary>
    public static int[] GetGoodsOrEquipColorTypes(int goodsId) =>
        Item((uint)goodsId) is { } item ? [item.color, item.type, item.subtype]
        : Equip((uint)goodsId) is { } equip ? [equip.color, equip.type, equip.subtype]
        : [WHITE, 0, 0];

    /// <summary>
    /// The result tells whether a row was found; if not, the name is empty and the colour grey. The
    /// two overloads differ in the type of the last argument alone, so a caller has to write that
    /// type out, as GetColor does.
    /// </summary>
    public static bool GetNameColor(uint goodsId, out string name, out Color color)
    {
        var quality = NameAndQuality(goodsId, out name);
        color = quality is { } known ? ConvertColor(known, false) : Unknown;
        return quality != null;
    }

    public static bool GetNameColor(uint goodsId, out string name, out string color)
    {
        var quality = NameAndQuality(goodsId, out name);
        color = quality is { } known ? ColorUtils.ColorStrings[Place(known)] : UnknownTag;
        return quality != null;
    }

    public static Color GetColor(uint goodsId)
    {
        GetNameColor(goodsId, out _, out Color color);
        return color;
    }

    /// <summary>
    /// A quality of 8 is grey, while 0 or less is raised to WHITE by Place and comes out brown.
    /// </summary>
    public static Color ConvertColor(int color, bool needHigh) => color > PINK ? ColorConst.GRAY_COLOR : QUALITY_COLOR[Place(color)];

    public static string ConvertColorFormat(int color, bool needHigh) => color > PINK ? ColorConst.GRAY_FORMAT : QUALITY_COLOR_FORMAT[Place(color)];

    /// <summary>The name of a piece with its suit before it and behind it how often it was passed on.</summary>
    public static string GetEquiptNameByTransLv(uint goodsId, uint transLvl, byte prefix)
    {
        // A prefix of 0 means no suit; any other is the id of a suit row, whose name is set into
        // the translated pattern.
        var suit = prefix == 0 ? ""
            : StringUtils.Format(LanguageManager.GetWord("ForgingView_100"), BaseDataMgr.instance.GetDataById<SysSuitVo>(prefix)?.name);
        var heirs = transLvl == 0 ? "" : $"·{transLvl}{LanguageManager.GetWord("GoodsConst_1300")}";
        return suit + Equip(goodsId)?.name + heirs;
    }

    /// <summary>
    /// The equipment table is asked when there is no base goods row, so name and quality come from
    /// the same row. Null means that neither table knows the id.
    /// </summary>
    private static int? NameAndQuality(uint goodsId, out string name)
    {
        var item = Item(goodsId);
        var equip = item == null ? Equip(goodsId) : null;
        name = item?.name ?? equip?.name ?? "";
        return item?.color ?? equip?.color;
    }

    /// <summary>
    /// Quality 1 becomes index 0 and 7 becomes 6; anything outside is pulled to the nearer end,
    /// which keeps the index within seven entries.
    /// </summary>
    private static int Place(int quality) => Math.Clamp(quality, WHITE, PINK) - 1;

    private static SysEquipVo? Equip(uint id) => BaseDataMgr.instance.getEquipVo(id);
}
