namespace com.game.Public.core;

// Opening and closing.
public abstract partial class BaseView<T>
{
    /// <summary>Plays when the panel opens; made on demand.</summary>
    protected TweenPlay? showTween;

    /// <summary>Plays before the panel disappears, if the panel sets one.</summary>
    protected IPlay? closeTween;

    /// <summary>The player has not asked for it just now: it has had its turn.</summary>
    protected bool ComesByItself { get; set; }

    /// <summary>It can be seen: until then nobody could mean to press it.</summary>
    private bool hasCome;

    public virtual void OpenView()
    {
        if (ViewManager.RefusesOpening(this) || this is ICard && !IsOpened && Turns.Holds(OpenView)) return;
        ViewManager.KeepBundle(url);
        var allowed = CheckOpen();
        if (allowed)
        {
            ComesByItself = !IsOpened && Turns.Brings(this);
            IsOpened = true;
            if (mParentObject != null || gameObject == null) LoadView(); else OpenViewHelp();
        }
        PanelCompanions.TellRequested(this, allowed);
    }

    /// <summary>The player's level is high enough; a toast tells when it is not.</summary>
    public virtual bool CheckOpen() => panelID == 0 || OpenLevelLimitManager.CheckOpenState(panelID, isShowTips: true);

    /// <summary>Opens the panel inside another object; its instance is loaded for that place.</summary>
    public void LoadToParent(SceneObject parent, Action? callback)
    {
        LoadedCallBackFunc = callback;
        mParentObject = parent;
        OpenView();
    }

    /// <summary>
    /// Makes a part of another panel's template this panel's root, hidden until it is opened. Closing only hides it; when the host's
    /// template is destroyed this object is dropped, so that the next template gets a fresh one.
    /// </summary>
    public void HostIn(SceneObject root)
    {
        if (gameObject != null) return;
        isHosted = true;
        root.SetActive(true); // its widgets wake before Init, as in a template of its own
        gameObject = root;
        root.Get<LifetimeRoot>()!.Lost = LeaveHost;
        root.SetActive(false);
    }

    private void LeaveHost()
    {
        if (IsOpened) CloseView();
        if (Existing == this) Clear();
        Destroy();
    }

    public override void Clear()
    {
        WhileOpen.End();
        base.Clear();
    }

    public virtual void CloseView()
    {
        WaitingView.Existing?.Release(this);
        if (gameObject != null && isInited)
        {
            openState = false;
            HandleBeforeCloseView();
            CancelUpdateHandler();
            WhileOpen.End();
            ViewManager.UnRegister(this);
            if (ComesByItself && hasCome) Turns.LetGo(gameObject);
            hasCome = false;
            if (closeTween == null) CloseViewHelp();
            else
            {
                closeTween.OnEnd.Add(CloseViewHelp, once: true);
                closeTween.Begin();
            }
        }
        else
        {
            WhileOpen.End();
            if (isOnLoad) base.Clear(); // the template that still comes belongs to nobody; the next open starts afresh
            isOnLoad = false;
        }
        guideButton = null;
        if (!IsOpened) return;
        IsOpened = false;
        PanelCompanions.TellClosed(this);
    }

    public void DestoryHelp()
    {
        if (gameObject is { } instance)
        {
            instance.Destroy();
            isInited = false;
            if (isClearCached) ViewManager.ReleaseBundleLater(url);
        }
        mParentObject = null;
        LoadedCallBackFunc = null;
    }

    private void LoadView()
    {
        if (gameObject is { } loaded) // earlier, perhaps for another place
        {
            loaded.SetParent(mParentObject);
            OpenViewHelp();
            LoadedCallBackFunc?.Invoke();
            return;
        }
        if (waiting && this is not WaitingView) WaitingView.Instance.Hold(this);
        if (!isAssetbundle)
        {
            LoadViewCallBack(BuiltIn.Template(url));
            return;
        }
        if (!ViewManager.doLoadingView(this, true)) return;
        isOnLoad = true;
        WaitingView.Instance.loadProcess =
            AssetManager.Instance.LoadAsset<SceneObject>(url, LoadViewCallBack, viewName, true, isAsyncLoad, isFastestAssetBundleLoad);
    }

    protected virtual void LoadViewCallBack(SceneObject? template)
    {
        isOnLoad = false;
        ViewManager.doLoadingView(this, false);
        WaitingView.Existing?.Release(this);
        if (template == null) IsOpened = false;
        if (!IsOpened || template == null) return;

        var instance = SceneObject.Copy(template, mParentObject ?? ViewTree.RootOf(viewType));
        instance.SetActive(FirstOpen);
        gameObject = instance;
        if (!FirstOpen) return;
        OpenViewHelp();
        LoadedCallBackFunc?.Invoke();
    }

    private void OpenViewHelp()
    {
        var root = gameObject!;
        if (!root.ActiveInWorld) root.SetActive(true);
        if (!isInited)
        {
            InitOnce();
            IphoneXAnchor();
        }
        ViewManager.Register(this);
        openState = true;
        RegisterUpdateHandler();
        WhileOpen.AskServer(AskServer);
        HandleAfterOpenView();
        if (openState) WhileOpen.Fill(Fill);
        if (!openState) return; // it had nothing to show, and has closed
        if (IsAdaptive) SelfAdaptive();
        PanelCompanions.TellShown(this);
        if (isShowTween == ShowTweenType.NONE) OpenTweenFinished(); else PlayOpenTween(root);
    }

    private void PlayOpenTween(SceneObject root)
    {
        AddOpenTween();
        TopMaskView.Instance.OpenView(root);
        showTween!.onFinished.Add(OpenTweenEnded, once: true);
        showTween.PlayForward();
    }

    private void OpenTweenEnded()
    {
        OpenTweenFinished();
        TopMaskView.Instance.CloseView(gameObject);
    }

    protected virtual void AddOpenTween()
    {
        TweenOpenView.AddTween(gameObject!, isShowTween);
        showTween = gameObject!.GetOrAdd<TweenPlay>();
    }

    private void OpenTweenFinished()
    {
        hasCome = true;
        if (ComesByItself) Turns.LetCome(gameObject!);
        RunOnce(ref AfterOpenGuideDelegate);
        if (!IsOpened) CloseView();
    }

    private void CloseViewHelp()
    {
        if (openState) return; // opened again before the close was complete
        if (showTween != null)
        {
            showTween.onFinished.Remove(OpenTweenEnded);
            TopMaskView.Instance.CloseView(gameObject);
        }
        if (isDestroy && !isHosted)
        {
            Clear();
            Destroy();
            DestoryHelp();
        }
        else gameObject?.SetActive(false);
        RunOnce(ref AfterCloseGuideDelegate);
    }

    private static void RunOnce(ref Action? hook)
    {
        var call = hook;
        hook = null;
        call?.Invoke();
    }
}
