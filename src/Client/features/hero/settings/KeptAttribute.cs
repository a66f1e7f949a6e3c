using System.Globalization;
using System.Reflection;

namespace com.game.module.SystemSetting;

/// <summary>Marks a setting that is kept on this device: as a number, with 1 for yes.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class KeptAttribute(string key, int usual = 0) : Attribute
{
    public string Key => key;

    /// <summary>Until the player has chosen something.</summary>
    public int Usual => usual;

    /// <summary>All roles share it.</summary>
    public bool IsWorld { get; init; }
}

/// <summary>Reads and writes the kept settings of an object.</summary>
internal static class KeptSettings
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static void Load(object settings) => ForEach(settings, static (settings, property, kept) =>
    {
        var number = LocalVarManager.GetInt(kept.Key, kept.Usual, kept.IsWorld);
        object value = property.PropertyType == typeof(bool) ? number == 1 : Convert.ChangeType(number, property.PropertyType, CultureInfo.InvariantCulture);
        property.SetValue(settings, value);
    });

    public static void Save(object settings) => ForEach(settings, static (settings, property, kept) =>
        LocalVarManager.SetInt(kept.Key, Convert.ToInt32(property.GetValue(settings), CultureInfo.InvariantCulture), kept.IsWorld));

    private static void ForEach(object settings, Action<object, PropertyInfo, KeptAttribute> action)
    {
        foreach (var property in settings.GetType().GetProperties(All))
            if (property.GetCustomAttribute<KeptAttribute>() is { } kept) action(settings, property, kept);
    }
}
