using System.Text.RegularExpressions;

namespace Lanternvale.Roads;

/// <summary>Texts as the player reads them.</summary>
internal static partial class Words
{
    /// <summary>Without tags, and with one blank between any two words.</summary>
    public static string Plain(string text) => Blanks().Replace(Tags().Replace(text, ""), " ").Trim();

    public static string Of(SceneObject widget) =>
        string.Join(' ', widget.GetAllBelow<Label>().Select(static label => Plain(label.Text)).Where(static text => text != ""));

    /// <summary>Whether a text holds some words; a key of the language stands for its text, whatever is filled into it.</summary>
    public static bool Holds(string text, string words) => Matches(text, words, whole: false);

    public static bool Is(string text, string words) => Matches(text, words, whole: true);

    public static string Quote(string words) => LanguageManager.ContainsKey(words) ? $"{words} (\"{Plain(LanguageManager.GetWord(words))}\")" : $"\"{words}\"";

    private static bool Matches(string text, string words, bool whole)
    {
        text = Plain(text);
        if (!LanguageManager.ContainsKey(words))
            return whole ? text.Equals(Plain(words), StringComparison.OrdinalIgnoreCase) : text.Contains(Plain(words), StringComparison.OrdinalIgnoreCase);
        var pattern = string.Join(".*", Gaps().Split(Plain(LanguageManager.GetWord(words))).Select(static piece => Regex.Escape(piece.Trim())));
        return text != "" && Regex.IsMatch(text, whole ? $"^{pattern}$" : pattern);
    }

    /// <summary>Where a text has room for a value.</summary>
    [GeneratedRegex(@"\[\{\d+\}\]|\{\d+(?:[:,][^}]*)?\}")]
    public static partial Regex Gaps();

    [GeneratedRegex(@"\[(?:[0-9A-Fa-f]{6}|-|/?[bius]|url=[^\]]*|/url)\]")]
    private static partial Regex Tags();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
