namespace com.game.Public.UICommon;

/// <summary>Coins that rain over the whole interface at a stroke of luck.</summary>
public static class GoldShower
{
    private const float Seconds = 4, Height = 0.3f;

    private static Timer? end;

    public static void Play()
    {
        EffectMgr.Instance.CreateUIEffect(EffectId.UI_GoldBurst, default, createdCallBack: static coins =>
        {
            coins?.Transform.LocalPosition = new(coins.Transform.LocalPosition.X, Height, 0);
            coins?.SetLayer(Layers.TopUI);
        });
        Timers.Replace(ref end, Seconds, static () => EffectMgr.Instance.RemoveEffect(UrlUtils.GetUIEffectUrl(EffectId.UI_GoldBurst), needDestroy: true));
    }
}
