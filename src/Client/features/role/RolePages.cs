using System.Reflection;

namespace com.game.module.Role;

/// <summary>The pages of the character window, named like their roots in its template. The dot of a tab has the name of its toggle for a key.</summary>
public enum RolePage
{
    Property,
    GuardSpriteView,
    Closet,
    DragonSpirit,
    DragonVein,
    Halidom,
    RebornMask,
}

/// <summary>On a static method that makes a <see cref="TabPage"/> of the page's root.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RolePageAttribute(RolePage page) : Attribute
{
    public RolePage Page => page;
}

/// <summary>Knows who fills which page of the character window. A page that nobody fills has no tab.</summary>
public static class RolePages
{
    private const BindingFlags OwnMethods = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<RolePage, Func<SceneObject, TabPage>> Known = (
        from type in typeof(RolePages).Assembly.GetTypes()
        from method in type.GetMethods(OwnMethods)
        from entry in method.GetCustomAttributes<RolePageAttribute>()
        select (entry.Page, method.CreateDelegate<Func<SceneObject, TabPage>>())).ToDictionary();

    public static Dictionary<RolePage, TabPage> In(SceneObject window) =>
        Known.ToDictionary(static known => known.Key, known => known.Value(window.Find($"{known.Key}")!));
}
