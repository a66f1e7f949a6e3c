/*
 * Plays ten rounds of panels, trips and fights, and reports how managed memory has grown. Play
 * takes its base after round two and divides the final figure by it, so 1.0 means no growth over
 * the last eight rounds. Each round ends in town with its records emptied, so that they do not
 * count as growth.
 */
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Bench;

/// <summary>Ten rounds of opening every panel, changing maps and fighting: memory must not go on growing.</summary>
internal sealed class SoakBench : EveryPanel
{
    private const int Rounds = 10, Settled = 2, SecondsOfFighting = 20;
    private const uint Town = 10000;

    private static readonly uint[] Wilds = [10001, 10002];

    public static void Run() => Run<SoakBench>();

    public override void Play()
    {
        Begin(isVeteran: true);
        Trip.Frame = static () =>
        {
            App.Step();
            App.Draw();
        };
        var settled = 0L;
        for (var round = 1; round <= Rounds; round++)
        {
            PlayRound();
            if (round == Settled) settled = Managed();
            if (Environment.GetEnvironmentVariable("DETAILS") != null) Console.WriteLine($"  round {round}: {Managed() / 1e6:0.0} MB");
        }
        // The cast comes before the division; two longs would drop the fraction and print 1.4 as
        // 1.
        Figure.Print("soak.growth", (double)Managed() / settled);
        Figure.Print("soak.memory", Environment.WorkingSet / 1e6, "MB");
    }

    private void PlayRound()
    {
        foreach (var door in Doors)
        {
            TryOpen(door);
            Leave(door);
        }
        foreach (var map in Wilds)
        {
            Travel(map);
            Me.Controller!.AiController!.SetAi(true);
            Wait(SecondsOfFighting);
            Me.Controller!.AiController!.SetAi(false);
        }
        Travel(Town);
        Server.Requests.Clear(); // what only a road remembers
        Faults.Found.Clear();
        Trip.ForgetOutcome();
    }

    /// <summary>
    /// Collects garbage first, so that objects nobody holds any more do not count.
    /// </summary>
    private static long Managed() => GC.GetTotalMemory(forceFullCollection: true);
}
