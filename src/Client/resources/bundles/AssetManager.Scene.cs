using System.Collections;
using System.Globalization;

namespace com.game.manager;

// Entering a scene: what it depends on, the scene itself, and what the next minutes in it need.
public sealed partial class AssetManager
{
    /// <summary>
    /// Loads and enters a scene. The callback gets nothing: it only tells that the scene stands. An entry of the list with an effect may
    /// say in data2 how many copies are wanted.
    /// </summary>
    public AssetBundleLoader LoadSceneLevel(int mapResourceId, LoadAssetFinish<EngineObject>? callBack, List<AssetBundleLoader>? preloadList)
    {
        var fileName = string.Create(CultureInfo.InvariantCulture, $"Scene/{mapResourceId}.assetbundle");
        foreach (var entry in preloadList ?? []) entry.useRealAsset = true;
        return LoadAsset(getAssetBundleLoaderPath(fileName), fileName, callBack, mapResourceId.ToString(CultureInfo.InvariantCulture),
            false, true, true, preloadList, true)!;
    }

    /// <summary>The list of what a scene depends on lies beside it.</summary>
    public static string getDepAssetFileName(string assetFileName) =>
        assetFileName.Split('.', StringSplitOptions.RemoveEmptyEntries) is [var name, var kind, ..] ? $"{name}_dep.{kind}" : "";

    public static string[] getDependeAssetFilesName(string text) => ClientUpdate.getLineString(text);

    private IEnumerator LoadScene(AssetBundleLoader scene)
    {
        isSceneLoaded = true;
        var isPreload = scene.data is bool;
        var needed = new List<AssetBundleLoader>();
        var list = Loader(getDepAssetFileName(scene.fileName));
        if (Files.Exists(list.path + list.fileName) || GameDownLoadingManager.Instance.GetDownLoadItem(list.fileName) != null)
        {
            yield return LoadWhenThere(list);
            if (list.GetAsset() is TextAsset names) needed.AddRange(getDependeAssetFilesName(names.Text).Select(Loader));
            list.UnloadAssetBundle(true);
        }
        foreach (var loader in needed)
        {
            yield return LoadWhenThere(loader);
            if (loader.state != DownLoadState.Loaded) continue;
            cachedAssets[loader.fileName] = loader.GetAsset();
            if (isPreload) scene.data = loader;
        }
        yield return LoadWhenThere(scene);
        if (!isPreload)
        {
            scene.loadSceneOperation = Scenes.Enter(scene.assetName!);
            yield return scene.loadSceneOperation;
            foreach (var loader in needed.Append(scene)) loader.UnloadAssetBundle(false);
        }
        loadingAssetsBundles.Remove(scene.fileName);
        StartRoutine(LoadScenePreAssets(scene));
    }

    private static AssetBundleLoader Loader(string fileName) => new(getAssetBundleLoaderPath(fileName), fileName);

    private static IEnumerator LoadWhenThere(AssetBundleLoader loader)
    {
        while (GameDownLoadingManager.Instance.CheckNeedDownLoad(loader.fileName))
        {
            yield return null;
            loader.RedirectPath(filePersistentDataPath);
        }
        yield return loader.LoadAssetBundle();
    }

    /// <summary>The scene stands: its resources are queued, whoever waits is told, and effects are made ready as they come.</summary>
    private IEnumerator LoadScenePreAssets(AssetBundleLoader scene)
    {
        var wanted = scene.data as List<AssetBundleLoader> ?? [];
        foreach (var entry in wanted) addWaitAssetBunderLoader<EngineObject>(entry, callBack: null, isFast: false);
        callBack(scene.fileName, null);
        foreach (var entry in wanted)
        {
            if (!entry.fileName.Contains("Effect/", StringComparison.Ordinal)) continue;
            while (IsOnItsWay(entry.fileName)) yield return null;
            if (!TryGetCached(entry.fileName, out _)) continue;
            var copies = entry is { data: bool isWanted, data2: int count } ? isWanted ? count : 0 : 1;
            for (; copies > 0; copies--) EffectMgr.Instance.CacheEffect(entry.fileName);
        }
    }

    private bool IsOnItsWay(string fileName) =>
        loadingAssetsBundles.Contains(fileName) || WaitingAssetsBundles.Exists(waiting => waiting.fileName == fileName);
}
