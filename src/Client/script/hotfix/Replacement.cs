using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>A script's function in the place of a method: it gets the object and the arguments that go in, and returns the result and those that come out.</summary>
[NoSlots]
internal sealed class Replacement(MethodBase method, LuaFunction function)
{
    private readonly ParameterInfo[] _parameters = method.GetParameters();
    private readonly int _objects = method.IsStatic ? 0 : 1;
    private readonly bool _returns = method is MethodInfo info && info.ReturnType != typeof(void);

    public object? Call(object?[] arguments)
    {
        var results = new Queue<object?>(function.Call(Ingoing(arguments)));
        var result = _returns && results.TryDequeue(out var first) ? first : null;
        for (var i = 0; i < _parameters.Length; i++)
            if (Callable.ComesOut(_parameters[i])) arguments[_objects + i] = results.TryDequeue(out var next) ? next : null;
        return result;
    }

    private object?[] Ingoing(object?[] arguments) =>
        Array.Exists(_parameters, static parameter => parameter.IsOut)
            ? [.. arguments.Where((_, i) => i < _objects || !_parameters[i - _objects].IsOut)]
            : arguments;
}
