namespace Lanternvale.Engine.UI;

/// <summary>
/// Handlers that hear of something wherever it happens on the interface, with the object that it happened to, before that
/// object's own handlers. Whoever gets pushed out is told so by a last call with no object.
/// </summary>
public sealed class GlobalHook
{
    private readonly List<Action<SceneObject?>> _handlers = [];

    /// <summary>Called at the next time only. One can wait at a time.</summary>
    public Action<SceneObject?>? Next
    {
        get;
        set
        {
            var pushedOut = field;
            field = value;
            if (value != null && pushedOut != null && pushedOut != value) pushedOut(null);
        }
    }

    /// <summary>Adding a handler again changes nothing.</summary>
    public void Add(Action<SceneObject?> handler)
    {
        if (!_handlers.Contains(handler)) _handlers.Add(handler);
    }

    public void Remove(Action<SceneObject?> handler) => _handlers.Remove(handler);

    internal void Raise(SceneObject? target)
    {
        var next = Next;
        Next = null;
        next?.Invoke(target);
        if (_handlers.Count == 0) return;
        foreach (var handler in _handlers.ToArray()) handler(target);
    }

    internal void Clear()
    {
        Next = null;
        _handlers.Clear();
    }
}
