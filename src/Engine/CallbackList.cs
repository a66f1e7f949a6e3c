using System.Buffers;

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

    public void Remove(Action callback)
    {
        if (IndexOf(callback) is >= 0 and var at) _entries.RemoveAt(at);
    }

    /// <summary>Makes this the only callback.</summary>
    public void Set(Action callback)
    {
        Clear();
        Add(callback);
    }

    public void Clear() => _entries.Clear();

    public bool Contains(Action callback) => IndexOf(callback) >= 0;

    public void Run()
    {
        var count = _entries.Count;
        if (count == 0) return;
        var due = ArrayPool<Entry>.Shared.Rent(count);
        _entries.CopyTo(due);
        foreach (var entry in due.AsSpan(0, count))
        {
            var stillThere = entry.Once ? _entries.Remove(entry) : _entries.Contains(entry);
            if (!stillThere) continue;
            try { entry.Callback(); }
            catch (Exception error) { Log.Exception(error, $"callback {entry.Callback.Method.DeclaringType?.Name}.{entry.Callback.Method.Name}"); }
        }
        ArrayPool<Entry>.Shared.Return(due, clearArray: true);
    }

    private int IndexOf(Action callback)
    {
        for (var i = 0; i < _entries.Count; i++)
            if (_entries[i].Callback == callback) return i;
        return -1;
    }

    private readonly record struct Entry(Action Callback, bool Once);
}

/// <summary>Anything that can be started and reports its end: tweens, tasks, and sequences made of them.</summary>
public interface IPlay
{
    void Begin();

    /// <summary>Run when the play ends.</summary>
    CallbackList OnEnd { get; }
}
