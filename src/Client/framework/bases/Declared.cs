using System.Collections.Concurrent;
using System.Reflection;

namespace com.game.Public.core;

/// <summary>A mark by which a feature joins something from its own folder.</summary>
public abstract class DeclarationAttribute : Attribute;

/// <summary>What features declare by marks and by classes of their own. One walk through an assembly finds the marks for all who ask.</summary>
public static class Declared
{
    private const BindingFlags OwnMembers =
        BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Assembly, Lazy<ILookup<Type, (DeclarationAttribute Mark, MemberInfo Member)>>> Marks = [];

    /// <summary>The classes and members that bear this mark, in the order in which they are written.</summary>
    /// <param name="assembly">The game's own, unless another is named.</param>
    public static IEnumerable<(T Mark, MemberInfo Member)> With<T>(Assembly? assembly = null) where T : DeclarationAttribute =>
        Marks.GetOrAdd(assembly ?? typeof(Declared).Assembly, static one => new(() => MarksOf(one))).Value[typeof(T)]
            .Select(static found => ((T)found.Mark, found.Member));

    /// <summary>One of each class that derives from <typeparamref name="T"/>.</summary>
    public static IEnumerable<T> Each<T>() =>
        typeof(Declared).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
            .Select(static type => (T)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>How to come by a singleton; it is another one after each sign-in.</summary>
    public static MethodInfo InstanceOf(Type type) =>
        type.GetProperty(nameof(Singleton<>.Instance), BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy)?.GetMethod
        ?? throw new InvalidOperationException($"{type.Name} bears a mark for singletons but has no Instance");

    private static ILookup<Type, (DeclarationAttribute Mark, MemberInfo Member)> MarksOf(Assembly assembly) => (
        from type in assembly.GetTypes()
        from member in type.GetMembers(OwnMembers).Where(static member => member is not Type).Prepend(type)
        where member.IsDefined(typeof(DeclarationAttribute), inherit: member is Type)
        from DeclarationAttribute mark in member.GetCustomAttributes(typeof(DeclarationAttribute), inherit: member is Type)
        select (mark, member)).ToLookup(static found => found.mark.GetType());
}
