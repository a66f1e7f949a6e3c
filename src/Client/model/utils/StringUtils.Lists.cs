using System.Globalization;
using System.Text.RegularExpressions;

namespace com.game.utils;

/// <summary>A key and the pairs that belong to it.</summary>
public class SingleKeyAndKeyPairArrayData
{
    public string? key;
    public List<KeyValuePair<string, string>> kvList = [];
}

// The lists of design cells. The readers differ in small ways that the cells rely on: whether blanks go before or after the
// brackets, and whether empty items stay. A number that cannot be read is an error everywhere.
public static partial class StringUtils
{
    /// <summary>What divides the numbers of a list, and what divides as well as any delimiter.</summary>
    public static readonly char[] separator = [','];
    public static readonly string[] separator1 = [":"];

    private const StringSplitOptions NoEmpty = StringSplitOptions.RemoveEmptyEntries;

    /// <summary>The text without blanks and outer brackets.</summary>
    public static string GetValueString(string str) => WithoutOuterBrackets(WithoutBlanks(str));

    /// <summary>The items between delimiters; a colon divides too.</summary>
    public static string[] SplitVoString(string str, string delimiter) => GetValueString(str).Split([delimiter, .. separator1], NoEmpty);

    /// <summary>The items of a flat list; empty ones are dropped.</summary>
    public static string[] GetValueListFromString(string str, char separator) =>
        WithoutBlanks(WithoutOuterBrackets(str)).Split(separator, NoEmpty);

    /// <summary>The inner lists of "[[a,b],[c,d]]", as "a,b" and "c,d".</summary>
    public static string[] GetValueListFromString1(string str) => WithoutOuterBrackets(str).Split(["],[", "^"], StringSplitOptions.None);

    /// <summary>The same as "[a,b]" and "[c,d]]": the last one keeps the bracket of the whole. A minus divides too.</summary>
    public static string[] GetValueListFromString2(string str) => Rest(str).Replace("],[", "]-[").Split('-');

    /// <summary>The inner lists of "[[[a]],[[b]]]" as "[[a]]" and "[[b]]]".</summary>
    public static string[] GetValueListFromString3(string str) => Rest(str).Replace("]],[[", "]]-[[").Split('-');

    /// <summary>The pairs of "[[a,b],[c,d]]" as "a,b" and "c,d", without blanks.</summary>
    public static string[] GetValueCost(string str) => [.. SplitVoString(str, "],").Select(WithoutOuterBrackets)];

    /// <summary>The least first and the greatest second number of a list of pairs.</summary>
    public static void GetAttrRange(string str, out int attrMin, out int attrMax)
    {
        attrMin = 0;
        attrMax = 0;
        var isFirst = true;
        foreach (var pair in SplitVoString(str, "],["))
        {
            var ends = pair.Split(',');
            var (from, to) = (Number(ends[0].TrimStart('[')), Number(ends[1].TrimEnd(']')));
            (attrMin, attrMax) = isFirst ? (from, to) : (Math.Min(attrMin, from), Math.Max(attrMax, to));
            isFirst = false;
        }
    }

    /// <summary>The middle numbers of "[{1,2001,5},{1,2002,3}]": the monsters of a wave.</summary>
    public static string[] GetMonsterList(string str)
    {
        var middles = BehindLast().Replace(BehindMiddle().Replace(BeforeMiddle().Replace(WithoutBrackets(str), ""), ""), "");
        return WithoutBlanks(middles.Length > 0 ? middles[..^1] : "").Split(',');
    }

    /// <summary>"[3,[1001,2],[1002,5]]": the key 3 with two pairs. A text of another form gives an empty record.</summary>
    public static SingleKeyAndKeyPairArrayData GetSingleKeyAndKeyPairArrayString(string str)
    {
        var found = KeyWithPairs().Match(str);
        if (!found.Success) return new();
        var pairs = SplitVoString(found.Groups[2].Value, "],[").Select(pair => pair.Split(',', NoEmpty));
        return new() { key = found.Groups[1].Value, kvList = [.. pairs.Select(parts => Pair(parts, 0))] };
    }

    /// <summary>"[{1,[1001,2],[1002,5]},{2,[1003,1]}]": several keys, each with its pairs.</summary>
    public static List<SingleKeyAndKeyPairArrayData> GetGetSingleKeyAndKeyPairArrayList(string str)
    {
        var records = str.Replace("[{", "").Replace("}]", "").Split(["},{", "^"], StringSplitOptions.None);
        return [.. records.Select(record => WithoutBrackets(record).Split(',')).Select(parts => new SingleKeyAndKeyPairArrayData
        {
            key = parts[0],
            kvList = [.. Enumerable.Range(0, parts.Length / 2).Select(pair => Pair(parts, 1 + 2 * pair))],
        })];
    }

    /// <summary>Every number of the text, whatever the brackets say.</summary>
    public static int[] GetArrayStringToInt(string str) => [.. WithoutBrackets(str).Split(separator, NoEmpty).Select(Number)];

    /// <summary>The numbers of each inner list of "[[1,2],[3]]".</summary>
    public static int[][] GetArrayStringToInt2(string str) => [.. str.Split("],[", NoEmpty).Select(GetArrayStringToInt)];

    /// <summary>The numbers of each list of lists of "[[[1,2],[3,4]],[[5,6]]]".</summary>
    public static int[][] GetArrayStringToInt3(string str) => [.. str.Split("]],[[", NoEmpty).Select(GetArrayStringToInt)];

    /// <summary>The numbers of a flat list.</summary>
    public static int[] GetStringToInt(string? str) =>
        str is { Length: >= 3 } ? [.. GetValueString(str).Split(',', NoEmpty).Select(Number)] : [];

    /// <summary>The numbers between the first and the last character.</summary>
    public static uint[] GetStringToUInt(string str) =>
        str.Length < 2 ? [] : [.. WithoutBrackets(str[1..^1]).Split(',', NoEmpty).Select(item => uint.Parse(item, CultureInfo.InvariantCulture))];

    /// <summary>The ids of "[[id, count, chance], ...]"; nothing when there is no such list. Those without a chance are left out.</summary>
    public static uint[]? GetIntArrayFromJson3(string json, bool includeZeroProb, bool uniq)
    {
        if (Json.TryParse(json) is not { IsList: true, Count: > 0 } entries) return null;
        var ids = entries.Where(entry => includeZeroProb || entry[2].Int != 0).Select(entry => (uint)entry[0].Int);
        return [.. uniq ? ids.Distinct() : ids];
    }

    private static string WithoutOuterBrackets(string str) => str.TrimStart('[').TrimEnd(']');

    private static string WithoutBrackets(string str) => str.Replace("[", "").Replace("]", "");

    private static string WithoutBlanks(string str) => str.Replace(" ", "");

    private static string Rest(string str) => str.Length > 0 ? str[1..] : "";

    private static int Number(string item) => int.Parse(item, CultureInfo.InvariantCulture);

    private static KeyValuePair<string, string> Pair(string[] parts, int at) =>
        new(parts.ElementAtOrDefault(at) ?? "", parts.ElementAtOrDefault(at + 1) ?? "");

    [GeneratedRegex(@"\{[0-9]+,")] private static partial Regex BeforeMiddle();
    [GeneratedRegex(@"[0-9]+\},")] private static partial Regex BehindMiddle();
    [GeneratedRegex(@"[0-9]+\}")] private static partial Regex BehindLast();
    [GeneratedRegex(@"\[(\w+),(\[.*\])+\]")] private static partial Regex KeyWithPairs();
}
