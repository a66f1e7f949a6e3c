/*
 * Tries the widgets of one panel while the server's answers are held back. Play goes through the
 * pages and tries each widget with the panel closed and, where there is another tab, with that one
 * turned to. Try presses, lets goOn change the panel, notes what is open and has Deliver release
 * the answers, so that what differs afterwards came with them. Widgets and tabs are kept as paths,
 * because the panel may be opened anew between two tries.
 */
using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

/// <summary>
/// The answer to each press comes late: the player has closed the panel meanwhile, or turned to another of its tabs. Then it opens no window and
/// turns nothing back. What has been won is still shown, and who has set out for somewhere goes there.
/// </summary>
internal sealed class LateAnswers(Door door) : Sweep
{
    public const string Folder = "late";

    private const int MostAlike = 2, Reaction = 4;

    private static readonly string[] Gains = [nameof(CommonNewItemsAlertView), nameof(AttributeTipsView)];

    public override void Play()
    {
        Begin(isVeteran: true);
        Faults.During = "looking round";
        foreach (var page in Tabs.Prepend(null).ToList())
            foreach (var widget in WidgetsOn(page))
            {
                Try(page, widget, "closed", () => door.Close(Trip));
                if (Tabs.Find(tab => tab != page && tab != widget) is { } other) Try(page, widget, $"turned to {other}", () => Press(other));
            }
    }

    private List<string> Tabs => [.. door.Tabs.Select(Screen.PathOf)];
    private List<string> ChosenTabs => [.. door.Tabs.Where(static tab => tab.Get<Toggle>()!.Value).Select(Screen.PathOf)];

    private void Try(string? page, string widget, string deed, Action goOn)
    {
        if (!IsOpenOn(page)) return;
        Faults.During = $"{deed} before the answer to {widget}";
        KeepWhatIsOpen();
        Trip.ForgetOutcome();
        // From here on the answers gather until Deliver sets this back to 0, which is why both
        // branches below call it.
        Server.Faults.Together = int.MaxValue;
        Press(widget);
        if (Question is { btnOk: var yes } && Hand.Aim(yes.Object, forDragging: false, out var spot) == null) Trip.Hand.Click(spot);
        React();
        // A press that asked the server nothing, or has already led away or closed the panel,
        // leaves no late answer to judge.
        if (Trip.Requests.Any() && Barrier == null && !HasLedAway && door.Root != null)
        {
            goOn();
            React();
            // Noted after goOn, so that what the deed itself opened is not blamed on the answer.
            // It must be a copy, or the list would be compared with itself.
            var open = ViewManager.openViewList.ToArray();
            var tabs = ChosenTabs;
            // If the map differs after the delivery, the hero has set out for somewhere, and new
            // windows are not counted as late.
            var map = MapParser.Instance.MapId;
            Deliver();
            List<string> late = MapParser.Instance.MapId != map
                ? []
                : [.. ViewManager.openViewList.Except(open).Select(static view => view.GetType().Name).Except(Gains)];
            if (late.Count > 0) Faults.Add($"{string.Join(", ", late)} opens late ({string.Join(' ', Trip.Requests.Distinct())})", isOfDeed: true);
            if (door.Root != null && !tabs.SequenceEqual(ChosenTabs))
                Faults.Add($"{string.Join(", ", tabs)} gives way to {string.Join(", ", ChosenTabs)}", isOfDeed: true);
        }
        else Deliver();
        Tidy(but: door.Root == null ? null : door.Panel);
    }

    private void Deliver()
    {
        Server.Faults.Together = 0;
        Hero.Session!.Send(new ChatCustomErrorMsg_10_40 { text = "" }); // takes the others along
        Trip.Settle();
        AwaitRest();
    }

    /// <summary>
    /// Prepares each try, since the one before may have closed the panel or turned the page. A page
    /// that is already chosen is not pressed again. False means that the panel is not open, and
    /// then nothing can be tried.
    /// </summary>
    private bool IsOpenOn(string? page)
    {
        if (door.Root == null) door.Open(Trip);
        AwaitRest();
        if (page != null && !ChosenTabs.Contains(page)) Press(page);
        Trip.Settle();
        AwaitRest();
        Tidy(but: door.Root == null ? null : door.Panel);
        return door.Root != null;
    }

    private void React()
    {
        for (var frames = Reaction; frames > 0; frames--) Trip.Step();
    }

    /// <summary>
    /// Does nothing if the widget is gone or Aim names an obstacle, so Try looks at Trip.Requests
    /// to learn whether anything came of it.
    /// </summary>
    private void Press(string path)
    {
        var widget = door.Root is { } root ? Touchable.LiveIn(root).Find(one => Screen.PathOf(one) == path) : null;
        if (widget != null && Hand.Aim(widget, forDragging: false, out var spot) == null) Trip.Hand.Click(spot);
    }

    /// <summary>Of widgets that differ only by their numbers, the first two.</summary>
    private List<string> WidgetsOn(string? page) => !IsOpenOn(page) ? [] :
        [.. Touchable.LiveIn(door.Root!).Where(widget => !Sweeps.IsSpared($"{door.Name}/{widget.Name}")).Select(Screen.PathOf)
            .GroupBy(static path => string.Concat(path.Where(static letter => !char.IsDigit(letter)))).SelectMany(static alike => alike.Take(MostAlike))];
}
