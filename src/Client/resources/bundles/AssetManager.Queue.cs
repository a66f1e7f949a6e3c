using System.Collections;

namespace com.game.manager;

// Which load runs when: one at a time, models before the rest, music and the interface past the queue.
public sealed partial class AssetManager
{
    private readonly HashSet<string> loadingAssetsBundles = [];
    private readonly List<AssetBundleLoader> WaitingAssetsBundles = [];

    /// <summary>Nothing is taken from the queue before the start-up has come to the loading of assets.</summary>
    public bool isInited { get; private set; }

    /// <summary>A scene has been loaded once; from then on files may still have to be downloaded.</summary>
    public bool isSceneLoaded { get; set; }

    /// <summary>How many loads may run at once.</summary>
    public int MaxLoadingNum { get; set; } = 1;

    /// <summary>The place in the queue behind the models that wait: fast requests go there.</summary>
    public int ModelIndex { get; set; }

    /// <summary>Something is being loaded, or waits for its turn.</summary>
    public bool IsLoading => loadingAssetsBundles.Count + WaitingAssetsBundles.Count > 0;

    /// <summary>Lets the queue run.</summary>
    public void StartQueue() => isInited = true;

    private AssetBundleLoader Enqueue(AssetBundleLoader loader, bool isFast)
    {
        if (loadingAssetsBundles.Contains(loader.fileName))
        {
            loader.state = DownLoadState.Loaded;
            return loader;
        }
        if (WaitingAssetsBundles.Find(waiting => waiting.fileName == loader.fileName) is { } queued)
        {
            if (!isFast) return queued;
            WaitingAssetsBundles.Remove(queued);
            WaitingAssetsBundles.Insert(Math.Min(ModelIndex, WaitingAssetsBundles.Count), queued);
            return queued;
        }
        if (AppNet.main?.assetInit == true && loader.fileName.StartsWith("UI/", StringComparison.Ordinal)) Begin(loader);
        else if (loader.fileName.StartsWith("Model", StringComparison.Ordinal)) InsertAt(ModelIndex++, loader);
        else if (isFast) InsertAt(ModelIndex, loader);
        else WaitingAssetsBundles.Add(loader);
        return loader;
    }

    private void InsertAt(int place, AssetBundleLoader loader) =>
        WaitingAssetsBundles.Insert(Math.Min(place, WaitingAssetsBundles.Count), loader);

    protected override void OnStep()
    {
        if (!isInited || WaitingAssetsBundles.Count == 0) return;
        if (StartLoadingView.Existing is { IsOpened: true } screen && (screen.loadOk || IsBeforeSignIn)) StartAll(); else StartFirst();
    }

    private static bool IsBeforeSignIn => AppNet.main is { assetInit: false };

    /// <summary>Behind the loading view, everything that can start does so in one frame.</summary>
    private void StartAll()
    {
        for (var i = 0; i < WaitingAssetsBundles.Count; i++)
        {
            var loader = WaitingAssetsBundles[i];
            var last = loader.fileName[(loader.fileName.LastIndexOf('/') + 1)..];
            if (loadingAssetsBundles.Any(file => file.EndsWith(last, StringComparison.Ordinal))) continue;
            TakeOut(i--);
            Begin(loader);
        }
    }

    private void StartFirst()
    {
        var first = WaitingAssetsBundles[0];
        if (!IsMusic(first) && !IsAwaitedModel && loadingAssetsBundles.Count >= MaxLoadingNum) return;
        TakeOut(0);
        if (!loadingAssetsBundles.Contains(first.fileName)) Begin(first);
    }

    /// <summary>The loading screen stays until the map's models are there, and has no frame to keep smooth: they need not wait for each other.</summary>
    private bool IsAwaitedModel => ModelIndex > 0 && StartLoadingView.Existing is { IsOpened: true };

    private void TakeOut(int place)
    {
        if (place < ModelIndex) ModelIndex--;
        WaitingAssetsBundles.RemoveAt(place);
    }

    private void Begin(AssetBundleLoader loader)
    {
        if (!IsMusic(loader)) loadingAssetsBundles.Add(loader.fileName);
        StartRoutine(LoadAssetInProgress(loader));
    }

    private static bool IsMusic(AssetBundleLoader loader) => loader.fileName.Contains("Music/", StringComparison.Ordinal);

    private IEnumerator LoadAssetInProgress(AssetBundleLoader loader)
    {
        if (loader.isScene)
        {
            yield return LoadScene(loader);
            yield break;
        }
        if (isSceneLoaded) yield return WaitForDownload(loader);
        yield return loader.LoadAssetBundle();
        EngineObject? asset = null;
        if (loader.state == DownLoadState.Loaded)
        {
            asset = loader.GetAsset();
            yield return null;
            if (loader.cache && asset != null && !loader.IsReplace) cachedAssets[loader.fileName] = asset;
            if (!loader.delayUnload) loader.UnloadAssetBundle(false);
        }
        loadingAssetsBundles.Remove(loader.fileName);
        if (loader.IsReplace && asset is SceneObject standIn) standIn.Tag = ReplaceTag;
        callBack(loader.fileName, asset);
        if (loader.IsReplace) RemoveLoadingReplaceUrl(loader.replaceUrl!);
    }

    private static IEnumerator WaitForDownload(AssetBundleLoader loader)
    {
        if (!GameDownLoadingManager.Instance.CheckNeedForceLoad(loader.fileName)) yield break;
        WaitingView.Instance.OpenTip(null);
        while (GameDownLoadingManager.Instance.CheckNeedForceLoad(loader.fileName)) yield return null;
        loader.RedirectPath(filePersistentDataPath);
        WaitingView.Instance.CloseView();
    }

    /// <summary>Loads a bundle past the queue. It stays open for the whole run; the callback only tells that it is done.</summary>
    public IEnumerator RealTimeLoadAssets(string fileName, LoadAssetFinish<EngineObject>? callBack)
    {
        if (!TryGetCached(fileName, out _))
        {
            var loader = new AssetBundleLoader(getAssetBundleLoaderPath(fileName), fileName, cache: true);
            yield return loader.LoadAssetBundle();
            if (loader.state == DownLoadState.Loaded && cachedAssets.GetValueOrDefault(fileName) == null) cachedAssets[fileName] = loader.GetAsset();
        }
        callBack?.Invoke(null);
    }

    /// <summary>On a change of map: what waits is forgotten, what runs reaches nobody, and panels that load are closed.</summary>
    public void ClearWaitingAssetsBundles()
    {
        ModelIndex = 0;
        WaitingAssetsBundles.Clear();
        Routines.Stop(this, nameof(LoadAssetInProgress));
        loadingAssetsBundles.Clear();
        cachedAssetsCallBack.Clear();
        ViewManager.CloseAllLoadingView();
    }
}
