namespace Lanternvale.Engine;

/// <summary>Long work beside the game: it runs on another thread, its result comes back on the main one.</summary>
public static class Worker
{
    /// <summary>Without <paramref name="failed"/>, an error is logged.</summary>
    public static void Run<T>(Func<T> work, Action<T> done, Action<Exception>? failed = null) => Task.Run(() =>
    {
        try
        {
            var result = work();
            MainThread.Post(() => done(result));
        }
        catch (Exception error)
        {
            MainThread.Post(() =>
            {
                if (failed != null) failed(error);
                else Log.Exception(error, "work beside the game");
            });
        }
    });

    public static void Run(Action work, Action done, Action<Exception>? failed = null) =>
        Run(() => { work(); return true; }, _ => done(), failed);
}
