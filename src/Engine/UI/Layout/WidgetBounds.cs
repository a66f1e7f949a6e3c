using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>What room widgets take.</summary>
public static class WidgetBounds
{
    /// <summary>The box round all widgets on an object and below it, in that object's space or another's.</summary>
    public static Bounds Of(SceneObject root, Transform? space = null, bool includeInactive = false)
    {
        var bounds = Bounds.None;
        Add(root, Angles.InverseOrFlat((space ?? root.Transform).World), includeInactive, ref bounds);
        return bounds;
    }

    /// <summary>Makes the object's collider, added if missing, as large as its widgets.</summary>
    public static BoxCollider FitCollider(SceneObject target)
    {
        var collider = target.GetOrAdd<BoxCollider>();
        var bounds = Of(target);
        collider.Center = bounds.Center;
        collider.Size = bounds.Size;
        return collider;
    }

    private static void Add(SceneObject at, in Matrix4x4 toSpace, bool includeInactive, ref Bounds bounds)
    {
        if (!includeInactive && !at.ActiveSelf) return;
        foreach (var component in at.ComponentList)
        {
            if (component is not Widget widget || !includeInactive && !widget.Enabled) continue;
            var area = widget.LocalArea;
            var way = at.Transform.World * toSpace;
            bounds = bounds.With(Vector3.Transform(new(area.X, area.Y, 0), way)).With(Vector3.Transform(new(area.Z, area.Y, 0), way))
                .With(Vector3.Transform(new(area.X, area.W, 0), way)).With(Vector3.Transform(new(area.Z, area.W, 0), way));
        }
        foreach (var child in at.ChildList) Add(child, toSpace, includeInactive, ref bounds);
    }
}
