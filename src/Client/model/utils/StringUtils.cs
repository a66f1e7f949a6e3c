using System.Globalization;

namespace com.game.utils;

/// <summary>Reads the lists that design rows hold as text, such as "[[1,2],[3,4]]", and writes numbers and money for the player.</summary>
public static partial class StringUtils
{
    private const ulong Thousand = 1000, TenThousand = 10_000, Million = 1_000_000, HundredMillion = 100_000_000;

    public static bool isEmpty(string? param) => string.IsNullOrWhiteSpace(param);

    public static bool isEquals(string? param1, string? param2) => param1 != null && param1 == param2;

    /// <summary>Whether a design cell says anything: "0" stands for nothing.</summary>
    public static bool IsValidConfigParam(string? param) => !isEmpty(param) && param != "0";

    /// <summary>The text begins with a capital, where its letters have them.</summary>
    public static string Capital(string text) => text == "" ? "" : char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>A sum of money, from ten thousand on in tens of thousands.</summary>
    public static string formatCurrency(ulong total) =>
        total < TenThousand ? Text(total) : InTenThousands(total, "StringUtils_100");

    /// <summary>Combat power, from a hundred million on in tens of thousands.</summary>
    public static string formatFight(ulong total) =>
        total < HundredMillion ? Text(total) : InTenThousands(total, "StringUtils_300");

    /// <summary>
    /// A large number in whole tens of thousands, with the text of a key. That text is the word behind them, or says with {0} where
    /// they stand; languages that count in thousands write {1}, which is "120K" or "1.23M".
    /// </summary>
    public static string InTenThousands(ulong total, string key) =>
        LanguageManager.GetWord(key) is var text && text.Contains('{') ? Format(text, total / TenThousand, Short(total)) : total / TenThousand + text;

    /// <summary>A large number in thousands or millions.</summary>
    public static string Short(ulong total) => total switch
    {
        < TenThousand => Text(total),
        < Million => Format(LanguageManager.GetWord("Numbers_Thousands"), total / Thousand),
        _ => Format(LanguageManager.GetWord("Numbers_Millions"), Text(total / TenThousand / 100m, "0.##")),
    };

    /// <summary>What a recharge costs; some editions count in cents.</summary>
    public static string ShowMoney(int money) =>
        !GameConst.IsFantiVer && (GameConst.IsEnglishVer || GameConst.IsXinmaZh || GameConst.IsXinmaEn)
            ? Dollars(money)
            : Text(money) + LanguageManager.GetWord("PayView_700");

    /// <summary>A price in the money of the edition.</summary>
    public static string showRMB(int money)
    {
        if (GameConst.IsFantiVer) return "NT " + Text(money);
        if (GameConst.IsEnglishVer || GameConst.IsXinmaZh || GameConst.IsThai || GameConst.IsXinmaEn) return Dollars(money);
        return Text(money) + (GameConst.IsKr ? "₩" : LanguageManager.GetWord("StringUtils_200"));
    }

    /// <summary>Whether a text is a number without sign, of at most so many digits before and behind the point.</summary>
    public static bool IsNumber(string s, int precision, int scale)
    {
        var point = scale > 0 ? s.IndexOf('.') : -1;
        var whole = point < 0 ? s : s[..point];
        return whole.Length > 0 && whole.Length <= precision && whole.All(char.IsAsciiDigit)
            && (point < 0 || s.Length - point - 1 <= scale && s[(point + 1)..].All(char.IsAsciiDigit));
    }

    public static string GetNoSuffixString(string str) => str.LastIndexOf('.') is var dot and >= 0 ? str[..dot] : str;

    /// <summary>What follows the first separator; everything when there is none.</summary>
    public static string RightString(string str, char sep) => str[(str.IndexOf(sep) + 1)..];

    /// <summary>Cuts out what lies between two characters, with the right one: "[3-2]·Forest" becomes "[3-2]Forest" for ']' and '·'.</summary>
    public static string removeMiddleString(string str, char left, char right)
    {
        var kept = After(left);
        return str[..kept] + str[After(right)..];

        int After(char mark) => Math.Max(Math.Min(str.IndexOf(mark) + 1, str.Length - 1), 0);
    }

    /// <summary>How wide a text is: ideographs take two places.</summary>
    public static int GetCharLength(string str) => str.Length + str.Count(static letter => letter is >= '\u4E00' and <= '\u9FFF');

    /// <summary>How alike two texts are, from 0 to 1, by the letters that would have to change.</summary>
    public static float Leven(string value1, string value2)
    {
        var longer = Math.Max(value1.Length, value2.Length);
        if (longer == 0) return 1;

        int[] row = [.. Enumerable.Range(0, value2.Length + 1)];
        for (var i = 1; i <= value1.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j < row.Length; j++)
            {
                var cost = value1[i - 1] == value2[j - 1] ? 0 : 1;
                (diagonal, row[j]) = (row[j], Min(diagonal + cost, row[j - 1] + 1, row[j] + 1));
            }
        }
        return 1 - (float)row[^1] / longer;
    }

    public static int Min(int a, int b, int c) => Math.Min(Math.Min(a, b), c);

    /// <summary>Turns XML's entities back into characters, each once.</summary>
    public static string GetDecodeUrl(string url) =>
        url.Replace("&lt;", "<").Replace("&gt;", ">").Replace("&apos;", "'").Replace("&quot;", "\"").Replace("&amp;", "&");

    /// <summary>A number as every player reads it, wherever the program runs.</summary>
    internal static string Text(IFormattable value, string? format = null) => value.ToString(format, CultureInfo.InvariantCulture);

    internal static string Format(string format, params ReadOnlySpan<object?> values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);

    private static string Dollars(int cents) => "$" + Text(cents / 100f, "G7");
}
