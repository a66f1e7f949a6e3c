/*
 * Gives types and script values the short names that error messages and method signatures show to
 * script writers.
 */
namespace com.game.module.Hotfix;

/// <summary>Types as scripts write them.</summary>
[NoSlots]
internal static class TypeNames
{
    private static readonly Dictionary<Type, string> Short = new()
    {
        [typeof(bool)] = "bool", [typeof(string)] = "string", [typeof(object)] = "object", [typeof(float)] = "float", [typeof(double)] = "double",
        [typeof(sbyte)] = "sbyte", [typeof(byte)] = "byte", [typeof(short)] = "short", [typeof(ushort)] = "ushort",
        [typeof(int)] = "int", [typeof(uint)] = "uint", [typeof(long)] = "long", [typeof(ulong)] = "ulong",
    };

    public static string Of(Type type)
    {
        // A by-ref parameter reads like its plain type, and arrays are built from the inside out:
        // int[][] becomes "int[]" plus "[]".
        if (type.IsByRef) return Of(type.GetElementType()!);
        if (type.IsArray) return Of(type.GetElementType()!) + "[]";
        // Types without a short name lose their generic suffix, so List`1 becomes "List".
        return Short.TryGetValue(type, out var name) ? name : type.Name.Split('`')[0];
    }

    public static string OfValue(object? value) => value switch
    {
        null => "nil",
        LuaTable => "table",
        LuaFunction => "function",
        Type type => $"class {type.Name}",
        _ => Of(value.GetType()),
    };
}
