namespace com.game.module.Advance;

/// <summary>The panel of a track, on the piece "advance-track": the look and its outfit on the left, the way to the next stage on the right.</summary>
public abstract partial class AdvancePanel<T> : BaseView<T> where T : AdvancePanel<T>, new()
{
    [Child] private SceneObject desc;
    [Child("advanced/new/advance")] private SceneObject advance;
    [Child("advanced/new/advance/stars")] private Grid starGrid;
    [Child("advanced/new/advancejiangli")] private SceneObject rewardArea;
    [Child("advanced/new/advancejiangli/slots")] private RewardStrip rewards;
    [Child("advanced/new/none")] private SceneObject none;
    [Child("bg/fengexian")] private SceneObject separator;

    private Sprite[] stars = [];

    /// <summary>The star when the panel was filled, and then that of the last attempt.</summary>
    private int? oldStar;

    protected abstract IAdvanceTrack Track { get; }
    protected AdvanceBox Box { get; private set; } = null!;

    /// <summary>The stage reached, or the first while the track has not begun. None until the panel has been filled.</summary>
    protected TrackStage? Present { get; private set; }

    protected bool HasBegun => Track.Now.Stage != 0;
    protected TrackState Shown => HasBegun ? Track.Now : TrackState.First;

    protected abstract AdvanceBox NewBox(SceneObject root);

    protected override void Init()
    {
        Box = NewBox(advance);
        attributes = new(attributeGrid);
        stars = [.. starGrid.Object.Children.Select(static star => star.Get<Sprite>()!)];
        WireBrowsing();
        WireOutfit();
    }

    public override void RegisterUpdateHandler()
    {
        var codes = Track.Codes;
        WhileOpen.Listen(Track, GoOn, codes.Advanced);
        WhileOpen.Listen(Track, Box.Stop, codes.Stop);
        WhileOpen.StopWithLink(Box.Stop);
        WhileOpen.Listen(Track, Track.Requests.Ask, codes.Talent, codes.Growth);
        WhileOpen.Listen(Track, static () => ChoiceequipView.Existing?.Update(), codes.Equipped);
    }

    protected override void AskServer() => Track.Requests.Ask();

    protected override void HandleAfterOpenView()
    {
        Present = null;
        oldStar = null;
        WhileOpen.Every(1, Box.ShowExpiry);
    }

    protected override void HandleBeforeCloseView() => Box.Stop();

    /// <summary>The player goes on looking at the same stage, until a new one is reached.</summary>
    protected override void Fill()
    {
        desc.SetActive(Track.Traits.Feast != 0 && StormDayMode.Instance.IsOpenById(Track.Traits.Feast));
        if (Track.StageAt(Shown.Stage) is not { } stage) return;
        var isNew = stage.Level != Present?.Level;
        if (isNew) Box.Stop();
        Present = stage;
        oldStar ??= Shown.Star;
        power.Text = $"{Track.Power}";
        var isLast = stage.Level == Track.LastStage;
        none.SetActive(isLast);
        foreach (var part in (ReadOnlySpan<SceneObject>)[advance, rewardArea, separator]) part.SetActive(!isLast);
        if (!isLast)
        {
            rewards.Show(stage.Rewards);
            Box.Show(stage);
            ShowStars(stage);
        }
        Browse(isNew ? stage.Level : Viewed);
        ShowOutfit();
    }

    /// <summary>For a panel that is going away: the player hears of a wish value that would be lost.</summary>
    protected void WarnOfLapse()
    {
        if (Present is { Expires: true } stage && Track.Now is { Wish: > 0 } now)
            AdvancewishvaluetipsView.Instance.OpenView((int)now.Wish, stage.WishCap(now.Star), now.WishEnds, Track.Traits.Kind);
    }

    private void GoOn()
    {
        if (Shown.Star != oldStar && stars.ElementAtOrDefault(Shown.Star - 2) is { } lit) TrackEffects.Light(lit);
        oldStar = Shown.Star;
        Box.GoOn();
    }

    /// <summary>The star that is being worked on is not lit yet.</summary>
    private void ShowStars(TrackStage stage)
    {
        foreach (var (i, star) in stars.Index()) star.Object.SetActive(i < stage.StarIcons);
        stars.Light(Shown.Star - 1);
        starGrid.Reposition();
    }
}

/// <summary>A track's panel that is a window of its own.</summary>
public abstract class AdvanceWindow<T> : AdvancePanel<T> where T : AdvanceWindow<T>, new()
{
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override ViewType viewType => ViewType.CityView;
    public override bool IsShowMoney => true;
    public override bool isDestroy => true;

    protected override void HandleBeforeCloseView()
    {
        base.HandleBeforeCloseView();
        WarnOfLapse();
    }
}
