using Lanternvale.Engine;

namespace com.game.manager;

/// <summary>The texts that the client shows, by key.</summary>
public static partial class LanguageManager
{
    private static readonly Dictionary<string, string> _words = [];

    /// <summary>Takes a table of texts, one "key:text" a line up to the first empty one. What an earlier table holds beyond it stays.</summary>
    public static void SetUp(string data)
    {
        foreach (var line in data.AsSpan().EnumerateLines())
        {
            if (line.IsEmpty) break;
            if (line.IndexOf(':') is var colon and >= 0) _words[line[..colon].ToString()] = line[(colon + 1)..].ToString();
        }
        IsInited = true;
    }

    public static bool IsInited { get; set; }

    public static bool ContainsKey(string key) => _words.ContainsKey(key);

    public static string GetWord(string key)
    {
        if (_words.TryGetValue(key, out var text))
            return text;
        Log.Error("【严重】:语言包找不到如下的翻译：" + key);
        return "";
    }

    public static string GetWord(string key, string param) => GetWord(key).Replace("{1}", param);
}
