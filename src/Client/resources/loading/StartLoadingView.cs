using System.Globalization;

namespace com.game.manager;

/// <summary>
/// The loading screen of the start and of every change of map: a picture, a bar that follows the loads given to it, and a line to read.
/// Who opens it also says how fast and how far the bar may run ahead.
/// </summary>
public sealed partial class StartLoadingView : BaseView<StartLoadingView>, IOpensWhileSceneChanges
{
    private const int PictureCount = 5;

    private readonly string LOAD_LABEL_TEXT = LanguageManager.GetWord("StartLoadingView_100");
    private readonly List<Picture> texBg = [];

    [Child("silder")] private ProgressBar slider;
    [Child("txtinxianshi/loadinglabel")] private Label labelLoading;
    [Child("quote")] private Label labelQuote;
    [Child("VersionInfo")] private Label _versionInfo;
    [Child("tip")] private SceneObject _tipObj;

    private static readonly string EffectUrl = UrlUtils.GetUIEffectUrl("30040");

    private int nextBg = Randomizer.Range(0, PictureCount);
    private SceneObject? _loadingEffect;
    private bool _isLoadingEffectCalled;
    private EngineObject? _bgTexture;

    /// <summary>The counter that the bar follows, in percent: it rises by the speed at every step, up to the limit.</summary>
    private float index, speed = 1;
    private int maxIndex = 100;

    /// <summary>The loads may run ahead of the counter; otherwise the bar shows the counter alone.</summary>
    private bool isTotalProgress = true;

    public override string url => UpdateView.url;
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool IsFullUI => true;
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;

    /// <summary>The loads that the bar follows; emptied when the view closes.</summary>
    public List<AssetBundleLoader> loaderList { get; } = [];

    /// <summary>A background was handed over: loads may start all at once.</summary>
    public bool loadOk { get; private set; }

    public override void OpenView()
    {
        base.OpenView();
        showEffect();
    }

    public string GetQuoteString() => TrumpMode.Instance.GetQuoteString();

    /// <summary>Lets the bar rise by the speed at each step, up to about the limit, whatever the loads do.</summary>
    public void SetProgress(float speed, int maxValue)
    {
        this.speed = speed;
        maxIndex = maxValue;
        isTotalProgress = false;
    }

    /// <summary>Lets the bar follow the loads.</summary>
    public void Reset()
    {
        speed = 1;
        maxIndex = 100;
        isTotalProgress = true;
    }

    protected override void Init()
    {
        texBg.Clear();
        for (var i = 0; i < PictureCount; i++) texBg.Add(FindInChild<Picture>($"bg/{i}")!);
        slider.Value = 0;
        _tipObj.SetActive(false);
        FindChild("button")?.SetActive(false);
        FindChild("txtinxianshi/percent")?.SetActive(false);
        AttachEffect();
    }

    protected override void HandleAfterOpenView()
    {
        Moments.Run<LoadingShown>();
        ShowBg(static () => UpdateView.Instance.closeView());
        slider.Value = index = 0;
        labelLoading.Text = string.Format(CultureInfo.InvariantCulture, LOAD_LABEL_TEXT, 0);
        _versionInfo.Text = Main.VersionStr;
        labelQuote.Text = GetQuoteString();
    }

    public override void Update()
    {
        var loaded = loaderList.Count == 0 ? 0 : loaderList.Average(static loader => loader.progress);
        if (index < maxIndex) index += speed;
        var shown = index / 100;
        if (isTotalProgress && loaded >= shown)
        {
            index = (int)(loaded * maxIndex);
            shown = loaded;
        }
        slider.Value = shown;
        labelLoading.Text = string.Format(CultureInfo.InvariantCulture, LOAD_LABEL_TEXT, (int)(slider.Value * 100));
    }

    public override void CloseView()
    {
        if (isInited) slider.Value = 0;
        index = 0;
        loaderList.Clear();
        base.CloseView();
    }

    public override void Destroy() => loaderList.Clear();

    public void LoadingBgCallBack(EngineObject? obj)
    {
        if (_bgTexture != null || obj == null) return;
        _bgTexture = obj;
        loadOk = true;
    }

    /// <summary>Any of the pictures. Until it is there, the last one stands.</summary>
    private void ShowBg(Action shown)
    {
        var chosen = nextBg;
        Load(chosen, picture =>
        {
            texBg[chosen].Texture = picture;
            for (var i = 0; i < texBg.Count; i++) texBg[i].Object.SetActive(i == chosen);
            shown();
        });
        nextBg = Randomizer.Range(0, texBg.Count);
        Load(nextBg, null); // it will be there in time

        static void Load(int picture, LoadAssetFinish<Texture>? then) => AssetManager.Instance.LoadAsset($"UI/Loading/bg/{picture}.assetbundle", then, isFast: true);
    }

    private void showEffect()
    {
        if (_loadingEffect != null) return;
        AssetManager.Instance.LoadAsset<SceneObject>(EffectUrl, effect =>
        {
            if (effect != null && _loadingEffect == null) LoadingEffectCallback(SceneObject.Copy(effect));
        });
    }

    /// <summary>Takes the effect that rides on the bar's end.</summary>
    public void LoadingEffectCallback(SceneObject obj)
    {
        _loadingEffect = obj;
        CommonEffectControler.DoGameObject(obj, EffectUrl);
        if (isInited) AttachEffect();
    }

    private void AttachEffect()
    {
        if (_loadingEffect == null || _isLoadingEffectCalled) return;
        _isLoadingEffectCalled = true;
        _loadingEffect.SetParent(slider.Object.Find("thumb"));
        _loadingEffect.Transform.LocalPosition = new(0, 40, 0);
        _loadingEffect.Transform.LocalScale = new(170, 200, 200);
        _loadingEffect.SetLayer(Layers.TopUI);
    }
}
