using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>What a panel lets through: its own clip rectangle cut by those of the clipped panels around it.</summary>
internal static class PanelClip
{
    public static ClipArea? Of(Panel panel)
    {
        if (!TryGetArea(panel, out var area, out var softness)) return null;
        var (low, high) = (new Vector2(area.X, area.Y), new Vector2(area.Z, area.W));
        return new(Angles.InverseOrFlat(panel.Transform.World), (low + high) / 2, Vector2.Max(high - low, Vector2.Zero), softness);
    }

    /// <summary>The visible rectangle in the panel's space; false when nothing clips.</summary>
    public static bool TryGetArea(Panel panel, out Vector4 area, out Vector2 softness)
    {
        area = panel.ViewArea;
        softness = panel.ClipSoftness;
        if (panel.Outer is not { } outer || !TryGetArea(outer, out var around, out var outerSoftness)) return panel.Clipped;
        var low = panel.Transform.InversePoint(outer.Transform.Point(new(around.X, around.Y, 0)));
        var high = panel.Transform.InversePoint(outer.Transform.Point(new(around.Z, around.W, 0)));
        if (!panel.Clipped)
        {
            area = new(low.X, low.Y, high.X, high.Y);
            softness = outerSoftness;
            return true;
        }
        area = new(Math.Max(area.X, low.X), Math.Max(area.Y, low.Y), Math.Min(area.Z, high.X), Math.Min(area.W, high.Y));
        return true;
    }
}
