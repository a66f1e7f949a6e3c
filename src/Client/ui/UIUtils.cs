/*
 * Maps numbers such as levels, stars and qualities to colour formats, sprite names and words, by
 * fixed thresholds and without keeping any state. Most methods only return a value for the caller
 * to use; SetVipSprite and the two time methods write straight into the widget they are given. A
 * colour format comes back unfilled, and the caller puts its text in place of {0}, as GetVipString
 * does.
 */
namespace com.game.Public.UICommon;

/// <summary>Turns game values into what the interface shows: colours, names of sprites, times.</summary>
public static partial class UIUtils
{
    /// <summary>
    /// A trailing 1 does not tell the highlight: it marks it for small blue, but the background for
    /// small yellow. Neither name can be derived from the other.
    /// </summary>
    public const string
        SmallBlueButtonBackground = "anniul",
        SmallBlueButtonHighlight = "anniul1",
        SmallYellowButtonBackground = "anniuh1",
        SmallYellowButtonHighlight = "anniuh",
        SmallGreenButtonBackground = "ann1",
        SmallGreenButtonHighlight = "ann11",
        SmallGrayButtonBackground = "anniuhui1",
        SmallGrayButtonHighlight = "anniuhui2",
        BigBlueButtonBackground = "",
        BigBlueButtonHighlight = "",
        BigYellowButtonBackground = "danh1",
        BigYellowButtonHighlight = "danh",
        BigGreenButtonBackground = "anniulv",
        BigGrennButtonHighlight = "anniulv1";

    // ---- colours by rank: white, green, blue, purple, orange ---------------------------------------------------------

    /// <summary>"VIP" with the level, in the colour of its rank.</summary>
    public static string GetVipString(int vip, bool isGray)
    {
        // The first matching arm wins, so gray beats every level. Bounds are inclusive: 4 is
        // green, 5 is blue, 17 alone is yellow.
        var format = vip switch
        {
            _ when isGray => ColorConst.GRAY_FORMAT,
            <= 4 => ColorConst.GREEN_FORMAT,
            <= 8 => ColorConst.BLUE_FORMAT,
            <= 12 => ColorConst.PURPLE_FORMAT,
            <= 16 => ColorConst.ORANGE_FORMAT,
            17 => ColorConst.YELLOW_FORMAT,
            _ => "",
        };
        return format.Replace("{0}", $"VIP{vip}");
    }

    /// <summary>
    /// Bounds are exclusive: 2 is white, 3 green, 8 blue, 9 purple, 12 and above orange.
    /// </summary>
    public static string polishAttrColorFormat(int star) => star switch
    {
        < 3 => ColorConst.WHITE_FORMAT,
        < 6 => ColorConst.GREEN_FORMAT,
        < 9 => ColorConst.BLUE_FORMAT,
        < 12 => ColorConst.PURPLE_FORMAT,
        _ => ColorConst.ORANGE_FORMAT,
    };

    /// <summary>
    /// Keeps the same bounds as polishAttrColorFormat; change both together, or tint and text will
    /// disagree.
    /// </summary>
    public static Color polishAttrColor(int star) => star switch
    {
        < 3 => ColorConst.WHITE_COLOR,
        < 6 => ColorConst.GREEN_COLOR,
        < 9 => ColorConst.BLUE_COLOR,
        < 12 => ColorConst.PURPLE_COLOR,
        _ => ColorConst.ORANGE_COLOR,
    };

    /// <summary>
    /// White is for 0 alone, so the steps differ from polishing: 4 stars are blue here, green
    /// there.
    /// </summary>
    public static string wingAwakenColorFormat(byte star) => star switch
    {
        0 => ColorConst.WHITE_FORMAT,
        < 4 => ColorConst.GREEN_FORMAT,
        < 7 => ColorConst.BLUE_FORMAT,
        < 10 => ColorConst.PURPLE_FORMAT,
        _ => ColorConst.ORANGE_FORMAT,
    };

    /// <summary>For an aptitude value.</summary>
    public static string ziZhiColorFormat(float num) => num switch
    {
        < 60 => ColorConst.BLUE_FORMAT,
        <= 100 => ColorConst.PURPLE_FORMAT,
        _ => ColorConst.ORANGE_FORMAT,
    };

    public static string LableTextBold(string text) => $"[b]{text}[/b]";

    // ---- names of sprites and elements --------------------------------------------------------------------------------

    /// <summary>The frame of an item slot by the item's quality.</summary>
    public static string getItemFrameNameByColor(int color) => color switch
    {
        2 => "frame_item_G",
        3 => "frame_item_B",
        4 => "frame_item_P",
        5 => "frame_item_O",
        6 => "frame_item_R",
        7 => "frame_item_Pink",
        _ => "frame_item_W",
    };

    /// <summary>
    /// The suffix goes on the fallback too: 2 gives "frame_item_G1", an unknown quality
    /// "frame_item_W1".
    /// </summary>
    public static string getItemFrameNameByColor2(int color) => getItemFrameNameByColor(color) + "1";

    public static string GetRankSpriteName(byte rank) => rank switch { 1 => "icon_LVone", 2 => "icon_LVtwo", 3 => "icon_LVthree", _ => "" };

    /// <summary>Three levels share a badge; level 0 has none.</summary>
    public static string? GetVipSpriteName(byte vip) => vip switch { 0 => null, < 4 => "Vip_ch_1", < 7 => "Vip_ch_4", < 10 => "Vip_ch_7", _ => "Vip_ch_10" };

    /// <summary>
    /// A null sprite is skipped; level 0 has a null name, which is replaced before it is assigned.
    /// </summary>
    public static void SetVipSprite(Sprite? sprite, byte vipLevel) => sprite?.SpriteName = GetVipSpriteName(vipLevel) ?? "";

    public static string GetAttTypeImageName(int id) => id == 1 ? "chongwu_wg" : "chongwu_fg";

    public static string ElementName(int elem) => elem switch
    {
        1 => LanguageManager.GetWord("Common.AttPhy"),
        2 => LanguageManager.GetWord("Common.AttMag"),
        _ => "",
    };

    // ---- times -------------------------------------------------------------------------------------------------------

    public static void ShowTimeToHMS(int time, Label cd) => cd.Text = $"{time / 3600:00}:{time / 60 % 60:00}:{time % 60:00}";

    /// <summary>
    /// Minutes do not wrap into hours: 3725 seconds show as "62:05", where ShowTimeToHMS shows
    /// "01:02:05".
    /// </summary>
    public static void ShowTimeToMS(int time, Label cd) => cd.Text = $"{time / 60:00}:{time % 60:00}";
}
