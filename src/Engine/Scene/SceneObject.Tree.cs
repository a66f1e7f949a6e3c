/*
 * Keeps the links between objects: moving, searching, and ordering among siblings. An object is
 * listed in its parent's ChildList, or in the world's roots if it has no parent and is in the
 * world; a template's top is in neither. SetParent changes the links first, then InWorld, pose and
 * activity, and calls components only at the end. A whole subtree shares one InWorld value.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>Its place among the others.</summary>
public sealed partial class SceneObject
{
    /// <summary>Moves the object under another, or to the top of the world. Keeps the world pose, or else the local one.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = false)
    {
        // A template's top already has a null parent, so InWorld is checked too; otherwise
        // SetParent(null) could not bring it into the world.
        if (parent == Parent && InWorld) return;
        if (parent != null && (parent == this || parent.IsUnder(this)))
            throw new InvalidOperationException($"{this} cannot hang under itself or {parent}, which is below it");

        // The world pose must be read before Detach, while the old parents still count.
        var (position, rotation, scale) = keepWorldPose ? (Transform.Position, Transform.Rotation, Transform.WorldScale) : default;
        var wasActive = ActiveInWorld;
        Detach();
        if (parent != null) Attach(parent); else World.AddRoot(this);
        SetInWorld(parent?.InWorld ?? true);
        Transform.Invalidate();
        if (keepWorldPose) Transform.SetWorldPose(position, rotation, scale);
        RefreshActive(); // whoever wakes finds the object in its new place
        // Only an object that was active before and still is gets this call; one that wakes here
        // does not.
        if (wasActive && ActiveInWorld) TellParentChanged();
    }

    public bool IsUnder(SceneObject ancestor)
    {
        for (var above = Parent; above != null; above = above.Parent)
            if (above == ancestor) return true;
        return false;
    }

    /// <summary>Whether a walk through the tree, parents before children, meets this object after the other.</summary>
    internal bool ComesAfter(SceneObject other)
    {
        // Lifts the deeper object to the level of the other, then both until they share a parent.
        // If A holds B and C, and B holds D, then D against C becomes B against C: index 0 > 1 is
        // false, so D comes first. If the lift ends on the same object, one is above the other and
        // the deeper comes later.
        var (mine, others) = (this, other);
        for (var i = Level; i > other.Level; i--) mine = mine.Parent!;
        for (var i = other.Level; i > Level; i--) others = others.Parent!;
        if (mine == others) return Level > other.Level;
        while (mine.Parent != others.Parent)
        {
            mine = mine.Parent!;
            others = others.Parent!;
        }
        return mine.SiblingIndex > others.SiblingIndex;
    }

    private int Level => Parent == null ? 0 : Parent.Level + 1;

    /// <summary>The descendant at a slash-separated path of child names, inactive ones included; the object itself for no path.</summary>
    public SceneObject? Find(string? path)
    {
        if (string.IsNullOrEmpty(path)) return this;
        var at = this;
        foreach (var step in path.AsSpan().Split('/'))
        {
            at = at.Child(path.AsSpan(step));
            if (at == null) return null;
        }
        return at;
    }

    /// <summary>
    /// The first child of that name wins and Find does not go back: if two children are called "a"
    /// and only the second has a "b", "a/b" finds nothing.
    /// </summary>
    private SceneObject? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in ChildList)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    public int SiblingIndex
    {
        get => Parent?.ChildList.IndexOf(this) ?? World.RootList.IndexOf(this);
        set
        {
            var siblings = Parent?.ChildList ?? World.RootList;
            if (!siblings.Remove(this)) return;
            // The index counts after the removal: in A, B, C, setting A to 1 gives B, A, C, and
            // setting it to 5 is clamped to 2, the end.
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            if (ActiveInWorld) TellParentChanged();
        }
    }

    private void TellParentChanged()
    {
        foreach (var component in _components) component.CallParentChanged();
        foreach (var child in ChildList)
            if (child.ActiveSelf) child.TellParentChanged();
    }

    private void Attach(SceneObject parent)
    {
        if (parent.IsDestroyed) throw new InvalidOperationException($"{parent} is destroyed and takes no child '{Name}'");
        Parent = parent;
        parent.ChildList.Add(this);
    }

    /// <summary>
    /// Leaves InWorld and activity as they were; the caller must bring them up to date.
    /// </summary>
    private void Detach()
    {
        if (Parent != null) Parent.ChildList.Remove(this);
        else if (InWorld) World.RemoveRoot(this);
        Parent = null;
    }

    private void SetInWorld(bool inWorld)
    {
        // Stopping here relies on everything below having the same value as this object.
        if (InWorld == inWorld) return;
        InWorld = inWorld;
        foreach (var child in ChildList) child.SetInWorld(inWorld);
    }
}
