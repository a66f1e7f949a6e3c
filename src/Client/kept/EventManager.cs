/*
 * Routes numbered events to registered processors through one static table and one queue.
 * SendEvent calls the listeners before it returns, while PostEvent and PostCombineEvent only add
 * to the queue that Update empties. Listener arrays are replaced and never changed in place, so a
 * delivery under way keeps the array it began with.
 */
using System.Text;

namespace com.game.Public.core;

/// <summary>Events by number: sent to the listeners at once, or posted and delivered by the next <see cref="Update"/>.</summary>
public static class EventManager
{
    public interface EventProcessInterface
    {
        void ProcessEvent(int evt, object? param);
    }

    public interface IEventUnregisterable : EventProcessInterface
    {
        bool HasRegisterEvent { get; set; }
    }

    private static readonly OrderedDictionary<int, EventProcessInterface[]> _eventList = [];
    private static List<(int Event, object? Param)> _queue = [];

    /// <summary>
    /// Drops listeners and undelivered events alike, so processors have to register again
    /// afterwards.
    /// </summary>
    public static void Init()
    {
        _eventList.Clear();
        _queue = [];
    }

    public static void RegisterEvent(int evt, EventProcessInterface processor)
    {
        var listeners = _eventList.GetValueOrDefault(evt, []);
        if (listeners.Contains(processor))
        {
            Log.Error("事件重复添加!");
            return;
        }
        // Builds a new array with the processor last; listeners are called in the order in which
        // they registered.
        _eventList[evt] = [.. listeners, processor];
        if (processor is IEventUnregisterable unregisterable) unregisterable.HasRegisterEvent = true;
    }

    public static void UnRegisterEvent(int evt, EventProcessInterface processor)
    {
        // The key stays even when its array becomes empty, so PostEvent goes on queueing that
        // event.
        if (_eventList.TryGetValue(evt, out var listeners)) _eventList[evt] = Without(listeners, processor);
    }

    public static void UnRegisterAll(IEventUnregisterable processor)
    {
        // The flag is set on registration and spares a processor that never registered the pass
        // over all events.
        if (!processor.HasRegisterEvent) return;
        // The keys are copied first because the loop assigns to the dictionary.
        foreach (var evt in _eventList.Keys.ToArray()) _eventList[evt] = Without(_eventList[evt], processor);
    }

    public static void SendEvent(int evt, object? param = null)
    {
        // An exception from a listener reaches the sender, and the listeners after it are not
        // called.
        foreach (var listener in _eventList.GetValueOrDefault(evt, [])) listener.ProcessEvent(evt, param);
    }

    /// <summary>Queues the event, unless nobody ever registered for it.</summary>
    public static void PostEvent(int evt, object? param = null)
    {
        if (_eventList.ContainsKey(evt)) _queue.Add((evt, param));
    }

    /// <summary>Queues the event unless its first queued occurrence carries the same parameter.</summary>
    public static void PostCombineEvent(int evt, object? param)
    {
        var first = _queue.FindIndex(posted => posted.Event == evt);
        // Parameters are compared by reference, so a number boxed anew for each call counts as
        // different. With (5, A) and (5, B) queued, posting (5, B) is compared with A and queued
        // again.
        if (first < 0 || !ReferenceEquals(_queue[first].Param, param)) PostEvent(evt, param);
    }

    /// <summary>Delivers what was posted so far. A listener that fails is logged and holds up nobody else.</summary>
    public static void Update()
    {
        if (_queue.Count == 0) return;
        var posted = _queue;
        // Swapped before delivery, so events posted by a listener land in the new list and wait
        // for the next Update, and the loop below runs over a list that no longer grows.
        _queue = [];
        foreach (var (evt, param) in posted)
        foreach (var listener in _eventList.GetValueOrDefault(evt, []))
        {
            try { listener.ProcessEvent(evt, param); }
            catch (Exception error) { Log.Exception(error, $"event {evt} at {listener}"); }
        }
    }

    public static int GetListenersCount() => _eventList.Values.Sum(listeners => listeners.Length);

    public static string DumpListeners()
    {
        var text = new StringBuilder("EventManager.DumpListeners\n");
        foreach (var (evt, listeners) in _eventList)
        {
            text.Append($"  event: {evt}, count: {listeners.Length}\n");
            foreach (var listener in listeners) text.Append($"    {listener}\n");
        }
        return text.ToString();
    }

    private static EventProcessInterface[] Without(EventProcessInterface[] listeners, EventProcessInterface one) =>
        [.. listeners.Where(listener => listener != one)];
}
