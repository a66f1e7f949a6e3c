namespace Lanternvale.Roads;

/// <summary>
/// One round of the timed events among veterans, minute by minute: each button that comes to the feature bar is clicked once and leads
/// somewhere, and no event with a button of its own stays away.
/// </summary>
internal sealed class VeteransRound : Sweep
{
    private const uint Town = 10000;
    private const int Minutes = 12;

    /// <summary>A new day's offer, a wedding, and the finals for those who have fought their way there.</summary>
    private static readonly BarButton[] ForTheFew = [BarButton.btn_GoodsLimitsShop, BarButton.btn_wedding, BarButton.btn_jdFinals];

    private readonly HashSet<BarButton> _met = [.. ForTheFew];

    private static ReadOnlySpan<FeatureButton> Bar => MainTopRightView.Instance.Buttons.All;

    /// <summary>Some buttons only fold others out.</summary>
    private static int Widgets => Touchable.LiveIn(MainView.Instance.gameObject!).Count;

    public override void Play()
    {
        Begin(isVeteran: true);
        for (var minute = 0; minute < Minutes; minute++)
        {
            while (Next() is { } button) Try(button);
            Advance(TimeSpan.FromMinutes(1));
            AwaitRest();
            Tidy();
        }
        foreach (var button in Bar)
            if (button.Row is { Activity: not 0, Place: BarPlace.Rows } && !_met.Contains(button.Id)) Faults.Add($"{button.Id} has not come within {Minutes} minutes");
    }

    private FeatureButton? Next()
    {
        foreach (var button in Bar)
            if (button is { IsShown: true, Row.Place: BarPlace.Rows or BarPlace.FirstRow } && _met.Add(button.Id)) return button;
        return null;
    }

    private void Try(FeatureButton button)
    {
        Faults.During = $"{button.Id}";
        var widgets = Widgets;
        Click(button.Node!);
        if (!HasLedAway && Widgets == widgets) Faults.Add("leads nowhere", isOfDeed: true);
        AwaitRest();
        Tidy();
        if (Hero.Place!.Map == Town) return;
        Hero.SendTo(Server.World.Places[Town]);
        Arrive(Town);
        KeepWhatIsOpen();
    }
}
