using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum ScrollMovement { Vertical, Horizontal, Both }

/// <summary>
/// Lets the content of the clipped panel on its object be dragged, thrown and wheeled through. The object moves with its content;
/// the panel's window stays in place. A collider on the object makes also the gaps between the rows touchable.
/// </summary>
public sealed class ScrollView : Component, IInputEvents
{
    private const float Friction = 4, StillSpeed = 15, WheelUnits = 90;
    private Vector2 _speed;
    private bool _isDragged, _wasAtEnd, _isSyncing;

    [Stored] public ScrollMovement Movement { get; set; }

    /// <summary>Content can be drawn over its ends and springs back; off, it stops there.</summary>
    [Stored] public bool Elastic { get; set; } = true;

    /// <summary>Content goes on moving after it was let go.</summary>
    [Stored] public bool Momentum { get; set; } = true;

    /// <summary>Content that fits into the window stays where it is.</summary>
    [Stored] public bool OnlyWhenLarger { get; set; }

    [Stored] public ScrollBar? VerticalBar { get; set; }
    [Stored] public ScrollBar? HorizontalBar { get; set; }

    public CallbackList OnDragStarted { get; } = new();

    /// <summary>Run at every step of a drag.</summary>
    public CallbackList OnDragged { get; } = new();
    public CallbackList OnDragFinished { get; } = new();

    /// <summary>Run each time the last of the content comes into view.</summary>
    public CallbackList OnEndReached { get; } = new();

    /// <summary>Run when the content has come to rest after a drag.</summary>
    public CallbackList OnStopped { get; } = new();

    public Panel? Panel => Get<Panel>();
    public bool IsDragged => _isDragged;
    public Bounds ContentBounds => WidgetBounds.Of(Object);
    public bool IsSpringing => Get<SpringPanel>() is { Enabled: true };

    private bool MovesX => Movement != ScrollMovement.Vertical;
    private bool MovesY => Movement != ScrollMovement.Horizontal;

    /// <summary>How far it is scrolled: 0 at the start (left, top), 1 at the end. Content that fits stands at 0.</summary>
    public Vector2 Position
    {
        get
        {
            if (Panel == null) return Vector2.Zero;
            var (excess, gone) = Measure();
            return new(excess.X > 0.5f ? gone.X / excess.X : 0, excess.Y > 0.5f ? gone.Y / excess.Y : 0);
        }
        set
        {
            if (Panel == null) return;
            Stop();
            var (excess, gone) = Measure();
            var wanted = Vector2.Clamp(value, Vector2.Zero, Vector2.One) * excess;
            MoveRelative(new(MovesX ? gone.X - wanted.X : 0, MovesY ? wanted.Y - gone.Y : 0, 0));
        }
    }

    /// <summary>Back to the start of the content, at once.</summary>
    public void ResetPosition() => Position = Vector2.Zero;

    /// <summary>Ends every movement where it is.</summary>
    public void Stop()
    {
        _speed = Vector2.Zero;
        Get<SpringPanel>()?.Enabled = false;
    }

    /// <summary>Slides the content, whatever its bounds.</summary>
    public void MoveRelative(Vector3 offset)
    {
        if (Panel is not { } panel || offset == Vector3.Zero) return;
        Transform.LocalPosition += offset;
        panel.ClipOffset -= new Vector2(offset.X, offset.Y);
        UpdateScrollBars();
        NoteEnd();
    }

    /// <summary>Brings content that has left its bounds back, at once or on a spring; true when it had to.</summary>
    public bool RestrictWithinBounds(bool instant)
    {
        var offset = WayIntoBounds();
        if (offset.Length() < 0.5f) return false;
        _speed = Vector2.Zero;
        if (instant) MoveRelative(offset);
        else SpringPanel.Begin(Object, Transform.LocalPosition + offset).OnFinished.Add(OnStopped.Run, once: true);
        return true;
    }

    public void UpdateScrollBars()
    {
        if (_isSyncing || VerticalBar == null && HorizontalBar == null || Panel == null) return;
        var (excess, _) = Measure();
        var (view, position) = (Panel.ViewSize, Position);
        _isSyncing = true;
        HorizontalBar?.Show(position.X, view.X / (view.X + excess.X));
        VerticalBar?.Show(position.Y, view.Y / (view.Y + excess.Y));
        _isSyncing = false;
    }

    bool IInputEvents.TakesDrag(Vector2 way)
    {
        if (!IsRunning || Panel == null) return false;
        var isAlong = Movement == ScrollMovement.Both || Math.Abs(way.X) > Math.Abs(way.Y) == (Movement == ScrollMovement.Horizontal);
        return isAlong && (!OnlyWhenLarger || IsLarger);
    }

    void IInputEvents.OnDragStart()
    {
        UIEvents.CurrentTouch?.CancelClick();
        Stop();
        _isDragged = true;
        OnDragStarted.Run();
    }

    void IInputEvents.OnDrag(Vector2 delta)
    {
        if (!_isDragged || Panel == null) return;
        var units = delta / UIRoot.PixelsPerUnit;
        var moved = new Vector3(MovesX ? units.X : 0, MovesY ? units.Y : 0, 0);
        if (Elastic && WayIntoBounds().Length() > 0.5f) moved /= 2;
        _speed = Vector2.Lerp(_speed, new Vector2(moved.X, moved.Y) / Clock.RealDelta, 0.6f);
        MoveRelative(moved);
        if (!Elastic) RestrictWithinBounds(instant: true);
        OnDragged.Run();
    }

    void IInputEvents.OnDragEnd()
    {
        if (!_isDragged) return;
        _isDragged = false;
        if (!Momentum) _speed = Vector2.Zero;
        RestrictWithinBounds(instant: !Elastic);
        OnDragFinished.Run();
    }

    bool IInputEvents.TakesScroll => IsRunning && Panel != null && IsLarger;

    void IInputEvents.OnScroll(float delta)
    {
        _speed = Vector2.Zero;
        var spring = Get<SpringPanel>();
        var from = spring is { Enabled: true } ? spring.Target : Transform.LocalPosition;
        var way = Movement == ScrollMovement.Horizontal ? new Vector3(delta * WheelUnits, 0, 0) : new Vector3(0, -delta * WheelUnits, 0);
        var content = ContentBounds;
        var shift = from + way - Transform.LocalPosition;
        SpringPanel.Begin(Object, from + way + Panel!.OffsetIntoView(new Bounds(content.Min + shift, content.Max + shift)) * AlongAxes, 14);
    }

    /// <summary>By now the layouts below have placed the content.</summary>
    protected override void OnStart() => UpdateScrollBars();

    protected override void OnEnable()
    {
        UpdateScrollBars();
        VerticalBar?.OnChange.Add(FollowBars);
        HorizontalBar?.OnChange.Add(FollowBars);
    }

    protected override void OnDisable()
    {
        VerticalBar?.OnChange.Remove(FollowBars);
        HorizontalBar?.OnChange.Remove(FollowBars);
        (_isDragged, _speed) = (false, Vector2.Zero);
    }

    protected override void OnStep()
    {
        KeepColliderOnWindow();
        if (_isDragged)
        {
            if (UIEvents.CurrentTouch is not { Delta.X: 0, Delta.Y: 0 }) return;
            _speed *= 0.5f; // holding still before letting go throws nothing
            return;
        }
        if (_speed == Vector2.Zero) return;
        if (UIEvents.CurrentTouch?.Pressed is { } pressed && pressed.IsUnder(Object)) _speed = Vector2.Zero;
        MoveRelative(new(_speed * Clock.RealDelta, 0));
        _speed *= MathF.Exp(-Friction * Clock.RealDelta);
        if (RestrictWithinBounds(instant: !Elastic) || _speed.Length() > StillSpeed) return;
        _speed = Vector2.Zero;
        OnStopped.Run();
    }

    private bool IsLarger
    {
        get
        {
            var (excess, _) = Measure();
            return MovesX && excess.X > 0.5f || MovesY && excess.Y > 0.5f;
        }
    }

    private Vector3 AlongAxes => new(MovesX ? 1 : 0, MovesY ? 1 : 0, 0);

    /// <summary>Content that fits belongs to the start of the window, larger content may show no gap.</summary>
    private Vector3 WayIntoBounds()
    {
        if (Panel is not { } panel) return Vector3.Zero;
        var offset = panel.OffsetIntoView(ContentBounds);
        var (excess, gone) = Measure();
        if (excess.X <= 0) offset.X = gone.X;
        if (excess.Y <= 0) offset.Y = -gone.Y;
        return offset * AlongAxes;
    }

    /// <summary>By how much the content is longer than the window, and how much of it lies before the window's start.</summary>
    private (Vector2 Excess, Vector2 Gone) Measure()
    {
        var (content, panel) = (ContentBounds, Panel!);
        if (content.IsEmpty) return default;
        var (view, soft) = (panel.ViewArea, panel.ClipSoftness);
        var room = view.AreaSize - 2 * soft;
        return (Vector2.Max(new Vector2(content.Size.X, content.Size.Y) - room, Vector2.Zero),
            new(view.X + soft.X - content.Min.X, content.Max.Y - (view.W - soft.Y)));
    }

    private void FollowBars()
    {
        if (_isSyncing) return;
        _isSyncing = true;
        var now = Position;
        Position = new(HorizontalBar?.Value ?? now.X, VerticalBar?.Value ?? now.Y);
        _isSyncing = false;
    }

    private void NoteEnd()
    {
        var (excess, gone) = Measure();
        var isAtEnd = MovesY ? excess.Y > 0 && gone.Y >= excess.Y - 1 : excess.X > 0 && gone.X >= excess.X - 1;
        var hasArrived = isAtEnd && !_wasAtEnd;
        _wasAtEnd = isAtEnd;
        if (hasArrived) OnEndReached.Run();
    }

    private void KeepColliderOnWindow()
    {
        if (Get<BoxCollider>() is not { } collider || Panel is not { Clipped: true } panel) return;
        var view = panel.ViewArea;
        (collider.Center, collider.Size) = (new(view.AreaCenter, 0), new(view.AreaSize, 0));
    }
}
