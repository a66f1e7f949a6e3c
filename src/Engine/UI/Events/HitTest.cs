/*
 * Answers which collider lies under a pixel by casting a ray from each interface camera in turn.
 * The first camera with a hit decides, whatever panel depths a later one would offer. Within a
 * camera, colliders that are passed by, faded out or clipped are skipped, so the touch reaches
 * what lies behind them, and the rest compete by Rank.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Finds the collider that a person means who points at the window: cameras in front first, then panels by depth, then widgets by
/// depth, then whatever comes later in the tree. What a panel cuts off cannot be touched.
/// </summary>
internal static class HitTest
{
    private static readonly uint InterfaceLayers = Layers.Mask(Layers.UI, Layers.Viewport, Layers.TopUI);
    /// <summary>
    /// Refilled at each call to spare an allocation, so calls must not overlap.
    /// </summary>
    private static readonly List<Camera> Cameras = [];

    public static Hit? At(Vector2 pixels, out Camera? seenBy)
    {
        Cameras.Clear();
        foreach (var camera in Camera.Live)
            if ((camera.Mask & InterfaceLayers) != 0 && camera.Target == null) Cameras.Add(camera);
        // The negated depth puts the highest first, and the stable sort keeps cameras of equal
        // depth in their order in Camera.Live.
        StableSort.By(Cameras, static camera => -camera.Depth);
        foreach (var camera in Cameras)
        {
            if (At(pixels, camera) is not { } hit) continue;
            seenBy = camera;
            return hit;
        }
        // Even without a hit the caller gets the rearmost camera, so a drag that has left the
        // interface still has one to cast rays from.
        seenBy = Cameras.Count > 0 ? Cameras[^1] : null;
        return null;
    }

    private static Hit? At(Vector2 pixels, Camera camera)
    {
        var ray = camera.ScreenRay(pixels);
        Hit? best = null;
        Rank bestRank = default;
        foreach (var box in Picking.Live)
        {
            if (!camera.Sees(box.Object.Layer) || !Picking.Meets(ray, box, out var distance)) continue;
            if (UIEvents.IsPassedBy(box.Object)) continue;
            var panel = Panel.Above(box.Object);
            if (panel != null && !Shows(panel, ray.At(distance))) continue;
            // A collider under no panel ranks behind those on panels. Distance along the ray plays
            // no part.
            var rank = new Rank(panel?.Depth ?? int.MinValue, DepthOf(box.Object), box.Object);
            // Until something is found, bestRank is a default with no object and must not be
            // compared.
            if (best != null && !rank.IsInFrontOf(bestRank)) continue;
            best = new(box, ray.At(distance), distance);
            bestRank = rank;
        }
        return best;
    }

    private static bool Shows(Panel panel, Vector3 point)
    {
        if (panel.FinalAlpha <= 0.001f) return false;
        if (!PanelClip.TryGetArea(panel, out var area, out _)) return true;
        // The clip area is in the panel's own space, so the world point is converted first.
        var local = panel.Transform.InversePoint(point);
        return area.Holds(new(local.X, local.Y));
    }

    /// <summary>A touchable object lies where its own widget lies, else where the lowest widget below it does.</summary>
    private static int DepthOf(SceneObject touchable)
    {
        // Without a widget of its own, an object whose children have depths 3 and 7 counts as 3.
        // With none below it either, it counts as 0.
        if (touchable.Get<Widget>() is { } own) return own.Depth;
        var lowest = int.MaxValue;
        FindLowest(touchable, ref lowest);
        return lowest == int.MaxValue ? 0 : lowest;
    }

    private static void FindLowest(SceneObject at, ref int lowest)
    {
        foreach (var child in at.ChildList)
        {
            // An inactive child is left out with all that lies below it.
            if (!child.ActiveSelf) continue;
            if (child.Get<Widget>() is { } widget) lowest = Math.Min(lowest, widget.Depth);
            FindLowest(child, ref lowest);
        }
    }

    private readonly record struct Rank(int Panel, int Widget, SceneObject Object)
    {
        /// <summary>
        /// Each level counts only when the one before is equal: panel 5 with widget 1 beats panel 4
        /// with widget 90.
        /// </summary>
        public bool IsInFrontOf(in Rank other)
        {
            if (Panel != other.Panel) return Panel > other.Panel;
            if (Widget != other.Widget) return Widget > other.Widget;
            return Object.ComesAfter(other.Object);
        }
    }
}
