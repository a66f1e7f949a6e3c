using System.Reflection;

namespace Lanternvale.Tests;

/// <summary>Every declared class of the protocol, found by reflection.</summary>
internal static class Catalogue
{
    public static readonly Type[] Messages = Classes("Proto", type => type.GetMethod("getCode") is not null);
    public static readonly Type[] Structures = Classes("PCustomDataType", _ => true);

    public static readonly MethodInfo[] Requests =
        [.. Classes("Proto", type => type.Name.StartsWith("Module_"))
            .SelectMany(type => type.GetMethods().Where(method => method.Name.StartsWith("write_")))];

    private static Type[] Classes(string space, Func<Type, bool> isWanted) =>
        [.. typeof(BaseProto).Assembly.GetExportedTypes().Where(type => type.Namespace == space && isWanted(type))];

    /// <summary>The declared fields in wire order, those of a shape first, without the extra data of the base.</summary>
    public static FieldInfo[] Fields(Type type) =>
        type == typeof(BaseProto) || type == typeof(object) ? []
            : [.. Fields(type.BaseType!), .. type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)];

    /// <summary>Module and sub number at the end of a name.</summary>
    public static (int Module, int Sub) CodeOf(string name)
    {
        string[] parts = name.Split('_');
        return (int.Parse(parts[^2]), int.Parse(parts[^1]));
    }
}
