using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>
/// Anything that an interface panel draws: it has a size in interface units, a depth within its panel, a colour,
/// and fills in its triangles when it has changed. The nearest <see cref="Panel"/> above it draws it.
/// </summary>
public abstract class Widget : Component
{
    [Stored] public int Width { get; set => Change(ref field, value); } = 100;
    [Stored] public int Height { get; set => Change(ref field, value); } = 100;
    [Stored] public int Depth { get; set => Change(ref field, value); }
    [Stored] public Color Color { get; set => Change(ref field, value); } = Color.White;
    [Stored] public Pivot Pivot { get; set => Change(ref field, value); } = Pivot.Center;

    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    /// <summary>Asks the panel to fill this widget's triangles anew before the next drawing.</summary>
    public void MarkChanged() => IsChanged = true;

    protected internal bool IsChanged { get; protected set; } = true;

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkChanged();
    }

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
}
