/*
 * Moves the content with the pointer and shifts the panel's clip area the opposite way, so the
 * window seems to stand still. A press fixes a plane through the point that was hit, and each drag
 * moves the content by the distance between two hits on that plane. Letting go chooses a target,
 * either a page or the nearest place within bounds, and OnStep eases towards it until it is close
 * or a new press stops it.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum DragType { Both, Vertical, Horizontal }

/// <summary>Lets the player drag the content of a clipped panel, which eases back into its bounds, or onto a page, when let go.</summary>
public sealed class DragPanel : Component, IInputEvents
{
    private const float EaseStrength = 4;
    /// <summary>
    /// The pointer's last_position is in world space. The target_position and localPosition are
    /// local, the latter being where the content lay at creation and where page one lies.
    /// </summary>
    private Vector3 last_position, target_position, localPosition, interval;
    private Vector3 planePoint, planeNormal;
    /// <summary>
    /// True only while the content eases towards target_position.
    /// </summary>
    private bool is_tranform;
    private double real_time;
    private Panel? panel;
    private Bounds bounds = Bounds.None;

    public DragType dragType = DragType.Vertical;
    public bool scrollByPage;
    public int pages = 1;

    /// <summary>Measures the content and makes the collider as large.</summary>
    public void refreshBoxCollider()
    {
        bounds = WidgetBounds.Of(Object);
        Log.Info($"{bounds} d sd ds ");
        WidgetBounds.FitCollider(Object);
    }

    /// <summary>Slides the content while the panel's window stays where it is.</summary>
    public void MoveRelative(Vector3 offset)
    {
        var moved = dragType switch
        {
            DragType.Horizontal => new Vector3(offset.X, 0, 0),
            DragType.Vertical => new Vector3(0, offset.Y, 0),
            _ => new Vector3(offset.X, offset.Y, 0),
        };
        Transform.LocalPosition += moved;
        if (panel != null) panel.ClipOffset -= new Vector2(moved.X, moved.Y);
    }

    /// <summary>
    /// Subtracting the converted origin removes the transform's position, so only its rotation and
    /// scale act on the offset.
    /// </summary>
    public void MoveAbsolute(Vector3 worldOffset) => MoveRelative(Transform.InversePoint(worldOffset) - Transform.InversePoint(Vector3.Zero));

    public void OnPress(bool pressed)
    {
        if (!pressed) { Release(); return; }
        last_position = UIEvents.LastHitPoint;
        planePoint = last_position;
        planeNormal = -Transform.Forward;
        is_tranform = false;
    }

    public bool TakesDrag(Vector2 way) => IsRunning;

    public void OnDrag(Vector2 delta)
    {
        // When the ray misses, last_position stays as it was, and the next hit makes up for the
        // whole way.
        if (UIEvents.CurrentCamera?.ScreenRay(Input.LastTouch) is not { } ray || !ray.Meets(planePoint, planeNormal, out var hit)) return;
        var offset = hit - last_position;
        last_position = hit;
        MoveAbsolute(offset);
        UIEvents.CurrentTouch?.CancelClick();
    }

    protected override void OnCreate()
    {
        localPosition = Transform.LocalPosition;
        panel = Get<Panel>();
    }

    protected override void OnStep()
    {
        if (!is_tranform) return;
        var step = (float)(Clock.RealTime - real_time);
        real_time = Clock.RealTime;
        var here = Transform.LocalPosition;
        // Covers a share of the remaining way that grows with the time passed: 0.05 seconds give 4
        // * 0.05 = 0.2 of it, and 0.25 seconds or more all of it.
        MoveRelative(Vector3.Lerp(here, target_position, Math.Min(1, EaseStrength * step)) - here);
        var left = target_position - Transform.LocalPosition;
        // Leaves out the axis that MoveRelative holds still, since a difference there would never
        // shrink and the easing would not end.
        if (new Vector2(dragType == DragType.Vertical ? 0 : left.X, dragType == DragType.Horizontal ? 0 : left.Y).Length() < 0.01f) is_tranform = false;
    }

    private void Release()
    {
        if (bounds.IsEmpty) bounds = WidgetBounds.Of(Object);
        // Without this the first step would count all the time since the last easing and jump.
        real_time = Clock.RealTime;
        if (scrollByPage)
        {
            target_position = PagePosition();
            is_tranform = true;
            return;
        }
        var offset = panel?.OffsetIntoView(bounds) ?? Vector3.Zero;
        is_tranform = offset.Length() > 0.001f; // content that lies well stays where it was let go
        target_position = Transform.LocalPosition + offset;
    }

    private Vector3 PagePosition()
    {
        interval = bounds.Size / Math.Max(1, pages);
        var travelled = Transform.LocalPosition - localPosition;
        return dragType switch
        {
            DragType.Horizontal => new(localPosition.X + (Page(travelled.X, interval.X) - 1) * interval.X, localPosition.Y, 0),
            DragType.Vertical => new(localPosition.X, localPosition.Y + (Page(travelled.Y, interval.Y) - 1) * interval.Y, 0),
            _ => Vector3.Zero,
        };
    }

    /// <summary>
    /// Counts pages from 1. With pages 300 long, a way of 700 gives the ceiling of 2.33, page 3,
    /// which PagePosition puts 600 from the start. A way of zero or less gives page 1, and the
    /// inner Max keeps Clamp's upper limit from falling below its lower one, which would throw.
    /// </summary>
    private int Page(float travelled, float length) => length <= 0 ? 1 : Math.Clamp((int)MathF.Ceiling(travelled / length), 1, Math.Max(1, pages));
}
