/*
 * Names fixed codes and module numbers as compile-time constants, with no logic of its own. Return
 * codes and the codes in ModuleConst are text, while the protocol modules are integers, so the two
 * kinds of module value cannot be compared directly.
 */
namespace com.game.consts;

/// <summary>Return codes.</summary>
public static class NetConst
{
    /// <summary>
    /// Codes are two characters long and compared as text, so the leading zero counts: "7" does not
    /// equal RET_07. "A0" is no decimal number, so parsing a code as one fails for it.
    /// </summary>
    public const string RET_A0 = "A0",
        RET_00 = "00", RET_01 = "01", RET_02 = "02", RET_03 = "03", RET_04 = "04", RET_05 = "05", RET_06 = "06", RET_07 = "07",
        RET_08 = "08", RET_09 = "09", RET_10 = "10", RET_11 = "11", RET_12 = "12", RET_13 = "13", RET_14 = "14", RET_15 = "15",
        RET_16 = "16", RET_17 = "17", RET_18 = "18", RET_19 = "19", RET_20 = "20", RET_21 = "21", RET_22 = "22", RET_23 = "23",
        RET_24 = "24", RET_25 = "25", RET_26 = "26", RET_27 = "27", RET_28 = "28", RET_29 = "29", RET_30 = "30", RET_31 = "31",
        RET_32 = "32", RET_33 = "33", RET_34 = "34", RET_35 = "35", RET_36 = "36", RET_37 = "37", RET_38 = "38", RET_39 = "39",
        RET_40 = "40", RET_41 = "41", RET_42 = "42", RET_43 = "43", RET_44 = "44", RET_45 = "45", RET_46 = "46", RET_47 = "47",
        RET_48 = "48", RET_49 = "49", RET_50 = "50", RET_51 = "51", RET_52 = "52", RET_53 = "53", RET_54 = "54", RET_55 = "55",
        RET_56 = "56", RET_57 = "57", RET_58 = "58", RET_59 = "59", RET_60 = "60", RET_61 = "61", RET_62 = "62", RET_63 = "63",
        RET_64 = "64", RET_65 = "65", RET_66 = "66", RET_67 = "67", RET_68 = "68", RET_69 = "69", RET_70 = "70", RET_71 = "71",
        RET_72 = "72", RET_73 = "73", RET_74 = "74", RET_75 = "75", RET_76 = "76", RET_77 = "77", RET_78 = "78", RET_79 = "79",
        RET_80 = "80", RET_81 = "81", RET_82 = "82", RET_83 = "83", RET_84 = "84", RET_85 = "85", RET_86 = "86", RET_87 = "87",
        RET_88 = "88", RET_89 = "89", RET_90 = "90", RET_91 = "91", RET_92 = "92", RET_93 = "93", RET_94 = "94", RET_95 = "95",
        RET_96 = "96", RET_97 = "97", RET_98 = "98", RET_99 = "99";
}

/// <summary>Numbers of protocol modules.</summary>
public static class ProtocolConst
{
    /// <summary>
    /// Two values have two names each: MODULE_EIGHT_SIX equals MODULE_SIX (6), and
    /// MODULE_EIGHT_SEVEN equals MODULE_SEVEN (7). A switch cannot list both names of a pair as
    /// separate cases.
    /// </summary>
    public const int MODULE_ONE = 1, MODULE_TWO = 2, MODULE_THREE = 3, MODULE_FOUR = 4, MODULE_FIVE = 5, MODULE_SIX = 6, MODULE_SEVEN = 7,
        MODULE_EIGHT = 8, MODULE_NINE = 9, MODULE_TEN = 10, MODULE_EIGHT_SIX = 6, MODULE_EIGHT_SEVEN = 7;
}

public static class ModuleConst
{
    /// <summary>
    /// Each name is M_ followed by its value. Some values contain letters, so they have to stay
    /// text.
    /// </summary>
    public const string M_100 = "100", M_600 = "600", M_B00 = "B00", M_700 = "700", M_H00 = "H00", M_T00 = "T00", M_M00 = "M00";
}
