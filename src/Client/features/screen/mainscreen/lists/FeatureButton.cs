namespace com.game.module.main;

public enum BarPlace { Rows, FirstRow, Welfare, Fixed, Retired, Nowhere }

/// <summary>A row of <see cref="BarButton"/>.</summary>
public sealed class BarAttribute(BarPlace place = BarPlace.Rows) : DoorAttribute
{
    public BarPlace Place => place;

    /// <summary>A candidate is not admitted below this level, nor below that at which the feature <see cref="LevelOf"/> opens.</summary>
    public int Level { get; init; }
    public int LevelOf { get; init; }

    /// <summary>The activity window lists this id as running while the button is a candidate.</summary>
    public int OpenId { get; init; }

    /// <summary>The daily activity with which the button comes and goes, and to which it leads unless it has a guide id.</summary>
    public int Activity { get; init; }

    /// <summary>Admitted in a store's review, whatever its rule says.</summary>
    public bool ShownToStore { get; init; }
}

/// <summary>A button of the feature bar. A feature derives from it in its own folder, and overrides what is special about it.</summary>
public class FeatureButton(BarButton id) : Door<BarButton, BarAttribute>(id)
{
    private const int LongestCount = 99 * 3600;

    private double pressedAt;

    internal FeatureButtons Bar { get; set; } = null!;

    /// <summary>For how long the button was held before this click.</summary>
    protected double SecondsHeld => Clock.Time - pressedAt;

    /// <summary>At each opening of the bar.</summary>
    protected internal virtual void Opened(Lifetime whileOpen) { }

    /// <summary>Once a second, shown or not, after the rules and the dots: countdowns, captions, the glow.</summary>
    protected internal virtual void Tick() { }

    /// <summary>Every second frame.</summary>
    protected internal virtual void Step() { }

    /// <summary>Its rule has made it a candidate, and it shows.</summary>
    protected internal virtual void Appeared() { }

    protected override void Open()
    {
        if (Row.Guide != 0) base.Open();
        else if (Row.Activity != 0) ExperienceMode.Instance.OpenExperieItem(Row.Activity);
    }

    public override void Click()
    {
        Glow(false);
        base.Click();
        pressedAt = Clock.Time;
    }

    /// <summary>Asks the rule, and comes or goes. The bar does it once a second.</summary>
    public void Refresh() => Offer(IsRuleMet);

    /// <summary>Comes or goes without asking the rule.</summary>
    public void Offer(bool isWanted) => Bar.Offer(this, isWanted);

    public void Glow(bool isOn) => Node?.GetOrAdd<ButtonEffect>().Set(isOn, ButtonEffect.Glow);

    /// <summary>Draws the eye until it is clicked, and not again while its activity lasts.</summary>
    public void GlowOnce()
    {
        if (!HasGlowed) Glow(HasGlowed = true);
    }

    /// <param name="label">"label" is the caption; "value", "time" or "ok" the line for a countdown.</param>
    protected void Write(string label, string text) => Node?.Get<Label>(label)?.Text = text;

    /// <summary>How much of the content that is fetched in the background has come.</summary>
    protected static string DownloadShare() => GameDownLoadingManager.Instance is var download && download.GetDownloadFinish()
        ? Word("MainTopRightView_600")
        : FormattableString.Invariant($"{(download.totalCount == 0 ? 0 : 100f * download.DownCount() / download.totalCount):f2}%");

    /// <summary>The time left, down to zero; or a blank once it is over.</summary>
    protected void CountDown(Deadline end, Func<int, string> format, bool blankAfter = false, string label = "value") =>
        Write(label, blankAfter && end.IsOver ? "" : format(end.SecondsLeft));

    /// <summary>For events of days: counts only the last 99 hours.</summary>
    protected void LongCountDown(long timestamp) =>
        CountDown(Deadline.At(timestamp), static left => left > LongestCount ? "" : TimeUtil.GetTimeHhmmss(left));

    internal bool HasGlowed { get; set; }

    internal bool IsRuleMet => IsGateOpen && IsWanted;

    internal bool IsAdmissible =>
        IsBuilt && Row.Place != BarPlace.Retired && !IsRefused
        && MeVo.instance.Level >= Math.Max(Row.Level, Row.LevelOf == 0 ? 0 : OpenLevelLimitManager.GetOpenLevel(Row.LevelOf));

    internal void WatchPresses()
    {
        if (Row.OnPress || Node?.Get<Button>() is not { } button) return;
        button.onPress = (_, isDown) =>
        {
            if (isDown) pressedAt = Clock.Time;
        };
    }
}
