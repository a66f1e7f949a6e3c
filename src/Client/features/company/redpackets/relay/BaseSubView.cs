namespace com.game.Public.core;

/// <summary>A single part of a panel, shown and hidden by the panel that owns it.</summary>
public abstract class BaseSubView<T> : Singleton<T> where T : BaseSubView<T>, new()
{
    private SceneObject? go;
    private bool isInited;

    /// <summary>The part's root, a child of the owner's template; it starts hidden.</summary>
    public SceneObject? Go
    {
        get => go;
        set
        {
            if (go != value) isInited = false; // the owner has a new template
            go = value;
            if (go == null) return;
            WhileOpen.BindTo(go);
            go.SetActive(false);
        }
    }

    /// <summary>Listeners, timers, loads and countdowns that end when the part is hidden.</summary>
    public Lifetime WhileOpen { get; } = new();

    public void Open(bool isOpen)
    {
        if (!go.Exists || go.ActiveSelf == isOpen) return;
        if (isOpen) show(); else hide();
    }

    public void show()
    {
        go!.SetActive(true);
        if (!isInited)
        {
            BindWidgets();
            init();
            isInited = true;
        }
        WhileOpen.AskServer(AskServer);
        handleAfterShow();
        WhileOpen.Fill(Fill);
    }

    public void hide()
    {
        handleBeforeHide();
        WhileOpen.End();
        go!.SetActive(false);
    }

    public override void Clear()
    {
        WhileOpen.End();
        base.Clear();
    }

    public SceneObject? FindChild(string path) => go?.Find(path);

    public C? FindInChild<C>(string? path = null) where C : class => go?.Get<C>(path);

    /// <summary>Looks up the widgets declared with <c>[Child]</c>; written by the generator.</summary>
    protected virtual void BindWidgets() { }

    protected virtual void init() { }
    protected virtual void handleAfterShow() { }

    /// <inheritdoc cref="Lifetime.AskServer"/>
    protected virtual void AskServer() { }

    /// <inheritdoc cref="Lifetime.Fill"/>
    protected virtual void Fill() { }
    protected virtual void handleBeforeHide() { }
}
