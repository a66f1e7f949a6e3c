using System.Numerics;

namespace Lanternvale.Engine.UI;

public delegate void ClickDelegate();
public delegate void GuideDelegate();
public delegate void VoidDelegate(SceneObject go);
public delegate void BoolDelegate(SceneObject go, bool state);
public delegate void FloatDelegate(SceneObject go, float delta);
public delegate void VectorDelegate(SceneObject go, Vector2 delta);
public delegate void ObjectDelegate(SceneObject go, SceneObject dragged);
public delegate void StringDelegate(SceneObject go, string text);
public delegate void KeyCodeDelegate(SceneObject go, Key key);

/// <summary>
/// The base of whatever can be clicked, pressed or typed into: each input event goes to one slot that a view fills.
/// Handlers get the container's own object first.
/// </summary>
public class UIWidgetContainer : Component, IInputEvents
{
    /// <summary>For the caller's own use: handlers read it back.</summary>
    [NotStored] public object? parameter;

    public ClickDelegate? clickDelegate;

    /// <summary>Run once, around the next click.</summary>
    public GuideDelegate? guideBeforeClickDelegate, guideAfterClickDelegate;

    public VoidDelegate? onSubmit, onClick, onDoubleClick;
    public BoolDelegate? onHover, onPress, onSelect;
    public FloatDelegate? onScroll;
    public VectorDelegate? onDrag;
    public ObjectDelegate? onDrop;
    public StringDelegate? onInput;
    public KeyCodeDelegate? onKey;

    /// <summary>The container whose event is being delivered.</summary>
    public static UIWidgetContainer? current { get; private set; }

    /// <summary>Hears of the clicks of all containers, before their own handlers: the click sound.</summary>
    public static VoidDelegate? OnClickStatic { get; set; }

    /// <summary>Keeps this container's clicks from <see cref="OnClickStatic"/>.</summary>
    [Stored] public bool NotNotifyClickStatic { get; set; }

    public void SetActive(bool active) => Object.SetActive(active);

    public void SetActive(string path, bool active) => FindChild(path)?.SetActive(active);

    public SceneObject? FindChild(string name) => Object.Find(name);

    /// <summary>The component on the descendant at a path, or on this object for no path.</summary>
    public T? FindInChild<T>(string? path = null) where T : class => Object.Get<T>(path);

    public virtual void OnClick()
    {
        RunOnce(ref guideBeforeClickDelegate);
        if (!NotNotifyClickStatic) OnClickStatic?.Invoke(Object);
        current = this;
        onClick?.Invoke(Object);
        current = this; // a handler may have clicked something else
        clickDelegate?.Invoke();
        RunOnce(ref guideAfterClickDelegate);
        current = null;
    }

    public virtual void OnSubmit() => onSubmit?.Invoke(Object);

    public virtual void OnDoubleClick()
    {
        if (onDoubleClick == null) return;
        onDoubleClick(Object);
        current = this;
    }

    public virtual void OnHover(bool over) => onHover?.Invoke(Object, over);

    public virtual void OnPress(bool pressed)
    {
        if (onPress == null) return;
        current = this;
        onPress(Object, pressed);
    }

    public virtual void OnSelect(bool selected) => onSelect?.Invoke(Object, selected);

    public virtual bool TakesScroll => onScroll != null;

    public virtual void OnScroll(float delta)
    {
        if (onScroll == null) return;
        current = this;
        onScroll(Object, delta);
    }

    public virtual bool TakesDrag(Vector2 way) => onDrag != null;

    public virtual void OnDragStart() { }

    public virtual void OnDrag(Vector2 delta)
    {
        if (onDrag == null) return;
        current = this;
        onDrag(Object, delta);
    }

    public virtual void OnDragEnd() { }

    public virtual void OnDrop(SceneObject dragged)
    {
        if (onDrop == null) return;
        current = this;
        onDrop(Object, dragged);
    }

    public virtual void OnInput(string text)
    {
        if (onInput == null) return;
        current = this;
        onInput(Object, text);
    }

    public virtual void OnKey(Key key)
    {
        if (onKey == null) return;
        current = this;
        onKey(Object, key);
    }

    private static void RunOnce(ref GuideDelegate? hook)
    {
        var waiting = hook;
        waiting?.Invoke();
        if (hook == waiting) hook = null; // the hook may have set its successor
    }
}
