namespace Lanternvale.Engine;

/// <summary>A value of a component that is the main asset of another bundle, such as a sprite's atlas or a label's font.</summary>
internal sealed record SharedLink(StoredMember Member, string Address)
{
    public void Resolve(Component component)
    {
        if (SharedAssets.Find(Address, Member.Type) is { } asset) Member.Set(component, asset);
    }
}

/// <summary>
/// Fonts and atlases by the address of their bundle. Templates name them; copies get whatever is loaded at that moment,
/// and what arrives later, or again, reaches the components that still lack it.
/// </summary>
public static class SharedAssets
{
    private static readonly Dictionary<string, WeakReference<EngineObject>> Loaded = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The main asset at an address, or the component of that type on it; nothing when it is not loaded or gone.</summary>
    public static object? Find(string address, Type type)
    {
        lock (Loaded)
        {
            if (!Loaded.TryGetValue(address, out var known) || !known.TryGetTarget(out var asset) || asset.IsDestroyed) return null;
            return type.IsInstanceOfType(asset) ? asset : (asset as SceneObject)?.Get(type);
        }
    }

    /// <summary>Makes a stored value of a template's component follow the asset at an address.</summary>
    public static void Link(Component component, string member, string address)
    {
        var stored = ComponentType.Of(component.GetType()).Member(member)
            ?? throw new ArgumentException($"{component.GetType().Name} stores no value called {member}");
        component.Links = [.. (component.Links ?? []).Where(link => link.Member != stored), new(stored, address)];
    }

    internal static void Offer(string address, EngineObject asset)
    {
        lock (Loaded) Loaded[address] = new(asset);
        MainThread.Post(() =>
        {
            foreach (var root in World.Roots) GiveToThoseWithout(root, address);
        });
    }

    private static void GiveToThoseWithout(SceneObject at, string address)
    {
        foreach (var component in at.Components)
            foreach (var link in component.Links ?? [])
                if (link.Address == address && link.Member.Get(component) is not EngineObject { IsDestroyed: false }) link.Resolve(component);
        foreach (var child in at.Children) GiveToThoseWithout(child, address);
    }
}
