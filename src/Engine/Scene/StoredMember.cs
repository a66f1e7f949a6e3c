/*
 * Finds the public fields and marked properties of a component type that are stored, and turns
 * each into compiled accessors. Of gathers them once per type, base types first, and keeps the
 * result in a locked cache. Get and Set handle a single boxed value, while CopyAll compiles one
 * method for a whole group of members. On builds the member access that all of these share.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Lanternvale.Engine;

/// <summary>One value of a component that templates set by name and copies carry over.</summary>
public sealed class StoredMember
{
    private static readonly Dictionary<Type, StoredMember[]> Cache = [];
    private readonly MemberInfo _member;
    /// <summary>
    /// Compiling is slow, so each accessor is compiled on its first use; a member that only goes
    /// through CopyAll never needs its own.
    /// </summary>
    private readonly Lazy<Func<Component, object?>> _get;
    private readonly Lazy<Action<Component, object?>> _set;

    private StoredMember(MemberInfo member, Type type)
    {
        Name = member.Name;
        Type = type;
        Owner = member.DeclaringType!;
        HoldsReferences = Copier.MayHoldReferences(type);
        _member = member;
        var target = Expression.Parameter(typeof(Component));
        var value = Expression.Parameter(typeof(object));
        var access = On(Expression.Convert(target, Owner));
        _get = new(() => Expression.Lambda<Func<Component, object?>>(Expression.Convert(access, typeof(object)), target).Compile());
        // The conversion unboxes without changing the type: a boxed int for a float member throws,
        // and so does null for a plain value type.
        _set = new(() => Expression.Lambda<Action<Component, object?>>(Expression.Assign(access, Expression.Convert(value, type)), target, value).Compile());
    }

    public string Name { get; }
    public Type Type { get; }
    public Type Owner { get; }

    /// <summary>The value is, or may contain, an object or component, which a copy must replace by its own.</summary>
    public bool HoldsReferences { get; }

    public object? Get(Component component) => _get.Value(component);

    public void Set(Component component, object? value) => _set.Value(component, value);

    /// <summary>One method that copies all these values from one component to another without looking at any of them.</summary>
    internal static Action<Component, Component> CopyAll(Type type, IEnumerable<StoredMember> members)
    {
        // Casts both components once into typed locals, so values are assigned without boxing.
        // References are carried over as they are, so a member whose references need translating
        // must not be passed in. Both components must be of the given type or derived from it.
        var from = Expression.Parameter(typeof(Component));
        var to = Expression.Parameter(typeof(Component));
        var source = Expression.Variable(type);
        var target = Expression.Variable(type);
        var body = Expression.Block([source, target],
        [
            Expression.Assign(source, Expression.Convert(from, type)),
            Expression.Assign(target, Expression.Convert(to, type)),
            .. members.Select(member => Expression.Assign(member.On(target), member.On(source))),
        ]);
        return Expression.Lambda<Action<Component, Component>>(body, from, to).Compile();
    }

    /// <summary>
    /// The type must be Component or derive from it, since the recursion ends there. The nested
    /// call may take the lock again because it is on the same thread. Callers get the cached array
    /// itself and must not change it.
    /// </summary>
    internal static StoredMember[] Of(Type type)
    {
        lock (Cache)
        {
            if (Cache.TryGetValue(type, out var known)) return known;
            var inherited = type == typeof(Component) ? [] : Of(type.BaseType!);
            return Cache[type] = [.. inherited, .. Own(type)];
        }
    }

    private MemberExpression On(Expression component) => Expression.MakeMemberAccess(component, _member);

    private static IEnumerable<StoredMember> Own(Type type)
    {
        // DeclaredOnly leaves out inherited members, which Of has already taken from the base
        // type.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        // GetMembers promises no order; sorting by token gives a fixed one, with fields before
        // properties.
        foreach (var member in type.GetMembers(own).OrderBy(m => m.MetadataToken))
        {
            // Fields are stored unless they are readonly, hold a delegate or are marked NotStored.
            if (member is FieldInfo { IsInitOnly: false } field && !typeof(Delegate).IsAssignableFrom(field.FieldType)
                && !field.IsDefined(typeof(NotStoredAttribute)))
                yield return new(field, field.FieldType);
            // Properties are stored only when marked, and an override needs the mark itself.
            if (member is PropertyInfo { CanRead: true, CanWrite: true } property && property.IsDefined(typeof(StoredAttribute), inherit: false))
                yield return new(property, property.PropertyType);
        }
    }
}
