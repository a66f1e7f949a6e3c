using System.Numerics;

namespace com.game.Public.core;

/// <summary>The shade of a panel that grows as it comes in. It covers the screen from the start, and darkens instead of growing.</summary>
internal sealed class SteadyShade : Component
{
    private ScaleTween? growing;
    private float fullAlpha;

    public static void AddTo(ScaleTween growing)
    {
        if (growing.Object.Find("mask")?.Get<Sprite>() is not { } sprite) return;
        var shade = sprite.Object.Add<SteadyShade>();
        shade.growing = growing;
        shade.fullAlpha = sprite.Alpha;
    }

    protected override void OnLateStep()
    {
        if (growing == null) return;
        var share = growing.Value.X / growing.To.X;
        var scale = new Vector3(1 / share);
        if (share <= 0 || scale == Transform.LocalScale) return;
        Transform.LocalScale = scale;
        Get<Sprite>()!.Alpha = fullAlpha * Math.Min(share, 1);
    }
}
