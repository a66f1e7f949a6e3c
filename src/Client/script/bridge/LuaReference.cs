namespace com.game.module.Hotfix;

/// <summary>Something that lives in the runtime and is held by the game.</summary>
[NoSlots]
public abstract class LuaReference(LuaEnv env, int reference)
{
    internal int Reference => reference;

    protected LuaEnv Env => env;

    ~LuaReference() => env.Drop(reference);
}

/// <summary>A script's table, read and written without its metamethods. Lists of scripts begin at 1.</summary>
[NoSlots]
public sealed class LuaTable(LuaEnv env, int reference) : LuaReference(env, reference)
{
    public int Length => Env.Length(Reference);

    /// <summary>The items 1 to <see cref="Length"/>.</summary>
    public IEnumerable<object?> Items => Enumerable.Range(1, Length).Select(i => this[i]);

    public IReadOnlyList<KeyValuePair<object, object?>> Pairs => Env.Pairs(Reference);

    public object? this[object key]
    {
        get => Env.Get(Reference, key);
        set => Env.Set(Reference, key, value);
    }
}

/// <summary>A script's function. As long as the game holds it, the same function is the same object.</summary>
[NoSlots]
public sealed class LuaFunction(LuaEnv env, int reference) : LuaReference(env, reference)
{
    private readonly Dictionary<Type, Delegate> callbacks = [];

    public object?[] Call(params ReadOnlySpan<object?> arguments) => Env.Call(Reference, arguments);

    /// <summary>The first result alone.</summary>
    public object? CallForOne(object?[] arguments) => Call(arguments) is [var first, ..] ? first : null;

    /// <summary>Always the same callback, or a listener could not be found again to be removed.</summary>
    internal Delegate As(Type type) => callbacks.TryGetValue(type, out var known) ? known : callbacks[type] = LuaConversion.MakeDelegate(this, type);
}

/// <summary>A method of the game as scripts see it.</summary>
internal interface ICallable
{
    /// <summary>Made by the bridge when a script first asks for the method.</summary>
    LuaFunction? Function { get; set; }

    object?[] Call(object?[] arguments);
}

/// <summary>An error in a script, or one of the game that a script did not catch.</summary>
public sealed class LuaError(string message, Exception? cause) : Exception(message, cause)
{
    internal static LuaError From(object? problem) =>
        problem is Exception error ? new(error.Message, error) : new(problem?.ToString() ?? "a script raised nothing as its error", null);
}
