using System.Reflection;

namespace Lanternvale.PracticeServer;

/// <summary>
/// Marks a method that describes to a hero's client how one thing stands. It answers the request with the number of its message. What a
/// client has been told once it is told again whenever it differs. Where nothing asks for the message, another one has told it at first.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StateAttribute : Attribute
{
    /// <summary>The client does not ask for it, or later than it needs it.</summary>
    public bool IsToldAtEntering { get; init; }
}

internal sealed class State(MethodInfo method)
{
    public static readonly State[] All =
    [
        .. from type in typeof(State).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
           where method.IsDefined(typeof(StateAttribute))
           select new State(method),
    ];

    private static readonly Dictionary<Type, State> ByMessage = All.ToDictionary(static state => state.Message);

    private readonly MethodInvoker _describe = MethodInvoker.Create(method);

    public Type Message => method.ReturnType;
    public Type Rules => method.DeclaringType!;
    public bool IsToldAtEntering { get; } = method.GetCustomAttribute<StateAttribute>()!.IsToldAtEntering;

    /// <summary>None where the protocol has no such request.</summary>
    public Type? Request { get; } =
        typeof(RequestReader).Assembly.GetType($"{typeof(RequestReader).Namespace}.Request_{string.Join('_', method.ReturnType.Name.Split('_')[^2..])}");

    public bool IsInModuleOf(object message) => ModuleOf(message.GetType()) == ModuleOf(Message);

    /// <summary>The client does not ask for it, or not in time.</summary>
    public bool IsPushed => IsToldAtEntering || Request == null;

    public static State? In(object message) => ByMessage.GetValueOrDefault(message.GetType());

    /// <summary>None while there is nothing to tell.</summary>
    public object? Of(Hero hero) => _describe.Invoke(null, hero);

    private static string ModuleOf(Type message) => message.Name.Split('_')[^2];
}
