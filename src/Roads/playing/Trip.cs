namespace Lanternvale.Roads;

/// <summary>One playing of one road: a fresh game and its server, stepped together as fast as the machine can.</summary>
internal sealed partial class Trip : IPlatform, IDisposable
{
    private const int QuietFrames = 4;
    private const float LongestSettling = 2;

    private readonly Theatre _theatre;
    private readonly HeadlessInput _input = new();
    private IInputSource? _person;
    private int _requestsBefore;

    public Trip(Theatre theatre, string folder, string? pictures)
    {
        _theatre = theatre;
        PersistentFolder = folder;
        Graphics = theatre.Window?.Graphics ?? new HeadlessGraphics { Width = 1280, Height = 720 };
        Hand = new(this, _input);
        Album = new(this, theatre.Window, pictures);
        Practice = new(theatre.Web);
        App.Start(this);
        Clock.Device = () => DateTime.UnixEpoch.AddSeconds(Practice.Server.World.Clock.Seconds); // the same day on every machine
        SharedAssets.Forget();
        Background.Immediate = true;
        Randomizer.Seed(1);
        MessageManager.Said += Toasts.Add;
    }

    /// <summary>The game's own share of a step. Whoever measures it puts a clock around it.</summary>
    public Action Frame { get; set; } = App.Step;

    public Hand Hand { get; }
    public Album Album { get; }
    public Practice Practice { get; }
    public Faults Faults { get; } = new();
    public HeadlessDevice Device { get; } = new();

    /// <summary>What was said and sent since the player last did something.</summary>
    public List<string> Toasts { get; } = [];
    public IEnumerable<string> Requests => Practice.Server.Requests.Skip(_requestsBefore);

    public IGraphics Graphics { get; }
    public ISoundDevice Sound { get; } = new Silence();
    public string PersistentFolder { get; }
    public PracticeServer.Http.WebServer Web => _theatre.Web;
    public string PackagedFolder => _theatre.Content;
    IInputSource IPlatform.Input => _person ?? _input;
    IDevice IPlatform.Device => Device;

    public void ForgetOutcome()
    {
        Toasts.Clear();
        _requestsBefore = Practice.Server.Requests.Count;
    }

    /// <summary>Somebody else plays and steps the game from here on.</summary>
    public void HandOver(IInputSource person)
    {
        _person = person;
        Practice.Server.World.FollowFrames();
    }

    public void Step()
    {
        Frame();
        if (!HasStories) StoryMode.Existing?.ScriptEntryList.Clear(); // the table comes anew at each sign-in
        if (!HasGuides) GuideScriptManager.IsReadyRunScript = false; // or tasks would wait for a guide that has no script
        if (!HasAdvice) WaveAdviceAway();
        if (!HasOffers) PassOverOffers();
        Practice.Step(Faults);
        Faults.LookForRows();
        _theatre.Window?.Show?.Invoke();
    }

    private static void WaveAdviceAway()
    {
        EquipPutOnMode.Existing?.DropOffers();
        if (EquipPutOnView.Existing is { IsOpened: true } better) better.CloseView();
        if (EquipIdentifyView.Existing is { IsOpened: true } unknown) unknown.CloseView();
        if (RoleUpgradeTip.Existing is { IsOpened: true } news) news.CloseView();
        if (ActivityOpenHintView.Existing is { IsOpened: true } hint) hint.CloseView();
    }

    public void Wait(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * Clock.FramesPerSecond); frames > 0; frames--) Step();
    }

    /// <summary>Steps until nothing is lacking; what still lacks when the time is over ends the road.</summary>
    public void Await(float seconds, Func<string?> lacking)
    {
        for (var end = Clock.RealTime + seconds; ; Step())
        {
            var isLate = Clock.RealTime >= end;
            try
            {
                if (lacking() is not { } reason) return;
                if (isLate) throw new RoadFailure(reason);
            }
            catch (NullReferenceException) when (!isLate) { } // what is asked about may still be on its way
        }
    }

    public SceneObject Find(Wanted wanted, float seconds)
    {
        Await(seconds, () => wanted.Find() == null ? wanted.WhyNotFound() : null);
        return wanted.Find()!;
    }

    /// <summary>Lets answers come, and panels load and come in.</summary>
    public void Settle()
    {
        var end = Clock.RealTime + LongestSettling;
        for (var quiet = 0; quiet < QuietFrames && Clock.RealTime < end; quiet = IsBusy ? 0 : quiet + 1) Step();
        Faults.LookForSprites();
    }

    /// <summary>The road ends here. The report tells where, and what the player had before the eyes.</summary>
    public void Break(Exception error)
    {
        var places = Faults.Places(error.StackTrace ?? "").ToList();
        var where = error is RoadFailure ? places.Where(static place => place.Contains("Roads.", StringComparison.Ordinal)) : places.Take(5);
        Faults.Found.Insert(0, $"{string.Join(" < ", where)}: {(error is RoadFailure ? "" : error.GetType().Name + ": ")}{error.Message}".TrimStart(':', ' '));
        Faults.Found.Insert(1,
            $"  on the screen: {string.Join(", ", Screen.OpenPanels)}{string.Concat(Toasts.Distinct().Select(static toast => $"; toast \"{Words.Plain(toast)}\""))}");
        Album.Save("failed");
    }

    public void Dispose()
    {
        MessageManager.Said -= Toasts.Add;
        Faults.Dispose();
        App.End();
        Practice.Dispose();
        Web.Recover();
    }

    private static bool IsBusy => WaitingView.Existing is { IsOpened: true } || TopMaskView.Existing is { IsOpened: true }
        || AppNet.main != null && (AppNet.main.HasMessages || AssetManager.Instance.IsLoading);
}
