using System.Globalization;
using com.game.Public.core;

namespace com.game.consts;

/// <summary>Named values kept as text: one number, or a list in brackets. Scripts fill and read them.</summary>
public class ConfigConst : Singleton<ConfigConst>
{
    public readonly Dictionary<string, string> configDatas = [];

    /// <summary>0 when the name is unknown or its text is no number.</summary>
    public int GetConfigData(string name) =>
        int.TryParse(configDatas.GetValueOrDefault(name), CultureInfo.InvariantCulture, out var value) ? value : 0;

    /// <summary>The numbers between the first and the last character; none when the name is unknown.</summary>
    public List<int> GetConfigDatas(string name) =>
        configDatas.TryGetValue(name, out var text)
            ? [.. text[1..^1].Split(',').Select(item => int.Parse(item, CultureInfo.InvariantCulture))]
            : [];
}
