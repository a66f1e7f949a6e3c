using System.Runtime.InteropServices;
using KeraLua;

namespace com.game.module.Hotfix;

/// <summary>The game's objects that scripts hold. Lua keeps only their numbers, and gives a number back when it forgets the object.</summary>
[NoSlots]
internal sealed class SharedObjects
{
    private const string Kind = "game object";

    private readonly Dictionary<object, int> _numbers = new(ReferenceEqualityComparer.Instance);
    private readonly List<object?> _objects = [null];
    private readonly Stack<int> _free = [];
    private readonly KeraLua.LuaFunction _forget;
    private int _known;

    public SharedObjects() => _forget = Forget;

    /// <summary>Makes the objects' metatable and leaves it on the stack; the prelude fills it.</summary>
    public void PushMetatable(Lua state)
    {
        state.NewTable(); // number -> object as Lua sees it, as long as a script holds it
        state.NewTable();
        state.PushString("v");
        state.SetField(-2, "__mode");
        state.SetMetaTable(-2);
        _known = state.Ref(LuaRegistry.Index);
        state.NewMetaTable(Kind);
        state.PushCFunction(_forget);
        state.SetField(-2, "__gc");
    }

    public void Push(Lua state, object value)
    {
        var hasIdentity = !value.GetType().IsValueType;
        state.RawGetInteger(LuaRegistry.Index, _known);
        if (hasIdentity && _numbers.TryGetValue(value, out var number))
        {
            if (state.RawGetInteger(-1, number) == LuaType.UserData)
            {
                state.Remove(-2);
                return;
            }
            state.Pop(1);
        }
        number = NewNumber(value);
        Marshal.WriteInt32(state.NewUserData(sizeof(int)), number);
        state.SetMetaTable(Kind);
        if (hasIdentity)
        {
            _numbers[value] = number;
            state.PushCopy(-1);
            state.RawSetInteger(-3, number);
        }
        state.Remove(-2);
    }

    public object? Read(Lua state, int index)
    {
        var block = state.TestUserData(index, Kind);
        return block == 0 ? null : _objects[Marshal.ReadInt32(block)];
    }

    private int NewNumber(object value)
    {
        if (_free.TryPop(out var number)) _objects[number] = value;
        else
        {
            number = _objects.Count;
            _objects.Add(value);
        }
        return number;
    }

    private int Forget(nint pointer)
    {
        var number = Marshal.ReadInt32(Lua.FromIntPtr(pointer).ToUserData(1));
        var value = _objects[number]!;
        // The object may have been handed over again meanwhile, under a new number.
        if (!value.GetType().IsValueType && _numbers.GetValueOrDefault(value) == number) _numbers.Remove(value);
        _objects[number] = null;
        _free.Push(number);
        return 0;
    }
}
