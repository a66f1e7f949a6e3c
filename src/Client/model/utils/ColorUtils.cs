using com.game.data;

namespace com.game.utils;

/// <summary>Puts texts into the colour of a quality, a rank or a rebirth.</summary>
public static class ColorUtils
{
    /// <summary>The tags of quality 1 to 7.</summary>
    public static readonly string[] ColorStrings =
        [ColorConst.Color4, ColorConst.GREEN, ColorConst.BLUE, ColorConst.PURPLE, ColorConst.ORANGE, ColorConst.RED2, ColorConst.PINK];

    public static readonly Color[] colors =
    [
        ColorConst.Color4_color, ColorConst.GREEN_COLOR, ColorConst.BLUE_COLOR, ColorConst.PURPLE_COLOR, ColorConst.ORANGE_COLOR,
        ColorConst.RED2_COLOR, ColorConst.PINK_COLOR,
    ];

    public static string GetColorText(string color, string text) => $"{color}{text}[-]";

    public static string GetEquipColor(int type, string text) => GetColorText(ColorStrings[Math.Clamp(type, 1, ColorStrings.Length) - 1], text);

    public static string GetGoodsColorName(SysItemVo vo) => GetEquipColor(vo.color, vo.name);

    /// <summary>How often a character was reborn, in a colour of its own; many rebirths share the last one.</summary>
    public static string GetRoleRebornColorText(byte reborn) => GetEquipColor(reborn + 1, reborn + LanguageManager.GetWord("ColorUtils_800"));

    public static Color GetColor(int r, int g, int b) => Color.Bytes(r, g, b);

    /// <summary>The highest rank looks like the lowest.</summary>
    public static void SetEqNameColor(Label eqname, int rank) => eqname.Color = colors[rank is >= 1 and <= 6 ? rank - 1 : 0];

    /// <summary>What a quality is called, in its colour.</summary>
    public static string GetColorLanguage(int color) =>
        GetEquipColor(color, LanguageManager.GetWord($"ColorUtils_{(color is >= 0 and <= 7 ? Math.Max(color, 1) : 6)}00"));

    /// <summary>The first three of a ranking stand out.</summary>
    public static string BuildRankColorContent(string content, int rank) => rank switch
    {
        1 => ColorConst.OrangeText(content),
        2 => ColorConst.PurpleText(content),
        3 => ColorConst.BlueText(content),
        _ => ColorConst.Color2Text(content),
    };

    /// <summary>Two texts, each in its colour format; without one, white and brown.</summary>
    public static string SetTextColor(string str1, string str2, string? color1, string? color2) =>
        StringUtils.Format(Or(color1, ColorConst.Color2_format), str1) + StringUtils.Format(Or(color2, ColorConst.Color1_format), str2);

    private static string Or(string? format, string otherwise) => string.IsNullOrEmpty(format) ? otherwise : format;
}
