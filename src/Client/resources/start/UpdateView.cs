using System.Globalization;

namespace com.game.start;

/// <summary>
/// The screen of the start: a picture, a bar, a line that says what is going on, and a small box for questions. It stands before any
/// other panel does, so it is none of them.
/// </summary>
public sealed class UpdateView
{
    public const string url = "UI/Loading/LoadingView.assetbundle";
    public const string RandomBgPath = "UI/Loading/bg/0.assetbundle";

    private static UpdateView? instance;
    private static StartBundle<Font>? _font;
    private static StartBundle<SceneObject>? _common;

    private ProgressBar? slider;
    private SceneObject? _tipObj;
    private Label? labTip, _versionInfo;
    private Button? btnOne, btnTwo;
    private Action? oneCallBack, twoCallBack;

    private string _info = "";
    private float totalSize;
    private HttpCall? curRequest;
    private int curBytes, dowlodSize;

    public static UpdateView Instance => instance ??= new();

    /// <summary>The screen's object; none before it is opened and after it is closed.</summary>
    public SceneObject? obj { get => field.Exists ? field : null; private set; }

    /// <summary>The line that says what is going on.</summary>
    public Label? labelLoading { get; private set; }

    public SceneObject? button { get; private set; }

    public void openView(SceneObject view)
    {
        var screen = obj = SceneObject.Copy(view, ViewTree.go);
        screen.SetLayer(Layers.TopUI);
        slider = screen.Get<ProgressBar>("silder");
        slider!.Value = 0.001f;
        _tipObj = screen.Find("tip");
        _tipObj!.SetActive(false);
        labTip = _tipObj.Get<Label>("tanchuang1/tip");
        btnOne = _tipObj.Get<Button>("tanchuang1/btn_one");
        btnTwo = _tipObj.Get<Button>("tanchuang1/btn_two");
        btnOne!.onClick = ButtonOneClick;
        btnTwo!.onClick = ButtonTwoClick;
        labelLoading = screen.Get<Label>("txtinxianshi/loadinglabel");
        labelLoading!.Text = "";
        screen.Find("txtinxianshi/percent")?.SetActive(false);
        _versionInfo = screen.Get<Label>("VersionInfo");
        button = screen.Find("button");
        setLasetVersion("");
    }

    public void ShowBg(EngineObject? texture)
    {
        if (texture is Texture picture && obj?.Get<Picture>("bg/0") is { } background) background.Texture = picture;
    }

    public void SetInfo(string info)
    {
        if (labelLoading is { IsDestroyed: false }) labelLoading.Text = info;
    }

    public void SetDataInfo(string info, float percent)
    {
        ShowBar(Math.Max(percent, 0.001f));
        SetInfo(info);
    }

    /// <summary>The size of a download that is about to begin.</summary>
    public void setSize(long bytes)
    {
        _info = LanguageManager.GetWord("UpdateView.DataSize") + getBytesDes(bytes);
        totalSize = bytes;
        dowlodSize = 0;
        curBytes = 0;
        ShowBar(0.001f);
        ShowShare(0);
    }

    /// <summary>A file begins; with nothing, the one before has ended.</summary>
    public void SetDownLoading(HttpCall? request, int bytes)
    {
        dowlodSize += curBytes;
        curRequest = request;
        curBytes = bytes;
        UpdateDownLoadSize();
    }

    public void UpdateDownLoadSize()
    {
        if (obj == null || curRequest == null) return;
        var share = (curRequest.Progress * curBytes + dowlodSize) / totalSize;
        ShowBar(share);
        ShowShare(share);
    }

    public static string getBytesDes(long bytes)
    {
        const long kilo = 1 << 10, mega = 1 << 20;
        return bytes >= mega ? string.Create(CultureInfo.InvariantCulture, $"{bytes * 100 / mega / 100m:0.##}MB")
            : bytes >= kilo ? $"{bytes / kilo}KB"
            : $"{bytes}B";
    }

    /// <summary>The label is there for scripts and tests; the player does not see it.</summary>
    public void setCurrentVersion(string version)
    {
        Log.Info("currentVersion:" + version);
        setLasetVersion(version);
    }

    public void setLasetVersion(string version)
    {
        if (_versionInfo is not { IsDestroyed: false }) return;
        _versionInfo.Text = version;
        _versionInfo.Object.SetActive(false);
    }

    /// <summary>A newer program exists: the player may go to its page.</summary>
    public void SetNewApkVersion()
    {
        var text = LanguageManager.GetWord("UpdateView.NewApkVersion");
        SetInfo(text);
        ShowTip(text, LanguageManager.GetWord("ConfirmView.Ok"), LanguageManager.GetWord("ConfirmView.Cancel"),
            () => button?.Get<Button>()?.OnClick(), null);
    }

    public void ShowTip(string msg, string text1, string text2, Action? callback1, Action? callback2)
    {
        if (_tipObj is not { IsDestroyed: false }) return;
        labTip!.Text = msg;
        btnOne!.Object.Get<Label>("label")!.Text = text1;
        btnTwo!.Object.Get<Label>("label")!.Text = text2;
        oneCallBack = callback1;
        twoCallBack = callback2;
        var place = btnOne.Transform.LocalPosition;
        btnOne.Transform.LocalPosition = text2 == "" ? place with { X = 0 } : new(-81.59628f, -17.16864f, place.Z);
        btnTwo.Object.SetActive(text2 != "");
        _tipObj.SetActive(true);
    }

    public void ButtonOneClick(SceneObject go) => Answer(ref oneCallBack);

    public void ButtonTwoClick(SceneObject go) => Answer(ref twoCallBack);

    private void Answer(ref Action? callback)
    {
        var call = callback;
        callback = null;
        _tipObj!.SetActive(false);
        call?.Invoke();
    }

    /// <summary>Keeps the font and the common atlas until the asset service has its own.</summary>
    internal void setResource(StartBundle<Font> font, StartBundle<SceneObject> common)
    {
        _font = font;
        _common = common;
    }

    /// <summary>The atlas takes longest of all to load, so the asset service gets this one, unless the update has brought another.</summary>
    public static void ClearOldFont()
    {
        var isCurrent = _common is { IsCurrent: true };
        if (isCurrent) AssetManager.Instance.AddCache(ClientUpdate.commonAssetFileName, _common!.Main);
        _font?.Close(all: true);
        _common?.Close(all: !isCurrent);
        _font = null;
        _common = null;
    }

    /// <summary>Only the picture stays.</summary>
    public void HideUIElement()
    {
        foreach (var part in (string[])["silder", "txtinxianshi", "quote", "VersionInfo"]) obj?.Find(part)?.SetActive(false);
    }

    public void closeView()
    {
        obj?.Destroy();
        instance = null;
    }

    internal void ShowBar(float share)
    {
        if (obj == null) return;
        slider!.Value = share;
        slider.Object.SetActive(true);
        labelLoading!.Object.SetActive(true);
    }

    private void ShowShare(float share) =>
        SetInfo(string.Create(CultureInfo.InvariantCulture, $"{_info}{LanguageManager.GetWord("UpdateView.DownloadSize")}{share * 100:0.00}%"));
}
