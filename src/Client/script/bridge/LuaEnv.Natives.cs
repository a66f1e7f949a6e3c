/*
 * Builds the table of native functions that LuaEnv's constructor hands to the prelude. Each body
 * takes its arguments as an array and returns its results as one; Add wraps it in a function that
 * the runtime can call. At each call Answer reads the arguments, runs the body and puts true and
 * the results on the stack, or false and the exception, so that no exception crosses the runtime's
 * frames.
 */
using System.Collections;
using KeraLua;

namespace com.game.module.Hotfix;

// What scripts can call; the prelude gives these functions their names.
public sealed partial class LuaEnv
{
    private void AddNatives(LuaTable natives)
    {
        Add("index", args => [ScriptMembers.Get(args[0]!, args[1])]);
        Add("newindex", args => { ScriptMembers.Set(args[0]!, args[1], args[2]); return []; });
        Add("call", args => ScriptMembers.Call(args[0]!, args[1..]));
        Add("len", args => [ScriptMembers.Count(args[0]!)]);
        Add("eq", args => [Equals(args[0], args[1])]);
        Add("tostring", args => [args[0] is Type type ? $"class {type.FullName}" : args[0]!.ToString()]);
        Add("class", args => [ClassNames.Find((string)args[0]!)]);
        Add("each", args => [new Walk(((IEnumerable)args[0]!).GetEnumerator())]);
        Add("print", args => { Log.Info(string.Join('\t', args.Select(arg => arg?.ToString() ?? "nil"))); return []; });
        Add("load", args => [ScriptFiles.Load(this, (string)args[0]!)]);
        Add("replace", args => { HotFix.Replace(args[0], (string)args[1]!, (LuaFunction)args[2]!); return [HotFix.Original(args[0], (string)args[1]!)]; });
        Add("restore", args => { HotFix.Restore(args[0], (string)args[1]!); return []; });
        Add("count", args => { CountSteps((bool)args[0]!); return []; });
        Add("original", args => [HotFix.Original(args[0], (string)args[1]!)]);

        void Add(string name, Func<object?[], object?[]> body)
        {
            KeraLua.LuaFunction native = pointer => Answer(Lua.FromIntPtr(pointer), body);
            _natives.Add(native);
            // Pushed on the main thread but popped from the running one. This fits because the
            // constructor makes them the same before it calls AddNatives.
            _main.PushCFunction(native);
            natives[name] = Pop();
        }
    }

    private int Answer(Lua state, Func<object?[], object?[]> body)
    {
        // Natives can be called from a coroutine and within one another, so the caller's thread is
        // put back at the end, also after an error.
        var before = _running;
        _running = state;
        try
        {
            var results = body(ReadFrom(state, 1));
            state.SetTop(0);
            // The spare slots hold the flag and what Push piles up while it makes a function of a
            // method.
            state.CheckStack(results.Length + 4);
            state.PushBoolean(true);
            foreach (var result in results) Push(state, result);
            return results.Length + 1;
        }
        catch (Exception error)
        {
            // An error while results are pushed leaves true and some of them behind; these must
            // go, as the flag has to come first.
            state.SetTop(0);
            state.PushBoolean(false);
            Push(state, error);
            return 2;
        }
        finally { _running = before; }
    }

    /// <summary>What a script's "for" calls until nothing comes back.</summary>
    private sealed class Walk(IEnumerator items) : ICallable
    {
        public LuaFunction? Function { get; set; }

        /// <summary>
        /// The loop's own arguments are ignored, since the position lives in the enumerator. A walk
        /// therefore serves one loop only.
        /// </summary>
        public object?[] Call(object?[] arguments) => items.MoveNext() ? [items.Current] : [null];
    }
}
