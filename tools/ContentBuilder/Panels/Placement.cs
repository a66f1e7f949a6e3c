using System.Numerics;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>Hands the boxes' sizes and places on to the objects and to those components that have a size of their own.</summary>
internal static class Placement
{
    public static void Apply(Box root)
    {
        Apply(root, Vector2.Zero, isRoot: true);
        // An object that is named by a path stays where it is written, wherever the steps of the path stand.
        foreach (var box in root.Below.Where(box => box.Object != null).OrderBy(box => Steps(box.Object!, null).Count()))
            foreach (var step in Steps(box.Object!, box.Above)) box.Object!.Transform.LocalPosition -= step.Transform.LocalPosition with { Z = 0 };
    }

    private static IEnumerable<SceneObject> Steps(SceneObject from, SceneObject? upTo)
    {
        for (var step = from.Parent; step != null && step != upTo; step = step.Parent) yield return step;
    }

    /// <param name="origin">From the middle of the box above to the place of the nearest object above.</param>
    private static void Apply(Box box, Vector2 origin, bool isRoot = false)
    {
        var inner = origin - box.Center;
        if (box.Object is { } shown)
        {
            inner = OriginOf(box, shown);
            var z = box.Source.Find("z") is { } written ? Length.Number(written.Value, written.Place) : 0;
            var place = box.Center + inner - origin;
            if (!isRoot) shown.Transform.LocalPosition = new(place, z);
            FitComponents(box, shown, -inner);
        }
        foreach (var child in box.Children) Apply(child, inner);
    }

    /// <summary>Where an object stands in its box, from the middle: widgets at their pivot, grids at their first cell.</summary>
    private static Vector2 OriginOf(Box box, SceneObject shown)
    {
        var half = box.Size / 2;
        if (shown.Get<Widget>() is { } widget) return Corner(widget.Pivot, half);
        if (shown.Get<Grid>() is { } grid) return Corner(grid.Pivot, half - MeasureCell(box, grid) / 2);
        return shown.Get<Table>() != null ? Corner(Pivot.TopLeft, half) : Vector2.Zero;
    }

    /// <summary>A grid with a gap has cells as large as its first child, and that much room between them.</summary>
    private static Vector2 MeasureCell(Box box, Grid grid)
    {
        if (box.Source.Find("gap") == null || box.Children is not [var first, ..]) return new(grid.CellWidth, grid.CellHeight);
        grid.CellWidth = first.Size.X + box.Gap;
        grid.CellHeight = first.Size.Y + box.Gap;
        return first.Size;
    }

    private static Vector2 Corner(Pivot pivot, Vector2 half) => new(((int)pivot % 3 - 1) * half.X, (1 - (int)pivot / 3) * half.Y);

    private static void FitComponents(Box box, SceneObject shown, Vector2 middle)
    {
        foreach (var widget in shown.Components.OfType<Widget>())
        {
            widget.Width = (int)MathF.Round(box.Size.X);
            widget.Height = (int)MathF.Round(box.Size.Y);
        }
        if (shown.Get<Panel>() is { Clipped: true } panel && !Has(box, "clipSize"))
        {
            panel.ClipSize = box.Size;
            panel.ClipCenter = middle;
        }
        if (!TakesTouches(box, shown) || Has(box, "BoxCollider.size")) return;
        var collider = shown.GetOrAdd<BoxCollider>();
        collider.Center = new(middle, 0);
        collider.Size = new(box.Size, 0);
    }

    private static bool TakesTouches(Box box, SceneObject shown) => box.Source["touch"] switch
    {
        "yes" => true,
        "no" => false,
        _ => shown.Get<BoxCollider>() != null
            || shown.Components.Any(component => component is IInputEvents and not ChildLayout && component.GetType() != typeof(ProgressBar)),
    };

    private static bool Has(Box box, string setting) => box.Source.Find(setting) != null || box.Source.Find("Panel." + setting) != null;
}
