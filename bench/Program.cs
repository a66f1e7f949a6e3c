using System.Diagnostics;
using Lanternvale.Bench;

// Bench [names]: prints the figures of these benches, or of all. Each has a process of its own, as cold as at a player's start.
var benches = new Dictionary<string, Action>
{
    ["entry"] = EntryBench.Run,
    ["panels"] = OpeningBench.Run,
    ["frame"] = FrameBench.Run,
    ["data"] = DataBench.Run,
    ["protocol"] = ProtocolBench.Run,
    ["panel"] = PanelBench.Run,
    ["bag"] = BagBench.Run,
    ["chat"] = ChatBench.Run,
    ["start"] = StartBench.Run,
    ["path"] = PathBench.Run,
    ["scene"] = SceneBench.Run,
    ["map"] = MapBench.Run,
    ["fight"] = FightBench.Run,
    ["soak"] = SoakBench.Run,
};

if (args.FirstOrDefault(name => !benches.ContainsKey(name)) is { } unknown)
{
    Console.Error.WriteLine($"there is no bench '{unknown}'; there are {string.Join(", ", benches.Keys)}");
    return 1;
}

if (args is [var only])
{
    benches[only]();
    return 0;
}

var failed = 0;
foreach (var name in args.Length == 0 ? [.. benches.Keys] : args)
{
    using var bench = Process.Start(Environment.ProcessPath!, [typeof(Figure).Assembly.Location, name]);
    bench.WaitForExit();
    if (bench.ExitCode != 0) failed++;
}
return failed;
