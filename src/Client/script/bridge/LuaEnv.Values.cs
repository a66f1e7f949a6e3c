/*
 * Carries values over the border in both directions and gives LuaTable its access to tables. Push
 * and Read are the pair on which calls, natives and tables rest: simple values are copied, tables
 * and functions go by a number in Lua's registry, and other objects through _objects. Keep takes
 * that number, and the LuaReference that holds it queues it for release when it is finalized. The
 * table methods work on the running thread's stack and leave it as high as they found it.
 */
using KeraLua;

namespace com.game.module.Hotfix;

// How values look on the other side.
public sealed partial class LuaEnv
{
    internal void Push(Lua state, object? value)
    {
        switch (value)
        {
            // Call counts on this while the prelude is loaded: _traceback is still null then, and
            // the nil fills its slot, so results begin at the same place.
            case null: state.PushNil(); break;
            case bool truth: state.PushBoolean(truth); break;
            case string text: state.PushString(text); break;
            case long number: state.PushInteger(number); break;
            case ulong number: state.PushInteger(unchecked((long)number)); break; // the same 64 bits
            // A char arrives as its code, 'A' as 65. Enums are kept out and reach _objects whole,
            // not as numbers.
            case int or uint or short or ushort or byte or sbyte or char when value is not Enum: state.PushInteger(System.Convert.ToInt64(value)); break;
            case float or double or decimal: state.PushNumber(System.Convert.ToDouble(value)); break;
            case LuaReference reference: state.RawGetInteger(LuaRegistry.Index, reference.Reference); break;
            case ICallable callable: PushCallable(state, callable); break;
            default: _objects.Push(state, value); break;
        }
    }

    internal object? Read(Lua state, int index)
    {
        switch (state.Type(index))
        {
            case LuaType.Boolean: return state.ToBoolean(index);
            // Without the cast to object, both branches would become double, and whole numbers
            // beyond 2^53 would lose digits.
            case LuaType.Number: return state.IsInteger(index) ? (object)state.ToInteger(index) : state.ToNumber(index);
            case LuaType.String: return state.ToString(index, false);
            // Each reading makes a new LuaTable with its own reference, so the same table read
            // twice gives two objects, unlike a function.
            case LuaType.Table: return new LuaTable(this, Keep(state, index));
            case LuaType.Function: return FunctionAt(state, index);
            case LuaType.UserData: return _objects.Read(state, index);
            default: return null;
        }
    }

    /// <summary>
    /// The weak reference lets an unused function be collected. If its entry is dead but not yet
    /// released, the new object takes the entry over, and ReleaseDropped leaves it alone because
    /// its target is alive.
    /// </summary>
    private LuaFunction FunctionAt(Lua state, int index)
    {
        var address = state.ToPointer(index);
        if (_functions.TryGetValue(address, out var held) && held.TryGetTarget(out var known)) return known;
        var function = new LuaFunction(this, Keep(state, index));
        _functions[address] = new(function);
        return function;
    }

    private object?[] ReadFrom(Lua state, int first)
    {
        // With the top just below the first index, as after a call without results, this gives an
        // empty array.
        var values = new object?[state.GetTop() - first + 1];
        for (var i = 0; i < values.Length; i++) values[i] = Read(state, first + i);
        return values;
    }

    private static int Keep(Lua state, int index)
    {
        // Ref takes the top value off the stack, so a copy is given up and the value at the index
        // stays.
        state.PushCopy(index);
        return state.Ref(LuaRegistry.Index);
    }

    /// <summary>A method becomes a function of the script; it is made once.</summary>
    private void PushCallable(Lua state, ICallable callable)
    {
        callable.Function ??= Make();
        state.RawGetInteger(LuaRegistry.Index, callable.Function.Reference);

        LuaFunction Make()
        {
            // The constructor sets _toFunction only after the prelude has run, so no method may be
            // pushed before that.
            Push(state, _toFunction);
            // Goes to _objects directly, since Push would recognise the method and come back here
            // without end.
            _objects.Push(state, callable);
            state.Call(1, 1);
            var made = (LuaFunction)Read(state, -1)!;
            state.Pop(1);
            return made;
        }
    }

    // ---- tables -------------------------------------------------------------------------------------------------

    internal object? Get(int table, object key)
    {
        var state = _running;
        state.RawGetInteger(LuaRegistry.Index, table);
        Push(state, key);
        state.RawGet(-2);
        var value = Read(state, -1);
        // RawGet has replaced the key with the value, so the value and the table are left to
        // remove.
        state.Pop(2);
        return value;
    }

    internal void Set(int table, object key, object? value)
    {
        var state = _running;
        state.RawGetInteger(LuaRegistry.Index, table);
        Push(state, key);
        Push(state, value);
        // Takes key and value off the stack; a nil value removes the key from the table.
        state.RawSet(-3);
        state.Pop(1);
    }

    internal int Length(int table)
    {
        _running.RawGetInteger(LuaRegistry.Index, table);
        var length = _running.RawLen(-1);
        _running.Pop(1);
        return length;
    }

    internal List<KeyValuePair<object, object?>> Pairs(int table)
    {
        var state = _running;
        var pairs = new List<KeyValuePair<object, object?>>();
        state.RawGetInteger(LuaRegistry.Index, table);
        state.PushNil();
        // Next takes the key off and puts the next key and value on. So the loop removes the value
        // alone, and after the last pair only the table is left.
        while (state.Next(-2))
        {
            pairs.Add(new(Read(state, -2)!, Read(state, -1)));
            state.Pop(1);
        }
        state.Pop(1);
        return pairs;
    }
}
