/*
 * Looks up widgets among the panels of the interface and, when that fails, says why. Find takes
 * one match from All, which asks In about each panel, the topmost first, and stops at the first
 * that has a match. In tries the path of names before the texts of labels, and Nearest then keeps
 * those closest to the widget given as beside. No match is remembered, so each call sees the
 * screen as it stands.
 */
namespace Lanternvale.Roads;

/// <summary>A widget as a road names it: by its path, else by its text. Of the panels that have it, the topmost counts.</summary>
internal sealed class Wanted(string what, string? beside = null, int nth = 0)
{
    private readonly string[] _path = what.Split('/');
    private readonly SceneObject? _known;

    public Wanted(SceneObject known) : this(Screen.PathOf(known)) => _known = known;

    public override string ToString() => Words.Quote(what) + (beside == null ? "" : $" beside {Words.Quote(beside)}") + (nth == 0 ? "" : $" number {nth}");

    /// <summary>
    /// Counts from zero; past the last match it is null.
    /// </summary>
    public SceneObject? Find() => All().ElementAtOrDefault(nth);

    public List<SceneObject> All()
    {
        if (_known != null) return Screen.IsShown(_known) ? [_known] : [];
        foreach (var panel in Screen.Panels)
        {
            var found = In(panel);
            // The mark must lie in the same panel: without it Nearest returns nothing, and the
            // next panel is tried.
            if (beside != null) found = Nearest(found, new Wanted(beside).In(panel));
            if (found.Count > 0) return found;
        }
        return [];
    }

    public string WhyNotFound()
    {
        // Meant for after Find came back null, so any match still there means that nth was too
        // high, as 2 is when there are only two.
        if (All().Count is > 0 and var count) return $"there are only {count} of {this}";
        if (beside != null && new Wanted(what).Find() != null) return $"no panel shows {this}";
        var hidden = _known ?? Screen.Panels.Where(static panel => panel.ActiveInWorld)
            .SelectMany(static panel => Screen.Tree(panel, includeInactive: true)).FirstOrDefault(HasPath);
        if (hidden == null) return $"nothing on the screen is named or reads {this}{Offers()}";
        if (hidden.IsDestroyed) return $"{what} has been destroyed";
        // Above goes upwards, so the last one switched off is the outermost.
        var off = Above(hidden).LastOrDefault(static one => !one.ActiveSelf);
        return $"{Screen.PathOf(hidden)} is hidden: "
            + (off == null ? "it is faded out, or no camera of the interface sees it" : $"{Screen.NameOf(off)} is switched off");
    }

    private List<SceneObject> In(SceneObject panel)
    {
        var tree = Screen.Tree(panel).ToList();
        var named = tree.FindAll(one => HasPath(one) && Screen.IsShown(one));
        // A path may skip objects: Shop/Buy also finds Shop/Row/Buy, unless a Buy directly under a
        // Shop is shown too.
        if (named.Count > 0) return named.FindAll(HasUnbrokenPath) is { Count: > 0 } exact ? exact : named;

        var labels = tree.Select(static one => one.Get<Label>()).OfType<Label>().Where(label => Words.Holds(label.Text, what) && Screen.IsShown(label)).ToList();
        if (labels.FindAll(label => Words.Is(label.Text, what)) is { Count: > 0 } whole) labels = whole;
        // A window's title often reads as its main button does.
        return [.. labels.Select(static label => label.Object).OrderBy(static one => Touchable.Of(one) is { } box && Touchable.Listens(box.Object) ? 0 : 1)];
    }

    private bool HasPath(SceneObject one)
    {
        if (!IsNamed(one, _path[^1])) return false;
        var left = _path.Length - 1;
        for (var at = one.Parent; at != null && left > 0; at = at.Parent)
            if (IsNamed(at, _path[left - 1])) left--;
        return left == 0;
    }

    /// <summary>
    /// Zip stops at the shorter side, but HasPath has already proved that there are at least as
    /// many objects as parts.
    /// </summary>
    private bool HasUnbrokenPath(SceneObject one) => Above(one).Zip(_path.Reverse()).All(static pair => IsNamed(pair.First, pair.Second));

    private static bool IsNamed(SceneObject one, string name) => one.Name == name || one.Name.EndsWith(')') && Screen.NameOf(one) == name;

    /// <summary>Those that share the most objects above them with one of the marks.</summary>
    private static List<SceneObject> Nearest(List<SceneObject> found, List<SceneObject> marks)
    {
        if (found.Count == 0 || marks.Count == 0) return [];
        // With the mark in its own row, a button shares row, list and panel with it; one in
        // another row shares only list and panel.
        int Shared(SceneObject one) => marks.Max(mark => Above(one).Intersect(Above(mark)).Count());
        var most = found.Max(Shared);
        return found.FindAll(one => Shared(one) == most);
    }

    private static IEnumerable<SceneObject> Above(SceneObject one)
    {
        for (var at = one; at != null; at = at.Parent) yield return at;
    }

    /// <summary>What could be clicked instead.</summary>
    private static string Offers()
    {
        var top = Screen.Panels.Select(static panel => (Panel: panel, Live: Touchable.LiveIn(panel))).FirstOrDefault(static panel => panel.Live.Count > 0);
        return top.Panel == null ? "" : $"; {Screen.NameOf(top.Panel)} offers {string.Join(", ", top.Live.Select(Screen.NameOf).Distinct().Take(30))}";
    }
}
