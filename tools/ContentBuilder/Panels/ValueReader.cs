/*
 * Read picks a conversion by the member's type: texts go through readText, colours through the
 * palette and references through a search of the object tree, while enums, lists, vectors and
 * numbers are parsed here. TemplateMaker calls it once all objects and components exist, since a
 * reference may point anywhere in the template. Text that does not fit throws an error at the
 * setting's place.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>Turns what a template says into values of the types that components store.</summary>
internal sealed class ValueReader(Palette palette, Func<Setting, string> readText)
{
    private static readonly char[] Separators = [',', ' '];

    /// <param name="near">References are looked for around this object first.</param>
    public object? Read(Setting setting, Type type, SceneObject near)
    {
        var text = setting.Value;
        if (type == typeof(string)) return readText(setting);
        if (type == typeof(bool)) return text switch
        {
            "yes" or "true" => true,
            "no" or "false" => false,
            _ => throw setting.Place.Error($"{setting.Name} is yes or no, not '{text}'"),
        };
        if (type == typeof(Color)) return palette.Find(text) ?? throw setting.Place.Error($"'{text}' is no colour: write RRGGBB or a name from {Palette.File}");
        if (type == typeof(SceneObject)) return Refer(setting, near);
        if (type == typeof(Transform)) return Refer(setting, near).Transform;
        if (type.IsSubclassOf(typeof(Component)))
            return Refer(setting, near).Get(type) ?? throw setting.Place.Error($"'{text}' has no {type.Name}");
        // Spaces become commas, the form in which Enum.TryParse combines several names: "A B" is
        // read as "A,B".
        if (type.IsEnum) return Enum.TryParse(type, text.Replace(' ', ','), ignoreCase: true, out var value) ? value
            : throw setting.Place.Error($"{setting.Name} is one of {string.Join(", ", Enum.GetNames(type))}, not '{text}'");
        if (typeof(IList).IsAssignableFrom(type)) return List(setting, type, near);
        if (Vector(setting, type) is { } vector) return vector;
        if (type.IsPrimitive) return Number(setting, type);
        throw setting.Place.Error($"{setting.Name} is a {type.Name}, which cannot be written in a template");
    }

    private static object Number(Setting setting, Type type)
    {
        // The invariant culture reads "0.5" alike on every machine. "1.5" for an int or "300" for
        // a byte ends in the error below.
        try { return Convert.ChangeType(setting.Value, type, CultureInfo.InvariantCulture); }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw setting.Place.Error($"'{setting.Value}' is no {(type == typeof(float) || type == typeof(double) ? "number" : "whole number that fits")}");
        }
    }

    private static object? Vector(Setting setting, Type type)
    {
        if (type != typeof(Vector2) && type != typeof(Vector3) && type != typeof(Vector4)) return null;
        // The count of numbers must suit the type: "4,5" makes a Vector2, or a Vector3 with z 0,
        // but no Vector4.
        return (Length.Numbers(setting), type.Name) switch
        {
            ([var x, var y], "Vector2") => new Vector2(x, y),
            ([var x, var y], "Vector3") => new Vector3(x, y, 0),
            ([var x, var y, var z], "Vector3") => new Vector3(x, y, z),
            ([var x, var y, var z, var w], "Vector4") => new Vector4(x, y, z, w),
            _ => throw setting.Place.Error($"{setting.Name} does not take '{setting.Value}'"),
        };
    }

    private IList List(Setting setting, Type type, SceneObject near)
    {
        var itemType = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        // Texts may hold commas and spaces, so only "|" parts them. Other items part at either,
        // and empty ones drop out: "1, 2,,3" gives three.
        var items = setting.Value.Split(itemType == typeof(string) ? ['|'] : Separators, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var values = Array.CreateInstance(itemType, items.Length);
        // Each item goes back through Read with the setting's own name and place, so texts,
        // references and errors work as for single values.
        for (var i = 0; i < items.Length; i++) values.SetValue(Read(setting with { Value = items[i] }, itemType, near), i);
        return type.IsArray ? values : (IList)Activator.CreateInstance(type, values)!;
    }

    /// <summary>An object by path, or by its plain name: the nearest one, looking below this object, then around each one above it.</summary>
    private static SceneObject Refer(Setting setting, SceneObject near)
    {
        if (setting.Value == ".") return near;
        // Starts at the object itself and climbs to the root. At each level a path is tried before
        // a plain name, so a match below this object wins over one elsewhere.
        for (var above = near; above != null; above = above.Parent)
            if ((above.Find(setting.Value) ?? Below(above, setting.Value)) is { } found) return found;
        throw setting.Place.Error($"{setting.Name}: there is no object '{setting.Value}' in this template");
    }

    private static SceneObject? Below(SceneObject at, string name)
    {
        // Depth first: all that lies below one child is searched before the next child.
        foreach (var child in at.Children)
            if ((child.Name == name ? child : Below(child, name)) is { } found) return found;
        return null;
    }
}
