using System.Collections;

namespace com.game.Public.InitManager;

/// <summary>Starts services that nobody waits for, one in a frame.</summary>
public sealed class InitManager : Component
{
    protected override void OnStart() => StartRoutine(Steps());

    private IEnumerator Steps()
    {
        yield return null;
        ModelEffectManager.Init();
        yield return null;
        if (AppStart.IsDebug()) Object.Add<FPS>();
    }
}
