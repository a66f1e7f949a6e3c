namespace com.game.Public.core;

/// <summary>
/// A part of a panel with a set-up of its own: a tab page, a section. Its owner makes it, gives it a child of the owner's
/// template with <see cref="buildView"/> or lets it load its own, and shows and hides it.
/// </summary>
public abstract class SimpleView
{
    private bool isInit, isBuild, visible = true;
    private Action<SceneObject>? completeFunc;

    /// <summary>Where the template goes; none means the root of the view type.</summary>
    public SceneObject? parent { get; set; }

    public SceneObject? view
    {
        get => field.Exists ? field : null;
        set
        {
            field = value;
            if (value == null) return;
            ViewTree.PutOnLayer(value, layerType);
            WhileOpen.BindTo(value);
        }
    }

    /// <summary>Listeners, timers, loads and countdowns that end when the part is hidden. Start them in <see cref="OnRegiest"/>.</summary>
    public Lifetime WhileOpen { get; } = new();

    protected virtual string? url => null;
    protected virtual ViewLayer layerType => ViewLayer.BaseLayer;
    protected virtual ViewType viewType => ViewType.NormalView;
    protected virtual bool isAssetbundle => true;
    protected virtual bool isAsyncLoad => true;

    /// <summary>Loads before what waits in the queue.</summary>
    protected virtual bool isFast => false;

    protected virtual void Init() { }

    /// <summary>Listen to modes here; also runs when the part is shown again.</summary>
    protected virtual void OnRegiest() { }
    protected virtual void OnRemove() { }

    /// <inheritdoc cref="Lifetime.AskServer"/>
    protected virtual void AskServer() { }

    /// <inheritdoc cref="Lifetime.Fill"/>
    protected virtual void Fill() { }

    /// <summary>Looks up the widgets declared with <c>[Child]</c>; written by the generator.</summary>
    protected virtual void BindWidgets() { }

    public void buildView(SceneObject view)
    {
        if (this.view != null || isBuild) return;
        isBuild = true;
        this.view = view;
        InitTempleate();
    }

    public void loadView(SceneObject? parent = null, Action<SceneObject>? completeFunc = null)
    {
        if (view != null || isBuild) return;
        isBuild = true;
        this.parent = parent;
        this.completeFunc = completeFunc;
        if (isAssetbundle) AssetManager.Instance.LoadAsset<SceneObject>(url, OnLoadComplete, null, true, isAsyncLoad, isFast);
        else OnLoadComplete(BuiltIn.Template(url));
    }

    public virtual void Show()
    {
        view?.SetActive(true);
        visible = true;
        Begin();
    }

    public void Hide()
    {
        view?.SetActive(false);
        visible = false;
        OnRemove();
        WhileOpen.End();
    }

    public virtual void Clear()
    {
        OnRemove();
        WhileOpen.End();
        isInit = false;
        if (url != null) AssetManager.Instance.realReaseUrl(url);
        var root = view;
        view = null; // cleared for good: an owner that needs the part again makes a new one
        root?.Destroy();
    }

    public SceneObject? FindChild(string path) => view?.Find(path);

    public C? FindInChild<C>(string? path = null) where C : class => view?.Get<C>(path);

    private void Begin()
    {
        WhileOpen.AskServer(AskServer);
        OnRegiest();
        if (view != null) WhileOpen.Fill(Fill);
    }

    private void OnLoadComplete(SceneObject? template)
    {
        if (template == null)
        {
            isBuild = false; // the owner may try again
            return;
        }
        view = SceneObject.Copy(template, parent ?? ViewTree.RootOf(viewType));
        InitTempleate();
        completeFunc?.Invoke(view!);
        view!.SetActive(visible);
        ViewManager.resetAllDepth();
    }

    private void InitTempleate()
    {
        if (!isInit)
        {
            BindWidgets();
            Init();
            isInit = true;
        }
        Begin();
        view!.SetActive(visible);
    }
}
