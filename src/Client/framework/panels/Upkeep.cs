namespace com.game.Public.core;

/// <summary>Keeps what is open true: on a new day, at a new level and on a link made again all is asked anew, and what is read from a mode follows that mode.</summary>
internal static class Upkeep
{
    private static readonly List<Action> Questions = [];
    private static readonly List<Filling> Fillings = [];
    private static readonly List<Action> Runs = [];

    public static void Ask(Lifetime open, Action ask)
    {
        open.AtEnd((nameof(Ask), ask), () => Questions.Remove(ask));
        Questions.Add(ask);
        ask();
    }

    public static void Fill(Lifetime open, Action fill)
    {
        var filling = new Filling(fill);
        open.AtEnd((nameof(Fill), fill), () => Fillings.Remove(filling));
        Fillings.Add(filling);
        filling.Run();
    }

    public static void StopWithLink(Lifetime open, Action stop)
    {
        open.AtEnd((nameof(StopWithLink), stop), () => Runs.Remove(stop));
        Runs.Add(stop);
    }

    /// <summary>What depends on the date alone is filled anew at once, the rest when the answers come. A panel may close another on the way.</summary>
    [At(Moment.NewDay, LoggedIn.Panels, LevelGained.Panels)]
    private static void AskAgain()
    {
        foreach (var ask in Questions.ToArray())
            if (Questions.Contains(ask)) Try(ask);
        foreach (var filling in Fillings.ToArray())
            if (Fillings.Contains(filling)) Try(filling.Run);
    }

    [At(LinkLost.Runs)]
    private static void StopRuns()
    {
        foreach (var stop in Runs.ToArray()) Try(stop);
    }

    [At(EveryTick.Fillings)]
    private static void FillAgain()
    {
        for (var i = Fillings.Count - 1; i >= 0; i--)
            if (i < Fillings.Count) Fillings[i].FollowUp();
    }

    private static void Try(Action call)
    {
        try { call(); }
        catch (Exception error) { Log.Exception(error, $"{call.Target?.GetType().Name}.{call.Method.Name}"); }
    }

    private sealed class Filling(Action fill)
    {
        /// <summary>Ticks, some seconds. What goes on for longer is no news: two fillings write what the other one reads, or one asks for it.</summary>
        private const int LongestStir = 100;

        private readonly Reading reading = new();
        private int stir;

        public void FollowUp()
        {
            if (!reading.IsOutdated)
            {
                stir = 0;
                return;
            }
            if (++stir == LongestStir) Log.Error($"{fill.Target?.GetType().Name}.{fill.Method.Name} runs at every tick; it has read {reading}");
            Try(Run);
        }

        public void Run() => reading.Run(fill);
    }
}
