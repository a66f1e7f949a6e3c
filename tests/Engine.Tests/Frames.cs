using Lanternvale.Engine;

namespace Lanternvale.Tests;

/// <summary>Lets game time pass.</summary>
internal static class Frames
{
    public static void Pass(int count = 1)
    {
        for (var i = 0; i < count; i++) App.Step();
    }

    public static void PassSeconds(double seconds) => Pass((int)Math.Ceiling(seconds * Clock.FramesPerSecond));

    /// <summary>Steps on while something beside the game, such as a server, takes its time.</summary>
    public static void Until(Func<bool> condition)
    {
        for (var tries = 0; !condition(); tries++)
        {
            if (tries > 25_000) throw new TimeoutException("waited 50 s in vain");
            Thread.Sleep(2);
            App.Step();
        }
    }
}
