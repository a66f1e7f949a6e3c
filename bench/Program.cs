using Lanternvale.Bench;

// Bench [name]: prints the figures of one bench, or of all.
var benches = new Dictionary<string, Action>
{
    ["entry"] = EntryBench.Run, // these two first, while the code is as cold as at a player's start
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

foreach (var (name, run) in benches)
{
    if (args.Length == 0 || args.Contains(name))
        run();
}

return 0;
