namespace Lanternvale.Engine;

/// <summary>Work that is being done beside the game, to be waited for.</summary>
public sealed class Job<T> : IWaitable where T : class
{
    /// <summary>From 0 to 1; the work itself raises it.</summary>
    public volatile float Progress;

    public bool IsDone { get; private set; }
    public T? Result { get; private set; }

    /// <summary>What went wrong, or nothing.</summary>
    public string? Error { get; private set; }

    internal void Finish(Func<T?> last)
    {
        try { Result = last(); }
        catch (Exception error) { Error = error.Message; }
        Progress = 1;
        IsDone = true;
    }
}

/// <summary>The one place where work leaves the main thread. Tests have it done at once, so that every run is the same.</summary>
public static class Background
{
    /// <summary>Work is done within the call that starts it; what it ends with still comes with the next frame.</summary>
    public static bool Immediate { get; set; }

    /// <summary>Looks from outside, again and again, at something that could keep the main thread from ever looking itself.</summary>
    public static IDisposable Watch(Action look, int milliseconds) => new System.Threading.Timer(_ => look(), null, milliseconds, milliseconds);

    /// <summary>Runs the work on a worker; its result is there when the job is done, and then <paramref name="done"/> is called.</summary>
    public static Job<T> Run<T>(Func<T> work, Action<Job<T>>? done = null) where T : class
    {
        T? result = null;
        var job = Run<T>(_ => result = work(), () => result);
        if (done != null) Routines.Start(null, Wait.Then(job, () => done(job)));
        return job;
    }

    /// <summary>Runs the work on a worker and then, at the start of a frame, its last step on the main thread.</summary>
    public static Job<T> Run<T>(Action<Job<T>> work, Func<T?> last) where T : class
    {
        var job = new Job<T>();
        if (Immediate) Work();
        else ThreadPool.QueueUserWorkItem(_ => Work());
        return job;

        void Work()
        {
            try
            {
                work(job);
                MainThread.Post(() => job.Finish(last));
            }
            catch (Exception error)
            {
                MainThread.Post(() => job.Finish(() => throw error));
            }
        }
    }
}
