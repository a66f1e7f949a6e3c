/*
 * Carries out what a script asks of a game object by mapping it to .NET members. Get and Set try a
 * named member first through Find, then fall back to dictionary, list or indexer access. Call
 * covers callables, constructors and delegates, and Count gives the length. A failed lookup
 * throws, and the prelude raises errors on the script's side.
 */
using System.Collections;
using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>
/// What a script does to an object of the game: reads, sets, calls. A <see cref="Type"/> stands for the class itself, with its
/// class-wide members, and makes an object when it is called.
/// </summary>
[NoSlots]
internal static class ScriptMembers
{
    public static object? Get(object target, object? key)
    {
        if (key is string name)
        {
            var found = Find(target, name);
            if (found != null) return found.Value.Member.Read(found.Value.On);
        }
        // Lists keep their .NET numbering, so index 0 is the first item. An index beyond int
        // throws through checked instead of wrapping round to another item.
        return target switch
        {
            IDictionary map when KeyOf(map, key) is { } mapKey => map[mapKey],
            IList list when key is long at => list[checked((int)at)],
            _ => Indexer(target, key, "get_Item").Call([target, key]).FirstOrDefault(),
        };
    }

    public static void Set(object target, object? key, object? value)
    {
        // Arrays need their own branch because reflection shows no set_Item method on them, while
        // a List<T> has one and goes through Indexer.
        if (key is string name && Find(target, name) is { } found) found.Member.Write(found.On, value);
        else if (target is Array array && key is long at) array.SetValue(LuaConversion.To(value, array.GetType().GetElementType()!), at);
        else Indexer(target, key, "set_Item").Call([target, key, value]);
    }

    /// <summary>
    /// A delegate's Invoke is an instance method, so the delegate itself goes in front of the
    /// script's arguments.
    /// </summary>
    public static object?[] Call(object target, object?[] arguments) => target switch
    {
        ICallable callable => callable.Call(arguments),
        Type type => MemberTable.Of(type).Constructors.Call(arguments),
        Delegate function => new MethodGroup("function", [new(function.GetType().GetMethod("Invoke")!)]).Call([function, .. arguments]),
        _ => throw new MissingMethodException($"{target.GetType().Name} cannot be called"),
    };

    /// <summary>
    /// Only an enumerable that is no ICollection is walked to its end; the string "abc" gives 3
    /// this way.
    /// </summary>
    public static int Count(object target) => target switch
    {
        ICollection items => items.Count,
        IEnumerable items => items.Cast<object>().Count(),
        _ => throw new MissingMemberException($"{target.GetType().Name} has no length"),
    };

    private static (Member Member, object? On)? Find(object target, string name)
    {
        // For a Type the members of the class it stands for win over those of Type itself, such as
        // FullName.
        if (target is Type type && MemberTable.Of(type).Find(name) is { } own) return (own, null);
        return MemberTable.Of(target.GetType()).Find(name) is { } member ? (member, target) : null;
    }

    private static object? KeyOf(IDictionary map, object? key)
    {
        // A script's integer is a long, and a boxed long 5 never equals the int key 5, so the key
        // is converted to the map's first generic argument.
        var type = map.GetType().GetGenericArguments() is [var keys, ..] ? keys : typeof(object);
        return LuaConversion.TryTo(key, type, out var converted, out _) ? converted : null;
    }

    private static MethodGroup Indexer(object target, object? key, string accessor) =>
        (MemberTable.Of(target.GetType()).Find(accessor) as MethodMember)?.Methods
        ?? throw new MissingMemberException($"{(target as Type ?? target.GetType()).FullName} has no member '{key}'");
}
