/*
 * Eases the object towards Target step by step and shifts ClipOffset the opposite way, which keeps
 * the window in place. Begin reuses a spring that the object already has, so a new call redirects
 * a movement under way.
 */
using System.Numerics;

namespace Lanternvale.Engine.UI;

/// <summary>Slides a panel's content to a local place while its window stays. It is enabled as long as it moves.</summary>
public sealed class SpringPanel : Component
{
    private const float NearEnough = 0.5f;

    [Stored] public Vector3 Target { get; set; }
    [Stored] public float Strength { get; set; } = 10;

    public CallbackList OnMoved { get; } = new();
    public CallbackList OnFinished { get; } = new();

    public static SpringPanel Begin(SceneObject panel, Vector3 target, float strength = 10)
    {
        var spring = panel.GetOrAdd<SpringPanel>();
        spring.Target = target;
        spring.Strength = strength;
        spring.Enabled = true;
        return spring;
    }

    protected override void OnStep()
    {
        var here = Transform.LocalPosition;
        // The share covered depends on the time passed: at strength 10, 0.1 s covers about 63% of
        // what is left.
        var next = Vector3.Lerp(here, Target, 1 - MathF.Exp(-Strength * Clock.RealDelta));
        var hasArrived = Vector3.Distance(next, Target) < NearEnough;
        if (hasArrived) next = Target;
        Transform.LocalPosition = next;
        Get<Panel>()?.ClipOffset -= new Vector2(next.X - here.X, next.Y - here.Y);
        Get<ScrollView>()?.UpdateScrollBars();
        OnMoved.Run();
        if (!hasArrived) return;
        // Disabled before OnFinished runs, so that a callback can call Begin without its new
        // movement being switched off.
        Enabled = false;
        OnFinished.Run();
    }
}
