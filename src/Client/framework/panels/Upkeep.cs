namespace com.game.Public.core;

/// <summary>Keeps what is open true: on a new day, at a new level and on a link made again all is asked anew, and what is read from a mode follows that mode.</summary>
internal static class Upkeep
{
    private static readonly List<Action> Questions = [];
    private static readonly List<Filling> Fillings = [];
    private static readonly List<Action> Runs = [];

    /// <summary>What is being filled just now.</summary>
    private static Filling? current;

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

    /// <summary>Whatever is being filled depends on this mode or record.</summary>
    public static void Note(ISpeaker speaker) => current?.Note(speaker);

    /// <summary>It shows a time: that moves on with every minute.</summary>
    public static void NoteTime() => current?.ShowsTime = true;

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

    /// <summary>Remembers whom it has read, and how often they had spoken by then.</summary>
    private sealed class Filling(Action fill)
    {
        /// <summary>Ticks, some seconds. What goes on for longer is no news: two fillings write what the other one reads, or one asks for it.</summary>
        private const int LongestStir = 100;

        private readonly List<ISpeaker> read = [];
        private int heard, stir;

        public bool ShowsTime { get; set; }

        public void Note(ISpeaker speaker)
        {
            if (!read.Contains(speaker)) read.Add(speaker);
        }

        public void FollowUp()
        {
            if (heard == Spoken())
            {
                stir = 0;
                return;
            }
            if (++stir == LongestStir)
                Log.Error($"{fill.Target?.GetType().Name}.{fill.Method.Name} runs at every tick; it has read "
                    + string.Join(", ", read.Select(static speaker => speaker.GetType().Name)));
            Try(Run);
        }

        public void Run()
        {
            var outer = current;
            current = this;
            read.Clear();
            ShowsTime = false;
            try { fill(); }
            finally
            {
                heard = Spoken();
                current = outer;
            }
        }

        private int Spoken()
        {
            var times = ShowsTime ? ServerTime.Instance.Minute : 0;
            foreach (var speaker in read) times += speaker.TimesSpoken;
            return times;
        }
    }
}
