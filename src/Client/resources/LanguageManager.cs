using Lanternvale.Engine;

namespace com.game.manager;

/// <summary>The texts that the client shows, by key.</summary>
public static partial class LanguageManager
{
    private static readonly Dictionary<string, string> _words = [];

    public static string GetWord(string key)
    {
        if (_words.TryGetValue(key, out var text))
            return text;
        Log.Error("【严重】:语言包找不到如下的翻译：" + key);
        return "";
    }

    public static string GetWord(string key, string param) => GetWord(key).Replace("{1}", param);
}
