namespace com.game.Public.UICommon;

/// <summary>Fades a whole panel, or all widgets of an object without one.</summary>
public sealed class TweenAlphas : AlphaTween
{
    public static new TweenAlphas Begin(SceneObject target, float duration, float alpha) => Begin<TweenAlphas>(target, duration, alpha);
}
