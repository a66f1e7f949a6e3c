/*
 * Turns one element into the list of plain elements it stands for. Expand obeys "if" and "repeat",
 * then ExpandOne fills the settings and expands the children with the caller's values. When the
 * name is that of a piece, Use expands its body in a new scope that knows only the piece's
 * parameters and those finished children, so a body cannot see the values of its user.
 */
namespace Lanternvale.ContentBuilder.Markup;

/// <summary>
/// Replaces elements that name a piece by its body, "{…}" by its value, and obeys the attributes "if" and "repeat".
/// What is written inside such an element goes where the body says "children", or else to the end of the body.
/// </summary>
public sealed class Expander(Parts parts)
{
    private const int DeepestNesting = 40;

    public IReadOnlyList<Element> Expand(Element element) => [.. Expand(element, Scope.Empty, 0)];

    private IEnumerable<Element> Expand(Element element, Scope scope, int depth)
    {
        // Depth grows with each level of children and each body entered, so a piece that uses
        // itself ends in this error and not in a stack overflow.
        if (depth > DeepestNesting) throw element.Place.Error($"<{element.Name}> contains itself");
        // The condition is filled before the repetition starts, so it cannot use the "i" of its
        // own element.
        if (element.Find("if") is { } condition && !Holds(scope.Fill(condition))) return [];
        if (element.Find("repeat") is not { } repeat) return ExpandOne(element, scope, depth);
        var (first, last) = Range(scope.Fill(repeat), repeat.Place);
        return Enumerable.Range(first, Math.Max(0, last - first + 1))
            .SelectMany(i => ExpandOne(element, scope.With("i", i.ToString()), depth));
    }

    private IEnumerable<Element> ExpandOne(Element element, Scope scope, int depth)
    {
        if (element.Name == "children") return scope.Children;
        // A setting that became empty through its "{…}" is left out, while one written empty
        // stays: x="{y}" with an empty y vanishes, x="" remains.
        var settings = element.Settings.Where(setting => setting.Name is not ("if" or "repeat"))
            .Select(setting => setting with { Value = scope.Fill(setting) })
            .Where(setting => setting.Value.Length > 0 || !element[setting.Name]!.Contains('{')).ToList();
        var children = element.Children.SelectMany(child => Expand(child, scope, depth + 1)).ToList();
        return parts.Find(element.Name) is { } part ? Use(part, settings, children, depth) : [new(element.Name, element.Place, settings, children)];
    }

    private IEnumerable<Element> Use(Element part, List<Setting> settings, List<Element> children, int depth)
    {
        var own = Scope.Empty.WithChildren(children);
        foreach (var parameter in part.Settings)
        {
            // Parameters are worked out in their written order, so a usual value can build on
            // earlier ones: after width="100", inner="{width - 8}" gives 92.
            var given = settings.Find(setting => setting.Name == parameter.Name);
            own = own.With(parameter.Name, given?.Value ?? own.Fill(parameter));
        }
        // Settings that are no parameters go to the first element of the body and replace its
        // settings of the same name.
        var others = settings.Where(setting => part.Find(setting.Name) == null).ToList();
        var body = part.Children.SelectMany(child => Expand(child, own, depth + 1)).ToList();
        if (body.Count == 0) return body;
        var first = body[0];
        body[0] = first with
        {
            Settings = [.. first.Settings.Where(setting => !others.Exists(other => other.Name == setting.Name)), .. others],
            Children = TakesChildren(part) ? first.Children : [.. first.Children, .. children],
        };
        return body;
    }

    private static bool TakesChildren(Element element) => element.Name == "children" || element.Children.Any(TakesChildren);

    private static bool Holds(string condition) =>
        condition.StartsWith('!') ? !Holds(condition[1..]) : condition is not ("" or "no" or "0");

    /// <summary>
    /// Both ends count: "5" gives 0 to 4 and "1..5" gives 1 to 5, while "0" gives 0 to -1 and so no
    /// repetition.
    /// </summary>
    private static (int First, int Last) Range(string text, Place place)
    {
        var ends = text.Split("..");
        if (ends.Length <= 2 && ends.All(end => int.TryParse(end, out _)))
            return ends.Length == 2 ? (int.Parse(ends[0]), int.Parse(ends[1])) : (0, int.Parse(ends[0]) - 1);
        throw place.Error($"'{text}' is no number of repetitions: write 5, or 1..5");
    }
}
