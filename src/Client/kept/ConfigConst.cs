using System.Globalization;
using com.game.Public.core;

namespace com.game.consts;

/// <summary>Named values kept as text: one number, or a list in brackets. Scripts fill and read them.</summary>
public class ConfigConst : Singleton<ConfigConst>, ISurvivesRelogin
{
    public readonly Dictionary<string, string> configDatas = [];

    /// <summary>0 when the name is unknown or its text is no number.</summary>
    public int GetConfigData(string name) => int.TryParse(Text(name), CultureInfo.InvariantCulture, out var value) ? value : 0;

    /// <summary>The numbers between the first and the last character; none when the name is unknown.</summary>
    public List<int> GetConfigDatas(string name) =>
        Text(name) is { } text ? [.. text[1..^1].Split(',').Select(item => int.Parse(item, CultureInfo.InvariantCulture))] : [];

    private string? Text(string name)
    {
        if (configDatas.TryGetValue(name, out var text)) return text;
        Log.Error($"配置项不存在:{name}");
        return null;
    }
}
