using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>Nothing but the world itself: the background of an empty window.</summary>
public sealed class EmptyLook : Look
{
    public override void Show() => _ = new SceneObject("empty");
}
