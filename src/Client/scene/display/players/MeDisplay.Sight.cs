using System.Numerics;

namespace com.world.bases;

// The player looks at the hero more than at anything else, so what floats makes way for him.
public partial class MeDisplay
{
    /// <summary>World units from the middle of a body to its side, and from its feet to its hair.</summary>
    private const float Shoulder = 0.3f, Height = 1.35f;

    /// <summary>Whether a part of the interface lies over the hero, or would if it were shown.</summary>
    public bool IsBehind(SceneObject widget)
    {
        if (!GoBase.Exists || Camera.Main is not { } scene || Camera.ForLayer(widget.Layer) is not { } screen) return false;
        var feet = GoBase.Transform.Position;
        var side = scene.Transform.Right * Shoulder;
        var low = Seen(feet - side);
        var high = Seen(feet + side + Vector3.UnitY * Height);
        var area = WidgetBounds.Of(widget, includeInactive: true);
        return low.X < area.Max.X && high.X > area.Min.X && low.Y < area.Max.Y && high.Y > area.Min.Y;

        Vector3 Seen(Vector3 place) => widget.Transform.InversePoint(screen.ViewportToWorld(scene.WorldToViewport(place)));
    }
}
