namespace com.game.module.Advance;

public static class TrackEffects
{
    private const string Burst = "30003", StarLit = "30063";

    /// <summary>An attempt has counted twice, if its reply says 1.</summary>
    public static void Doubled(byte isDouble)
    {
        if (isDouble != 1) return;
        EffectMgr.Instance.CreateUIEffect(UrlUtils.GetUIEffectUrl(Burst), default, isAbsUrl: true, createdCallBack: static effect =>
        {
            effect?.Transform.LocalPosition = new(0, 0, 60);
            effect?.SetLayer(Layers.TopUI);
        });
    }

    public static void Light(Sprite star) => EffectMgr.Instance.CreateUIEffect(StarLit, star.Transform.Position, isFast: true);
}
