namespace Lanternvale.Engine.UI;

/// <summary>Places the children of its object, when it first appears and whenever it is told to.</summary>
public abstract class ChildLayout : UIWidgetContainer
{
    private readonly List<SceneObject> _children = [];
    private bool _isDone;

    /// <summary>Off, only <see cref="Reposition"/> places the children.</summary>
    [Stored] public bool Automatic { get; set; } = true;

    /// <summary>Leaves no room for hidden children.</summary>
    [Stored] public bool HideInactive { get; set; } = true;

    /// <summary>Orders the children by name.</summary>
    [Stored] public bool Sorted { get; set; }

    /// <summary>Run after every placing.</summary>
    public CallbackList OnReposition { get; } = new();

    /// <summary>Places the children now.</summary>
    public void Reposition()
    {
        _isDone = true;
        _children.Clear();
        foreach (var child in Object.ChildList)
            if (child.ActiveSelf || !HideInactive) _children.Add(child);
        if (Sorted) _children.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
        foreach (var child in _children) FinishBelow(child);
        Place(_children);
        OnReposition.Run();
    }

    /// <summary>Before the object is first drawn: its children are there already.</summary>
    protected override void OnCreate()
    {
        if (Automatic && !_isDone) Reposition();
    }

    protected abstract void Place(List<SceneObject> children);

    /// <summary>The room that a child takes depends on what is laid out inside it.</summary>
    private static void FinishBelow(SceneObject at)
    {
        foreach (var component in at.ComponentList)
            if (component is ChildLayout { _isDone: false, Automatic: true } inner) { inner.Reposition(); return; }
        foreach (var child in at.ChildList) FinishBelow(child);
    }
}
