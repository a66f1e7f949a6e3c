namespace Lanternvale.Engine;

/// <summary>A component that draws itself for every camera that sees its object's layer.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> Live = [];

    /// <summary>Lower ones are drawn first, so behind; equal ones in the order in which they appeared.</summary>
    public virtual int SortingOrder { get; set; }

    protected override void OnEnable() => Live.Add(this);

    protected override void OnDisable() => Live.Remove(this);

    internal void CallDraw(IGraphics graphics, Camera camera) => Draw(graphics, camera);

    protected abstract void Draw(IGraphics graphics, Camera camera);
}
