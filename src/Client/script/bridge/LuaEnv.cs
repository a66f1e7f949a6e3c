using System.Collections.Concurrent;
using KeraLua;

namespace com.game.module.Hotfix;

/// <summary>
/// The Lua runtime and all that crosses its border. Whole numbers stay 64 bits wide, texts are texts, tables and functions are handed
/// over by reference, and every other object of the game can be used by scripts as it is.
/// </summary>
[NoSlots]
public sealed partial class LuaEnv
{
    private readonly Lua _main = new();
    private readonly SharedObjects _objects = new();
    private readonly ConcurrentQueue<int> _dropped = [];

    /// <summary>The functions that the game holds, by their addresses in the runtime.</summary>
    private readonly Dictionary<nint, WeakReference<LuaFunction>> _functions = [];

    private readonly List<KeraLua.LuaFunction> _natives = []; // the runtime holds only their addresses

    /// <summary>Calls from the game that are under way, one within the other.</summary>
    private int _depth;

    /// <summary>From the prelude: makes a script's function of a method, and tells where an error came from.</summary>
    private readonly LuaFunction _toFunction, _traceback = null!;

    /// <summary>The thread of Lua that runs at the moment: the main one or a coroutine.</summary>
    private Lua _running;

    public LuaEnv()
    {
        GC.SuppressFinalize(_main); // closing it from the collector's thread would call back into objects that are gone
        _running = _main;
        _main.Encoding = System.Text.Encoding.UTF8;
        _main.PushGlobalTable();
        Globals = (LuaTable)Read(_main, -1)!;
        _main.Pop(1);

        var natives = NewTable();
        AddNatives(natives);
        _objects.PushMetatable(_main);
        natives["metatable"] = Read(_main, -1);
        _main.Pop(1);
        var made = Load(System.Text.Encoding.UTF8.GetBytes(Prelude.Text), "=bridge").Call(natives);
        _toFunction = (LuaFunction)made[0]!;
        _traceback = (LuaFunction)made[1]!;
    }

    public LuaTable Globals { get; }

    public LuaTable NewTable()
    {
        _running.NewTable();
        return (LuaTable)Pop()!;
    }

    /// <summary>Compiles a script without running it.</summary>
    public LuaFunction Load(byte[] script, string name)
    {
        var status = _running.LoadBuffer(script, name);
        var result = Pop();
        return status == LuaStatus.OK ? (LuaFunction)result! : throw LuaError.From(result);
    }

    /// <summary>Lets go of what scripts and game no longer use of each other.</summary>
    public void Tick()
    {
        ReleaseDropped();
        _main.GarbageCollector(LuaGC.Collect, 0);
    }

    internal object?[] Call(int function, ReadOnlySpan<object?> arguments)
    {
        var state = _running;
        var top = state.GetTop();
        state.CheckStack(arguments.Length + 4);
        Push(state, _traceback);
        state.RawGetInteger(LuaRegistry.Index, function);
        foreach (var argument in arguments) Push(state, argument);
        if (_depth++ == 0) BeginCall();
        var status = state.PCall(arguments.Length, -1, _traceback == null ? 0 : top + 1);
        try { return status == LuaStatus.OK ? ReadFrom(state, top + 2) : throw ErrorOf(Read(state, -1)); }
        finally
        {
            state.SetTop(top);
            if (--_depth == 0) EndCall();
        }
    }

    /// <summary>Called by finalizers, on a thread of their own.</summary>
    internal void Drop(int reference) => _dropped.Enqueue(reference);

    private void ReleaseDropped()
    {
        while (_dropped.TryDequeue(out var reference))
        {
            _main.RawGetInteger(LuaRegistry.Index, reference);
            var address = _main.ToPointer(-1);
            _main.Pop(1);
            if (_functions.TryGetValue(address, out var held) && !held.TryGetTarget(out _)) _functions.Remove(address);
            _main.Unref(LuaRegistry.Index, reference);
        }
    }

    private object? Pop()
    {
        var value = Read(_running, -1);
        _running.Pop(1);
        return value;
    }
}
