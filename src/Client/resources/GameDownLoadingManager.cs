using System.Collections;
using com.game.data;

namespace com.game.manager;

/// <summary>A file that a small package left out.</summary>
public sealed record DownLoadItem(string url, string rePlaceUrl, uint level, uint id, bool popTip)
{
    /// <summary>The third time-out gives the file up.</summary>
    public const int MAX_TIMES = 3;

    public int times { get; set; }
}

/// <summary>
/// Fetches the files that a small package left out, one at a time, while the game runs. What is needed at once jumps the queue; until
/// it has come, another file may stand in for it.
/// </summary>
public sealed partial class GameDownLoadingManager : Singleton<GameDownLoadingManager>, ISurvivesRelogin
{
    private const float waitTime = 0.5f;

    /// <summary>The next one last.</summary>
    private readonly List<DownLoadItem> _downList = [];
    private readonly List<DownLoadItem> _errList = [];

    /// <summary>Needed now: the player's level does not matter.</summary>
    private readonly HashSet<DownLoadItem> unlimitList = [];

    /// <summary>Loads that failed because their file is still to come.</summary>
    private readonly Dictionary<string, AssetBundleLoader> replaceAssets = [];

    private bool initData, _isLoading, _downloadFinish;

    /// <summary>The next file is not fetched before.</summary>
    private double restsUntil;

    private bool needWait => Clock.RealTime < restsUntil;

    private DownLoadItem? _currentItem;

    public bool AutoDownLoad { get; private set; }
    public bool clickStop { get; private set; }
    public int totalCount { get; private set; }
    public HttpCall? _currentRequest { get; private set; }

    /// <summary>Names the folder of the files on the update server.</summary>
    public static string SubPkgDir => $"{Main.VersionStr}_{Main.SubPkgVer}";

    private static string _domain => $"{ClientUpdate.domain}/{SubPkgDir}";

    // ---- for the panel that shows the download --------------------------------------------------------------------

    public bool NeesShowTip() => false;

    public void ShowDownLoadTip()
    {
        if (NeesShowTip()) DownloadTip.Instance.OpenView();
    }

    public void StartDownload() => AutoDownLoad = true;

    public void StopDownload()
    {
        AutoDownLoad = false;
        clickStop = true;
    }

    public bool IsDownloading() => AutoDownLoad;
    public bool GetDownloadFinish() => _downloadFinish;
    public int DownCount() => totalCount - _downList.Count - _errList.Count;
    public int ErrorCount() => _errList.Count;
    public DownLoadItem? GetCurrDown() => _currentItem;
    public string GetCurrentItemUrl() => _currentItem?.url ?? "";
    public float GetCurrentProgress() => _currentRequest?.Progress ?? 0;
    public long GetCurrentDownloaded() => _currentRequest?.BytesReceived ?? 0;

    // ---- for whoever loads a bundle -------------------------------------------------------------------------------

    public DownLoadItem? GetDownLoadItem(string url) => List().Find(item => item.url == url);

    public DownLoadItem? FindFromErrList(string url) => _errList.Find(item => item.url == url);

    public void AddAssetBundleLoader(string key, AssetBundleLoader loader) => replaceAssets.TryAdd(key, loader);

    public AssetBundleLoader? RemoveAssetBundleLoader(string key) => replaceAssets.Remove(key, out var loader) ? loader : null;

    /// <summary>Something stands in for the file.</summary>
    public bool IsReplaceAsset(string url) => replaceAssets.ContainsKey(url);

    public void DownLoadImmediately(string url)
    {
        if (GetDownLoadItem(url) is not { } item) return;
        _downList.Remove(item);
        _downList.Add(item);
        unlimitList.Add(item);
    }

    /// <summary>True, and the file is being fetched, while it is still to come.</summary>
    public bool CheckNeedDownLoad(string url) => DownLoadForce(GetDownLoadItem(url));

    /// <summary>The same for files that the player is to wait for.</summary>
    public bool CheckNeedForceLoad(string url) => DownLoadForce(GetDownLoadItem(url) is { popTip: true } item ? item : null);

    private bool DownLoadForce(DownLoadItem? item)
    {
        if (item != null) DownLoadForce(item.url);
        return item != null;
    }

    public void DownLoadForce(string url)
    {
        DownLoadImmediately(url);
        Update(isForced: true);
    }

    // ---- the download ---------------------------------------------------------------------------------------------

    [At(Moment.Second)]
    private static void EverySecond()
    {
        if (AppStart.isSubPackage) Instance.DownLoad();
    }

    public void DownLoad()
    {
        if (CanSubPackDownload()) Update(isForced: false);
    }

    /// <summary>The world comes first.</summary>
    private bool CanSubPackDownload() =>
        AppStart.isSubPackage && !MapMode.IsChangingScene && !MapMode.Instance.IsFirstInToScene && !needWait
        && (IsUnlimit() || OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_DOWNLOAD, false));

    private bool IsUnlimit() => _downList.Count > 1 && unlimitList.Contains(_downList[^1]);

    /// <summary>The files that are still to come. Which they are, the design data tells.</summary>
    private List<DownLoadItem> List()
    {
        if (initData || !AppStart.isSubPackage || !BaseDataMgr.instance.inited) return _downList;
        initData = true;
        _downList.AddRange(BaseDataMgr.instance.GetDataListByType<SysSubcontractVo>()
            .Where(static row => !IsExists(row.url))
            .Select(static row => new DownLoadItem(row.url, row.re_url, row.priority, row.id, row.is_tan == 1))
            .OrderByDescending(static item => item.level).ThenByDescending(static item => item.id));
        totalCount = _downList.Count;
        _downloadFinish = totalCount == 0;
        return _downList;
    }

    private static bool IsExists(string url) => Files.Exists($"{Files.PersistentFolder}/{url}") || Files.Exists($"{Files.PackagedFolder}/{url}");

    /// <param name="isForced">Also when the player has stopped the download.</param>
    private void Update(bool isForced)
    {
        var waiting = List();
        if (_downloadFinish || !initData || _isLoading || clickStop && !AutoDownLoad && !isForced) return;
        if (waiting.Count == 0) _downloadFinish = true;
        else if (IsExists(waiting[^1].url)) Remove(waiting[^1]);
        else
        {
            _isLoading = true;
            Routines.Start(null, StartDownLoadItem(waiting[^1])); // it goes on while another player signs in
        }
    }

    private IEnumerator StartDownLoadItem(DownLoadItem item)
    {
        _currentItem = item;
        var request = _currentRequest = HttpCall.Get($"{_domain}/{item.url}");
        var end = Clock.RealTime + (item.times == 0 ? 90 : 120);
        while (!request.IsDone && Clock.RealTime <= end) yield return Wait.RealSeconds(0.1f);

        Remove(item);
        if (!request.IsDone || Clock.RealTime > end)
        {
            request.Abort();
            TimedOut(item);
        }
        else if (request.Error != null) GiveUp(item, "===资源不存在");
        else if (ClientUpdate.CreateFile(Files.PersistentFolder, item.url, request.Bytes)) TakeRealFile(item.url);
        else GiveUp(item, "create file fail:");
        _isLoading = false;
        _currentRequest = null;
        Pause();
    }

    private void TimedOut(DownLoadItem item)
    {
        if (++item.times == DownLoadItem.MAX_TIMES)
        {
            GiveUp(item, "===资源请求超时");
            return;
        }
        Log.Error($"===资源第{item.times}次请求超时{_domain}======={item.url}");
        _downList.Insert(0, item); // after all others
    }

    private void GiveUp(DownLoadItem item, string why)
    {
        _errList.Add(item);
        Log.Error($"{why}{_domain}======={item.url}");
    }

    private void Remove(DownLoadItem item)
    {
        _downList.Remove(item);
        unlimitList.Remove(item);
    }

    /// <summary>What stood in for the file is not used again.</summary>
    private void TakeRealFile(string url)
    {
        if (RemoveAssetBundleLoader(url) is not { } loader) return;
        AssetManager.Instance.RemoveGCache(url);
        loader.UnloadAssetBundle(false);
    }

    private void Pause()
    {
        if (DownloadGiftView.Existing is { IsOpened: true }) return; // no pause while the player watches
        restsUntil = Clock.RealTime + waitTime;
    }
}
