using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// The box by which pointer rays find an object, in the object's own space. On a widget it is the touchable area:
/// without a running collider a widget takes no touches.
/// </summary>
public sealed class BoxCollider : Component
{
    [Stored] public Vector3 Center { get; set; }
    [Stored] public Vector3 Size { get; set; } = Vector3.One;
    [Stored] public bool IsTrigger { get; set; }

    protected override void OnEnable() => Picking.Live.Add(this);

    protected override void OnDisable() => Picking.Live.Remove(this);
}
