/*
 * Plays the chosen roads in this process, or starts several copies of the program and adds up what
 * they print. Play picks the scripts, settles the number of processes and hands over to PlayHere
 * or PlayElsewhere. A child gets the same arguments plus its share and prints a line for each
 * road. The parent counts those lines by how they begin, so their wording ties the two together.
 */
using System.Diagnostics;
using Lanternvale.Engine;
using Lanternvale.Engine.Window;
using Lanternvale.Roads;

namespace Lanternvale.Desktop;

/// <summary>Plays the roads that the command line names, and tells of each. Many of them are shared out among several processes.</summary>
internal sealed class Tour(Options options)
{
    /// <summary>The exit codes for a road that failed, and for a name that none has.</summary>
    public const int Failed = 3, NoRoad = 8;

    /// <summary>Starting a process costs as much as so many roads.</summary>
    private const int RoadsPerProcess = 20;

    /// <summary>So many steps of the game for each picture that a watcher gets.</summary>
    private const int Hurry = 4;

    private static readonly TimeSpan LongestRoad = TimeSpan.FromMinutes(4);

    private int _passed, _failed;

    public bool Play()
    {
        var scripts = Chosen();
        if (options.Tour is ["list", ..])
        {
            foreach (var script in scripts) Console.WriteLine(script.Name);
            return true;
        }
        // Without a window or --jobs there is one process for every 20 roads, up to the number of
        // processors: 90 roads on 8 processors make 4. Fewer than 40 roads give 0 or 1 and are
        // played here.
        var processes = options.Jobs ?? (options.HasWindow ? 1 : Math.Min(Environment.ProcessorCount, scripts.Count / RoadsPerProcess));
        // Shares count from 1 and indexes from 0: share 2/3 plays indexes 1, 4, 7 and so on. The
        // full count goes along so that a share with a single road still gives it a picture path
        // of its own.
        if (options.Share is var (part, parts)) PlayHere([.. scripts.Where((_, i) => i % parts == part - 1)], scripts.Count);
        else if (processes > 1) Task.WaitAll(Enumerable.Range(1, processes).Select(share => PlayElsewhere($"{share}/{processes}")));
        else PlayHere(scripts, scripts.Count);

        // A share leaves the sum to its parent, which prints it once for all.
        if (options.Share == null) Console.WriteLine($"{_passed} passed, {_failed} failed");
        return _failed == 0;
    }

    private List<Script> Chosen()
    {
        // '--tour' alone plays Script.First, '--tour list' names all, and '--tour list x' only
        // what x matches.
        var words = options.Tour switch { ["list"] => [Script.All], ["list", .. var rest] => rest, [_, ..] named => named, _ => [Script.First] };
        // The sweeps are for a machine: who watches gets them only by name.
        List<Script> known = [.. Script.Roads, .. options.HasWindow && options.Tour is [Script.All] ? [] : Sweeps.All()];
        List<Script> onDemand = [.. words.Any(Sweeps.IsOnDemand) ? Sweeps.OnDemand() : []];
        return [.. words.SelectMany(Named).Distinct()];

        List<Script> Named(string word) =>
            Script.Named(word, Sweeps.IsOnDemand(word) ? onDemand : known) is { Count: > 0 } found ? found : throw new NoRoadException(word);
    }

    private void PlayHere(List<Script> scripts, int ofAll)
    {
        using var window = options.HasWindow ? new GameWindow(options.Size.Width, options.Size.Height, forPictures: options.Shot != null) : null;
        using var theatre = new Theatre(ContentFolder.Find(),
            window == null ? null : new(window.Graphics, window.SaveShot, options.Shot == null ? () => Show(window) : null));
        foreach (var script in scripts)
        {
            // The timer fires on another thread, so it works even when the road never returns.
            // Leaving the round disposes it, which gives each road a fresh four minutes.
            using var watch = options.HasWindow ? null : new System.Threading.Timer(_ => GiveUp(script), null, LongestRoad, Timeout.InfiniteTimeSpan);
            var outcome = theatre.Play(script, options.Shot == null || ofAll == 1 ? options.Shot : Path.Combine(options.Shot, script.Name.Replace('/', '.')));
            Console.WriteLine(outcome);
            if (outcome.Passed) _passed++; else _failed++;
        }
    }

    /// <summary>An endless loop within one frame is beyond the road's own patience.</summary>
    private static void GiveUp(Script script)
    {
        Console.WriteLine($"FAILED {script.Name}: it hangs, and the roads after it are not played");
        Environment.Exit(Failed);
    }

    private static void Show(GameWindow window)
    {
        if (Clock.Frame % Hurry == 0) window.ShowFrame();
    }

    private async Task PlayElsewhere(string share)
    {
        var line = Environment.GetCommandLineArgs();
        // The first word names the program. The dotnet host needs it to know what to run; the
        // program's own executable would read it as an option.
        var start = new ProcessStartInfo(Environment.ProcessPath!, [.. line[(IsHosted ? 0 : 1)..], "--share", share]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        var told = await process.StandardOutput.ReadToEndAsync();
        await process.WaitForExitAsync();
        var lines = told.Split('\n');
        // Children end in any order; the lock keeps each report in one piece and the sums right.
        lock (this)
        {
            Console.Write(told);
            _passed += lines.Count(static one => one.StartsWith("ok ", StringComparison.Ordinal));
            _failed += lines.Count(static one => one.StartsWith("FAILED ", StringComparison.Ordinal));
            // With these codes the printed lines have told everything. Any other code means that
            // the share broke off, which counts as one more failure.
            if (process.ExitCode is 0 or Failed) return;
            Console.WriteLine($"FAILED share {share}: its process died with code {process.ExitCode}");
            _failed++;
        }
    }

    private static bool IsHosted => Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
}

internal sealed class NoRoadException(string word) : Exception($"no road is named like '{word}'; --tour list names them");
