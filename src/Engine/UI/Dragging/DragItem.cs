using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum DragWay { Any, Horizontal, Vertical }

/// <summary>
/// Lets the player pick its object up and drop it on another, which is told by <see cref="IInputEvents.OnDrop"/>. Unless the
/// drop has given it a new parent, it then goes back to where it came from.
/// </summary>
public sealed class DragItem : Component, IInputEvents
{
    private const int DepthAboveWindow = 95;
    private SceneObject? _home, _layer;
    private int _homeIndex;
    private Vector3 _homePosition;

    /// <summary>In a list that scrolls one way, items are picked up by dragging them the other way.</summary>
    [Stored] public DragWay Way { get; set; }

    /// <summary>While it is being carried.</summary>
    public bool IsCarried => _layer != null;

    public bool TakesDrag(Vector2 way) => IsRunning && Way switch
    {
        DragWay.Horizontal => Math.Abs(way.X) > Math.Abs(way.Y),
        DragWay.Vertical => Math.Abs(way.Y) > Math.Abs(way.X),
        _ => true,
    };

    public void OnDragStart()
    {
        UIEvents.CurrentTouch?.CancelClick();
        if (IsCarried || Panel.Above(Object) is not { } panel || Object.Parent is not { } home) return;
        while (panel.Outer is { } outer) panel = outer;
        _home = home;
        _homeIndex = Object.SiblingIndex;
        _homePosition = Transform.LocalPosition;
        _layer = new("carried", panel.Object);
        _layer.Add<Panel>().Depth = panel.Depth + DepthAboveWindow;
        Object.SetParent(_layer, keepWorldPose: true);
        Get<BoxCollider>()?.Enabled = false; // or it would always be dropped on itself
    }

    public void OnDrag(Vector2 delta)
    {
        if (_layer == null) return;
        Transform.Position += new Vector3(delta / UIRoot.PixelsPerUnit * UIRoot.UnitSize, 0);
    }

    public void OnDragEnd()
    {
        if (_layer is not { } layer) return;
        _layer = null;
        Get<BoxCollider>()?.Enabled = true;
        if (Object.Parent == layer && _home.Exists)
        {
            Object.SetParent(_home, keepWorldPose: true);
            Object.SiblingIndex = _homeIndex;
            Transform.LocalPosition = _homePosition;
        }
        layer.Destroy();
    }

    protected override void OnDestroy() => _layer?.Destroy();
}
