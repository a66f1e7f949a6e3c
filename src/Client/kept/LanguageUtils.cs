namespace com.game.utils;

public static class LanguageUtils
{
    private static readonly string[] Attributes =
    [
        "Str", "Agi", "Phy", "Wit", "Hp", "Mp", "AttPMin", "AttPMax", "AttMMin", "AttMMax",
        "DefP", "DefM", "Hit", "Dodge", "Crit", "CritRatio", "Flex", "HurtRe", "Speed", "Luck",
    ];

    /// <summary>The name of an attribute by its number from 1 on; "" for any other.</summary>
    public static string GetAttrString(int type) =>
        type >= 1 && type <= Attributes.Length ? LanguageManager.GetWord("Equip." + Attributes[type - 1]) : LanguageManager.GetWord("");
}
