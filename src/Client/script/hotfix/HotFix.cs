using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>
/// Replaces methods of the game by functions of a script while the game runs. A method is named "OpenView", or "Load(string, int)" where
/// the class has several of that name; a constructor is called "new", a property's parts "get_url" and "set_url".
/// </summary>
[NoSlots]
public static class HotFix
{
    /// <summary>Whether this program was built with places for replacements; quick inner builds have none.</summary>
    public static bool IsWoven => PlaceOf(typeof(AppNet).Assembly.GetType("com.game.Main")!.GetMethod(nameof(Main.doHandler))!) != null;

    internal static void Replace(object? type, string name, LuaFunction function)
    {
        var method = MethodNames.Find(ClassOf(type), name);
        var place = PlaceOf(method) ?? throw new InvalidOperationException(
            $"{method.DeclaringType!.Name}.{name} has no place for a replacement: the program was built without them, or the method belongs to the bridge itself");
        place.SetValue(null, new Slot(new Replacement(method, function).Call));
    }

    internal static void Restore(object? type, string name) => PlaceOf(MethodNames.Find(ClassOf(type), name))?.SetValue(null, null);

    /// <summary>The method's own body, whether it is replaced or not, as a function of the script.</summary>
    internal static object? Original(object? type, string name) =>
        MethodNames.Find(ClassOf(type), name) is MethodInfo method ? new OwnBody(method, PlaceOf(method)) : null;

    private static Type ClassOf(object? type) => type as Type ?? ClassNames.Find((string)type!);

    /// <summary>A woven method begins with reading its place.</summary>
    private static FieldInfo? PlaceOf(MethodBase method)
    {
        const byte readStaticField = 0x7E;
        if (method.GetMethodBody()?.GetILAsByteArray() is not [readStaticField, .. var rest]) return null;
        var field = method.Module.ResolveField(BitConverter.ToInt32(rest),
            method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : null);
        return field?.FieldType == typeof(Slot) ? field : null;
    }
}
