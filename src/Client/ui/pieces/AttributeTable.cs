namespace com.game.Public.UICommon;

/// <param name="Next">None at the highest level.</param>
public readonly record struct AttributeLine(string Name, string Now, string? Next = null);

/// <summary>What something gives now and at its next level. It sits beside a <see cref="RowList"/>, as in the piece "attributes".</summary>
public sealed class AttributeTable : Component
{
    public void Show(IEnumerable<AttributeLine> lines) => Get<RowList>()!.Show(lines, static (row, line) =>
    {
        row.Text("name", line.Name);
        row.Text("now", line.Next == null ? "" : line.Now);
        row.Text("only", line.Next == null ? line.Now : "");
        row.Text("next", line.Next);
        row.Show("arrow", line.Next != null);
        row.Get<Label>("next").Color = line.Next == line.Now ? row.Get<Label>("now").Color : row.Get<Sprite>("arrow").Color;
    });

    /// <summary>From the lists of the design tables: [attribute, value] or [attribute, kind of value, value].</summary>
    public void Show(IEnumerable<uint[]> now, IEnumerable<uint[]>? next = null) => Show(Sums(now), next == null ? null : Sums(next));

    public void Show(IReadOnlyDictionary<PropertyConst, int> now, IReadOnlyDictionary<PropertyConst, int>? next = null) =>
        Show(Rows(now), next == null ? null : Rows(next));

    /// <summary>An attribute that only one of the two levels has is 0 in the other.</summary>
    private void Show(OrderedDictionary<(uint Type, uint Kind), uint> now, OrderedDictionary<(uint Type, uint Kind), uint>? next) =>
        Show(now.Keys.Union(next?.Keys.AsEnumerable() ?? []).Select(attribute => new AttributeLine(VoUtils.GetRoleAttr((int)attribute.Type),
            VoUtils.GetAttrValue(attribute.Type, attribute.Kind, now.GetValueOrDefault(attribute)),
            next == null ? null : VoUtils.GetAttrValue(attribute.Type, attribute.Kind, next.GetValueOrDefault(attribute)))));

    private static IEnumerable<uint[]> Rows(IReadOnlyDictionary<PropertyConst, int> values) =>
        values.Select(static pair => new[] { (uint)pair.Key, (uint)Math.Max(0, pair.Value) });

    private static OrderedDictionary<(uint Type, uint Kind), uint> Sums(IEnumerable<uint[]> rows)
    {
        var sums = new OrderedDictionary<(uint, uint), uint>();
        foreach (var row in rows.Where(static row => row.Length >= 2))
        {
            var attribute = (row[0], row.Length > 2 ? row[1] : 0);
            sums[attribute] = sums.GetValueOrDefault(attribute) + row[^1];
        }
        return sums;
    }
}
