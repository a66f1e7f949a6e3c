using System.Runtime.InteropServices;
using KeraLua;

namespace com.game.module.Hotfix;

// A script that does not come to an end is stopped: the game would stand still, at every start until an update replaced it.
public sealed partial class LuaEnv
{
    private const int StepsBetweenLooks = 1_000_000;
    private const string RaisedText = "\u0003";

    /// <summary>
    /// The runtime's own function that raises an error. It takes the place of the look at the clock, since no error may cross a frame of the
    /// game's code. For a message it takes what a hook is told: the hook's kind, <see cref="RaisedText"/>.
    /// </summary>
    private static readonly LuaHookFunction Raise = Marshal.GetDelegateForFunctionPointer<LuaHookFunction>(
        NativeLibrary.GetExport(NativeLibrary.Load("lua54", typeof(Lua).Assembly, null), "luaL_error"));

    /// <summary>How long a call from the game may take.</summary>
    public double SecondsAllowed { get; set; } = 10;

    private LuaHookFunction? _look;
    private double _deadline;
    private bool _isStopping;

    /// <summary>Coroutines take the watch over from whoever makes them.</summary>
    private void WatchForEnd()
    {
        _isStopping = false;
        _main.SetHook(_look ??= LookAtClock, LuaHookMask.Count, StepsBetweenLooks);
    }

    private void LookAtClock(nint state, nint hook)
    {
        if (Clock.Machine < _deadline) return;
        _isStopping = true;
        Lua.FromIntPtr(state).SetHook(Raise, LuaHookMask.Count, 1); // at its next step, and at each one outside of what catches the error
    }

    private LuaError ErrorOf(object? problem) => LuaError.From(
        _isStopping && problem is string text ? text.Replace(RaisedText, $"the script was stopped after {SecondsAllowed} seconds", StringComparison.Ordinal) : problem);
}
