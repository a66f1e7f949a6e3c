namespace Lanternvale.Engine;

/// <summary>
/// A piece of behaviour or looks on a scene object. Override the steps that are needed; the others cost nothing.
/// Order: OnCreate and OnEnable when the object is first active in the world, OnStart before the first frame step,
/// then per frame OnStep, animation poses, OnLateStep and drawing.
/// </summary>
public abstract class Component : EngineObject
{
    private bool _enabled = true;
    internal bool Created, Started, Running;
    internal byte StepMarks; // the step lists that hold this component

    /// <summary>Values that are found by address when the component is copied.</summary>
    internal SharedLink[]? Links;

    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    public override string Name { get => Object.Name; set => Object.Name = value; }

    /// <summary>The component's own switch; it runs while this is set and its object is active in the world.</summary>
    [Stored]
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            if (Object != null) Lifecycle.Refresh(this);
        }
    }

    public bool IsRunning => Running;

    protected virtual void OnCreate() { }
    protected virtual void OnEnable() { }
    protected virtual void OnStart() { }
    protected virtual void OnStep() { }
    protected virtual void OnLateStep() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }
    protected virtual void OnPause(bool paused) { }

    /// <summary>The object, or one above it, has moved to another parent or another place among its siblings while it stayed active.</summary>
    protected virtual void OnParentChanged() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a frame-stepped routine that ends with this component; its first step runs at once.</summary>
    public Routine StartRoutine(System.Collections.IEnumerator steps) => Routines.Start(this, steps);

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>Removes the component from its object at once.</summary>
    public void Destroy() => Object.Remove(this);

    internal void CallCreate() => OnCreate();
    internal void CallEnable() => OnEnable();
    internal void CallStart() => OnStart();
    internal void CallStep() => OnStep();
    internal void CallLateStep() => OnLateStep();
    internal void CallDisable() => OnDisable();
    internal void CallDestroy() => OnDestroy();
    internal void CallPause(bool paused) => OnPause(paused);
    internal void CallParentChanged() => OnParentChanged();

    internal void MarkDestroyed() => IsDestroyed = true;
}

/// <summary>Marks a property that templates may set and that copies carry over. Public fields are stored without it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class StoredAttribute : Attribute;

/// <summary>Keeps a public field out of templates and copies.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotStoredAttribute : Attribute;
