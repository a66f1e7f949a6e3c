/*
 * Builds a second object tree in two passes. Shape creates the objects and components and notes
 * each beside its source in _copies; CopyValues then fills the components, and Translate looks up
 * their references in that table. The tables belong to a copier that is kept per thread and must
 * be empty between runs. The new tree is a template, so its components do not run while it is
 * built.
 */
using System.Collections;

namespace Lanternvale.Engine;

/// <summary>Copies an object tree: references inside it lead to the copies, references to anything else are shared.</summary>
internal sealed class Copier
{
    private readonly Dictionary<EngineObject, EngineObject> _copies = new(ReferenceEqualityComparer.Instance);
    private readonly List<(Component From, Component To)> _components = [];

    /// <summary>The last one that has done its work, with its tables grown to size.</summary>
    [ThreadStatic] private static Copier? _spare;

    public static SceneObject CopyTree(SceneObject source)
    {
        var copier = _spare ?? new();
        // While it works the spare is taken away, so a nested CopyTree on this thread gets its own
        // copier. It returns only after a run without an exception; half-filled tables are
        // dropped.
        _spare = null;
        var copy = copier.Shape(source, null);
        // Values wait until the whole tree stands, because a component may refer to an object that
        // Shape creates after it.
        foreach (var (from, to) in copier._components) copier.CopyValues(from, to);
        copier._copies.Clear();
        copier._components.Clear();
        _spare = copier;
        return copy;
    }

    /// <summary>
    /// Judges the declared type, not the value: int[] and List&lt;int&gt; give true although their
    /// elements hold no references, while string and int give false.
    /// </summary>
    public static bool MayHoldReferences(Type type)
    {
        if (typeof(SceneObject).IsAssignableFrom(type) || typeof(Component).IsAssignableFrom(type) || type == typeof(Transform)) return true;
        if (type.IsInterface || type == typeof(object)) return true;
        if (type.IsArray) return true;
        return type.IsGenericType && typeof(IList).IsAssignableFrom(type);
    }

    private SceneObject Shape(SceneObject source, SceneObject? parent)
    {
        var copy = parent == null ? SceneObject.CreateTemplate(source.Name) : new SceneObject(source.Name, parent);
        _copies.Add(source, copy);
        copy.Layer = source.Layer;
        copy.Tag = source.Tag;
        copy.SetActive(source.ActiveSelf);
        copy.Transform.LocalPosition = source.Transform.LocalPosition;
        copy.Transform.LocalRotation = source.Transform.LocalRotation;
        copy.Transform.LocalScale = source.Transform.LocalScale;
        foreach (var component in source.ComponentList)
        {
            var own = copy.Add(ComponentType.Of(component.GetType()).Create());
            _copies.Add(component, own);
            _components.Add((component, own));
        }
        copy.ChildList.Capacity = source.ChildList.Count;
        foreach (var child in source.ChildList) Shape(child, copy);
        return copy;
    }

    private void CopyValues(Component from, Component to)
    {
        var type = ComponentType.Of(from.GetType());
        type.CopyPlain(from, to);
        // A null is written only where the new component already holds something, such as a value
        // from its constructor.
        foreach (var member in type.References)
            if (member.Get(from) is var value && (value != null || member.Get(to) != null)) member.Set(to, Translate(value));
        if (from.Links == null) return;
        to.Links = from.Links;
        foreach (var link in to.Links) link.Resolve(to);
    }

    private object? Translate(object? value)
    {
        switch (value)
        {
            case Transform transform: return _copies.TryGetValue(transform.Object, out var copy) ? ((SceneObject)copy).Transform : transform;
            case EngineObject reference: return _copies.GetValueOrDefault(reference, reference);
            // Arrays are ILists too, so this case must come first: TranslateList cannot create an
            // array, which needs a length.
            case Array array: return TranslateArray(array);
            case IList list: return TranslateList(list);
            default: return value;
        }
    }

    private Array TranslateArray(Array array)
    {
        var copy = (Array)array.Clone();
        if (!array.GetType().GetElementType()!.IsValueType)
            for (var i = 0; i < copy.Length; i++) copy.SetValue(Translate(copy.GetValue(i)), i);
        return copy;
    }

    private IList TranslateList(IList list)
    {
        // The list type needs a public parameterless constructor, and only the items carry over.
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(Translate(item));
        return copy;
    }
}
