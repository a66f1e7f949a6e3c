using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>
/// Anything that an interface panel draws: it has a size in interface units, a depth within its panel, a colour,
/// and fills in its triangles when it has changed. The nearest <see cref="Panel"/> above it draws it. Of widgets with
/// the same depth, the one that comes later in the tree lies on top.
/// </summary>
public abstract class Widget : Component
{
    private int _transformVersion = -1;
    private bool _isFitting;

    [Stored] public virtual int Width { get; set => Change(ref field, value); } = 100;
    [Stored] public virtual int Height { get; set => Change(ref field, value); } = 100;
    [Stored] public Color Color { get; set => Change(ref field, value); } = Color.White;
    [Stored] public Pivot Pivot { get; set => Change(ref field, value); } = Pivot.Center;

    /// <summary>Drawn without colour, as things that cannot be used are.</summary>
    [Stored] public bool Grey { get; set => Change(ref field, value); }

    [Stored]
    public int Depth
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Panel?.MarkWidgetsChanged();
        }
    }

    /// <summary>Keeps the collider on the same object as large as the widget.</summary>
    [Stored] public bool ResizesCollider { get; set => Change(ref field, value); }

    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    /// <summary>The panel that draws it; none while it does not run or hangs under no panel.</summary>
    public Panel? Panel { get; internal set; }

    /// <summary>Its place among all that the interface has drawn, back to front; 0 until it is drawn. The number after it is free for effects.</summary>
    public int DrawQueue => Panel is { FirstQueue: > 0 } panel && Batch >= 0 ? panel.FirstQueue + 2 * Batch : 0;

    /// <summary>Whether the present drawing has passed it when it comes to a place.</summary>
    internal bool IsDrawnBefore(int queue) => Panel?.QueuedIn == Painter.Drawings && DrawQueue < queue;

    /// <summary>Which draw call of its panel shows it, or the last of them.</summary>
    internal int Batch { get; set; } = -1;

    /// <summary>The rectangle that the widget covers in its own space, from its pivot, y upwards: (left, bottom, right, top).</summary>
    public virtual Vector4 LocalArea
    {
        get
        {
            var left = ((int)Pivot % 3) switch { 0 => 0f, 1 => -Width / 2f, _ => -Width };
            var top = ((int)Pivot / 3) switch { 0 => 0f, 1 => Height / 2f, _ => Height };
            return new(left, top - Height, left + Width, top);
        }
    }

    /// <summary>The corners in the world: bottom left, top left, top right, bottom right.</summary>
    public (Vector3 BottomLeft, Vector3 TopLeft, Vector3 TopRight, Vector3 BottomRight) WorldCorners
    {
        get
        {
            var area = LocalArea;
            return (Transform.Point(new(area.X, area.Y, 0)), Transform.Point(new(area.X, area.W, 0)),
                Transform.Point(new(area.Z, area.W, 0)), Transform.Point(new(area.Z, area.Y, 0)));
        }
    }

    /// <summary>Asks the panel to fill this widget's triangles anew before the next drawing.</summary>
    public void MarkChanged()
    {
        IsChanged = true;
        if (ResizesCollider && !_isFitting && Object?.Get<BoxCollider>() is { } collider) Fit(collider);
    }

    protected internal bool IsChanged { get; protected set; } = true;

    /// <summary>Whether corners are moved to whole pixels, which keeps edges sharp. Off for what turns or sweeps smoothly.</summary>
    protected internal virtual bool OnPixelGrid => true;

    /// <summary>What letters on it must stand out against; none for a widget that covers too little.</summary>
    protected internal virtual Color? GroundColor => null;

    internal GeometryBuilder Geometry { get; } = new();

    /// <summary>Leads from the widget's space into its panel's.</summary>
    internal Matrix4x4 ToPanel { get; private set; }

    /// <summary>
    /// Adds the widget's pieces in its own space, in its own colour. Called before drawing when something has changed, also when the
    /// window has another size: <see cref="UIRoot.PixelsPerUnit"/> then tells how finely to draw.
    /// </summary>
    protected abstract void Fill(GeometryBuilder geometry);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkChanged();
    }

    protected override void OnEnable() => JoinPanel();

    protected override void OnDisable() => LeavePanel();

    protected override void OnParentChanged()
    {
        if (!IsRunning) return;
        LeavePanel();
        JoinPanel();
    }

    /// <summary>Brings the triangles up to date; true when they, or their place on the panel, are not what they were.</summary>
    internal bool Refresh()
    {
        var changed = IsChanged;
        if (IsChanged)
        {
            IsChanged = false;
            Geometry.Clear();
            try { Fill(Geometry); }
            catch (Exception error) { Log.Exception(error, $"filling {this}"); }
            Geometry.Finish();
        }
        if (Transform.Version == _transformVersion) return changed;
        _ = Transform.World; // from now on the version tells of the next move
        _transformVersion = Transform.Version;
        var toPanel = Transform.LocalTo(Panel!.Transform);
        if (toPanel == ToPanel) return changed;
        ToPanel = toPanel;
        return true;
    }

    private void Fit(BoxCollider collider)
    {
        _isFitting = true; // reading its size, a label may find that it has another one
        var area = LocalArea;
        collider.Center = new(area.AreaCenter, 0);
        collider.Size = new(area.AreaSize, collider.Size.Z);
        _isFitting = false;
    }

    private void JoinPanel()
    {
        Panel = Panel.Above(Object);
        _transformVersion = -1;
        Batch = -1;
        Panel?.MarkWidgetsChanged();
    }

    private void LeavePanel()
    {
        Panel?.MarkWidgetsChanged();
        Panel = null;
    }
}
