using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Puts the children side by side and below one another, each with the room that its widgets take: a column is as wide as its widest
/// child, a row as high as its highest. It grows right and down from the table's own place.
/// </summary>
public sealed class Table : ChildLayout
{
    private readonly List<Bounds> _bounds = [];

    /// <summary>0 puts all children into one row.</summary>
    [Stored] public int Columns { get; set; } = 1;

    /// <summary>Free room round each child.</summary>
    [Stored] public Vector2 Padding { get; set; }

    /// <summary>Compares children that are named by numbers: "10" comes after "9".</summary>
    public static int SortByName(Transform a, Transform b) => int.Parse(a.Object.Name).CompareTo(int.Parse(b.Object.Name));

    protected override void Place(List<SceneObject> children)
    {
        var columns = Columns > 0 ? Columns : Math.Max(1, children.Count);
        Span<float> widths = stackalloc float[Math.Min(columns, Math.Max(1, children.Count))];
        widths.Clear();
        _bounds.Clear();
        for (var i = 0; i < children.Count; i++)
        {
            _bounds.Add(WidgetBounds.Of(children[i], Transform, includeInactive: !HideInactive));
            widths[i % columns] = Math.Max(widths[i % columns], _bounds[i].Size.X);
        }
        var top = 0f;
        for (var first = 0; first < children.Count; first += columns)
            top -= PlaceRow(children, first, Math.Min(first + columns, children.Count), top, widths);
    }

    private float PlaceRow(List<SceneObject> children, int first, int end, float top, Span<float> widths)
    {
        var (left, height) = (0f, 0f);
        for (var i = first; i < end; i++)
        {
            var (transform, bounds) = (children[i].Transform, _bounds[i]);
            var corner = bounds.IsEmpty ? transform.LocalPosition : new(bounds.Min.X, bounds.Max.Y, 0);
            var from = transform.LocalPosition - corner;
            transform.LocalPosition = new(left + Padding.X + from.X, top - Padding.Y + from.Y, transform.LocalPosition.Z);
            height = Math.Max(height, bounds.Size.Y);
            left += widths[i - first] + 2 * Padding.X;
        }
        return height + 2 * Padding.Y;
    }
}
