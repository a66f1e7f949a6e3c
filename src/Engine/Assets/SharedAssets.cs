namespace Lanternvale.Engine;

/// <summary>A value of a component that is the main asset of another bundle, such as a sprite's atlas or a label's font.</summary>
internal sealed record SharedLink(StoredMember Member, string Address)
{
    public void Resolve(Component component)
    {
        if (SharedAssets.Find(Address, Member.Type) is not { } asset) return;
        Member.Set(component, asset);
        if (asset is not Component { Links: { } links } shared) return;
        // What is shared is never copied, and may have come before what it needs: a font before the atlas of its pictures.
        foreach (var link in links)
            if (link.Member.Get(shared) is not EngineObject { IsDestroyed: false }) link.Resolve(shared);
    }
}

/// <summary>
/// Fonts and atlases by the address of their bundle. Templates name them; copies get whatever is loaded at that moment,
/// and what arrives later, or again, reaches the components that still lack it.
/// </summary>
public static class SharedAssets
{
    /// <summary>The newest comes last. One may be loaded twice, and the second let go of before the first.</summary>
    private static readonly Dictionary<string, List<WeakReference<EngineObject>>> Loaded = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The main asset at an address, or the component of that type on it; nothing when it is not loaded or gone.</summary>
    public static object? Find(string address, Type type)
    {
        lock (Loaded)
        {
            if (!Loaded.TryGetValue(address, out var known)) return null;
            known.RemoveAll(static asset => !IsThere(asset));
            if (known.Count == 0 || !known[^1].TryGetTarget(out var newest)) return null;
            return type.IsInstanceOfType(newest) ? newest : (newest as SceneObject)?.Get(type);
        }
    }

    private static bool IsThere(WeakReference<EngineObject> asset) => asset.TryGetTarget(out var target) && !target.IsDestroyed;

    /// <summary>Makes a stored value of a template's component follow the asset at an address.</summary>
    public static void Link(Component component, string member, string address)
    {
        var stored = ComponentType.Of(component.GetType()).Member(member)
            ?? throw new ArgumentException($"{component.GetType().Name} stores no value called {member}");
        component.Links = [.. (component.Links ?? []).Where(link => link.Member != stored), new(stored, address)];
    }

    /// <summary>What an earlier run in this process has loaded is not found any more.</summary>
    internal static void Forget()
    {
        lock (Loaded) Loaded.Clear();
    }

    internal static void Offer(string address, EngineObject asset)
    {
        lock (Loaded)
        {
            if (!Loaded.TryGetValue(address, out var known)) Loaded[address] = known = [];
            known.Add(new(asset));
        }
        MainThread.Post(() =>
        {
            foreach (var root in World.Roots) GiveToThoseWithout(root, address);
        });
    }

    private static void GiveToThoseWithout(SceneObject at, string address)
    {
        foreach (var component in at.ComponentList)
            foreach (var link in component.Links ?? [])
                if (link.Address == address && link.Member.Get(component) is not EngineObject { IsDestroyed: false }) link.Resolve(component);
        foreach (var child in at.ChildList) GiveToThoseWithout(child, address);
    }
}
