using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// A node of the one tree that holds scene and interface. An object outside the world is a template: its components
/// can be read but never run, until a copy of it is placed in the world.
/// </summary>
public sealed class SceneObject : EngineObject
{
    internal readonly List<SceneObject> ChildList = [];
    private readonly List<Component> _components = [];
    private bool _activeSelf = true, _isEnding;
    private int _layer;

    /// <summary>Creates an empty object at the top of the world, or under a parent with the parent's layer.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, inWorld: parent?.InWorld ?? true)
    {
        if (parent != null) { _layer = parent._layer; Attach(parent); }
        else World.AddRoot(this);
        ActiveInWorld = InWorld && (parent?.ActiveInWorld ?? true);
    }

    private SceneObject(string name, bool inWorld)
    {
        Name = name;
        Transform = new(this);
        InWorld = inWorld;
    }

    /// <summary>An object that belongs to no world: the root of something to copy from.</summary>
    public static SceneObject CreateTemplate(string name) => new(name, inWorld: false);

    public Transform Transform { get; }
    public SceneObject? Parent { get; private set; }
    public bool InWorld { get; private set; }
    public string Tag { get; set; } = "";

    /// <summary>Set on top-level objects that outlive a change of scene.</summary>
    public bool SurvivesSceneChange { get; set; }

    public IReadOnlyList<SceneObject> Children => ChildList;
    public IReadOnlyList<Component> Components => _components;
    internal List<Component> ComponentList => _components;

    public bool ActiveSelf { get => _activeSelf; set => SetActive(value); }

    /// <summary>Active itself, with everything above it, and in the world.</summary>
    public bool ActiveInWorld { get; private set; }

    /// <summary>The render layer; see <see cref="Layers"/>.</summary>
    public int Layer
    {
        get => _layer;
        set { if (_layer != value) { _layer = value; Transform.Invalidate(); LayerVersion++; } }
    }

    internal int LayerVersion { get; private set; }

    public void SetActive(bool active)
    {
        if (_activeSelf == active || IsDestroyed) return;
        _activeSelf = active;
        RefreshActive();
    }

    public void SetLayer(int layer)
    {
        Layer = layer;
        foreach (var child in ChildList) child.SetLayer(layer);
    }

    // ---- tree -------------------------------------------------------------------------------------------------

    /// <summary>Moves the object under another, or to the top of the world. Keeps the world pose, or else the local one.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPose = false)
    {
        if (parent == Parent && InWorld) return;
        if (parent != null && (parent == this || parent.IsUnder(this)))
            throw new InvalidOperationException($"{this} cannot hang under itself or {parent}, which is below it");

        var (position, rotation, scale) = keepWorldPose ? (Transform.Position, Transform.Rotation, Transform.WorldScale) : default;
        var wasActive = ActiveInWorld;
        Detach();
        if (parent != null) Attach(parent); else World.AddRoot(this);
        SetInWorld(parent?.InWorld ?? true);
        RefreshActive();
        Transform.Invalidate();
        if (wasActive && ActiveInWorld) TellParentChanged();
        if (!keepWorldPose) return;
        Transform.Position = position;
        Transform.Rotation = rotation;
        var above = parent?.Transform.WorldScale ?? Vector3.One;
        Transform.LocalScale = new(Divide(scale.X, above.X), Divide(scale.Y, above.Y), Divide(scale.Z, above.Z));

        static float Divide(float a, float b) => b == 0 ? a : a / b;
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
        var (mine, others) = (this, other);
        for (var i = Level; i > other.Level; i--) mine = mine.Parent!;
        for (var i = other.Level; i > Level; i--) others = others.Parent!;
        if (mine == others) return Level > other.Level;
        while (mine.Parent != others.Parent) (mine, others) = (mine.Parent!, others.Parent!);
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
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            if (ActiveInWorld) TellParentChanged();
        }
    }

    // ---- components -------------------------------------------------------------------------------------------

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add(ComponentType.Of(type).Create());

    public Component Add(Component component)
    {
        if (IsDestroyed) throw new InvalidOperationException($"{this} is destroyed and takes no {component.GetType().Name}");
        component.Object = this;
        _components.Add(component);
        Lifecycle.Refresh(component);
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    public Component? Get(Type type)
    {
        foreach (var component in _components)
            if (type.IsInstanceOfType(component)) return component;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) != null;

    /// <summary>The component on the descendant at <paramref name="path"/>; none when either is missing.</summary>
    public T? Get<T>(string? path) where T : class => Find(path)?.Get<T>();

    /// <summary>The first component on this object or below it, depth first.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !_activeSelf) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in ChildList)
            if (child.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Adds every component on this object and below it to <paramref name="found"/>, depth first, parents first.</summary>
    public void Collect<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !_activeSelf) return;
        foreach (var component in _components)
            if (component is T match) found.Add(match);
        foreach (var child in ChildList) child.Collect(found, includeInactive);
    }

    public List<T> GetAllBelow<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>Calls a method by its exact name on every component that has it; with no receiver nothing happens unless one is required.</summary>
    public void Send(string method, object? argument = null, bool receiverRequired = false)
    {
        var received = false;
        foreach (var component in _components.ToArray())
            received |= ComponentType.Of(component.GetType()).Send(component, method, argument);
        if (!received && receiverRequired) Log.Error($"{this} has no component that takes the message '{method}'");
    }

    internal void Remove(Component component)
    {
        if (component.IsDestroyed || !_components.Remove(component)) return;
        Lifecycle.Destroy(component);
    }

    // ---- copies and end ---------------------------------------------------------------------------------------

    /// <summary>
    /// Copies a template or a live object with everything below it, into the world. The copy is named "X(Clone)". Under a parent
    /// it takes the parent's render layer, position 0, no turn and scale 1 unless <paramref name="keepPose"/> is set.
    /// </summary>
    public static SceneObject Copy(SceneObject source, SceneObject? parent = null, bool keepPose = false)
    {
        var copy = Copier.CopyTree(source);
        copy.Name = source.Name + "(Clone)";
        if (parent != null)
        {
            if (!keepPose)
            {
                copy.Transform.LocalPosition = Vector3.Zero;
                copy.Transform.LocalRotation = Quaternion.Identity;
                copy.Transform.LocalScale = Vector3.One;
            }
            copy.SetLayer(parent.Layer);
        }
        copy.SetParent(parent);
        return copy;
    }

    /// <summary>
    /// Destroys the object with everything below it, at once. It leaves its parent before anything else happens. A component that hears
    /// of its end may ask for it again, and may still take children out.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed || _isEnding) return;
        Detach();
        DestroyTree();
    }

    /// <summary>Destroys the object at the end of this frame, or of the one after some game time; harmless when it is gone by then.</summary>
    public void DestroyLater(float seconds = 0) => World.DestroyLater(this, seconds);

    private void DestroyTree()
    {
        if (_isEnding) return;
        _isEnding = true;
        ActiveInWorld = false;
        // Whoever ends may take others along, or this whole object.
        for (var i = _components.Count - 1; i >= 0; i = Math.Min(i, _components.Count) - 1) Lifecycle.Destroy(_components[i]);
        _components.Clear();
        foreach (var child in ChildList.ToArray()) child.DestroyTree();
        ChildList.Clear();
        Parent = null;
        IsDestroyed = true;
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

    private void Detach()
    {
        if (Parent != null) Parent.ChildList.Remove(this);
        else if (InWorld) World.RemoveRoot(this);
        Parent = null;
    }

    private void SetInWorld(bool inWorld)
    {
        if (InWorld == inWorld) return;
        InWorld = inWorld;
        foreach (var child in ChildList) child.SetInWorld(inWorld);
    }

    /// <summary>Works out the activity of this object and those below, then tells the components whose state changed.</summary>
    private void RefreshActive()
    {
        var active = InWorld && _activeSelf && (Parent?.ActiveInWorld ?? true);
        if (active == ActiveInWorld) return;
        ActiveInWorld = active;
        RefreshEach(_components, Lifecycle.Refresh);
        RefreshEach(ChildList, static child => child.RefreshActive());
    }

    /// <summary>Those who are told may add and remove others, or themselves: then it begins anew, which is harmless to the ones already told.</summary>
    private static void RefreshEach<T>(List<T> members, Action<T> refresh)
    {
        for (var i = 0; i < members.Count; i++)
        {
            var count = members.Count;
            refresh(members[i]);
            if (members.Count != count) i = -1;
        }
    }
}
