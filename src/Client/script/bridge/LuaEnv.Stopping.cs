using System.Runtime.InteropServices;
using KeraLua;

namespace com.game.module.Hotfix;

// A script that does not come to an end is stopped: the game would stand still, at every start until an update replaced it.
public sealed partial class LuaEnv
{
    private const int MillisecondsBetweenLooks = 100, StepsBetweenLooks = 1_000_000;
    private const string RaisedText = "\u0003";

    /// <summary>
    /// The runtime's own function that raises an error, since none may cross a frame of the game's code. For a message it takes what a hook is
    /// told: the hook's kind, <see cref="RaisedText"/>.
    /// </summary>
    private static readonly LuaHookFunction Raise = Marshal.GetDelegateForFunctionPointer<LuaHookFunction>(
        NativeLibrary.GetExport(NativeLibrary.Load("lua54", typeof(Lua).Assembly, null), "luaL_error"));

    private static volatile LuaEnv? calling;

    /// <summary>From outside, since a script that counts its steps takes twice the time.</summary>
    private static readonly IDisposable Watch = Background.Watch(static () => calling?.StopIfLate(), MillisecondsBetweenLooks);

    /// <summary>How long a call from the game may take.</summary>
    public double SecondsAllowed { get; set; } = 10;

    private readonly Lock _stopping = new();
    private LuaHookFunction? _look;
    private double _deadline;
    private bool _isStopping;

    private void BeginCall()
    {
        _deadline = Clock.Machine + SecondsAllowed;
        calling = this;
    }

    private void EndCall()
    {
        lock (_stopping)
        {
            calling = null;
            if (_isStopping) _main.SetHook(null, LuaHookMask.Disabled, 0);
            _isStopping = false;
        }
    }

    private void StopIfLate()
    {
        lock (_stopping)
            if (calling == this && !_isStopping && Clock.Machine >= _deadline) Stop(_main);
    }

    /// <summary>At its next step, and at each one outside of what catches the error.</summary>
    private void Stop(Lua state)
    {
        _isStopping = true;
        state.SetHook(Raise, LuaHookMask.Count, 1);
    }

    /// <summary>
    /// From outside, nobody knows which coroutine runs, so these do count their steps. A new one takes that over from whoever makes it: the
    /// main script counts just for that moment.
    /// </summary>
    private void CountSteps(bool isOn)
    {
        if (_running.Handle != _main.Handle) return;
        lock (_stopping)
            if (!_isStopping) _main.SetHook(isOn ? _look ??= LookAtClock : null, isOn ? LuaHookMask.Count : LuaHookMask.Disabled, StepsBetweenLooks);
    }

    private void LookAtClock(nint state, nint hook)
    {
        if (Clock.Machine >= _deadline) Stop(Lua.FromIntPtr(state));
    }

    private LuaError ErrorOf(object? problem) => LuaError.From(
        _isStopping && problem is string text ? text.Replace(RaisedText, $"the script was stopped after {SecondsAllowed} seconds", StringComparison.Ordinal) : problem);
}
