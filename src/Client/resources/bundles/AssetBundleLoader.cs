using System.Collections;

namespace com.game.manager;

public enum DownLoadState { Init, Loading, Loaded, Stored, LoadFailure, StoreFailure, Cached }

/// <summary>
/// One load of one bundle file: reads it, picks the asset that the file stands for, and falls back to a replacement while the
/// real file is still to be downloaded. It knows nothing of queues and callbacks.
/// </summary>
public sealed class AssetBundleLoader(
    string path, string fileName, Type? type = null, string? assetName = null, bool cache = false,
    DownLoadState state = DownLoadState.Init, bool isScene = false, bool asynLoad = true)
{
    private EngineObject? cacheAsset;
    private BundleReading? reading;
    private bool isReplace;

    /// <summary>Where the file lies: the persistent folder or the packaged one.</summary>
    public string path { get; set; } = path;
    public string fileName { get; set; } = fileName;
    public Type? assetType { get; set; } = type;
    public string? assetName { get; set; } = assetName;
    public bool cache { get; set; } = cache;
    public DownLoadState state { get; set; } = state;
    public bool isScene { get; set; } = isScene;
    public bool asynLoad { get; set; } = asynLoad;
    public Bundle? assetBundle { get; set; }
    public EngineObject? realAsset { get; set; }
    public bool delayUnload { get; set; }

    /// <summary>The bundle's main asset counts when no name matches the file's.</summary>
    public bool useRealAsset { get; set; }
    public object? data { get; set; }
    public object? data2 { get; set; }
    public SceneEntry? loadSceneOperation { get; set; }
    public string? replaceUrl { get; private set; }
    public bool IsReplace => isReplace;

    /// <summary>From 0 to 1. Half of a scene's load is the entering.</summary>
    public float progress
    {
        get
        {
            var read = state switch { DownLoadState.Loaded or DownLoadState.Stored => 1, DownLoadState.Loading => reading?.Progress ?? 0, _ => 0 };
            return isScene ? (read + (loadSceneOperation?.Progress ?? 0)) * 0.5f : read;
        }
    }

    public float getProgress() => progress;

    public void RedirectPath(string path) => this.path = path;

    /// <summary>What scripts may say about the way to load counts for nothing.</summary>
    public IEnumerator LoadAssetBundle(bool unload = false, bool useCacheLoad = false, bool forceAssetBundleLoader = false)
    {
        state = DownLoadState.Init;
        replaceUrl = null;
        isReplace = false;
        yield return Read(fileName);
        if (state == DownLoadState.LoadFailure)
        {
            TakeReplacement();
            if (!isReplace)
            {
                ReportFailure();
                yield break;
            }
            while (AssetManager.Instance.ContainReplaceUrl(replaceUrl!)) yield return null;
            if (AssetManager.Instance.TryGetCached(replaceUrl!, out cacheAsset))
            {
                state = DownLoadState.Loaded;
                yield break;
            }
            AssetManager.Instance.AddLoadingReplaceUrl(replaceUrl!);
            yield return Read(replaceUrl!);
            if (state == DownLoadState.LoadFailure) ReportFailure();
        }
    }

    public EngineObject? GetAsset() => cacheAsset ?? realAsset ?? assetBundle?.Main;

    /// <summary>The last asset whose name contains the file's own path with a dot behind it.</summary>
    public string? GetAssetName() => assetBundle == null ? null : NameIn(assetBundle);

    private string? NameIn(Bundle bundle)
    {
        var stem = fileName.Replace(".assetbundle", ".", StringComparison.Ordinal);
        return bundle.Names.LastOrDefault(name => name.Contains(stem, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Closes the file; the assets taken from it stay usable unless all is to go.</summary>
    public void UnloadAssetBundle(bool isAll)
    {
        assetBundle?.Close(isAll);
        assetBundle = null;
        cacheAsset = null;
    }

    /// <summary>Takes the bundle of a read that somebody else has made.</summary>
    public void UpdateAsset(Job<Bundle> downloader)
    {
        assetBundle = downloader.Result;
        if (useRealAsset) realAsset = assetBundle?.Main;
        if (cache) AssetManager.Instance.AddCache(this);
        if (!delayUnload) UnloadAssetBundle(false);
    }

    public static bool CreateFile(string path, string fileName, byte[] bytes) => ClientUpdate.CreateFile(path, fileName, bytes);

    public static bool CreateAssetBundleFile(string fileName, byte[] bytes) => CreateFile(Files.PersistentFolder, fileName, bytes);

    private IEnumerator Read(string file)
    {
        state = DownLoadState.Loading;
        reading = new(path, file, AssetOf);
        yield return reading.Run();
        assetBundle = reading.Bundle;
        realAsset = reading.Asset;
        state = assetBundle == null ? DownLoadState.LoadFailure : DownLoadState.Loaded;
    }

    /// <summary>A file that holds another kind than it should is as good as damaged. What only stands in for it may be of any.</summary>
    private EngineObject? AssetOf(Bundle bundle)
    {
        var asset = NameIn(bundle) is { } name ? bundle.Get(name) : bundle.Main;
        if (!isReplace && assetType?.IsInstanceOfType(asset) == false) throw new InvalidDataException($"it holds no {assetType.Name}");
        return asset;
    }

    /// <summary>A file that is still to be downloaded is fetched at once; until then another may stand in for it.</summary>
    private void TakeReplacement()
    {
        var downloads = GameDownLoadingManager.Instance;
        if ((downloads.GetDownLoadItem(fileName) ?? downloads.FindFromErrList(fileName)) is not { } item) return;
        downloads.AddAssetBundleLoader(fileName, this);
        downloads.DownLoadImmediately(fileName);
        replaceUrl = item.rePlaceUrl;
        isReplace = !string.IsNullOrEmpty(replaceUrl);
        if (item.popTip) OpenAssetsDownTip();
    }

    public void OpenAssetsDownTip() => Lifetimes.Map.Ask(LanguageManager.GetWord("AssetBundleLoader_100"),
        static () => DownloadGiftView.Instance.OpenView(), LanguageManager.GetWord("AssetBundleLoader_200"), null, LanguageManager.GetWord("AssetBundleLoader_300"));

    private void ReportFailure() => Log.Error($"加载{fileName}异常{(reading?.Error is { } error ? ": " + error : "")}");
}
