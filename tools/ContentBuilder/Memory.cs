namespace Lanternvale.ContentBuilder;

/// <summary>How much the builder does at once: never more than a small machine has room for beside its other programs.</summary>
internal static class Memory
{
    private const long Most = 1L << 30;
    private static readonly long Room = Math.Min(Most, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 2);

    public static Problem Problem { get; } = new("", 0,
        "the memory ran out while the content was packed; close other programs and build again: what is packed already stays");

    /// <summary>How many jobs that take so much each can run side by side, if there are cores for them.</summary>
    public static int Fits(int megabytes) => (int)Math.Clamp(Room / ((long)megabytes << 20), 1, Environment.ProcessorCount);

    public static bool RanOut(Exception error) => error is OutOfMemoryException || error.InnerException is { } inner && RanOut(inner);
}
