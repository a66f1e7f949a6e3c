using System.Collections.Concurrent;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>Something in the device's memory. It is given back when disposed of, and also when nobody refers to it any more.</summary>
internal abstract class DeviceObject : IDisposable
{
    private static readonly ConcurrentQueue<DeviceObject> Forgotten = new();

    /// <summary>Only the thread that draws may talk to the device: it gives back what the garbage collector has found.</summary>
    public static void ReleaseForgotten()
    {
        while (Forgotten.TryDequeue(out var found)) found.Release();
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        if (Raylib.IsWindowReady()) Release(); // a closed window has taken everything with it
    }

    protected abstract void Release();

    ~DeviceObject() => Forgotten.Enqueue(this);
}
