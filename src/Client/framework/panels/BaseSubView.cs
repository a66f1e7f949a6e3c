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
            go = value;
            go?.SetActive(false);
        }
    }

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
            init();
            isInited = true;
        }
        handleAfterShow();
    }

    public void hide()
    {
        handleBeforeHide();
        go!.SetActive(false);
    }

    protected virtual void init() { }
    protected virtual void handleAfterShow() { }
    protected virtual void handleBeforeHide() { }
}
