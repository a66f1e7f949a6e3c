using com.game.data;

namespace com.game.manager;

// The loads of the start: fonts and common pictures, then the packed data sets behind the loading view; later the panels that are wanted at once.
public sealed partial class AssetManager
{
    private static readonly string[] BaseFiles =
        ["UI/Font/SimHei.assetbundle", "UI/Font/W8.assetbundle", "UI/Font/SzFont/SzFont.assetbundle", "UI/Common/common.assetbundle"];

    /// <summary>
    /// The packed data sets, in the order of their loading, with what reads their bytes. A feature that brings another set adds its line;
    /// a reader tells damaged data by an <see cref="InvalidDataException"/>.
    /// </summary>
    public static readonly List<(string File, Action<byte[]> Read)> DataSets =
    [
        ("Design/ActData.assetbundle", ActionMgr.initActData),
        ("Design/MapData.assetbundle", static bytes => BaseDataMgr.instance.initMapData(MapRead.Read(bytes))),
        ("Design/DesignData.assetbundle", static bytes => BaseDataMgr.instance.init(DesignTables.Complete(SysDataRead.Read(bytes)))),
    ];

    private int initBaseCount, callCount;
    private LoadAssetFinish<EngineObject>? initCall;

    /// <summary>Loads all that the game needs before anybody signs in.</summary>
    public void init(LoadAssetFinish<EngineObject> callback)
    {
        isInited = true;
        initCall = callback;
        foreach (var file in BaseFiles) StartRoutine(RealTimeLoadAssets(file, initBaseCallback));
    }

    /// <summary>Whatever the results: a missing font is no reason not to start.</summary>
    private void initBaseCallback(EngineObject? value)
    {
        if (++initBaseCount == BaseFiles.Length) initCommonCallBack();
    }

    private void initCommonCallBack()
    {
        Moments.Run(Moment.BaseLoaded);
        StartLoadingView.Instance.OpenView();
        LoadAsset<SceneObject>(WaitingView.Instance.url, null);
        StartLoadingView.Instance.SetProgress(4, 30);
        foreach (var (file, read) in DataSets) RequestData(file, read);
    }

    private void RequestData(string file, Action<byte[]> read)
    {
        if (LoadAsset<TextAsset>(file, data => TakeData(file, read, data)) is { } loader) StartLoadingView.Instance.loaderList.Add(loader);
    }

    /// <summary>Without its data the game cannot go on: the player is told which file is at fault and may try again.</summary>
    private void TakeData(string file, Action<byte[]> read, TextAsset? data)
    {
        try
        {
            read(data?.Bytes ?? throw new InvalidDataException(LanguageManager.GetWord("StartLoadingView_200")));
            initCountCallBack();
        }
        catch (InvalidDataException error)
        {
            Log.Error($"{file}: {error.Message}");
            ClientUpdate.Forget(file);
            Lifetimes.Player.Tell(
                LanguageManager.GetWord("StartLoadingView_300", file, error.Message), () => RequestData(file, read), LanguageManager.GetWord("UpdateDataManager_400"));
        }
        CachedAssetsRemove(file);
        data?.Unload();
    }

    private void initCountCallBack()
    {
        if (++callCount < DataSets.Count)
        {
            StartLoadingView.Instance.SetProgress(1, Math.Min(100, callCount * (100 / DataSets.Count)));
            return;
        }
        StartLoadingView.Instance.Reset();
        initCall?.Invoke(null);
    }

    [At(SignedIn.Panels)]
    private static void AfterSignIn() => Instance.InitUI();

    /// <summary>Loads the panels that the design data wants at hand; they never leave the cache.</summary>
    public void InitUI()
    {
        MaxLoadingNum = 10;
        var loaded = 0;
        foreach (var row in BaseDataMgr.instance.GetDataListByType<SysPreLoadVo>())
        {
            UIPaths.Add(row.ui);
            LoadAsset<SceneObject>(row.ui, _ =>
            {
                if (++loaded == UIPaths.Count) MaxLoadingNum = 1;
            });
        }
    }
}
