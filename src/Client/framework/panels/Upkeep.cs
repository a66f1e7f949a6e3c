namespace com.game.Public.core;

/// <summary>Keeps what is open true: on a new day and on a link made again all is asked anew, and what is read from a mode follows that mode.</summary>
internal static class Upkeep
{
    private static readonly List<Action> Questions = [];
    private static readonly List<Filling> Fillings = [];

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

    public static bool IsFilling => current != null;

    /// <summary>Whatever is being filled depends on this mode.</summary>
    public static void Note(IMode mode) => current?.Note(mode);

    /// <summary>It shows a time: that moves on with every minute.</summary>
    public static void NoteTime() => current?.ShowsTime = true;

    /// <summary>What depends on the date alone is filled anew at once, the rest when the answers come. A panel may close another on the way.</summary>
    [At(Moment.NewDay, LoggedIn.Panels)]
    private static void AskAgain()
    {
        foreach (var ask in Questions.ToArray())
            if (Questions.Contains(ask)) Try(ask);
        foreach (var filling in Fillings.ToArray())
            if (Fillings.Contains(filling)) Try(filling.Run);
    }

    [At(EveryTick.Fillings)]
    private static void FillAgain()
    {
        for (var i = Fillings.Count - 1; i >= 0; i--)
            if (i < Fillings.Count && Fillings[i].IsOutdated) Try(Fillings[i].Run);
    }

    private static void Try(Action call)
    {
        try { call(); }
        catch (Exception error) { Log.Exception(error, $"{call.Target?.GetType().Name}.{call.Method.Name}"); }
    }

    /// <summary>Remembers which modes it has read, and how often they had spoken by then.</summary>
    private sealed class Filling(Action fill)
    {
        private readonly List<IMode> read = [];
        private int heard;

        public bool ShowsTime { get; set; }

        public bool IsOutdated => heard != Spoken();

        public void Note(IMode mode)
        {
            if (!read.Contains(mode)) read.Add(mode);
        }

        public void Run()
        {
            var outer = current;
            current = this;
            read.Clear();
            ShowsTime = false;
            try { fill(); }
            finally { (current, heard) = (outer, Spoken()); }
        }

        private int Spoken()
        {
            var times = ShowsTime ? ServerTime.Instance.Minute : 0;
            foreach (var mode in read) times += mode.TimesSpoken;
            return times;
        }
    }
}
