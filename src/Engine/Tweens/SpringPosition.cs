using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Draws its object towards a local place, fast at first, and disables itself on arrival.
/// <see cref="Strength"/> is the share of the way left that would be covered in a second at the present speed.
/// </summary>
public sealed class SpringPosition : Component
{
    private float _near;

    [Stored] public Vector3 Target { get; set; }
    [Stored] public float Strength { get; set; } = 5;
    [Stored] public bool IgnoreTimeScale { get; set; } = true;

    public CallbackList OnFinished { get; } = new();

    public static SpringPosition Begin(SceneObject moved, Vector3 target, float strength)
    {
        var spring = moved.GetOrAdd<SpringPosition>();
        spring.Target = target;
        spring.Strength = strength;
        spring.Enabled = true;
        spring.OnEnable();
        return spring;
    }

    /// <summary>The last thousandth of the way is not worth waiting for.</summary>
    protected override void OnEnable() => _near = Vector3.Distance(Transform.LocalPosition, Target) / 1000;

    protected override void OnStep()
    {
        var delta = IgnoreTimeScale ? Clock.RealDelta : Clock.Delta;
        var place = Vector3.Lerp(Transform.LocalPosition, Target, 1 - MathF.Exp(-Strength * delta));
        var hasArrived = Vector3.Distance(place, Target) <= _near;
        Transform.LocalPosition = hasArrived ? Target : place;
        if (!hasArrived) return;
        Enabled = false;
        OnFinished.Run();
    }
}
