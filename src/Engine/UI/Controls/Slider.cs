using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>A bar whose value the player sets, by pressing on it, dragging, or with the arrow keys.</summary>
public class Slider : ProgressBar
{
    private const float KeyStep = 0.05f;

    /// <summary>Run when the player lets go.</summary>
    public CallbackList OnDragFinished { get; } = new();

    public override void OnPress(bool pressed)
    {
        if (pressed && Enabled) Grab(ShareAt(UIEvents.LastHitPoint));
        base.OnPress(pressed);
        if (!pressed && Enabled) OnDragFinished.Run();
    }

    public override bool TakesDrag(Vector2 way) => Enabled;

    public override void OnDrag(Vector2 delta)
    {
        if (Enabled && UIEvents.CurrentCamera is { } camera && camera.ScreenRay(Input.LastTouch).Meets(Transform.Position, Transform.Forward, out var at))
            Drag(ShareAt(at));
        base.OnDrag(delta);
    }

    public override void OnKey(Key key)
    {
        var step = Steps > 1 ? 1f / (Steps - 1) : KeyStep;
        if (Enabled && key is Key.Left or Key.Down) Value -= IsInverted ? -step : step;
        if (Enabled && key is Key.Right or Key.Up) Value += IsInverted ? -step : step;
        base.OnKey(key);
    }

    protected virtual void Grab(float share) => Value = share;

    protected virtual void Drag(float share) => Value = share;

    /// <summary>The share of the bar's length, from its own start, at which a point of the world lies.</summary>
    private float ShareAt(Vector3 world)
    {
        var (space, area) = Foreground != null ? (Foreground.Transform, Foreground.LocalArea) : (Transform, Get<Widget>()?.LocalArea ?? new(0, 0, 1, 1));
        var local = space.InversePoint(world);
        var share = IsHorizontal ? (local.X - area.X) / (area.Z - area.X) : (local.Y - area.Y) / (area.W - area.Y);
        return IsInverted ? 1 - share : share;
    }
}
