using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum ScrollMovement { Vertical, Horizontal, Both }

/// <summary>
/// Lets the content of the clipped panel on its object be dragged, thrown and wheeled through. The object moves with its content;
/// the panel's window stays in place. A collider on the object makes also the gaps between the rows touchable.
/// </summary>
public sealed partial class ScrollView : Component, IInputEvents
{
    private bool _wasAtEnd, _isSyncing;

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
    public Bounds ContentBounds => WidgetBounds.Of(Object);
    public bool IsDragged { get; private set; }
    public bool IsSpringing => Get<SpringPanel>() is { Enabled: true };

    /// <summary>How far it is scrolled: 0 at the start (left, top), 1 at the end. Content that fits stands at 0.</summary>
    public Vector2 Position
    {
        get => Extent.Position;
        set
        {
            Stop();
            var extent = Extent;
            MoveRelative(extent.WayTo(extent.Nearest(value * extent.Excess)) * AlongAxes);
        }
    }

    private bool MovesX => Movement != ScrollMovement.Vertical;
    private bool MovesY => Movement != ScrollMovement.Horizontal;
    private Vector3 AlongAxes => new(MovesX ? 1 : 0, MovesY ? 1 : 0, 0);
    private ScrollExtent Extent => Panel is { } panel ? ScrollExtent.Of(panel, ContentBounds) : default;

    /// <summary>Back to the start of the content, at once. The bars follow what may be new there.</summary>
    public void ResetPosition()
    {
        Position = Vector2.Zero;
        UpdateScrollBars();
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
        var way = WayIntoBounds;
        if (way.Length() < 0.5f) return false;
        _speed = Vector2.Zero;
        if (instant) MoveRelative(way);
        else SpringPanel.Begin(Object, Transform.LocalPosition + way).OnFinished.Add(OnStopped.Run, once: true);
        return true;
    }

    public void UpdateScrollBars()
    {
        if (_isSyncing || VerticalBar == null && HorizontalBar == null || Panel is not { } panel) return;
        var (extent, view) = (Extent, panel.ViewSize);
        _isSyncing = true;
        HorizontalBar?.Show(extent.Position.X, view.X / (view.X + extent.Excess.X));
        VerticalBar?.Show(extent.Position.Y, view.Y / (view.Y + extent.Excess.Y));
        _isSyncing = false;
    }

    protected override void OnEnable()
    {
        UpdateScrollBars();
        VerticalBar?.OnChange.Add(FollowBars);
        HorizontalBar?.OnChange.Add(FollowBars);
    }

    /// <summary>By now the layouts below have placed the content.</summary>
    protected override void OnStart() => UpdateScrollBars();

    protected override void OnDisable()
    {
        VerticalBar?.OnChange.Remove(FollowBars);
        HorizontalBar?.OnChange.Remove(FollowBars);
        IsDragged = false;
        _speed = Vector2.Zero;
    }

    private Vector3 WayIntoBounds
    {
        get
        {
            var extent = Extent;
            return extent.WayTo(extent.Nearest(extent.Gone)) * AlongAxes;
        }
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
        var (excess, gone) = Extent;
        var isAtEnd = MovesY ? excess.Y > 0 && gone.Y >= excess.Y - 1 : excess.X > 0 && gone.X >= excess.X - 1;
        var hasArrived = isAtEnd && !_wasAtEnd;
        _wasAtEnd = isAtEnd;
        if (hasArrived) OnEndReached.Run();
    }
}
