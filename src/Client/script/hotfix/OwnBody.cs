/*
 * Lets a script call the body that a method was written with, even while it is replaced or
 * overridden. Call fixes the generic class, binds the arguments, tells the replacement in the
 * method's place to let this call pass, and then invokes. Virtual methods go through a delegate on
 * the method's own address.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace com.game.module.Hotfix;

/// <summary>Runs the body that a method was written with: past its replacement, and without looking for an override.</summary>
[NoSlots]
internal sealed class OwnBody(MethodInfo method, FieldInfo? place) : ICallable
{
    public LuaFunction? Function { get; set; }

    public object?[] Call(object?[] arguments)
    {
        // Binding comes before LetPass, so arguments that do not fit throw before the replacement
        // is told to let a call pass.
        var closed = Closed(arguments);
        var call = new Callable(closed).Bind(arguments)
            ?? throw new ArgumentException($"{method.Name} does not take ({string.Join(", ", arguments.Select(TypeNames.OfValue))})");
        (place?.GetValue(null) as Slot)?.LetPass();
        // Reflection would send a virtual method on to the object's override; if that override
        // calls back here, it would never end.
        if (!closed.IsVirtual) return call.Make();
        try { return Callable.Results(closed, Direct(closed, call.Self!).DynamicInvoke(call.Values), call.Values); }
        catch (TargetInvocationException error) when (error.InnerException != null) { throw error.InnerException; }
    }

    /// <summary>A method of a generic class, for the class that the object really has.</summary>
    private MethodInfo Closed(object?[] arguments)
    {
        if (!method.DeclaringType!.ContainsGenericParameters) return method;
        // Walks up from the object's class to the closed form of the declaring class, since an
        // open generic method cannot be invoked.
        for (var type = arguments.FirstOrDefault()?.GetType(); type != null; type = type.BaseType)
            if (type.IsGenericType && type.GetGenericTypeDefinition() == method.DeclaringType)
                return (MethodInfo)MethodBase.GetMethodFromHandle(method.MethodHandle, type.TypeHandle)!;
        throw new ArgumentException($"the first argument of {method.Name} must be a {TypeNames.Of(method.DeclaringType)}");
    }

    private static Delegate Direct(MethodInfo method, object self)
    {
        // GetDelegateType expects the return type as the last entry, after the parameters.
        var type = Expression.GetDelegateType([.. method.GetParameters().Select(parameter => parameter.ParameterType), method.ReturnType]);
        return (Delegate)Activator.CreateInstance(type, self, method.MethodHandle.GetFunctionPointer())!;
    }
}
