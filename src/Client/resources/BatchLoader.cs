namespace com.game.manager;

/// <summary>Loads a model together with its coat, and lists of bundles.</summary>
public static class BatchLoader
{
    /// <summary>The callback gets the finished model once: a parked one if there is one, else a new copy.</summary>
    /// <param name="mapUrl">The coat's bundle; none or "0" for a model that has its own.</param>
    public static void LoadUnit(string? modelUrl, string? mapUrl, LoadAssetFinish<SceneObject> callback)
    {
        if (mapUrl == "0") mapUrl = null;
        if (modelUrl == null && mapUrl == null) return;
        var hasModel = modelUrl == null;
        var hasMap = mapUrl == null;
        var isCopied = false;
        SceneObject? model = null;
        Texture? map = null;
        if (modelUrl != null)
        {
            if (AssetManager.Instance.TryGetCache(modelUrl) is { } parked)
            {
                model = parked;
                hasModel = true;
                isCopied = true;
                parked.SetActive(hasMap); // nobody sees it while it waits for its coat
                Finish();
            }
            else AssetManager.Instance.LoadAsset<SceneObject>(modelUrl, loaded =>
            {
                model = loaded;
                hasModel = true;
                Finish();
            });
        }
        if (mapUrl != null) AssetManager.Instance.LoadAsset<EngineObject>(mapUrl, loaded =>
        {
            map = loaded as Texture;
            hasMap = true;
            Finish();
        });

        void Finish()
        {
            if (!hasModel || !hasMap) return;
            if (isCopied) model!.SetActive(true);
            callback(ConnectModelAndMap(model, map, !isCopied));
        }
    }

    public static SceneObject? ConnectModelAndMap(SceneObject? model, Texture? map, bool needInstantiate) =>
        model == null ? null : setModelTexture(needInstantiate ? SceneObject.Copy(model) : model, map);

    /// <summary>The body is the second child, or the first one when the second has none.</summary>
    public static SceneObject setModelTexture(SceneObject modelInstance, Texture? map)
    {
        if (map == null || modelInstance.Children is not [var first, var second, ..]) return modelInstance;
        if ((second.Get<SkinnedMesh>() ?? first.Get<SkinnedMesh>()) is { } body) body.Texture = map;
        return modelInstance;
    }

    /// <summary>Gives another coat to a model that is shown already.</summary>
    public static void loadModelTexture(SceneObject model, string texUrl, LoadAssetFinish<Texture>? callback = null) =>
        AssetManager.Instance.LoadAsset<EngineObject>(texUrl, loaded =>
        {
            var map = loaded as Texture;
            if (model.Exists) setModelTexture(model, map);
            callback?.Invoke(map);
        });

    /// <summary>Loads a list of bundles and tells when the last one is there.</summary>
    public static void Load(IReadOnlyCollection<string> urls, Action callback)
    {
        var loadedCount = 0;
        foreach (var url in urls)
            AssetManager.Instance.LoadAsset<SceneObject>(url, _ =>
            {
                if (++loadedCount == urls.Count) callback();
            });
    }
}
