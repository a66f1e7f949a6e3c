namespace Lanternvale.Engine;

/// <summary>
/// Brings components to life and to rest, and runs their frame steps. An error in one step is logged with its stack;
/// the other steps of the frame go on.
/// </summary>
internal static class Lifecycle
{
    private static readonly StepList Steps = new(c => c.CallStep());
    private static readonly StepList LateSteps = new(c => c.CallLateStep());
    private static readonly List<Component> Alive = [];

    /// <summary>Makes the component's state fit its own switch and its object's activity.</summary>
    public static void Refresh(Component component)
    {
        var shouldRun = component.Enabled && component.Object.ActiveInWorld;
        if (component.Object.ActiveInWorld && !component.Created)
        {
            component.Created = true;
            Alive.Add(component);
            Guard(component, static c => c.CallCreate());
            shouldRun = !component.IsDestroyed && component.Enabled && component.Object.ActiveInWorld;
        }
        if (shouldRun == component.Running || component.IsDestroyed) return;
        component.Running = shouldRun;
        var type = ComponentType.Of(component.GetType());
        if (shouldRun)
        {
            if (type.HasStep || type.HasStart) Steps.Add(component);
            if (type.HasLateStep) LateSteps.Add(component);
            Guard(component, static c => c.CallEnable());
        }
        else
        {
            Steps.Remove(component);
            LateSteps.Remove(component);
            Guard(component, static c => c.CallDisable());
        }
    }

    public static void Destroy(Component component)
    {
        if (component.IsDestroyed) return;
        if (component.Running)
        {
            component.Running = false;
            Steps.Remove(component);
            LateSteps.Remove(component);
            Guard(component, static c => c.CallDisable());
        }
        component.MarkDestroyed();
        Routines.StopAll(component);
        if (!component.Created) return;
        Alive.Remove(component);
        Guard(component, static c => c.CallDestroy());
    }

    public static void Step() => Steps.Run();

    public static void LateStep() => LateSteps.Run();

    public static void Pause(bool paused)
    {
        foreach (var component in Alive.ToArray())
            Guard(component, c => c.CallPause(paused));
    }

    public static void Reset()
    {
        Steps.Clear();
        LateSteps.Clear();
        Alive.Clear();
    }

    private static void Guard(Component component, Action<Component> call)
    {
        try { call(component); }
        catch (Exception error) { Log.Exception(error, component.ToString()); }
    }

    /// <summary>Components in the order in which they began to run; entries may come and go while it is walked.</summary>
    private sealed class StepList(Action<Component> step)
    {
        private readonly List<Component?> _entries = [];
        private bool _hasHoles;

        public void Add(Component component) => _entries.Add(component);

        public void Remove(Component component)
        {
            var at = _entries.IndexOf(component);
            if (at < 0) return;
            _entries[at] = null;
            _hasHoles = true;
        }

        public void Run()
        {
            if (_hasHoles) _entries.RemoveAll(static entry => entry == null);
            _hasHoles = false;
            var count = _entries.Count; // what joins during the walk starts with the next frame
            for (var i = 0; i < count && i < _entries.Count; i++)
                if (_entries[i] is { } component) RunOne(component);
        }

        public void Clear() => _entries.Clear();

        private void RunOne(Component component)
        {
            try
            {
                if (!component.Started)
                {
                    component.Started = true;
                    component.CallStart();
                    if (!component.Running) return;
                }
                step(component);
            }
            catch (Exception error) { Log.Exception(error, component.ToString()); }
        }
    }
}
