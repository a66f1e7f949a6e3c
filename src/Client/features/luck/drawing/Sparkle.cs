namespace com.game.module.Drawing;

/// <summary>Interface effects that hang on a widget: they are drawn just above it and go with it. A widget holds one at a time.</summary>
public static class Sparkle
{
    /// <summary>From its beginning; no id only takes the last one away.</summary>
    public static void Play(SceneObject host, string? effectId)
    {
        var effect = host.GetOrAdd<ButtonEffect>();
        var look = new ButtonEffect.Look(effectId ?? "", Name: effectId ?? "");
        effect.Set(false, look);
        effect.Set(!string.IsNullOrEmpty(effectId), look);
    }

    public static void Stop(SceneObject host) => Play(host, null);
}
