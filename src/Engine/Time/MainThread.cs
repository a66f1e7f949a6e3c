using System.Collections.Concurrent;

namespace Lanternvale.Engine;

/// <summary>How workers hand results to the game: posted calls run at the start of the next frame, in order.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Posted = new();

    private static int _id = Environment.CurrentManagedThreadId;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _id;

    public static void Post(Action call) => Posted.Enqueue(call);

    internal static void RunPosted()
    {
        for (var waiting = Posted.Count; waiting > 0 && Posted.TryDequeue(out var call); waiting--)
        {
            try { call(); }
            catch (Exception error) { Log.Exception(error, "a call posted to the main thread"); }
        }
    }

    internal static void Reset()
    {
        Posted.Clear();
        _id = Environment.CurrentManagedThreadId;
    }
}
