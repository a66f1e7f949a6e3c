using System.Diagnostics.CodeAnalysis;

namespace Lanternvale.Engine;

/// <summary>Its components, and how to find those of others from here.</summary>
public sealed partial class SceneObject
{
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
}
