/*
 * Keeps two separate tables of assets by name, one behind addRes and one behind addLoadedRes,
 * reached through the shared instance. Both use the same Add and Get helpers, so a name in one
 * table says nothing about the other. Only dispose touches both.
 */
namespace com.game.manager;

/// <summary>Assets that scripts keep at hand, by any name they like.</summary>
public sealed class ResPool
{
    public static readonly ResPool instance = new();

    private readonly Dictionary<string, EngineObject> usedPool = [], loadedPool = [];

    /// <summary>The first asset of a name stays.</summary>
    public void addRes(string? url, EngineObject? data) => Add(usedPool, url, data);
    public bool hasRes(string? url) => getRes(url) != null;
    public EngineObject? getRes(string? url) => Get(usedPool, url);
    /// <summary>
    /// An asset of another kind under this name gives null, the same as a missing one.
    /// </summary>
    public Texture? getTexture2D(string? url) => getRes(url) as Texture;
    public Clip? getAnimationClip(string? url) => getRes(url) as Clip;
    /// <summary>
    /// The name must not be null here, unlike in the lookups, because Dictionary.Remove throws on a
    /// null key.
    /// </summary>
    public bool delRes(string url) => usedPool.Remove(url);

    public void addLoadedRes(string? url, EngineObject? data) => Add(loadedPool, url, data);
    public bool hasLoadedRes(string? url) => getLoaedRes(url) != null;
    public EngineObject? getLoaedRes(string? url) => Get(loadedPool, url);
    public bool delLoadedRes(string url) => loadedPool.Remove(url);

    /// <summary>
    /// Only the table entries go; the assets themselves are not destroyed here.
    /// </summary>
    public void dispose(string url)
    {
        delRes(url);
        delLoadedRes(url);
    }

    private static void Add(Dictionary<string, EngineObject> pool, string? url, EngineObject? data)
    {
        // A missing asset or blank name is ignored without a word. To replace an asset, delete its
        // name first.
        if (data != null && !string.IsNullOrWhiteSpace(url)) pool.TryAdd(url, data);
    }

    private static EngineObject? Get(Dictionary<string, EngineObject> pool, string? url) =>
        string.IsNullOrWhiteSpace(url) ? null : pool.GetValueOrDefault(url);
}
