using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Lanternvale.Engine;

/// <summary>What the engine knows of a component class: the steps it overrides, the values that templates and copies carry, its methods by name.</summary>
public sealed class ComponentType
{
    private const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    private static readonly ConcurrentDictionary<Type, ComponentType> Known = new();
    private static readonly Dictionary<string, Type> ByName = new(StringComparer.Ordinal);
    private static readonly HashSet<Assembly> Registered = [];

    /// <summary>What the events of clips mostly carry, boxed once.</summary>
    private static readonly object[] SmallNumbers = [0, 1, 2, 3];

    private readonly Func<Component> _create;
    private readonly Lazy<Action<Component, Component>> _copyPlain;
    private readonly Dictionary<string, Receiver?> _methods = new(StringComparer.Ordinal);

    private ComponentType(Type type)
    {
        Type = type;
        _create = type.IsAbstract || type.GetConstructor(Type.EmptyTypes) == null
            ? () => throw new InvalidOperationException($"{type.Name} cannot be made: it is abstract or has no constructor without arguments")
            : Expression.Lambda<Func<Component>>(Expression.New(type)).Compile();
        HasStart = Overrides("OnStart");
        HasStep = Overrides("OnStep");
        HasLateStep = Overrides("OnLateStep");
        Stored = StoredMember.Of(type);
        _copyPlain = new(() => StoredMember.CopyAll(type, Stored.Where(member => !member.HoldsReferences)));
        References = [.. Stored.Where(member => member.HoldsReferences)];
    }

    public Type Type { get; }
    public bool HasStart { get; }
    public bool HasStep { get; }
    public bool HasLateStep { get; }

    /// <summary>Public fields and marked properties, those of the base classes first.</summary>
    public IReadOnlyList<StoredMember> Stored { get; }

    /// <summary>Those that a copy must not share with its source.</summary>
    internal StoredMember[] References { get; }

    /// <summary>An untouched component, to compare with: what equals its values need not be kept.</summary>
    internal Component Plain => field ??= SceneObject.CreateTemplate("plain").Add(Create());

    /// <summary>Copies all stored values but the references.</summary>
    internal void CopyPlain(Component from, Component to) => _copyPlain.Value(from, to);

    public static ComponentType Of(Type type) => Known.GetOrAdd(type, static t => new(t));

    /// <summary>What templates call a component class: its short name, unless it has to go by another.</summary>
    public static string NameOf(Type type) => type.GetCustomAttribute<KnownAsAttribute>(inherit: false)?.Name ?? type.Name;

    /// <summary>Makes the component classes of an assembly known by their names, as templates and scripts use them.</summary>
    public static void Register(Assembly assembly)
    {
        lock (Registered)
        {
            if (!Registered.Add(assembly)) return;
            foreach (var type in assembly.GetTypes())
                if (type.IsSubclassOf(typeof(Component)) && type is { IsAbstract: false, IsGenericTypeDefinition: false, IsNestedPrivate: false }
                    && !ByName.TryAdd(NameOf(type), type))
                    throw new InvalidOperationException($"two component classes are called {NameOf(type)}: {ByName[NameOf(type)].FullName} and {type.FullName}");
        }
    }

    /// <summary>The component class of a name; the engine's own are always known.</summary>
    public static Type? Find(string name)
    {
        Register(typeof(ComponentType).Assembly);
        return ByName.GetValueOrDefault(name);
    }

    /// <summary>All that are known by name, in the order of their names.</summary>
    public static IEnumerable<ComponentType> All
    {
        get
        {
            Register(typeof(ComponentType).Assembly);
            return ByName.OrderBy(known => known.Key, StringComparer.Ordinal).Select(known => Of(known.Value));
        }
    }

    public Component Create() => _create();

    public StoredMember? Member(string name)
    {
        foreach (var member in Stored)
            if (member.Name == name) return member;
        return null;
    }

    /// <summary>Calls the method of that exact name with nothing or with the argument, as it takes it; false when there is none.</summary>
    public bool Send(Component target, string method, object? argument)
    {
        if (Method(method) is not { } found) return false;
        Call(target, found, argument);
        return true;
    }

    /// <summary>Calls the method of that exact name with the number, the text or nothing, whichever it takes.</summary>
    public bool Send(Component target, string method, int number, string? text)
    {
        if (Method(method) is not { } found) return false;
        Call(target, found, found.Takes == typeof(string) ? text : (uint)number < SmallNumbers.Length ? SmallNumbers[number] : number);
        return true;
    }

    private Receiver? Method(string name)
    {
        if (!_methods.TryGetValue(name, out var found)) _methods[name] = found = Search(name);
        return found;
    }

    private Receiver? Search(string name) => Type.GetMethods(Instance).FirstOrDefault(m => m.Name == name && m.GetParameters().Length <= 1) is { } method
        ? new(MethodInvoker.Create(method), method.GetParameters().FirstOrDefault()?.ParameterType)
        : null;

    private sealed record Receiver(MethodInvoker Invoker, Type? Takes);

    /// <summary>Calls the method of that exact name and gives what it returns; nothing when there is none.</summary>
    public object? Call(Component target, string method, object? argument) =>
        Method(method) is { } found ? Call(target, found, argument) : null;

    private static object? Call(Component target, Receiver method, object? argument) =>
        method.Takes == null ? method.Invoker.Invoke(target) : method.Invoker.Invoke(target, argument);

    private bool Overrides(string step) =>
        Type.GetMethod(step, Instance, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}

/// <summary>The name of a component class whose short one another class has already.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class KnownAsAttribute(string name) : Attribute
{
    public string Name => name;
}
