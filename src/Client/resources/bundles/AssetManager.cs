using System.Diagnostics.CodeAnalysis;

namespace com.game.manager;

public delegate void LoadAssetFinish<in T>(T? asset);

/// <summary>
/// The one way to assets. A request is answered at once from the cache, joins a load of the same file, or waits in the queue.
/// The queue, the references and the reuse of scene objects are in the other parts of the class.
/// </summary>
public sealed partial class AssetManager : Component
{
    private static AssetManager? instance;
    private static bool? hasTestMark;

    private readonly Dictionary<string, EngineObject?> cachedAssets = [];
    private readonly Dictionary<string, Action<EngineObject?>> cachedAssetsCallBack = [];
    private readonly HashSet<string> loadingReplaceList = [];

    public static AssetManager Instance
    {
        get
        {
            if (instance.Exists) return instance;
            var holder = new SceneObject("AssetManagerObj") { SurvivesSceneChange = true };
            return instance = holder.Add<AssetManager>();
        }
    }

    /// <summary>Where the files lie that came with the program.</summary>
    public static string dataPathURL => "file://" + Files.PackagedFolder + "/";

    public static string persistentDataPath => Files.PersistentFolder;

    /// <summary>Developers work with the packaged files alone.</summary>
    public static string filePersistentDataPath => AppStart.IsDebug() ? dataPathURL : ClientUpdate.FilePersistentDataPath;

    /// <summary>A downloaded file shadows the packaged one. Decided when the asset is asked for.</summary>
    public static string getAssetBundleLoaderPath(string fileName) =>
        Files.Exists(Files.PersistentFolder + "/" + fileName) ? filePersistentDataPath : dataPathURL;

    /// <summary>
    /// Asks for the asset of a bundle. The callback gets nothing when the file is missing or holds another kind of asset; it may run
    /// before this returns.
    /// </summary>
    public AssetBundleLoader? LoadAsset<T>(
        string? fileName, LoadAssetFinish<T>? callBack, string? assetName = null, bool cache = true, bool asynLoad = true, bool isFast = false)
        where T : EngineObject
    {
        // Without the first look each sound of a fight would ask the disk.
        var folder = string.IsNullOrEmpty(fileName) || cachedAssets.ContainsKey(fileName) ? "" : getAssetBundleLoaderPath(fileName);
        return LoadAsset(folder, fileName, callBack, assetName, cache, scene: false, asynLoad, data: null, isFast);
    }

    public AssetBundleLoader? LoadAsset<T>(
        string path, string? fileName, LoadAssetFinish<T>? callBack, string? assetName, bool cache, bool scene, bool asynload, object? data, bool isFast)
        where T : EngineObject
    {
        if (string.IsNullOrEmpty(fileName))
        {
            Log.Error("NULL filename under loadAsset.");
            return null;
        }
        var loader = new AssetBundleLoader(path, fileName, typeof(T), assetName, cache, DownLoadState.Init, scene, asynload) { data = data };
        return addWaitAssetBunderLoader(loader, callBack, isFast);
    }

    /// <summary>Puts a prepared loader on its way; the one returned may be another for the same file.</summary>
    public AssetBundleLoader addWaitAssetBunderLoader<T>(AssetBundleLoader loader, LoadAssetFinish<T>? callBack, bool isFast) where T : EngineObject
    {
        if (cachedAssets.TryGetValue(loader.fileName, out var cached))
        {
            loader.state = DownLoadState.Loaded;
            loader.realAsset = cached;
            callBack?.Invoke(cached as T);
            return loader;
        }
        addCallBack(loader.fileName, callBack);
        return Enqueue(loader, isFast);
    }

    public void addCallBack<T>(string assetKey, LoadAssetFinish<T>? callBack) where T : EngineObject
    {
        if (callBack == null) return;
        Action<EngineObject?> typed = asset => callBack(asset as T);
        cachedAssetsCallBack[assetKey] = cachedAssetsCallBack.TryGetValue(assetKey, out var waiting) ? waiting + typed : typed;
    }

    /// <summary>Hands a loaded asset to everybody who waits for the file, in the order in which they came.</summary>
    /// <param name="exec">Scripts say whether it is to be at once; it always is.</param>
    public void callBack(string assetKey, EngineObject? param, bool exec = true)
    {
        if (!cachedAssetsCallBack.Remove(assetKey, out var waiting)) return;
        foreach (var callback in Delegate.EnumerateInvocationList(waiting))
        {
            try { callback(param); }
            catch (Exception error) { Log.Exception(error, $"taking {assetKey}"); }
        }
    }

    /// <summary>A file of that name in the client's folder makes the map tell more.</summary>
    public static bool isTest() => hasTestMark ??= Files.Exists("test.aabb");

    /// <summary>1 while somebody waits for the file, 2 when it is cached, else 0.</summary>
    public int GetResourceState(string filename) =>
        cachedAssetsCallBack.ContainsKey(filename) ? 1 : cachedAssets.ContainsKey(filename) ? 2 : 0;

    public void AddCache(AssetBundleLoader loader)
    {
        if (loader.GetAsset() is not { } asset) return;
        cachedAssets[loader.fileName] = asset;
        loader.realAsset = null;
    }

    public void AddCache(string fileName, EngineObject? asset) => cachedAssets[fileName] = asset;

    public bool TryGetCached(string fileName, [NotNullWhen(true)] out EngineObject? asset) =>
        cachedAssets.TryGetValue(fileName, out asset) && asset != null;

    public bool ContainReplaceUrl(string url) => loadingReplaceList.Contains(url);
    public void AddLoadingReplaceUrl(string url) => loadingReplaceList.Add(url);
    public void RemoveLoadingReplaceUrl(string url) => loadingReplaceList.Remove(url);
}
