using System.Text.RegularExpressions;

namespace Lanternvale.Roads;

/// <summary>
/// What a person reads in a panel: texts, pictures, ticks and bars, by the names of their widgets. Of widgets with the same name it has
/// all, in the order in which they stand on the screen. What changes while one looks counts as moving.
/// </summary>
internal sealed partial class Reading
{
    private const int Longest = 90;

    private readonly Dictionary<string, string> _shown;
    private readonly HashSet<string> _moving = [];

    private Reading(SceneObject root) => _shown = Screen.Tree(root).Where(static one => Screen.IsShown(one)).SelectMany(Read)
        .GroupBy(static one => one.Path).ToDictionary(static alike => alike.Key, static alike =>
            string.Join(" | ", alike.OrderByDescending(static one => one.Place.Y).ThenBy(static one => one.Place.X).Select(static one => one.Value)));

    /// <summary>Glances so often, for as long as the panel is there.</summary>
    public static Reading Of(SceneObject root, int glances, Action wait)
    {
        var first = new Reading(root);
        for (wait(); --glances > 0 && root.ActiveInWorld; wait()) first._moving.UnionWith(new Reading(root).DifferencesTo(first));
        return first;
    }

    /// <summary>What differs in a panel that is opened anew. A list that differs between two such openings, or moves in only one of them, is drawn by lot.</summary>
    public List<string> StaleBeside(Reading anew, Reading again)
    {
        var always = anew._moving.Intersect(again._moving).ToHashSet();
        var sometimes = anew._moving.Union(again._moving);
        var byLot = again.DifferencesTo(anew).Union(sometimes).Except(always).Select(ListOf).ToHashSet();
        return [.. from path in DifferencesTo(anew).Except(_moving).Order()
                   where always.Contains(path) || !byLot.Contains(ListOf(path))
                   select always.Contains(path) ? $"{path} stands still at \"{Value(path)}\"" : $"{path} is \"{Value(path)}\", not \"{anew.Value(path)}\""];
    }

    /// <summary>What the rows of one list have in common.</summary>
    private static string ListOf(string path) => Number().Split(path)[0];

    private string Value(string path) => _shown.GetValueOrDefault(path) is not { } value ? "hidden" : value.Length > Longest ? value[..Longest] + "..." : value;

    private HashSet<string> DifferencesTo(Reading other) =>
        [.. _shown.Keys.Union(other._shown.Keys).Where(path => _shown.GetValueOrDefault(path) != other._shown.GetValueOrDefault(path))];

    private static IEnumerable<(string Path, Vector2 Place, string Value)> Read(SceneObject one)
    {
        var place = Vector2.Round(Screen.PixelOf(one.Transform.Position));
        foreach (var part in one.Components)
            if (part switch
                {
                    Label { IsRunning: true, Text: not "" } label => label.Text + Look(label),
                    Sprite { IsRunning: true, SpriteName: not "" } sprite =>
                        $"{sprite.SpriteName}{Look(sprite)}{(sprite.FillAmount == 1 ? "" : $" {sprite.FillAmount:0.##}")}",
                    Picture { IsRunning: true, Texture.Name: { } name } picture => name + Look(picture),
                    Toggle toggle => toggle.Value ? "on" : "off",
                    ProgressBar bar => $"{bar.Value:0.##}",
                    _ => null,
                } is { } value) yield return ($"{Screen.PathOf(one)} ({part.GetType().Name})", place, value);
    }

    private static string Look(Widget widget) => widget.Grey ? " grey" : "";

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
