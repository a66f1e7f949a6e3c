using Lanternvale.Engine;

namespace Lanternvale.Tests;

/// <summary>Lets game time pass.</summary>
static class Frames
{
    public static void Pass(int count = 1)
    {
        for (var i = 0; i < count; i++) App.Step();
    }

    public static void PassSeconds(double seconds) => Pass((int)Math.Ceiling(seconds * Clock.FramesPerSecond));
}
