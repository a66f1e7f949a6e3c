/*
 * Turns drags and wheel turns into shifts of the content and lets it glide after a throw. A drag
 * start ends what is moving, each drag step shifts the content and updates _speed, and the drag
 * end leaves _speed for OnStep to glide on. _speed is in interface units per second.
 * RestrictWithinBounds clears it when it has to act, so content let go out of bounds is brought
 * back and not thrown.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>What the player does to the content, and what it does by itself afterwards.</summary>
public sealed partial class ScrollView
{
    private const float Friction = 4, StillSpeed = 15, WheelStrength = 14;
    private Vector2 _speed;

    /// <summary>How far one turn of the wheel goes.</summary>
    public float WheelUnits { get; set; } = 90;

    /// <summary>Ends every movement where it is.</summary>
    public void Stop()
    {
        _speed = Vector2.Zero;
        Get<SpringPanel>()?.Enabled = false;
    }

    private bool IsLarger => (Extent.Excess * new Vector2(AlongAxes.X, AlongAxes.Y)).Length() > 0.5f;

    bool IInputEvents.TakesDrag(Vector2 way)
    {
        if (!IsRunning || Panel == null) return false;
        // Compares "mostly sideways" with "is horizontal": a way of (3, 8) gives false on both
        // sides in a vertical view and is taken, as is an exact diagonal.
        var isAlong = Movement == ScrollMovement.Both || Math.Abs(way.X) > Math.Abs(way.Y) == (Movement == ScrollMovement.Horizontal);
        return isAlong && (!OnlyWhenLarger || IsLarger);
    }

    void IInputEvents.OnDragStart()
    {
        UIEvents.CurrentTouch?.CancelClick();
        Stop();
        IsDragged = true;
        OnDragStarted.Run();
    }

    void IInputEvents.OnDrag(Vector2 delta)
    {
        if (!IsDragged) return;
        var moved = new Vector3(delta / UIRoot.PixelsPerUnit, 0) * AlongAxes;
        if (Elastic && WayIntoBounds.Length() > 0.5f) moved /= 2;
        // Blending evens out jerky steps: from rest, 10 units in 0.02 s are 500 per second and
        // give 300, the next equal step 420.
        _speed = Vector2.Lerp(_speed, new Vector2(moved.X, moved.Y) / Clock.RealDelta, 0.6f);
        MoveRelative(moved);
        if (!Elastic) RestrictWithinBounds(instant: true);
        OnDragged.Run();
    }

    void IInputEvents.OnDragEnd()
    {
        if (!IsDragged) return;
        IsDragged = false;
        if (!Momentum) _speed = Vector2.Zero;
        RestrictWithinBounds(instant: !Elastic);
        OnDragFinished.Run();
    }

    bool IInputEvents.TakesScroll => IsRunning && IsLarger;

    /// <summary>Several turns of the wheel add up: each moves the place that the content is springing to.</summary>
    void IInputEvents.OnScroll(float delta)
    {
        if (Object.GetBelow<CenterOnChild>() is { IsRunning: true } pages)
        {
            pages.Step(-Math.Sign(delta));
            return;
        }
        _speed = Vector2.Zero;
        var extent = Extent;
        var pending = Get<SpringPanel>() is { Enabled: true } spring ? spring.Target - Transform.LocalPosition : Vector3.Zero;
        // What the spring has yet to cover counts as gone already: with 30 units covered, 60
        // pending and another turn of -1, the goal is 30 + 60 + 90 = 180. X is negated because
        // content moving left raises Gone.X.
        var gone = extent.Gone + new Vector2(-pending.X, pending.Y) - new Vector2(delta * WheelUnits);
        SpringPanel.Begin(Object, Transform.LocalPosition + extent.WayTo(extent.Nearest(gone)) * AlongAxes, WheelStrength)
            .OnFinished.Add(OnStopped.Run, once: true);
    }

    protected override void OnStep()
    {
        KeepColliderOnWindow();
        if (IsDragged) SlowDownWhileHeldStill();
        else if (_speed != Vector2.Zero) Glide();
    }

    /// <summary>Holding still before letting go throws nothing.</summary>
    private void SlowDownWhileHeldStill()
    {
        if (UIEvents.CurrentTouch is { Delta.X: 0, Delta.Y: 0 }) _speed /= 2;
    }

    private void Glide()
    {
        var isTouched = UIEvents.CurrentTouch?.Pressed is { } pressed && pressed.IsUnder(Object);
        if (isTouched) _speed = Vector2.Zero;
        MoveRelative(new(_speed * Clock.RealDelta, 0));
        _speed *= MathF.Exp(-Friction * Clock.RealDelta);
        // A spring started here runs OnStopped when it ends, so it must not run now as well.
        if (RestrictWithinBounds(instant: !Elastic) || _speed.Length() > StillSpeed) return;
        _speed = Vector2.Zero;
        OnStopped.Run();
    }

    /// <summary>
    /// The object moves with its content, so the collider is set back onto the window at every
    /// step.
    /// </summary>
    private void KeepColliderOnWindow()
    {
        if (Get<BoxCollider>() is not { } collider || Panel is not { Clipped: true } panel) return;
        var view = panel.ViewArea;
        collider.Center = new(view.AreaCenter, 0);
        collider.Size = new(view.AreaSize, 0);
    }
}
