namespace com.game.manager;

/// <summary>The texts that the client shows, by key.</summary>
public static partial class LanguageManager
{
    public const string URL = "Design/zh.assetbundle";

    private static readonly Dictionary<string, string> _words = [];

    public static bool IsInited { get; set; }

    /// <summary>Takes a table of texts, one "key:text" a line up to the first empty one; "\n" in a text breaks the line.
    /// What an earlier table holds beyond it stays.</summary>
    public static void SetUp(string data)
    {
        using var lines = new StringReader(data); // a text may hold a line separator of its own
        while (lines.ReadLine() is { Length: > 0 } line)
            if (line.IndexOf(':') is var colon and >= 0) _words[line[..colon]] = line[(colon + 1)..].Replace("\\n", "\n");
        IsInited = true;
    }

    public static string JoinStringArray(IEnumerable<string> list, string joinValue) => string.Join(joinValue, list);

    /// <summary>An amount with its unit, which follows it unless the unit's text has a gap for it, as "Lv.{0}" has.</summary>
    public static string WithUnit(string amount, string unitKey) =>
        GetWord(unitKey) is var unit && unit.Contains("{0}") ? unit.Replace("{0}", amount) : amount + unit;

    public static bool ContainsKey(string key) => _words.ContainsKey(key);

    /// <summary>The text of a key; "" when there is none.</summary>
    public static string GetWord(string key)
    {
        if (_words.TryGetValue(key, out var text)) return text;
        Log.Error("【严重】:语言包找不到如下的翻译：" + key);
        return "";
    }

    /// <summary>The text with {1} replaced.</summary>
    public static string GetWord(string key, string param) => GetWord(key, [param]);

    /// <summary>The text with {1}, {2} and so on replaced, one after the other.</summary>
    public static string GetWord(string key, params IReadOnlyList<string> param)
    {
        var text = GetWord(key);
        for (var i = 0; i < param.Count; i++) text = text.Replace($"{{{i + 1}}}", param[i]);
        return text;
    }
}
