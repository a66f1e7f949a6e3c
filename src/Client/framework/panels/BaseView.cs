namespace com.game.Public.core;

/// <summary>
/// A panel. It names the bundle of its template, its band and its root; the template is loaded on the first open.
/// Its buttons btn_close and rule, under any of their usual names, close it and show its rules, unless it gives them something else to do.
/// Override <see cref="Init"/> to bind the widgets once, <see cref="AskServer"/> to ask the server for what it shows, and <see cref="Fill"/> to
/// fill the widgets from the modes.
/// </summary>
public abstract partial class BaseView<T> : Singleton<T>, IPanel where T : BaseView<T>, new()
{
    protected SceneObject? mParentObject;
    protected bool isInited;
    protected bool isOnLoad;
    private bool openState, isHosted;

    /// <summary>Called once, when the next open or close is complete.</summary>
    public Action? AfterOpenGuideDelegate, AfterCloseGuideDelegate;

    /// <summary>Called once after the panel's next refresh.</summary>
    public Action? updateCallback;

    /// <summary>The widget that the panel offers to the tutorial.</summary>
    public Button? guideButton;

    /// <summary>Told by panels whose request closes a step of the tutorial.</summary>
    public bool IsGuideClose;

    public Action? LoadedCallBackFunc;

    /// <summary>A destroyed panel's bundle is released at the next change of scene.</summary>
    public bool isClearCached = true;

    /// <summary>Listeners, timers, loads and countdowns that end when the panel closes. Start them at each opening, not in <see cref="Init"/>.</summary>
    public Lifetime WhileOpen { get; } = new();

    public bool IsOpened { get; set; }
    public Transform? transform { get; private set; }

    public SceneObject? gameObject
    {
        get => field.Exists ? field : null;
        set
        {
            if (field.Exists || value == null) return;
            field = value;
            transform = value.Transform;
            WhileOpen.BindTo(value);
            CoverScreenWithMask(value);
            ViewTree.PutOnLayer(value, layerType);
            if (FirstOpen) InitOnce();
        }
    }

    // ---- what a panel chooses -----------------------------------------------------------------------------------

    public virtual string? url => null;

    /// <summary>The asset to take out of the bundle; none means its main one.</summary>
    public virtual string? viewName => null;
    public virtual ViewLayer layerType => string.IsNullOrEmpty(url) ? ViewLayer.NoneLayer : ViewLayer.BaseLayer;
    public virtual ViewType viewType => ViewType.NormalView;
    public virtual ShowTweenType isShowTween => ShowTweenType.NONE;
    public virtual ViewTraits traits => ViewTraits.None;
    public virtual bool IsCloseCantrol => true;
    public virtual bool IsFullUI => false;

    /// <summary>Throws the instance away on close instead of keeping it for the next open.</summary>
    public virtual bool isDestroy => false;
    public virtual bool isAsyncLoad => true;
    public virtual bool isFastestAssetBundleLoad => true;

    /// <summary>Shown and set up as soon as it is loaded; otherwise it stays hidden until it is opened again.</summary>
    public virtual bool FirstOpen => true;

    /// <summary>False takes the template from the built-in ones.</summary>
    public virtual bool isAssetbundle => true;

    /// <summary>Shows the waiting view while the template loads.</summary>
    public virtual bool waiting { get => true; set { } }
    public virtual bool IsShowMoney { get; set; }
    public virtual bool MoneyViewChangePosition => true;

    /// <summary>The id under which the level gate knows the feature; 0 for no gate.</summary>
    public virtual int panelID => 0;

    // ---- what a panel does --------------------------------------------------------------------------------------

    protected virtual void Init() { }

    /// <summary>Runs at every opening: the place for choosing the first tab.</summary>
    protected virtual void HandleAfterOpenView() { }

    /// <inheritdoc cref="Lifetime.AskServer"/>
    protected virtual void AskServer() { }

    /// <inheritdoc cref="Lifetime.Fill"/>
    protected virtual void Fill() { }
    protected virtual void HandleBeforeCloseView() { }

    /// <summary>
    /// At each opening, before the server is asked: the place for <c>WhileOpen.Listen</c> where <see cref="Fill"/> is not enough, as for the
    /// result of a draw.
    /// </summary>
    public virtual void RegisterUpdateHandler() { }
    public virtual void CancelUpdateHandler() { }

    /// <summary>Brings an open panel up to date. One that listens to codes says what it does at each.</summary>
    public virtual void DataUpdated(object sender, int code)
    {
        if (openState) Fill();
    }

    /// <summary>Every second frame while the panel is open.</summary>
    public virtual void Update() { }

    /// <inheritdoc cref="IView.OnReConnect"/>
    public virtual void OnReConnect() { }

    /// <summary>The instance is being thrown away.</summary>
    public virtual void Destroy() { }
    public virtual void DestroyTest() { }

    // ---- for its widgets ----------------------------------------------------------------------------------------

    public SceneObject? FindChild(string path) => gameObject?.Find(path);

    public C? FindInChild<C>(string? path = null) where C : class => gameObject?.Get<C>(path);

    private void InitOnce()
    {
        BindWidgets();
        Init();
        WireUsualButtons();
        isInited = true;
    }

    private void WireUsualButtons()
    {
        foreach (var name in (ReadOnlySpan<string>)["btn_close", "btnClose", "close"])
            if (FindInChild<Button>(name) is { } cross) cross.onClick ??= _ => CloseView();
        foreach (var name in (ReadOnlySpan<string>)["rule", "rules", "btn_rule", "btn_rules"])
            if (FindInChild<Button>(name) is { } help) help.onClick ??= _ => RulesView.instance.ShowWindow(panelID);
    }

    /// <summary>Looks up the widgets that the panel declares with <c>[Child]</c>; written by the generator.</summary>
    protected virtual void BindWidgets() { }

    /// <summary>The click-blocker behind a modal panel reaches beyond the edges of any window.</summary>
    private static void CoverScreenWithMask(SceneObject root)
    {
        const int side = 1200;
        if (root.Find("mask") is not { } mask || mask.Get<Sprite>() is not { } sprite || mask.Get<BoxCollider>() is not { } collider) return;
        sprite.Width = Math.Max(sprite.Width, side);
        sprite.Height = Math.Max(sprite.Height, side);
        collider.Size = new(sprite.Width, sprite.Height, collider.Size.Z);
        mask.Transform.LocalPosition = default;
    }
}
