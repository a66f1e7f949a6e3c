namespace Lanternvale.Engine;

/// <summary>
/// Callbacks in the order of their adding. One that is already there (same object, same method) is not added again;
/// a one-shot one leaves as it runs. The list may be changed while it runs: what was removed meanwhile is skipped.
/// </summary>
public sealed class CallbackList
{
    private readonly List<Entry> _entries = [];

    public int Count => _entries.Count;

    public void Add(Action callback, bool once = false)
    {
        if (!Contains(callback)) _entries.Add(new(callback, once));
    }

    public void Remove(Action callback) => _entries.RemoveAll(entry => entry.Callback == callback);

    /// <summary>Makes this the only callback.</summary>
    public void Set(Action callback)
    {
        Clear();
        Add(callback);
    }

    public void Clear() => _entries.Clear();

    public bool Contains(Action callback) => _entries.Exists(entry => entry.Callback == callback);

    public void Run()
    {
        if (_entries.Count == 0) return;
        foreach (var entry in _entries.ToArray())
        {
            var stillThere = entry.Once ? _entries.Remove(entry) : _entries.Contains(entry);
            if (!stillThere) continue;
            try { entry.Callback(); }
            catch (Exception error) { Log.Exception(error, $"callback {entry.Callback.Method.DeclaringType?.Name}.{entry.Callback.Method.Name}"); }
        }
    }

    private sealed record Entry(Action Callback, bool Once);
}

/// <summary>Anything that can be started and reports its end: tweens, tasks, and sequences made of them.</summary>
public interface IPlay
{
    void Begin();

    /// <summary>Run when the play ends.</summary>
    CallbackList OnEnd { get; }
}
