namespace com.game.module.Copy;

/// <summary>Three, two, one: nobody moves before a duel begins.</summary>
public static partial class PkStartCountdownControl
{
    private const uint LongestCount = 3;

    private static SceneObject? TimeEffect;

    /// <summary>Lets the player and its companions act, or not. Calls are not counted: the last one holds.</summary>
    public static void SetGameControl(bool isEnable)
    {
        MapControl.Instance.doUICamera(isEnable);
        MapMode.DisableInput = MapMode.AIPause = !isEnable;
    }

    public static void StartCountdown(uint time, Action? callback)
    {
        Lifetimes.Player.AtEnd(nameof(SetGameControl), static () => SetGameControl(true)); // first: the last countdown's is undone here
        SetGameControl(false);
        EffectMgr.Instance.CreateUIEffect(
            EffectId.UI_Countdown, default, static () => TimeEffect = null, needCache: false, static effect => TimeEffect = effect, isFast: true);
        Timers.After(Math.Min(time, LongestCount), () =>
        {
            ClearTimeEffect();
            callback?.Invoke();
        });
    }

    public static void ClearTimeEffect()
    {
        if (TimeEffect.Exists) TimeEffect.GetBelow<EffectControler>()?.Clear(callback: false);
        TimeEffect = null;
        SetGameControl(true);
    }
}
