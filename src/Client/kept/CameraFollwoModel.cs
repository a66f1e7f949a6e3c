using System.Numerics;

namespace com.world.bases;

/// <summary>Keeps a camera at its distance from what it frames. The turn stays as it is.</summary>
public partial class CameraFollwoModel : Component
{
    private static readonly Vector3 Before = new(0, 0, -3.593668f), LookingDown = new(20.15945f, 0, 0);

    private Vector3 delta;

    public Transform? target;

    /// <summary>Where the camera was in the beginning.</summary>
    public Vector3 position { get; private set; }

    protected override void OnStart()
    {
        position = Transform.LocalPosition;
        if (target != null) delta = target.Position - Transform.Position;
    }

    public void setTarget(Transform target)
    {
        this.target = target;
        Transform.LocalPosition = Before;
        Transform.LocalEuler = LookingDown;
        delta = target.Position - Transform.Position;
    }

    protected override void OnStep()
    {
        if (target is { Object.IsDestroyed: false }) Transform.Position = target.Position - delta;
    }
}
