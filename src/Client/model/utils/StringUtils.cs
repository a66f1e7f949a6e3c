using System.Globalization;

namespace com.game.utils;

/// <summary>Reads the lists that design rows hold as text, such as "[[1,2],[3,4]]".</summary>
public static partial class StringUtils
{
    /// <summary>The items of a flat list; empty ones are dropped.</summary>
    public static string[] GetValueListFromString(string str, char separator) =>
        WithoutOuterBrackets(str).Replace(" ", "").Split(separator, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The inner lists of "[[a,b],[c,d]]", as "a,b" and "c,d".</summary>
    public static string[] GetValueListFromString1(string str) => WithoutOuterBrackets(str).Split("],[");

    /// <summary>Every number of the text, whatever the brackets say.</summary>
    public static int[] GetArrayStringToInt(string str) =>
        [.. str.Replace("[", "").Replace("]", "").Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(item => int.Parse(item, CultureInfo.InvariantCulture))];

    private static string WithoutOuterBrackets(string str) => str.TrimStart('[').TrimEnd(']');
}
