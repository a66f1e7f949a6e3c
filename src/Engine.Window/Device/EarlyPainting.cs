using System.Runtime.InteropServices;

namespace Lanternvale.Engine.Window;

/// <summary>
/// Without a graphics card the game's thread places the corners, and the other cores fill the pixels only once it is done.
/// Handing the frame over in portions lets both work at the same time.
/// </summary>
internal sealed partial class EarlyPainting
{
    private const int TrianglesAPortion = 16_000;

    private int _waiting;

    /// <summary>The first portion goes before the first body: it is the ground, with few corners and all the pixels.</summary>
    public void NextFrame() => _waiting = TrianglesAPortion;

    public void BeforeBody(int triangles)
    {
        if (_waiting >= TrianglesAPortion) HandOver();
        _waiting += triangles;
    }

    /// <summary>The world is filled in while the interface is laid out.</summary>
    public void AfterPass()
    {
        if (_waiting > 0) HandOver();
    }

    private void HandOver()
    {
        glFlush();
        _waiting = 0;
    }

    [LibraryImport("libGL.so.1")]
    private static partial void glFlush();
}
