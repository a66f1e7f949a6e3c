/*
 * Looks up the members of a class by name when a script first asks for them. Of keeps one table
 * per class and Find one answer per name, so reflection is done once for each. Make walks from the
 * class up through its base classes and wraps what it finds in a Member, whose Read and Write
 * reach the field or property, or hand out a nested class or a group of overloads.
 */
using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>The members of a class by name, hidden and inherited ones too: a repair must reach what the repaired method reaches.</summary>
[NoSlots]
internal sealed class MemberTable
{
    /// <summary>
    /// Reflection does not show a base class's private members through a derived class, so each
    /// class is asked for its own and Make does the climbing.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<Type, MemberTable> Known = [];

    private readonly Dictionary<string, Member?> _members = [];
    private readonly Type _type;

    private MemberTable(Type type)
    {
        _type = type;
        // Without the static flag the type initializer stays out, which is no way to make an
        // object.
        Constructors = new($"new {type.Name}", [.. type.GetConstructors(Declared & ~BindingFlags.Static).Select(constructor => new Callable(constructor))]);
    }

    public MethodGroup Constructors { get; }

    public static MemberTable Of(Type type) => Known.TryGetValue(type, out var table) ? table : Known[type] = new(type);

    /// <summary>
    /// A name that does not exist is remembered as null, so asking again does not search again.
    /// </summary>
    public Member? Find(string name) => _members.TryGetValue(name, out var member) ? member : _members[name] = Make(name);

    private Member? Make(string name)
    {
        var methods = new List<MethodInfo>();
        // Going from the class upwards lets the nearest declaration win. A field, property or
        // nested class ends the search at once, while methods are gathered to the top, since base
        // classes may add overloads.
        for (var type = _type; type != null; type = type.BaseType)
        {
            foreach (var member in type.GetMember(name, Declared))
                switch (member)
                {
                    // Once a method of this name was found further down, it hides a base class's
                    // field, as in C#.
                    case FieldInfo field when methods.Count == 0: return new FieldMember(field);
                    case PropertyInfo property when methods.Count == 0 && property.GetIndexParameters().Length == 0: return new PropertyMember(property);
                    case Type nested when methods.Count == 0: return new NestedClass(nested);
                    // An override shares its base definition with what it overrides, so only the
                    // lowest one is kept. A method hidden with "new" has a definition of its own
                    // and is added as well; at equal cost MethodGroup takes the derived one, which
                    // comes first.
                    case MethodInfo method when !methods.Exists(known => known.GetBaseDefinition() == method.GetBaseDefinition()): methods.Add(method); break;
                }
        }
        return methods.Count == 0 ? null : new MethodMember(new(name, [.. methods.Select(method => new Callable(method))]));
    }
}

internal abstract class Member
{
    public abstract object? Read(object? target);

    public virtual void Write(object? target, object? value) => throw new MemberAccessException("a method or class cannot be set; hotfix.replace replaces methods");
}

internal sealed class FieldMember(FieldInfo field) : Member
{
    public override object? Read(object? target) => field.GetValue(target);
    public override void Write(object? target, object? value) => field.SetValue(target, LuaConversion.To(value, field.FieldType));
}

internal sealed class PropertyMember(PropertyInfo property) : Member
{
    /// <summary>
    /// The getter's own exception comes through, not one wrapped in a TargetInvocationException, so
    /// scripts see the real message.
    /// </summary>
    public override object? Read(object? target) => property.GetValue(target, BindingFlags.DoNotWrapExceptions, null, null, null);

    public override void Write(object? target, object? value) =>
        property.SetValue(target, LuaConversion.To(value, property.PropertyType), BindingFlags.DoNotWrapExceptions, null, null, null);
}

internal sealed class NestedClass(Type type) : Member
{
    public override object Read(object? target) => type;
}

internal sealed class MethodMember(MethodGroup methods) : Member
{
    public MethodGroup Methods => methods;
    /// <summary>
    /// The group is not tied to the target: a script has to pass the object as the first argument,
    /// where Callable looks for it.
    /// </summary>
    public override object Read(object? target) => methods;
}
