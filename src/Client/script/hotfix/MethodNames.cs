/*
 * Resolves the text by which a script names a method to exactly one method or constructor of a
 * class. Find first collects those with the right name, then narrows them by the argument list if
 * the text has one. Zero or several matches throw, with a message that lists the choices or names
 * the base class that has the method.
 */
using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>Finds the method that a script names.</summary>
[NoSlots]
internal static class MethodNames
{
    /// <summary>
    /// DeclaredOnly leaves inherited methods out, so a script must name the class that declares the
    /// method.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static MethodBase Find(Type type, string text)
    {
        var name = text.Split('(')[0].Trim();
        // Taking Static out of the flags keeps the static constructor from counting as a "new".
        MethodBase[] named = name == "new" ? type.GetConstructors(Own & ~BindingFlags.Static) : [.. type.GetMethods(Own).Where(method => method.Name == name)];
        // "Load(string, int)" gives "(string,int)"; without a bracket wanted is null and each
        // overload matches.
        var wanted = text.Contains('(') ? text[text.IndexOf('(')..].Replace(" ", "") : null;
        var found = named.Where(method => wanted == null || Arguments(method).Replace(" ", "") == wanted).ToArray();
        return found switch
        {
            [var only] => only,
            [] when named.Length == 0 => throw new MissingMethodException($"{type.Name} has no method '{name}' of its own{InBase(type, name)}"),
            [] => throw new MissingMethodException($"{type.Name} has no {text}, but {Choices(named)}"),
            _ => throw new AmbiguousMatchException($"{type.Name} has several: {Choices(named)}"),
        };

        string Choices(MethodBase[] methods) => string.Join(", ", methods.Select(method => name + Arguments(method)));
    }

    private static string Arguments(MethodBase method) => new Callable(method).ToString();

    private static string InBase(Type type, string name)
    {
        for (var above = type.BaseType; above != null; above = above.BaseType)
            if (above.GetMember(name, Own).Length > 0) return $"; {above.Name.Split('`')[0]} has it, for all classes that are made from it";
        return "";
    }
}
