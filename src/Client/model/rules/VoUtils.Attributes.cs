using static com.game.consts.PropertyConst;

namespace com.game.utils;

/// <summary>How a bonus is meant: as it is, as a share, or for each level.</summary>
public enum AttrAddType { Fixed, Percent, RatioLv }

// Attributes as text.
public static partial class VoUtils
{
    private const string Colon = "：";
    private const ulong TenThousand = 10_000, HundredThousand = 100_000, HundredMillion = 100_000_000;

    /// <summary>Everybody hits this often without any accuracy.</summary>
    private const ulong BaseHit = 10_000;
    private const uint LevelsOfALife = RoleRebornMode.REBORN_LV;

    public static string GetRoleAttr(int type) => LanguageManager.GetWord($"Role.Attr{type}");
    public static string GetRoleAttrHaveSpace(int type) => LanguageManager.GetWord($"RoleView.Attr{type}");

    /// <summary>Whether an attribute is shown in percent.</summary>
    public static bool IsPercent(int type) => (PropertyConst)type is hit or dodge or crit or flex or hurt_re_p or hurt_re_m
        or ratio_fire_wall or ratio_thunder or ratio_ice_frost or fatal or defFatal;

    /// <summary>The same for rewards, where more attributes are.</summary>
    public static bool isPercentAttr(int type) =>
        IsPercent(type) || (PropertyConst)type is hurt_re or hurt_add or hurt_add_p or hurt_add_m or ratio_element;

    /// <summary>Ten-thousandths in percent, with the digits that they need: 1505 is 15.05%, 1500 is 15.0%, 10000 is 100%.</summary>
    public static string GetAttrPercent(ulong value)
    {
        if (value == 0) return "0";
        var percent = value / 100f;
        var digits = percent % 100 == 0 ? "0" : value % 10 != 0 ? "0.00" : "0.0";
        return StringUtils.Text(percent, digits) + "%";
    }

    public static string GetStringValue(ulong value) => value switch
    {
        >= HundredMillion => LanguageManager.GetWord("VoUtils_500") is var text && text.Contains('{')
            ? StringUtils.InTenThousands(value, "VoUtils_500") : StringUtils.Text(value / (float)HundredMillion, "f2") + text,
        < HundredThousand => $"{value}",
        _ => StringUtils.InTenThousands(value, "VoUtils_600"),
    };

    public static string GetHpStringValue(ulong value) =>
        value < HundredMillion ? $"{value}" : StringUtils.InTenThousands(value, "VoUtils_700");

    /// <summary>What is left of it: both in the same unit, so that they can be compared at a glance.</summary>
    public static string GetHpStringValue(ulong left, ulong whole) =>
        (whole < HundredMillion || left < TenThousand ? $"{left}" : StringUtils.InTenThousands(left, "VoUtils_700")) + $"/{GetHpStringValue(whole)}";

    public static string GetAttrValue(uint propertyType, uint type, uint value) => type switch
    {
        _ when IsPercent((int)propertyType) => GetAttrPercent(value),
        0 => $"{value}",
        1 or 2 => GetAttrPercent(value),
        _ => "",
    };

    /// <summary>Name and value of a row: attribute, kind of value, value.</summary>
    public static string GetAttrStr(uint[] attr) => GetRoleAttr((int)attr[0]) + Colon + GetAttrValue(attr[0], attr[1], attr[2]);

    public static string GetAttrValueStr(AttrAddType type, int value, int lv, PropertyConst property) => type switch
    {
        AttrAddType.Fixed => RoleAttrFormat((int)property, (uint)value, false, false, false, Colon, "", "", false),
        AttrAddType.Percent => GetAttrPercent((uint)value),
        AttrAddType.RatioLv => GetAttrValueStr(AttrAddType.Fixed, value * lv, lv, property),
        _ => "",
    };

    /// <summary>The general form: name, separator and value, each in its colour format.</summary>
    public static string RoleAttrFormat(int type, ulong value, bool useColorFormat, bool needAttrName, bool needHitBase, string separator,
        string color1, string color2, bool needSpace)
    {
        var isHit = needHitBase && type == (int)hit;
        var text = IsPercent(type) ? GetAttrPercent(isHit ? value + BaseHit : value) : GetStringValue(value);
        var name = needAttrName ? (needSpace ? GetRoleAttrHaveSpace(type) : GetRoleAttr(type)) + separator : "";
        return useColorFormat ? ColorUtils.SetTextColor(name, text, color1, color2) : name + text;
    }

    /// <summary>Name, separator and value without any colour.</summary>
    public static string PlainAttribute(int type, ulong value, string separator, bool needHitBase = false) =>
        RoleAttrFormat(type, value, false, true, needHitBase, separator, "", "", false);

    /// <summary>What an actor has of an attribute, as on the character sheet.</summary>
    public static string RoleAttrFormat(BaseRoleVo roleVo, int type, bool useColorFormat) => RoleAttrFormat(type, roleVo.GetAttrValueById(type),
        useColorFormat, true, true, Colon, ColorConst.Color4_format, ColorConst.Color1_format, true);

    public static string RoleAttrFormat1(int type, string value) =>
        StringUtils.Format(LanguageManager.GetWord("Language.Format1"), GetRoleAttr(type), value);

    public static string RoleAttrFormat2(PropertyConst type, ulong value, int per, bool useColorFormat, string color1, string color2)
    {
        var text = per == 1 ? (type == hit ? value + BaseHit : value) / 100 + "%" : $"{value}";
        var name = GetRoleAttr((int)type);
        return useColorFormat ? ColorUtils.SetTextColor(name, text, color1, color2) : name + text;
    }

    /// <summary>A level as one text, or split into finished lives and the level in this one.</summary>
    public static (string First, string? Second) GetLevelString(uint lvl, bool isSplit)
    {
        if (lvl <= LevelsOfALife) return isSplit ? ("", $"{lvl}") : (LanguageManager.WithUnit($"{lvl}", "VoUtils_900"), null);
        var lives = (lvl - 1) / LevelsOfALife;
        var rest = lvl - lives * LevelsOfALife;
        return isSplit ? ($"{lives}", $"{rest}")
            : (LanguageManager.WithUnit($"{lives}{LanguageManager.GetWord("VoUtils_800")}{rest}", "VoUtils_900"), null);
    }

    /// <summary>Puts a prefix before every letter: numbers made of sprites are written so.</summary>
    public static StringPlus ConvertToColorStr(string val, string colorPrefix)
    {
        var text = new StringPlus();
        foreach (var letter in val)
            if (letter != ' ') text = text + colorPrefix + letter;
        return text;
    }

    /// <summary>A text of several lines: its table writes them as "\n".</summary>
    public static string GetWordWithLine(string key) => LanguageManager.GetWord(key).Replace("\\n", "\n");
}
