/*
 * Drives components through create, enable, step, disable and destroy. Refresh compares what a
 * component should do with its Running flag and calls back only on a change; a component that
 * starts to run joins the step lists its type needs. Stopping only clears Running, and the lists
 * drop such members on their next run.
 */
namespace Lanternvale.Engine;

/// <summary>
/// Brings components to life and to rest, and runs their frame steps. An error in one step is logged with its stack;
/// the other steps of the frame go on.
/// </summary>
internal static class Lifecycle
{
    /// <summary>
    /// The marks 1, 2 and 4 are separate bits in a component's StepMarks, so it can be in several
    /// lists but only once in each.
    /// </summary>
    private static readonly StepList Steps = new(1, static c => c.CallStep());
    private static readonly StepList LateSteps = new(2, static c => c.CallLateStep());

    public static readonly StepList TweenSteps = new(4, static c => ((TweenComponent)c).Step());

    /// <summary>Makes the component's state fit its own switch and its object's activity.</summary>
    public static void Refresh(Component component)
    {
        var shouldRun = component.Enabled && component.Object.ActiveInWorld;
        if (component.Object.ActiveInWorld && !component.Created)
        {
            // Set before the call, so that a Refresh from inside it does not create the component
            // twice. Creation does not wait for Enabled.
            component.Created = true;
            Guard(component, static c => c.CallCreate());
            // The callback may have disabled, deactivated or destroyed the component, so the
            // answer is worked out again.
            shouldRun = !component.IsDestroyed && component.Enabled && component.Object.ActiveInWorld;
        }
        if (shouldRun == component.Running || component.IsDestroyed) return;
        component.Running = shouldRun;
        var type = ComponentType.Of(component.GetType());
        if (shouldRun)
        {
            // A type with only a start joins too, because StepList makes the start call.
            if (type.HasStep || type.HasStart) Steps.Add(component);
            if (type.HasLateStep) LateSteps.Add(component);
            Guard(component, static c => c.CallEnable());
        }
        else
        {
            Guard(component, static c => c.CallDisable());
        }
    }

    public static void Destroy(Component component)
    {
        if (component.IsDestroyed) return;
        if (component.Running)
        {
            component.Running = false;
            Guard(component, static c => c.CallDisable());
        }
        component.MarkDestroyed();
        Routines.StopAll(component);
        // A component whose object was never active in the world gets no destroy call, as it had
        // no create call.
        if (!component.Created) return;
        Guard(component, static c => c.CallDestroy());
    }

    public static void Step() => Steps.Run();

    public static void StepTweens() => TweenSteps.Run();

    public static void LateStep() => LateSteps.Run();

    public static void Pause(bool paused)
    {
        var components = new List<Component>();
        foreach (var root in World.Roots) root.Collect(components, includeInactive: true);
        // Walks a finished list, so callbacks may change the tree; one destroyed by an earlier
        // callback is passed over.
        foreach (var component in components)
            if (component.Created && !component.IsDestroyed) Guard(component, c => c.CallPause(paused));
    }

    public static void Reset()
    {
        Steps.Clear();
        LateSteps.Clear();
        TweenSteps.Clear();
    }

    private static void Guard(Component component, Action<Component> call)
    {
        try { call(component); }
        catch (Exception error) { Log.Exception(error, component.ToString()); }
    }
}
