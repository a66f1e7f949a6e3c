using System.Globalization;

namespace com.game.module.Hotfix;

/// <summary>
/// The scripts that arrive with the resources: they can mend any method of the running game (<see cref="HotFix"/>), add messages
/// (<see cref="DataUtil"/>) and bring panels of their own. What they can call is told in content/scripts/README.md.
/// </summary>
[NoSlots]
public static partial class LuaRuntime
{
    private const float GetLuaCollectInterval = 59;

    /// <summary>None until the start; it then lives as long as the program.</summary>
    public static LuaEnv? luaenv { get; private set; }

    /// <summary>When the runtime last collected what is no longer used, in game time.</summary>
    private static float collectTime;

    /// <summary>Seconds between two collections; 0 collects in every frame.</summary>
    private static float colletInterval;

    /// <summary>Starts the runtime and the main script. An error there is logged, and the game starts without what it would have done.</summary>
    public static void StartLua()
    {
        Log.Info("启动Lua...");
        Slot.Convert = LuaConversion.To;
        luaenv ??= new();
        ForgetEntries();
        LoadMain(luaenv);
        colletInterval = GetLuaCollectInterval;
        Log.Info($"获取Lua Tick 时间：{colletInterval}秒");
    }

    /// <summary>The collection step.</summary>
    [At(EveryFrame.Scripts)]
    public static void Tick()
    {
        if (luaenv == null) return;
        if (colletInterval != 0)
        {
            if (!(Clock.Time - collectTime > colletInterval)) return;
            collectTime = (float)Clock.Time;
        }
        luaenv.Tick();
    }

    private static void LoadMain(LuaEnv env)
    {
        var start = Clock.Machine;
        Log.Info("加载LuaMain...");
        try { env.Load("require 'LuaMain'"u8.ToArray(), "chunk").Call(); }
        catch (LuaError error) { Log.Exception(error, "LuaMain"); }
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"LuaMain 加载完毕 耗时：{Clock.Machine - start} s"));
    }
}
