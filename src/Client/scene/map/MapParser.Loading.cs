using System.Collections;
using com.game.module.Copy;

namespace com.world.bases;

/// <summary>Told which map the player has come to.</summary>
public delegate void MapCallback(uint mapId);

// The way from one map to the next: the record changes first, then the scene comes, then all that is fixed on the map, then the player.
public sealed partial class MapParser
{
    private const int KillAll = 1, KillEnemies = 3;
    private const string MapObjectName = "Map", Layers = "Stages", Anchor = "camera";

    private MapCallback? _callback;

    /// <summary>A scene that was loaded ahead of the next phase, for who does so.</summary>
    public AssetBundleLoader? PreloadPhaseLoader { get; set; }

    /// <summary>The waiting view closes once the scene has been entered.</summary>
    public bool IsSpecialChangeMapType { get; set; }

    // ---- how a dungeon is cleared ------------------------------------------------------------------------------------

    public int ClearType { get; private set; }
    public List<CopyClearData> ClearData { get; } = [];

    /// <summary>The monsters that must fall in the last phase.</summary>
    public int MonsterNum { get; private set; }

    // ---- the scene ---------------------------------------------------------------------------------------------------

    /// <summary>All that belongs to the map hangs below it.</summary>
    public SceneObject? MapObject { get; set; }

    /// <summary>The ground, painted on a layer that faces the camera behind the actors.</summary>
    public Transform? FarLayer1 { get; set; }

    /// <summary>Stays in the middle of the screen.</summary>
    public Transform? CameraTransform { get; private set; }

    public void HideMap() => MapObject?.SetActive(false);

    public void ShowMap() => MapObject?.SetActive(true);

    /// <summary>Goes to a phase of a map. A map or phase that does not exist is refused before anything changes; phase 0 counts as 1.</summary>
    public void LoadMap(uint mapId, uint phase, List<AssetBundleLoader>? preloadList, MapCallback? callback)
    {
        phase = Math.Max(phase, 1);
        if (GetMapDataVo(mapId, phase) == null)
        {
            Log.Error($"map {mapId} has no phase {phase} here; the player stays on map {MapId}");
            return;
        }
        IsChange = true;
        IsSpecialChangeMapType = false;
        var (lastMap, lastPhase) = (MapId, Phase);
        MapId = mapId;
        Phase = phase;
        _callback = callback;
        FindGoals();
        AppMap.Instance.stopRender();
        AppMap.Instance.dispose();
        StartLoadingView.Instance.loaderList.Clear();

        if (PreloadPhaseLoader != null) GameSettingView.ShowChangePhaseEffect(() => CoroutineManager.StartCoroutine(EnterPreloaded()), 1, 1);
        else if ((mapId, phase) == (lastMap, lastPhase) || IsMirrorCopyTransfer(lastMap)) LoadSceneBack(false);
        else LoadScene(preloadList, isFirst: lastMap == 0);
    }

    private void FindGoals()
    {
        ClearData.Clear();
        ClearType = MapVo!.through_con;
        foreach (var entry in StringUtils.GetValueListFromString1(MapVo.through_data ?? ""))
        {
            var numbers = StringUtils.GetValueListFromString(entry, ',');
            if (numbers is [var only]) ClearData.Add(new() { num = int.Parse(only) });
            else if (numbers is [var id, var num]) ClearData.Add(new() { id = int.Parse(id), num = int.Parse(num) });
        }
        var isLast = Phase == TotalPhase;
        if (isLast && ClearType is KillAll or KillEnemies) MonsterNum = mapDataVo!.getMonstersInMap(ClearType == KillEnemies);
        CopyClearManager.Instance.BeginPhase(isLast);
    }

    private void LoadScene(List<AssetBundleLoader>? preloadList, bool isFirst)
    {
        var view = StartLoadingView.Instance;
        if (!view.IsOpened) view.OpenView();
        MapControl.TestLog("4");
        var loader = AssetManager.Instance.LoadSceneLevel(int.Parse(mapDataVo!.name), LoadSceneCallBack, preloadList);
        view.loaderList.Add(loader);
        if (isFirst && loader.data is List<AssetBundleLoader> further) view.loaderList.AddRange(further);
        view.SetProgress(4, 100);
    }

    public void LoadSceneCallBack(EngineObject? obj) => LoadSceneBack(true);

    /// <summary>The scene stands: puts up what is fixed on the map, and then lets the player come.</summary>
    public void LoadSceneBack(bool showMapEffect)
    {
        MapControl.TestLog("5");
        ShowMap();
        MapObject = World.Find(MapObjectName);
        ResetLayer();
        IsChange = false;
        MapControl.TestLog("6");
        ShowNpc();
        ShowTrap();
        ShowBarrier();
        CoroutineManager.StartCoroutine(ShowOther(showMapEffect));
    }

    public void ResetLayer()
    {
        FarLayer1 = MapObject?.Find(Layers)?.Children.FirstOrDefault()?.Transform;
        CameraTransform = FarLayer1?.Object.Find(Anchor)?.Transform;
    }

    /// <summary>The player comes when no body waits to be loaded any more.</summary>
    private IEnumerator ShowOther(bool showMapEffect)
    {
        do yield return null;
        while (AssetManager.Instance.ModelIndex >= 1);
        _callback?.Invoke(MapId);
        if (showMapEffect) ShowMapEffect();
    }

    // ---- phases that were loaded ahead -------------------------------------------------------------------------------

    /// <summary>Behind the cover, the scene that was loaded ahead takes the place of the last one.</summary>
    private IEnumerator EnterPreloaded()
    {
        while (PreloadPhaseLoader is { state: not DownLoadState.Loaded }) yield return null;
        GameSettingView.ShowChangePhaseEffect(static () => GameSettingView.Instance.CloseView(), 2, 1);
        if (PreloadPhaseLoader is not { } loader)
        {
            Log.Error("PreloadPhaseLoader null");
            yield break;
        }
        yield return Scenes.Enter(loader.assetName!);
        loader.UnloadAssetBundle(false);
        (loader.data as AssetBundleLoader)?.UnloadAssetBundle(false);
        PreloadPhaseLoader = null;
        LoadSceneCallBack(null);
    }

    /// <summary>What was loaded ahead is kept at hand when the cache is about to be emptied.</summary>
    public void DoCheckPreloadMapAdd()
    {
        if (PreloadPhaseLoader is not { state: DownLoadState.Loaded } loader) return;
        Keep(loader);
        if (loader.data is AssetBundleLoader { state: DownLoadState.Loaded } needed) Keep(needed);
        foreach (var further in loader.data2 as List<AssetBundleLoader> ?? [])
        {
            if (further.state != DownLoadState.Loaded) continue;
            Keep(further);
            if (further.fileName.Contains("Effect/", StringComparison.Ordinal)) EffectMgr.Instance.CacheEffect(further.fileName);
        }

        static void Keep(AssetBundleLoader loaded) => AssetManager.Instance.AddCache(loaded);
    }
}

/// <summary>One goal of a dungeon: what to count, and how many.</summary>
public sealed class CopyClearData
{
    public int id, num, currentValue;
}
