using System.Diagnostics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Framework;

/// <summary>Steps frames until something is so. Servers and disks need real time: each frame gives them a moment, and on a busy machine there are more frames.</summary>
internal static class Patience
{
    private static readonly TimeSpan Least = TimeSpan.FromSeconds(45);

    public static bool Lasts(Func<bool> met, int frames)
    {
        var begin = Stopwatch.GetTimestamp();
        while (!met())
        {
            if (frames-- <= 0 && Stopwatch.GetElapsedTime(begin) > Least) return false;
            App.Step();
            Thread.Sleep(1);
        }
        return true;
    }
}
