/*
 * Tells which edition runs by testing the channel, through Lies against ranges of numbers and
 * through Is against listed ids. The answers overlap, so code that needs exactly one edition must
 * ask in a fixed order, as the private property Edition does when it picks the web services. The
 * properties store nothing and test again at each read.
 */
using static com.game.manager.SDKType;

namespace com.game.consts;

// Which edition this program is. A channel may belong to several.
public static partial class GameConst
{
    // Channels of the English edition
    public const string
        SDK_OFFICIAL_ENGLISH_AD = "001001",
        SDK_OFFICIAL_ENGLISH = "001003",
        SDK_OFFICIAL_ENGLISH2 = "001004",
        SDK_OFFICIAL_ENGLISH3 = "001007",
        SDK_OFFICIAL_ENGLISH4 = "001008",
        SDK_OFFICIAL_ENGLISH5 = "001009",
        SDK_ENGLISH_MOB = "001002",
        SDK_ENGLISH_MOB_SPLIT = "001005",
        SDK_ENGLISH_MOB_OBB = "001006",
        SDK_PARTNER_ENG = "001010",
        SDK_BAIDU_ENG = "001011",
        SDK_TCL_ENG = "001012",
        SDK_APUS_ENG = "001013";

    public const string SDK_KEYBOARD = "000147", SDK_KUAIYONG_ANDROID = "000148";

    public static bool IsSimpleVer => Lies(11, 399);

    /// <summary>Traditional Chinese.</summary>
    public static bool IsFantiVer => Lies(401, 499) || Lies(290401, 290499);
    /// <summary>
    /// This range and the next two lie inside the 401 to 499 of IsFantiVer, so they refine that
    /// answer and do not replace it.
    /// </summary>
    public static bool IsFantiVer_2 => Lies(403, 404);
    public static bool IsFantiVer_4 => Lies(405, 406);
    public static bool IsFantiVer_5 => Lies(407, 408);

    /// <summary>Cantonese.</summary>
    public static bool IsYueyu => Lies(100000, 100200);

    /// <summary>Singapore and Malaysia.</summary>
    public static bool IsXinmaZh => Lies(501, 599) || Lies(290501, 290599);
    public static bool IsXinmaEn => Lies(1101, 1199) || Lies(291101, 291199);

    public static bool IsThai => Lies(2001, 2099) || Lies(292001, 292099);
    public static bool IsKr => Lies(4001, 4002);
    public static bool isOneStore => Is("004002");
    public static bool IsQuickAndroid => Lies(200, 399);
    /// <summary>
    /// A part of IsQuickAndroid; where the two are treated differently, test this one first.
    /// </summary>
    public static bool IsQuickTamb => Lies(300, 399);

    public static bool IsEnglishVer => Is("900002", SDK_OFFICIAL_ENGLISH_AD, SDK_OFFICIAL_ENGLISH, SDK_OFFICIAL_ENGLISH2,
        SDK_OFFICIAL_ENGLISH3, SDK_OFFICIAL_ENGLISH4, SDK_OFFICIAL_ENGLISH5, SDK_ENGLISH_MOB, SDK_PARTNER_ENG, SDK_BAIDU_ENG, SDK_TCL_ENG,
        SDK_APUS_ENG);
    /// <summary>
    /// Does not imply IsEnglishVer: of these three ids only SDK_ENGLISH_MOB is in both lists.
    /// </summary>
    public static bool IsEngMob => Is(SDK_ENGLISH_MOB, SDK_ENGLISH_MOB_SPLIT, SDK_ENGLISH_MOB_OBB);

    // Publishers with an edition of their own
    public static bool IsOstrel => Is("000200");
    public static bool IsFennic => Is("200000", "200001");
    public static bool IsFennicRWPM => Is("000240", "000241", "000242");
    public static bool IsYingYongBao => Is("000028", "000184", "000183");
    public static bool IsVantorTw => Is("000401", "000402", "000403", "290401") || IsFantiVer_2 || IsFantiVer_4 || IsFantiVer_5;
}
