using System.Globalization;

namespace com.game.Public.core;

/// <summary>
/// Small preferences and once-only flags, kept apart for each role of this device unless marked as world-wide. Each key is
/// read from the store once a run: a missing one keeps the default of its first reader until it is set.
/// </summary>
public static class LocalVarManager
{
    private static readonly Dictionary<string, string> cache = [];

    public static void SetInt(string key, int value, bool isWorld = false)
    {
        var fullKey = isWorld ? key : OfRole(key);
        cache[fullKey] = Text(value);
        App.Settings.SetInt(fullKey, value);
    }

    public static int GetInt(string key, int defaultValue = 0, bool isWorld = false)
    {
        var fullKey = isWorld ? key : OfRole(key);
        return int.Parse(Remember(fullKey, () => Text(App.Settings.GetInt(fullKey, defaultValue))), CultureInfo.InvariantCulture);
    }

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static bool GetBool(string key) => GetInt(key) != 0;

    public static void SetString(string key, string value)
    {
        cache[OfRole(key)] = value;
        App.Settings.SetText(OfRole(key), value);
    }

    public static string GetString(string key, string defaultValue = "")
    {
        var fullKey = OfRole(key);
        return Remember(fullKey, () => App.Settings.GetText(fullKey, defaultValue));
    }

    public static void SetFloat(string key, float value)
    {
        cache[OfRole(key)] = Text(value);
        App.Settings.SetFloat(OfRole(key), value);
    }

    public static float GetFloat(string key, float defaultValue = 0)
    {
        var fullKey = OfRole(key);
        return float.Parse(Remember(fullKey, () => Text(App.Settings.GetFloat(fullKey, defaultValue))), CultureInfo.InvariantCulture);
    }

    /// <summary>Forgets which start-up steps this role has reported.</summary>
    public static void ResetData()
    {
        foreach (var step in LocalVarConst.NewbieSteps) SetBool(LocalVarConst.NEWBIE_STEP_SEND + step, false);
    }

    private static string OfRole(string key) => MeVo.instance.Id + key;

    private static string Remember(string fullKey, Func<string> read) =>
        cache.TryGetValue(fullKey, out var known) ? known : cache[fullKey] = read();

    private static string Text(IFormattable value) => value.ToString(null, CultureInfo.InvariantCulture);
}
