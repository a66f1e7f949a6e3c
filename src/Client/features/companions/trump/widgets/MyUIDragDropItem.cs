using System.Numerics;

namespace com.game.module.Trump;

/// <summary>Marks where a <see cref="MyUIDragDropItem"/> can be dropped.</summary>
public sealed class UIDragDropContainer : Component
{
    /// <summary>What becomes the parent of a dropped item; the container itself unless another is named.</summary>
    [Stored] public SceneObject? reparentTarget { get; set; }
}

/// <summary>Lets the player drag its object, or a copy of it, onto a container, and tells the panel where the drag began and ended.</summary>
public sealed class MyUIDragDropItem : Component, IInputEvents
{
    private const double HoldSeconds = 1;

    public Restriction restriction;
    public bool cloneOnDrag;
    public Action<SceneObject>? onDragStartFunc;
    public Action<SceneObject, SceneObject?>? onDragEndFunc;

    /// <summary>With the original and its copy.</summary>
    public Action<SceneObject, SceneObject>? onDragCloneStart;

    /// <summary>With the copy and the container. The copy is gone afterwards.</summary>
    public Action<SceneObject, SceneObject>? onDragCloneEnd;

    private double mPressTime;
    private DragItem? carried;

    public enum Restriction { None, Horizontal, Vertical, PressAndHold }

    public void OnPress(bool pressed)
    {
        if (pressed) mPressTime = Clock.RealTime;
    }

    public bool TakesDrag(Vector2 way) => IsRunning && carried == null && restriction switch
    {
        Restriction.Horizontal => Math.Abs(way.X) >= Math.Abs(way.Y),
        Restriction.Vertical => Math.Abs(way.X) <= Math.Abs(way.Y),
        Restriction.PressAndHold => Clock.RealTime - mPressTime >= HoldSeconds,
        _ => true,
    };

    public void OnDragStart()
    {
        if (!cloneOnDrag) onDragStartFunc?.Invoke(Object);
        var load = cloneOnDrag ? SceneObject.Copy(Object, Object.Parent, keepPose: true) : Object;
        carried = load.Add<DragItem>();
        carried.Enabled = false; // only this one says when a drag begins
        var home = load.GetAbove<ChildLayout>();
        carried.OnDragStart();
        home?.Reposition();
        if (cloneOnDrag) onDragCloneStart?.Invoke(Object, load);
    }

    /// <summary>The object itself hears of every move; a copy has to be told.</summary>
    public void OnDrag(Vector2 delta)
    {
        if (carried?.Object != Object) carried?.OnDrag(delta);
    }

    public void OnDragEnd()
    {
        if (carried is not { Object: var load } carrier) return;
        var container = UIEvents.Hovered?.GetAbove<UIDragDropContainer>();
        if (container != null) load.SetParent(container.reparentTarget ?? container.Object, keepWorldPose: true);
        carrier.OnDragEnd();
        carrier.Destroy();
        carried = null;
        if (load == Object)
        {
            onDragEndFunc?.Invoke(Object, container?.Object);
            Object.GetAbove<ChildLayout>()?.Reposition();
            return;
        }
        if (container != null) onDragCloneEnd?.Invoke(load, container.Object);
        load.Destroy();
    }

    protected override void OnDestroy()
    {
        if (carried is { IsDestroyed: false } && carried.Object != Object) carried.Object.Destroy();
    }
}

/// <summary>Says which treasure a card's head shows; 0 for one that is not owned.</summary>
public sealed class TrumpItem : Component
{
    public uint id;
}

/// <summary>A place of a formation: 0 is the leader's.</summary>
public sealed class TeamItem : Component
{
    public uint id, pos;
}
