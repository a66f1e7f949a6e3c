using System.Text.RegularExpressions;

namespace Lanternvale.Roads;

/// <summary>Opens one panel, presses every live widget on every page and says yes to every question, closes it and opens it again.</summary>
internal sealed partial class PressEverything(Door door, bool isVeteran) : Sweep
{
    /// <summary>Of widgets that differ only by their numbers, so many are pressed: all tabs, but not all cells of a bag.</summary>
    private const int MostAlike = 8;
    private const int MostPresses = 200, MostRepeats = 30;
    private const float LongestShow = 15, Motion = 0.5f;

    private readonly Dictionary<string, Seen> _seen = [];
    private Seen? _page;
    private bool _hasLetOut;

    /// <param name="Page">The tab that was pressed last when it came into sight.</param>
    private sealed record Seen(string Place, string Path, Seen? Page)
    {
        public bool IsDone, IsSought;
        public int Repeats;
        public string? Obstacle;
    }

    private string Hint => $"if it needs arguments or a stage, its feature's roads give them in a method Opens({door.Name} view)";

    public override void Play()
    {
        Begin(isVeteran, door.IsBeforeTheWorld);
        Faults.During = "opening";
        var known = Faults.Found.Count;
        door.Open(Trip);
        if (!door.IsDeclared && Faults.Found[known..].Exists(Faults.IsException)) Fail($"{door.Name} throws as it opens; {Hint}");
        AwaitRest();
        if (door.Root == null)
        {
            if (isVeteran) Fail($"{door.Name} does not open for a veteran; {Hint}");
            return;
        }
        Station("opened");
        var wasCovering = IsScreenCovered;

        PressAll();
        Faults.During = "";
        foreach (var seen in _seen.Values.Where(static seen => seen is { IsDone: false, Obstacle: not null })) Faults.Add($"{seen.Path} {seen.Obstacle}");
        if (door.IsBeforeTheWorld) return;
        if (wasCovering && !_hasLetOut) ExpectItToLeave();

        foreach (var deed in (string[])["closing", "opening again"])
        {
            Faults.During = deed;
            if (deed != "closing") ComeBack();
            door.Close(Trip);
            Tidy();
            ExpectFreedom();
        }
    }

    /// <summary>What a busy player does in the course of a day.</summary>
    public void PressAll()
    {
        KeepWhatIsOpen();
        for (var presses = 0; presses < MostPresses && ComeBack() && (PressNext() || PressAfterErrand()); presses++) { }
    }

    /// <summary>False when the panel has served its purpose and opens no more.</summary>
    private bool ComeBack()
    {
        if (door.Root == null) door.Open(Trip);
        if (door.Root is not { } root) return false;
        if (Legibility.FlawsIn(root).Any()) Trip.Wait(Motion); // what is only on its way is no flaw
        foreach (var flaw in Legibility.FlawsIn(root)) Faults.Add(flaw);
        return true;
    }

    private bool PressNext()
    {
        var live = Look(door.Root!);
        foreach (var (widget, seen) in live.Where(static one => !one.Seen.IsDone).OrderBy(static one => Turn(one.Widget)))
            if (TryPress(widget, seen)) return true;

        // What is left lies on pages that have been turned since.
        foreach (var seen in _seen.Values.Where(seen => seen is { IsDone: false, IsSought: false } && !live.Exists(one => one.Seen == seen)))
        {
            seen.IsSought = true;
            for (var page = seen.Page; page != null; page = page.Page)
                if (live.Find(one => one.Seen == page) is ({ } tab, _) && TryPress(tab, page)) return true;
        }

        // A page that lies over the others has come up again, and its way out has been pressed before.
        return live.Exists(static one => one.Seen is { IsDone: false, Obstacle: not null })
            && live.Exists(one => one.Seen.IsDone && WayOut().IsMatch(one.Widget.Name) && one.Seen.Repeats++ < MostRepeats && TryPress(one.Widget, one.Seen));
    }

    /// <summary>
    /// An earlier press may have sent the hero off, to a loading screen, a talk, an offer or a new stage that is in the way only now; or it has
    /// begun a run that ends now, with its prizes or for want of something.
    /// </summary>
    private bool PressAfterErrand()
    {
        if (!MapMode.IsChangingScene && StartLoadingView.Existing is not { IsOpened: true } && NpcDialogView.Existing is not { IsOpened: true }
            && RechangeAddView.Existing is not { IsOpened: true } && AdvancetipsView.Existing is not { IsOpened: true }
            && CommonNewItemsAlertView.Existing is not { IsOpened: true } && GoodsGuideToGetView.Existing is not { IsOpened: true }) return false;
        AwaitRest();
        Tidy(but: door.Root == null ? null : door.Panel);
        foreach (var seen in _seen.Values) seen.Obstacle = null;
        return ComeBack() && PressNext();
    }

    private List<(SceneObject Widget, Seen Seen)> Look(SceneObject root)
    {
        foreach (var button in root.GetAllBelow<Button>())
            if (button.Name.StartsWith("btn", StringComparison.OrdinalIgnoreCase) && button.isEnabled
                && !Touchable.Listens(button.Object) && Screen.IsShown(button.Object) && !door.IsSpared(button.Object))
                Faults.Add($"{Screen.PathOf(button.Object)} is dead: nobody listens to it");

        return [.. Touchable.LiveIn(root).Where(widget => !door.IsSpared(widget)).GroupBy(static widget => Digits().Replace(Screen.PathOf(widget), ""))
            .SelectMany(static alike => alike.Take(MostAlike)).Select(widget => (widget, Note(widget, root)))];
    }

    private Seen Note(SceneObject widget, SceneObject root)
    {
        var place = "";
        for (var at = widget; at != root; at = at.Parent!)
            place += $"/{at.Name}#{at.Parent!.Children.TakeWhile(other => other != at).Count(other => other.Name == at.Name)}";
        return _seen.GetValueOrDefault(place) ?? (_seen[place] = new(place, Screen.PathOf(widget), _page));
    }

    private bool TryPress(SceneObject widget, Seen seen)
    {
        Trip.Hand.ScrollTo(widget);
        if (!widget.Exists || !Screen.IsShown(widget)) return false;
        if (Hand.Aim(widget, forDragging: false, out var spot) is { } obstacle)
        {
            var isButton = widget.Get<Button>() != null || widget.Get<Toggle>() != null;
            if (isButton && (obstacle.StartsWith("is covered", StringComparison.Ordinal) || obstacle == "has no size")) seen.Obstacle = obstacle;
            return false;
        }
        seen.IsDone = true;
        if (widget.Get<Toggle>() is { Group: not 0 }) _page = seen;

        Faults.During = "pressing " + seen.Path;
        Trip.ForgetOutcome();
        Trip.Hand.Click(spot);
        Trip.Settle();
        if (Question is { btnOk: var yes } && Hand.Aim(yes.Object, forDragging: false, out spot) == null)
        {
            foreach (var flaw in Legibility.FlawsIn(Question.view!)) Faults.Add(flaw);
            Trip.Hand.Click(spot);
            Trip.Settle();
        }
        AwaitRest();
        _hasLetOut |= door.Root == null;
        Tidy(but: door.Root == null ? null : door.Panel);
        return true;
    }

    private void ExpectItToLeave()
    {
        for (var end = Clock.RealTime + LongestShow; door.Root != null && Clock.RealTime < end;) Trip.Step();
        if (door.Root != null) Faults.Add($"the player is left behind {door.Name}: it covers the screen, and neither a press nor the time closes it");
    }

    /// <summary>A page's own widgets come before the tabs that lead away from it, and the way out comes last.</summary>
    private static int Turn(SceneObject widget) => WayOut().IsMatch(widget.Name) ? 2 : widget.Get<Toggle>() is { Group: not 0 } ? 1 : 0;

    [GeneratedRegex(@"\d+")]
    internal static partial Regex Digits();

    [GeneratedRegex("close|mask|guanbi|exit|leave|quit", RegexOptions.IgnoreCase)]
    internal static partial Regex WayOut();
}
