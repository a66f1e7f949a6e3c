using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>A component that draws itself for every camera that sees its object's layer.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> Live = [];

    /// <summary>Lower ones are drawn first, so behind; of equal ones the solid come first, the others from far to near.</summary>
    [Stored] public virtual int SortingOrder { get; set; }

    /// <summary>
    /// Above 0 it leaves the usual order and is drawn between the widgets of the interface: over those with a lower
    /// <see cref="UI.Widget.DrawQueue"/>, under the others.
    /// </summary>
    [Stored] public int Queue { get; set; }

    /// <summary>It is drawn right after this widget, wherever that comes in the same drawing.</summary>
    public UI.Widget? OverWidget { get; set; }

    /// <summary>Whether any camera had it in sight at the last drawing.</summary>
    public bool IsSeen { get; internal set; } = true;

    /// <summary>Lets nothing through, so it need not wait for what is behind it.</summary>
    protected internal virtual bool IsSolid => false;

    /// <summary>A ball in the world around all that it draws; a camera that does not see the ball skips it. No radius means always drawn.</summary>
    public virtual (Vector3 Center, float Radius) Reach => default;

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);

    internal void CallDraw(IGraphics graphics, Camera camera) => Draw(graphics, camera);

    protected abstract void Draw(IGraphics graphics, Camera camera);
}
