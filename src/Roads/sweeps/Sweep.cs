namespace Lanternvale.Roads;

/// <summary>What both sweeps do after each of their deeds: clear away what it has opened, and see that the player can go on.</summary>
internal abstract class Sweep : Road
{
    private const float LongestWait = 4, LongestJourney = 40;

    private HashSet<IView> _usual = [];
    private uint _map;

    protected Faults Faults => Trip.Faults;

    /// <summary>Every press on the screen meets the interface.</summary>
    protected static bool IsScreenCovered => Screen.Spots(Screen.Whole).All(static spot => UIEvents.At(spot) != null);

    protected static ConfirmView? Question => ConfirmMgr.Instance.CurrentConfirmView is { visible: true } question ? question : null;

    public abstract void Play();

    protected void Begin(bool isVeteran, bool isBeforeTheWorld = false)
    {
        foreach (var excuse in Sweeps.Excuses) Allow(excuse);
        if (isBeforeTheWorld) AtSignIn(); else Trip.Enter(new(isVeteran));
        KeepWhatIsOpen();
    }

    /// <summary>The last deed has opened something, asked a question or begun a journey.</summary>
    protected bool HasLedAway => MapMode.IsChangingScene || MapParser.Instance.MapId != _map
        || Question != null || ViewManager.openViewList.Exists(view => !_usual.Contains(view));

    protected void KeepWhatIsOpen()
    {
        _usual = [.. ViewManager.openViewList];
        _map = MapParser.Instance.MapId;
    }

    /// <summary>Sits out a change of scene and the wait for an answer.</summary>
    protected void AwaitRest()
    {
        Trip.Await(LongestJourney,
            () => MapMode.IsChangingScene || StartLoadingView.Existing is { IsOpened: true } ? $"{Faults.During}: the player is left in a change of scene" : null);
        if (MapParser.Instance.MapId != _map)
        {
            Arrive(0);
            NpcDialogView.Existing?.CloseView(); // a flight may end in a talk, or with a prize
            CommonNewItemsAlertView.Existing?.CloseView();
            var windows = ViewManager.openViewList
                .Where(view => (view.layerType == ViewLayer.MiddleLayer || view is MatchingView) && !_usual.Contains(view)).ToList();
            KeepWhatIsOpen();
            _usual.ExceptWith(windows); // the deed has opened them while he was on the way
        }
        for (var end = Clock.RealTime + LongestWait; Barrier != null && Clock.RealTime < end;) Trip.Step();
        if (Barrier is not { } barrier) return;
        var unanswered = Trip.Requests.Intersect(Server.Unanswered).ToList();
        Faults.Add($"the player is left behind {barrier.GetType().Name}{(unanswered.Count > 0 ? $"; no rule answers {string.Join(' ', unanswered)}" : "")}",
            isOfDeed: true);
        barrier.CloseView();
    }

    /// <summary>Closes questions, and the panels that have opened since the beginning.</summary>
    protected void Tidy(IView? but = null)
    {
        for (var i = 0; i < 9 && Questions.Current is { } question; i++) question.Refuse();
        RulesView.instance.CloseView();
        if (CloseStrangers(but) && but == null) CloseStrangers(but); // some give way to another panel
    }

    private bool CloseStrangers(IView? but)
    {
        var strangers = ViewManager.openViewList.Where(view => view != but && !_usual.Contains(view) && !IsInside(view, but)).Reverse().ToList();
        foreach (var view in strangers) view.CloseView();
        if (strangers.Count > 0) Trip.Settle();
        return strangers.Count > 0;
    }

    /// <summary>With all panels closed, the game takes input and its time goes on.</summary>
    protected void ExpectFreedom()
    {
        static string? Lock() => !UIEvents.Enabled ? "the interface takes no input" : Clock.IsStopped ? "the game's time stands still"
            : IsScreenCovered ? $"the player is left behind {Screen.PathOf(UIEvents.At(Screen.Spots(Screen.Whole).First())!)}" : null;
        Trip.Await(Soon, () => Lock() is { } reason ? $"{Faults.During}: {reason}" : null);
    }

    protected static IView? Barrier => WaitingView.Existing is { IsOpened: true } waiting ? waiting : TopMaskView.Existing is { IsOpened: true } mask ? mask : null;

    /// <summary>A page that its host has loaded is part of the host, and stands and falls with it.</summary>
    private static bool IsInside(IView view, IView? host) =>
        host?.gameObject is { } root && view.gameObject is { } other && (other.IsUnder(root) || root.IsUnder(other));
}
