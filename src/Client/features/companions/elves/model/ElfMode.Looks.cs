namespace com.game.module.Elf;

// The names, colours and signs of qualities and elements.
public sealed partial class ElfMode
{
    private static readonly string[] Qualities = ["N", "R", "SR", "SSR"], Elements = ["sx_bing", "sx_huo", "sx_lei", "sx_guang", "sx_an"];

    /// <summary>What a list may be narrowed to, as a drop-down offers it.</summary>
    public static OrderedDictionary<string, int> m_filters => field ??= new() { [Word("ElfMode_200")] = 0, ["SSR"] = SSR, ["SR"] = SR, ["R"] = R, ["N"] = N };

    public static string GetElfQlty(int q) => Qualities.ElementAtOrDefault(q - 1) ?? Word("ElfMode_300");

    public static int GetElfQult(string text) => Array.IndexOf(Qualities, text) + 1;

    public static string GetElfQultColor(int q) => q switch
    {
        N => ColorConst.GREEN,
        R => ColorConst.BLUE,
        SR => ColorConst.PURPLE,
        SSR => ColorConst.ORANGE,
        _ => "[5b3818]",
    };

    public static string GetElfAttrLvl(int l) => l switch
    {
        1 => ColorConst.OrangeText("S"),
        2 => ColorConst.PurpleText("A"),
        3 => ColorConst.BlueText("B"),
        4 => ColorConst.GreenText("C"),
        _ => "",
    };

    public static string ElfTypeIconByType(uint type) => Elements.ElementAtOrDefault((int)type - 1) ?? "";

    /// <summary>The item that gives an element's elves their stars.</summary>
    public static uint ElfTypeIDByType(uint type) => type >= 1 && type <= Elements.Length ? GoodsConst.ELF_GOODS_LVLUP + type : 0;

    internal static string AttributeLine(KeyValuePair<PropertyConst, int> attribute) =>
        $"[675446]{VoUtils.GetRoleAttr((int)attribute.Key)}: [-][291E1C]{attribute.Value}[-]";
}
