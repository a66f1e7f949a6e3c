namespace Lanternvale.Roads;

internal static class Links
{
    /// <summary>Where in the world a label shows the link whose words or payload hold <paramref name="wanted"/>.</summary>
    public static Vector3? PlaceOf(Label label, string wanted)
    {
        if (!label.Text.Contains("[url=", StringComparison.Ordinal)) return null;
        var layout = label.Layout;
        var letters = layout.Letters.ToArray();
        foreach (var link in letters.Index().Where(static letter => letter.Item.Link != 0).GroupBy(static letter => letter.Item.Link))
        {
            var (index, first) = link.First();
            var words = string.Concat(link.Select(static letter => (char)letter.Item.Character));
            if (!Words.Holds(words, wanted) && !layout.LinkOf(first)!.Contains(wanted, StringComparison.Ordinal)) continue;
            var row = Array.FindIndex(layout.Lines.ToArray(), line => index < line.End);
            return label.Transform.Point(new(label.TopLeft + new Vector2(first.X + first.Width / 2, -(row + 0.5f) * layout.LinePitch), 0));
        }
        return null;
    }
}
