using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// A node of the one tree that holds scene and interface. An object outside the world is a template: its components
/// can be read but never run, until a copy of it is placed in the world.
/// </summary>
public sealed partial class SceneObject : EngineObject
{
    internal readonly List<SceneObject> ChildList = [];
    private readonly List<Component> _components = [];
    private bool _activeSelf = true, _isEnding;

    /// <summary>Creates an empty object at the top of the world, or under a parent with the parent's layer.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, inWorld: parent?.InWorld ?? true)
    {
        if (parent != null) { Layer = parent.Layer; Attach(parent); }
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
    public int Layer { get; set; }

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
