using System.Numerics;

namespace com.game.manager;

// What leaves the cache, and scene objects that are parked instead of destroyed.
public sealed partial class AssetManager
{
    private const string ReplaceTag = "Replace";

    private readonly Dictionary<string, int> cachedLinks = [];
    private readonly Dictionary<string, List<SceneObject>> GCache = [];
    private bool clearNow;

    /// <summary>Panels loaded ahead; they never leave the cache.</summary>
    private readonly List<string> UIPaths = [];

    /// <summary>The last release of a file lets it go at once.</summary>
    public static bool RealTimeCollect { get; set; }

    public void retainUrl(string? url)
    {
        if (url != null) cachedLinks[url] = cachedLinks.GetValueOrDefault(url) + 1;
    }

    public bool releaseUrl(string? url, bool unload = true)
    {
        if (url == null || !cachedLinks.TryGetValue(url, out var count)) return false;
        cachedLinks[url] = --count;
        if (!unload || count >= 1 || !RealTimeCollect) return false;
        modelRelease();
        return true;
    }

    public void realReaseUrl(string? url)
    {
        if (url != null) CachedAssetsRemove(url);
    }

    public void CachedAssetsRemove(string key)
    {
        if (!UIPaths.Contains(key)) cachedAssets.Remove(key);
    }

    /// <summary>Lets go of every file that was counted and is used no more.</summary>
    public void modelRelease()
    {
        foreach (var (url, _) in cachedLinks.Where(link => link.Value < 1).Reverse().ToArray()) Forget(url);
    }

    /// <summary>Lets go of effects that nobody counts and that are not in use.</summary>
    public void intervalRemoveAsset(IReadOnlyCollection<string> effectsInUse)
    {
        modelRelease();
        foreach (var url in cachedAssets.Keys.ToArray())
        {
            var isEffect = url.StartsWith("Effect/", StringComparison.Ordinal) || url.StartsWith("EffectResource/", StringComparison.Ordinal);
            if (isEffect && cachedLinks.GetValueOrDefault(url) <= 0 && !effectsInUse.Contains(url)) Forget(url);
        }
    }

    public void ClearList(IEnumerable<string> urls)
    {
        foreach (var url in urls.ToArray()) Forget(url);
    }

    /// <summary>On a change of map: all but the interface and what the next scene needs.</summary>
    public void Clear(IReadOnlyCollection<AssetBundleLoader>? excepts)
    {
        ClearGCache();
        ClearList(cachedAssets.Keys.Where(url => !url.StartsWith("UI/", StringComparison.Ordinal) && excepts?.Any(next => next.fileName == url) != true));
    }

    private void Forget(string url)
    {
        cachedLinks.Remove(url);
        CachedAssetsRemove(url);
    }

    /// <summary>Parks an object for the next one who needs its like.</summary>
    public void AddGCache(string url, SceneObject? item)
    {
        if (clearNow || !item.Exists) return;
        if (item.Tag == ReplaceTag && !GameDownLoadingManager.Instance.IsReplaceAsset(url))
        {
            item.Destroy();
            return;
        }
        var parked = GCache.TryGetValue(url, out var known) ? known : GCache[url] = [];
        if (parked.Contains(item))
        {
            Log.Error("temptemp..." + url);
            return;
        }
        var scale = item.Transform.LocalScale;
        item.SetActive(false);
        item.SetParent(Object);
        item.Transform.LocalScale = scale;
        item.Get<UIFollowTarget>()?.Destroy();
        parked.Add(item);
    }

    /// <summary>The object parked longest, as good as new; nothing when there is none.</summary>
    public SceneObject? TryGetCache(string url)
    {
        if (!GCache.TryGetValue(url, out var parked) || parked.Count == 0) return null;
        var item = parked[0];
        parked.RemoveAt(0);
        if (!item.Exists) return null;
        item.SetParent(null);
        item.SetLayer(Layers.Default);
        item.Transform.Position = Vector3.Zero;
        item.Transform.LocalRotation = Quaternion.Identity;
        if (item.Get<ClipAnimation>() is { } animation) animation.Enabled = true;
        if (item.Get<BoxCollider>() is { } collider) collider.Enabled = true;
        item.SetActive(true);
        foreach (var child in item.Children) child.SetActive(true);
        ModelEffectManager.RemoveSpriteColorEffect(item);
        ModelEffectManager.ChangeAlpha(item, 1);
        return item;
    }

    public void RemoveGCache(string key) => GCache.Remove(key);

    public void ClearGCache()
    {
        clearNow = true; // objects that try to park their parts while they are destroyed are not heard
        foreach (var item in GCache.Values.SelectMany(static parked => parked)) item.Destroy();
        GCache.Clear();
        clearNow = false;
    }
}
