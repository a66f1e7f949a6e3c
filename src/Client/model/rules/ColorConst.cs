/*
 * Gives the interface its colours in two forms: tags written into a text, and Color values for
 * whatever takes a colour directly. The formats of the first group join a tag to the shared ending
 * in Text, so a changed tag carries its format with it. The methods named after colours hand a
 * string and a format to Put, which sets the string in its place. The Color fields are made by Rgb
 * when the class is initialised. Nothing ties the two forms together, so a new shade must be
 * entered in both.
 */
namespace com.game.consts;

/// <summary>
/// The colours of the interface. In texts a tag such as "[09C600]" begins a colour and "[-]" ends it; a format puts a text between both.
/// </summary>
public static class ColorConst
{
    /// <summary>
    /// Has to be const, because the formats below are constants and can only be built from
    /// constants. GREEN + Text, for example, becomes "[09C600]{0}[-]".
    /// </summary>
    private const string Text = "{0}[-]";

    /// <summary>
    /// GRAY2_STR and EquipTipsClolorEnabled have no format here, so whoever uses them must add the
    /// "[-]" that ends the colour. Names with the same shade, such as PURPLE and LoveNameColor, are
    /// written out separately; changing one leaves the other as it was.
    /// </summary>
    public const string
        Color1 = "[5b3818]",
        Color1_format = Color1 + Text,
        Color2 = "[ffffff]",
        Color2_format = Color2 + Text,
        Color3 = "[ba926e]",
        Color3_format = Color3 + Text,
        Color4 = "[9d7354]",
        Color4_format = Color4 + Text,
        Color5 = "[7c7c7c]",
        Color5_format = Color5 + Text,
        LoveNameColor = "[dc36ff]",
        LoveNameColor_F = LoveNameColor + Text,
        WHITE = "[FFFFFF]",
        WHITE_FORMAT = WHITE + Text,
        mBlack = "[4e321e]",
        mBlack_FORMAT = mBlack + Text,
        BLACK = "[000000]",
        BLACK_FORMAT = BLACK + Text,
        GREEN = "[09C600]",
        GREEN_FORMAT = GREEN + Text,
        GREEN_HIGH = "[00d124]",
        GREEN_HIGH_FORMAT = GREEN_HIGH + Text,
        BLUE = "[009CED]",
        BLUE_FORMAT = BLUE + Text,
        PURPLE = "[dc36ff]",
        PURPLE_FORMAT = PURPLE + Text,
        ORANGE = "[FF6600]",
        ORANGE_FORMAT = ORANGE + Text,
        RED = "[FF0001]",
        RED_FORMAT = RED + Text,
        RED2 = "[FF001E]",
        RED2_FORMAT = RED2 + Text,
        GOLD = "[fffc01]",
        GOLD_FORMAT = GOLD + Text,
        DRAKYELLOW = "[ffcc00]",
        DRAKYELLOW_FORMAT = DRAKYELLOW + Text,
        PINK = "[FF49BD]",
        PINK_FORMAT = PINK + Text,
        YELLOW = "[FED600]",
        YELLOW_FORMAT = YELLOW + Text,
        BROWN = "[7A93B1]",
        BROWN_FORMAT = BROWN + Text,
        GRAY_STR = "[7c7c7c]",
        GRAY_FORMAT = GRAY_STR + Text,
        GRAY2_STR = "[aeaeae]",
        CYAN = "[00FFFF]",
        CYAN_FORMAT = CYAN + Text,
        CYAN2 = "[2DB57A]",
        CYAN2_FORMAT = CYAN2 + Text,
        PINK2 = "[FF00E4]",
        PINK2_FORMAT = PINK2 + Text,
        EquipTipsClolorEnabled = "[a0a0a0]",
        RedTrue = "[ff0000]",
        RedTrueFormat = RedTrue + Text,
        Main_GREEN = "[00ff00]",
        Main_GREEN_FORMAT = Main_GREEN + Text;

    /// <summary>
    /// These hold tag and ending in one string, so there is no separate tag to reuse, and a change
    /// to Text does not reach them.
    /// </summary>
    public const string
        Chat_Content_Color_format = "[ffffff]{0}[-]",
        BLUE_FORMAT4 = "[00EBFF]{0}[-]",
        EQUIP_BLUE_FORMAT = "[5CBEE3]{0}[-]",
        TAB_GRAY = "[A9A9A9]{0}[-]",
        CHAT_NAME = "[29f2ff]{0}[-]",
        CHAT_CHANNEL_SYSTEM = "[FF9731]{0}[-]",
        CHAT_CHANNEL_GUILD = "[9CFF00]{0}[-]",
        CHAT_CHANNEL_PRIVATE = "[BA00FF]{0}[-]",
        CHAT_CHANNEL_WORLD = "[FCFF00]{0}[-]",
        CHAT_CHANNEL_TEAM = "[3140FF]{0}[-]",
        CHAT_CHANNEL_CAMP = "[BA00FF]{0}[-]";

    /// <summary>The name of an attribute and its value.</summary>
    public const string Attr_Format = Color2_format + "[5b3818]{1}[-]";

    // Text colours
    public static readonly Color Color1_color = Rgb(0x5B3818), Color2_color = Rgb(0xFFFFFF), Color3_color = Rgb(0xBA926E),
        Color4_color = Rgb(0x9D7354), Color5_color = Rgb(0x7C7C7C), WHITE_COLOR = Rgb(0xFFFFFF), BLACK_COLOR = Rgb(0x000000),
        GREEN_COLOR = Rgb(0x09C600), GREEN_HIGH_COLOR = Rgb(0x00D124), BLUE_COLOR = Rgb(0x009CED), BLUE_COLOR2 = Rgb(0x1F5EFF),
        PURPLE_COLOR = Rgb(0xDC36FF), ORANGE_COLOR = Rgb(0xFF6600), RED2_COLOR = Rgb(0xFF001E), GOLD_COLOR = Rgb(0xFFFC01),
        PINK_COLOR = Rgb(0xFF49BD), YELLOW_COLOR = Rgb(0xFED600), BROWN_COLOR = Rgb(0x7A93B1), GRAY_COLOR = Rgb(0x7C7C7C),
        CYAN_COLOR = Rgb(0x00FFFF), CYAN2_COLOR = Rgb(0x2DB57A), PINK2_COLOR = Rgb(0xFF00E4);

    // Text colours that differ from their tag
    public static readonly Color mBlack_COLOR = Rgb(0xFFFFFF), RED_COLOR = Rgb(0xFF001E), DRAKYELLOW_COLOR = Rgb(0xFFCC01),
        Main_GREEN_COLOR = Rgb(0x2DB57A);

    // Outlines
    public static readonly Color GreenOutline = Rgb(0x417423), BlueOutline = Rgb(0x205F8B), YellowOutline = Rgb(0xA17012),
        GrayOutline = Rgb(0x707070);

    // Gradient ends
    public static readonly Color GreenStart = Rgb(0x5AFF3C), GreenEnd = Rgb(0x266F18), RedStart = Rgb(0xFFDCDC),
        RedEnd = Rgb(0xFF0000), WhiteStart = Rgb(0x266F18), WhiteEnd = Rgb(0x266F18);

    // Hit flash
    public static readonly Color BeAttackStep1Color = Rgb(0xFFBCBC), BeAttackStep2Color = Rgb(0xFF5050),
        BeAttackMaintainColor = Rgb(0xFF140A);

    // Others
    public static readonly Color Blood = Rgb(0x00FF00), purple = Rgb(0xDF1252), orange = Rgb(0xFF3A00), red = Rgb(0xFF0000),
        OtherJobEquipmentMask = Rgb(0xF32200);

    // Floating combat numbers
    public static readonly Color FIGHT_DAMAGE = Rgb(0xFFFFFF), FIGHT_BAOJI = Rgb(0xE400FF), FIGHT_SHENGMING = Rgb(0x00FF24),
        FIGHT_JINGBI = Rgb(0xFFD200), FIGHT_FALI = Rgb(0x00C8F3), FIGHT_SELFBLOOD = Rgb(0xF30000), FIGHT_DEBUFF = Rgb(0xF37E00),
        FIGHT_MISS = Rgb(0xD6D6D6), FIGHT_FIVE_DAMAGE = Rgb(0xFF6600);

    // Sides
    public static readonly Color SIEGE_RED = Rgb(0xFF0000), SIEGE_GREEN = Rgb(0x8CFF53), SIEGE_BLUE = Rgb(0x6CB5FF),
        SIEGE_YELLOW = Rgb(0xFED600), Guild_BLUE = Rgb(0x3AB6F7), Love_PINK = Rgb(0xF863B1);

    /// <summary>
    /// The pattern for the methods below: Color1Text("5") gives "[5b3818]5[-]".
    /// </summary>
    public static string Color1Text(string str) => Put(str, Color1_format);
    public static string BlueText(string str) => Put(str, BLUE_FORMAT);
    public static string Color2Text(string str) => Put(str, Color2_format);
    public static string PurpleText(string str) => Put(str, PURPLE_FORMAT);
    public static string Color3Text(string str) => Put(str, Color3_format);
    public static string OrangeText(string str) => Put(str, ORANGE_FORMAT);
    public static string Color4Text(string str) => Put(str, Color4_format);
    /// <summary>
    /// The tag is FF0001, while RED_COLOR holds FF001E, the shade of RED2; a text coloured by tag
    /// and one coloured by field therefore differ slightly.
    /// </summary>
    public static string RedText(string str) => Put(str, RED_FORMAT);
    public static string Color5Text(string str) => Put(str, Color5_format);
    public static string Red2Text(string str) => Put(str, RED2_FORMAT);
    /// <summary>
    /// Shows the same colour as Color2Text, but the tag is in capitals, so the two results are not
    /// equal as strings.
    /// </summary>
    public static string WhiteText(string str) => Put(str, WHITE_FORMAT);
    public static string GoldText(string str) => Put(str, GOLD_FORMAT);
    public static string mBlackText(string str) => Put(str, mBlack_FORMAT);
    public static string DRAKYELLOWText(string str) => Put(str, DRAKYELLOW_FORMAT);
    public static string BlackText(string str) => Put(str, BLACK_FORMAT);
    public static string PinkText(string str) => Put(str, PINK_FORMAT);
    public static string GreenText(string str) => Put(str, GREEN_FORMAT);
    public static string YellowText(string str) => Put(str, YELLOW_FORMAT);
    /// <summary>
    /// Uses 00EBFF, another blue than the 009CED of BlueText.
    /// </summary>
    public static string BlueText4(string str) => Put(str, BLUE_FORMAT4);
    public static string Pink2Text(string str) => Put(str, PINK2_FORMAT);
    public static string GreenHighText(string str) => Put(str, GREEN_HIGH_FORMAT);

    /// <summary>
    /// Replaces instead of calling string.Format, so braces in str come through as plain characters
    /// and cannot cause a format error. Only "{0}" is filled: a format with a second place, such as
    /// Attr_Format, would keep its "{1}". A null str leaves the tag and its ending with nothing
    /// between them.
    /// </summary>
    private static string Put(string str, string format) => format.Replace("{0}", str);

    /// <summary>
    /// Takes the colour as 0xRRGGBB. For 0x09C600 the shifts give 9, then 0x09C6 &amp; 255 = 198,
    /// then 0; a shift binds tighter than &amp;, so no brackets are needed. Red is not masked, so
    /// bits must not exceed 0xFFFFFF, or red would pass 255.
    /// </summary>
    private static Color Rgb(int bits) => Color.Bytes(bits >> 16, bits >> 8 & 255, bits & 255);
}
