using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Draws the widgets below it, down to the next panels, in few draw calls. Panels with a higher depth lie in front. A clipped
/// panel shows only what lies in its clip rectangle and fades out towards the rectangle's soft edges.
/// </summary>
public sealed class Panel : Renderer
{
    private const int FirstQueueOfAll = 3000;
    private readonly List<Widget> _widgets = [];
    private readonly PanelGeometry _geometry = new();
    private bool _widgetsChanged = true;

    /// <summary>The widgets have been collected anew, perhaps for a touch, since they were last drawn.</summary>
    private bool _geometryIsStale;
    private float _pixelsPerUnit;
    private static int _nextQueue, _drawing;

    [Stored] public int Depth { get; set; }

    /// <summary>Fades the panel with all panels below it.</summary>
    [Stored] public float Alpha { get; set; } = 1;

    [Stored] public bool Clipped { get; set; }
    [Stored] public Vector2 ClipCenter { get; set; }
    [Stored] public Vector2 ClipSize { get; set; } = new(200, 200);
    [Stored] public Vector2 ClipSoftness { get; set; }

    /// <summary>Moves the clip rectangle: scrolling moves the panel one way and this the other, so that the window stays in place.</summary>
    [Stored] public Vector2 ClipOffset { get; set; }

    public override int SortingOrder { get => Depth; set => Depth = value; }

    /// <summary>The clip rectangle as (left, bottom, right, top) in the panel's space; without clipping, what the window shows.</summary>
    public Vector4 ViewArea
    {
        get
        {
            var (center, half) = Clipped ? (ClipCenter + ClipOffset, ClipSize / 2) : (Vector2.Zero, UIRoot.ViewSize / 2);
            return new(center - half, center.X + half.X, center.Y + half.Y);
        }
    }

    public Vector2 ViewSize => Clipped ? ClipSize : UIRoot.ViewSize;

    /// <summary>The widgets that it draws, back to front.</summary>
    public IReadOnlyList<Widget> Widgets
    {
        get
        {
            if (_widgetsChanged) CollectWidgets();
            return _widgets;
        }
    }

    /// <summary>Its own alpha times that of the panels around it.</summary>
    public float FinalAlpha => Math.Clamp(Alpha, 0, 1) * (Outer?.FinalAlpha ?? 1);

    /// <summary>
    /// The way that content must go, in the panel's space, to lie inside the clip rectangle without its soft edges. Content that is
    /// larger must only leave no gap at its ends.
    /// </summary>
    public Vector3 OffsetIntoView(in Bounds content)
    {
        if (content.IsEmpty) return Vector3.Zero;
        var view = ViewArea;
        var soft = Clipped ? ClipSoftness : Vector2.Zero;
        return new(
            Offset(content.Min.X, content.Max.X, view.X + soft.X, view.Z - soft.X),
            Offset(content.Min.Y, content.Max.Y, view.Y + soft.Y, view.W - soft.Y), 0);

        static float Offset(float low, float high, float viewLow, float viewHigh)
        {
            var excess = Math.Max(0, high - low - (viewHigh - viewLow));
            if (low < viewLow - excess) return viewLow - excess - low;
            return high > viewHigh + excess ? viewHigh + excess - high : 0;
        }
    }

    public Vector3 OffsetIntoView(SceneObject content) => OffsetIntoView(WidgetBounds.Of(content, Transform));

    /// <summary>The next panel above it.</summary>
    public Panel? Outer => Object.Parent is { } parent ? Above(parent) : null;

    /// <summary>The nearest running panel on an object or above it.</summary>
    public static Panel? Above(SceneObject from)
    {
        for (var at = from; at != null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is Panel { IsRunning: true } panel) return panel;
        return null;
    }

    /// <summary>Where its draw calls begin in the order of the whole interface.</summary>
    internal int FirstQueue { get; private set; }

    /// <summary>The drawing for which that holds.</summary>
    internal int QueuedIn { get; private set; }

    internal void MarkWidgetsChanged() => _widgetsChanged = true;

    protected override void OnEnable()
    {
        base.OnEnable();
        Outer?.MarkWidgetsChanged();
        MarkWidgetsChanged();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        foreach (var widget in _widgets)
            if (widget.Panel == this) widget.Panel = null;
        _widgets.Clear();
        MarkWidgetsChanged();
        if (Object.ActiveInWorld) Outer?.MarkWidgetsChanged();
    }

    protected override void OnDestroy() => _geometry.Dispose();

    protected override void Draw(IGraphics graphics, Camera camera)
    {
        var alpha = FinalAlpha;
        if (alpha <= 0) return;
        Refresh();
        TakeQueue();
        _geometry.Draw(graphics, camera, PixelGrid.Align(Transform.World, camera), alpha, PanelClip.Of(this), FirstQueue);
    }

    /// <summary>Panels are drawn from back to front, so counting on gives the order of everything.</summary>
    private void TakeQueue()
    {
        if (_drawing != Painter.Drawings)
        {
            _drawing = Painter.Drawings;
            _nextQueue = FirstQueueOfAll;
        }
        FirstQueue = _nextQueue;
        QueuedIn = _drawing;
        _nextQueue += 2 * _geometry.BatchCount;
    }

    private void Refresh()
    {
        if (_widgetsChanged) CollectWidgets();
        var changed = _geometryIsStale;
        _geometryIsStale = false;
        var pixelsPerUnit = UIRoot.PixelsPerUnit;
        if (pixelsPerUnit != _pixelsPerUnit)
        {
            _pixelsPerUnit = pixelsPerUnit;
            foreach (var widget in _widgets) widget.MarkChanged();
        }
        foreach (var widget in _widgets) changed |= widget.Refresh();
        if (changed) _geometry.Build(_widgets, pixelsPerUnit);
    }

    private void CollectWidgets()
    {
        _widgetsChanged = false;
        _geometryIsStale = true;
        _widgets.Clear();
        Collect(Object);
        StableSort.By(_widgets, static widget => widget.Depth);
    }

    private void Collect(SceneObject from)
    {
        foreach (var component in from.ComponentList)
        {
            if (component is not Widget { IsRunning: true } widget) continue;
            widget.Panel = this;
            _widgets.Add(widget);
        }
        foreach (var child in from.ChildList)
            if (child.ActiveSelf && !HasPanel(child)) Collect(child);
    }

    private static bool HasPanel(SceneObject at)
    {
        foreach (var component in at.ComponentList)
            if (component is Panel { IsRunning: true }) return true;
        return false;
    }
}
