using System.Collections;

namespace com.game.module.Hotfix;

// Waiting in scripts.
public static partial class LuaRuntime
{
    private static Coroutine_Runner? coroutine_runner;

    public static Coroutine_Runner InitCoroutine()
    {
        if (!coroutine_runner.Exists) coroutine_runner = new SceneObject("coroutine_runner") { SurvivesSceneChange = true }.Add<Coroutine_Runner>();
        return coroutine_runner!;
    }

    public sealed class Coroutine_Runner : Component
    {
        /// <summary>Calls back once the routine has ended, or the wait is over.</summary>
        public void YieldAndCallback(object? to_yield, Action callback) => StartRoutine(Steps(to_yield, callback));

        private static IEnumerator Steps(object? to_yield, Action callback)
        {
            yield return to_yield;
            callback();
        }
    }
}
