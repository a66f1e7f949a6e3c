using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>
/// A method or constructor as scripts call it: the object comes first, type arguments before the others, optional arguments may be
/// missing, and those that only come out are left out. The result comes back, then the by-reference arguments.
/// </summary>
[NoSlots]
internal sealed class Callable(MethodBase method)
{
    private readonly ParameterInfo[] _parameters = method.GetParameters();

    /// <summary>The call, ready to be made, or nothing when the arguments do not fit; the best fit costs least.</summary>
    public BoundCall? Bind(object?[] arguments)
    {
        if (BindAll(arguments) is { } call) return call;
        // A class-wide method can be called on an object, too, and has no use for it.
        return method.IsStatic && arguments is [var on, ..] && method.DeclaringType!.IsInstanceOfType(on) ? BindAll(arguments[1..]) : null;
    }

    private BoundCall? BindAll(object?[] arguments)
    {
        var left = new Queue<object?>(arguments);
        object? self = null;
        if (method is MethodInfo { IsStatic: false } && (!left.TryDequeue(out self) || !method.DeclaringType!.IsInstanceOfType(self))) return null;
        if (method.IsGenericMethodDefinition) return BindGeneric((MethodInfo)method, self, left);

        var values = new object?[_parameters.Length];
        var cost = 0;
        for (var i = 0; i < values.Length; i++)
        {
            var parameter = _parameters[i];
            if (parameter is { IsOut: true, IsIn: false }) continue;
            if (IsOpenEnd(parameter, left))
            {
                cost += 10;
                if (!LuaConversion.TryToArray([.. left], parameter.ParameterType.GetElementType()!, out values[i])) return null;
                left.Clear();
            }
            else if (left.TryDequeue(out var argument))
            {
                if (!LuaConversion.TryTo(argument, Plain(parameter.ParameterType), out values[i], out var price)) return null;
                cost += price;
            }
            else if (parameter.HasDefaultValue) values[i] = parameter.DefaultValue;
            else return null;
        }
        return left.Count == 0 ? new(method, self, values, cost) : null;
    }

    /// <summary>The result and what came out of by-reference arguments.</summary>
    public static object?[] Results(MethodBase method, object? result, object?[] values)
    {
        var results = new List<object?>();
        if (method is ConstructorInfo || ((MethodInfo)method).ReturnType != typeof(void)) results.Add(result);
        var parameters = method.GetParameters();
        for (var i = 0; i < values.Length; i++)
            if (ComesOut(parameters[i])) results.Add(values[i]);
        return [.. results];
    }

    public static bool ComesOut(ParameterInfo parameter) => parameter.ParameterType.IsByRef && !parameter.IsIn;

    public static Type Plain(Type type) => type.IsByRef ? type.GetElementType()! : type;

    public override string ToString() => $"({string.Join(", ", _parameters.Select(parameter => TypeNames.Of(parameter.ParameterType)))})";

    private static bool IsOpenEnd(ParameterInfo parameter, Queue<object?> left) =>
        parameter.IsDefined(typeof(ParamArrayAttribute)) && !(left.Count == 1 && parameter.ParameterType.IsInstanceOfType(left.Peek()));

    private static BoundCall? BindGeneric(MethodInfo method, object? self, Queue<object?> left)
    {
        var types = new Type[method.GetGenericArguments().Length];
        for (var i = 0; i < types.Length; i++)
        {
            if (!left.TryDequeue(out var argument) || argument is not Type type) return null;
            types[i] = type;
        }
        return new Callable(method.MakeGenericMethod(types)).Bind(method.IsStatic ? [.. left] : [self, .. left]);
    }
}

internal sealed record BoundCall(MethodBase Method, object? Self, object?[] Values, int Cost)
{
    public object?[] Make()
    {
        var result = Method is ConstructorInfo constructor ? constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, Values, null)
            : Method.Invoke(Self, BindingFlags.DoNotWrapExceptions, null, Values, null);
        return Callable.Results(Method, result, Values);
    }
}

/// <summary>The overloads of one name; the arguments choose.</summary>
[NoSlots]
internal sealed class MethodGroup(string name, Callable[] overloads) : ICallable
{
    public LuaFunction? Function { get; set; }

    public object?[] Call(object?[] arguments)
    {
        BoundCall? best = null;
        foreach (var overload in overloads)
            if (overload.Bind(arguments) is { } call && (best == null || call.Cost < best.Cost)) best = call;
        return best?.Make() ?? throw new ArgumentException(
            $"{name} does not take ({string.Join(", ", arguments.Select(TypeNames.OfValue))}); it takes {string.Join(" or ", (object[])overloads)}");
    }
}
