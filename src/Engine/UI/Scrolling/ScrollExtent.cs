using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>
/// How content lies to the window that shows it, in interface units: by how much it is longer, and how much of it has gone past
/// the window's start (left and top).
/// </summary>
internal readonly record struct ScrollExtent(Vector2 Excess, Vector2 Gone)
{
    public static ScrollExtent Of(Panel panel, in Bounds content)
    {
        if (content.IsEmpty) return default;
        var (view, soft) = (panel.ViewArea, panel.ClipSoftness);
        var excess = new Vector2(content.Size.X, content.Size.Y) - view.AreaSize + 2 * soft;
        return new(Vector2.Max(excess, Vector2.Zero), new(view.X + soft.X - content.Min.X, content.Max.Y - view.W + soft.Y));
    }

    /// <summary>0 at the start, 1 at the end; content that fits stands at 0.</summary>
    public Vector2 Position => new(Excess.X > 0.5f ? Gone.X / Excess.X : 0, Excess.Y > 0.5f ? Gone.Y / Excess.Y : 0);

    /// <summary>Where the content may rest that is nearest to a place: no gap at its ends, or at the start when it fits.</summary>
    public Vector2 Nearest(Vector2 gone) => Vector2.Clamp(gone, Vector2.Zero, Excess);

    /// <summary>The way that the content must be moved until so much of it has gone past the start.</summary>
    public Vector3 WayTo(Vector2 gone) => new(Gone.X - gone.X, gone.Y - Gone.Y, 0);
}
